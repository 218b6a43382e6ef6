import {native} from './phone'

interface Notice {
  title: string
  message: string
}

/** The app's own native dialogs: on Android they say why a permission is asked for. */
export interface Dialogs {
  showPopNotification(notice: Notice): void
  dissmissPopNotification(): void
  showDialog(notice: Notice): void
  dissmissDialog(): void
  showPopTip(tip: unknown): void
  dissmissPopTip(): void
}

export const Dialog4RnModule = native<Dialogs>('Dialog4RnModule')
