import {postStatus} from '@/api/publishInfo'
import {type Account, accountOf, accounts, newAccount} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {places} from '../places/records'
import type {World} from '../world'
import {type Post, posts} from './records'

/** What every business of a kind promises, by category; neighbours speak for themselves. */
const promises: Record<string, string> = {
  11: '含送货、搭建和拆除，提前一天到场布置。\n桌椅、台布、风扇可以一起租，按实际数量结算。',
  12: '场地含桌椅、空调和停车位，厨房可以借用。\n可提前一天进场布置，结束后由我们打扫。',
  13: '含调音师全程在场，雨天有防水罩。\n村里电压不稳也不怕，自带发电机。',
  21: '红白喜事都能接，曲目可以提前商量。\n自带音响和演出服，准时到场。',
  22: '提前上门沟通流程，普通话、衡阳话都可以。',
  31: '当天送精修样片，七天内交全部照片和视频。',
  32: '自带背景布和灯光，上门拍摄，当场选片。',
  41: '车况好、司机守时，含鲜花装饰和油费。\n超出公里数另算，请提前三天预订。',
  42: '司机都有多年驾龄，座位有保险，可以跑多个村。',
}

/** Two lines each: who, category, title, pictures, price, place and, unless approved, the status. */
const table = `
老贺棚业 | 11 | 宴席帐篷出租，可搭60桌 | tent-1 tent-2 hall-3 | 380/顶 | 云集中心市场
6米×12米加厚防雨帐篷，红顶喜庆，现有40顶。
湘南鼓乐队 | 21 | 西洋鼓乐队，接亲开席都热闹 | band-1 band-2 | 800~1500 | 车江农贸市场
12人鼓乐队，按人数和时长报价。
小谭影像 | 31 | 婚礼跟拍，照片加视频 | photo-1 photo-2 photo-3 | 1280/场 | 清泉花园
双机位拍摄，从接亲拍到晚宴。
清泉礼堂 | 12 | 清泉礼堂，可摆35桌 | hall-1 hall-2 | 1600/天 | 清泉大酒店
层高六米，带舞台和大屏幕，老人小孩走平路就能进。
阿强车队 | 41 | 婚车车队6台起租 | car-1 car-2 car-3 | 280/台 | 云集汽车站
白色、黑色车队可选，头车装饰免费。
刘师傅 | 11 | 流动厨房整套出租 | tent-4 hall-5 | 260/套 | 新塘村卫生室
四眼灶、蒸柜、操作台和洗菜池，一车拉到家门口。
向阳超市 | 11 | 圆桌台布免费借用 | tent-6 | 免费 | 大桥村村民委员会
在本店订购宴席物资的乡亲，圆桌和台布免费借三天。
司仪文文 | 22 | 婚礼寿宴主持 | band-5 hall-6 | 面议 | 云集中心小学
八年主持经验，风格温馨不闹腾。
小谭影像 | 32 | 上门拍全家福，老人优先 | photo-4 photo-5 | 199/组 | 清泉花园
寿宴当天拍一张全家福，送20寸相框。
顺达客运 | 42 | 19座中巴接送宾客 | bus-1 bus-2 | 350~680 | 云集汽车站
衡南县内按趟收费，可以等席散再送回。
周阿姨 | 11 | 闲置圆桌12张便宜出租 | tent-3 | 15/张 | 新塘村卫生室
办过一次酒，桌子九成新，附近村可以自己来拉。
雁声音响 | 13 | 舞台灯光音响一条龙 | band-3 hall-4 | 600~2200 | 三塘镇人民政府
小到堂屋唱歌，大到村晚演出，都有合适的方案。
红喜婚庆 | 12 | 农家院子办酒，带厨房和停车场，可摆二十桌 | hall-7 tent-5 | 900/天 | 江畔公园
院子能摆20桌，下雨可以加棚。
三塘锣鼓班 | 21 | 传统锣鼓唢呐班子 | band-4 band-6 | 面议 | 三塘镇人民政府
老班子六个人，规矩都懂，价格好商量。
阿强车队 | 41 | 复古花车，拍照特别好看 | car-6 car-1 | 520/台 | 云集汽车站
红色复古敞篷花车，限衡南县内使用。
福满楼 | 12 | 福满楼二楼宴会厅整层出租 | hall-8 hall-2 | 2000~3600 | 三塘福满楼宴会厅
可摆28桌，自带酒水不收开瓶费。
万家影楼 | 31 | 婚礼航拍加跟拍 | photo-6 photo-1 | 1880/场 | 蒸湘万家广场
航拍村庄和车队，剪成三分钟短片。
联合棚业 | 11 | 铝合金大棚，抗风抗雨 | tent-7 tent-8 | 45/平方米 | 联合新村
跨度15米中间无柱，适合50桌以上。
红湘歌舞团 | 21 | 歌舞小品晚会演出 | band-7 band-8 | 1800~4500 | 雁城宾馆
节目单可以自己选，含主持和音响。
老贺棚业 | 11 | 冬天用的暖棚 | tent-6 tent-8 | 460/顶 | 车江中学
四面围挡加两台暖风机，老人坐着不冷。
祁丰车行 | 41 | 婚车租赁 | car-2 car-6 | 260/台 | 祁丰大酒店
祁东县内随叫随到。
麓山影像 | 31 | 城里办酒也跟拍 | photo-3 photo-5 | 1680/场 | 麓山文化广场
一位摄影师全天跟拍，底片全送。
周阿姨 | 42 | 自家七座车接送客人 | bus-3 | 80/趟 | 新塘村卫生室 | draft
周末有空，新塘到云集来回都可以。
周阿姨 | 22 | 写请帖、记人情簿 | hall-6 | 免费 | 新塘村卫生室 | inAudit
毛笔字写了三十年，乡里乡亲不收钱。
周阿姨 | 13 | 家用音响出租 | band-3 | 50~100 | 新塘村卫生室 | rejected
带两个话筒，唱歌够用。
`

const samplePhoneOf: Record<string, string> = {
  周阿姨: samplePhones.顾客,
  刘师傅: samplePhones.厨师,
  向阳超市: samplePhones.商户,
}

/** Written by the sample accounts and by people who never sign in. */
export function samplePosts(world: World) {
  const others = new Map<string, Account>()
  const writerOf = (name: string) => {
    const known = accountOf(world, samplePhoneOf[name])
    if (known) return known
    const other =
      others.get(name) ??
      newAccount(`1390734${String(1000 + others.size)}`, {
        nickName: name,
        wechatAvastar: `/pictures/people/neighbour-${others.size + 1}.jpg`,
      })
    others.set(name, other)
    return other
  }
  const rows = [...table.matchAll(/(.+)\n(.+)\n/g)]
  rows.forEach(([, facts, text], index) => {
    const [name, category, title, pictures, price, placeName, status = 'approved'] = facts.split(
      ' | ',
    ) as [string, string, string, string, string, string, string?]
    const writer = writerOf(name)
    const place = places.find(candidate => candidate.name === placeName)!
    posts(world).push({
      id: 7001 + index,
      writer,
      title,
      description: accounts(world).includes(writer) ? text : `${text}\n${promises[category]}`,
      imgUrl: JSON.stringify(pictures.split(' ').map(file => `/pictures/post/${file}.jpg`)),
      categoryId: Number(category),
      ...readPrice(price),
      linkMan: writer.nickName!,
      mobile: writer.cellphone,
      idcardNo: '',
      address: place.district + place.town + place.street + place.name,
      cityName: place.city,
      districtName: place.district,
      latitude: place.latitude,
      longitude: place.longitude,
      status: postStatus[status as keyof typeof postStatus],
      deleteFlag: 0,
      sysDeleteFlag: 0,
    })
  })
}

/** "380/顶", "800~1500", "免费" or "面议". */
function readPrice(text: string): Pick<Post, 'price' | 'priceEnd' | 'unitName'> {
  const [amount, sign, rest = ''] = text.split(/([/~])/)
  return {
    price: text === '免费' ? 0 : text === '面议' ? -1 : Number(amount),
    priceEnd: sign === '~' ? Number(rest) : null,
    unitName: sign === '/' ? rest : '',
  }
}
