import {useState} from 'react'
import {reserveTemplates} from '@/api/reserveTemplates'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {toast} from '@/core/dialogs'
import type {ScreenProps} from '../routes'
import {isNamed, TemplateFields} from './TemplateFields'

const empty = {templateName: '', deskCount: 1, description: ''}

/** A template without goods, or one that takes over what is on the cook's purchase list. */
export function NewTemplate({navigation, route}: ScreenProps<'CookFeastReserveTemplateDetail'>) {
  const {type, callback} = route.params
  const isEmpty = type === 'add'
  const [head, setHead] = useState(empty)
  const {add, createByFeastCart, getMyPage} = reserveTemplates
  const create = useCreation(isEmpty ? add : createByFeastCart, {
    list: async () => (await getMyPage({page: 1, pageSize: 10})).list,
  })
  const save = useAction(
    async () => {
      if (!isNamed(head)) return false
      await create(head)
      if (isEmpty) {
        toast.success('添加成功')
        callback?.()
        navigation.goBack()
      } else {
        // The purchase list and the catalogue behind it close, too.
        navigation.pop(3)
        navigation.navigate('CookFeastReserveTemplate')
      }
    },
    // After a lost answer the list may hold it all the same.
    {on: {loadAnew: callback}},
  )
  return (
    <Screen title="添加模板">
      <KeyboardScroll>
        <TemplateFields
          head={head}
          onChange={fields => setHead({...head, ...fields})}
          onSave={() => void save()}
        />
      </KeyboardScroll>
    </Screen>
  )
}
