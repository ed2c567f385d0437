import { css, cubicBezier } from 'react-native-reanimated'

export type Deal = 'rise' | 'drop'

// Keyframes are made once: a browser recalculates the styles of the whole page for each new set.
const rise = {
  animationName: css.keyframes({
    from: { opacity: 0, transform: [{ translateY: 24 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  }),
  animationDuration: 260,
  animationTimingFunction: 'ease-out',
  animationFillMode: 'backwards',
} as const

const drop = {
  animationName: css.keyframes({
    '0%': { opacity: 0, transform: [{ translateY: -80 }, { rotate: '-8deg' }, { scale: 0.82 }] },
    '70%': { opacity: 1, transform: [{ translateY: 5.6 }, { rotate: '1deg' }, { scale: 1.02 }] },
    '100%': { opacity: 1, transform: [{ translateY: 0 }, { rotate: '0deg' }, { scale: 1 }] },
  }),
  animationDuration: 520,
  animationTimingFunction: cubicBezier(0.2, 0.75, 0.25, 1),
  animationFillMode: 'backwards',
} as const

/** The deal animation of a card in the hand, delayed by its position. */
export const dealing = (deal: Deal, position: number) =>
  deal === 'rise' ? { ...rise, animationDelay: 70 * position } : { ...drop, animationDelay: 90 * position }
