import {openAccount} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {places, type Point} from '../places/records'
import type {World} from '../world'
import {applyAsCook} from './applications'
import {type Cook, cooks} from './records'

type Row = [cellphone: string, realName: string, sex: number, place: string, profile: string]

const rows: Row[] = [
  [
    samplePhones.厨师,
    '刘大勇',
    1,
    '新塘村卫生室',
    '掌勺二十二年，擅长湘南八大碗和蒸菜，可带四人班子上门，六十桌以内不用帮手。',
  ],
  ['13807340102', '谢桂兰', 2, '云集中心小学', '做得一手清淡席面，满月酒、寿宴老人小孩都爱吃。'],
  [
    '13807340103',
    '罗志刚',
    1,
    '大桥村村民委员会',
    '原县城酒店主厨，会雕花冷盘，婚宴头道菜一定撑得起场面，提前两天到家看灶台定菜单。',
  ],
  ['13807340104', '王小满', 1, '车江农贸市场', '柴火灶出身，扣肉、血鸭、土鸡汤是拿手菜。'],
  [
    '13807340105',
    '欧阳平',
    1,
    '三塘福满楼宴会厅',
    '福满楼的老师傅，每月接两场上门宴席，海鲜和炖品都做得好。',
  ],
  ['13807340106', '蒋秋菊', 2, '联合新村', '素席、回民席都能做，自带全套餐具和消毒柜。'],
  ['13807340107', '邓楚生', 1, '雁城宾馆', '白案师傅，寿桃、糍粑、喜饼现做现蒸。'],
]

type Person = Pick<Cook, 'cellphone' | 'realName' | 'sex' | 'profile' | 'address'> & Point

/** A chef of the city; a portrait's number says whom it shows. */
export function openCook(world: World, districtName: string, person: Person) {
  const index = cooks(world).length
  const {cellphone, realName, sex} = person
  // Every third portrait is a woman's.
  const profileImgUrl = `/pictures/people/cook-${3 * index + (sex === 2 ? 1 : 2)}.jpg`
  const account = openAccount(world, cellphone, {
    nickName: `${realName[0]}师傅`,
    wechatAvastar: profileImgUrl,
  })
  Object.assign(account, {roleId: 3, cookerApplyStatus: 2})
  cooks(world).push({
    id: 601 + index,
    account,
    profileImgUrl,
    provinceName: '湖南省',
    cityName: '衡阳市',
    districtName,
    ...person,
  })
}

export function sampleCooks(world: World) {
  for (const [cellphone, realName, sex, placeName, profile] of rows) {
    const {district, town, street, latitude, longitude} = places.find(
      ({name}) => name === placeName,
    )!
    const address = district + town + street
    openCook(world, district, {cellphone, realName, sex, profile, address, latitude, longitude})
  }

  // A member who was taken in long ago, and somebody who waits to become a chef.
  applyAs(world, 2, samplePhones.会员, '彭秀英', '清泉花园').cookerApplyStatus = 2
  applyAs(world, 1, '13807340108', '曾凡林', '车江中学')
}

function applyAs(
  world: World,
  applyType: number,
  cellphone: string,
  realName: string,
  poi: string,
) {
  const account = openAccount(world, cellphone, {nickName: realName})
  const {city, district, town, street, latitude, longitude} = places.find(({name}) => name === poi)!
  applyAsCook(world, account, {
    applyType,
    realName,
    poi,
    address: district + town + street,
    cityName: city,
    districtName: district,
    latitude,
    longitude,
    certificateCode: '430422197503120023',
    certificateImgUrl: '/pictures/identity/card.jpg',
    profileImgUrl: account.wechatAvastar ?? '/pictures/people/cook-7.jpg',
  })
  return account
}
