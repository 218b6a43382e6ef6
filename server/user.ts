import {common} from '@/api/common'
import {user as api} from '@/api/user'
import {newId} from './accounts'
import {type Handler, need, open, signedIn} from './service'
import type {World} from './world'

/** Every picture comes under the same file name, so each is kept under a fresh one. */
async function keep({uploads}: World, file: File | undefined) {
  const {type, name} = need(file, 'file')
  const isNamed = /\.(png|jpe?g|webp|gif)$/i.test(name)
  const key = `uploads/${newId()}${isNamed ? name.slice(name.lastIndexOf('.')) : '.jpg'}`
  const isPicture = type.startsWith('image/')
  uploads.set(key, {
    type: isPicture ? type : 'image/jpeg',
    body: new Uint8Array(await file!.arrayBuffer()),
  })
  return {imgUrl: `/pictures/${key}`}
}

export const user: Handler[] = [
  open(common.uploadImg, ({file}, {world}) => keep(world, file)),
  signedIn(api.updateUserAvastar, async ({file}, account, world) => {
    const picture = await keep(world, file)
    account.wechatAvastar = picture.imgUrl
    return picture
  }),
  signedIn(api.updateNickName, ({nickName}, account) => {
    account.nickName = nickName || null
  }),
  signedIn(api.cancellation, (_, account, {accounts, sessions}) => {
    accounts.splice(accounts.indexOf(account), 1)
    for (const [token, owner] of sessions) if (owner === account) sessions.delete(token)
  }),
]
