/*
 * Draws one stake as a coloured card with its name, reward and price, and a button to play for it.
 * `TierCard` picks the colours by tier name and formats the texts once, then shares name and stake
 * with `PlayStake`, so that the card and its button are read out in the same words. `locked` and
 * `busy` both disable the button, but they look different. All sizes come in pairs, with the small
 * style laid over the full one.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'
import { ariaState } from '@/ui/controls/ariaState'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { TimelyPressable } from '@/ui/controls/TimelyPressable'
import { fonts } from '@/ui/theme/fonts'
import type { TierCardView, TierName } from './tiers'

/** Silver, blue and gold: the same in the light and the dark theme. */
const looks: Record<TierName, { from: string; to: string; ink: string; ring: string; band: string }> = {
  beginners: { from: '#eef0f2', to: '#c9ced4', ink: '#26313b', ring: '#a9b2bb', band: '#5c6b78' },
  regulars: { from: '#d6e8ff', to: '#7fb0ee', ink: '#0f2a4d', ring: '#5d93d6', band: '#1f4f8c' },
  masters: { from: '#f7dd8f', to: '#c98f2c', ink: '#3a2604', ring: '#b8862b', band: '#8a5a10' },
}

type Props = {
  /**
   * Supplies the tier name, the stake, the payout, and whether and by how many points the player
   * falls short.
   */
  card: TierCardView
  /** A join request is under way, at any stake. */
  busy: boolean
  /** A third of a phone's width. */
  small: boolean
  /**
   * Takes no stake: `TierCards` has already bound the one of this card.
   */
  onPlay: () => void
}

/**
 * The facts form one accessible element with a single label, so a screen reader does not stop at
 * each text. The button stays outside that group, or it could not be reached on its own.
 */
export function TierCard({ card, busy, small, onPlay }: Props) {
  const { from, to, ink, ring, band } = looks[card.name]
  const name = t(`points.tier.${card.name}`)
  const reward = formatPoints(card.payout)
  // A whole translated phrase, not just the number: it is shown on the card and also goes into
  // both accessibility labels.
  const stake = t('points.tierStake', { stake: formatPoints(card.stake) })
  return (
    <View
      style={[styles.card, { borderColor: ring }, small && styles.smallCard, card.locked && styles.locked]}
    >
      <LinearGradient colors={[from, to]} style={StyleSheet.absoluteFill} />
      <View
        accessible
        accessibilityLabel={`${name}. ${t('points.tierReward')} ${reward}. ${stake}.`}
        style={styles.facts}
      >
        <Text
          numberOfLines={1}
          adjustsFontSizeToFit
          style={[styles.name, small && styles.smallName, { color: ink }]}
        >
          {name}
        </Text>
        <View style={[styles.band, { backgroundColor: band }]} />
        <Text variant="eyebrow" style={[styles.faint, { color: ink }]}>
          {t('points.tierReward')}
        </Text>
        <View style={styles.reward}>
          <Icon name="cards" size={small ? 16 : 22} color={ink} />
          <Text numberOfLines={1} style={[styles.payout, small && styles.smallPayout, { color: ink }]}>
            {reward}
          </Text>
        </View>
        <Text
          variant={small ? 'caption' : 'smallStrong'}
          align="center"
          style={[styles.faint, { color: ink }]}
        >
          {stake}
        </Text>
      </View>
      <PlayStake card={card} busy={busy} small={small} name={name} stake={stake} onPlay={onPlay} />
    </View>
  )
}

type PlayProps = Pick<Props, 'card' | 'busy' | 'small' | 'onPlay'> & { name: string; stake: string }

/**
 * A locked button names the shortfall in place of the invitation to play: with `short` at 300, the
 * label is the `points.stakeShort` message with 300 formatted into it. The spoken label then
 * leaves out the stake and gives the tier name and the shortfall.
 */
function PlayStake({ card: { locked, short }, busy, small, name, stake, onPlay }: PlayProps) {
  const label = locked ? t('points.stakeShort', { points: formatPoints(short) }) : t('points.tierPlay')
  // Being locked wins over being busy in the styles: `playBusy` is left off a locked button, which
  // therefore does not change while a request runs.
  const disabled = busy || locked
  return (
    <TimelyPressable
      accessibilityRole="button"
      accessibilityLabel={locked ? `${name}: ${label}` : `${label} ${name}, ${stake}`}
      {...ariaState({ disabled })}
      disabled={disabled}
      onPress={onPlay}
      style={({ pressed }) => [
        styles.play,
        small && styles.smallPlay,
        locked && styles.playLocked,
        busy && !locked && styles.playBusy,
        pressed && styles.pressed,
      ]}
    >
      <Icon name={locked ? 'lock' : 'play'} size={small ? 13 : 16} color="#ffffff" />
      <Text numberOfLines={2} style={[styles.playLabel, small && locked && styles.smallShortfall]}>
        {label}
      </Text>
    </TimelyPressable>
  )
}

/**
 * Later entries in a style array win, so the small styles need to hold only what differs; the play
 * button keeps its minimum height of 44 at both sizes. Padding and border take 2 × (14 + 2) = 32
 * of a full card's width, but 2 × (6 + 2) = 16 of a small one's. `overflow: 'hidden'` cuts the
 * gradient to the rounded corners. Opacities multiply: faint text on a locked card ends at 0.8 ×
 * 0.72 = 0.576.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    minWidth: 0,
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 6,
    padding: 14,
    borderWidth: 2,
    borderRadius: 24,
    overflow: 'hidden',
    boxShadow: '0px 10px 24px rgba(0, 0, 0, 0.18)',
  },
  locked: { opacity: 0.72 },
  facts: { alignSelf: 'stretch', alignItems: 'center', gap: 6 },
  name: {
    fontFamily: fonts.heading,
    fontSize: 19,
    lineHeight: 24,
    letterSpacing: 0.6,
    textTransform: 'uppercase',
  },
  band: { width: '75%', height: 2, opacity: 0.4 },
  faint: { opacity: 0.8 },
  reward: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  payout: { fontFamily: fonts.heading, fontSize: 30, lineHeight: 36 },
  play: {
    alignSelf: 'stretch',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    marginTop: 4,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: '#1f8a3b',
    boxShadow: 'inset 0px -3px 0px rgba(0, 0, 0, 0.18)',
  },
  playLocked: { backgroundColor: 'rgba(0, 0, 0, 0.25)' },
  playBusy: { opacity: 0.7 },
  pressed: { transform: [{ scale: 0.97 }] },
  playLabel: { fontFamily: fonts.heading, fontSize: 14, lineHeight: 20, color: '#ffffff' },
  smallCard: { padding: 6, paddingTop: 12, borderRadius: 20, boxShadow: '0px 5px 12px rgba(0, 0, 0, 0.18)' },
  smallName: { fontSize: 13, lineHeight: 18, letterSpacing: 0.2 },
  smallPayout: { fontSize: 22, lineHeight: 28 },
  smallPlay: { gap: 4, paddingHorizontal: 4 },
  smallShortfall: { flexShrink: 1, fontSize: 12, lineHeight: 15 },
})
