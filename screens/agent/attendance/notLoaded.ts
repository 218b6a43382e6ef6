import {toast} from '@/core/dialogs'

/** What these screens say where the server refuses to show a record. */
export const notLoaded = {refused: () => toast.fail('获取')}
