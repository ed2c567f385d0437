import { type ReactNode, useState } from 'react'
import { Modal } from 'react-native'
import { ConnectionBanner } from '@/ui/feedback/ConnectionBanner'
import { useWindow, WindowContext } from '@/ui/feedback/frontWindow'
import { ToastLayer } from '@/ui/feedback/ToastHost'

type Props = {
  visible: boolean
  /** Leaves the screen below in view. */
  transparent?: boolean
  /** Without it the back button does not lead past the window. */
  onBack?: () => void
  children: ReactNode
}

/** Fades in over the whole application. Nothing outside can draw over it, so it shows toasts and the banner itself. */
export function ModalWindow({ visible, transparent, onBack = () => {}, children }: Props) {
  const name = useWindow(visible)
  // A browser stacks windows as they were made, a phone as they were opened: each opening makes a new one.
  const opening = useOpenings(visible)
  return (
    <Modal
      key={opening}
      visible={visible}
      transparent={transparent}
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={onBack}
    >
      {children}
      {visible && (
        <WindowContext value={name}>
          <ConnectionBanner />
          <ToastLayer />
        </WindowContext>
      )}
    </Modal>
  )
}

function useOpenings(visible: boolean): number {
  const [seen, setSeen] = useState({ visible, openings: 0 })
  if (seen.visible !== visible) setSeen({ visible, openings: seen.openings + Number(visible) })
  return seen.openings
}
