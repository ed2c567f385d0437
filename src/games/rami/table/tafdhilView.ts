/*
 * Prepares what the table says about Jokers left over at a closing, in the order a round meets
 * them. While the viewer arranges, a hint tells what closing now would do with the Jokers kept.
 * When the gifts are asked for, the panel shows the proposed split among the opponents. Once the
 * round is scored, a line per player and a badge for the round are read from the result alone, not
 * from the draft.
 */
import type { RamiDraft, RamiDraftContext } from '../draft/draft'
import { ramiCloseAllowed } from '../draft/endings'
import { keptRamiJokers, type RamiTafdhilQuestion } from '../draft/jokerGifts'
import type { RamiDraftReading } from '../draft/reading'
import type { RamiMatch } from '../match'
import type { RamiPlayerResult, RamiRoundResult } from '../matchSchema'
import { RAMI_TAFDHIL_JOKER_PENALTY } from '../scoring'
import { jokerGiftCounts, ramiTafdhilOpponents } from '../tafdhil'
import { type RamiCardView, ramiCardView } from './cardView'
import { ramiSeatName, type RamiSeatView } from './seatView'
import { ramiTafdhilCopy } from './texts'

/** The panel in which the closer hands out the Jokers that stay. */
export type RamiTafdhilChoiceView = {
  /** Differs for each question. */
  key: string
  description: string
  /** What a Joker costs whoever gets it. */
  each: number
  /**
   * The Jokers being handed out, in the order of the question.
   */
  jokers: RamiCardView[]
  /** The proposal: Jokers by seat. */
  counts: Record<string, number>
  opponents: RamiSeatView[]
}

type Asked = {
  match: RamiMatch
  question: RamiTafdhilQuestion
  seatIndex: number
  seats: readonly RamiSeatView[]
}

export function buildRamiTafdhilChoiceView({
  match,
  question,
  seatIndex,
  seats,
}: Asked): RamiTafdhilChoiceView {
  // The key joins the basis and the gifts, so another proposal gives another key; two gifts end it
  // as `#0-j-0>1,0-j-1>2`. In `counts`, a seat that is offered nothing has no entry.
  const { basis, gifts, jokers } = question
  const each = RAMI_TAFDHIL_JOKER_PENALTY
  return {
    key: `${basis}#${Object.entries(gifts).map(([id, seat]) => `${id}>${seat}`)}`,
    description: ramiTafdhilCopy.description(jokers.length, each),
    each,
    jokers: jokers.map(joker => ramiCardView(joker)),
    counts: jokerGiftCounts(gifts),
    opponents: ramiTafdhilOpponents(match, seatIndex).flatMap(
      opponent => seats.find(seat => seat.seatIndex === opponent) ?? [],
    ),
  }
}

/** What becomes of the Jokers when the viewer closes now; null when they can't, or keep none. */
export function ramiClosingHint(
  context: RamiDraftContext,
  draft: RamiDraft,
  reading: RamiDraftReading,
  seats: readonly RamiSeatView[],
): string | null {
  const { match, seatIndex } = context
  const count = keptRamiJokers(reading).length
  // The cheap checks come first; whether closing is allowed is asked only when there is a seat and
  // at least one Joker to speak of.
  if (!match || seatIndex === null || count === 0 || !ramiCloseAllowed(context, draft, reading)) return null
  if (!match.rules.tafdhil) return ramiTafdhilCopy.hintDrop(count)
  // A single opponent can only be the receiver, so the hint names that player; with more, it stays
  // general.
  const [first, ...others] = ramiTafdhilOpponents(match, seatIndex)
  return others.length > 0
    ? ramiTafdhilCopy.hintGive(count, RAMI_TAFDHIL_JOKER_PENALTY)
    : ramiTafdhilCopy.hintGiveTo(count, RAMI_TAFDHIL_JOKER_PENALTY, ramiSeatName(seats, first))
}

/** Jokers in a player's result, and whether they cost that player anything. */
export type RamiTafdhilLineView = { costs: boolean; jokers: RamiCardView[]; label: string }

export function ramiTafdhilLine(player: RamiPlayerResult, closed: boolean): RamiTafdhilLineView | null {
  const { jokersDropped, jokersGiven, jokersReceived, tafdhilPenalty } = player
  if (tafdhilPenalty > 0) {
    return {
      costs: true,
      jokers: jokersReceived.map(joker => ramiCardView(joker)),
      label: ramiTafdhilCopy.received(jokersReceived.length, tafdhilPenalty),
    }
  }
  // Given and dropped Jokers share one line: two given and one dropped show three cards and two
  // phrases. Players who did not close and pay no penalty get no line.
  const kept = [...jokersGiven, ...jokersDropped]
  if (!closed || kept.length === 0) return null
  return {
    costs: false,
    jokers: kept.map(joker => ramiCardView(joker)),
    label: [
      jokersGiven.length > 0 && ramiTafdhilCopy.gave(jokersGiven.length),
      jokersDropped.length > 0 && ramiTafdhilCopy.dropped(jokersDropped.length),
    ]
      .filter(Boolean)
      .join(' · '),
  }
}

export function ramiTafdhilBadge({ players }: RamiRoundResult): string | null {
  // Adds up the penalties of all players; a sum of 0 means no badge.
  const points = players.reduce((sum, { tafdhilPenalty }) => sum + tafdhilPenalty, 0)
  return points > 0 ? ramiTafdhilCopy.badge(points) : null
}
