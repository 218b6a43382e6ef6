import {StyleSheet, View} from 'react-native'
import {CustomerType, type NearbyCustomer, VisitState} from '@/api/visits'
import {phoneFact} from '@/components/Facts'
import {OutlineButton} from '@/components/OutlineButton'
import {color, gap} from '@/components/theme'
import {merchantRankMap} from '@/core/codes'
import {openAgentPage} from '@/parts/people/handOver'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../../routes'
import {addressPage} from './addressPage'
import {CustomerCard} from './CustomerCard'

interface VisitRowProps {
  customer: NearbyCustomer
  navigation: ScreenProps<'AgentCustVisitMap'>['navigation']
  onVisited: () => void
}

/** Somebody to visit, or who has been visited today. */
export function VisitRow({customer, navigation, onVisited}: VisitRowProps) {
  const {id, userType, merchantRank = ''} = customer
  const isOpen = customer.isVist === VisitState.open
  return (
    <CustomerCard
      name={customer.name}
      note={merchantRankMap[merchantRank]}
      imgUrl={customer.imgUrl}
      facts={[phoneFact(customer.cellphone), ['地址：', customer.address]]}
      onPicture={viewPicture(navigation)}
    >
      <View style={styles.buttons}>
        <OutlineButton
          text={isOpen ? '拜  访' : '已拜访'}
          tint={isOpen ? color.brand : color.hint}
          onPress={() =>
            navigation.navigate('AgentCustVisitLeave', {item: customer, callback: onVisited})
          }
        />
        {userType !== CustomerType.cook && (
          <OutlineButton text="修改地址" onPress={() => openAgentPage(addressPage(id))} />
        )}
      </View>
    </CustomerCard>
  )
}

const styles = StyleSheet.create({
  buttons: {marginTop: gap.s, flexDirection: 'row', gap: gap.s},
})
