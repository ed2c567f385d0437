import type { RamiCard } from '../cards'
import type { RamiMatch } from '../match'
import type { RamiTurnPlan } from '../matchSchema'
import type { RamiJokerChoice } from '../melds'

/** A lay-down or an addition that waits for the player to say where its Joker stands. */
export type RamiPendingJokerChoice = {
  cardIds: string[]
  choices: RamiJokerChoice[]
  /** The meld that the cards join; null when they are to make one. */
  meldId: string | null
}

/** The viewer's turn as it is being laid out. Nobody else knows of it until it is sent as one plan. */
export type RamiDraft = Pick<RamiTurnPlan, 'newMelds' | 'extensions' | 'replacements'> & {
  /** What the draft was made for. On any other hand or table it is void. */
  basis: string
  /** In the order of picking. */
  selectedCardIds: string[]
  /** The lists that grew, so that undo can go back through them. */
  steps: RamiDraftStep[]
  jokerChoice: RamiPendingJokerChoice | null
}
export type RamiDraftStep = 'newMelds' | 'extensions' | 'replacements'

export type RamiDraftContext = {
  match: RamiMatch | null
  /** The seat that the viewer may act for. */
  seatIndex: number | null
}

export const ramiHandFor = ({ match, seatIndex }: RamiDraftContext): RamiCard[] =>
  (seatIndex !== null && match?.hands[seatIndex]) || []

const idsOf = (cards: readonly RamiCard[]) => cards.map(({ id }) => id)

/** Changes with every draw, every turn, and every card that moves; a new score alone leaves a draft in place. */
export function ramiDraftBasis(context: RamiDraftContext): string {
  const { match } = context
  return [
    match?.turnSeat ?? '-',
    match?.turnStep ?? '-',
    idsOf(ramiHandFor(context)).join(),
    match?.melds.map(({ cards, id }) => `${id}:${idsOf(cards).join('/')}`).join('|') ?? '',
  ].join('~')
}

export const emptyRamiDraft = (basis: string): RamiDraft => ({
  basis,
  selectedCardIds: [],
  newMelds: [],
  extensions: [],
  replacements: [],
  steps: [],
  jokerChoice: null,
})

type Ending = Partial<Pick<RamiTurnPlan, 'discardCardId' | 'finish' | 'jokerGifts'>>

export const ramiDraftPlan = (
  { extensions, newMelds, replacements }: RamiDraft,
  { finish = false, ...ending }: Ending = {},
): RamiTurnPlan => ({ replacements, newMelds, extensions, finish, ...ending })
