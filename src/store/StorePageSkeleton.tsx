/*
 * Draws the shape of a store page before its content is there: title bars, lead lines and two rows
 * of blank cards. The tab picks the grid numbers, and the cell width comes from the same cellWidth
 * helper that the character shelf uses, so the blanks follow the window as the cards do. A screen
 * reader meets the whole page as one progress bar with a loading label.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { SkeletonBlock, SkeletonGroup } from '@/ui/feedback/Skeleton'
import type { StoreTab } from './pages'
import { cellWidth } from './shelf/layout'
import { useStoreColumn } from './shelf/useStoreColumn'

/**
 * The 2 columns and gap of 12 for characters repeat what shelfRows picks for windows narrower than
 * 768, so change both together.
 */
const grids = {
  characters: { columns: 2, height: 312, gap: 12 },
  gifts: { columns: 3, height: 128, gap: 8 },
  points: { columns: 2, height: 330, gap: 12 },
}

/**
 * Gives 2 * 2 = 4 cells for characters and points, 2 * 3 = 6 for gifts; what is too tall for the
 * page is clipped.
 */
const ROWS = 2

export function StorePageSkeleton({ tab }: { tab: StoreTab }) {
  const { content, inset } = useStoreColumn()
  const { columns, height, gap } = grids[tab]
  return (
    <View accessible role="progressbar" aria-label={t('common.loading')} style={styles.page}>
      <SkeletonGroup style={[styles.groups, { paddingHorizontal: inset }]}>
        <View style={styles.titles}>
          {tab === 'characters' && <SkeletonBlock width={150} height={12} radius={6} />}
          <SkeletonBlock width="86%" height={30} />
          <SkeletonBlock width="58%" height={30} />
          <View style={styles.lead}>
            <SkeletonBlock height={14} radius={7} />
            <SkeletonBlock width="92%" height={14} radius={7} />
            <SkeletonBlock width="64%" height={14} radius={7} />
          </View>
        </View>
        {tab === 'points' && <SkeletonBlock height={86} radius={18} />}
        <View style={[styles.grid, { gap }]}>
          {Array.from({ length: ROWS * columns }, (_, cell) => (
            <SkeletonBlock key={cell} width={cellWidth(content, columns, gap)} height={height} radius={22} />
          ))}
        </View>
      </SkeletonGroup>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  groups: { gap: 24, paddingTop: 20 },
  titles: { gap: 10 },
  lead: { gap: 8, marginTop: 6 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
})
