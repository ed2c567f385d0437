/*
 * Shows one premium character as a card with two separate buttons: the picture, which replays the
 * animation and calls onPlay, and the action below it, which calls onPress. Texts, price, action
 * and disabled state arrive ready in the card model, so nothing about buying is decided here. The
 * only state is a replay counter inside the display.
 */
import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { ReactionArt } from '@/reactions/art/ReactionArt'
import type { PremiumReactionKey } from '@/reactions/catalogue'
import { ariaState } from '@/ui/controls/ariaState'
import { Icon } from '@/ui/controls/Icon'
import { Surface } from '@/ui/controls/Surface'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { withAlpha } from '@/ui/theme/colors'
import { fonts } from '@/ui/theme/fonts'
import { radii } from '@/ui/theme/palettes'
import { useTheme } from '@/ui/theme/theme'
import { RadialGlow } from '../shelf/RadialGlow'
import { useStoreArtLive } from '../shelf/ShelfList'
import type { ReactionCardModel } from './reactionCards'

/**
 * Display subtracts this and BORDER on both sides to learn its own width, 2 * (10 + 1) = 22 less
 * than the card, so a change to the card's padding has to go through this constant.
 */
const PADDING = 10
const BORDER = 1
/** Keeps the character below the "Animated" badge. */
const CHARACTER_TOP = 24

type Props = {
  card: ReactionCardModel
  width: number
  /** The character's size. */
  art: number
  /**
   * Only picks the speaker icon here. The play label and hint in the card were already chosen by
   * sound, so both must come from the same setting.
   */
  sound: boolean
  onPlay: (key: PremiumReactionKey) => void
  onPress: (card: ReactionCardModel) => void
}

/**
 * Everything but onPress goes on to Display as it is; a new prop therefore reaches Display too,
 * unless it is taken out here.
 */
export function ReactionCard({ onPress, ...display }: Props) {
  const { colors } = useTheme()
  const { card, width } = display
  return (
    <Surface padding={PADDING} radius={24} style={[styles.card, { width }]}>
      <Display {...display} />
      <View style={styles.words}>
        <Text variant="heading" style={styles.name}>
          {card.name}
        </Text>
        <Text variant="caption" tone="subtle">
          {card.pitch}
        </Text>
      </View>
      <View style={styles.priceRow}>
        <Icon name="cards" size={16} color={colors.gold} />
        <Text variant="heading" style={styles.price}>
          {card.price}
        </Text>
        <Text variant="caption" tone="subtle" style={styles.tiny}>
          {t('store.points')}
        </Text>
      </View>
      <ActionButton card={card} onPress={onPress} />
    </Surface>
  )
}

/**
 * The whole picture is the play button. It works whatever the card's action is, so a character can
 * be previewed before it is bought, and also by a guest.
 */
function Display({ card, width, art, sound, onPlay }: Omit<Props, 'onPress'>) {
  const { name, colors } = useTheme()
  const live = useStoreArtLive()
  // Serves as the key of ReactionArt: a new number mounts the art afresh, which starts its
  // animation from the beginning.
  const [replays, setReplays] = useState(0)
  // The case is 1.2 times as wide as it is high. A card of 170 gives 148 / 1.2, rounded to 123,
  // which leaves 99 below the badge, so art of 96 fits. A card of 150 gives 107 and leaves 83, so
  // the same art shrinks to 83.
  const height = Math.round((width - 2 * (PADDING + BORDER)) / 1.2)

  return (
    <Pressable
      role="button"
      aria-label={card.playLabel}
      accessibilityHint={card.playHint}
      onPress={() => {
        haptic('selection')
        setReplays(replays + 1)
        // Called with sound off as well; this component leaves it to the callback what is heard.
        onPlay(card.key)
      }}
      style={[styles.display, { height, backgroundColor: colors.background2 }]}
    >
      <RadialGlow at={[0.5, 0.7]} color={card.color} opacity={name === 'dark' ? 0.8 : 0.45} stop={0.7} />
      <View style={styles.character}>
        <ReactionArt
          key={replays}
          name={card.key}
          size={Math.min(art, height - CHARACTER_TOP)}
          animate
          playing={live}
        />
      </View>
      <View style={[styles.animated, { backgroundColor: colors.card, borderColor: colors.line }]}>
        <Text variant="caption" tone="subtle" style={styles.tag}>
          {t('store.animated')}
        </Text>
      </View>
      <View style={[styles.speaker, { backgroundColor: withAlpha(colors.card, 0.85) }]}>
        <Icon
          name={sound ? 'volume' : 'volumeOff'}
          size={14}
          color={sound ? colors.goldForeground : colors.subtle}
        />
      </View>
    </Pressable>
  )
}

/**
 * Hands the whole card to onPress, because the same button signs a guest in or unlocks, and the
 * shelf tells these apart by the card's action.
 */
function ActionButton({ card, onPress }: Pick<Props, 'card' | 'onPress'>) {
  const { colors } = useTheme()
  const { action, disabled } = card
  const owned = action === 'owned'
  // Owned is tested before disabled, since reactionCards marks an owned card as disabled too; the
  // other way round it would lose its olive colours.
  const [fill, ink] = owned
    ? [withAlpha(colors.olive, 0.16), colors.olive]
    : disabled
      ? [colors.background2, colors.subtle]
      : [colors.foreground, colors.background]

  return (
    <Pressable
      role="button"
      aria-label={card.accessibilityLabel}
      {...ariaState({ disabled, busy: action === 'unlocking' })}
      disabled={disabled}
      onPress={() => {
        haptic('light')
        onPress(card)
      }}
      style={({ pressed }) => [styles.action, { backgroundColor: fill }, pressed && styles.pressed]}
    >
      <Text variant="caption" align="center" numberOfLines={2} style={[styles.actionLabel, { color: ink }]}>
        {card.label}
      </Text>
    </Pressable>
  )
}

/**
 * The words grow to fill spare height, which keeps price and button at the lower edge of a card
 * that is taller than its content.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1, gap: 10 },
  words: { flexGrow: 1, gap: 2, paddingHorizontal: 2 },
  name: { fontSize: 20 },
  priceRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 4,
    paddingHorizontal: 2,
  },
  price: { fontSize: 18 },
  tiny: { fontSize: 10 },
  display: { alignItems: 'center', justifyContent: 'center', borderRadius: radii.xl, overflow: 'hidden' },
  character: { marginTop: CHARACTER_TOP },
  animated: {
    position: 'absolute',
    top: 6,
    left: 6,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: radii.pill,
    opacity: 0.8,
  },
  tag: { fontFamily: fonts.bodyBold, fontSize: 9, lineHeight: 14 },
  speaker: { position: 'absolute', right: 6, bottom: 6, padding: 5, borderRadius: radii.pill },
  action: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 8, borderRadius: radii.lg },
  actionLabel: { fontFamily: fonts.bodyBold },
  pressed: { opacity: 0.85 },
})
