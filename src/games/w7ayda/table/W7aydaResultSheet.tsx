/*
 * Fills the shared result frame with this game's content: a head that names the outcome, one row
 * for each standing, and the buttons for what comes next. The result view arrives with its texts
 * and order already settled, so nothing is computed here but the rank and the look of a row. The
 * controller is needed only for the buttons, which resultActions builds from it and from whether
 * the match is finished.
 */
import { StyleSheet, Text as PlatformText, useWindowDimensions, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { ResultSheetFrame } from '@/table/results/ResultSheetFrame'
import { resultActions } from '@/table/results/tableActions'
import { feltAccents } from '@/table/scene/feltAccents'
import { SeatAvatar } from '@/table/seats/SeatAvatar'
import type { TableChrome } from '@/table/tableController'
import { Badge } from '@/ui/controls/Badge'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { w7aydaCopy } from './copy/unoCopy'
import type { W7aydaResultView } from './resultView'
import type { W7aydaSeatView } from './seatView'
import type { W7aydaTableController } from './tableActions'

type Props = { chrome: TableChrome; controller: W7aydaTableController; result: W7aydaResultView }

/** In a lower window the winner's portrait would push the standings out of sight. */
const ROOM_FOR_MEDALLION = 700

/** Closes a round or the match: who won, how all stand, and what comes next. */
export function W7aydaResultSheet({ chrome, controller, result }: Props) {
  // Read through the hook, so turning the device or resizing the window decides again. A height of
  // 700 shows the portrait, 699 leaves it out, and the texts stay either way.
  const { height } = useWindowDimensions()
  const labels = { nextLabel: w7aydaCopy.nextRound, waitingLabel: w7aydaCopy.waitingNextRound }
  // The rank is the row's place in the list, so the standings must arrive sorted, and equal scores
  // still get successive numbers. Rows are keyed by seat, so each stays with its player when the
  // order changes.
  return (
    <ResultSheetFrame
      label={`${result.label}: ${result.title}`}
      head={
        <View style={styles.head}>
          <Badge tone="gold" label={result.eyebrow} style={styles.eyebrow} />
          {height >= ROOM_FOR_MEDALLION && <Medallion winner={result.winner} />}
          <Text variant="eyebrow" style={styles.gold}>
            {result.label}
          </Text>
          <Text variant="title" tone="table" align="center" accessibilityRole="header">
            {result.title}
          </Text>
          <Text variant="bodyStrong" tone="table" align="center">
            {result.description}
          </Text>
          <Text variant="small" tone="tableMuted" align="center">
            {result.detail}
          </Text>
        </View>
      }
      scores={
        <View style={styles.standings}>
          {result.standings.map((standing, index) => (
            <Standing key={standing.seat.seatIndex} standing={standing} rank={index + 1} />
          ))}
        </View>
      }
      actions={resultActions({ chrome, controller, finished: result.finished, ...labels })}
    />
  )
}

/**
 * Without a winner the trophy stands alone in the normal flow and is centred by the head. With one
 * it is lifted out of the flow onto the portrait's lower right corner. The winner's seat is copied
 * with isBot set to false for this portrait alone; the rows below pass the seat as it is.
 */
function Medallion({ winner }: { winner: W7aydaSeatView | null }) {
  const { reduceMotion } = useTheme()
  // With reduced motion the style is false, which React Native skips, and the medallion stands at
  // full size from the start.
  return (
    <Animated.View style={!reduceMotion && zoomingIn}>
      {winner && <SeatAvatar seat={{ ...winner, isBot: false }} size={68} active />}
      <View style={[styles.trophy, winner && styles.trophyAtPortrait]}>
        <Icon name="trophy" size={15} color={feltAccents.ink} strokeWidth={2.4} />
      </View>
    </Animated.View>
  )
}

/**
 * The row's type is taken from the list's own elements, so it follows the result view without a
 * second definition.
 */
type StandingProps = { standing: W7aydaResultView['standings'][number]; rank: number }

/**
 * The row is read as one text, such as "2. Bot 1, 140 points", so the rank, name and score are not
 * visited one by one.
 */
function Standing({ standing: { score, seat, winner }, rank }: StandingProps) {
  const { table } = useTheme()
  // Gold here marks the player's own row, not the winner's. The winner is marked by the trophy and
  // a gold score, and one row can have both.
  const look = seat.isLocal
    ? { backgroundColor: withAlpha(feltAccents.gold, 0.12), borderColor: withAlpha(feltAccents.gold, 0.5) }
    : { backgroundColor: table.chip, borderColor: table.line }
  return (
    <View
      accessible
      accessibilityRole="text"
      accessibilityLabel={`${rank}. ${seat.name}, ${score} points`}
      style={[styles.standing, look]}
    >
      <PlatformText allowFontScaling={false} style={[styles.rank, { color: table.muted }]}>
        {rank}
      </PlatformText>
      <SeatAvatar seat={seat} size={28} />
      <Text variant="label" tone="table" numberOfLines={1} style={styles.name}>
        {seat.name}
      </Text>
      {winner && <Icon name="trophy" size={15} color={feltAccents.gold} strokeWidth={2.2} />}
      <PlatformText
        allowFontScaling={false}
        style={[styles.score, { color: winner ? feltAccents.gold : table.text }]}
      >
        {score}
      </PlatformText>
    </View>
  )
}

/**
 * Only the start is given, so the animation ends at the element's own style, which is full size.
 * The const assertion keeps the timing name a literal, as the style type expects, instead of
 * widening it to string.
 */
const zoomingIn = {
  animationName: css.keyframes({ from: { transform: [{ scale: 0 }] } }),
  animationDuration: 360,
  animationTimingFunction: 'ease-out',
} as const

/**
 * The fixed width of the rank keeps the portraits in one column whether it has one digit or two.
 * The name takes the free space, which pushes the trophy and the score to the right edge, and
 * minWidth 0 lets a long name be cut instead of pushing them out.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 4, paddingTop: 4 },
  eyebrow: { alignSelf: 'center', marginBottom: 6 },
  gold: { marginTop: 8, color: feltAccents.gold },
  trophy: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: feltAccents.gold,
  },
  trophyAtPortrait: { position: 'absolute', right: -4, bottom: -4 },
  standings: { gap: 6 },
  standing: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderRadius: 14,
  },
  rank: { width: 18, textAlign: 'center', fontFamily: fonts.heading, fontSize: 13 },
  name: { flex: 1, minWidth: 0 },
  score: { fontFamily: fonts.heading, fontSize: 16, fontVariant: ['tabular-nums'] },
})
