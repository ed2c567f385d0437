/*
 * Stands in for the friends list while it loads, with three placeholder rows in the shape of a
 * person line.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Surface } from '@/ui/controls/Surface'
import { SkeletonBlock, SkeletonGroup } from '@/ui/feedback/Skeleton'

/**
 * The outer surface is one accessible element, so a screen reader announces a single loading label
 * instead of the separate blocks. The row numbers can serve as keys because the rows never change
 * order.
 */
export const FriendsSkeleton = () => (
  <Surface accessible accessibilityRole="progressbar" accessibilityLabel={t('friends.loading')}>
    <SkeletonGroup style={styles.rows}>
      {[0, 1, 2].map(row => (
        <View key={row} style={styles.row}>
          <SkeletonBlock width={44} height={44} radius={22} />
          <View style={styles.texts}>
            <SkeletonBlock width="62%" height={14} />
            <SkeletonBlock width="38%" height={12} />
          </View>
        </View>
      ))}
    </SkeletonGroup>
  </Surface>
)

const styles = StyleSheet.create({
  rows: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 8 },
})
