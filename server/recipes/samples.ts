import type {CookBookForm} from '@/api/cookbook'
import {addDays, timeText} from '@/core/dates'
import {type Account, accounts} from '../accounts/records'
import {cooks} from '../cooks/records'
import type {World} from '../world'
import {cookbooks, cookMenus, type Work} from './records'
import {commentTexts, menuTexts, recipeTexts} from './sampleTexts'

/** Blocks of lines, with an empty line between them. */
const blocksOf = (text: string) =>
  text
    .trim()
    .split('\n\n')
    .map(block => block.split('\n'))

/** What a dish looks like, by a character of its name; the first one found counts. */
const looks = {
  虾: 'shrimp',
  蟹: 'crab',
  饺: 'dumpling',
  丸: 'meatball',
  汤: 'soup',
  鱼: 'fish',
  鸭: 'duck',
  鸡: 'chicken',
  牛: 'beef',
  果: 'fruit',
  拌: 'cold',
  拼: 'cold',
  皮蛋: 'cold',
  粑: 'cake',
  包: 'cake',
  饼: 'cake',
  排骨: 'pork',
  肉: 'pork',
}

/** Braised fish is brown, steamed fish silver, fish with chillies red. */
const fishTones = ['红烧', '清蒸', '剁椒']

function pictureOf(dish: string, index: number) {
  const look = Object.entries(looks).find(([character]) => dish.includes(character))?.[1]
  const tone = fishTones.findIndex(name => dish.startsWith(name))
  return `/pictures/goods/${look ?? 'greens'}-${tone < 0 ? index : 3 * index + tone}.jpg`
}

/** "五花肉 1千克、豆豉 20克" */
const readSubstances = (text: string): CookBookForm['substances'] =>
  text.split('、').map(substance => {
    const [substanceName = '', substanceCount = ''] = substance.split(' ')
    return {substanceCount, substanceName}
  })

/** The sample cook writes every other work, his colleagues and a customer the rest. */
function writersOf(world: World): (index: number) => Account {
  const [cook, ...colleagues] = cooks(world).map(({account}) => account)
  const others = [...colleagues, accounts(world)[0]]
  return index => (index % 2 === 0 ? cook : others[((index - 1) / 2) % others.length])
}

/** What others have made of a work: less and less, the older it is. */
function response(world: World, index: number): Pick<Work, 'createTime' | 'likedBy' | 'comments'> {
  const time = addDays(new Date(), -3 * index - 1)
  time.setHours(18, (index * 13 + 24) % 60, (index * 7 + 38) % 60)
  const readers = accounts(world)
  const likes = Math.ceil(150 / (1 + index / 4))
  return {
    createTime: timeText(time),
    likedBy: new Set(Array.from({length: likes}, (_, reader) => `reader-${reader}`)),
    comments: commentTexts.slice(index % 12, 26 - ((index * 5) % 14)).map((comentContent, i) => ({
      id: `${index}-${i}`,
      author: readers[(index + i * 3) % readers.length],
      comentContent,
    })),
  }
}

export function sampleRecipes(world: World) {
  const writerOf = writersOf(world)
  blocksOf(recipeTexts).forEach(([bookName, profile, substances, ...lines], index) => {
    const tip = lines.at(-1)!.match(/^（(.*)）$/)?.[1]
    const steps = tip ? lines.slice(0, -1) : lines
    cookbooks(world).push({
      id: 740 - index,
      author: writerOf(index),
      bookName,
      imgUrl: pictureOf(bookName, index),
      profile,
      substances: readSubstances(substances),
      steps: steps.map((stepDesc, step) => ({
        stepDesc,
        stepImg: `/pictures/cook/step-${index * 5 + step}.jpg`,
      })),
      remark: tip ?? '',
      ...response(world, index),
    })
  })
  blocksOf(menuTexts).forEach(([menuName, menuDesc, dishes], index) =>
    cookMenus(world).push({
      id: 840 - index,
      author: writerOf(index + 1),
      menuName,
      menuDesc,
      imgs: dishes.split('、').map((imgDesc, dish) => ({
        imgUrl: pictureOf(imgDesc, index + dish),
        imgDesc,
      })),
      ...response(world, index),
    }),
  )
}
