import { useState } from 'react'
import { ScrollView, StyleSheet, Text as PlatformText, useWindowDimensions, View } from 'react-native'
import Animated, { css } from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ResultLayout } from '@/table/results/ResultLayout'
import { backAction, finishedActions, type PlayAgain } from '@/table/results/tableActions'
import { feltAccents } from '@/table/scene/feltAccents'
import { SeatAvatar } from '@/table/seats/SeatAvatar'
import { useTableShape } from '@/table/useTableShape'
import { Badge } from '@/ui/controls/Badge'
import { Button } from '@/ui/controls/Button'
import { Icon } from '@/ui/controls/Icon'
import { Sheet } from '@/ui/controls/Sheet'
import { Text } from '@/ui/controls/Text'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import type { W7aydaResultView } from '../view/resultView'
import type { W7aydaSeatView } from '../view/seatView'

type Props = {
  result: W7aydaResultView
  onNextRound: () => void
  onExit: () => void
  onRestart?: () => void
  playAgain?: PlayAgain | null
  /** The table is waiting for an answer. */
  pending: boolean
}

const SHEET_SHARE = 0.88
/** The sheet's own grabber, gaps and padding. */
const SHEET_FRAME = 70
const LEAST_LIST = 88

/** Closes a round or the match: who won, how all stand, and what comes next. */
export function W7aydaResultSheet({ result, ...next }: Props) {
  const windowHeight = useWindowDimensions().height
  const { bottom } = useSafeAreaInsets()
  const [headHeight, setHeadHeight] = useState(0)
  const [actionsHeight, setActionsHeight] = useState(0)
  const measured = headHeight > 0 && actionsHeight > 0
  const { low } = useTableShape()
  const room = windowHeight * SHEET_SHARE - SHEET_FRAME - bottom - (low ? 0 : headHeight + actionsHeight)

  return (
    <Sheet visible tone="table" dismissable={false} onClose={() => {}}>
      <ResultLayout
        head={
          <View style={styles.head} onLayout={event => setHeadHeight(event.nativeEvent.layout.height)}>
            <Badge tone="gold" label={result.eyebrow} style={styles.eyebrow} />
            {!low && <Medallion winner={result.winner} />}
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
          <ScrollView
            bounces={false}
            nestedScrollEnabled
            style={[styles.list, measured && { maxHeight: Math.max(LEAST_LIST, room) }]}
            contentContainerStyle={styles.standings}
          >
            {result.standings.map((standing, index) => (
              <Standing key={standing.seat.seatIndex} standing={standing} rank={index + 1} />
            ))}
          </ScrollView>
        }
        actions={
          <View onLayout={event => setActionsHeight(event.nativeEvent.layout.height)}>
            <Actions result={result} {...next} />
          </View>
        }
      />
    </Sheet>
  )
}

function Medallion({ winner }: { winner: W7aydaSeatView | null }) {
  const { reduceMotion } = useTheme()
  return (
    <Animated.View style={!reduceMotion && zoomingIn}>
      {winner && <SeatAvatar seat={{ ...winner, isBot: false }} size={68} active />}
      <View style={[styles.trophy, winner && styles.trophyAtPortrait]}>
        <Icon name="trophy" size={15} color={feltAccents.ink} strokeWidth={2.4} />
      </View>
    </Animated.View>
  )
}

type StandingProps = { standing: W7aydaResultView['standings'][number]; rank: number }

function Standing({ standing: { score, seat, winner }, rank }: StandingProps) {
  const { table } = useTheme()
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

function Actions({ result, onExit, onNextRound, onRestart, pending, playAgain }: Props) {
  const { primary, secondary, note } = result.finished
    ? finishedActions({ onExit, playAgain, restart: onRestart })
    : {
        primary: result.canAdvance
          ? { icon: 'refresh' as const, label: result.nextRoundLabel, onPress: onNextRound }
          : undefined,
        secondary: onRestart && backAction(onExit),
        note: null,
      }
  return (
    <View style={styles.actions}>
      {primary ? (
        <Button block size="lg" haptics="medium" loading={pending} {...primary} />
      ) : (
        result.waitingLabel !== null && (
          <Text variant="bodyStrong" tone="tableMuted" align="center">
            {result.waitingLabel}
          </Text>
        )
      )}
      {secondary && <Button block size="lg" variant="felt" {...secondary} />}
      {note !== null && (
        <Text variant="smallStrong" tone="danger" align="center" accessibilityRole="alert">
          {note}
        </Text>
      )}
    </View>
  )
}

const zoomingIn = {
  animationName: css.keyframes({ from: { transform: [{ scale: 0 }] } }),
  animationDuration: 360,
  animationTimingFunction: 'ease-out',
} as const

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
  // Browsers put the focus on it when the sheet opens.
  list: { flexGrow: 0, outlineWidth: 0 },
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
  actions: { gap: 10 },
})
