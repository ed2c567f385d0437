import { useIsFocused } from 'expo-router'
import { useEffect, useSyncExternalStore } from 'react'
import { useAppActive } from '@/core/foreground'
import { askToLocate, currentPlace, isLocationOn, lastPlace, mayLocate } from '@/platform/location'
import { createNearMe, type NearMeState } from './nearMeSearch'

/** One for the whole application, so that a position is kept between visits to the tab. */
const nearMe = createNearMe({
  isGranted: mayLocate,
  requestPermission: askToLocate,
  servicesEnabled: isLocationOn,
  lastKnown: () => lastPlace({ maxAge: 300_000, accuracy: 1000 }),
  current: mayAsk => currentPlace({ mayAsk }),
})

export type NearMeControl = NearMeState & { locate: () => void; clear: () => void }

export function useNearMe(): NearMeControl {
  const state = useSyncExternalStore(nearMe.subscribe, nearMe.getState)
  const active = useAppActive()
  const focused = useIsFocused()
  useEffect(() => {
    if (active) void nearMe.resume()
  }, [active])
  // A visit to the tab renews an old position. It repeats no failed search, whose message would come and go.
  useEffect(() => {
    if (focused && nearMe.getState().position) void nearMe.resume()
  }, [focused])
  return { ...state, locate: () => void nearMe.locate(), clear: nearMe.clear }
}
