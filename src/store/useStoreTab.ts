import { useLocalSearchParams } from 'expo-router'
import { useState } from 'react'
import { usePageLink } from '@/ui/shell/usePageLink'
import { DEFAULT_STORE_TAB, linkedStoreTab, readStoreTab, type StoreTab } from './pages'

/** Kept in memory while the application runs. */
let rememberedTab = DEFAULT_STORE_TAB

const remember = (tab: StoreTab) => (rememberedTab = tab)

/** The page that a link asks for, else the one that the player chose last. */
export function useStoreTab() {
  const linked = linkedStoreTab(useLocalSearchParams().tab)
  const [tab, showTab] = useState(linked ?? rememberedTab)
  const setTab = (next: StoreTab) => showTab(remember(next))
  usePageLink(page => setTab(readStoreTab(page)))
  return [tab, setTab] as const
}
