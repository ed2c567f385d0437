/*
 * Holds at most one notice in component state: each success or failure replaces the one before,
 * and a failure also gives an error haptic.
 */
import { useState } from 'react'
import { haptic } from '@/ui/feedback/haptic'
import type { AuthNotice } from './Notice'

/** The place of one notice in a form. */
export function useNotice() {
  const [notice, setNotice] = useState<AuthNotice | null>(null)
  return {
    notice,
    clear: () => setNotice(null),
    succeed: (message: string) => setNotice({ tone: 'success', message }),
    fail: (message: string) => {
      setNotice({ tone: 'danger', message })
      haptic('error')
    },
  }
}
