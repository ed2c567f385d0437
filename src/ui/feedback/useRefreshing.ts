import { useState } from 'react'
import { whileOnline } from '@/core/whileOnline'

/** A pull to refresh: it lasts until the screen's reads have ended. */
export function useRefreshing(refresh: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false)
  const onRefresh = () => {
    setRefreshing(true)
    void whileOnline(refresh()).finally(() => setRefreshing(false))
  }
  return { refreshing, onRefresh }
}
