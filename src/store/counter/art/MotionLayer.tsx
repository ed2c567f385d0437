import type { ReactNode } from 'react'
import { Layer } from '@/reactions/art/Layer'
import { STORE_MOTIONS, type StoreMotionKind } from './motions'

const SLOT_MS = 1100

/** Offsets the animation, so that parts of one kind don't move in step. */
export type Slot = 0 | 1 | 2

type Props = {
  kind: StoreMotionKind
  slot?: Slot
  /** The point that the part turns and grows about. */
  origin?: readonly [number, number]
  /** Overrides its kind's opacity while the animation is off. */
  rest?: number
  children: ReactNode
}

export function MotionLayer({ kind, slot = 0, origin, rest, children }: Props) {
  const motion = STORE_MOTIONS[kind]
  return (
    <Layer
      motion={motion.recipe}
      delay={-slot * SLOT_MS}
      box={origin && [...origin, 0, 0]}
      restOpacity={rest ?? motion.rest}
    >
      {children}
    </Layer>
  )
}
