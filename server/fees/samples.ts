/*
 * Fills a world with fee categories and about six weeks of plausible bills. Ninety turns, counted
 * down from the oldest to the newest, each book a fee bill and a cash bill, and some add a profit
 * share. The turn number decides the date, employee, texts, amounts and status by remainders, so
 * the data varies without random numbers. Categories have to be in place first, because each
 * expense looks its category up by name.
 */
import {billStatus, billType} from '@/api/fee'
import {addDays, dayText} from '@/core/dates'
import {inHundredths} from '@/core/money'
import {agents, agentWorkers} from '../agents/records'
import type {World} from '../world'
import {auditBill, createBill, feeCategories} from './records'

const {draft, inAudit, approved, rejected} = billStatus

/**
 * Each row holds code, name and note. Ids are counted from 701 by position, so a row inserted in
 * the middle shifts the ids after it. Bookings refer to a category by its exact name.
 */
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
/**
 * The remark comes first and any number of expenses follow, which is why sampleFees can split it
 * with a rest pattern.
 */
type Booking = [remark: string, ...expenses: Expense[]]

const towns = ['三塘镇', '车江街道', '泉溪镇', '咸塘镇', '花桥镇', '泉湖镇', '茶市镇']
/**
 * Eleven surnames and five feasts share no divisor, so feastOf repeats a pair only after 55 turns.
 * Turn 4 gives 王家升学宴: 12 % 11 picks the second surname, 4 % 5 the fifth feast.
 */
const families = ['周', '王', '唐', '肖', '李', '谭', '罗', '彭', '蒋', '刘', '欧阳']
const feasts = ['婚宴', '寿宴', '满月酒', '乔迁宴', '升学宴']

/** Whose banquet a bill is about. */
const feastOf = (turn: number) =>
  `${families[(turn * 3) % families.length]}家${feasts[turn % feasts.length]}`
const townOf = (turn: number) => towns[turn % towns.length]

/**
 * Amount and note must be worked out from the same turn. For the helpers in turn 5, 2 + 5 % 4 is
 * 3, so the bill says 540 and 3人一天.
 */
const everyday: ((turn: number) => Booking)[] = [
  turn => [
    `${townOf(turn)}拜访厨师`,
    ['差旅费', 28 + (turn % 9) * 4, '班车往返'],
    ['业务招待费', 126.5 + (turn % 7) * 12, '与几位师傅午餐'],
  ],
  turn => [
    `${feastOf(turn)}物资配送`,
    ['车辆油费', 180 + (turn % 8) * 20, ''],
    ['过路停车费', 15 + (turn % 4) * 10, ''],
    ['装卸搬运费', 240, '三人半天'],
  ],
  turn => [
    `${feastOf(turn)}帮工`,
    ['临时用工费', 180 * (2 + (turn % 4)), `${2 + (turn % 4)}人一天`],
  ],
]

/** What comes up now and then. */
const occasional: Booking[] = [
  ['服务站开业推广', ['宣传推广费', 368, '海报和展架'], ['宣传推广费', 520, '开业礼品四十份']],
  ['送货车保养', ['车辆维修费', 580, '换两条后轮胎'], ['车辆维修费', 260, '机油和滤芯']],
  ['办公室采买', ['办公用品费', 214.6, '打印纸和墨盒'], ['电话网络费', 199, '']],
  ['厨师培训会', ['培训费', 800, '场地和讲师'], ['业务招待费', 245, '茶点']],
  ['冰柜维修', ['设备维修费', 460, '更换压缩机']],
  ['门店海报更换', ['宣传推广费', 276, '二十四张']],
  ['帐篷补漏', ['设备维修费', 150, '三顶']],
  ['工作手机充值', ['电话网络费', 300, '三部']],
  ['送货车年检', ['车辆维修费', 320, '']],
  ['新做厨师服', ['办公用品费', 640, '八套']],
  ['仓库盘点', ['装卸搬运费', 350, '租叉车半天']],
  ['供应商来访', ['业务招待费', 268, '午餐五人']],
  ['更换炉头', ['设备维修费', 96, '四个']],
  ['仓库添置货架', ['其他费用', 720, '两组']],
  ['长沙看样', ['差旅费', 214, '高铁往返'], ['差旅费', 189, '住宿一晚']],
  ['服务站培训会', ['培训费', 500, '讲师'], ['业务招待费', 132, '茶点']],
  ['送货车保险', ['车辆维修费', 2150, '全年']],
  ['打印机维修', ['设备维修费', 120, '']],
]

/**
 * Picked by the turn's remainder by six: turn 10 takes the fifth, fuel for 50 * (3 + 0) = 150.
 */
const cashBookings: ((turn: number) => Booking)[] = [
  turn => [
    `${feastOf(turn)}现场补货`,
    ['现场补货费', 56.5 + (turn % 9) * 7, '青菜和豆腐'],
    ['现场补货费', 18 + (turn % 5) * 4, '生姜、大蒜'],
  ],
  turn => [`${townOf(turn)}送货停车`, ['过路停车费', 5 * (2 + (turn % 5)), '']],
  turn => [
    `${feastOf(turn)}搬运帐篷`,
    ['装卸搬运费', 120, '两人'],
    ['其他费用', 24 + (turn % 5) * 6, '工人饮水'],
  ],
  turn => [
    `${townOf(turn)}走访服务站`,
    ['差旅费', 22 + (turn % 5) * 4, '班车往返'],
    ['业务招待费', 46 + (turn % 5) * 8, '午餐'],
  ],
  turn => [`${townOf(turn)}途中加油`, ['车辆油费', 50 * (3 + (turn % 5)), '92号汽油']],
  turn => [
    `${feastOf(turn)}临时加桌`,
    ['现场补货费', 188.8 + (turn % 5) * 20, '一桌冷盘'],
    ['临时用工费', 100, '帮厨一人'],
  ],
]

/**
 * Numbers the months without a break, so that a plain comparison works across New Year: December
 * 2024 is 24299 and January 2025 is 24300.
 */
const monthOf = (time: Date) => 12 * time.getFullYear() + time.getMonth()

/** What the cold store's meter shows at the beginning of a month. */
const meterAt = (month: number) => 1430 * (month - 24_290) + Math.round(160 * Math.sin(month))

/**
 * The rent is fixed while the second amount moves with the month: for 24300 the remainder is 10,
 * which makes 290.4.
 */
const rent = (month: number): Booking => [
  '办公室房租水电',
  ['房租水电费', 2600, '房租'],
  ['房租水电费', 280.4 + ((month * 29) % 70), '水电'],
]

function coldStore(month: number): Booking {
  // Both readings come from the same formula, so the closing figure of one month is the opening
  // figure of the next. The wobble is at most 160 either way and can't outweigh the steady 1430,
  // so the use is positive.
  const used = meterAt(month) - meterAt(month - 1)
  const note = `用电${used}度，电表读数${meterAt(month)}`
  return ['仓库冷库电费', ['冷库电费', inHundredths(used * 0.85), note]]
}

/** Rent and electricity are the first bills of a month. */
function feeBooking(index: number): Booking {
  // A higher index is an older bill. If the next older one lies in an earlier month, this is the
  // month's first bill and becomes the rent; if only the one after that does, it is the second and
  // becomes the cold store's electricity.
  const month = monthOf(timeOf(index))
  if (monthOf(timeOf(index + 1)) < month) return rent(month)
  if (monthOf(timeOf(index + 2)) < month) return coldStore(month)
  // Indexes 3, 8, 13 and so on take the occasional bookings in turn. Ninety turns have 18 such
  // places for the 18 entries, so none comes up twice.
  return index % 5 === 3
    ? occasional[Math.floor(index / 5) % occasional.length]
    : everyday[index % everyday.length](index)
}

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
  // Index 0 lies 6 minutes back and index 7 lies 83.
  if (index < today) return new Date(Date.now() - (index * 11 + 6) * 60_000)
  // Indexes 8 and 9 fall on yesterday, 10 and 11 on the day before.
  const time = addDays(new Date(), -1 - Math.floor((index - today) / 2))
  // The even index gets 16 o'clock and the odd one 11, which keeps a higher index older within the
  // day too. Index 8 is booked at 16:16:52.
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
  // The assertion hides a misspelt name from the compiler: the category would be undefined and
  // fail only when the bill is shown.
  const entryOf = ([name, amount, note]: Expense) => ({
    category: feeCategories(world).find(({typeName}) => typeName === name)!,
    amount,
    note,
  })

  // Runs from the oldest to the newest, since createBill numbers bills in the order they are made.
  for (let index = 89; index >= 0; index -= 1) {
    const time = timeOf(index)
    // The centre needs at least one worker, as a remainder by zero is NaN and would find nobody.
    const employee = staff[(index * 3 + 1) % staff.length]
    // The table covers indexes 0 to 8; from 9 on the lookup is undefined and the bill counts as
    // approved.
    const status = statuses[index] ?? approved
    const common = {billDate: dayText(time), employee}

    // Books one bill of the given type for this turn. A photographed bill gets one picture path
    // per expense, numbered from the turn: two expenses in turn 4 give 4.jpg and 5.jpg.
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
      // createBill starts with a draft. Decided bills go through auditBill to get an auditor and a
      // time; the others only take the status and keep both null.
      if (status === approved || status === rejected) auditBill(bill, status, auditTimeOf(time))
      else bill.status = status
    }
    book(billType.fee, feeBooking(index), index % 4 !== 3)
    book(billType.cashFee, cashBookings[index % cashBookings.length](index), index % 3 === 0)

    // Turns 4, 10, 16 and so on add a share that is approved at the moment it is booked, whatever
    // the turn's status. In turn 4 the amount is 60 + 148 % 200 = 208.
    if (index % 6 === 4) {
      const [feeType, remark] = shares[index % shares.length]
      const entries = [entryOf(['宴席分润', 60 + ((index * 37) % 200), feastOf(index)])]
      const share = {...common, billType: billType.fee, feeType, remark, originalImg: '', entries}
      auditBill(createBill(world, share, '平台', time), approved, time)
    }
  }
}
