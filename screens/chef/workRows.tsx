import type {CookBook} from '@/api/cookbook'
import type {CookMenu} from '@/api/cookmenu'
import {CookBookRow} from '@/parts/recipes/CookBookRow'
import {CookMenuRow} from '@/parts/recipes/CookMenuRow'
import type {ScreenProps} from '../routes'

interface Navigating {
  navigation: Pick<ScreenProps<'UserInfo'>['navigation'], 'navigate'>
}

/** A cookbook in a list; a tap opens it. */
export const BookRow = ({book, navigation}: Navigating & {book: CookBook}) => (
  <CookBookRow book={book} onPress={() => navigation.navigate('CookBookDetail', {id: book.id})} />
)

/** The same for a cook menu. */
export const MenuRow = ({menu, navigation}: Navigating & {menu: CookMenu}) => (
  <CookMenuRow menu={menu} onPress={() => navigation.navigate('CookMenuDetail', {id: menu.id})} />
)
