/*
 * Gathers what the phone, the route and the updates store say, lets updatePrompt decide, and draws
 * the screen of a required update or the sheet of an optional one. Checks run through
 * releaseChecker, whose callbacks write to the store, and the store's change leads to a new
 * decision here. Both views share one update handler.
 */
import { useSegments } from 'expo-router'
import { useEffect, useSyncExternalStore } from 'react'
import { useAppActive } from '@/core/foreground'
import { useLeaseHeld } from '@/core/leaseHeld'
import { afterStartup } from '@/core/startupGate'
import { isUpdateRequired, subscribeUpdateRequired } from '@/core/updateRequired'
import { roomOnScreen, subscribeRoomOnScreen } from '@/model/rooms/roomOnScreen'
import { installedApp } from '@/platform/installedApp'
import { useQuietMoment } from '@/ui/feedback/frontWindow'
import { isBusyRoute, updatePrompt } from './release'
import { RequiredUpdateScreen } from './RequiredUpdateScreen'
import { openUpdate, postponeUpdate, releaseChecker, useUpdatesStore, verdictOnThisBuild } from './updates'
import { UpdateSheet } from './UpdateSheet'

/** A sheet that has just closed may be making way for a table. */
const QUIET_MS = 500

/** Looks for a newer build whenever the application comes to the front, and shows what it finds. */
export function UpdatePrompt() {
  const leaseHeld = useLeaseHeld()
  const active = useAppActive()
  // The segments are route patterns such as 'table/[game]/[code]', the form that isBusyRoute
  // searches.
  const route = useSegments().join('/')
  const room = useSyncExternalStore(subscribeRoomOnScreen, roomOnScreen)
  const turnedAway = useSyncExternalStore(subscribeUpdateRequired, isUpdateRequired)
  const { release, laterVersionCode, openedVersionCode, requested } = useUpdatesStore()

  const decision = updatePrompt({
    platform: installedApp.platform,
    verdict: verdictOnThisBuild(release),
    busy: isBusyRoute(route) || room !== null,
    turnedAway,
    leaseHeld,
    active,
    laterVersionCode,
    openedVersionCode,
    requested,
  })
  const prompting = decision !== null
  const offered = decision?.kind === 'available' ? decision.latest : null
  // Only the optional sheet waits for a quiet moment; a required update does not.
  const mayOffer = useQuietMoment(offered !== null, QUIET_MS)
  const update = () => void openUpdate(release?.android.latest ?? null)

  // The checker itself decides whether a request is due, so coming to the front often does not
  // mean asking the site each time.
  useEffect(() => {
    if (active && leaseHeld) void afterStartup().then(() => releaseChecker.check())
  }, [active, leaseHeld])

  // Turns true with the decision, even while the sheet still waits for its quiet moment.
  useEffect(() => useUpdatesStore.setState({ prompting }), [prompting])

  return (
    <>
      <RequiredUpdateScreen visible={decision?.kind === 'required'} onUpdate={update} />
      <UpdateSheet
        version={offered && mayOffer ? offered.version : null}
        onUpdate={update}
        onLater={() => offered && postponeUpdate(offered.versionCode)}
      />
    </>
  )
}
