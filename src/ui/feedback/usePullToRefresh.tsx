import { RefreshControl } from '@/platform/RefreshControl'
import { useTheme } from '@/ui/theme/theme'
import { useRefreshing } from './useRefreshing'

/** Reads again what a screen shows when it is pulled down, for as long as that takes. */
export function usePullToRefresh(refresh: () => Promise<unknown>) {
  const { colors } = useTheme()
  return <RefreshControl {...useRefreshing(refresh)} tintColor={colors.gold} colors={[colors.gold]} />
}
