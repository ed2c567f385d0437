import { lazy, type ReactNode, Suspense, useEffect, useState } from 'react'
import { useLeaseHeld } from '@/core/leaseHeld'
import { useActiveVisitStore } from '../activeVisit'

const OrderWatcher = lazy(async () => ({ default: (await import('./OrderWatcher')).OrderWatcher }))

/** Shows order updates on every screen. The watcher is loaded lazily, after the first order. */
export function OrderWatchProvider({ children }: { children: ReactNode }) {
  const held = useLeaseHeld()
  const visiting = useActiveVisitStore(store => store.visit !== null)
  // The watcher stays mounted after the visit ends, so that its last banner can finish.
  const [hasVisited, setHasVisited] = useState(false)
  if (visiting && !hasVisited) setHasVisited(true)

  useEffect(() => void useActiveVisitStore.getState().hydrate(), [])

  return (
    <>
      {children}
      <Suspense fallback={null}>{held && hasVisited && <OrderWatcher />}</Suspense>
    </>
  )
}
