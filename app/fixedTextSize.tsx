import type {ComponentType} from 'react'
import type {TextProps} from 'react-native'

// The module itself: an import would hand out a copy of its exports.
const ReactNative = require('react-native')

/**
 * Texts and inputs keep the size that a screen gives them, whatever the phone's font setting. React
 * no longer reads `defaultProps` of functions, so both exports are replaced, for libraries too.
 */
function fix(name: 'Text' | 'TextInput') {
  const Original: ComponentType<TextProps> = ReactNative[name]
  const Fixed = Object.assign(
    // Libraries pass `undefined` on where their own caller said nothing.
    ({allowFontScaling = false, ...props}: TextProps) => (
      <Original allowFontScaling={allowFontScaling} {...props} />
    ),
    Original,
    {displayName: name},
  )
  Object.defineProperty(ReactNative, name, {get: () => Fixed, configurable: true, enumerable: true})
}

fix('Text')
fix('TextInput')
