/*
 * Supplies the players, places and hands from which the sample tables are drawn. `sampleSeats`
 * joins the lists by seat index, so the same position in each list belongs to the same player.
 * Cards are written as short text, which `cards` splits and `fanCards` turns into a hand with
 * selection and highlights.
 */
import type { GameKey } from '@/model/games'
import { cardLabel } from '@/table/cards/cardDeck'
import type { FanCard } from '@/table/cards/HandFan'
import type { SeatView } from '@/table/seats/seatView'

export type Place = 'top' | 'left' | 'right' | 'local'
export type SampleSeat = SeatView & { place: Place }

/**
 * Seat 0 is the local player. Only 2, 3 and 4 players have an entry, and `placesAt` throws for
 * another number.
 */
const places: Record<number, Place[]> = {
  2: ['local', 'top'],
  3: ['local', 'right', 'left'],
  4: ['local', 'right', 'top', 'left'],
}

/** Rami keeps the sides free for melds. */
const placesAt = ({ game, players }: Options): Place[] =>
  places[players].map(place => (game === 'rami' && place !== 'local' ? 'top' : place))

const people = [
  { name: 'Yasmine', avatarColor: 'bg-olive', avatarUrl: null },
  { name: 'bro Sami', avatarColor: 'bg-blue', avatarUrl: '/avatars/bots/bot-3.webp' },
  { name: 'محمد علي', avatarColor: 'bg-gold', avatarUrl: null },
  { name: '3am Didoz', avatarColor: 'bg-red', avatarUrl: '/avatars/bots/bot-1.webp' },
]

const longNames = [
  'Yasmine Ben Abdelkader T',
  '🦁🇹🇳 Hamma El Mestiri 🔥',
  'عبد الرحمان بن عبد العزيز',
  'Wwwwwwwwwwwwwwwwwwwwwwww',
]

type Options = { game: GameKey; players: number; turn: number; longNames: boolean }

/**
 * Long names are spread after the person, so they replace the name and keep the avatar. The local
 * seat has a null card count, the others show 3.
 */
export const sampleSeats = (options: Options): SampleSeat[] =>
  placesAt(options).map((place, seatIndex) => ({
    ...people[seatIndex],
    ...(options.longNames && { name: longNames[seatIndex] }),
    seatIndex,
    place,
    isBot: seatIndex === 3,
    isActive: seatIndex === options.turn,
    cardCount: place === 'local' ? null : 3,
  }))

type Card = { rank: string; suit: string }

/** "K-s 7-d" as cards. */
export const cards = (text: string): Card[] =>
  text.split(' ').map(card => {
    // Splitting at the hyphen allows ranks of more than one character: `10-s` gives `10` and `s`.
    const [rank, suit] = card.split('-')
    return { rank, suit }
  })

export const hands: Record<GameKey, string> = {
  chkobba: 'K-s 7-d A-d',
  belote: 'A-s 10-s R-h D-h 9-h V-c 8-c 7-d',
  rami: 'A-h 2-h 3-h 7-s 8-s 9-s 10-s J-d Q-d K-d 5-c 5-h JOKER-j',
  w7ayda: '',
}

/**
 * `chosen` must have the same rank-suit form as the ids, such as `7-d`. On the player's turn each
 * third card is dimmed and the others glow: indexes 0 and 1 glow, 2 is dimmed. Off turn, neither
 * applies.
 */
export const fanCards = (text: string, myTurn: boolean, chosen: string | null): FanCard[] =>
  cards(text).map(({ rank, suit }, index) => ({
    id: `${rank}-${suit}`,
    rank,
    suit,
    label: cardLabel(rank, suit),
    selected: `${rank}-${suit}` === chosen,
    glow: myTurn && index % 3 !== 2,
    dimmed: myTurn && index % 3 === 2,
  }))
