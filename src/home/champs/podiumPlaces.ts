import { FELT_GOLD } from '@/ui/felt/feltColors'

/** `lift` is how much higher than the others a place's step is. */
export const PODIUM_PLACES = {
  1: { ink: FELT_GOLD, portrait: 78, lift: 22, ordinal: 'First' },
  2: { ink: '#efe6d2', portrait: 58, lift: 0, ordinal: 'Second' },
  3: { ink: '#e39a6f', portrait: 58, lift: 0, ordinal: 'Third' },
} as const

/** What the ring and its gap add to a portrait's diameter. */
export const RING_ROOM = 12
