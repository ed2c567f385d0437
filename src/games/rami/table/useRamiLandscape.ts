import { useIsFocused } from 'expo-router'
import { lockAsync, OrientationLock } from 'expo-screen-orientation'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { storage } from '@/platform/storage'

const STORAGE_KEY = 'Tarvelo:rami:landscape'

/** A failed write is ignored: landscape works without being stored. */
const remember = (active: boolean) => storage.setItem(STORAGE_KEY, active ? '1' : '0').catch(() => {})

/** Locks the screen to landscape while the table is in front. The choice is stored on the device. */
export function useRamiLandscape({ onUnavailable }: { onUnavailable: () => void }) {
  const [active, setActive] = useState(false)
  /** The player has just asked for landscape; it was not restored from storage. */
  const asked = useRef(false)
  const focused = useIsFocused()

  useEffect(() => {
    let gone = false
    const recall = async () => {
      const stored = await storage.getItem(STORAGE_KEY).catch(() => null)
      if (!gone && stored === '1') setActive(true)
    }
    void recall()
    return () => {
      gone = true
    }
  }, [])

  const refused = useEffectEvent(() => {
    setActive(false)
    if (!asked.current) return
    asked.current = false
    void remember(false)
    onUnavailable()
  })

  useEffect(() => {
    if (!focused || !active) return
    let stale = false
    lockAsync(OrientationLock.LANDSCAPE).catch(() => {
      if (!stale) refused()
    })
    return () => {
      stale = true
      lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {})
    }
  }, [active, focused])

  const toggle = () => {
    asked.current = !active
    setActive(!active)
    void remember(!active)
  }
  return { active, toggle }
}
