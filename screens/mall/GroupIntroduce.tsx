import {servicePlace} from '@/models/servicePlace'
import {dispatch} from '@/models/store'
import {OrderingNotes} from '@/parts/shop/OrderingNotes'

export default function GroupIntroduce() {
  return (
    <OrderingNotes
      title="团购订购说明"
      load={() => dispatch({type: 'groupBuy/getIntroduce', payload: servicePlace()})}
    />
  )
}
