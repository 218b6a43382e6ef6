import {banquet} from '@/models/banquet'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {OrderingNotes} from '@/parts/shop/OrderingNotes'

export default function BanquetIntroduce() {
  return (
    <OrderingNotes title="宴席订购说明" load={() => run(banquet).getIntroduce(servicePlace())} />
  )
}
