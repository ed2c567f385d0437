import { firstParam, type RouteParam } from '@/core/routeParam'
import { t } from '@/messages'

/** The store's pages in their order. A link names one in its parameter `tab`. */
export const STORE_TABS = ['characters', 'gifts', 'points'] as const

export type StoreTab = (typeof STORE_TABS)[number]

export const DEFAULT_STORE_TAB: StoreTab = 'characters'

export const storeTabLabel = (tab: StoreTab) => t(`store.tab.${tab}`)

export const readStoreTab = (word: string) => STORE_TABS.find(tab => tab === word) ?? DEFAULT_STORE_TAB

/** Null where the address asks for no page at all. */
export function linkedStoreTab(param: RouteParam): StoreTab | null {
  const word = firstParam(param)
  return word ? readStoreTab(word) : null
}
