import { useEffect, useState } from 'react'

type Show = (text?: string | null) => void

/** A message that clears itself. Shown again, even with the same words, it stays for its whole time anew. */
export function useTransientMessage(durationMs = 3200): [message: string | null, show: Show] {
  const [shown, setShown] = useState<{ text: string } | null>(null)

  useEffect(() => {
    if (!shown) return
    const timer = setTimeout(setShown, durationMs, null)
    return () => clearTimeout(timer)
  }, [shown, durationMs])

  return [shown && shown.text, text => setShown(text ? { text } : null)]
}
