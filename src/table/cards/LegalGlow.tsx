import { StyleSheet } from 'react-native'
import { CardGlow } from './CardGlow'

/** The gold ring around a legal card, whose corners have this radius. */
export const LegalGlow = ({ radius }: { radius: number }) => (
  <CardGlow faintest={0.35} style={[styles.ring, { borderRadius: radius + 4 }]} />
)

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    inset: -4,
    pointerEvents: 'none',
    borderWidth: 2,
    borderColor: '#e4b45e',
    boxShadow: '0px 0px 14px rgba(228, 180, 94, 0.75)',
  },
})
