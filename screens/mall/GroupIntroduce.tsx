import {groupBuy} from '@/models/groupBuy'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {OrderingNotes} from '@/parts/shop/OrderingNotes'

export default function GroupIntroduce() {
  return (
    <OrderingNotes title="团购订购说明" load={() => run(groupBuy).getIntroduce(servicePlace())} />
  )
}
