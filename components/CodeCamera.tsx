import {CameraView} from 'expo-camera'
import {useRef} from 'react'
import {StyleSheet} from 'react-native'

export interface Code {
  type: string
  data: string
}

export interface CodeCameraProps {
  onCode: (code: Code) => void
}

/** For how long a code may get out of the picture and still be the same. */
const patience = 2000

/** The camera's picture. It tells of a code once for as long as the code stays in view. */
export function CodeCamera({onCode}: CodeCameraProps) {
  const last = useRef({data: '', time: 0})
  const see = ({type, data}: Code) => {
    const {data: before, time} = last.current
    last.current = {data, time: Date.now()}
    if (data !== before || Date.now() - time > patience) onCode({type, data})
  }
  return (
    <CameraView
      style={StyleSheet.absoluteFill}
      barcodeScannerSettings={{barcodeTypes: ['qr', 'code128', 'code39', 'ean13', 'ean8', 'upc_a']}}
      onBarcodeScanned={see}
    />
  )
}
