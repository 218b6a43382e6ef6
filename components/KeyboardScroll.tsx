import {Page, type PageProps} from './Page'

/** A page with fields: the one in use stays above the keyboard. */
export const KeyboardScroll = (props: PageProps) => (
  // For iPhones; on Android `Screen` makes room.
  <Page automaticallyAdjustKeyboardInsets {...props} />
)
