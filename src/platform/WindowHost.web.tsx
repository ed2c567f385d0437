import { useEffect, useEffectEvent } from 'react'
import { Modal } from 'react-native'
import { onBackPressInWindow } from './backButton.web'
import type { WindowHostProps } from './WindowHost'

export function WindowHost({ visible, label, onBack, children }: WindowHostProps) {
  // react-native-web's `onRequestClose` fires for Escape alone, and only once the window has faded in.
  const backPressed = useEffectEvent(onBack)
  useEffect(() => (visible ? onBackPressInWindow(() => backPressed()) : undefined), [visible])

  return (
    <Modal visible={visible} transparent animationType="fade" aria-label={label}>
      {children}
    </Modal>
  )
}
