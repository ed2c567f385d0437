import type { ReactNode } from 'react'
import { Layer } from '@/reactions/art/Layer'
import { STORE_MOTIONS, type StoreMotionKind } from './motions'

const SLOT_MS = 1100

/** Like parts take different slots, and so are at different points of their way from the first frame on. */
export type Slot = 0 | 1 | 2

type Props = {
  kind: StoreMotionKind
  slot?: Slot
  /** The point that the part turns and grows about. */
  origin?: readonly [number, number]
  /** Its opacity in the still picture, where that of its kind won't do. */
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
