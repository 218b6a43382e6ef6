import {auth} from './auth'
import type {DeskSection} from './desk'
import {placeSearch} from './placeSearch'
import type {Handler} from './service'
import {user} from './user'

interface Area {
  handlers: Handler[]
  /** What the platform itself has to do in this area, as buttons on its desk. */
  desk?: DeskSection[]
}

export const areas: Area[] = [{handlers: [...auth, ...user, ...placeSearch]}]
