import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {color} from '@/components/theme'
import {useWindow} from '@/components/useWindow'
import {useEvent} from '@/core/events'
import {StoreCatalogue} from '@/parts/goods/StoreCatalogue'
import type {ScreenProps} from '../routes'

/**
 * What a store can order, over its workbench. It opens at an event that nothing in the app sends so
 * far, and keeps what was looked for while it is closed.
 */
export function StoreWindow({navigation}: Pick<ScreenProps<'WorkbenchTab'>, 'navigation'>) {
  const [isOpen, setOpen] = useState(false)
  /** How often it was filled anew. */
  const [fillings, setFillings] = useState(0)
  useEvent('ShowMcFeastModalEvent', () => {
    setOpen(true)
    setFillings(count => count || 1)
  })
  useEvent('ShowMcFeastModalEventAndRefreshData', () => {
    setOpen(true)
    setFillings(count => count + 1)
  })
  if (fillings === 0) return null

  const close = () => setOpen(false)
  return (
    <View style={[styles.window, !isOpen && styles.closed]}>
      {isOpen && <Closing close={close} />}
      <StoreCatalogue
        key={fillings}
        isInTab
        onClose={close}
        onList={() => {
          close()
          navigation.navigate('MerchantFeastCart')
        }}
      />
    </View>
  )
}

function Closing({close}: {close: () => void}) {
  useWindow(close)
  return null
}

const styles = StyleSheet.create({
  window: {position: 'absolute', inset: 0, backgroundColor: color.card},
  closed: {display: 'none'},
})
