import { css, cubicBezier } from 'react-native-reanimated'

// These are CSS animations, with keyframes made once: while the table fills, no script runs for them.

const endless = { animationIterationCount: 'infinite', animationTimingFunction: 'linear' } as const
const turning = css.keyframes({
  from: { transform: [{ rotate: '0deg' }] },
  to: { transform: [{ rotate: '360deg' }] },
})

/** One turn of the radar. Its blips keep the same time, and so light up right behind the beam. */
const SWEEP_MS = 2_600

export const sweeping = { ...endless, animationName: turning, animationDuration: SWEEP_MS }
export const rimTurning = { ...endless, animationName: turning, animationDuration: 9_000 }

const blip = {
  ...endless,
  animationName: css.keyframes({
    '0%': { opacity: 0, transform: [{ scale: 0.4 }] },
    '12%': { opacity: 1, transform: [{ scale: 1.25 }] },
    '45%': { opacity: 0.55, transform: [{ scale: 1 }] },
    '70%': { opacity: 0 },
    '100%': { opacity: 0, transform: [{ scale: 0.4 }] },
  }),
  animationDuration: SWEEP_MS,
  animationTimingFunction: 'ease-out',
} as const
export const blinking = (delay: number) => ({ ...blip, animationDelay: delay })

/** Swells fast, then slowly, and has faded before half of its time is over. */
const sonar = {
  ...endless,
  animationName: css.keyframes({
    '0%': { opacity: 0.75, transform: [{ scale: 0.55 }] },
    '45%': { opacity: 0, transform: [{ scale: 1.5 }] },
    '100%': { opacity: 0, transform: [{ scale: 1.5 }] },
  }),
  animationDuration: 2_400,
  animationTimingFunction: cubicBezier(0, 0, 0.23, 0.64),
} as const
export const swelling = (delay: number) => ({ ...sonar, animationDelay: delay })

const thought = {
  ...endless,
  animationName: css.keyframes({
    '0%': { opacity: 0.3, transform: [{ translateY: 0 }] },
    '40%': { opacity: 1, transform: [{ translateY: -3 }] },
    '80%': { opacity: 0.3, transform: [{ translateY: 0 }] },
    '100%': { opacity: 0.3, transform: [{ translateY: 0 }] },
  }),
  animationDuration: 1_200,
  animationTimingFunction: 'ease-in-out',
} as const
export const thinking = (delay: number) => ({ ...thought, animationDelay: delay })

const REEL_MS = 4_200
const REEL_STAGGER_MS = 1_300

/** The reel's last face is its first one again, so that its jump back can't be seen. */
const reel = {
  ...endless,
  animationName: css.keyframes({
    from: { transform: [{ translateY: '0%' }] },
    to: { transform: [{ translateY: `${(-6 / 7) * 100}%` }] },
  }),
  animationDuration: REEL_MS,
  animationTimingFunction: cubicBezier(0.45, 0.05, 0.55, 0.95),
} as const

/** Chairs side by side are out of step. */
export const spinning = (chair: number) => ({
  ...reel,
  animationDelay: -((chair * REEL_STAGGER_MS) % REEL_MS),
})

/** A player pops into the chair, a little too far at first. */
export const arriving = {
  animationName: css.keyframes({
    '0%': { opacity: 0, transform: [{ translateY: 10 }, { scale: 0.6 }] },
    '60%': { opacity: 1, transform: [{ translateY: -3 }, { scale: 1.08 }] },
    '100%': { opacity: 1, transform: [{ translateY: 0 }, { scale: 1 }] },
  }),
  animationDuration: 520,
  animationTimingFunction: cubicBezier(0.2, 0.9, 0.3, 1.2),
  animationFillMode: 'backwards',
} as const

export const bursting = {
  animationName: css.keyframes({
    from: { opacity: 0.9, transform: [{ scale: 1 }] },
    to: { opacity: 0, transform: [{ scale: 1.7 }] },
  }),
  animationDelay: 180,
  animationDuration: 700,
  animationTimingFunction: 'ease-out',
  animationFillMode: 'both',
} as const

export const hinting = {
  animationName: css.keyframes({
    from: { opacity: 0, transform: [{ translateY: 6 }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  }),
  animationDuration: 420,
  animationTimingFunction: 'ease-out',
  animationFillMode: 'backwards',
} as const
