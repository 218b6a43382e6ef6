import {useState} from 'react'
import {reserveTemplates} from '@/api/reserveTemplates'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {toast} from '@/core/dialogs'
import {accept} from '@/core/reply'
import type {ScreenProps} from '../routes'
import {TemplateFields} from './TemplateFields'

const empty = {templateName: '', deskCount: 1, description: ''}

/** A template without goods, or one that takes over what is on the cook's purchase list. */
export function NewTemplate({navigation, route}: ScreenProps<'CookFeastReserveTemplateDetail'>) {
  const {type, callback} = route.params
  const [head, setHead] = useState(empty)
  const add = async () => {
    accept(await reserveTemplates.add(head))
    toast.success('添加成功')
    callback?.()
    navigation.goBack()
  }
  const keepList = async () => {
    accept(await reserveTemplates.createByFeastCart(head))
    // The purchase list and the catalogue behind it close, too.
    navigation.pop(3)
    navigation.navigate('CookFeastReserveTemplate')
  }
  const save = useAction(type === 'add' ? add : keepList, {
    // After a lost answer the list may hold it all the same.
    on: {reload: async () => callback?.()},
  })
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
