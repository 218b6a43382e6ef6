import Svg, {Circle, Path} from 'react-native-svg'
import {px2dp} from '@/components/metrics'
import {color} from '@/components/theme'

const eyes = [
  [4.7, 3.9, 1],
  [9.7, 3.9, 1],
  [12, 8.8, 0.8],
  [16, 8.8, 0.8],
]

/** Two speech bubbles that look at one another. */
export const WechatMark = () => (
  <Svg width={px2dp(20)} height={px2dp(17)} viewBox="0 0 20 17" fill={color.ok}>
    <Path d="M14.2 5Q13.9 4.9 13.5 4.9 11.9 4.9 10.5 5.7 9.1 6.4 8.3 7.7 7.5 9 7.5 10.5 7.5 11.3 7.7 12 5.8 12.1 4.6 11.7L2.1 12.9 2.8 10.8Q0 8.8 0 6 0 4.4 1 3 1.9 1.6 3.5.8 5.2 0 7.1 0 8.8 0 10.3.6 11.9 1.3 12.9 2.4 13.9 3.6 14.2 5Z" />
    <Path d="M20 10.4Q20 11.6 19.3 12.6 18.7 13.7 17.5 14.5L18.1 16.3 16.1 15.2Q14.6 15.6 14 15.6 12.3 15.6 10.9 14.9 9.6 14.2 8.8 13 8 11.8 8 10.4 8 9.1 8.8 7.9 9.6 6.7 10.9 6 12.3 5.3 14 5.3 15.6 5.3 16.9 6 18.3 6.7 19.2 7.9 20 9.1 20 10.4Z" />
    {eyes.map(([x, y, r]) => (
      <Circle key={x} cx={x} cy={y} r={r} fill={color.card} />
    ))}
  </Svg>
)
