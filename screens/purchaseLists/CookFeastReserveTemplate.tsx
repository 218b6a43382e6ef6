import {reserveTemplates} from '@/api/reserveTemplates'
import {BarButton} from '@/components/BarButton'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {usePaged} from '@/components/usePaged'
import type {ScreenProps} from '../routes'

/** A cook's templates. */
export default function CookFeastReserveTemplate({
  navigation,
}: ScreenProps<'CookFeastReserveTemplate'>) {
  const templates = usePaged(reserveTemplates.getMyPage, {}, {refused: false})
  const open = (params: {id: number | string; type: 'add' | 'edit'}) =>
    navigation.navigate('CookFeastReserveTemplateDetail', {
      ...params,
      // Who has changed one finds his place in the list again.
      callback: () => void (params.type === 'edit' ? templates.loadInPlace() : templates.refresh()),
    })
  return (
    <Screen
      title="厨师开单模板"
      rightView={
        <BarButton text="新增" icon="ios-add" onPress={() => open({id: '', type: 'add'})} />
      }
    >
      <PagedList
        list={templates}
        row={({id, templateName, createTime}) => (
          <FactRow
            facts={[
              ['模板名称：', templateName],
              ['新增时间：', createTime],
            ]}
            onPress={() => open({id, type: 'edit'})}
          />
        )}
      />
    </Screen>
  )
}
