import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {InfoCard} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {TextBox} from '@/components/TextBox'
import {gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {toast} from '@/core/dialogs'
import {cookBook} from '@/models/cookBook'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {IllustratedRow} from './IllustratedRow'
import {RowsEditor} from './RowsEditor'
import {usePublishing} from './usePublishing'
import {useRows, valuesOf} from './useRows'

/** Writes a cook menu: what it is for and its dishes in pictures. */
export default function CreatMenu({navigation, route}: ScreenProps<'CreatMenu'>) {
  const callback = route.params?.callback
  const [menuName, setMenuName] = useState('')
  const [menuDesc, setMenuDesc] = useState('')
  const dishes = useRows({imgUrl: '', imgDesc: ''})

  const whole = {menuName, menuDesc, imgs: valuesOf(dishes)}
  const send = usePublishing({
    add: run(cookBook).addCookMenu,
    mine: run(cookBook).myCookMenu,
  })
  const publish = useAction(
    async () => {
      if (!menuName || !menuDesc) return toast.info('菜单名和简介不能为空')
      if (dishes.list.length === 0) return toast.info('请至少添加一张图片')
      const isWhole = await send(whole)
      if (isWhole) navigation.goBack()
      callback?.()
    },
    {on: {loadAnew: callback}},
  )
  return (
    <Screen title="创建菜单">
      <KeyboardScroll>
        <InfoCard>
          <View style={styles.fields}>
            <TextBox placeholder="输入菜单名称" value={menuName} onChangeText={setMenuName} />
            <TextBox
              lines={3}
              placeholder="请输入菜单的介绍"
              value={menuDesc}
              onChangeText={setMenuDesc}
            />
          </View>
        </InfoCard>
        <InfoCard>
          <RowsEditor rows={dishes} addText="添加新菜">
            {({imgUrl, imgDesc}, change) => (
              <IllustratedRow
                url={imgUrl}
                onPhoto={url => change({imgUrl: url})}
                text={imgDesc}
                onText={text => change({imgDesc: text})}
                hint="添加说明"
              />
            )}
          </RowsEditor>
        </InfoCard>
        <MainButton text="提交" onPress={() => void publish()} />
      </KeyboardScroll>
    </Screen>
  )
}

const styles = StyleSheet.create({
  fields: {gap: gap.s},
})
