import {billStatus, fee, type FeeBillEntry} from '@/api/fee'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {confirm, toast} from '@/core/dialogs'
import type {ScreenProps} from '../../routes'
import {type BillDraft, draftOf, formOf, newBill} from './billDraft'
import {feeAmount} from './feeAmount'
import {FeeBillFields} from './FeeBillFields'
import {FeeEntryCard} from './FeeEntryCard'
import type {Kind} from './kinds'
import {type Sending, useBillSender} from './useBillSender'

interface FeeBillEditorProps
  extends ScreenProps<'AgentFinanceFeeEdit' | 'AgentFinanceCashFeeEdit'> {
  kind: Kind
}

/** Books expenses: a new bill, or one that has yet to be submitted. */
export function FeeBillEditor({navigation, route, kind}: FeeBillEditorProps) {
  const {id, callback} = route.params
  const isNew = id === undefined
  const stored = useRecord(async () => (isNew ? newBill : draftOf(await fee.getFeeDetail({id}))), {
    loading: isNew ? false : undefined,
  })
  const bill = stored.data
  const change = (edit: (now: BillDraft) => Partial<BillDraft>) =>
    stored.change(now => ({...now, ...edit(now)}))

  const send = useBillSender(formOf(bill ?? newBill, kind))
  const finish = useAction(
    async (way: Sending['way']) => {
      const {billDate, empId, items} = bill!
      if (!billDate) return toast.info('单据日期不能为空！')
      if (!empId) return toast.fail('请选择经手人')
      if (items.length === 0) return toast.info('费用明细不能为为空！')
      const wanted = {bill: formOf(bill!, kind), way}
      const sent = await send(wanted)
      callback?.()
      // What an earlier press has stored can still be corrected and submitted.
      if (sent.form !== wanted && sent.form.way === 'save') return change(() => ({id: sent.id}))
      navigation.goBack()
    },
    {on: {loadAnew: callback}},
  )

  const addEntry = () =>
    navigation.navigate(kind.entryForm, {
      callback: entry =>
        change(({items, amount}) => ({items: [...items, entry], amount: amount + entry.amount})),
    })
  const delItem = async (gone: FeeBillEntry) => {
    if (!(await confirm({title: '提示', message: '是否确认删除', verb: '删除'}))) return
    change(({items, amount}) =>
      items.includes(gone)
        ? {items: items.filter(entry => entry !== gone), amount: amount - gone.amount}
        : {},
    )
  }

  const title = `${isNew ? '添加' : '编辑'}${kind.name}`
  if (!bill) return <Screen title={title} retry={stored.retry} />
  return (
    <Screen title={title}>
      <KeyboardScroll onRefresh={isNew ? undefined : stored.loadInPlace}>
        <FeeBillFields
          bill={bill}
          change={change}
          kind={kind}
          onView={index =>
            navigation.navigate('ImageViewer', {images: bill.photos.map(url => ({url})), index})
          }
        />
        <InfoCard
          title="费用明细"
          side={
            <Button onPress={addEntry} aria-label="添加费用明细" hitSlop={12}>
              <Icon name="ios-add-circle" size={26} color={color.brand} />
            </Button>
          }
        >
          <InfoRow label="总金额：" tint={color.ok}>
            {feeAmount(bill.amount)}
          </InfoRow>
        </InfoCard>
        {bill.items.map((entry, index) => (
          <FeeEntryCard
            key={index}
            entry={entry}
            index={index}
            side={
              <Button onPress={() => void delItem(entry)} aria-label="删除" hitSlop={12}>
                <Icon name="ios-trash" size={22} color={color.brand} />
              </Button>
            }
          />
        ))}
        {bill.status === billStatus.draft && (
          <>
            <MainButton text="保存" isPlain onPress={() => void finish('save')} />
            <MainButton text="提交审核" onPress={() => void finish('submit')} />
          </>
        )}
      </KeyboardScroll>
    </Screen>
  )
}
