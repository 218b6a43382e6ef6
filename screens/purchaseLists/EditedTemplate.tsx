import {useState} from 'react'
import {reserveTemplates, type TemplateHead, type TemplateItem} from '@/api/reserveTemplates'
import {BarButton} from '@/components/BarButton'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {OutlineButton} from '@/components/OutlineButton'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {useRemoval} from '@/components/useRemoval'
import {withOpener} from '@/components/withOpener'
import {ProductStatus} from '@/core/codes'
import {confirm, toast} from '@/core/dialogs'
import {Code, replyTo} from '@/core/reply'
import {LineDialogs} from '@/parts/goods/EditedLine'
import {useLineEditor} from '@/parts/goods/useLineEditor'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {loadTemplate, showItem} from './gathered'
import {GoodsCard, SumCard} from './GoodsCard'
import {isNamed, TemplateFields} from './TemplateFields'

const question = (message: string, verb: string) => ({title: '提示', message, verb})

/** A template with its goods. What is changed of these goes out at once, the rest when saved. */
export function EditedTemplate({navigation, route}: ScreenProps<'CookFeastReserveTemplateDetail'>) {
  const {id, callback} = route.params
  const record = useRecord(() => loadTemplate(id))
  /** What has been filled in lies over the template, which may load anew before it is saved. */
  const [changes, setChanges] = useState<Partial<TemplateHead>>({})
  const onPicture = viewPicture(navigation)
  const editor = useLineEditor<TemplateItem>({
    on: record,
    change: edit =>
      record.change(({template, sum}) => ({
        template: {...template, templateItems: edit(template.templateItems)},
        sum,
      })),
    setCount: (itemId, count) => reserveTemplates.modifyReserveTemplate({itemId, count}),
    setRemark: (itemId, remark) => reserveTemplates.modifyReserveTemplateRemark({itemId, remark}),
    remove: itemId => reserveTemplates.delItem({itemId}),
    onSum: () => void record.loadAnew(),
  })

  const {template, sum} = record.data ?? {}
  const itemsOf = (status: number) =>
    template?.templateItems.filter(({productStatus}) => productStatus === status) ?? []
  const invalid = itemsOf(ProductStatus.offShelf)
  const {templateName = '', deskCount = 1, description = ''} = {...template, ...changes}
  const head = {templateName, deskCount, description}

  const on = withOpener(record, callback)
  const save = useAction(
    async () => {
      if (!isNamed(head)) return false
      await reserveTemplates.update({...head, id})
      record.change(now => ({...now, template: {...now.template, ...head}}))
      callback?.()
      toast.success('保存成功')
    },
    {on},
  )
  const remove = useRemoval(on, {
    ask: question('是否确定删除该模板？', '删除'),
    send: templateId => reserveTemplates.del({templateId}),
    done() {
      navigation.goBack()
      callback?.()
    },
  })
  const clear = useAction(
    async () => {
      if (!(await confirm(question('是否确定清理无效商品？', '清理')))) return false
      const replies = await Promise.all(
        invalid.map(item => replyTo(reserveTemplates.delItem({itemId: item.id}))),
      )
      const refused = replies.filter(({code}) => code !== Code.ok)
      if (refused.length === invalid.length) toast.fail(refused[0].msg)
      else toast.success(refused.length === 0 ? '清理成功' : '部分清理成功')
      await record.loadAnew()
    },
    {on: record, loading: false},
  )

  if (!template || !sum) return <Screen title="编辑模板" retry={record.retry} />

  const addGoods = () =>
    navigation.navigate('CookFeastReserveTemplateAddProduct', {
      templateId: id,
      callback: () => void record.loadAnew(),
    })
  return (
    <Screen
      title="编辑模板"
      rightView={
        <BarButton
          text="删除"
          icon="ios-trash"
          onPress={() => void remove(id, template.templateName)}
        />
      }
    >
      <KeyboardScroll>
        <TemplateFields
          head={head}
          onChange={fields => setChanges({...changes, ...fields})}
          onSave={() => void save()}
        />
        <GoodsCard
          side={<OutlineButton text="添加商品" tint={color.brand} onPress={addGoods} />}
          lines={itemsOf(ProductStatus.onShelf).map(showItem)}
          editor={editor}
          onPicture={onPicture}
          profitText={profit => `利润：￥ ${profit}`}
        />
        {invalid.length > 0 && (
          <GoodsCard
            title="无效商品"
            side={<OutlineButton text="清理无效商品" onPress={() => void clear()} />}
            lines={invalid.map(showItem)}
            areInvalid
            onPicture={onPicture}
          />
        )}
        <SumCard sum={sum} />
        <MainButton
          text="生成订单"
          onPress={() => navigation.navigate('CookFeastReserveTemplateSettle', {id})}
        />
      </KeyboardScroll>
      <LineDialogs editor={editor} min={0.01} />
    </Screen>
  )
}
