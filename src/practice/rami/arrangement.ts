import type { RamiTurnPlan } from '@/games/rami/matchSchema'
import { evaluateRamiTurnPlan } from '@/games/rami/turnPlan'
import { cardsAt, type BotHand, type Places } from './botHand'
import { findBestMeld, findDisjointMelds, type RamiBotMeld } from './meldSearch'
import { joinShapes, meldValue, readMeld } from './meldShapes'

const totalValue = (melds: readonly RamiBotMeld[]) => melds.reduce((sum, { value }) => sum + value, 0)
const placesOf = (melds: readonly RamiBotMeld[]): Places => melds.reduce((all, { places }) => all | places, 0)
const hasCleanTierce = (melds: readonly RamiBotMeld[]) => melds.some(({ cleanTierce }) => cleanTierce)

/** The melds that the seat would lay without the left-out card; none while they don't reach the floor. */
function plannedMelds(hand: BotHand, leftOut: Places): RamiBotMeld[] {
  const { all, hasOpened, jokers, openingFloor, owesTierce, shapes } = hand
  const among = all & ~leftOut
  const suffices = (melds: RamiBotMeld[]) => hasOpened || totalValue(melds) >= openingFloor

  const tierce = owesTierce && findBestMeld(shapes, among & ~jokers, ({ cleanTierce }) => cleanTierce)
  if (tierce) {
    const around = [tierce, ...findDisjointMelds(shapes, among & ~tierce.places)]
    if (suffices(around)) return around
  }
  const best = findDisjointMelds(shapes, among)
  return suffices(best) ? best : []
}

type LayOffs = { extensions: RamiTurnPlan['extensions']; placed: Places }
const noLayOffs: LayOffs = { extensions: [], placed: 0 }

/** Adds cards to the melds on the table, each to the first that takes it. */
function layOffs(hand: BotHand, among: Places): LayOffs {
  const extensions: RamiTurnPlan['extensions'] = []
  let placed: Places = 0
  hand.match.melds.forEach((_, index) => {
    const extension = extendMeld(hand, index, among & ~placed)
    if (extension.placed === 0) return
    placed |= extension.placed
    extensions.push(extension.plan)
  })
  return { extensions, placed }
}

function extendMeld({ cards, match, shapes, tableShapes }: BotHand, index: number, among: Places) {
  const meld = match.melds[index]
  let lying = meld.cards
  let { jokerAssignments } = meld
  let shape = tableShapes[index]
  const cardIds: string[] = []
  let placed: Places = 0
  // A card that joins may let in another that was passed over, so the hand is gone through again.
  for (let grows = true; grows;) {
    grows = false
    for (let place = 0; place < cards.length; place++) {
      if (((among & ~placed) >> place) % 2 === 0) continue
      const joined = joinShapes(shape, shapes[place])
      if (joined === 0 || meldValue(joined) === 0) continue
      // The Joker on the table keeps its value, which the shape doesn't know.
      const reading = readMeld([...lying, cards[place]], jokerAssignments)
      if (reading?.kind !== meld.kind) continue
      lying = reading.orderedCards
      jokerAssignments = reading.jokerAssignments
      shape = joined
      cardIds.push(cards[place].id)
      placed |= 1 << place
      grows = true
    }
  }
  return { placed, plan: { cardIds, jokerAssignments, meldId: meld.id } }
}

export type RamiBotArrangement = {
  /** The seat has melds but keeps them until one of them is its clean run. */
  holds: boolean
  /** What fits nowhere. */
  left: Places
  /** What the bot means to keep. */
  spoken: Places
}

export function arrangeRamiBotHand(hand: BotHand): RamiBotArrangement {
  const { all, hasOpened, owesTierce } = hand
  const planned = plannedMelds(hand, 0)
  const melded = placesOf(planned)
  const { placed } = hasOpened || planned.length > 0 ? layOffs(hand, all & ~melded) : noLayOffs
  const waitsForTierce = owesTierce && !hasCleanTierce(planned)
  return {
    holds: planned.length > 0 && hasOpened && waitsForTierce,
    left: all & ~melded & ~placed,
    spoken: melded | (waitsForTierce ? 0 : placed),
  }
}

type LayDown = {
  /** At most one card. */
  discard: Places
  /** Only a plan that closes the round will do. */
  goingOut: boolean
  /** Jokers stay in the hand, to be given away. */
  keepJokers?: boolean
}

/** The plan that lays the most melds and that the engine accepts; null when nothing can be laid. */
export function layDownRamiBotHand(hand: BotHand, way: LayDown): RamiTurnPlan | null {
  const { match, owesTierce, seatIndex } = hand
  const planned = plannedMelds(hand, way.discard)
  const laysAll = way.goingOut || !owesTierce || hasCleanTierce(planned)
  for (let count = laysAll ? planned.length : fewestToOpen(hand, planned); count >= 0; count--) {
    const plan = planWith(hand, planned.slice(0, count), way)
    if (plan && evaluateRamiTurnPlan({ match, plan, seatIndex }).ok) return plan
  }
  return null
}

/** The turn that lays these melds and all that the table takes besides. */
function planWith(
  hand: BotHand,
  melds: readonly RamiBotMeld[],
  { discard, goingOut, keepJokers }: LayDown,
): RamiTurnPlan | null {
  const { all, hasOpened, jokers, owesTierce } = hand
  const rest = all & ~discard & ~placesOf(melds)
  const addsToTable = (hasOpened || melds.length > 0) && (goingOut || !owesTierce || hasCleanTierce(melds))
  const { extensions, placed } = addsToTable ? layOffs(hand, keepJokers ? rest & ~jokers : rest) : noLayOffs
  const remaining = rest & ~placed
  const finish = remaining === 0 || (goingOut && discard !== 0 && (remaining & ~jokers) === 0)
  if (goingOut ? !finish : melds.length + extensions.length === 0) return null

  const [thrown] = cardsAt(hand, discard)
  return {
    replacements: [],
    newMelds: melds.map(({ places }) => layMeld(hand, places)),
    extensions,
    finish,
    ...(thrown && { discardCardId: thrown.id }),
  }
}

/** While a seat owes its clean run it opens with no more than it must, and lays nothing once it has opened. */
function fewestToOpen({ hasOpened, openingFloor }: BotHand, planned: readonly RamiBotMeld[]): number {
  if (hasOpened) return 0
  const counts = planned.map((_, index) => index + 1)
  return counts.find(count => totalValue(planned.slice(0, count)) >= openingFloor) ?? planned.length
}

function layMeld(hand: BotHand, places: Places): RamiTurnPlan['newMelds'][number] {
  const reading = readMeld(cardsAt(hand, places))
  if (!reading) throw new Error('The bot took cards for a meld that are none.')
  return { cardIds: reading.orderedCards.map(({ id }) => id), jokerAssignments: reading.jokerAssignments }
}
