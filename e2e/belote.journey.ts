/*
 * Plays Belote on two phones at an online table, on a phone that misses the end of its match, and
 * against bots in practice. Positions are laid down ready-made instead of being played up to:
 * online through the table, in practice as a saved game that has to be there before the page
 * opens. They share the same four one-suited hands, which makes the outcome of a contract certain.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { dealt, inPlay, matchOf, say } from '@/games/belote/testPosition'
import { journey, newPlayer } from './journey'
import { answer, button, openTable, press, returnToFront, sees } from './onlineTable'
import { saveGame } from './practiceGame'

/**
 * The index is the seat, and a seat holds one whole suit: hearts for seat 0, then spades, diamonds
 * and clubs. With hearts as trumps, seat 0 therefore wins any trick.
 */
const hands = [
  'h-V h-9 h-A h-10 h-R h-D h-8 h-7',
  's-V s-9 s-A s-10 s-R s-D s-8 s-7',
  'd-V d-9 d-A d-10 d-R d-D d-8 d-7',
  'c-V c-9 c-A c-10 c-R c-D c-8 c-7',
]
/**
 * Spread last, so that it replaces the clock a position brings along. Without a deadline, no turn
 * is played for a slow test.
 */
const untimed = { turnDurationSeconds: 0, turnExpiresAt: null }

/** Seat 1 has called capot, and seat 0 is about to trump the first trick. */
const capotAtStake = {
  ...inPlay({ hands, bidder: 1, call: 'capot', turn: 0, laid: 's-A d-7 c-7' }),
  ...untimed,
}

/** Most of a card in the hand lies under the next one. */
const playCard = (phone: Page, name: string) =>
  phone.getByRole('button', { name, exact: true }).click({ position: { x: 14, y: 50 } })

journey('two friends bid, double, play a round and are dealt the next', async ({ standIn, openPhone }) => {
  // Two of the four say nothing, so that no bot calls in between.
  const players = [1, 2, 3, 4].map(() => newPlayer(standIn))
  const table = openTable(standIn, { game: 'belote', players })
  const [one, other] = await Promise.all(players.slice(0, 2).map(player => openPhone(player)))
  // A link that names the wrong game still leads to the table, which deals by itself.
  await Promise.all([one.goto(table.path.replace('belote', 'chkobba')), other.goto(table.path)])
  await other.getByRole('radio', { name: 'Trump spades' }).click()
  await press(other, 'Increase call')
  await press(other, 'Bid 100 spades')
  await press(one, 'Contré')
  await press(other, 'Surcontré')
  await one.getByLabel(/^Contract: 100 spades, .*Surcontré$/).waitFor()

  // Seats 1, 2 and 3 have spoken, so the pass of seat 0 is the third in a row and settles the
  // contract at 90.
  table.lay({ ...matchOf(say(dealt({ hands }), '1 90s, 2 pass, 3 pass')), ...untimed })
  await press(one, 'Pass')
  await other.getByLabel(/^Contract: 90 spades/).waitFor()

  table.lay(capotAtStake)
  // The announcement may be gone quickly, so the other phone starts looking before the card is
  // played.
  await Promise.all([sees(other, 'Belote!'), playCard(one, 'Queen of hearts')])
  await sees(other, 'Capot was broken. The round ended early.')
  await answer(one, 'Deal next round')
  await sees(other, 'Round 2 / 1000')
})

journey(
  'the end of a match that the phone missed is found among the results',
  async ({ standIn, openPhone }) => {
    const player = newPlayer(standIn)
    const table = openTable(standIn, { game: 'belote', players: [player], seats: 4, quick: true })
    // Any score reaches a target of 0, so the end of this round is also the end of the match.
    table.lay({ ...capotAtStake, targetScore: 0 })
    const phone = await openPhone(player)
    // The socket is taken over and never joined to the server: the phone believes it is connected,
    // but hears nothing.
    await phone.routeWebSocket(/realtime/, () => {})
    await phone.goto(table.path)
    await sees(phone, 'Choose a card to play.')

    // From here on the match itself can no longer be read, which leaves only the results to learn
    // the end from. The first reading had to succeed, to bring the cards.
    await phone.route('**/rpc/read_player_belote', route => route.fulfill({ json: null }))
    // The server plays for the absent player. Seat 0 holds nothing but trumps, so whichever card
    // is chosen breaks the capot.
    table.runOut()
    table.playTurn()
    await returnToFront(phone)
    await sees(phone, 'Match winner')
    await answer(phone, 'Play again')
    await sees(phone, '1 of 4 seated')
  },
)

journey('in practice the player calls capot, and takes all eight tricks', async ({ openPhone }) => {
  const phone = await openPhone()
  const auction = matchOf(say(dealt({ hands }), '1 pass, 2 pass, 3 pass'))
  const match = { ...auction, ...untimed, targetScore: 0 }
  await saveGame(phone, 'belote', match, { players: 4, rules: { target: 'round', turnSeconds: 0 } })
  await phone.clock.install()
  await phone.goto('/practice/belote')
  await press(phone, 'Capot')
  await press(phone, 'Capot hearts')

  const myTurn = phone.getByText('Choose a card to play.')
  // Pushes the phone's clock on by two seconds per look, every 20 ms of real time, until the text
  // is there. The bots' pauses thus cost hardly any time.
  const letBotsPlay = (until: typeof myTurn) =>
    expect
      .poll(() => phone.clock.fastForward(2_000).then(() => until.count()), { interval: 20 })
      .toBeGreaterThan(0)
  // From the lowest trump to the highest. Nobody else holds a heart, so even the 7 takes its
  // trick.
  for (const rank of ['7', '8', 'Queen', 'King', '10', 'Ace', '9', 'Jack']) {
    await letBotsPlay(myTurn)
    await playCard(phone, `${rank} of hearts`)
  }
  await letBotsPlay(phone.getByText('A7na: Capot hearts · ×1 · Made'))
  // Two new games bring the same hand, whose cards are dealt anew all the same.
  await phone.evaluate(() => void (Math.random = () => 0.5))
  await answer(phone, 'New game')
  await sees(phone, 'Round 1 · Quick game')
  // A handle stays with this one element, where a locator would find the equal card of the next
  // deal. An element that is removed counts as hidden, which ends the wait below.
  const held = await button(phone, /^\w+ of \w+$/)
    .first()
    .elementHandle()
  await press(phone, 'New game')
  await phone
    .getByRole('dialog', { name: 'Start a new game?' })
    .getByRole('button', { name: 'New game' })
    .click()
  await held!.waitForElementState('hidden')
})
