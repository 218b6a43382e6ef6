import {common} from '@/api/common'
import {type Handler, open} from '../service'
import {keepPicture} from './records'

export const uploadHandlers: Handler[] = [
  open(common.uploadImg, (ask, {world}) => keepPicture(world, ask)),
]
