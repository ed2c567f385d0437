/*
 * Holds the state of the menu's search: the text follows each keystroke, while the query that
 * filters the list follows after a pause of 300 ms.
 */
import { useIsFocused } from 'expo-router'
import { useEffect, useEffectEvent, useState } from 'react'
import { onBackPress } from '@/platform/backButton'

const MENU_SEARCH_DEBOUNCE_MS = 300

export type MenuSearch = ReturnType<typeof useMenuSearch>

export function useMenuSearch() {
  const [open, setOpen] = useState(false)
  const [text, setText] = useState('')
  const [query, setQuery] = useState('')
  const focused = useIsFocused()

  useEffect(() => {
    const pause = setTimeout(() => setQuery(text), MENU_SEARCH_DEBOUNCE_MS)
    return () => clearTimeout(pause)
  }, [text])

  // Sets the query as well, so the full list returns without waiting for the pause.
  const clear = () => {
    setText('')
    setQuery('')
  }
  const close = () => {
    setOpen(false)
    clear()
  }

  const backPressed = useEffectEvent(close)
  // Back closes the search only while it is open and its screen has focus.
  const watchesBack = open && focused
  useEffect(() => (watchesBack ? onBackPress(() => backPressed()) : undefined), [watchesBack])

  return {
    /** The bar shows the field in place of the categories. */
    open,
    text,
    /** The debounced text by which the list is filtered. */
    query,
    setText,
    openSearch: () => setOpen(true),
    clear,
    close,
  }
}
