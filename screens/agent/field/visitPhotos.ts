import {CustomerType, VisitPhotoType} from '@/api/visits'

interface VisitPhotoSlot {
  type: number
  label: string
  missing: string
}

const storeSlots: VisitPhotoSlot[] = [
  {type: VisitPhotoType.store, label: '上传门店照片', missing: '请先上传门店照片'},
  {type: VisitPhotoType.display, label: '上传陈列照片', missing: '请先上传陈列照片'},
]

const cookSlots: VisitPhotoSlot[] = [
  {type: VisitPhotoType.scene, label: '上传场景照片', missing: '请先上传场景照片'},
]

/** What a visit must be proved by. */
export const slotsOf = ({userType}: {userType: number}) =>
  userType === CustomerType.cook ? cookSlots : storeSlots
