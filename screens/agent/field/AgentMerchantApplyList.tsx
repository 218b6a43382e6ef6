import {type MerchantGradeApply, operateTypeMap, userMerchantLog} from '@/api/merchantManage'
import {FilterBar} from '@/components/FilterBar'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {SearchBox} from '@/components/SearchBar'
import {useFiltered} from '@/components/useFiltered'
import {merchantRankMap} from '@/core/codes'
import {withFields} from '@/core/rows'
import {viewPicture} from '@/parts/photos/viewPicture'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../../routes'
import {CustomerCard} from './CustomerCard'

/** Which stores are to become gold ones, or ordinary ones again. */
export default function AgentMerchantApplyList({
  navigation,
}: ScreenProps<'AgentMerchantApplyList'>) {
  const applications = useFiltered(
    userMerchantLog.getAgentUserMerchantLogPage,
    {merchantName: ''},
    {refused: false},
  )
  const search = () => applications.search()
  const callback = (changed: MerchantGradeApply) =>
    applications.change(rows => withFields(rows, changed.id, changed))
  return (
    <Screen title="门店升降级申请">
      <FilterBar onSearch={search}>
        <SearchBox
          value={applications.filter.merchantName}
          onChange={merchantName => applications.edit({merchantName})}
          onSearch={search}
          placeholder="请输入门店名称"
        />
      </FilterBar>
      <PagedList
        list={applications}
        row={application => (
          <CustomerCard
            name={application.merchantName}
            imgUrl={application.merchantImgUrl}
            facts={[
              ['级别：', merchantRankMap[application.merchantRank]],
              ['电话：', application.merchantCellphone],
              ['地址：', application.merchantAddress],
              ['类型：', operateTypeMap[application.operateType]],
              [
                '状态：',
                <StatusBadge key="status" of="storeGrade" status={application.checkStatus} />,
              ],
              ['申请时间：', application.createTime],
            ]}
            onPress={() =>
              navigation.navigate('AgentMerchantApplyDetail', {id: application.id, callback})
            }
            onPicture={viewPicture(navigation)}
          />
        )}
        empty="暂无升降级申请"
      />
    </Screen>
  )
}
