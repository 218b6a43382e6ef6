import type {ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import type {Point} from '@/core/device/map'

export interface MapProps {
  /** The map moves there whenever it changes. */
  center?: Point
  zoomLevel?: number
  /** Shows where the phone is. */
  locationEnabled?: boolean
  locationMode?: 'normal'
  zoomControlsDisabled?: boolean
  compassDisabled?: boolean
  scaleBarDisabled?: boolean
  scrollDisabled?: boolean
  zoomDisabled?: boolean
  overlookDisabled?: boolean
  /**
   * Told where the map stands once it is there and after every movement, but for the little ones
   * that make room for a callout.
   */
  onStatusChange?: (status: {center: Point}) => void
  onClick?: (point: Point) => void
  /** Without one the map fills the free space. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export interface MarkerProps {
  coordinate: Point
  title?: string
  color?: string
  /** The name of one of the app's marker pictures. */
  image?: 'flag' | 'mark_1' | 'mark_2' | 'icon_has_complete'
  onPress?: () => void
  onCalloutPress?: () => void
  /** At most one `MapView.Callout`, shown once the marker has been pressed. */
  children?: ReactNode
}

export interface CalloutProps {
  onPress?: () => void
  children?: ReactNode
}

export interface CircleProps {
  center: Point
  /** In metres. */
  radius: number
  strokeWidth?: number
  strokeColor?: string
  fillColor?: string
}
