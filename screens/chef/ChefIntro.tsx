import {StyleSheet} from 'react-native'
import type {ChefIntro as Intro} from '@/api/cooker'
import {Button} from '@/components/Button'
import {InfoCard} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Portrait} from '@/components/Portrait'
import {Screen} from '@/components/Screen'
import {TextBox} from '@/components/TextBox'
import {color} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {chef} from '@/models/chef'
import {run} from '@/models/run'
import {usePhoto} from '@/parts/photos/usePhoto'
import type {ScreenProps} from '../routes'

/** Where a chef writes how he presents himself. */
export default function ChefIntro({navigation}: ScreenProps<'ChefIntro'>) {
  const stored = useRecord(
    async () => {
      const {profile, profileImgUrl} = await run(chef).getChefInfo()
      return {profile: profile ?? '', profileImgUrl: profileImgUrl ?? ''}
    },
    {loading: false, refused: false},
  )
  const intro = stored.data
  const change = (patch: Partial<Intro>) => stored.change(now => ({...now, ...patch}))
  const takePhoto = usePhoto({title: '上传头像'})
  const save = useAction(async () => {
    await run(chef).updateChefIntro(intro!)
    navigation.goBack()
  })
  return (
    <Screen title="厨师资料编辑" retry={stored.retry}>
      {intro && (
        <KeyboardScroll>
          <Button
            style={styles.band}
            onPress={() => void takePhoto(profileImgUrl => change({profileImgUrl}))}
            aria-label="上传头像"
          >
            <Portrait url={intro.profileImgUrl} size={58} />
          </Button>
          <InfoCard title="个人简介">
            <TextBox
              lines={18}
              placeholder="编辑个签，展示我的丰富人生。"
              value={intro.profile}
              onChangeText={profile => change({profile})}
            />
          </InfoCard>
          <MainButton text="保存" onPress={() => void save()} />
        </KeyboardScroll>
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({
  band: {height: 100, alignItems: 'center', justifyContent: 'center', backgroundColor: color.card},
})
