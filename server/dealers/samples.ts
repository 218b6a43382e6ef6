import {parseDate, timeText} from '@/core/dates'
import {agents} from '../agents/records'
import {daysAfter, daysAgo} from '../daysAgo'
import {factories} from '../factories/records'
import {relationBetween} from '../suppliers/records'
import type {World} from '../world'
import {dealers} from './records'

/** The agents that the sample supplier's people look after; every seventh is nobody's yet. */
export function sampleDealers(world: World) {
  const [factory] = factories(world)
  agents(world)
    .filter((_, place) => place % 7 < 6)
    .forEach((agent, turn) => {
      const since = parseDate(relationBetween(world, agent, factory)?.createTime)
      dealers(world).push({
        id: 8001 + turn,
        agent,
        factory,
        subFactoryName: `${factory.factoryName}${agent.cityName}办事处`,
        createTime: timeText(since ? daysAfter(since, 3) : daysAgo(12 + turn * 6)),
      })
    })
}
