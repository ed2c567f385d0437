/*
 * Measures where two seats stand on the screen, then flies a gift between them, bursts a ring on
 * arrival and announces the caption. The outer component renders an empty overlay first, because
 * the path can be worked out only once that overlay has a native view; setting the path then
 * mounts the moving part. Two shared values drive the motion, one for the flight and one for the
 * ring, and the second waits for the first to finish. With reduced motion the gift appears at its
 * destination with a still ring.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { type HostInstance, StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Text } from '@/ui/controls/Text'
import { announce } from '@/ui/feedback/announce'
import { useTheme } from '@/ui/theme/theme'
import { GiftArt } from './art/GiftArt'
import { CAPTION_GAP, captionShift, type FlightPath, flightPath, GIFT_SIZE } from './flightPath'
import { giftCaption } from './giftTexts'
import type { TableGiftEvent } from './tableReactions'
import { useTableReactions } from './useTableReactions'

const FLIGHT_MS = 1050
const BURST_MS = 900
const ARC_HEIGHT = 70
const BOX_WIDTH = 220

/** A gift that flies from one seat to another, bursts in a ring of gold and says who sent it. */
export function GiftFlight({ gift }: { gift: TableGiftEvent }) {
  const { seats, seatNode } = useTableReactions()
  const size = useWindowDimensions()
  const [path, setPath] = useState<FlightPath | null>(null)

  // Called before the first paint, so that the gift is never seen at a wrong place.
  const place = (overlay: HostInstance | null) => {
    // React may call the ref again after a render, and with null on detaching. Keeping the first
    // path stops a loop of measuring and rendering, and a flight never changes course midway.
    if (!overlay || path) return
    setPath(flightPath({ overlay, from: seatNode(gift.fromSeat), to: seatNode(gift.toSeat), size }))
  }
  return (
    <View ref={place} collapsable={false} style={StyleSheet.absoluteFill}>
      {path && <Flying gift={gift} path={path} caption={giftCaption(seats, gift)} />}
    </View>
  )
}

type FlyingProps = { gift: TableGiftEvent; path: FlightPath; caption: string }

function Flying({ gift, path: { from, to }, caption }: FlyingProps) {
  const { reduceMotion } = useTheme()
  const flight = useSharedValue(reduceMotion ? 1 : 0)
  const burst = useSharedValue(0)

  const speak = useEffectEvent(() => announce(caption))
  useEffect(() => speak(), [])

  useEffect(() => {
    if (reduceMotion) return
    flight.set(withTiming(1, { duration: FLIGHT_MS, easing: Easing.bezier(0.2, 0.8, 0.2, 1) }))
    // The delay equals the flight's duration, so the ring starts at 1050 ms, as the gift lands,
    // and is gone at 1950 ms. Change the two together through the constant.
    burst.set(withDelay(FLIGHT_MS, withTiming(1, { duration: BURST_MS, easing: Easing.out(Easing.quad) })))
  }, [reduceMotion, flight, burst])

  // The box is laid out at the destination, so the offset runs from here down to zero. From (40,
  // 600) to (200, 100) it starts at (-160, 500) and passes (-80, 180) at progress 0.55: half the
  // way, lifted by a further 70 for the arc.
  const away = { x: from.x - to.x, y: from.y - to.y }
  const flying = useAnimatedStyle(() => {
    const at = flight.get()
    const between = (start: number, peak: number, end: number) =>
      interpolate(at, [0, 0.55, 1], [start, peak, end])
    return {
      opacity: interpolate(at, [0, 0.15, 1], [0, 1, 1]),
      transform: [
        { translateX: between(away.x, away.x / 2, 0) },
        { translateY: between(away.y, away.y / 2 - ARC_HEIGHT, 0) },
        { scale: between(0.45, 1.2, 1) },
      ],
    }
  })
  const bursting = useAnimatedStyle(() => {
    if (reduceMotion) return { opacity: 0.8, transform: [{ scale: 1 }] }
    const at = burst.get()
    // Without the case for 0 the ring would be visible at 0.9 during the whole flight, while its
    // value still waits at the start.
    return {
      opacity: at === 0 ? 0 : interpolate(at, [0, 1], [0.9, 0]),
      transform: [{ scale: interpolate(at, [0, 1], [0.4, 1.9]) }],
    }
  })

  return (
    <Animated.View style={[styles.box, { left: to.x - BOX_WIDTH / 2, top: to.y - GIFT_SIZE / 2 }, flying]}>
      <Animated.View style={[styles.ring, bursting]} />
      <GiftArt animate name={gift.gift} size={GIFT_SIZE} />
      <Caption text={caption} to={to} />
    </Animated.View>
  )
}

function Caption({ text, to }: { text: string; to: FlightPath['to'] }) {
  const { height, width } = useWindowDimensions()
  const { bottom } = useSafeAreaInsets()
  // The caption is first placed with a zero size, then shifted again once its layout is known. The
  // shift is a transform, which leaves the layout alone, so it doesn't set off another
  // measurement.
  const [size, setSize] = useState({ width: 0, height: 0 })
  // The bottom inset is taken off the height, so that the room given to the caption ends above the
  // system's bar.
  const { x, y } = captionShift(to, size, { width, height: height - bottom })
  return (
    <View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[styles.caption, { transform: [{ translateX: x }, { translateY: y }] }]}
    >
      <Text variant="caption" tone="cream" numberOfLines={1}>
        {text}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { position: 'absolute', width: BOX_WIDTH, alignItems: 'center' },
  ring: {
    position: 'absolute',
    top: -8,
    width: 80,
    height: 80,
    borderRadius: 40,
    borderWidth: 4,
    borderColor: '#c08a2d',
  },
  caption: {
    marginTop: CAPTION_GAP,
    maxWidth: BOX_WIDTH,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 999,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
})
