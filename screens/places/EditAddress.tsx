import {useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {AddressForm} from '@/api/addr'
import {Chip} from '@/components/Chip'
import {Field, InputField} from '@/components/Field'
import {Icon} from '@/components/Icon'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRemoval} from '@/components/useRemoval'
import {toast} from '@/core/dialogs'
import {addr} from '@/models/addr'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {customer, oneself, useNewAddress} from './useNewAddress'

const blank: AddressForm = {
  id: '',
  realName: '',
  gender: 0,
  cellphone: '',
  poi: '',
  addr: '',
  detail: '',
  tagId: null,
  tagName: '',
  latitude: 0,
  longitude: 0,
  defaultAddr: 'N',
}

const genders = ['先生', '女士']
const tags = ['家', '公司', '学校']

/** The one form for delivery addresses: the user's own, new or not, and new ones of a customer. */
export default function EditAddress({navigation, route}: ScreenProps<'EditAddress'>) {
  const {title, pageType, data, userId, realName = '', cellphone = '', callback} = route.params
  const isedit = pageType === 1
  const [form, setForm] = useState<AddressForm>({...blank, realName, cellphone, ...data})
  const [hasSelectLocation, setSelectLocation] = useState(isedit)
  const change = (patch: Partial<AddressForm>) => setForm(now => ({...now, ...patch}))

  const selectLocation = () =>
    navigation.navigate('MapViewSelect', {
      type: 'addAddr',
      setAddr(place) {
        change(place)
        setSelectLocation(true)
      },
    })

  const setTagId = (tagId: number) =>
    change(tagId === form.tagId ? {tagId: null, tagName: ''} : {tagId, tagName: tags[tagId]})

  const on = {loadAnew: callback}
  const leave = () => {
    callback?.()
    navigation.goBack()
  }
  const create = useNewAddress(pageType === 2 ? customer(userId ?? '') : oneself, !isedit)

  const submit = useAction(
    async () => {
      if (!hasSelectLocation) return toast.info('请完善地址信息')
      if (!form.realName || !form.poi || !form.cellphone || !form.detail) {
        return toast.info('请完善表单信息')
      }
      // The server has always been sent the form's flags along with the address.
      const params = {...form, pageType, hasSelectLocation, isedit, visible: false}
      if (form.id) await run(addr).modifyAddr({params})
      else await create(params)
      leave()
    },
    {on},
  )
  const deleteAddress = useRemoval(on, {
    ask: {title: '确认删除该地址？', message: '', verb: '确认'},
    send: id => run(addr).delAddr({params: {id}}),
    done: leave,
  })

  return (
    <Screen title={title}>
      <KeyboardScroll>
        <InputField
          label="联系人"
          value={form.realName}
          onChangeText={text => change({realName: text})}
          placeholder="请输入收货人姓名"
          autoCapitalize="none"
          autoFocus
        />
        <Field label="">
          <View style={styles.chips}>
            {genders.map((text, gender) => (
              <Chip
                key={text}
                text={text}
                isChosen={gender === form.gender}
                onPress={() => change({gender})}
              />
            ))}
          </View>
        </Field>
        <InputField
          label="电话"
          value={form.cellphone}
          onChangeText={text => change({cellphone: text})}
          placeholder="收货人电话"
          keyboardType="numeric"
        />
        <Field label="地址" onPress={selectLocation}>
          {hasSelectLocation ? (
            form.poi
          ) : (
            <View style={styles.pick}>
              <Icon name="md-pin" size={18} color={color.hint} />
              <Text style={styles.hint}>点击选择</Text>
            </View>
          )}
        </Field>
        <InputField
          label="门牌号"
          value={form.detail}
          onChangeText={text => change({detail: text})}
          placeholder="例：2号楼6C021"
        />
        <Field label="标签">
          <View style={styles.chips}>
            {tags.map((text, tagId) => (
              <Chip
                key={text}
                text={text}
                isChosen={tagId === form.tagId}
                onPress={() => setTagId(tagId)}
              />
            ))}
          </View>
        </Field>
        <MainButton text="确定" onPress={() => void submit()} />
        {isedit && (
          <MainButton
            text="删除地址"
            isPlain
            onPress={() => void deleteAddress(form.id, data?.poi)}
          />
        )}
      </KeyboardScroll>
    </Screen>
  )
}

const styles = StyleSheet.create({
  chips: {flexDirection: 'row', gap: gap.s},
  pick: {flexDirection: 'row', alignItems: 'center', gap: gap.xs},
  hint: {fontSize: font.m, color: color.hint},
})
