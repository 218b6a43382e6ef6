import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {Image} from 'react-native'
import {bottomInset} from '@/components/metrics'
import {remoteImage} from '@/components/remoteImages'
import type {TabName} from '@/screens/routes'
import {tabRules} from './moves'
import {SafeScreen} from './SafeScreen'
import {getScreen} from './screens'

const Tab = createBottomTabNavigator()

interface TabLook {
  name: TabName
  label: string
  icon: string
  /** The tab bar's own size where none is given. */
  size?: number
}

const tabs: TabLook[] = [
  {name: 'HomeTab', label: '首页', icon: 'guide_home', size: 26},
  {name: 'WorkbenchTab', label: '工作台', icon: 'guide_pinpai'},
  {name: 'Banquet', label: '宴席', icon: 'guide_banquet', size: 26},
  {name: 'MyTab', label: '我的', icon: 'guide_account', size: 26},
]

// Tall Chinese fonts need more room than the bar gives by itself, or their lower edge is cut.
const tabBarLabelStyle = {lineHeight: 14}
const tabBarStyle = {height: 54 + bottomInset}

export function MyTabs() {
  return (
    <Tab.Navigator
      screenOptions={{headerShown: false, tabBarLabelStyle, tabBarStyle}}
      screenLayout={props => <SafeScreen {...props} />}
      UNSTABLE_router={tabRules}
    >
      {tabs.map(({name, label, icon, size: own}) => (
        <Tab.Screen
          key={name}
          name={name}
          getComponent={() => getScreen(name)}
          options={{
            tabBarLabel: label,
            // Else an iPhone reads out English.
            tabBarAccessibilityLabel: label,
            tabBarIcon: ({focused, color, size}) => (
              <Image
                source={remoteImage(`${icon}_${focused ? 'on' : 'nm'}.png`)}
                style={{width: own ?? size, height: own ?? size, tintColor: color}}
              />
            ),
          }}
        />
      ))}
    </Tab.Navigator>
  )
}
