import type {RefObject} from 'react'
import type {View} from 'react-native'

export interface WheelTurn {
  /** How far the wheel was turned, in pixels of scrolling; towards the user is positive. */
  distance: number
  /** Where the pointer stands, from the middle of the view. */
  x: number
  y: number
}

/** Lets the mouse wheel act on a view instead of scrolling the page. Phones have no wheel. */
export function useWheel(_view: RefObject<View | null>, _onTurn: (turn: WheelTurn) => void) {}
