/*
 * Checks that a small phone shows all that a turn needs, for one table of each of four games. The
 * positions are built when the module loads, as plain match data paired with functions that name
 * what must be in sight. One journey per table then seats real accounts, lays each position on the
 * same served match, loads the page afresh and polls `layoutFaults` until it names nothing. The
 * order matters: the match is laid before the page loads, and `first` runs on the loaded page
 * before anything is measured.
 */
import type { Locator, Page } from 'playwright-core'
import { expect } from 'vitest'
import * as belote from '@/games/belote/testPosition'
import { createNextChkobbaRound } from '@/games/chkobba/rounds'
import * as chkobba from '@/games/chkobba/testPosition'
import * as rami from '@/games/rami/testPosition'
import { seededRandom } from '@/games/seededRandom'
import * as w7ayda from '@/games/w7ayda/testPosition'
import type { GameKey } from '@/model/games'
import { layoutFaults, type Sights } from './inSight'
import { journey, newPlayer } from './journey'
import { button, openTable, press } from './onlineTable'

/** A phone of 360 × 640 less its system bars. */
const LOW_PHONE = { width: 360, height: 568 }

/**
 * One match to look at. Positions of a table share a room and run in the order of the list.
 */
type Position = {
  why: string
  /** The player sits at seat 0. */
  match: object
  /** What the player does before the table is looked at. */
  first?: (phone: Page) => Promise<unknown>
  /** A sheet lies over the table and its button for reactions. */
  covered?: boolean
  /**
   * A function, because the positions are built before a phone exists to make locators from.
   */
  sights: (phone: Page) => Sights
}

type Table = { game: GameKey; seats: number; rules?: object; positions: Position[] }

/**
 * `exact` counts only for a string; a regular expression needs its own `^` and `$`.
 */
const image = (phone: Page, name: string | RegExp) => phone.getByRole('img', { name, exact: true })
const text = (phone: Page, words: string | RegExp) => phone.getByText(words, { exact: true })
/**
 * Relies on the usernames that `newPlayer` gives, `guest` and a number, followed by a comma in the
 * label.
 */
const plates = (phone: Page) => image(phone, /^guest\d+,/)
/**
 * Asks for the label and the visible text together, such as "A7na 880, Houma 760" showing
 * "880–760". If either differs, nothing matches and the score is reported missing.
 */
const score = (phone: Page, own: number, other: number) =>
  image(phone, `A7na ${own}, Houma ${other}`).filter({ hasText: `${own}–${other}` })

/**
 * All eight cards are hearts and no card laid below is one, so "of hearts" picks out the player's
 * own hand.
 */
const beloteHands = ['h-V h-9 h-A h-10 h-R h-D h-8 h-7']
const callStanding = belote.matchOf(belote.say(belote.dealt({ hands: beloteHands }), '1 90s, 2 100d, 3 110c'))
const lastToPlay = belote.inPlay({
  hands: beloteHands,
  bidder: 1,
  call: 'capot',
  turn: 0,
  laid: 's-A d-7 c-7',
})

const beloteTable: Table = {
  game: 'belote',
  seats: 4,
  positions: [
    {
      why: 'a call stands',
      match: callStanding,
      // Each element that a pattern finds is measured, but the pattern counts as missing only when
      // it finds none at all.
      sights: phone => ({
        controls: [phone.getByRole('radio'), button(phone, /^(Increase call|Bid .*|Pass|Contré|Capot)$/)],
        shown: [plates(phone), button(phone, 'Decrease call'), text(phone, /^(90|100|120)$/)],
        hand: [button(phone, / of hearts$/)],
      }),
    },
    {
      why: 'the trump of a capot is chosen',
      match: callStanding,
      first: phone => press(phone, 'Capot'),
      sights: phone => ({
        controls: [button(phone, /^(Capot.*|Close|Bid .*|Pass|Contré)$/)],
        shown: [plates(phone)],
        hand: [button(phone, / of hearts$/)],
      }),
    },
    {
      why: 'a doubled capot is played',
      match: {
        ...lastToPlay,
        contract: { ...lastToPlay.contract, multiplier: 2 },
        roundNumber: 12,
        scores: { nous: 880, houma: 760 },
      },
      // No controls of its own: the journey still adds the button for reactions, and the cards are
      // tapped as `hand`.
      sights: phone => ({
        controls: [],
        shown: [text(phone, /^Round 12/), image(phone, /^(Contract|Card points)/), score(phone, 880, 760)],
        stacked: [phone.getByLabel(/^guest\d+, \w+ of \w+$/)],
        hand: [button(phone, / of hearts$/)],
      }),
    },
  ],
}

/**
 * The ten cards on the table hold no heart and the player's three are all hearts, so the suit
 * alone tells the two groups of buttons apart.
 */
const tenCards = chkobba.position({
  hands: ['5h Kh 7h', 'As 4s 2s', 'Ac 4c 6c', 'Ad 2d 3d'],
  table: '5d 2c 3s Js Qd 7c 6s 4d Ks Jd',
  scores: { nous: 10, houma: 7 },
  captured: { nous: chkobba.cards('3h 3c'), houma: chkobba.cards('6h 6d') },
})
const scored = chkobba.position({
  hands: ['', '', '', ''],
  table: '',
  status: 'round_complete',
  dealerSeat: 2,
})
/**
 * The game itself deals this round. The fixed seed keeps the cards the same from run to run.
 */
const firstCard = createNextChkobbaRound(scored, chkobba.chkobbaRoom(4), seededRandom(7), chkobba.noon)
// Narrows the result, so that `firstCard.match` can be read below. A refusal stops the file before
// any journey starts.
if (!firstCard.ok) throw new Error(firstCard.message)

const chkobbaTable: Table = {
  game: 'chkobba',
  seats: 4,
  positions: [
    {
      why: 'ten cards lie on the table',
      match: tenCards,
      sights: phone => ({
        controls: [button(phone, / of (clubs|diamonds|spades)$/)],
        shown: [plates(phone), image(phone, /capture pile/), score(phone, 10, 7)],
        hand: [button(phone, / of hearts$/)],
      }),
    },
    {
      why: 'the first card is kept or thrown',
      match: firstCard.match,
      // The deal chose these cards, so the pattern takes any suit.
      sights: phone => ({
        controls: [button(phone, /^(Keep|Throw) it$/)],
        shown: [plates(phone), text(phone, /^Your first card/)],
        hand: [button(phone, / of /)],
      }),
    },
  ],
}

/**
 * Fifteen cards in hand beside six melds. The first meld, 9 to jack of spades, is the one pressed
 * in the second position.
 */
const sixMelds = rami.position({
  hands: ['Kc Kd Ks 10h Jh 2d 4d 8s 3c 5c 6c 9h Ah * 7d', '2h', '9d', '5d'],
  melds: ['9s 10s Js', '3h 4h 5h', 'Qc Qd Qs', '2s 3s 4s 5s 6s', '7c 8c 9c 10c', 'Ac Ad As'],
  openedSeats: [0, 1],
  rules: { tierce: true },
})

/**
 * The hand mixes suits and a joker, so its cards are found through their group and not by name.
 */
const ramiSights = (phone: Page, ...shown: Locator[]): Sights => ({
  controls: [button(phone, /^(Run|Set): /), button(phone, /^Sort the hand/)],
  shown: [plates(phone), button(phone, /^(Stock,|Discard pile|Lay down$|Discard$)/), ...shown],
  hand: [phone.getByRole('group', { name: /in your hand$/ }).getByRole('button')],
})

const ramiTable: Table = {
  game: 'rami',
  seats: 4,
  positions: [
    {
      why: 'six melds lie on the table',
      match: sixMelds,
      sights: phone => ramiSights(phone, text(phone, /^Pick cards/), text(phone, 'Tierce Sans Joker')),
    },
    {
      why: 'a notice speaks of the melds',
      match: sixMelds,
      // No card is selected after a fresh load, so pressing a meld brings up the notice.
      first: phone => press(phone, /^Run: 9 of spades/),
      sights: phone => ramiSights(phone, text(phone, /^Select cards in your hand first/)),
    },
  ],
}

/**
 * Ten hands for ten seats: the player's seven cards, then nine pairs such as "blue-3 green-3". The
 * direction of -1 is what "Counter-clockwise" must show.
 */
const tenSeats = w7ayda.position({
  hands: [
    'baddel red-5 red-skip wild blue-7 gold-2 green-9',
    ...[1, 2, 3, 4, 5, 6, 7, 8, 9].map(number => `blue-${number} green-${number}`),
  ],
  top: 'wild4',
  direction: -1,
  rules: { specialPack: true },
})

const w7aydaSights = (phone: Page, answers: RegExp): Sights => ({
  controls: [button(phone, answers)],
  shown: [
    plates(phone),
    image(phone, /^Discard pile/),
    text(phone, 'Counter-clockwise'),
    button(phone, /left in the stock/),
  ],
  hand: [phone.getByRole('group', { name: /^Your cards/ }).getByRole('button')],
})

const w7aydaTable: Table = {
  game: 'w7ayda',
  seats: 10,
  positions: [
    {
      why: 'a Wild +4 is to be answered',
      match: {
        ...tenSeats,
        turnStep: 'draw4_response',
        pendingDraw: 4,
        pendingDrawKind: 'wild4',
        pendingDrawFour: { actorSeat: 1, challengerSeat: 0, wasLegal: true, previousColor: 'red' },
      },
      // Seat 0 is the challenger of the pending draw, so the two answers belong on this phone.
      sights: phone => w7aydaSights(phone, /^(Challenge|No challenge)$/),
    },
    {
      why: 'a card is played or drawn',
      match: tenSeats,
      sights: phone => w7aydaSights(phone, /^Draw$/),
    },
    {
      why: 'a colour and one of nine players are chosen',
      match: tenSeats,
      // Clicks near the left edge, since the middle of a card in the hand may lie under the next
      // one.
      first: phone => button(phone, 'Baddel').click({ position: { x: 16, y: 40 } }),
      covered: true,
      sights: phone => ({ controls: [phone.getByRole('radio'), button(phone, /^(Random color|Cancel)$/)] }),
    },
  ],
}

const tables = [beloteTable, chkobbaTable, ramiTable, w7aydaTable]

journey.for(tables)(
  'on a low phone all that a turn of $game needs is in sight and takes a tap',
  async ({ game, seats, rules, positions }, { standIn, openPhone }) => {
    // People in all seats, so that no bot moves while the table is looked at.
    const players = Array.from({ length: seats }, () => newPlayer(standIn))
    // As many players as seats, so `openTable` has none left to fill with bots.
    const table = openTable(standIn, { game, players, rules })
    const phone = await openPhone(players[0])
    // `openPhone` gives a taller screen, so the size is set before the first page loads.
    await phone.setViewportSize(LOW_PHONE)

    for (const { why, match, first, covered, sights } of positions) {
      // These two fields come last to win over the position's own, so no turn runs out during the
      // look. `lay` spreads over the match it holds: a field that a position leaves out keeps its
      // value from the one before.
      table.lay({ ...match, turnDurationSeconds: 0, turnExpiresAt: null })
      // Loading again also drops what the last position left open, such as a sheet.
      await phone.goto(table.path)
      await first?.(phone)
      const { controls, ...others } = sights(phone)
      const all = {
        ...others,
        controls: covered ? controls : [...controls, button(phone, 'Reactions and gifts')],
      }
      // Polled, because the page may still be drawing or moving. The locators look afresh each
      // time, and a failure lists the faults under `why`.
      await expect.poll(() => layoutFaults(all), { message: why }).toEqual([])
    }
  },
)
