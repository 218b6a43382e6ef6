import {servicePlace} from '@/models/servicePlace'
import {dispatch} from '@/models/store'
import {OrderingNotes} from '@/parts/shop/OrderingNotes'

export default function BanquetIntroduce() {
  return (
    <OrderingNotes
      title="宴席订购说明"
      load={() => dispatch({type: 'banquet/getIntroduce', payload: servicePlace()})}
    />
  )
}
