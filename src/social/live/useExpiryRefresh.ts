import type { QueryKey } from '@tanstack/react-query'
import { useEffect } from 'react'
import { backendNow } from '@/core/backendTime'
import { useTimeOfChange } from '@/core/hooks/useTimeOfChange'
import { queryClient } from '@/core/queryClient'
import { nearestExpiry, refreshDelay } from '../expiry'

type Options = {
  expiries: readonly string[]
  /** When the list that holds them was last read. */
  readAt: number
  queryKey: QueryKey
}

/** Refetches a list as soon as something in it has expired. */
export function useExpiryRefresh({ expiries, readAt, queryKey }: Options) {
  const expiry = nearestExpiry(expiries, backendNow(useTimeOfChange(readAt)))
  const keyText = JSON.stringify(queryKey)
  useEffect(() => {
    if (expiry === null) return
    const refresh = () => void queryClient.invalidateQueries({ queryKey: JSON.parse(keyText) })
    const timer = setTimeout(refresh, refreshDelay(expiry, backendNow()))
    return () => clearTimeout(timer)
  }, [expiry, keyText])
}
