import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import {Item} from '@/components/Item'
import {Page} from '@/components/Page'
import {remoteImages} from '@/components/remoteImages'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useWechatInstalled} from '@/components/useWechatInstalled'
import {fitPhoto, getPhoto, type PhotoSource, type TakenPhoto} from '@/core/device/camera'
import {fileForm} from '@/core/device/fileForm'
import {alert, choose, confirm, toast} from '@/core/dialogs'
import {mayUse} from '@/core/permissions'
import {maskPhone} from '@/core/texts'
import {restoreLogin} from '@/models/restoreLogin'
import {run} from '@/models/run'
import {startLogout} from '@/models/session'
import {stateOf, useModel} from '@/models/store'
import {user} from '@/models/user'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {askWeChat} from './askWeChat'
import {CancelAccount} from './CancelAccount'
import {startCustUserChange} from './startCustUserChange'
import {WechatMark} from './WechatMark'

/** The server tells a fresh photo from one of the album by the type of its part. */
const partTypes = {camera: 'multipart/form-data', album: 'application/octet-stream'}

const portraitSize = 800

/** Who is signed in, as the server knows him. */
const session = {loadAnew: restoreLogin, loadInPlace: restoreLogin}

export default function UserProfile({navigation}: ScreenProps<'UserProfile'>) {
  const {wechatAvastar, nickName, cellphone, wechatUnionId} = useModel(
    'user',
    user => user.custUser,
  )
  const wechatInstalled = useWechatInstalled()
  const [distroyAccountModal, setDistroyAccountModal] = useState(false)

  const upload = useAction(
    async (photo: TakenPhoto, source: PhotoSource) => {
      const saveCustUser = startCustUserChange()
      const file = await fileForm({
        ...(await fitPhoto(photo, portraitSize)),
        type: partTypes[source],
      })
      const {imgUrl} = await run(user).updateAvastar({file})
      saveCustUser({wechatAvastar: imgUrl})
    },
    {on: session, loading: '上传中....'},
  )

  const changeAvastar = async () => {
    const way = await choose('上传图片', ['查看大图', '拍照', '从相册选择'])
    if (!way) return
    if (way === '查看大图') {
      return viewPicture(navigation)(wechatAvastar ?? '')
    }
    const source = way === '拍照' ? 'camera' : 'album'
    const photo = (await mayUse(source)) && (await getPhoto(source, portraitSize))
    if (photo) await upload(photo, source)
  }

  const bind = useAction(
    async (code: string) => {
      // An earlier answer may have been lost: the server refuses what is bound already.
      await restoreLogin()
      if (!stateOf('user').custUser.wechatUnionId) {
        await run(user).bindWechatByCode({code})
      }
      void alert('绑定成功', '恭喜您绑定微信登录成功')
      // Only the server knows the identity that a code stands for.
      await restoreLogin()
    },
    {on: session},
  )
  const askToBind = async () => {
    const code = await askWeChat()
    if (code) await bind(code)
  }
  const unbind = useAction(
    async () => {
      const message = '解除微信绑定后，将无法使用微信快速登录App，确认要解除绑定吗？'
      if (!(await confirm({title: '提示', message, verb: '解除绑定'}))) return false
      await run(user).unBindWechat()
      await restoreLogin()
    },
    {on: session},
  )

  const leaveIfGone = async () => {
    await restoreLogin()
    if (!stateOf('user').isLogin) navigation.goBack()
  }
  const distroyAccount = useAction(
    async (username: string) => {
      if (username !== cellphone) return toast.fail('请输入正确的手机号码')
      const question = {title: '警告', message: '是否确认注销账户？', verb: '注销'}
      if (!(await confirm(question))) return false
      const signOut = startLogout()
      await run(user).cancellation()
      signOut()
      navigation.goBack()
    },
    {on: {loadAnew: leaveIfGone, loadInPlace: leaveIfGone}},
  )

  return (
    <Screen title="账户信息">
      <Page>
        <Item
          name="头像"
          first
          avatar={wechatAvastar ? {uri: wechatAvastar} : remoteImages.app}
          onPress={() => void changeAvastar()}
        />
        <Item
          name="昵称"
          subName={nickName ?? ''}
          onPress={() => navigation.navigate('ChangeNickName')}
        />
        <Text style={styles.section}>账号绑定</Text>
        <Item first name="手机" icon="ios-phone-portrait" subName={maskPhone(cellphone)} disable />
        {wechatInstalled && (
          <Item
            name="微信"
            icon={<WechatMark />}
            subName={wechatUnionId ? '已绑定' : '未绑定'}
            onPress={() => void (wechatUnionId ? unbind() : askToBind())}
          />
        )}
        <Text style={styles.section}>注销</Text>
        <Item first name="注销" subName="注销账号" onPress={() => setDistroyAccountModal(true)} />
      </Page>
      {distroyAccountModal && (
        <CancelAccount onClose={() => setDistroyAccountModal(false)} onDone={distroyAccount} />
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({
  section: {
    paddingHorizontal: gap.l,
    paddingTop: gap.l,
    fontSize: font.s,
    color: color.faint,
  },
})
