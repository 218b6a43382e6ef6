import {loadAsync} from 'expo-font'

/** `file` is what `require` makes of it. */
export const loadFont = (family: string, file: number) => loadAsync({[family]: file})
