import {billStatus, billType} from '@/api/fee'
import {addDays, dayText} from '@/core/dates'
import {agents, agentWorkers} from '../agents/records'
import type {World} from '../world'
import {auditBill, createBill, feeCategories} from './records'

const {draft, inAudit, approved, rejected} = billStatus

const categories = [
  ['6601', '差旅费', '下乡走访和外地采购的车票、住宿'],
  ['6602', '车辆油费', '送货车和业务用车'],
  ['6603', '过路停车费', ''],
  ['6604', '车辆维修费', '保养、轮胎和保险'],
  ['6605', '装卸搬运费', '仓库和宴席现场'],
  ['6606', '业务招待费', '厨师、服务站和供应商'],
  ['6607', '宣传推广费', '海报、横幅和活动礼品'],
  ['6608', '房租水电费', '办公室和仓库'],
  ['6609', '冷库电费', '每月按电表结算'],
  ['6610', '设备维修费', '冰柜、帐篷和灶具'],
  ['6611', '临时用工费', '宴席旺季的帮工'],
  ['6612', '现场补货费', '宴席当天临时买的菜品和调料'],
  ['6613', '办公用品费', ''],
  ['6614', '电话网络费', ''],
  ['6615', '培训费', '厨师和服务站培训'],
  ['', '宴席分润', ''],
  ['', '其他费用', ''],
]

type Expense = [category: string, amount: number, note: string]
type Booking = [remark: string, ...expenses: Expense[]]

const feeBookings: Booking[] = [
  ['三塘镇拜访厨师', ['差旅费', 158, '住宿一晚'], ['业务招待费', 186.5, '与刘师傅等四人午餐']],
  ['婚宴物资配送', ['车辆油费', 320, ''], ['过路停车费', 45, ''], ['装卸搬运费', 240, '三人半天']],
  ['仓库冷库电费', ['冷库电费', 1264.8, '电表读数 48215']],
  ['服务站开业推广', ['宣传推广费', 368, '海报和展架'], ['宣传推广费', 520, '开业礼品四十份']],
  ['送货车保养', ['车辆维修费', 580, '换两条后轮胎'], ['车辆维修费', 260, '机油和滤芯']],
  ['办公室采买', ['办公用品费', 214.6, '打印纸和墨盒'], ['电话网络费', 199, '']],
  [
    '厨师培训会',
    ['培训费', 800, '场地和讲师'],
    ['业务招待费', 245, '茶点'],
    ['宣传推广费', 90, '横幅'],
  ],
  ['旺季帮工工资', ['临时用工费', 1080, '六人一天']],
  ['冰柜维修', ['设备维修费', 460, '更换压缩机']],
  ['办公室房租水电', ['房租水电费', 2600, '房租'], ['房租水电费', 318.4, '水电']],
]

const cashBookings: Booking[] = [
  ['寿宴现场补货', ['现场补货费', 87.5, '青菜和豆腐'], ['现场补货费', 32, '生姜、大蒜']],
  ['送货过路停车', ['过路停车费', 25, '']],
  ['帐篷搬运', ['装卸搬运费', 120, '两人'], ['其他费用', 36, '工人饮水']],
  ['乡镇走访', ['差旅费', 42, '班车往返'], ['业务招待费', 68, '午餐']],
  ['煤气灶换配件', ['设备维修费', 55, '减压阀']],
  ['中途加油', ['车辆油费', 200, '92号汽油']],
  ['婚宴临时加桌', ['现场补货费', 268.8, '一桌冷盘'], ['临时用工费', 100, '帮厨一人']],
]

/** Shares of profit, which the platform books itself. */
const shares = [
  [20, '厨师分润'],
  [30, '金牌店分润'],
  [40, '业务员分润'],
  [50, '配送员分润'],
] as const

/** From the newest bill on; all older ones have been approved. */
const statuses = [draft, inAudit, inAudit, draft, approved, rejected, approved, inAudit, approved]

/** So many bills of each kind have been booked today, one every few minutes. */
const today = 8

/** When the bill with that number was booked: before today there were two a day. */
function timeOf(index: number): Date {
  if (index < today) return new Date(Date.now() - (index * 11 + 6) * 60_000)
  const time = addDays(new Date(), -1 - Math.floor((index - today) / 2))
  time.setHours(16 - (index % 2) * 5, (index * 17) % 60, (index * 29) % 60)
  return time
}

/** The audit takes an hour, as long as that is not still to come. */
const auditTimeOf = (time: Date) => new Date(Math.min(time.getTime() + 3_700_000, Date.now()))

export function sampleFees(world: World) {
  feeCategories(world).push(
    ...categories.map(([typeCode, typeName, note], index) => ({
      id: 701 + index,
      typeCode,
      typeName,
      note,
    })),
  )
  const [centre] = agents(world)
  const staff = agentWorkers(world).filter(({agent}) => agent === centre)
  const entryOf = ([name, amount, note]: Expense) => ({
    category: feeCategories(world).find(({typeName}) => typeName === name)!,
    amount,
    note,
  })

  for (let index = 89; index >= 0; index -= 1) {
    const time = timeOf(index)
    const employee = staff[(index * 3 + 1) % staff.length]
    const status = statuses[index] ?? approved
    const common = {billDate: dayText(time), employee}

    const book = (type: number, [remark, ...expenses]: Booking, isPhotographed: boolean) => {
      const isFee = type === billType.fee
      const bill = createBill(
        world,
        {
          ...common,
          billType: type,
          feeType: isFee ? 10 : 60,
          settler: isFee ? staff[0] : undefined,
          remark,
          originalImg: JSON.stringify(
            isPhotographed ? expenses.map((_, i) => `/pictures/receipt/${index + i}.jpg`) : [],
          ),
          entries: expenses.map(entryOf),
        },
        employee.username,
        time,
      )
      if (status === approved || status === rejected) auditBill(bill, status, auditTimeOf(time))
      else bill.status = status
    }
    book(billType.fee, feeBookings[index % feeBookings.length], index % 4 !== 3)
    book(billType.cashFee, cashBookings[index % cashBookings.length], index % 3 === 0)

    if (index % 6 === 4) {
      const [feeType, remark] = shares[index % shares.length]
      const entries = [
        entryOf(['宴席分润', 60 + ((index * 37) % 200), `宴席订单${90_000 + index}`]),
      ]
      const share = {...common, billType: billType.fee, feeType, remark, originalImg: '', entries}
      auditBill(createBill(world, share, '平台', time), approved, time)
    }
  }
}
