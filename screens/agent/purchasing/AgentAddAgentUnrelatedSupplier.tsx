import {agentSupplier} from '@/api/suppliers'
import {TermsFields} from '@/parts/suppliers/TermsFields'
import {useTerms} from '@/parts/suppliers/useTerms'
import type {ScreenProps} from '../../routes'
import {SupplierEditor} from './SupplierEditor'

const notice = {
  text: '推荐使用关联供应商，可以更好关联之间的往来',
  explanation: '我们推荐供应商注册后，',
}

/** Enters a supplier that is not on the platform, with the terms agreed on, or changes one. */
export default function AgentAddAgentUnrelatedSupplier({
  navigation,
  route,
}: ScreenProps<'agentAddAgentUnrelatedSupplier'>) {
  const {item, callback} = route.params ?? {}
  const form = useTerms(item && {...item, remark: item.agentRemark})
  const {remark: agentRemark, balanceStart, ...agreed} = form.terms
  const terms = {...agreed, agentRemark}
  return (
    <SupplierEditor
      title={item ? '编辑供应商' : '添加供应商(录入)'}
      noun="供应商"
      notice={item ? undefined : notice}
      supplier={item}
      missing={() => form.missing(!item)}
      rest={form.terms}
      send={contact =>
        item
          ? agentSupplier.updateUnrelatedSupplier({...contact, ...terms, agentSupplierId: item.id})
          : agentSupplier.addUnrelatedSupplier({...contact, ...terms, balanceStart})
      }
      onSaved={contact => {
        callback?.(item && {...contact, ...terms})
        navigation.goBack()
      }}
      onLost={() => callback?.()}
    >
      <TermsFields
        form={form}
        onPickPlace={setAddr => navigation.navigate('MapViewSelect', {type: 'addAddr', setAddr})}
        isOffline
        hasStart={!item}
        remarkHint="供应商备注(限100字)"
      />
    </SupplierEditor>
  )
}
