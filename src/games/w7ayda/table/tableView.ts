/*
 * Gathers everything the table shows into one plain object, computed afresh from the snapshot, the
 * room and a few flags of the screen. The viewer's seat is found first, and nearly all else hangs
 * on it: which cards can be played, who counts as an opponent, what the coach says. Guidance,
 * prompt, choice, cue and result come from their own builders; the stock, the cards of the hand
 * and the clock are made here. Nothing is kept between calls.
 */
import { displayTurnExpiry } from '@/games/turnExpiry'
import { showsAsBot } from '@/model/playedSeats'
import type { RoomSummary } from '@/model/roomSummary'
import { dealKeyOf } from '../../dealKey'
import { W7AYDA_WINDOW_SECONDS } from '../callWindow'
import type { UnoCard, UnoColor } from '../cards'
import type { UnoPlayerSnapshot } from '../playerSnapshot'
import { W7AYDA_COLOR_NAMES, w7aydaCardName } from './art/cardNames'
import { classifyW7aydaCard, visibleW7aydaHand, type W7aydaCardState, w7aydaCanCall } from './cardState'
import { buildW7aydaChoice, type W7aydaChoice, type W7aydaChoiceView } from './choiceView'
import { w7aydaCopy as copy } from './copy/unoCopy'
import { w7aydaCue, type W7aydaCueView } from './cue'
import { getW7aydaGuidance, type W7aydaGuidance, w7aydaGuidanceText } from './guidance'
import { buildW7aydaPrompt, type W7aydaPromptView } from './promptView'
import { buildW7aydaResult, type W7aydaResultView } from './resultView'
import { w7aydaSeatsAround, type W7aydaSeatView, w7aydaSeatView } from './seatView'

export type W7aydaHandCardView = {
  id: string
  card: UnoCard
  state: W7aydaCardState
  label: string
  hint: string
  marker: string | null
}

/** All that the w7ayda table shows. */
export type W7aydaTableView = {
  status: UnoPlayerSnapshot['status']
  subtitle: string
  roundLabel: string
  targetLabel: string
  /** Round and score in a few letters, where there is no room for badges. */
  standing: string
  notice: string | null
  dismissLabel: string
  activeColor: { color: UnoColor; label: string; accessibilityLabel: string }
  direction: { value: 1 | -1; label: string; accessibilityLabel: string }
  discard: {
    card: UnoCard | null
    /** The last few under it, the lowest first. */
    covered: UnoCard[]
    /** Whose card it is; null for the one that opened the round. */
    playedBy: number | null
    accessibilityLabel: string
  }
  stock: {
    enabled: boolean
    pendingDraw: number
    pileLabel: string
    buttonLabel: string
    accessibilityLabel: string
  }
  /** The viewer's seat; null for somebody without one. */
  local: W7aydaSeatView | null
  opponents: W7aydaSeatView[]
  /**
   * The seat is the one whose turn it is, also while a call window is open.
   */
  timer: { durationSeconds: number; expiresAt: string; seatIndex: number } | null
  cue: W7aydaCueView | null
  coach: { kind: W7aydaGuidance['kind']; text: string; alert: boolean } | null
  prompt: W7aydaPromptView | null
  canPass: boolean
  passLabel: string
  /**
   * Armed is shown only while a call is possible, so it can be false although the caller passed
   * true.
   */
  call: { armed: boolean; enabled: boolean; label: string }
  dealKey: string
  hand: W7aydaHandCardView[]
  handLabel: string
  choice: W7aydaChoiceView | null
  result: W7aydaResultView | null
}

type Table = {
  /** The viewer calls W7ayda with their next card. */
  armed: boolean
  /** The viewer can't move now: a move is on its way, or a bot holds their seat. */
  busy: boolean
  /** The round has just been won; its result waits for the cheer. */
  celebrating: boolean
  choice: W7aydaChoice | null
  localUserId: string
  notice: string | null
  room: Pick<RoomSummary, 'seats'>
  snapshot: UnoPlayerSnapshot
  subtitle: string
}

/**
 * For a pile of six the slice runs from -4 to -1 and gives the third, fourth and fifth card. The
 * top one is left out, as it is shown by itself.
 */
const COVERED_SHOWN = 3

export function buildW7aydaTableView(table: Table): W7aydaTableView {
  const { armed, busy, celebrating, choice, localUserId, notice, room, snapshot } = table
  const { activeColor, direction, discardPile, lastAction, roundNumber, rules, scores, turnStep } = snapshot
  const players = room.seats
  // Seat 0 is a real seat, so a viewer without one is null, and the checks below compare with null
  // instead of testing for truth.
  const seat = players.find(({ userId }) => userId === localUserId)?.seatIndex ?? null
  const playing = snapshot.status === 'playing'
  // Governs drawing and passing, which need the turn. Jumping in and catching happen out of turn
  // and are decided by the guidance, the card states and the prompt.
  const canMove = playing && seat !== null && seat === snapshot.turnSeat && !busy

  const viewOf = (seatIndexes: readonly number[]) =>
    seatIndexes.flatMap(seatIndex => {
      // A seat of the snapshot that has no player in the room is dropped rather than shown empty.
      const taken = players.find(player => player.seatIndex === seatIndex)
      return taken ? [w7aydaSeatView(taken, snapshot, seat)] : []
    })
  // Two orders of the same people: this one follows the snapshot and serves the result and the
  // viewer's own seat, the next one goes around the table from the viewer.
  const seats = viewOf(snapshot.seats)
  const opponents = viewOf(w7aydaSeatsAround(snapshot.seats, seat))
  // Someone without a seat gets no advice, and no prompt either.
  const guidance = playing && seat !== null ? getW7aydaGuidance(snapshot, seat, busy) : null
  const callEnabled = w7aydaCanCall({ busy, seat, snapshot })
  // The wish to call may outlast the chance to make it, for instance while a move is on its way.
  const callArmed = armed && callEnabled
  const top = discardPile.at(-1) ?? null
  const hand = visibleW7aydaHand(snapshot, seat)
  const colorName = W7AYDA_COLOR_NAMES[activeColor]
  const directionName = direction === 1 ? copy.clockwise : copy.reverse
  const roundLabel = `${copy.round} ${roundNumber}`
  // Null when a single round decides the match, which makes the labels below say so instead of
  // giving a score. A watcher, or a seat without a score, reads as 0, such as 0/250.
  const score = rules.target === 'round' ? null : `${(seat !== null && scores[seat]) || 0}/${rules.target}`

  // The state of a card is worked out only for cards in the visible hand, so a null seat must come
  // with an empty hand for the assertion on the seat to hold. The discard pile names a player only
  // when the last action was a play.
  return {
    status: snapshot.status,
    subtitle: table.subtitle,
    roundLabel,
    targetLabel: score ? `${copy.target} ${score}` : copy.oneHand,
    standing: `${roundLabel} · ${score ?? copy.oneHand}`,
    notice,
    dismissLabel: copy.dismiss,
    activeColor: {
      color: activeColor,
      label: colorName,
      accessibilityLabel: `${copy.activeColor}: ${colorName}`,
    },
    direction: {
      value: direction,
      label: directionName,
      accessibilityLabel: `${copy.direction}: ${directionName}`,
    },
    discard: {
      card: top,
      covered: discardPile.slice(-1 - COVERED_SHOWN, -1),
      playedBy: lastAction?.kind === 'play' ? lastAction.actorSeat : null,
      accessibilityLabel: top ? `Discard pile: ${w7aydaCardName(top)}` : 'Discard pile',
    },
    stock: stockView(snapshot, canMove && turnStep === 'act'),
    local: seats.find(({ isLocal }) => isLocal) ?? null,
    opponents,
    timer: turnTimer(snapshot, room),
    cue: lastAction && w7aydaCue(lastAction, discardPile, players),
    coach: guidance && {
      kind: guidance.kind,
      text: w7aydaGuidanceText(guidance, players),
      alert: guidance.kind === 'catch' || guidance.kind === 'penalty',
    },
    prompt: seat === null ? null : buildW7aydaPrompt({ busy, players, seat, snapshot }),
    canPass: canMove && turnStep === 'play_drawn_optional',
    passLabel: copy.pass,
    call: { armed: callArmed, enabled: callEnabled, label: callArmed ? copy.called : copy.call },
    dealKey: dealKeyOf(snapshot),
    hand: hand.map(card => handCard(card, classifyW7aydaCard(snapshot, card, seat!))),
    handLabel: `Your cards: ${hand.length} ${hand.length === 1 ? 'card' : 'cards'}`,
    choice: buildW7aydaChoice({ choice, opponents, seat, snapshot }),
    result: celebrating ? null : buildW7aydaResult({ seats, snapshot }),
  }
}

/**
 * Whether drawing is allowed is decided by the caller; the texts follow the debt alone. With 4
 * cards owed the pile reads +4, and it does so for players who cannot draw now as well.
 */
function stockView(
  { drawCount, pendingDraw }: UnoPlayerSnapshot,
  enabled: boolean,
): W7aydaTableView['stock'] {
  const pending = pendingDraw > 0
  return {
    enabled,
    pendingDraw,
    pileLabel: pending ? `+${pendingDraw}` : copy.draw,
    buttonLabel: pending ? `${copy.draw} +${pendingDraw}` : copy.draw,
    accessibilityLabel: `Draw ${pending ? `${pendingDraw} cards` : 'a card'}. ${drawCount} left in the stock.`,
  }
}

/**
 * Keyed by every card state, so a new state does not compile until it has a hint.
 */
const hints: Record<W7aydaCardState, string> = {
  unavailable: 'Cannot be played right now.',
  playable: 'Plays this card.',
  stack: 'Stacks this penalty onto the next player.',
  jump: 'Jumps in out of turn with this card.',
  required: 'Plays the card you just drew.',
}

/**
 * The label of a jump starts with the words for jumping in, since such a card is played out of
 * turn. Only the card just drawn carries a marker.
 */
function handCard(card: UnoCard, state: W7aydaCardState): W7aydaHandCardView {
  const name = w7aydaCardName(card)
  return {
    id: card.id,
    card,
    state,
    label: state === 'jump' ? `${copy.jumpIn}: ${name}` : name,
    hint: hints[state],
    marker: state === 'required' ? copy.required : null,
  }
}

/** How long a bot that took over a seat seems to have at a table without a timer. */
const BOT_SECONDS = 20

/**
 * Gives the clock beside the active seat, or null when none should run.
 */
function turnTimer(snapshot: UnoPlayerSnapshot, room: Table['room']): W7aydaTableView['timer'] {
  const { rules, status, turnExpiresAt, turnSeat: seatIndex, turnStep, unoWindow, updatedAt } = snapshot
  if (status !== 'playing') return null
  // Must come before the look at the turn length: a call window has its own duration and is timed
  // even at a table where turns are not.
  if (turnStep === 'w7ayda_window' && unoWindow) {
    return turnExpiresAt
      ? { durationSeconds: W7AYDA_WINDOW_SECONDS, expiresAt: turnExpiresAt, seatIndex }
      : null
  }
  const { turnSeconds } = rules
  const seat = room.seats.find(taken => taken.seatIndex === seatIndex)
  // The seat and the time of the last update go in too, as the expiry shown can depend on more
  // than the one stored.
  const expiresAt = displayTurnExpiry({
    seat,
    durationSeconds: turnSeconds,
    expiresAt: turnExpiresAt,
    updatedAt,
  })
  // At a table without a timer an expiry alone is not enough; the seat must also show as a bot.
  if (!expiresAt || (turnSeconds === 0 && !(seat && showsAsBot(seat)))) return null
  // A turn length of 0 falls back to the bot's 20 seconds, while any other length is used as it
  // is.
  return { durationSeconds: turnSeconds || BOT_SECONDS, expiresAt, seatIndex }
}
