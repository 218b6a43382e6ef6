import type {Id} from '@/api/common'
import {
  type FeastShareProfit,
  type FeastShareProfitModel,
  profitShares,
  shareModels,
  ShareStatus,
} from '@/api/profitShares'
import {useAction} from '@/components/useAction'
import {useLookUp} from '@/components/useLookUp'
import type {LoadedRecord} from '@/components/useRecord'
import {useRemoval} from '@/components/useRemoval'
import {choose, confirm, toast} from '@/core/dialogs'

export const lost = '❌网络错误，请稍后再试'

/** Templates of one name are told apart by their age. */
const labelOf = (
  {shareModelName, createTime}: FeastShareProfitModel,
  all: {shareModelName: string}[],
) =>
  all.filter(each => each.shareModelName === shareModelName).length > 1
    ? `${shareModelName} ${createTime}`
    : shareModelName

/** Shares an order's profit among people, and corrects what somebody gets. */
export function useProfitSharing(record: LoadedRecord<FeastShareProfit>) {
  const options = {on: record, lost}
  const shareBy = useAction(async (shareModelId: Id) => {
    const {id, shareStatus} = record.data!
    if (shareStatus !== ShareStatus.toShare) return toast.fail('请删除全部分润项')
    if (!(await confirm({title: '确认', message: '是否生成分润', verb: '确认'}))) return false
    await profitShares.update({id, shareModelId})
    await record.loadAnew()
  }, options)
  const share = useLookUp(
    async () => (await shareModels.getPage({page: 1, pageSize: 999})).list,
    async models => {
      if (models.length === 0) return toast.fail('请先新增分润模板')
      const labels = models.map(model => labelOf(model, models))
      const choice = await choose('选择分润模板', labels)
      if (choice) await shareBy(models[labels.indexOf(choice)].id)
    },
    {lost},
  )
  const setAmount = useAction(async (detailId: Id, profitAmount: string) => {
    await profitShares.updateDetail({detailId, profitAmount})
    toast.success('更新成功')
    await record.loadAnew()
  }, options)
  const remove = useRemoval(record, {
    ask: {title: '确认', message: '是否确认删除？', verb: '删除'},
    send: detailId => profitShares.delDetail({detailId}),
    lost,
  })
  return {share, setAmount, remove}
}
