import type {BillViewers} from '@/parts/bills/TakeBills'
import type {ScreenProps} from '../routes'

type Navigation = Pick<ScreenProps<'AgentFeastTakeBillDetail'>['navigation'], 'navigate'>

/** Where the pictures and places of a bill are looked at. */
export const viewersOf = ({navigate}: Navigation): BillViewers => ({
  onPicture: url => navigate('ImageViewer', {images: [{url}], index: 0}),
  onPlace: place => navigate('MapPointViewer', place),
})
