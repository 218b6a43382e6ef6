import {viewPicture} from '@/parts/photos/viewPicture'
import type {BillViewers} from '@/parts/takeBills/TakeBills'
import type {ScreenProps} from '../routes'

type Navigation = Pick<ScreenProps<'AgentFeastTakeBillDetail'>['navigation'], 'navigate'>

/** Where the pictures and places of a bill are looked at. */
export const viewersOf = (navigation: Navigation): BillViewers => ({
  onPicture: viewPicture(navigation),
  onPlace: place => navigation.navigate('MapPointViewer', place),
})
