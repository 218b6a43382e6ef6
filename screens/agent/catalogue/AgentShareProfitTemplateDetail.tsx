import {useState} from 'react'
import {
  type ShareModelForm,
  shareModels,
  ShareType,
  shareTypeMap,
  shareTypeUnitMap,
} from '@/api/profitShares'
import {BarButton} from '@/components/BarButton'
import {Field, InputField} from '@/components/Field'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {useRemoval} from '@/components/useRemoval'
import {alert, choose, confirm, toast} from '@/core/dialogs'
import type {ScreenProps} from '../../routes'
import {AmountField} from './AmountField'
import {parties} from './parties'
import {lost} from './useProfitSharing'

const blank: ShareModelForm = {
  shareModelName: '',
  shareType: ShareType.fixed,
  saleManValue: 0,
  distributorManValue: 0,
  platinumMerchantValue: 0,
  merchantValue: 0,
  cookValue: 0,
  custValue: 0,
}

/** A new template, or one that is changed. */
export default function AgentShareProfitTemplateDetail({
  navigation,
  route,
}: ScreenProps<'agentShareProfitTemplateDetail'>) {
  const {item, callback} = route.params
  const [id, setId] = useState(item?.id)
  const [form, setForm] = useState<ShareModelForm>(item ?? blank)
  const change = (patch: Partial<ShareModelForm>) => setForm(now => ({...now, ...patch}))

  const create = useCreation((model: ShareModelForm) => shareModels.add(model), {
    list: async () => (await shareModels.getPage({page: 1, pageSize: 999})).list,
    isMadeOf: ({shareModelName}, model) => shareModelName === model.shareModelName,
    about: !id,
  })
  const on = {loadAnew: callback}
  const save = useAction(
    async (typed: ShareModelForm) => {
      const {shareModelName, shareType} = typed
      if (!shareModelName) return toast.fail('请输入模板名称')
      const missing = parties.find(({field}) => typed[field] == null)
      if (missing) return toast.fail(missing.request)
      if (!(await confirm({title: '确认', message: '确认保存？', verb: '确认'}))) return false
      const model: ShareModelForm = {
        shareModelName,
        shareType,
        platinumMerchantValue: typed.platinumMerchantValue,
        merchantValue: typed.merchantValue,
        cookValue: typed.cookValue,
        custValue: typed.custValue,
        // Nobody can see or set these two.
        saleManValue: 0,
        distributorManValue: 0,
      }
      if (id) {
        await shareModels.update({id, ...model})
        toast.success('更新成功')
      } else setId((await create(model)).id)
      callback?.()
    },
    {on, lost},
  )
  const remove = useRemoval(on, {
    ask: {title: '确认', message: '是否确认删除', verb: '删除'},
    send: templateId => shareModels.del({id: templateId}),
    done: () =>
      void alert('结果', '删除成功').then(() => {
        callback?.()
        navigation.goBack()
      }),
    lost,
  })
  const pickType = async () => {
    const types = [ShareType.fixed, ShareType.percent]
    const choice = await choose(
      '选择分润类型',
      types.map(type => shareTypeMap[type]!),
    )
    if (choice) change({shareType: types.find(type => shareTypeMap[type] === choice)})
  }

  return (
    <Screen
      title={id ? '编辑分润模板' : '新增分润模板'}
      rightView={
        id && (
          <BarButton
            text="删除"
            icon="ios-trash"
            onPress={() => void remove(id, form.shareModelName)}
          />
        )
      }
    >
      <KeyboardScroll>
        <InputField
          label="模板名称："
          value={form.shareModelName}
          onChangeText={text => change({shareModelName: text})}
          placeholder="请输入模板名称"
        />
        <Field label="分润类型：" onPress={() => void pickType()}>
          {shareTypeMap[form.shareType]}
        </Field>
        {parties.map(({label, field, request}) => (
          <AmountField
            key={field}
            label={label}
            value={form[field]}
            unit={shareTypeUnitMap[form.shareType]}
            onChangeText={text => change({[field]: text})}
            placeholder={request}
          />
        ))}
        <MainButton text="保存" onPress={() => void save(form)} />
      </KeyboardScroll>
    </Screen>
  )
}
