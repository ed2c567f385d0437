import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

/** Keyboard-avoiding containers make room at their lower edge, on every platform. */
export const keyboardAvoidingBehavior = 'padding'

export function useKeyboardVisible(): boolean {
  const [visible, setVisible] = useState(false)

  useEffect(() => {
    const reports = [
      Keyboard.addListener('keyboardDidShow', () => setVisible(true)),
      Keyboard.addListener('keyboardDidHide', () => setVisible(false)),
    ]
    return () => reports.forEach(report => report.remove())
  }, [])

  return visible
}
