import { useIsFocused, useNavigation, useRoute } from 'expo-router'
import { type ReactNode, useEffect } from 'react'

/** How the navigator presents a route that is a sheet. */
export const formSheetOptions = {
  presentation: 'formSheet' as const,
  sheetAllowedDetents: [0.85, 1],
  sheetGrabberVisible: true,
  sheetCornerRadius: 26,
}

export type FormSheetProps = {
  children: ReactNode
  /** The sheet's name for a browser's screen reader. */
  label: string
  backdropColor: string
  maxWidth: number
  onDismiss: () => void
}

/** Encloses such a route's content. A phone draws the sheet itself. */
export function FormSheet({ children }: FormSheetProps) {
  useLeaveWhenCovered()
  return children
}

/** iOS pushes a screen behind an open sheet. So the sheet gives way to what a link or a notification opens. */
function useLeaveWhenCovered() {
  const navigation = useNavigation()
  const { key } = useRoute()
  const focused = useIsFocused()

  useEffect(() => {
    const state = navigation.getState()
    if (focused || !state?.routes.some(route => route.key === key)) return
    const routes = state.routes.filter(route => route.key !== key)
    navigation.dispatch({ type: 'RESET', payload: { ...state, routes, index: state.index - 1 } })
  }, [focused, navigation, key])
}
