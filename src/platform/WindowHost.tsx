import type { ReactNode } from 'react'
import { Modal } from 'react-native'

export type WindowHostProps = {
  /** A host opens once: after it has been hidden, the next opening takes a new one. */
  visible: boolean
  /** No other window lies over this one. */
  inFront: boolean
  /** The window's name for a browser's screen reader. */
  label: string
  onBack: () => void
  children: ReactNode
}

/** Lays its children over the whole application, and over every window that was opened before. */
export function WindowHost({ visible, onBack, children }: WindowHostProps) {
  return (
    <Modal
      visible={visible}
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBack}
    >
      {children}
    </Modal>
  )
}
