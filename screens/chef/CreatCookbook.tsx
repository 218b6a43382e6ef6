import {useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {InfoCard} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {screenW} from '@/components/metrics'
import {Screen} from '@/components/Screen'
import {TextBox} from '@/components/TextBox'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {cookBook} from '@/models/cookBook'
import {run} from '@/models/run'
import {PhotoSquare} from '@/parts/photos/PhotoSquare'
import {usePhoto} from '@/parts/photos/usePhoto'
import type {ScreenProps} from '../routes'
import {IllustratedRow} from './IllustratedRow'
import {RowsEditor} from './RowsEditor'
import {usePublishing} from './usePublishing'
import {useRows, valuesOf} from './useRows'

const blank = {bookName: '', imgUrl: '', profile: '', remark: ''}

/** Writes a cookbook: what a dish needs and how it is cooked, step by step. */
export default function CreatCookbook({navigation, route}: ScreenProps<'CreatCookbook'>) {
  const callback = route.params?.callback
  const [book, setBook] = useState(blank)
  const change = (patch: Partial<typeof blank>) => setBook(now => ({...now, ...patch}))
  const steps = useRows({stepDesc: '', stepImg: ''})
  const substances = useRows({substanceCount: '', substanceName: ''})
  const takeCover = usePhoto()

  const whole = {...book, steps: valuesOf(steps), substances: valuesOf(substances)}
  const send = usePublishing({
    add: run(cookBook).addCookBook,
    mine: run(cookBook).myCookBook,
  })
  const publish = useAction(
    async () => {
      const isWhole = await send(whole)
      if (isWhole) navigation.goBack()
      callback?.()
    },
    {on: {loadAnew: callback}},
  )
  return (
    <Screen title="创建菜谱">
      <KeyboardScroll>
        <PhotoSquare
          url={book.imgUrl}
          label="+ 添加菜谱封面"
          style={styles.cover}
          onPress={() => void takeCover(imgUrl => change({imgUrl}))}
        />
        <InfoCard>
          <View style={styles.fields}>
            <TextBox
              placeholder="编辑菜谱名称"
              value={book.bookName}
              onChangeText={bookName => change({bookName})}
            />
            <TextBox
              lines={3}
              placeholder="请输入菜谱的简介"
              value={book.profile}
              onChangeText={profile => change({profile})}
            />
          </View>
        </InfoCard>
        <InfoCard title="用料">
          <RowsEditor rows={substances} addText="新增加一行">
            {({substanceName, substanceCount}, changeRow) => (
              <View style={styles.substance}>
                <TextBox
                  style={styles.half}
                  placeholder="输入食材名称"
                  value={substanceName}
                  onChangeText={text => changeRow({substanceName: text})}
                />
                <TextBox
                  style={styles.half}
                  placeholder="编辑用量多少"
                  value={substanceCount}
                  onChangeText={text => changeRow({substanceCount: text})}
                />
              </View>
            )}
          </RowsEditor>
        </InfoCard>
        <InfoCard title="做法">
          <RowsEditor rows={steps} addText="添加新步骤">
            {({stepImg, stepDesc}, changeRow, index) => (
              <>
                <Text style={styles.step}>步骤{index + 1}</Text>
                <IllustratedRow
                  url={stepImg}
                  onPhoto={url => changeRow({stepImg: url})}
                  text={stepDesc}
                  onText={text => changeRow({stepDesc: text})}
                  hint="添加步骤说明"
                />
              </>
            )}
          </RowsEditor>
        </InfoCard>
        <InfoCard title="小贴士">
          <TextBox
            lines={3}
            placeholder="请输入菜谱的提示"
            value={book.remark}
            onChangeText={remark => change({remark})}
          />
        </InfoCard>
        <MainButton text="发布新菜" onPress={() => void publish()} />
      </KeyboardScroll>
    </Screen>
  )
}

const styles = StyleSheet.create({
  cover: {width: screenW, height: screenW, borderRadius: 0},
  fields: {gap: gap.s},
  substance: {flexDirection: 'row', gap: gap.s},
  half: {flex: 1},
  step: {fontSize: font.l, fontWeight: 'bold', color: color.text},
})
