/*
 * Turns the tables of dishes, recipes and combos below into products for each agent and adds them
 * to the shared list in records. sampleProducts builds the single goods first, then gives
 * self-made dishes their ingredients, then puts the combos together. Both later steps look goods
 * up by name in the finished list, so this order has to stay. Names, labels, shelf status and unit
 * sizes are derived from the marks and prices in the tables, which makes the spelling and order of
 * entries there matter.
 */
import {ProductStatus, ProductType} from '@/core/codes'
import {cartTotal, inHundredths} from '@/core/money'
import {type Agent, agents} from '../agents/records'
import {suppliersOf} from '../suppliers/records'
import {newId, type World} from '../world'
import {descriptionPage} from './descriptionPage'
import {type Ingredient, type Product, products, type SalesUnit} from './records'

/**
 * Without a third entry the price counts as the list price too, so nothing appears reduced.
 */
type Price = [unitName: string, price: number, originPrice?: number]
/**
 * The first price is that of the main unit. Further ones are larger packs, whose size is worked
 * out from the first price.
 */
type Line = [topic: string, name: string, supplier: string, specification: string, ...Price[]]

/**
 * Goods by category; "*" before a name recommends it, "!" gives it the label 特惠, "-" takes it off
 * the shelf.
 */
const goods: Record<number, Line[]> = {
  1: [
    ['fish', '*清蒸鲈鱼', '洞庭水产', '约650克/条', ['条', 32.8, 36]],
    ['fish', '剁椒鱼头', '洞庭水产', '约900克/份', ['份', 45.5], ['箱', 260, 273]],
    ['fish', '红烧草鱼块', '洞庭水产', '1千克/袋', ['袋', 26.9]],
    ['shrimp', '!*白灼基围虾', '东江海产', '500克/盒', ['盒', 39.9, 48], ['箱', 450, 478.8]],
    ['crab', '香辣蟹', '东江海产', '约800克/份', ['份', 68, 75]],
    ['shrimp', '蒜蓉开背虾', '东江海产', '400克/盒', ['盒', 35.6]],
    ['shrimp', '-口味小龙虾（夏季）', '洞庭水产', '1千克/盒', ['盒', 59.8, 68]],
  ],
  2: [
    ['chicken', '*土鸡汤（整鸡）', '蒸水禽业', '约1.5千克/只', ['只', 58, 66]],
    ['chicken', '白切三黄鸡', '蒸水禽业', '约1.2千克/只', ['只', 42.5]],
    ['duck', '!永州血鸭', '蒸水禽业', '800克/份', ['份', 38.8, 45]],
    ['duck', '酱板鸭', '蒸水禽业', '约600克/只', ['只', 29.9], ['箱', 340, 358.8]],
    ['chicken', '香酥鸡翅中', '湘江食品', '1千克/袋', ['袋', 46]],
  ],
  3: [
    ['pork', '*梅菜扣肉', '湘江食品', '500克/碗', ['碗', 23.8, 28], ['箱', 228, 238]],
    ['pork', '土家红烧肉', '湘江食品', '600克/份', ['份', 36]],
    ['beef', '小炒黄牛肉', '南岭牧业', '500克/袋', ['袋', 52.5, 58]],
    ['beef', '!卤牛腱', '南岭牧业', '1千克/袋', ['袋', 96, 108]],
    ['pork', '粉蒸排骨', '湘江食品', '500克/碗', ['碗', 31.5]],
    ['beef', '清炖羊肉', '南岭牧业', '1千克/份', ['份', 88]],
  ],
  4: [
    ['meatball', '*四喜丸子', '湘江食品', '8个/份', ['份', 28.8, 32]],
    ['meatball', '珍珠糯米丸', '湘江食品', '500克/袋', ['袋', 19.9]],
    ['cold', '卤味拼盘', '石鼓卤味', '750克/份', ['份', 42, 48]],
    ['cold', '凉拌海带丝', '石鼓卤味', '500克/袋', ['袋', 9.9], ['箱', 92, 99]],
    ['cold', '酸辣皮蛋', '石鼓卤味', '10个/盒', ['盒', 16.5]],
  ],
  5: [
    ['greens', '上汤娃娃菜', '云集蔬菜', '500克/袋', ['袋', 8.8]],
    ['greens', '*清炒时蔬', '云集蔬菜', '1千克/袋', ['袋', 9.6, 12]],
    ['soup', '排骨莲藕汤', '湘江食品', '1.2千克/份', ['份', 36.8]],
    ['soup', '三鲜汤', '湘江食品', '1千克/份', ['份', 24.5, 28]],
    ['greens', '干锅花菜', '云集蔬菜', '600克/份', ['份', 15.8]],
    ['greens', '-腊肉炒冬笋（冬季）', '云集蔬菜', '600克/份', ['份', 42.6]],
  ],
  6: [
    ['cake', '红糖糍粑', '南岳点心', '500克/盒', ['盒', 15.9], ['箱', 148, 159]],
    ['dumpling', '*鲜肉水饺', '南岳点心', '1千克/袋', ['袋', 22.8, 26]],
    ['cake', '寿桃包', '南岳点心', '10个/盒', ['盒', 18.8]],
    ['fruit', '!时令水果拼盘', '云集果园', '1.5千克/盘', ['盘', 35, 42]],
    ['oranges', '冰糖橙', '云集果园', '5千克/箱', ['箱', 49.9]],
    ['cake', '-端午粽子礼盒', '南岳点心', '8只/盒', ['盒', 38, 45]],
  ],
  7: [
    ['liquor', '*衡南谷酒（喜宴装）', '回雁酒业', '500毫升/瓶', ['瓶', 68, 88], ['箱', 388, 408]],
    ['liquor', '老窖米酒', '回雁酒业', '1.5升/坛', ['坛', 45]],
    ['orangeJuice', '鲜榨橙汁', '回雁酒业', '1升/瓶', ['瓶', 11.5], ['箱', 65, 69]],
    ['coconutMilk', '!椰子汁', '回雁酒业', '1.25升/瓶', ['瓶', 13.8, 16], ['箱', 78, 82.8]],
    ['herbalTea', '凉茶', '回雁酒业', '310毫升×24罐', ['箱', 58]],
  ],
  8: [
    ['tobacco', '喜宴香烟', '石鼓烟酒', '10包/条', ['包', 25], ['条', 245, 250]],
    ['sweets', '*喜糖礼包', '南岳糖果', '12颗/盒', ['盒', 6.8, 8]],
    ['sweets', '酥心糖', '南岳糖果', '2.5千克/袋', ['袋', 62.5]],
    ['nuts', '五香瓜子', '南岳糖果', '2.5千克/袋', ['袋', 45, 50]],
    ['nuts', '奶油花生', '南岳糖果', '2.5千克/袋', ['袋', 39.9]],
  ],
  9: [
    [
      'tableware',
      '*一次性餐具（10人桌）',
      '宴席仓库',
      '碗筷杯勺各10',
      ['套', 6.5, 8],
      ['箱', 122, 130],
    ],
    ['tablecloth', '红色台布', '宴席仓库', '1.8米×1.8米', ['张', 1.8], ['捆', 33, 36]],
    ['gift', '回礼礼盒', '南岳糖果', '毛巾、喜糖、香皂', ['盒', 19.9, 25]],
    ['gift', '寿宴伴手礼', '南岳糖果', '寿碗一对', ['盒', 28.8]],
  ],
  10: [
    ['table', '圆桌租用（含10椅）', '宴席仓库', '直径1.6米', ['套', 25]],
    ['tent', '*宴席帐篷租用', '宴席仓库', '6米×12米', ['顶', 380, 420]],
    ['freezer', '保温冰柜租用', '宴席仓库', '500升', ['台', 120]],
  ],
}

/** What is good about the goods of a category, and how to keep them. */
const notes: Record<number, [praise: string, care: string]> = {
  1: [
    '当日捕捞，去鳞去内脏，冷链送到村口，蒸煮一刻钟就能上桌。',
    '冷冻 -18℃ 以下，解冻后当日食用。',
  ],
  2: ['农家散养，肉质紧实，现宰现做，切好装盘即可待客。', '冷藏 0～4℃，三日内食用。'],
  3: ['选用当地土猪和黄牛，老师傅慢火烹制，开袋蒸热即食。', '冷冻 -18℃ 以下，解冻后不宜再冻。'],
  4: ['手工制作，大小均匀，一份刚好一桌。', '冷藏 0～4℃，开封后当日食用。'],
  5: ['清晨采摘，洗净切好，下锅就熟，省去帮厨的功夫。', '冷藏保鲜，宴席当日食用最佳。'],
  6: ['席前摆上桌，老人孩子都喜欢，也可装盒让客人带走。', '置于阴凉处，避免挤压。'],
  7: ['婚宴寿宴常备，整箱更实惠，未开封可退。', '避光常温存放，远离火源。'],
  8: ['红火喜庆，可按桌分装，附赠喜字贴。', '置于干燥处，防潮防晒。'],
  9: ['按桌配齐，用完即收，主家不用再洗刷。', '置于干燥清洁处。'],
  10: ['含送货、搭建和回收，提前一天到场，雨天照常办席。', '请勿靠近明火，如有损坏请联系服务站。'],
}

/**
 * Each category in the goods table needs an entry in notes: spreading a missing one would throw.
 */
const describe = (categoryId: number, pictureUrl: string) =>
  descriptionPage(...notes[categoryId]!, pictureUrl)

/** What cooks make themselves, with what they need for one portion. */
const recipes: Record<string, Record<string, number>> = {
  卤味拼盘: {卤牛腱: 0.3, 酱板鸭: 0.5, 凉拌海带丝: 0.5},
  时令水果拼盘: {冰糖橙: 0.2},
}

/**
 * Product names without their marks, each with a count in the product's main unit.
 */
type Contents = Record<string, number>

/**
 * The price is for the whole set. The first product named in the contents also lends the combo its
 * picture, description, supplier and shelf status.
 */
const combos: [name: string, description: string, price: number, Contents][] = [
  [
    '八大碗喜宴套餐',
    '八大碗配齐，10人一桌，婚宴寿宴都体面',
    228,
    {
      清蒸鲈鱼: 1,
      白切三黄鸡: 1,
      梅菜扣肉: 1,
      四喜丸子: 1,
      白灼基围虾: 1,
      永州血鸭: 1,
      清炒时蔬: 2,
      三鲜汤: 1,
    },
  ],
  [
    '十全十美婚宴套餐',
    '九道硬菜配喜糖，红红火火办喜事',
    418,
    {
      剁椒鱼头: 1,
      '土鸡汤（整鸡）': 1,
      土家红烧肉: 1,
      小炒黄牛肉: 1,
      香辣蟹: 1,
      蒜蓉开背虾: 1,
      卤味拼盘: 1,
      干锅花菜: 1,
      时令水果拼盘: 1,
      喜糖礼包: 10,
    },
  ],
  [
    '满月酒小宴套餐',
    '清淡鲜香，老人小孩都爱吃',
    158,
    {
      清蒸鲈鱼: 1,
      珍珠糯米丸: 1,
      粉蒸排骨: 1,
      上汤娃娃菜: 2,
      鲜肉水饺: 1,
      寿桃包: 1,
      椰子汁: 2,
    },
  ],
  [
    '烟酒糖一桌齐',
    '白酒、饮料、香烟、喜糖一次配齐',
    218,
    {
      '衡南谷酒（喜宴装）': 2,
      鲜榨橙汁: 2,
      喜宴香烟: 2,
      喜糖礼包: 4,
    },
  ],
]

/**
 * With 0.2 the agent buys at 80% of the selling price.
 */
const margin = 0.2
/** Hired tables and tents leave nothing for others. */
const hired = 10

const marginsOf = (categoryId: number) => ({
  gpmRate: margin,
  cookGpmRate: categoryId === hired ? 0 : 0.05,
  merchantGpmRate: categoryId === hired ? 0 : 0.08,
})

/**
 * Makes a unit that holds a single piece; callers with larger packs overwrite convertRate. A price
 * of 45.5 gives a buying price of 45.5 × 0.8 = 36.4.
 */
const priced = (id: number, unitName: string, price: number, originPrice: number): SalesUnit => ({
  id,
  unitName,
  convertRate: 1,
  originPrice,
  price,
  buyingPrice: inHundredths(price * (1 - margin)),
})

/** How far the ids of two agents' goods lie apart. */
const idRange = 100_000

/** All goods of an agent. Each keeps a catalogue of its own, so the same goods have other ids. */
function sampleProducts(world: World, agent: Agent, firstId: number): Product[] {
  // Goods refer to these by short name. A name in the table that matches none would leave the
  // product without a supplier, and showSold reads from it.
  const suppliers = suppliersOf(world, agent)
  // Goods and combos draw on this one counter, so no two units of an agent share an id.
  const unitIds = numbers(firstId + 5001)
  // Single goods count up from firstId + 1001 and combos from firstId + 2001, so there is room for
  // 1000 goods before the two would meet.
  const productIds = numbers(firstId + 1001)
  // Number-like keys come out in ascending order, so ids run through the categories from 1 to 10.
  // A line inserted in the middle shifts the ids, and with them the picture numbers, of all goods
  // after it.
  const single = Object.entries(goods).flatMap(([category, lines]) =>
    lines.map(([topic, marked, supplier, specification, ...prices]): Product => {
      // Recipes and combos refer to goods by this bare name: "!*白灼基围虾" becomes "白灼基围虾".
      const name = marked.replace(/^[*!-]+/, '')
      const id = productIds()
      const categoryId = Number(category)
      // Both show the same dish: pictures whose numbers lie 60 apart have the same colours.
      const [imgUrl, secondUrl] = [id % 100, (id % 100) + 60].map(
        number => `/pictures/goods/${topic}-${number}.jpg`,
      )
      // The selling price of the first unit is the measure for the size of the others.
      const [[piece, piecePrice]] = prices
      const units = prices.map(([unitName, price, originPrice = price]) => {
        // By the dozen things cost a little less, but the list price is that of twelve.
        const convertRate = Math.round(originPrice / piecePrice) || 1
        // For 剁椒鱼头 the box lists at 273 and a portion costs 45.5, so it holds 273 / 45.5 = 6 and
        // is called "箱（6份）". The first unit goes through the same sum: 36 / 32.8 rounds to 1 and
        // adds nothing. Its list price must therefore stay below one and a half times its price,
        // or it would count as a pack of two.
        const holds = convertRate > 1 ? `（${convertRate}${piece}）` : ''
        // convertRate has to follow the spread, which brings a 1 of its own.
        return {...priced(unitIds(), unitName + holds, price, originPrice), convertRate}
      })
      // The marks are read by position: "!" must come before "*", and "-" must come first. "*!"
      // would recommend the product but give it no label.
      return {
        id,
        agent,
        productType: recipes[name] ? ProductType.selfMade : ProductType.ordinary,
        productStatus: marked.startsWith('-') ? ProductStatus.offShelf : ProductStatus.onShelf,
        categoryId,
        name,
        imgUrl,
        specification,
        recommend: /^!?\*/.test(marked) ? 'Y' : 'N',
        promotionLabel: marked.startsWith('!') ? '特惠' : null,
        productDescription: describe(categoryId, secondUrl),
        supplier: suppliers.find(({shortName}) => shortName === supplier)!,
        ...marginsOf(categoryId),
        units,
        mainUnit: units[0],
        ingredients: [],
      }
    }),
  )
  // Keeps the order in which the names are written, which the combos rely on for their first
  // ingredient.
  const parts = (contents: Contents): Ingredient[] =>
    Object.entries(contents).map(([name, count]) => {
      // A name that is not in the goods table finds nothing, and the next line would throw.
      const product = single.find(candidate => candidate.name === name)!
      // The count refers to the main unit, so 0.3 of 卤牛腱 means 0.3 of a bag.
      return {id: newId(), product, unit: product.mainUnit, count}
    })
  // This waits until all single goods exist, because a dish may need something listed after it:
  // 卤味拼盘 uses 凉拌海带丝, which comes later. Goods without a recipe get an empty list.
  for (const dish of single) dish.ingredients = parts(recipes[dish.name] ?? {})

  const sets = combos.map(([name, specification, price, contents], index): Product => {
    const ingredients = parts(contents)
    // The list price of a combo is what its parts cost one by one. For 烟酒糖一桌齐 that is 2 × 68 + 2 ×
    // 11.5 + 2 × 25 + 4 × 6.8 = 236.2, against a price of 218.
    const worth = cartTotal(ingredients.map(({unit, count}) => ({count, price: unit.price})))
    const unit = priced(unitIds(), '套', price, worth)
    // Whatever is not overwritten below comes from the first ingredient, including the agent, the
    // margins and the status. If that ingredient were off the shelf, the combo would be too.
    return {
      ...ingredients[0].product,
      id: firstId + 2001 + index,
      productType: ProductType.combo,
      categoryId: 0,
      name,
      specification,
      recommend: 'N',
      promotionLabel: null,
      units: [unit],
      mainUnit: unit,
      ingredients,
    }
  })
  return [...single, ...sets]
}

/**
 * Returns a counter whose first call gives the starting number itself.
 */
function numbers(next: number) {
  return () => next++
}

/**
 * An agent's place in the list decides the ids of its goods: the first starts at 1001, the second
 * at 101001. A second run on the same world would add goods with the same ids again.
 */
export function sampleGoods(world: World) {
  agents(world).forEach((agent, index) =>
    products(world).push(...sampleProducts(world, agent, index * idRange)),
  )
}
