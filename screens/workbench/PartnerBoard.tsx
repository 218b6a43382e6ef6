import type {PartnerLogins} from '@/api/auth'
import {storedImage} from '@/components/remoteImages'
import {UserType} from '@/core/codes'
import {useModel} from '@/models/store'
import type {ScreenProps} from '../routes'
import {BoardHead, Earnings} from './BoardHead'
import {Cells} from './Cells'
import {openFunction} from './functions'
import {ServiceButton, ShareTiles} from './ShareTiles'
import type {useWorkbench} from './useWorkbench'

export interface BoardProps extends Pick<ScreenProps<'WorkbenchTab'>, 'navigation'> {
  workbench: ReturnType<typeof useWorkbench>
}

/** What a store, an agent's worker or a supplier's works with. */
export function PartnerBoard({navigation, workbench}: BoardProps) {
  const logins = useModel('user', user => user.otherLoginRes)
  const {board, load, cancel} = workbench
  const {userType, functions = []} = board
  const cells = functions.map(icon => ({
    name: icon.name,
    picture: {uri: icon.imgSrc},
    onPress: () => openFunction(icon, userType, navigation),
  }))
  const oneTap = {
    name: '一键开单',
    picture: storedImage('merchantIco/yanxt.png'),
    onPress: () => navigation.navigate('MerchantFeastProductList'),
  }
  return (
    <>
      <BoardHead {...faceOf(userType, logins)} onCancel={() => void cancel()} />
      <Earnings
        board={board}
        onPress={() => navigation.navigate('MyIncomeList', {userType})}
        onRetry={() => void load(userType)}
      />
      <Cells cells={userType === UserType.merchant ? [...cells, oneTap] : cells} />
      <ShareTiles navigation={navigation} />
      <ServiceButton />
    </>
  )
}

function faceOf(userType: number, {mcUser, agUser, fatoryUser}: PartnerLogins) {
  if (userType === UserType.merchant) return {name: mcUser?.merchantName}
  const isAgent = userType === UserType.agent
  const user = isAgent ? agUser : fatoryUser
  return {
    name: isAgent ? agUser?.agentName : fatoryUser?.factory.factoryName,
    line: user && `${user.userLevel.name} - ${user.realName}`,
  }
}
