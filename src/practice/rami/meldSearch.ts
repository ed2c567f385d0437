import type { Places } from './botHand'
import { isCleanRun, joinShapes, meldValue, type Shape } from './meldShapes'

export type RamiBotMeld = { places: Places; value: number; cleanTierce: boolean }

/** The meld worth most among some cards of a hand, each grown as far as it goes from its first three cards. */
export function findBestMeld(
  shapes: readonly Shape[],
  among: Places,
  counts: (meld: RamiBotMeld) => boolean = () => true,
): RamiBotMeld | null {
  const places = shapes.flatMap((_, place) => ((among >> place) & 1 ? place : []))
  const count = places.length
  let best: RamiBotMeld | null = null
  for (let i = 0; i < count - 2; i++) {
    for (let j = i + 1; j < count - 1; j++) {
      const pair = joinShapes(shapes[places[i]], shapes[places[j]])
      if (pair === 0) continue
      for (let k = j + 1; k < count; k++) {
        const triple = joinShapes(pair, shapes[places[k]])
        if (triple === 0 || meldValue(triple) === 0) continue
        const seed = (1 << places[i]) | (1 << places[j]) | (1 << places[k])
        const meld = growMeld(shapes, places, triple, seed)
        if (meld.value > (best?.value ?? 0) && counts(meld)) best = meld
      }
    }
  }
  return best
}

/**
 * Melds that share no card, the best first. Each is sought anew among what the others leave: three kings are a
 * set even where the fourth one went into a run.
 */
export function findDisjointMelds(shapes: readonly Shape[], among: Places): RamiBotMeld[] {
  const melds: RamiBotMeld[] = []
  let left = among
  for (let best = findBestMeld(shapes, left); best; best = findBestMeld(shapes, left)) {
    melds.push(best)
    left &= ~best.places
  }
  return melds
}

function growMeld(
  shapes: readonly Shape[],
  among: readonly number[],
  seed: Shape,
  taken: Places,
): RamiBotMeld {
  let shape = seed
  let places = taken
  for (const place of among) {
    const joined = joinShapes(shape, shapes[place])
    if (joined === 0 || meldValue(joined) === 0) continue
    shape = joined
    places |= 1 << place
  }
  return { places, value: meldValue(shape), cleanTierce: isCleanRun(shape) }
}

/** Whether a card makes a meld with two of the hand. Any longer meld holds such a three. */
export const completesMeld = (shapes: readonly Shape[], card: Shape): boolean =>
  shapes.some((first, place) => {
    const pair = joinShapes(card, first)
    if (pair === 0) return false
    for (let other = place + 1; other < shapes.length; other++) {
      const triple = joinShapes(pair, shapes[other])
      if (triple !== 0 && meldValue(triple) > 0) return true
    }
    return false
  })
