import {useState} from 'react'
import {Image, StyleSheet} from 'react-native'
import type {ChefIntro as Intro} from '@/api/cooker'
import {Button} from '@/components/Button'
import {InfoCard} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {thumbnail} from '@/components/remoteImages'
import {Screen} from '@/components/Screen'
import {TextBox} from '@/components/TextBox'
import {color} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useExclusive} from '@/components/useExclusive'
import {useRecord} from '@/components/useRecord'
import {toast} from '@/core/dialogs'
import {accept, Code} from '@/core/reply'
import {chef} from '@/models/chef'
import {run} from '@/models/run'
import {usePhoto} from '@/parts/photos/usePhoto'
import type {ScreenProps} from '../routes'

/** Where a chef writes how he presents himself. */
export default function ChefIntro({navigation}: ScreenProps<'ChefIntro'>) {
  const form = useExclusive()
  // What the server holds comes first: else it would replace what has been typed meanwhile.
  const [intro, setIntro] = useState<Intro>()
  const change = (patch: Partial<Intro>) => setIntro(now => now && {...now, ...patch})
  const {retry} = useRecord(
    async () => {
      const {code, msg, data} = await run(chef).getChefInfo()
      if (code !== Code.ok) toast.info(msg)
      setIntro({profile: data?.profile ?? '', profileImgUrl: data?.profileImgUrl ?? ''})
    },
    {loading: false},
  )
  const takePhoto = usePhoto({title: '上传头像', on: form})
  const save = useAction(
    async (payload: Intro) => {
      accept(await run(chef).updateChefIntro(payload))
      navigation.goBack()
    },
    {on: form},
  )
  return (
    <Screen title="厨师资料编辑" retry={intro ? undefined : retry}>
      {intro && (
        <KeyboardScroll>
          <Button
            style={styles.band}
            onPress={() => void takePhoto(profileImgUrl => change({profileImgUrl}))}
            aria-label="上传头像"
          >
            <Image source={thumbnail(intro.profileImgUrl)} style={styles.photo} />
          </Button>
          <InfoCard title="个人简介">
            <TextBox
              lines={18}
              placeholder="编辑个签，展示我的丰富人生。"
              value={intro.profile}
              onChangeText={profile => change({profile})}
            />
          </InfoCard>
          <MainButton text="保存" onPress={() => void save(intro)} />
        </KeyboardScroll>
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({
  band: {height: 100, alignItems: 'center', justifyContent: 'center', backgroundColor: color.card},
  photo: {width: 58, height: 58, borderRadius: 29, backgroundColor: color.page},
})
