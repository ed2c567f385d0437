/*
 * Covers the table with a dim sheet on which a bouquet slides in between the portraits of giver
 * and receiver, with petals falling, hearts rising and a caption below. Seats come from the shared
 * table state; the gift names two of them by index, and each corner looks up its own. All motion
 * starts on mount and nothing here ends the scene: it stays for as long as the parent renders it.
 * With reduced motion the fade, petals and hearts are left out and the bouquet stands in its final
 * place.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, {
  Easing,
  FadeIn,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Avatar } from '@/ui/controls/Avatar'
import { Text } from '@/ui/controls/Text'
import { announce } from '@/ui/feedback/announce'
import { fonts } from '@/ui/theme/fonts'
import { useTheme } from '@/ui/theme/theme'
import { GiftArt } from './art/GiftArt'
import { Heart, Petal } from './FallingPetals'
import { sceneCaption } from './giftTexts'
import type { TableGiftEvent } from './tableReactions'
import { useTableReactions } from './useTableReactions'

/** Where petals fall, in shares of the scene's width, and hearts rise, in shares of the bouquet's. */
const SCENE_PETALS = [8, 19, 31, 44, 57, 69, 82, 93]
/**
 * Each share is also the React key, so the numbers within a list must differ. Their position sets
 * the start: hearts begin at 600, 1100 and 1600 ms, petals 350 ms apart from 0 to 2450 ms.
 */
const SCENE_HEARTS = [30, 46, 62]

/** The full-screen animation of the most expensive gift. */
export function FlowersScene({ gift }: { gift: TableGiftEvent }) {
  const { reduceMotion } = useTheme()
  const { seats } = useTableReactions()
  const { width } = useWindowDimensions()
  // The bouquet's square grows with the window up to 200: a width of 390 gives 179, and from 434
  // on it stays at 200.
  const stage = Math.min(200, Math.round(width * 0.46))
  const caption = sceneCaption(seats, gift)

  const speak = useEffectEvent(() => announce(caption))
  // The empty list makes this run on mount and not again when seats change the caption; the effect
  // event still reads the caption of the latest render.
  useEffect(() => speak(), [])

  return (
    <Animated.View entering={reduceMotion ? undefined : FadeIn.duration(350)} style={styles.scene}>
      {!reduceMotion &&
        SCENE_PETALS.map((left, index) => <Petal key={left} left={left} delay={index * 350} />)}
      <Corner seatIndex={gift.fromSeat} side="left" />
      <Corner seatIndex={gift.toSeat} side="right" />
      <View style={styles.middle}>
        <View style={{ width: stage, height: stage }}>
          {!reduceMotion &&
            SCENE_HEARTS.map((left, index) => <Heart key={left} left={left} delay={600 + index * 500} />)}
          <OfferedBouquet size={stage} />
        </View>
        <View style={styles.caption}>
          <Text tone="cream" align="center" style={styles.captionText}>
            {caption}
          </Text>
        </View>
      </View>
    </Animated.View>
  )
}

function OfferedBouquet({ size }: { size: number }) {
  const { reduceMotion } = useTheme()
  const { width } = useWindowDimensions()
  // Starting at 1 puts the bouquet at rest from the first frame when motion is reduced, since the
  // effect below then does nothing.
  const offer = useSharedValue(reduceMotion ? 1 : 0)

  useEffect(() => {
    if (!reduceMotion) {
      offer.set(withTiming(1, { duration: 2400, easing: Easing.bezier(0.2, 0.8, 0.2, 1) }))
    }
  }, [reduceMotion, offer])

  const style = useAnimatedStyle(() => {
    // Maps progress to three stops, the middle one an overshoot that settles by the end. The input
    // is eased progress, not time, so 0.6 is reached well before 60% of the 2400 ms. In a 400 wide
    // window the bouquet starts 152 to the left, is centred at 0.6, and then just straightens from
    // 4 degrees to 0 and shrinks from 1.08 to 1.
    const along = (start: number, peak: number, end: number) =>
      interpolate(offer.get(), [0, 0.6, 1], [start, peak, end])
    return {
      opacity: along(0, 1, 1),
      transform: [
        { translateX: along(-0.38 * width, 0, 0) },
        { translateY: along(18, -14, 0) },
        { rotate: `${along(-12, 4, 0)}deg` },
        { scale: along(0.6, 1.08, 1) },
      ],
    }
  })
  return (
    <Animated.View style={style}>
      <GiftArt animate name="flowers" size={size} />
    </Animated.View>
  )
}

function Corner({ seatIndex, side }: { seatIndex: number; side: 'left' | 'right' }) {
  const insets = useSafeAreaInsets()
  // The lookup is by seat number, not by position in the list. If nobody holds that seat, the
  // portrait falls back to a question mark and the name stays blank, so the scene still renders.
  const seat = useTableReactions().seats.find(taken => taken.seatIndex === seatIndex)
  return (
    <View style={[styles.corner, { top: insets.top + 16, [side]: insets[side] + 16 }]}>
      <View style={styles.portrait}>
        <Avatar name={seat?.displayName ?? '?'} color={seat?.avatarColor} uri={seat?.avatarUrl} size={64} />
      </View>
      <View style={styles.name}>
        <Text variant="smallStrong" tone="cream" numberOfLines={1}>
          {seat?.displayName}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  scene: { position: 'absolute', inset: 0, overflow: 'hidden', backgroundColor: 'rgba(0, 0, 0, 0.45)' },
  middle: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 20,
  },
  caption: {
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 999,
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  captionText: { fontFamily: fonts.heading, fontSize: 18, lineHeight: 24 },
  corner: { position: 'absolute', alignItems: 'center', gap: 6, maxWidth: 120 },
  portrait: { borderWidth: 4, borderColor: '#c08a2d', borderRadius: 40 },
  name: {
    maxWidth: 120,
    paddingHorizontal: 12,
    paddingVertical: 2,
    borderRadius: 999,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
})
