import type {Upgrade} from '@/api/home'
import {share} from '../world'

/** A published build of the Android app. */
interface Build extends Upgrade {
  versionNo: number
}

/** The newest last. Until something is published, every phone has the newest build. */
export const builds = share((): Build[] => [])
