/*
 * Turns a tapped notification into navigation. The hook holds the newest tap in state, and an
 * effect tries to open it again each time the sign-in status, the lease or the path changes. A try
 * that ends in 'wait' leaves the tap pending for the next of these changes; it is forgotten only
 * once its step has been carried out.
 */
import { router, usePathname } from 'expo-router'
import { useEffect, useState } from 'react'
import { useAuth } from '@/core/auth'
import { useLeaseHeld } from '@/core/leaseHeld'
import { goToSignIn, rememberReturnTo } from '@/core/returnPath'
import { roomOnScreen } from '@/model/rooms/roomOnScreen'
import { isVisitFresh, useActiveVisitStore } from '@/ordering/activeVisit'
import { forgetLastTap, onTap, type Tap } from '@/platform/notifications'
import { readPushData } from '@/services/push/pushKinds'
import { checkForUpdateNow } from '@/services/updates/updates'
import { notificationTarget, type TapRoute, tapRoutePath, type TapSituation, tapStep } from './tapTargets'

/** Opens what a tapped notification is about, as soon as the application can. */
export function useNotificationTaps() {
  const { status } = useAuth()
  const leaseHeld = useLeaseHeld()
  const path = usePathname()
  const [pending, setPending] = useState<Tap | null>(null)

  useEffect(() => {
    // Ids already taken up: a tap reported again under the same id is ignored for as long as the
    // hook stays mounted.
    const seen = new Set<string>()
    return onTap(tap => {
      if (seen.has(tap.id)) return
      seen.add(tap.id)
      setPending(tap)
    })
  }, [])

  useEffect(() => {
    if (!pending) return
    // The clean-up sets this when a dependency changes while the visit is still being read, so an
    // older run cannot navigate by a situation that has passed.
    let outdated = false
    async function handle({ data }: Tap) {
      const table = await tableOfOrder(readPushData(data).orderId)
      if (outdated) return
      const target = notificationTarget(data, () => table)
      if (target.kind === 'check-update') void checkForUpdateNow()
      else if (!follow(target.route, { status, leaseHeld, path, room: roomOnScreen() })) return
      setPending(null)
      forgetLastTap()
    }
    void handle(pending)
    return () => {
      outdated = true
    }
  }, [pending, status, leaseHeld, path])
}

async function tableOfOrder(orderId: string | undefined): Promise<string | null> {
  if (!orderId) return null
  await useActiveVisitStore.getState().hydrate()
  // Read anew after hydrating, since a state taken before the wait could lack the restored visit.
  const { visit } = useActiveVisitStore.getState()
  return visit && isVisitFresh(visit) && visit.orderIds.includes(orderId) ? visit.qrToken : null
}

/** False when the tap has to wait. */
function follow(route: TapRoute, situation: TapSituation): boolean {
  const step = tapStep(route, situation)
  if (step === 'open') openRoute(route)
  if (step === 'return') router.dismissTo(route)
  if (step === 'sign-in') goToSignIn(tapRoutePath(route))
  if (step === 'remember') rememberReturnTo(tapRoutePath(route))
  return step !== 'wait'
}

const tabs = ['/home', '/friends', '/cafes', '/champs']

function openRoute(route: TapRoute) {
  // A tab is gone back to, closing what lies above it, instead of being stacked a second time.
  if (tabs.includes(route.pathname)) router.dismissTo(route)
  else router.push(route)
}
