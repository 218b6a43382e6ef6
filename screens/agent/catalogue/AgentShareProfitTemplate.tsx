import {
  type FeastShareProfitModel,
  shareModels,
  ShareType,
  shareTypeMap,
  shareTypeUnitMap,
} from '@/api/profitShares'
import {BarButton} from '@/components/BarButton'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {usePaged} from '@/components/usePaged'
import type {ScreenProps} from '../../routes'
import {parties} from './parties'

/** What profit shares can be made from. */
export default function AgentShareProfitTemplate({
  navigation,
}: ScreenProps<'agentShareProfitTemplate'>) {
  const models = usePaged(shareModels.getPage, {}, {refused: false})
  const open = (item?: FeastShareProfitModel) =>
    navigation.navigate('agentShareProfitTemplateDetail', {
      type: item ? 'edit' : 'add',
      item,
      callback: () => void (item ? models.loadInPlace() : models.refresh()),
    })
  return (
    <Screen
      title="宴席分润模板"
      rightView={<BarButton text="新增" icon="ios-add" onPress={() => open()} />}
    >
      <PagedList
        list={models}
        row={model => (
          <FactRow
            facts={[
              ['模板名称：', model.shareModelName],
              ['分润类型：', shareTypeMap[model.shareType]],
              values(model).slice(0, 2),
              values(model).slice(2),
              ['新增时间：', model.createTime],
            ]}
            onPress={() => open(model)}
          />
        )}
      />
    </Screen>
  )
}

/** What each party gets. */
const values = (model: FeastShareProfitModel) =>
  parties.map(({label, field}) => [label, valueText(model, model[field])] as const)

function valueText({shareType}: FeastShareProfitModel, value: number | null) {
  const isAmount = shareType === ShareType.fixed && value
  return `${isAmount ? value.toFixed(2) : (value ?? 0)}${shareTypeUnitMap[shareType] ?? ''}`
}
