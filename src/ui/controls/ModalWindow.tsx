import { useIsFocused } from 'expo-router'
import { type ReactNode, useState } from 'react'
import { WindowHost } from '@/platform/WindowHost'
import { ConnectionBanner } from '@/ui/feedback/ConnectionBanner'
import { useWindow, WindowContext } from '@/ui/feedback/frontWindow'
import { ToastLayer } from '@/ui/feedback/ToastHost'

type Props = {
  visible: boolean
  /** The window's name for the screen reader. */
  label: string
  /** Without it the back button does nothing while the window is open. */
  onBack?: () => void
  /** They bring their own background; what they leave free shows the screen below. */
  children: ReactNode
}

/** Fades in over the whole application. Nothing outside can draw over it, so it shows toasts and the banner itself. */
export function ModalWindow({ visible, label, onBack = () => {}, children }: Props) {
  // It goes out of sight with its screen, and is there again when the player returns. One that stands outside the
  // screens always shows.
  const shown = useIsFocused() && visible
  const { name, inFront } = useWindow(shown)
  // Windows are stacked as they were made, so each opening makes a new one.
  const opening = useOpenings(shown)
  return (
    <WindowHost key={opening} visible={shown} inFront={inFront} label={label} onBack={onBack}>
      {children}
      {shown && (
        <WindowContext value={name}>
          <ConnectionBanner />
          <ToastLayer />
        </WindowContext>
      )}
    </WindowHost>
  )
}

function useOpenings(visible: boolean): number {
  const [seen, setSeen] = useState({ visible, openings: 0 })
  if (seen.visible !== visible) setSeen({ visible, openings: seen.openings + Number(visible) })
  return seen.openings
}
