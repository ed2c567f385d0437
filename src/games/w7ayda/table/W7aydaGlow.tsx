/*
 * Draws a ring just outside a card's edge, pulsing through the shared card glow or, with reduced
 * motion, as a plain view of the same style.
 */
import { StyleSheet, View } from 'react-native'
import { CardGlow } from '@/table/cards/CardGlow'
import { useTheme } from '@/ui/theme/theme'

export const W7AYDA_GLOW = '#f4c768'

/**
 * Both the outset and the addition to the corner radius, so the ring's curve stays parallel to the
 * card's: a corner of 6 gets a ring of 10.
 */
const REACH = 4

type Props = {
  /** Of the card's corners. */
  radius: number
  dashed?: boolean
}

/** The ring around a card that can be played now. */
export function W7aydaGlow({ radius, dashed = false }: Props) {
  const { reduceMotion } = useTheme()
  const ring = [styles.ring, { borderRadius: radius + REACH }, dashed && styles.dashed]
  return reduceMotion ? <View style={ring} /> : <CardGlow faintest={0.45} style={ring} />
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    inset: -REACH,
    pointerEvents: 'none',
    borderWidth: 2,
    borderColor: W7AYDA_GLOW,
    boxShadow: '0px 0px 12px rgba(244, 199, 104, 0.8)',
  },
  dashed: { borderStyle: 'dashed' },
})
