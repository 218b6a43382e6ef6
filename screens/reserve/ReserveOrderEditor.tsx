import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {Id} from '@/api/common'
import {BarButton} from '@/components/BarButton'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {NoticeBar} from '@/components/NoticeBar'
import {Screen} from '@/components/Screen'
import {TextDialog} from '@/components/TextDialog'
import {color, font, gap} from '@/components/theme'
import type {GoodsPickers} from '@/parts/goods/EditedGoods'
import {LineDialogs} from '@/parts/goods/EditedLine'
import {type Person, PhoneDialog} from '@/parts/people/PhoneDialog'
import {viewPicture} from '@/parts/photos/viewPicture'
import {lookUpCook, lookUpHost} from '@/parts/reserve/lookUps'
import type {Draft, EditorProps, EditorRole} from './editorRole'
import {HostFields} from './HostFields'
import {NoteFields} from './NoteFields'
import {SortedGoods} from './SortedGoods'
import {StepButtons} from './StepButtons'
import {useDraft} from './useDraft'
import {useItemEditor} from './useItemEditor'
import {useOrderSteps} from './useOrderSteps'

/** Opens an order for a host, and shows what has become of it. */
export function ReserveOrderEditor({role, ...props}: EditorProps & {role: EditorRole}) {
  const {navigation, route} = props
  const draft = useDraft(role, route.params)
  const {record, order, change} = draft
  const steps = useOrderSteps(props, role, draft)
  const showPicture = viewPicture(navigation)
  const [person, setPerson] = useState<Person>()
  const [isRemarking, setRemarking] = useState(false)

  const write = (title: string, text: string, callback: (text: string) => unknown) =>
    navigation.navigate('WorkbenchTabEditTextPage', {title, text, callback})
  const items = useItemEditor(role, record, write)

  const find = (cellphone: string, who: Person): Promise<Partial<Draft>> =>
    (who === '主家' ? lookUpHost : lookUpCook)(role.requests, cellphone)

  const isNew = order ? order.id === '' : route.params.type === 'add'
  const title = isNew ? role.titles.add : role.titles.edit
  if (!order) return <Screen title={title} retry={record.retry} />

  const {id, description} = order
  const isReadOnly = role.isReadOnly(order)
  const block = {
    navigation,
    role,
    order,
    change: isReadOnly ? undefined : change,
    askPhone: setPerson,
  }
  const editRemark = () =>
    role.hasRemarkPage
      ? write('编辑订单备注', description ?? '', text => change({description: text}))
      : setRemarking(true)

  return (
    <Screen
      title={title}
      rightView={
        !isNew &&
        (role.canDeleteAll || !isReadOnly) && (
          <BarButton text="删除" icon="ios-trash" onPress={() => void steps.remove()} />
        )
      }
    >
      {isReadOnly && role.notice && <NoticeBar text={role.notice} isClosable />}
      <KeyboardScroll>
        <HostFields {...block} />
        {role.blocks.map((Block, index) => (
          <Block key={index} {...block} />
        ))}
        <NoteFields
          order={order}
          onRemark={isReadOnly ? undefined : editRemark}
          onPhotos={urls => change({originalImg: JSON.stringify(urls)})}
          onPicture={showPicture}
        />
        {isReadOnly ? (
          role.footnote && <Text style={styles.note}>{role.footnote}</Text>
        ) : (
          <MainButton text="保存" isPlain={!isNew} onPress={() => void steps.save()} />
        )}
        {!isNew ? (
          <SortedGoods
            lines={order.items}
            editor={isReadOnly ? undefined : items}
            pickers={isReadOnly ? undefined : pickersFor(id, role, navigation)}
            reload={record.loadAnew}
            hasGifts={role.giftsRoute !== undefined}
            onPicture={showPicture}
          />
        ) : (
          <Text style={styles.note}>保存后可以添加商品</Text>
        )}
        <StepButtons role={role} order={order} steps={steps} />
      </KeyboardScroll>
      <PhoneDialog
        person={person}
        onClose={() => setPerson(undefined)}
        find={find}
        onFound={change}
      />
      <TextDialog
        visible={isRemarking}
        title="编辑订单备注"
        placeholder="请输入订单备注"
        text={description}
        onChange={text => change({description: text})}
        onClose={() => setRemarking(false)}
      />
      <TextDialog title="拒绝原因" placeholder="请输入拒绝原因" verb="拒绝" {...steps.rejection} />
      <LineDialogs editor={items} />
    </Screen>
  )
}

function pickersFor(
  orderId: Id,
  {goodsRoute, giftsRoute}: EditorRole,
  {navigate}: EditorProps['navigation'],
): GoodsPickers {
  const goods: GoodsPickers = {
    添加商品: callback => navigate(goodsRoute, {orderId, type: 'reserveOrder', callback}),
  }
  if (!giftsRoute) return goods
  return {
    添加赠品: callback => navigate(giftsRoute, {orderId, type: 'reserveOrderBonus', callback}),
    ...goods,
  }
}

const styles = StyleSheet.create({
  note: {margin: gap.l, textAlign: 'center', fontSize: font.m, color: color.faint},
})
