import { useIsFocused } from 'expo-router'
import { useEffect } from 'react'
import { claimRoomOnScreen, releaseRoomOnScreen } from './roomOnScreen'

/** Marks the room as the one on screen while the calling screen has the focus. */
export function useRoomOnScreen(code: string | null | undefined) {
  const focused = useIsFocused()
  useEffect(() => {
    if (!focused || !code) return
    const claim = claimRoomOnScreen(code)
    return () => releaseRoomOnScreen(claim)
  }, [focused, code])
}
