/*
 * Plays the four card games on a phone, by taps, drags and touches that come faster than the
 * screen is drawn. Nearly all journeys resume a saved practice match whose cards are laid out so
 * that one move has one visible outcome, and whose turn timer is off so that no move is made for
 * the player. The outcome is read from the screen or from the match that the phone stores. The
 * last journey plays online instead, and reads the match from the server.
 */
import { expect } from 'vitest'
import { dealt, inPlay, matchOf, say } from '@/games/belote/testPosition'
import type { ChkobbaMatch } from '@/games/chkobba/match'
import { position as ramiPosition } from '@/games/rami/testPosition'
import { position as w7aydaPosition } from '@/games/w7ayda/testPosition'
import { newPlayer } from '../journey'
import { openTable } from '../onlineTable'
import { journey } from './journey'
import { touch, touchAtOnce } from './played/finger'
import { boxOf, centreOf, holds, overlap } from './played/views/geometry'
import { lineage } from './played/views/view'
import { holdsCards, resuming, untimedChkobba } from './positions'

/**
 * At ten points a card, the three kings give 30 of the 51 points needed to open. The stock is
 * drawn from its end, so the first draw is the queen of hearts: with the 10 and the jack it makes
 * a run for 30 more. The 8 of spades is there to extend the other seat's run.
 */
const ramiBeforeTheDraw = ramiPosition({
  hands: ['Kc Kd Ks 10h Jh 2d 4d 8s 3c', '2h 9d Qs 5c'],
  melds: ['9s 10s Js'],
  stock: '7d Qh',
  discards: '5s',
  openedSeats: [1],
  rules: { firstMeld: 51, turnSeconds: 0 },
  turnStep: 'draw',
  turnDraw: null,
  turnExpiresAt: null,
})

journey('chkobba: a card takes its match, and the bot answers', async ({ startPhone }) => {
  // The 5 can take only the 5 of diamonds. The bot holds nothing but the ace and the 4 of spades,
  // so either name shows its answer.
  const match = untimedChkobba({ hands: ['5h Kc', 'As 4s'], table: '5d Qc Js', deck: 'Kd Kh Ks Jd Jh Qs' })
  const phone = await startPhone(resuming('chkobba', match, 2, { turnSeconds: 0 }))
  await phone.tap('5 of hearts')
  await phone.tap('5 of diamonds')
  await phone.seesNo('5 of diamonds')
  await phone.sees(/^(Ace|4) of spades/)
})

journey('chkobba: taps count that are faster than the table is drawn', async ({ startPhone }) => {
  const match = untimedChkobba({ hands: ['5h Kc', 'As 4s'], table: '2c 3s Jd', deck: 'Kd Kh Ks Js Jh Qs' })
  const phone = await startPhone(resuming('chkobba', match, 2, { turnSeconds: 0 }))
  await phone.sees('5 of hearts')
  await phone.rests()
  // All three places are measured before the first touch. Looking each one up between the touches
  // would give the phone time to draw, and the journey would no longer be faster than the table. 2
  // and 3 add up to the 5, so the pile gets 3 cards.
  const points = ['5 of hearts', '2 of clubs', '3 of spades'].map(name =>
    centreOf(boxOf(phone.find(name)[0])),
  )
  for (const point of points) await touch(phone.device, point)
  await phone.sees(/capture pile, 3 cards/)
})

// In each case the outcome depends on the whole list of touches: a lost one would leave a smaller
// pile, a lower bid, a card still in hand or a round still open. The cases differ in what the
// later touch relies on, such as a choice of card that the screen has not shown yet.
journey.for([
  {
    game: 'chkobba',
    match: untimedChkobba({ hands: ['5h Kc', 'As 4s'], table: '2c 3s Jd', deck: 'Kd Kh Ks Js Jh Qs' }),
    touches: ['5 of hearts', '2 of clubs', '3 of spades'],
    outcome: /capture pile, 3 cards/,
  },
  {
    game: 'belote',
    match: {
      ...matchOf(say(dealt({}), '1 pass, 2 pass, 3 pass')),
      turnDurationSeconds: 0,
      turnExpiresAt: null,
    },
    touches: ['Increase call', 'Increase call'],
    outcome: 'Bid 110 diamonds',
  },
  {
    game: 'rami',
    match: ramiPosition({
      hands: ['7h Kd 2s', '5h 6h 9c'],
      discards: '4s',
      stock: '8d 3d',
      rules: { turnSeconds: 0 },
    }),
    touches: [/^7 of hearts/, 'Discard'],
    outcome: '2 cards in your hand',
  },
  {
    game: 'w7ayda',
    // Without the call the last card could not follow.
    match: w7aydaPosition({
      hands: ['red-reverse red-1', 'gold-1 gold-2 gold-3'],
      top: 'red-5',
      stock: 'green-4 blue-skip',
      rules: { turnSeconds: 0 },
      turnExpiresAt: null,
    }),
    touches: ['Call W7ayda', 'Red Reverse', 'Red 1'],
    outcome: /^(Round|Match) winner/,
  },
] as const)(
  '$game: touches count that reach the script together',
  async ({ game, match, touches, outcome }, { startPhone }) => {
    // The number of players has to agree with the hands of the match: four in belote, two in the
    // other games here.
    const phone = await startPhone(resuming(game, match, game === 'belote' ? 4 : 2, { turnSeconds: 0 }))
    await phone.sees(touches[0])
    // The places are measured once, so nothing may still be moving when the touches land there.
    await phone.rests()
    touchAtOnce(
      phone.device,
      touches.map(name => centreOf(boxOf(phone.find(name).at(-1)!))),
    )
    await phone.sees(outcome)
  },
)

journey('a phone that hangs, and is touched again and again, keeps its table', async ({ startPhone }) => {
  const match = ramiPosition({ hands: ['7h Kd 2s', '5h 6h 9c'], stock: '8d 3d', rules: { turnSeconds: 0 } })
  const phone = await startPhone(resuming('rami', match, 2, match.rules))
  const card = await phone.sees(/^7 of hearts/)
  await phone.rests()
  // However many of the sixty touches count, they may only choose the card or put it back. The tap
  // on the king must still get through afterwards, and the hand must still hold its 3 cards.
  touchAtOnce(phone.device, Array(60).fill(centreOf(boxOf(card))))
  await phone.tap(/^King of diamonds/)
  await phone.sees('3 cards in your hand')
})

journey('belote: a trump takes the trick', async ({ startPhone }) => {
  // Gives every seat a whole suit: the player gets 'h-V h-9 h-A' and so on, the next seats spades,
  // diamonds and clubs. The player can't follow the ace of spades, and the 7 of hearts, though the
  // lowest of its suit, wins as a trump.
  const hands = ['h', 's', 'd', 'c'].map(suit =>
    'V 9 A 10 R D 8 7'.replace(/\w+/g, rank => `${suit}-${rank}`),
  )
  const match = {
    ...inPlay({ hands, bidder: 1, turn: 0, laid: 's-A d-7 c-7' }),
    turnDurationSeconds: 0,
    turnExpiresAt: null,
  }
  const phone = await startPhone(resuming('belote', match, 4, { turnSeconds: 0 }))
  await phone.tap('7 of hearts')
  await holdsCards(phone, 'belote', 7)
  // Whoever took the trick leads the next.
  await phone.sees('Choose a card to play.')
})

journey('rami: the player draws, opens, and drags cards to a meld and the pile', async ({ startPhone }) => {
  const phone = await startPhone(resuming('rami', ramiBeforeTheDraw, 2))
  await phone.tap(/^Draw from the stock/)
  for (const meld of [
    [/^King of clubs/, /^King of diamonds/, /^King of spades/],
    [/^10 of hearts/, /^Jack of hearts/, /^Queen of hearts/],
  ]) {
    for (const card of meld) await phone.tap(card)
    await phone.tap('Lay down')
  }
  // The run belongs to the other seat. A player may add to it only after opening, so this drag has
  // to come after both melds.
  await phone.drag(/^8 of spades/, /^Run: 9 of spades/)
  await phone.sees(/^Run: 8 of spades/)
  // The discard ends the turn, and the other seat's own discard then shows that the game went on.
  await phone.drag(/^2 of diamonds/, /^Discard pile/)
  await phone.sees(/Fadhila discarded/)
})

journey('rami on its side, between a status bar and a gesture bar', async ({ startPhone }) => {
  const phone = await startPhone({
    ...resuming('rami', ramiBeforeTheDraw, 2),
    screen: { width: 360, height: 800 },
    bars: { top: 24, bottom: 24 },
  })
  const turnsTo = (width: number) =>
    phone.until(`The screen is not ${width} wide`, () => phone.device.tree.screen.width === width)
  await phone.tap('Play in landscape')
  await phone.sees('Leave landscape')
  // Lists what is wrong with the two piles, and is empty when they are well placed, since flatMap
  // drops the empty arrays. A pile must not touch the instruction, and must lie within every view
  // around it, or part of it would be cut off.
  const misplaced = () => {
    const [instruction] = phone.find('Your turn · draw a card')
    return [/^Draw from the stock/, /^Take the 5 of spades/].flatMap(name => {
      const [pile] = phone.find(name)
      if (overlap(boxOf(pile), boxOf(instruction))) return `${name} covers the instruction`
      return lineage(pile).every(around => holds(boxOf(around), boxOf(pile)))
        ? []
        : `${name} hangs over an edge`
    })
  }
  await turnsTo(800)
  await phone.rests()
  // The layout may need a moment to settle after the turn. The first function puts the faults that
  // remain into the failure's message.
  await phone.until(
    () => misplaced().join(', '),
    () => misplaced().length === 0,
  )

  await phone.tap('Leave landscape')
  await turnsTo(360)

  // The screen is turned a second time to leave the table from its side: the phone must be upright
  // again, though 'Leave landscape' was not pressed.
  await phone.tap('Play in landscape')
  await turnsTo(800)
  await phone.tap('Leave table')
  await phone.sees('Leave this practice table?')
  await phone.tap('Leave table')
  await turnsTo(360)
})

journey('w7ayda: a wild card asks for its colour', async ({ startPhone }) => {
  const match = w7aydaPosition({
    hands: ['kahwa red-3 blue-2', 'gold-1 gold-2 gold-3'],
    top: 'red-5',
    stock: 'green-4 blue-skip blue-9',
    rules: { target: 250, turnSeconds: 0, specialPack: true },
    turnExpiresAt: null,
  })
  const phone = await startPhone(resuming('w7ayda', match, 2, match.rules))
  await phone.tap('9ahwa')
  await phone.tap('Blue')
  await phone.tap('Play card')
  await phone.seesNo('Play card')
  await holdsCards(phone, 'w7ayda', 2)
})

journey('w7ayda: who swaps into a hand of one card has called', async ({ startPhone }) => {
  // The red 0 swaps the hands under this rule. The player gives away the red 3 and the blue 2 and
  // gets the single gold 1, without having had a moment to call, so no penalty notice may show.
  const match = w7aydaPosition({
    hands: ['red-0 red-3 blue-2', 'gold-1'],
    top: 'red-5',
    rules: { sevenZero: true, turnSeconds: 0 },
    turnExpiresAt: null,
  })
  const phone = await startPhone(resuming('w7ayda', match, 2, match.rules))
  await phone.tap('Red 0')
  await phone.sees('Your cards: 1 card')
  expect(phone.find('You did not call W7ayda').length).toBe(0)
})

journey(
  'online: a move reaches the server, and the result opens over the reactions',
  async ({ standIn, startPhone }) => {
    const players = [newPlayer(standIn), newPlayer(standIn)]
    const table = openTable(standIn, { game: 'chkobba', players })
    // Read anew at each call, so that the waits below see the server's present match and not the
    // one from the start.
    const match = () => table.match() as ChkobbaMatch
    table.lay(untimedChkobba({ hands: ['7d', 'Kc'], table: '7h 2s' }))
    const phone = await startPhone({ player: players[0] })
    await phone.open(table.path)
    await phone.sees('Live')
    await phone.tap('7 of diamonds')
    await phone.tap('7 of hearts')
    await phone.until('The server did not get the move', () => match().turnSeat === 1)

    // The reactions are left open while the round ends. 'Next round' can be tapped only if the
    // result lies above them.
    await phone.tap('Reactions and gifts')
    await phone.sees('On fire')
    table.runOut()
    table.playTurn()
    await phone.tap('Next round')
    await phone.until('No round was dealt', () => match().status === 'playing')
  },
)
