/*
 * Lays out the tabs in the order of TAB_ORDER, under the app's own bar.
 */
import { type BottomTabBarProps, Tabs } from 'expo-router/js-tabs'
import { TAB_ORDER } from '@/ui/shell/swipe'
import { useTheme } from '@/ui/theme/theme'
import { AppTabBar } from './AppTabBar'

/**
 * Rendered as an element, so that the hooks of AppTabBar belong to a component of their own.
 */
const renderTabBar = (props: BottomTabBarProps) => <AppTabBar {...props} />

export function TabsLayout() {
  const { reduceMotion } = useTheme()
  return (
    <Tabs
      screenOptions={{
        headerShown: false,
        animation: reduceMotion ? 'none' : 'shift',
      }}
      tabBar={renderTabBar}
    >
      {TAB_ORDER.map(name => (
        <Tabs.Screen key={name} name={name} />
      ))}
    </Tabs>
  )
}
