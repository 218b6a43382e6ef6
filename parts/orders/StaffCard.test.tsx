import {render} from '@testing-library/react-native'
import type {OrderStaff} from '@/api/feastOrders'
import {StaffCard} from './StaffCard'

const nobody: OrderStaff = {
  handlePerson: null,
  handlePersonName: null,
  handlePersonPhone: null,
  distributorName: null,
  distributorRealName: null,
  distributorPhone: null,
  cookerId: null,
  cookerName: null,
  cookerCellphone: null,
}
const salesman = {handlePerson: 7, handlePersonName: '陈志强', handlePersonPhone: null}
const toAssign = (job: string) => `分配${job}`

test.each([
  [
    'every job has its row',
    nobody,
    {},
    ['业务员：', '暂未分配', '配送员：', '暂未分配', '厨师：', '暂无姓名'],
  ],
  [
    'a row for each who is there',
    {...nobody, cookerId: 9},
    {hidesVacant: true},
    ['厨师：', '暂无姓名'],
  ],
  [
    'a word where somebody is to be assigned',
    {...nobody, ...salesman},
    {vacant: toAssign},
    ['业务员：', '陈志强', '配送员：', '分配配送员', '厨师：', '暂无姓名'],
  ],
])('%s', (_, order, options, texts) => {
  const {getAllByText} = render(<StaffCard order={order} {...options} />)
  const shown = getAllByText(/./).map(({props}) => props.children)
  expect(shown).toEqual(['业务员', ...texts])
})
