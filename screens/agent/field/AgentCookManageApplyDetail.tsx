import type {CookDetail as Cook} from '@/api/cookManage'
import {CustomerType, VisitState, visits} from '@/api/visits'
import {ButtonPair} from '@/components/ButtonPair'
import {useAction} from '@/components/useAction'
import {tryLater} from '@/components/useChange'
import type {LoadedRecord} from '@/components/useRecord'
import {toast} from '@/core/dialogs'
import type {ScreenProps} from '../../routes'
import {CookDetail, cookToVisit} from './CookDetail'

/** An older way to a cook, where a visit is begun first and written down later. */
export default function AgentCookManageApplyDetail({
  navigation,
  route,
}: ScreenProps<'AgentCookManageApplyDetail'>) {
  return (
    <CookDetail
      navigation={navigation}
      id={route.params.id}
      title="拜访记录"
      actions={(cook, record) => (
        <VisitSteps
          cook={cook}
          record={record}
          onLeave={() =>
            navigation.navigate('AgentCustVisitLeave', {
              item: cookToVisit(cook),
              callback: () => void record.loadInPlace(),
            })
          }
        />
      )}
    />
  )
}

interface VisitStepsProps {
  cook: Cook
  record: LoadedRecord<Cook>
  /** Opens the page on which the visit is written down. */
  onLeave: () => void
}

function VisitSteps({cook, record, onLeave}: VisitStepsProps) {
  const hasBegun = cook.isVist === VisitState.visited
  const begin = useAction(
    async () => {
      // Here the server wants the id of the cook's account.
      const ask = {agentUserMcId: cook.userId, vistType: CustomerType.cook}
      const {vistItemId} = await visits.vist(ask)
      record.change(now => ({...now, isVist: VisitState.visited, vistItemId}))
    },
    {on: record, lost: tryLater},
  )
  return (
    <ButtonPair
      plain={{
        text: hasBegun ? '已拜访' : '拜  访',
        onPress: () => (hasBegun ? toast.fail('客户已拜访') : void begin()),
      }}
      main={{
        text: '离  店',
        onPress: () => (hasBegun ? onLeave() : toast.fail('离店失败!请先签到拜访')),
      }}
    />
  )
}
