/*
 * Fills three café screens with placeholder blocks while their content loads. Each skeleton stacks
 * its blocks inside Waiting, which spaces them evenly and presents the stack to screen readers as
 * one labelled progress indicator.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Skeleton } from '@/ui/feedback/Skeleton'

/**
 * The list of cafés, ending in two tall blocks where cards will stand.
 */
export const CafesSkeleton = () => (
  <Waiting label="Loading the cafés">
    <Skeleton height={56} radius={14} />
    <Skeleton height={44} radius={16} />
    <Skeleton height={24} width="40%" />
    <Skeleton height={250} radius={18} />
    <Skeleton height={250} radius={18} />
  </Waiting>
)

/** A café's page. */
export const CafeDetailSkeleton = () => (
  <Waiting label="Loading the café">
    <View style={styles.row}>
      <Skeleton width={64} height={64} radius={18} />
      <View style={styles.lines}>
        <Skeleton height={26} width="70%" />
        <Skeleton height={16} width="50%" />
      </View>
    </View>
    <Skeleton height={260} radius={18} />
    <Skeleton height={160} radius={18} />
    <Skeleton height={180} radius={18} />
  </Waiting>
)

/** The menu of a table. */
export const OrderSkeleton = () => (
  <Waiting label="Loading the menu">
    <View style={styles.row}>
      <Skeleton width={44} height={44} radius={22} />
      {[90, 110, 80].map(width => (
        <Skeleton key={width} width={width} height={36} radius={18} />
      ))}
    </View>
    <Skeleton height={76} radius={18} />
    <Skeleton height={24} width="45%" />
    <Skeleton height={120} radius={18} />
    <Skeleton height={120} radius={18} />
    <Skeleton height={24} width="35%" />
    <Skeleton height={44} radius={12} />
    <Skeleton height={44} radius={12} />
  </Waiting>
)

/**
 * Being accessible makes the view a single element, so its label is read in place of the blocks.
 * The skeletons above can use this constant before its definition because they read it only when
 * they render, after the module has loaded.
 */
const Waiting = ({ label, children }: { label: string; children: ReactNode }) => (
  <View accessible accessibilityRole="progressbar" accessibilityLabel={label} style={styles.column}>
    {children}
  </View>
)

/**
 * The lines column takes the width left beside the square, so its blocks' percentages are shares
 * of that remainder.
 */
const styles = StyleSheet.create({
  column: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  lines: { flex: 1, gap: 8 },
})
