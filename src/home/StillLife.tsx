/*
 * Sets its children between two drawings that are hidden from screen readers and let touches
 * through, so that neither gets in the way of the content.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { MintTeaArt } from '@/table/scene/props/MintTeaArt'
import { cardBack, courtFace } from '@/ui/images/cardPictures'
import { Image } from '@/ui/images/Image'
import { cardStock } from '@/ui/theme/palettes'

/**
 * The turn is also the React key, so two cards must not share an angle.
 */
const hand = [
  { picture: cardBack('chkobba'), turn: -14 },
  { picture: courtFace('chkobba', 'K', 'd'), turn: 12 },
]

/** Decoration around its content: cards at one edge, a glass of tea at the other. */
export function StillLife({ children }: { children: ReactNode }) {
  return (
    <View style={styles.place}>
      <View aria-hidden style={styles.cards}>
        {hand.map(({ picture, turn }) => (
          <View key={turn} style={[styles.card, { transform: [{ rotate: `${turn}deg` }] }]}>
            <Image source={picture} contentFit="cover" cachePolicy="memory" style={styles.picture} />
          </View>
        ))}
      </View>
      <View aria-hidden style={styles.tea}>
        <MintTeaArt size={112} />
      </View>
      {children}
    </View>
  )
}

/**
 * Both cards start from the same spot, and only their rotation spreads them. The pivot of a 48 by
 * 72 card lies 14.4 from its left edge and 79.2 down, just below the card, so turns of -14 and 12
 * degrees open them like a held fan.
 */
const styles = StyleSheet.create({
  place: { minHeight: 124, justifyContent: 'center' },
  cards: { position: 'absolute', left: -22, top: 14, pointerEvents: 'none' },
  card: {
    position: 'absolute',
    width: 48,
    height: 72,
    borderRadius: 6,
    backgroundColor: cardStock.face,
    boxShadow: '0px 4px 10px rgba(10, 5, 2, 0.4)',
    transformOrigin: '30% 110%',
  },
  picture: { flex: 1, borderRadius: 6 },
  tea: { position: 'absolute', right: -48, top: -8, pointerEvents: 'none' },
})
