import { lazy, type ReactNode, Suspense, useEffect, useState } from 'react'
import { useLeaseHeld } from '@/account/leaseHeld'
import { useActiveVisitStore } from '../activeVisit'

const OrderWatcher = lazy(async () => ({ default: (await import('./OrderWatcher')).OrderWatcher }))

/** Tells a guest on any screen how their order is doing. Who has ordered nothing never loads the watcher. */
export function OrderWatchProvider({ children }: { children: ReactNode }) {
  const held = useLeaseHeld()
  const visiting = useActiveVisitStore(store => store.visit !== null)
  // The watcher outlasts the visit, and so does its last banner.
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
