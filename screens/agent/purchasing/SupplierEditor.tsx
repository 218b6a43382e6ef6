import {type ReactNode, useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import {type AgentSupplier, agentSupplier, type SupplierContact} from '@/api/suppliers'
import {Dialog} from '@/components/Dialog'
import {AreaField, InputField} from '@/components/Field'
import {FormCard} from '@/components/FormCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {NoticeBar} from '@/components/NoticeBar'
import {Screen} from '@/components/Screen'
import {color, font} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {alert, toast} from '@/core/dialogs'

interface SupplierEditorProps {
  title: string
  /** What is entered: "供应商" or "仓库". */
  noun: string
  /** What a bar over the form says, and the text behind it. */
  notice?: {text: string; explanation: string}
  /** The supplier to change; without one a new one is added. */
  supplier?: AgentSupplier
  /** More of the supplier's card, and what follows it. */
  more?: ReactNode
  children?: ReactNode
  /** What the user still has to do there. */
  missing?: () => string | undefined
  /** What else the form says. */
  rest: object | null
  send: (contact: SupplierContact) => Promise<void>
  /** It is saved, and how to reach the supplier has become this. */
  onSaved: (contact: Partial<AgentSupplier>) => void
  /** Nobody knows whether it is. */
  onLost: () => void
}

/** The form for suppliers that can't speak for themselves. */
export function SupplierEditor(props: SupplierEditorProps) {
  const {title, noun, notice, supplier, more, children, onSaved, onLost} = props
  const [contact, setContact] = useState<SupplierContact>({
    supplierName: supplier?.factoryName ?? '',
    supplierCellphone: supplier?.factoryCellphone ?? '',
    realName: supplier?.factoryLegalPerson ?? '',
    supplierAddress: supplier?.factoryAddress ?? '',
  })
  const edit = (change: Partial<SupplierContact>) => setContact(now => ({...now, ...change}))
  const [isExplained, setExplained] = useState(false)
  const verb = supplier ? '修改' : '添加'

  const send = () => props.send(contact)
  const create = useCreation(send, {
    async list() {
      return (await agentSupplier.getPage({supplierName: '', page: 1, pageSize: 999})).list
    },
    isMadeOf: (kept, {supplierName, supplierCellphone}: SupplierContact & {rest: object | null}) =>
      kept.factoryName === supplierName && kept.factoryCellphone === supplierCellphone,
    about: !supplier,
  })
  const submit = useAction(
    async () => {
      const problem = missingIn(contact, noun) ?? props.missing?.()
      if (problem) return toast.fail(problem)
      if (supplier) await send()
      else await create({...contact, rest: props.rest})
      void alert('结果', `${verb}成功`).then(() =>
        onSaved({
          factoryName: contact.supplierName,
          factoryCellphone: contact.supplierCellphone,
          factoryLegalPerson: contact.realName,
          factoryAddress: contact.supplierAddress,
        }),
      )
    },
    {on: {loadAnew: onLost}},
  )
  return (
    <Screen title={title}>
      {notice && (
        <NoticeBar text={notice.text} action="查看说明" onPress={() => setExplained(true)} />
      )}
      <KeyboardScroll>
        <FormCard title="供应商信息">
          <InputField
            label="名称："
            value={contact.supplierName}
            onChangeText={supplierName => edit({supplierName})}
            placeholder="请输入供应商名称"
          />
          <InputField
            label="电话："
            value={contact.supplierCellphone}
            onChangeText={supplierCellphone => edit({supplierCellphone})}
            placeholder="请输入供应商电话"
            keyboardType="number-pad"
            maxLength={11}
          />
          <InputField
            label="联系人："
            value={contact.realName}
            onChangeText={realName => edit({realName})}
            placeholder="请输入供应商联系人"
          />
          <AreaField
            label="地址："
            value={contact.supplierAddress}
            onChangeText={supplierAddress => edit({supplierAddress})}
            placeholder="请输入供应商地址"
            lines={2}
          />
          {more}
        </FormCard>
        {children}
        <MainButton text={verb} onPress={() => void submit()} />
      </KeyboardScroll>
      <Dialog
        visible={isExplained}
        title="说明"
        onClose={() => setExplained(false)}
        actions={[{text: '确定', onPress: () => setExplained(false)}]}
      >
        <Text style={styles.explanation}>{notice?.explanation}</Text>
      </Dialog>
    </Screen>
  )
}

function missingIn(contact: SupplierContact, noun: string): string | undefined {
  if (!contact.supplierName) return `请输入${noun}名称`
  if (contact.supplierCellphone.length !== 11) return `请输入11位${noun}联系电话`
  if (!contact.realName) return `请输入${noun}联系人`
  return contact.supplierAddress ? undefined : `请输入${noun}地址`
}

const styles = StyleSheet.create({
  explanation: {fontSize: font.m, lineHeight: 22, color: color.text},
})
