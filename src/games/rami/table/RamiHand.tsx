import { useRef, useState } from 'react'
import { type HostInstance, StyleSheet, View } from 'react-native'
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler'
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { useTimelyAction } from '@/ui/controls/TimelyPressable'
import { haptic } from '@/ui/feedback/haptic'
import { CARD_ASPECT } from '@/ui/images/cardSizes'
import { useCardDrag } from './cardDrag'
import { useRamiDropZones } from './dropZones'
import { planRamiHand } from './handGeometry'
import { CARD_RISE, RamiHandCard } from './RamiHandCard'
import type { RamiHandCardView } from './tableView'

/** A finger that moves less than this taps. */
const SLOP = 10
const LIFT = { duration: 120 }
const SETTLE = { duration: 180, easing: Easing.bezier(0.2, 0.8, 0.2, 1) }

type Props = {
  cards: readonly RamiHandCardView[]
  label: string
  maxCardWidth: number
  usableWidth: number
  /** The round has just been dealt. */
  dealing: boolean
  draggable: boolean
  /** The cards can be put in order, but not played. */
  locked: boolean
  onToggle: (cardId: string) => void
  onLift: (cardId: string) => void
  /** Puts a card in another one's place. */
  onMove: (cardId: string, targetId: string) => void
  /** Over a meld, or with null over the bare felt. */
  onDrop: (cardId: string, meldId: string | null) => void
}

/** The viewer's cards: a tap picks one, a finger that moves takes it along. */
export function RamiHand({ cards, label, dealing, draggable, locked, ...hand }: Props) {
  const { onDrop, onLift, onMove, onToggle, maxCardWidth, usableWidth } = hand
  const whenUnlocked = useTimelyAction(!locked)
  const zones = useRamiDropZones()
  const { cardWidth, step, width } = planRamiHand({ count: cards.length, maxCardWidth, usableWidth })
  const height = Math.round(cardWidth * CARD_ASPECT)
  const fan = useRef<HostInstance>(null)

  const [draggedId, setDraggedId] = useState<string | null>(null)
  /** Where in the hand the dragged card would go. */
  const [place, setPlace] = useState<number | null>(null)
  /** Where the finger came down. By the time it counts as dragging it may be over the next card. */
  const touchedX = useSharedValue(0)
  const drag = useCardDrag()

  /** What a card would do if it were let go at this point of the window. */
  function aim(cardId: string, x: number, y: number) {
    const box = fan.current?.getBoundingClientRect()
    if (!box) return { place: null, target: null }
    const overHand =
      x >= box.left - 8 && x <= box.right + 8 && y >= box.top - 0.4 * height && y <= box.bottom + 24
    if (!overHand) return { place: null, target: zones.targetAt(x, y) }
    const place = placeAt(x - box.left, step, cards.length)
    return { place: cards[place]?.id === cardId ? null : place, target: null }
  }

  function lifted(cardId: string) {
    haptic('light')
    setDraggedId(cardId)
    whenUnlocked(() => onLift(cardId))
  }

  function moved(cardId: string, x: number, y: number) {
    const { place, target } = aim(cardId, x, y)
    setPlace(place)
    zones.aimAt(locked ? null : target)
  }

  function released(cardId: string, x: number, y: number, canceled: boolean) {
    setPlace(null)
    zones.aimAt(null)
    if (canceled) return
    const { place, target } = aim(cardId, x, y)
    if (target) whenUnlocked(() => onDrop(cardId, target.meldId))
    if (place === null) return
    haptic('selection')
    onMove(cardId, cards[place].id)
  }

  const settled = (cardId: string) => setDraggedId(held => (held === cardId ? null : held))

  const ids = cards.map(({ id }) => id)
  const gesture = usePanGesture({
    enabled: draggable,
    minDistance: SLOP,
    onBegin: ({ x }) => {
      'worklet'
      touchedX.set(x)
      drag.ownsTouch.set(false)
    },
    onActivate: () => {
      'worklet'
      const cardId = ids[placeAt(touchedX.get(), step, ids.length)]
      // A hand that is all laid out has nothing to lift.
      if (cardId === undefined) return
      drag.ownsTouch.set(true)
      drag.cardId.set(cardId)
      drag.x.set(0)
      drag.y.set(0)
      drag.lift.set(withTiming(1, LIFT))
      scheduleOnRN(lifted, cardId)
    },
    onUpdate: ({ absoluteX, absoluteY, translationX, translationY }) => {
      'worklet'
      const cardId = drag.cardId.get()
      if (cardId === null) return
      drag.x.set(translationX)
      drag.y.set(translationY)
      scheduleOnRN(moved, cardId, absoluteX, absoluteY)
    },
    onDeactivate: ({ absoluteX, absoluteY, canceled }) => {
      'worklet'
      const cardId = drag.cardId.get()
      if (cardId === null) return
      scheduleOnRN(released, cardId, absoluteX, absoluteY, canceled)
      drag.x.set(withTiming(0, SETTLE))
      drag.y.set(withTiming(0, SETTLE))
      drag.lift.set(
        withTiming(0, SETTLE, finished => {
          'worklet'
          // Another card may have been lifted since.
          if (!finished || drag.cardId.get() !== cardId) return
          drag.cardId.set(null)
          scheduleOnRN(settled, cardId)
        }),
      )
    },
  })

  const draggedPlace = ids.indexOf(draggedId ?? '')
  return (
    <GestureDetector gesture={gesture}>
      <View
        ref={fan}
        collapsable={false}
        accessibilityLabel={label}
        role="group"
        style={[styles.fan, { width: Math.max(1, width), height: height + CARD_RISE }]}
      >
        {cards.map((card, index) => (
          <RamiHandCard
            key={card.id}
            card={card}
            drag={drag}
            dragged={card.id === draggedId}
            left={index * step}
            width={cardWidth}
            layer={card.id === draggedId ? cards.length + 10 : index}
            dealDelay={dealing ? 35 * index : 0}
            locked={locked}
            leftId={draggable ? ids[index - 1] : undefined}
            rightId={draggable ? ids[index + 1] : undefined}
            onToggle={onToggle}
            onMove={onMove}
          />
        ))}
        {place !== null && (
          <View
            style={[
              styles.marker,
              {
                top: CARD_RISE + 0.1 * height,
                height: 0.8 * height,
                left: markerLeft({ place, draggedPlace, count: cards.length, step, width }),
              },
            ]}
          />
        )}
      </View>
    </GestureDetector>
  )
}

/** The card that shows at this distance from the hand's left edge. */
function placeAt(x: number, step: number, count: number): number {
  'worklet'
  return Math.max(0, Math.min(count - 1, Math.floor(x / Math.max(step, 1))))
}

type Landing = { place: number; draggedPlace: number; count: number; step: number; width: number }

/** A card that moves to the right lands behind the one in whose place it goes. */
function markerLeft({ place, draggedPlace, count, step, width }: Landing): number {
  const centre = place < draggedPlace ? place * step : place === count - 1 ? width : (place + 1) * step
  return centre - MARKER_WIDTH / 2
}

const MARKER_WIDTH = 4

const styles = StyleSheet.create({
  fan: { alignSelf: 'center' },
  marker: {
    position: 'absolute',
    width: MARKER_WIDTH,
    borderRadius: MARKER_WIDTH / 2,
    zIndex: 200,
    pointerEvents: 'none',
    backgroundColor: '#fbf3e4',
    boxShadow: '0px 0px 6px rgba(43, 29, 16, 0.6)',
  },
})
