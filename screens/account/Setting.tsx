import {useEffect, useState} from 'react'
import {Item} from '@/components/Item'
import {Screen} from '@/components/Screen'
import {Switch} from '@/components/Switch'
import {toast} from '@/core/dialogs'
import {openInBrowser} from '@/core/openInBrowser'
import {StorageUtil} from '@/core/StorageUtil'
import {useModel} from '@/models/store'
import type {ScreenProps} from '../routes'
import {documents} from './documents'
import {useLogout} from './useLogout'

export default function Setting({navigation}: ScreenProps<'Setting'>) {
  const isLogin = useModel('user', user => user.isLogin)
  const [notificationSwitch, setNotificationSwitch] = useState(false)
  const logOut = useLogout(() => navigation.goBack())

  useEffect(() => {
    // The switch is stored as the JSON of a text, quotation marks included.
    void StorageUtil.getString('NotificatonSwitch').then(text =>
      setNotificationSwitch(text === '"true"'),
    )
  }, [])

  const onSwitchChange = async (value: boolean) => {
    setNotificationSwitch(value)
    try {
      await StorageUtil.save('NotificatonSwitch', String(value))
      toast.success('保存成功')
    } catch {
      setNotificationSwitch(!value)
      toast.fail('保存失败')
    }
  }

  return (
    <Screen title="设置">
      {isLogin && <Item name="账户安全" first onPress={() => navigation.push('UserProfile')} />}
      <Item name="用户协议" first onPress={() => void openInBrowser(documents.agreement)} />
      <Item name="隐私政策" onPress={() => void openInBrowser(documents.privacy)} />
      <Item name="定推" disable>
        <Switch
          label="定推"
          value={notificationSwitch}
          onChange={value => void onSwitchChange(value)}
        />
      </Item>
      {isLogin && <Item.Button name="退出登录" first onPress={() => void logOut()} />}
    </Screen>
  )
}
