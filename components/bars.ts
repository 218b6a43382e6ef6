import {type EdgeInsets, initialWindowMetrics} from 'react-native-safe-area-context'

/**
 * How far the phone's own bars reach into the window. An Android phone that hasn't drawn it yet doesn't
 * know: the root notes them, before the first screen loads.
 */
export const bars: {current?: EdgeInsets} = {current: initialWindowMetrics?.insets}
