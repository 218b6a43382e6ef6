import type {ComponentType} from 'react'
import {
  type BuiltRoutes,
  type RouteName,
  type ScreenProps,
  tabNames,
  unbuilt,
} from '@/screens/routes'

type Screen<Name extends RouteName> = ComponentType<ScreenProps<Name>>
type Screens = {[Name in Exclude<keyof BuiltRoutes, 'MyTabs'>]: () => Screen<Name>}

/**
 * Each route's screen. It is loaded when it is first opened: loading all of them at start would
 * keep the first picture waiting.
 */
const screens: Screens = {
  // viewers
  ImageViewer: () =>
    (require('@/screens/viewers/ImageViewer') as typeof import('@/screens/viewers/ImageViewer'))
      .default,
  MapPointViewer: () =>
    (
      require('@/screens/viewers/MapPointViewer') as typeof import('@/screens/viewers/MapPointViewer')
    ).default,
}

const names = [...(Object.keys(screens) as (keyof Screens)[]), ...unbuilt]

/** The routes that lie on the stack; the others are tabs. */
export const stackNames = names.filter(name => !tabNames.includes(name as never))

export function getScreen(name: RouteName): ComponentType<object> {
  const load = (screens as Partial<Record<RouteName, () => unknown>>)[name]
  return (load?.() ??
    (require('./Unbuilt') as typeof import('./Unbuilt')).default) as ComponentType<object>
}
