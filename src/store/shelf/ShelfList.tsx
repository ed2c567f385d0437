import { useIsFocused } from 'expo-router'
import { createContext, type ReactNode, use, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { usePageShown } from '@/ui/shell/TabPager'
import { useStoreColumn } from './useStoreColumn'

export type ShelfRow = {
  key: string
  /** Left free below the row. */
  gap?: number
  content: ReactNode
}

const StoreArtLive = createContext(true)

/** Whether a drawing is on screen, and so may animate. */
export const useStoreArtLive = () => use(StoreArtLive)

const ANY_OF_THE_ROW = { itemVisiblePercentThreshold: 1 }

/** A page of the store. Only the rows on screen, of the page and the tab in front, animate. */
export function ShelfList({ rows }: { rows: readonly ShelfRow[] }) {
  const { inset } = useStoreColumn()
  const focused = useIsFocused()
  const shown = usePageShown()
  const [visible, setVisible] = useState<readonly string[]>([])

  return (
    <FlatList
      data={rows}
      renderItem={({ item: { key, gap, content } }) => (
        <StoreArtLive value={focused && shown && visible.includes(key)}>
          <View style={{ paddingBottom: gap }}>{content}</View>
        </StoreArtLive>
      )}
      viewabilityConfig={ANY_OF_THE_ROW}
      onViewableItemsChanged={({ viewableItems }) => setVisible(viewableItems.map(({ key }) => key))}
      initialNumToRender={3}
      maxToRenderPerBatch={2}
      updateCellsBatchingPeriod={50}
      windowSize={5}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingHorizontal: inset }]}
    />
  )
}

const styles = StyleSheet.create({ content: { paddingTop: 16, paddingBottom: 32 } })
