/*
 * Draws the column of one side in a result: avatars, title, points, what earned them, and the
 * total in a pill. The texts arrive ready to show, and nothing is computed here but the colours.
 * Points and details drop out when empty, while title and total are drawn in any case.
 */
import { StyleSheet, View } from 'react-native'
import { BareText } from '@/ui/controls/BareText'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { feltAccents } from '../scene/feltAccents'
import { SeatAvatar } from '../seats/SeatAvatar'
import type { SeatView } from '../seats/seatView'

/** How one side came out of a round or a match. Empty texts take no room. */
export type ResultPanelView = {
  /**
   * Serves as the React key among the panels of a sheet, so it must differ between the sides.
   */
  key: string
  title: string
  /**
   * `seatIndex` is the key of each avatar and must not repeat within a side.
   */
  seats: readonly Pick<SeatView, 'seatIndex' | 'name' | 'avatarColor' | 'avatarUrl' | 'isBot'>[]
  /** What the round brought, with its plus sign. */
  points: string
  /**
   * Shown only together with `points`; without them it is left out too.
   */
  pointsLabel: string
  /** What earned the points. */
  details: string
  total: string
  /** The viewer's own side. */
  highlight: boolean
}

export function ResultPanel({ panel }: { panel: ResultPanelView }) {
  const { table } = useTheme()
  const { title, seats, points, pointsLabel, details, total, highlight } = panel
  // The viewer's side gets a faint gold fill and a stronger gold border, the other one the theme's
  // chip colours.
  const fill = highlight
    ? {
        backgroundColor: withAlpha(feltAccents.gold, 0.12),
        borderColor: withAlpha(feltAccents.gold, 0.5),
      }
    : { backgroundColor: table.chip, borderColor: table.line }

  // Only the empty string hides the points, so a text such as "+0" is still shown.
  return (
    <View style={[styles.panel, fill]}>
      <View style={styles.avatars}>
        {seats.map((seat, index) => (
          // The first lies on top, so that its bot badge shows.
          <View key={seat.seatIndex} style={index > 0 ? styles.overlapping : styles.first}>
            <SeatAvatar seat={seat} size={30} />
          </View>
        ))}
      </View>
      <Text variant="label" tone="table" align="center" numberOfLines={1}>
        {title}
      </Text>
      {points !== '' && (
        <>
          <BareText
            allowFontScaling={false}
            style={[styles.points, { color: highlight ? feltAccents.gold : table.text }]}
          >
            {points}
          </BareText>
          <Text variant="caption" tone="tableMuted" align="center">
            {pointsLabel}
          </Text>
        </>
      )}
      {details !== '' && (
        <Text variant="caption" tone="tableMuted" align="center" style={styles.details}>
          {details}
        </Text>
      )}
      <View style={[styles.total, { backgroundColor: table.panelStrong, borderColor: table.line }]}>
        <Text variant="label" tone="table">
          {total}
        </Text>
      </View>
    </View>
  )
}

/**
 * `flex: 1` with no minimum width gives panels in a row equal shares, however long a title is.
 * Each avatar after the first moves 8 points to the left, over the one before.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    minWidth: 0,
    alignItems: 'center',
    gap: 4,
    padding: 12,
    borderWidth: 1,
    borderRadius: 18,
  },
  avatars: { flexDirection: 'row', marginBottom: 2 },
  first: { zIndex: 1 },
  overlapping: { marginLeft: -8 },
  points: {
    marginTop: 4,
    fontFamily: fonts.heading,
    fontSize: 32,
    lineHeight: 38,
    includeFontPadding: false,
  },
  // Grows, so that the totals of both sides stand on one line.
  details: { flexGrow: 1, minHeight: 32 },
  total: {
    marginTop: 4,
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderWidth: 1,
    borderRadius: radii.pill,
  },
})
