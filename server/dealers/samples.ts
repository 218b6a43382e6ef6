import {timeText} from '@/core/dates'
import {agents} from '../agents/records'
import {daysAgo} from '../daysAgo'
import {factories} from '../factories/records'
import type {World} from '../world'
import {dealers} from './records'

/** The agents that the sample supplier's people look after; every seventh is nobody's yet. */
export function sampleDealers(world: World) {
  const [factory] = factories(world)
  agents(world)
    .filter((_, place) => place % 7 < 6)
    .forEach((agent, turn) =>
      dealers(world).push({
        id: 8001 + turn,
        agent,
        factory,
        subFactoryName: `${factory.factoryName}${agent.cityName}办事处`,
        createTime: timeText(daysAgo(12 + turn * 6)),
      }),
    )
}
