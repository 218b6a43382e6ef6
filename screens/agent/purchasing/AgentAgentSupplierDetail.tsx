import {useState} from 'react'
import type {AgentSupplier, FactoryProduct} from '@/api/suppliers'
import {ButtonPair} from '@/components/ButtonPair'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {Screen} from '@/components/Screen'
import {viewPicture} from '@/parts/photos/viewPicture'
import {SupplierCard} from '@/parts/suppliers/PartyCards'
import {RemarkCard, TermsCard} from '@/parts/suppliers/TermsCards'
import {useParting} from '@/parts/suppliers/useParting'
import type {ScreenProps} from '../../routes'
import {editSupplier, kindNames, kindOf} from './kinds'
import {PriceLog} from './PriceLog'
import {SupplierProducts} from './SupplierProducts'

/** Somebody from whom the agent buys, and on what terms. */
export default function AgentAgentSupplierDetail({
  navigation,
  route,
}: ScreenProps<'agentAgentSupplierDetail'>) {
  const {item, callback} = route.params
  const [supplier, setSupplier] = useState(item)
  const [logged, setLogged] = useState<FactoryProduct>()
  const part = useParting('agent', {
    on: {loadAnew: callback},
    onDone() {
      navigation.goBack()
      callback?.()
    },
  })
  const takeOver = (changed?: Partial<AgentSupplier>) => {
    callback?.(changed)
    setSupplier(now => ({...now, ...changed}))
  }

  const kind = kindOf(supplier)
  return (
    <Screen title="供应商详情">
      <KeyboardScroll>
        <SupplierCard supplier={supplier}>
          <InfoRow label="类型：">{kindNames[kind]}</InfoRow>
        </SupplierCard>
        {kind === 'warehouse' ? (
          <WarehouseCard warehouse={supplier.agentRepository} />
        ) : (
          <>
            <TermsCard
              terms={supplier}
              onPlace={place => navigation.navigate('MapPointViewer', place)}
            />
            <RemarkCard
              createTime={supplier.createTime}
              remark={supplier.remark || supplier.agentRemark}
            />
          </>
        )}
        <ButtonPair
          plain={{text: '解除关系', onPress: () => void part(supplier.id, supplier.factoryName)}}
          main={{text: '修改合约', onPress: () => editSupplier(navigation, supplier, takeOver)}}
        />
        {supplier.factoryId != null && (
          <SupplierProducts
            factoryId={supplier.factoryId}
            onPicture={viewPicture(navigation)}
            onPrices={setLogged}
          />
        )}
      </KeyboardScroll>
      <PriceLog product={logged} onClose={() => setLogged(undefined)} />
    </Screen>
  )
}

const WarehouseCard = ({warehouse}: {warehouse: AgentSupplier['agentRepository']}) => (
  <InfoCard title="关联仓库">
    <InfoRow label="仓库代码：">{warehouse?.repositoryNo}</InfoRow>
    <InfoRow label="仓库类型：">{warehouse?.repositoryLevelName}</InfoRow>
    <InfoRow label="仓库名称：">{warehouse?.repositoryName}</InfoRow>
    <InfoRow label="仓库地址：">{warehouse?.address}</InfoRow>
    <InfoRow label="仓库电话：">{warehouse?.phone}</InfoRow>
    <InfoRow label="仓库备注：">{warehouse?.note}</InfoRow>
  </InfoCard>
)
