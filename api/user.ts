import type {UploadedImage} from './common'
import {post, postFile} from './operation'

export const user = {
  updateNickName: post<{nickName: string}>('/user/updateNickName'),
  updateUserAvastar: postFile<UploadedImage>('/user/updateUserAvastar'),
  cancellation: post('/user/cancellation'),
}
