import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {choose} from '@/core/dialogs'
import {PhotoStrip} from './PhotoStrip'

jest.mock('@/core/dialogs', () => ({choose: jest.fn(), confirm: async () => true}))

const urls = ['a.jpg', 'b.jpg', 'c.jpg']
const menu = '厨师手稿操作'

interface Form {
  isEditable?: boolean
  menu?: string
}
type Seen = {viewed?: number; left?: number}

test.each<[string, Form, label: string, wish: string | undefined, Seen]>([
  ['a tap shows it large', {}, '查看大图', undefined, {viewed: 1}],
  ['a tap shows it large, a sign removes it', {isEditable: true}, '删除图片', undefined, {left: 2}],
  ['the menu shows it large', {isEditable: true, menu}, '查看大图', '查看大图', {viewed: 1}],
  ['the menu removes it', {isEditable: true, menu}, '查看大图', '删除', {left: 2}],
  ['a closed menu leaves it', {isEditable: true, menu}, '查看大图', undefined, {}],
])('%s', async (_, {isEditable, menu: title}, label, wish, then) => {
  jest.mocked(choose).mockResolvedValue(wish)
  const seen: Seen = {}
  render(
    <PhotoStrip
      urls={urls}
      onView={index => (seen.viewed = index)}
      onChange={isEditable ? left => (seen.left = left.length) : undefined}
      menu={title}
    />,
  )
  await act(async () => void fireEvent.press(screen.getAllByLabelText(label)[1]))
  expect(seen).toEqual(then)
})
