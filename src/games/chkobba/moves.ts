/*
 * Plays one card for a seat and returns the whole next match, or a refusal with a text for the
 * player. A request is checked first and turned into a legal play that holds the card objects
 * themselves. That play becomes a capture or a drop, and then the turn passes, which may also deal
 * new cards or close the round. Each stage spreads the match into a new object instead of writing
 * to the one it received. A turn that ran out gets a random play, which still has to be applied
 * like any other.
 */
import type { GameRoom } from '@/model/gameRoom'
import { teamForSeat, type Team } from '@/model/teams'
import { accepted, refused } from '../stepResult'
import { nextTurnExpiry } from '../turnExpiry'
import { analyzeCapture, validateCaptureSelection } from './captures'
import { EL7AYA_CARD_ID, type ChkobbaCard } from './cards'
import { allHandsEmpty, dealHands } from './deal'
import { isAwaitingOpeningDecision, type ChkobbaMatch, type ChkobbaStepResult } from './match'
import type { ChkobbaMove, ChkobbaPointEvent, ChkobbaScores } from './matchSchema'
import { readChkobbaRules } from './rules'
import { finishRound, type ChkobbaPointAward } from './scoring'
import { getNextSeat, getPlayableSeatIndices } from './seats'
import { presentationAfterMove } from './tableSlots'

/** A card of the hand and the table cards that it takes; none for a drop. */
export type ChkobbaPlay = { cardId: string; captureIds: string[] }

/**
 * `timedOut` only adds 'timeout' to the recorded events; the play is checked like any other.
 */
type MoveStep = ChkobbaPlay & {
  match: ChkobbaMatch
  room: GameRoom
  seatIndex: number
  now: string
  timedOut?: boolean
}

/**
 * Keyed by the codes of validateCaptureSelection, so a new code there needs a text here.
 */
const selectionRefusals = {
  matching_rank_priority: 'A matching rank is on the table and must be captured first.',
  capture_required: 'A capture is available and must be taken.',
  invalid_capture: 'Selected table cards must add up to the played card.',
}

export function applyChkobbaMove(step: MoveStep): ChkobbaStepResult {
  const { match, room, seatIndex } = step
  const table = getPlayableSeatIndices(room)
  // `table` is the seat lookup, not the cards on the table; its own refusal is passed on
  // unchanged.
  if (!table.ok) return table
  if (match.status !== 'playing') return refused('This round is not accepting moves.')
  // The status is already 'playing' during the opening decision, so the check above doesn't cover
  // it.
  if (isAwaitingOpeningDecision(match)) return refused('Decide on your opening card first.')
  if (match.turnSeat !== seatIndex) return refused('Wait for your turn.')
  const card = match.hands[seatIndex]?.find(held => held.id === step.cardId)
  if (!card) return refused('That card is not in your hand.')
  // A repeated id would otherwise put the same card into the pile twice and upset the count that
  // detects a sweep.
  const captureIds = [...new Set(step.captureIds)]
  // An id that isn't on the table adds nothing, so a shorter list than asked for means that a card
  // is gone.
  const taken = captureIds.flatMap(id => match.tableCards.find(lying => lying.id === id) ?? [])
  if (taken.length < captureIds.length) return refused('One selected table card is no longer there.')
  const selection = validateCaptureSelection(card, match.tableCards, captureIds)
  if (!selection.ok) return refused(selectionRefusals[selection.code])

  const play: LegalPlay = { ...step, card, taken, seats: table.seats }
  return accepted(passTurn(taken.length > 0 ? capture(play) : drop(play), play))
}

type LegalPlay = Omit<MoveStep, keyof ChkobbaPlay> & {
  card: ChkobbaCard
  taken: ChkobbaCard[]
  seats: number[]
}

/**
 * Here the move is known to exist, so that a deal or the round's end can add its events to it.
 */
type PlayedMatch = ChkobbaMatch & { lastMove: ChkobbaMove }

function drop(play: LegalPlay): PlayedMatch {
  const { card, match } = play
  return {
    ...match,
    hands: handsWithout(play),
    tableCards: [...match.tableCards, card],
    lastMove: describeMove(play, 'drop'),
    stats: { ...match.stats, presentation: layoutAfter(play, false) },
  }
}

function capture(play: LegalPlay): PlayedMatch {
  const { card, match, room, seatIndex, seats, taken } = play
  const team = teamForSeat(seatIndex)
  const hands = handsWithout(play)
  // The played card comes first, then what it took; the pile and the sweep's point event both keep
  // this order.
  const won = [card, ...taken]
  const wonIds = won.map(({ id }) => id)

  // Whoever captured last takes the leftovers anyway, so the round's very last card earns no sweep.
  const isLastPlay = match.deck.length === 0 && allHandsEmpty(hands, seats)
  // `taken` holds distinct table cards and is never empty here, so equal lengths mean that the
  // table was cleared.
  const isChkobba = taken.length === match.tableCards.length && !isLastPlay && readChkobbaRules(room).chkobba
  const sweep: ChkobbaPointAward = { kind: 'chkobba', team, scorerSeat: seatIndex, cardIds: wonIds }

  return {
    ...match,
    hands,
    tableCards: match.tableCards.filter(lying => !taken.includes(lying)),
    captured: { ...match.captured, [team]: [...match.captured[team], ...won] },
    lastCaptureTeam: team,
    lastMove: describeMove(play, 'capture', isChkobba),
    scores: isChkobba ? plusOne(match.scores, team) : match.scores,
    pointEvents: isChkobba ? [...match.pointEvents, ...pointEvents([sweep], play)] : match.pointEvents,
    stats: {
      ...match.stats,
      chkobba: isChkobba ? plusOne(match.stats.chkobba, team) : match.stats.chkobba,
      el7ayaScorerSeat: wonIds.includes(EL7AYA_CARD_ID) ? seatIndex : match.stats.el7ayaScorerSeat,
      lastCaptureTeam: team,
      presentation: layoutAfter(play, isChkobba),
    },
  }
}

/**
 * Compares objects, not ids: `card` was found in this same hand. A seat that plays its last card
 * keeps an empty list.
 */
const handsWithout = ({ card, match, seatIndex }: LegalPlay) => ({
  ...match.hands,
  [seatIndex]: match.hands[seatIndex].filter(held => held !== card),
})

const plusOne = (scores: ChkobbaScores, team: Team): ChkobbaScores => ({
  ...scores,
  [team]: scores[team] + 1,
})

const describeMove = (
  { card, now, seatIndex, taken, timedOut }: LegalPlay,
  kind: 'capture' | 'drop',
  isChkobba = false,
): ChkobbaMove => ({
  kind,
  events: [kind, ...(isChkobba ? ['chkobba' as const] : []), ...(timedOut ? ['timeout' as const] : [])],
  cardId: card.id,
  captureIds: taken.map(({ id }) => id),
  seatIndex,
  team: teamForSeat(seatIndex),
  timestamp: now,
})

/** A card is played once a round, so its name, the round and the time make an id that never comes back. */
const pointEvents = (awards: ChkobbaPointAward[], { card, match, now }: LegalPlay): ChkobbaPointEvent[] =>
  awards.map((award, index) => ({
    ...award,
    id: `${match.roundNumber}-${card.id}-${now}:${index}`,
    timestamp: now,
  }))

const layoutAfter = ({ card, match, seatIndex, taken }: LegalPlay, isChkobba: boolean) =>
  presentationAfterMove({
    presentation: match.stats.presentation,
    seatIndex,
    playedCardId: card.id,
    captureIds: taken.map(({ id }) => id),
    isChkobba,
  })

/** The next seat plays; with all hands empty it is dealt new cards first, or the round is over. */
function passTurn(played: PlayedMatch, play: LegalPlay): ChkobbaMatch {
  // The turn moves on before the hands are checked, so after a new deal the next seat plays first,
  // while closeRound clears the seat and the expiry again.
  const match = {
    ...played,
    turnSeat: getNextSeat(play.seatIndex, play.seats),
    turnExpiresAt: nextTurnExpiry(play.now, played.turnDurationSeconds),
    updatedAt: play.now,
  }
  if (!allHandsEmpty(match.hands, play.seats)) return match
  return match.deck.length > 0 ? dealAgain(match, play.seats) : closeRound(match, play)
}

function dealAgain(match: PlayedMatch, seats: number[]): ChkobbaMatch {
  const dealt = dealHands(match.deck, seats, match.hands)
  // Two seats and six cards left use up the deck, which makes this the last deal; the next time
  // all hands are empty, the round closes.
  const events: ChkobbaMove['events'] = dealt.deck.length === 0 ? ['deal', 'last_deal'] : ['deal']
  return { ...match, ...dealt, lastMove: withEvents(match.lastMove, 'deal', events) }
}

function closeRound(match: PlayedMatch, play: LegalPlay): ChkobbaMatch {
  // The awards are taken out because they still need an id and a time before they can join the
  // point events.
  const { pointAwards, winnerTeam, ...counted } = finishRound({
    ...match,
    bonuses: readChkobbaRules(play.room),
  })
  // The fields after `counted` win over it, so the table ends up empty whatever finishRound
  // returned. Numbering the point ids from 0 again can't clash with a sweep of the same card,
  // since the round's last play never earns one.
  return {
    ...match,
    ...counted,
    status: winnerTeam ? 'finished' : 'round_complete',
    tableCards: [],
    lastMove: withEvents(match.lastMove, 'round_end', ['round_end']),
    pointEvents: [...match.pointEvents, ...pointEvents(pointAwards, play)],
    turnSeat: null,
    turnExpiresAt: null,
    winnerTeam,
  }
}

/**
 * `kind` becomes the latest happening, while the events keep the capture or drop, and a timeout,
 * ahead of what followed.
 */
const withEvents = (
  move: ChkobbaMove,
  kind: ChkobbaMove['kind'],
  events: ChkobbaMove['events'],
): ChkobbaMove => ({ ...move, kind, events: [...move.events, ...events] })

/** A legal play for a turn that ran out: any card, and any capture that it can make. */
export function chooseRandomTimedMove(match: ChkobbaMatch, random: () => number): ChkobbaPlay | null {
  // No seat to move, or a seat without cards, gives null instead of a play.
  const hand = match.turnSeat === null ? [] : (match.hands[match.turnSeat] ?? [])
  if (hand.length === 0) return null
  const card = hand[Math.floor(random() * hand.length)]
  const captureIds: string[] = []
  // Ends because each pass adds a card not yet chosen. Only cards that can still lead to a capture
  // are offered, so no pick reaches a dead end: a king on 3h 7c 5s 5c that starts with 3h can only
  // go on with 7c. If nothing is offered at the start, the empty list is a legal drop.
  for (;;) {
    const { complete, selectableIds } = analyzeCapture(card, match.tableCards, captureIds)
    if (complete || selectableIds.size === 0) return { cardId: card.id, captureIds }
    // `random` must stay below 1, or the index would run past the end.
    captureIds.push([...selectableIds][Math.floor(random() * selectableIds.size)])
  }
}
