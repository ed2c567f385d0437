import { useEffect, useState } from 'react'
import { useAppActive } from '@/core/foreground'

type Show = (text?: string | null) => void

/**
 * A message that clears itself. Shown again, even with the same words, it stays for its whole time anew; so it does
 * when the player comes back from another application.
 */
export function useTransientMessage(durationMs = 3200): [message: string | null, show: Show] {
  const [shown, setShown] = useState<{ text: string } | null>(null)
  const active = useAppActive()

  useEffect(() => {
    if (!shown || !active) return
    const timer = setTimeout(setShown, durationMs, null)
    return () => clearTimeout(timer)
  }, [shown, durationMs, active])

  return [shown && shown.text, text => setShown(text ? { text } : null)]
}
