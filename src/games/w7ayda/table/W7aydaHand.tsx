/*
 * Lays the viewer's cards out in a row that scrolls sideways and moves it when the playable cards
 * change. The width of a card and the room available go into the layout, which returns the step
 * from one card to the next, and the rest of the card's width becomes the overlap. After a render
 * an effect asks whether the first playable card needs scrolling to, using the offset last
 * reported by the scroll view.
 */
import { useEffect, useRef, useState } from 'react'
import { ScrollView, type ScrollViewInstance, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useTableShape } from '@/table/useTableShape'
import { LARGE_CARD_SCALE } from '@/ui/images/cardSizes'
import { useEdgeGutter } from '@/ui/shell/edgeGutter'
import { useTheme } from '@/ui/theme/theme'
import { W7AYDA_CARD_RATIO } from './art/palette'
import { HandCard } from './HandCard'
import { handLayout, scrollToCard } from './handLayout'
import type { W7aydaHandCardView } from './tableView'

const CARD_WIDTH = 64
const LEAST_INSET = 8
/** The row runs on over the dock's padding, to the edges of the screen. */
const DOCK_PADDING = 10
const SPACE_ABOVE = 18
const SPACE_BELOW = 6

type Props = {
  cards: readonly W7aydaHandCardView[]
  label: string
  onPressCard: (cardId: string) => void
}

/** The viewer's cards in a row. One too long for the screen scrolls, and brings what can be played into sight. */
export function W7aydaHand({ cards, label, onPressCard }: Props) {
  const { largeCards, reduceMotion } = useTheme()
  const windowWidth = useWindowDimensions().width
  const inset = Math.max(LEAST_INSET, useEdgeGutter())
  // Zero until the first layout; the window's width stands in for it when the step is worked out.
  const [measured, setMeasured] = useState(0)
  const scroll = useRef<ScrollViewInstance>(null)
  // A ref, not state, so that scrolling does not render the hand again. The effect reads it but
  // does not run because of it.
  const offset = useRef(0)

  const plainWidth = Math.min(CARD_WIDTH, useTableShape().widestHandCard)
  const cardWidth = largeCards ? Math.round(plainWidth * LARGE_CARD_SCALE) : plainWidth
  const row = { count: cards.length, cardWidth, inset, viewport: measured || windowWidth }
  const { step } = handLayout(row)

  const live = cards.filter(({ state }) => state !== 'unavailable')
  // Joined into a string so that the effect compares contents. A new array with the same playable
  // cards leaves the viewer's own scrolling alone.
  const liveIds = live.map(({ id }) => id).join()
  // With nothing playable this is -1, but the effect has returned by then because the joined ids
  // are empty.
  const firstLive = cards.indexOf(live[0])
  const { count } = row
  useEffect(() => {
    if (liveIds === '') return
    const sought = { count, cardWidth, inset, viewport: measured, index: firstLive, offset: offset.current }
    const x = scrollToCard(sought)
    // Null means there is nothing to scroll, and the row stays where it is.
    if (x !== null) scroll.current?.scrollTo({ x, animated: !reduceMotion })
  }, [cardWidth, count, firstLive, inset, liveIds, measured, reduceMotion])

  return (
    <View
      role="group"
      accessibilityLabel={label}
      style={styles.hand}
      onLayout={({ nativeEvent }) => setMeasured(nativeEvent.layout.width)}
    >
      <ScrollView
        ref={scroll}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.x
        }}
        contentContainerStyle={[
          styles.row,
          {
            minWidth: measured,
            minHeight: cardWidth * W7AYDA_CARD_RATIO + SPACE_ABOVE + SPACE_BELOW + 2,
            paddingHorizontal: inset,
          },
        ]}
      >
        {cards.map((card, index) => (
          <HandCard
            key={card.id}
            card={card}
            index={index}
            width={cardWidth}
            overlap={index === 0 ? 0 : cardWidth - step}
            onPress={onPressCard}
          />
        ))}
      </ScrollView>
    </View>
  )
}

/**
 * The negative margin cancels the dock's padding. Centring works with the minimum width set above:
 * a short hand sits in the middle, and a longer one outgrows that width and scrolls.
 */
const styles = StyleSheet.create({
  hand: { marginHorizontal: -DOCK_PADDING },
  row: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingTop: SPACE_ABOVE,
    paddingBottom: SPACE_BELOW,
  },
})
