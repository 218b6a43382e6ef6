import {test} from '../walk'
import {type Opening, openings} from './openings'
import {drawCover, type Picture} from './pictures'
import {startVisit} from './startVisit'

const routes = ['HomeTab', 'Banquet', 'BanquetOrderDetail', 'AgentCustVisitMap'] as const

test('the picture with which the README opens', async ({browser, callPhone, platform}) => {
  test.skip(process.env.PICTURES !== 'readme', 'npm run pictures -- readme')
  const pictures: Picture[] = []
  for (const route of routes) {
    const [opening] = [openings[route] as Opening | Opening[]].flat()
    const visit = await startVisit({callPhone, platform}, opening.as)
    await visit.open({...opening, route})
    pictures.push({name: route, png: await visit.page.screenshot()})
  }
  await drawCover(browser, 'assets/screens.png', pictures)
})
