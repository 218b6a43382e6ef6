import type {ReactNode} from 'react'
import type {AgentSupplier, Terms} from '@/api/suppliers'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {alert, toast} from '@/core/dialogs'
import {type SideName, partnerSides} from './partnerSides'
import {type PickPlace, TermsFields} from './TermsFields'
import {useTerms} from './useTerms'

interface TermsRequestProps {
  side: SideName
  onPickPlace: PickPlace
  /** The other side has been asked. */
  onDone: () => void
}

interface BindingProps extends TermsRequestProps {
  /** Who the other side is. */
  children: ReactNode
  send: (terms: Terms) => Promise<void>
}

/** Asks the other side for a relation. */
export const BindingRequest = (props: BindingProps) => (
  <TermsPage {...props} title={`添加${partnerSides[props.side].partner}`} />
)

/** Asks the other side for new terms. Both sides see the supplier above them. */
export const ChangeRequest = ({
  relation,
  ...rest
}: TermsRequestProps & {relation: AgentSupplier}) => (
  <TermsPage
    {...rest}
    title="修改约定信息"
    inForce={relation}
    send={terms => partnerSides[rest.side].api.update({...terms, agentSupplierId: relation.id})}
  >
    <InfoCard title="供应商信息">
      <InfoRow label="供应商名称：">{relation.factoryName}</InfoRow>
      <InfoRow label="地址：">{relation.factoryAddress}</InfoRow>
      <InfoRow label="法人：">{relation.factoryLegalPerson}</InfoRow>
      <InfoRow label="电话：">{relation.factoryCellphone}</InfoRow>
      <InfoRow label="座机：">{relation.factoryTelephone}</InfoRow>
    </InfoCard>
  </TermsPage>
)

/** What every application names. */
const asked = ['payWay', 'balanceDays', 'balanceStart', 'distributionWay'] as const

function TermsPage(props: BindingProps & {title: string; inForce?: Terms}) {
  const {side, title, inForce, children, send, onPickPlace, onDone} = props
  const {api, decides, canPayOnline, longestPeriod} = partnerSides[side]
  const form = useTerms(inForce)
  const verb = inForce ? '修改' : '添加'

  const create = useCreation(send, {
    list: async () => (await api.getApplyPage({page: 1, pageSize: 999})).list,
    isMadeOf: (application, terms) =>
      !decides.includes(application.type) &&
      asked.every(field => application[field] === terms[field]),
  })
  const submit = useAction(async () => {
    const missing = form.missing()
    if (missing) return toast.fail(missing)
    await create(form.terms)
    void alert('结果', `${verb}成功,等待对方审核`).then(onDone)
  })
  return (
    <Screen title={title}>
      <KeyboardScroll>
        {children}
        <TermsFields
          form={form}
          onPickPlace={onPickPlace}
          onPayOnline={
            canPayOnline ? undefined : () => void alert('提示', '网上支付流程正在努力开发中')
          }
          hasStart={!inForce}
          longestPeriod={inForce && longestPeriod}
        />
        <MainButton text={inForce ? '提交修改' : '提交申请'} onPress={() => void submit()} />
      </KeyboardScroll>
    </Screen>
  )
}
