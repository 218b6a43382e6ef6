import type {Id} from '@/api/common'
import {
  type FeastShareProfit,
  type FeastShareProfitModel,
  profitShares,
  shareModels,
  ShareStatus,
} from '@/api/profitShares'
import {useAction} from '@/components/useAction'
import type {LoadedRecord} from '@/components/useRecord'
import {choose, confirm, toast} from '@/core/dialogs'
import {accept, type Envelope, rowsOf} from '@/core/reply'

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
export function useSharing(record: LoadedRecord<FeastShareProfit>) {
  const send = useAction(
    async (request: () => Promise<Envelope>, onDone?: () => void) => {
      accept(await request())
      onDone?.()
      await record.reload()
    },
    {on: record, lost},
  )

  const askToShare = async (profit: FeastShareProfit, models: FeastShareProfitModel[]) => {
    if (models.length === 0) return toast.fail('请先新增分润模板')
    const labels = models.map(model => labelOf(model, models))
    const choice = await choose('选择分润模板', labels)
    if (!choice) return
    if (profit.shareStatus !== ShareStatus.toShare) return toast.fail('请删除全部分润项')
    const shareModelId = models[labels.indexOf(choice)].id
    if (await confirm({title: '确认', message: '是否生成分润', verb: '确认'})) {
      await send(() => profitShares.update({id: profit.id, shareModelId}))
    }
  }
  const share = useAction(
    async (profit: FeastShareProfit) => {
      const {list} = accept(await shareModels.getPage({page: 1, pageSize: 999}))
      void askToShare(profit, rowsOf(list))
    },
    {lost},
  )
  return {
    share,
    /** `onDone` hears that the server has taken the amount. */
    setAmount: (detailId: Id, profitAmount: string, onDone: () => void) =>
      send(
        () => profitShares.updateDetail({detailId, profitAmount}),
        () => {
          onDone()
          toast.success('更新成功')
        },
      ),
    async remove(detailId: Id) {
      if (await confirm({title: '确认', message: '是否确认删除？', verb: '删除'})) {
        await send(() => profitShares.delDetail({detailId}))
      }
    },
  }
}
