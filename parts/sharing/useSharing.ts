import {confirm} from '@/core/dialogs'
import {useWhenSignedIn} from '../people/useWhenSignedIn'

/** Shares what names its sender; who isn't signed in is asked to log in first. */
export const useSharing = (logIn: () => void) =>
  useWhenSignedIn(async () => {
    if (await confirm({title: '提示', message: '分享前请先登录', verb: '去登录'})) logIn()
  })
