/*
 * Fills a world with sample stores from a table of rows, and opens an account for each store's
 * keeper along the way. Ids and picture names count the stores already in the list, so the order
 * of the rows decides both.
 */
import {MerchantRank} from '@/core/codes'
import {openAccount} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import type {World} from '../world'
import {stores} from './records'

const {gold, platinum} = MerchantRank

type Row = [
  name: string,
  district: string,
  address: string,
  cellphone: string,
  latitude: number,
  longitude: number,
  rank?: number,
]

/**
 * The reserve order samples pick the first store and the sixth, the platinum one, by position, so
 * a new row belongs at the end.
 */
const rows: Row[] = [
  ['向阳村服务站', '衡南县', '云集街道向阳村12号', samplePhones.商户, 26.8935, 112.6146],
  ['云集惠民超市', '衡南县', '云集街道云集大道45号', '13807340302', 26.8871, 112.6226],
  ['车江便民商店', '衡南县', '车江街道车江正街8号', '13807340303', 26.8517, 112.6441],
  ['三塘镇家家乐', '衡南县', '三塘镇三塘大道62号', '13807340304', 26.8449, 112.5391],
  ['红湘喜事铺', '蒸湘区', '红湘街道红湘路20号', '13807340305', 26.9039, 112.5649],
  [
    '万家福批发部',
    '衡南县',
    '云集街道车站路9号',
    samplePhones.白金商户,
    26.8852,
    112.6188,
    platinum,
  ],
  ['联合喜铺', '蒸湘区', '联合街道联合路18号', samplePhones.多重身份, 26.9012, 112.5702],
]

export function openStore(world: World, [merchantName, districtName, address, ...more]: Row) {
  // A row that leaves out its rank becomes a gold store.
  const [cellphone, latitude, longitude, merchantRank = gold] = more
  // Counted before the push: in an empty world the first store gets picture 1 and id 301, the
  // seventh picture 7 and id 307.
  const merchantImgUrl = `/pictures/store/${encodeURI(merchantName)}-${stores(world).length + 1}.jpg`
  stores(world).push({
    id: 301 + stores(world).length,
    merchantName,
    merchantImgUrl,
    merchantRank,
    address: districtName + address,
    cellphone,
    account: openAccount(world, cellphone, {
      nickName: merchantName,
      wechatAvastar: merchantImgUrl,
    }),
    latitude,
    longitude,
    cityName: '衡阳市',
    districtName,
  })
}

export const sampleStores = (world: World) => rows.forEach(row => openStore(world, row))
