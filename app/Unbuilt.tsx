import {useRoute} from '@react-navigation/native'
import {StyleSheet, Text, View} from 'react-native'
import {Icon} from '@/components/Icon'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {isTab} from '@/screens/routes'

/** Stands in for every route whose screen is still to come. */
export default function Unbuilt() {
  const {name} = useRoute()
  return (
    <Screen title="筵络通" leftIcon={isTab(name) ? undefined : 'md-arrow-back'}>
      <View style={styles.notice}>
        <Icon name="md-construct" size={48} color={color.hint} />
        <Text style={styles.text}>此页面即将开放</Text>
        <Text style={styles.name}>{name}</Text>
      </View>
    </Screen>
  )
}

const styles = StyleSheet.create({
  notice: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: gap.s},
  text: {fontSize: font.l, color: color.soft},
  name: {fontSize: font.s, color: color.hint},
})
