import type {CookBookForm} from '@/api/cookbook'
import type {CookMenuForm} from '@/api/cookmenu'
import {cooks} from '../cooks/records'
import type {World} from '../world'
import {cookbooks, cookMenus} from './records'

/** "五花肉 1千克、豆豉 20克" */
const readSubstances = (text: string): CookBookForm['substances'] =>
  text.split('、').map(substance => {
    const [substanceName = '', substanceCount = ''] = substance.split(' ')
    return {substanceName, substanceCount}
  })

const recipes = [
  {
    bookName: '梅菜扣肉',
    imgUrl: '/pictures/goods/pork-3.jpg',
    profile: '肥而不腻、入口即化，宴席上最先见底的一碗，冷透再蒸第二遍才够味。',
    substances: '五花肉 1千克、梅干菜 150克、老抽 2勺、豆豉 20克、生姜 1块',
    steps: [
      '五花肉冷水下锅，加姜片煮二十分钟，用筷子能扎透就捞出来。',
      '趁热抹上老抽，皮朝下炸到起泡，立刻泡进冷水里。',
      '切成八毫米厚的片，皮朝下码在碗里，铺上炒香的梅干菜。',
      '上汽后大火蒸一个半小时，倒扣在盘里，浇上原汁。',
    ],
    remark: '前一天蒸好，开席前再蒸半小时，味道更好。',
    createTime: '2026-08-10 18:20:00',
    likeCount: 128,
    commentCount: 36,
  },
  {
    bookName: '永州血鸭',
    imgUrl: '/pictures/goods/duck-2.jpg',
    profile: '鸭血要最后下，关火前翻匀，酱色亮、不发黑。',
    substances: '仔鸭 1只、鸭血 1碗、青红椒 200克、仔姜 100克、米酒 50毫升',
    steps: [
      '鸭血里先放一勺醋和一勺米酒搅匀，免得结块。',
      '鸭子切小块，冷油下锅，炒到表面发黄出油。',
      '下仔姜和辣椒，加一碗水焖二十分钟。',
      '收汁时倒入鸭血，快速翻炒一分钟就出锅。',
    ],
    remark: '十桌以上请分两锅炒，火力才够。',
    createTime: '2026-07-11 18:20:00',
    likeCount: 96,
    commentCount: 21,
  },
  {
    bookName: '清蒸鲈鱼',
    imgUrl: '/pictures/goods/fish-4.jpg',
    profile: '八分钟定乾坤，时间多一分就老了。',
    substances: '鲈鱼 1条、大葱 1根、生姜 1块、蒸鱼豉油 3勺',
    steps: [
      '鱼背划三刀，抹少许盐，肚子里塞姜片。',
      '水开后上锅，大火蒸八分钟，关火再焖两分钟。',
      '倒掉盘里的水，铺上葱丝，淋热油和蒸鱼豉油。',
    ],
    remark: '一次蒸十条以上，每条多加一分钟。',
    createTime: '2026-06-12 18:20:00',
    likeCount: 75,
    commentCount: 12,
  },
  {
    bookName: '四喜丸子',
    imgUrl: '/pictures/goods/meatball-5.jpg',
    profile: '四个丸子讨个好彩头，荸荠让口感脆生生的。',
    substances: '猪肉末 600克、荸荠 8个、鸡蛋 2个、青菜 8棵',
    steps: [
      '肉末顺一个方向搅上劲，分三次加葱姜水。',
      '加荸荠碎和鸡蛋，团成四个大丸子，小火炸定型。',
      '放进高汤里小火炖四十分钟，最后勾薄芡。',
    ],
    remark: '丸子可以提前两天炸好冷冻。',
    createTime: '2026-05-13 18:20:00',
    likeCount: 64,
    commentCount: 9,
  },
  {
    bookName: '红糖糍粑',
    imgUrl: '/pictures/goods/cake-1.jpg',
    profile: '外脆里糯，孩子们围着灶台等。',
    substances: '糯米粉 500克、红糖 100克、黄豆粉 50克',
    steps: [
      '糯米粉加温水揉成团，分成小块压扁。',
      '小火煎到两面金黄，红糖加水熬成浆。',
      '淋上红糖浆，撒黄豆粉，趁热上桌。',
    ],
    remark: '',
    createTime: '2026-04-14 18:20:00',
    likeCount: 52,
    commentCount: 7,
  },
  {
    bookName: '排骨莲藕汤',
    imgUrl: '/pictures/goods/soup-2.jpg',
    profile: '粉藕炖得开、脆藕炖不烂，买藕先问清楚。',
    substances: '排骨 1千克、粉藕 2节、生姜 1块、枸杞 1把',
    steps: [
      '排骨焯水洗净，和姜片一起下砂锅，水一次加够。',
      '大火烧开转小火炖一小时，再下莲藕炖四十分钟。',
      '出锅前十分钟放盐和枸杞。',
    ],
    remark: '',
    createTime: '2026-03-15 18:20:00',
    likeCount: 47,
    commentCount: 5,
  },
]

/** Dishes with the topic of their picture. */
const dishes = (names: Record<string, string>): CookMenuForm['imgs'] =>
  Object.entries(names).map(([imgDesc, picture]) => ({
    imgUrl: `/pictures/goods/${picture}.jpg`,
    imgDesc,
  }))

const menus = [
  {
    menuName: '乡村婚宴十大碗，一桌两百八，肉菜扎实又体面',
    menuDesc: '适合二十到六十桌的婚宴，六荤三素一汤，头天备料，当天四个人掌灶就能开席。',
    imgs: dishes({
      梅菜扣肉: 'pork-11',
      永州血鸭: 'duck-5',
      清蒸鲈鱼: 'fish-8',
      白灼基围虾: 'shrimp-3',
      四喜丸子: 'meatball-2',
      清炒时蔬: 'greens-4',
      三鲜汤: 'soup-6',
    }),
    likeCount: 142,
    commentCount: 31,
  },
  {
    menuName: '老人寿宴菜单：软烂清淡',
    menuDesc: '少油少辣，寿桃和长寿面压轴，牙口不好的老人也吃得香。',
    imgs: dishes({
      土鸡汤: 'chicken-2',
      粉蒸排骨: 'pork-7',
      珍珠丸子: 'meatball-9',
      寿桃包: 'cake-3',
      时令水果: 'fruit-5',
    }),
    likeCount: 88,
    commentCount: 14,
  },
  {
    menuName: '满月酒小宴，八菜一汤',
    menuDesc: '三五桌的小席面，两个人忙得过来。',
    imgs: dishes({
      香辣蟹: 'crab-2',
      白切鸡: 'chicken-6',
      凉拌拼盘: 'cold-3',
      上汤娃娃菜: 'greens-7',
      鲜肉水饺: 'dumpling-2',
    }),
    likeCount: 53,
    commentCount: 6,
  },
]

/** The cooks take turns as writers. */
export function sampleRecipes(world: World) {
  const writers = cooks(world).map(cook => cook.account)
  recipes.forEach(({substances, steps, ...recipe}, index) =>
    cookbooks(world).push({
      ...recipe,
      id: 701 + index,
      author: writers[index % writers.length],
      substances: readSubstances(substances),
      steps: steps.map((stepDesc, step) => ({
        stepDesc,
        stepImg: `/pictures/cook/step-${index * 5 + step}.jpg`,
      })),
    }),
  )
  menus.forEach((menu, index) =>
    cookMenus(world).push({
      ...menu,
      id: 801 + index,
      author: writers[(index + 1) % writers.length],
    }),
  )
}
