import { useKeepAwake } from 'expo-keep-awake'
import { useIsFocused } from 'expo-router'
import { useEffect, useState } from 'react'
import { useAppActive } from '@/core/foreground'
import { useLeaseHeld } from '@/core/leaseHeld'

const FORGOTTEN_AFTER_MS = 15 * 60_000

type Props = {
  /** The player waits for others, and nobody knows for how long: a phone that was forgotten sleeps in the end. */
  waiting?: boolean
}

/** Drawn on a screen, it keeps the phone from locking itself while that screen is in front. */
export function KeepScreenOn({ waiting = false }: Props) {
  const focused = useIsFocused()
  const leaseHeld = useLeaseHeld()
  // Taken up again, the phone is asked anew: a browser forgets it in the background, and Android with its activity.
  const active = useAppActive()
  if (!focused || !leaseHeld || !active) return null
  return waiting ? <AwakeForAWhile /> : <Awake />
}

function AwakeForAWhile() {
  const [forgotten, setForgotten] = useState(false)
  useEffect(() => {
    const timer = setTimeout(setForgotten, FORGOTTEN_AFTER_MS, true)
    return () => clearTimeout(timer)
  }, [])
  return !forgotten && <Awake />
}

function Awake() {
  // Android can't let go of an activity that is gone, and says so.
  useKeepAwake(undefined, { suppressDeactivateWarnings: true })
  return null
}
