import { useState } from 'react'
import { RefreshControl } from 'react-native'
import { useTheme } from '@/ui/theme/theme'

/** Reads again what a screen shows when it is pulled down, for as long as that takes. */
export function usePullToRefresh(refresh: () => Promise<unknown>) {
  const { colors } = useTheme()
  const [refreshing, setRefreshing] = useState(false)
  const pull = async () => {
    setRefreshing(true)
    await refresh()
    setRefreshing(false)
  }
  return (
    <RefreshControl
      refreshing={refreshing}
      onRefresh={() => void pull()}
      tintColor={colors.gold}
      colors={[colors.gold]}
    />
  )
}
