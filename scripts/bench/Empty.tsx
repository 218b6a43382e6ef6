import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {Text, View} from 'react-native'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import '@/core/ApiClient'
import '@/core/dates'
import '@/core/dialogs'
import '@/components/Icon'

const Stack = createNativeStackNavigator()
const Tab = createBottomTabNavigator()

const Page = () => (
  <View>
    <Text>筵络通</Text>
  </View>
)

const Tabs = () => (
  <Tab.Navigator>
    {['首页', '工作台', '宴席', '我的'].map(name => (
      <Tab.Screen key={name} name={name} component={Page} />
    ))}
  </Tab.Navigator>
)

/** An app of the same libraries that does nothing: what the real one's start is measured against. */
export const Container = () => (
  <GestureHandlerRootView style={{flex: 1}}>
    <SafeAreaProvider>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{headerShown: false}}>
          <Stack.Screen name="MyTabs" component={Tabs} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>
  </GestureHandlerRootView>
)
