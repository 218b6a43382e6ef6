import {StyleSheet, View} from 'react-native'
import {MainButton} from './MainButton'

interface Choice {
  text: string
  onPress: () => void
}

/** Two things that can be done with a record, side by side at its end. */
export const ButtonPair = ({plain, main}: {plain: Choice; main: Choice}) => (
  <View style={styles.row}>
    <MainButton {...plain} isPlain style={styles.left} />
    <MainButton {...main} style={styles.right} />
  </View>
)

const styles = StyleSheet.create({
  row: {flexDirection: 'row'},
  left: {flex: 1, marginRight: 0},
  right: {flex: 1},
})
