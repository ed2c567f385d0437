import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { position } from '@/games/w7ayda/testPosition'
import { journey, newPlayer } from './journey'
import { answer, button, choose, openTable, press, sees } from './onlineTable'
import { saveGame } from './practiceGame'

const untimed = (table: Parameters<typeof position>[0]) =>
  position({ ...table, rules: { target: 250, turnSeconds: 0, ...table.rules }, turnExpiresAt: null })

/** Taps a card on the strip that the next card leaves free. */
const play = (phone: Page, card: string) => button(phone, card).click({ position: { x: 16, y: 40 } })
/** The button pulses, so a plain click would wait for ever for it to stand still. */
const call = (phone: Page) =>
  phone.getByRole('button', { name: 'Call W7ayda', disabled: false }).click({ force: true })
const holds = (phone: Page, cards: string) =>
  phone.getByRole('group', { name: `Your cards: ${cards}` }).waitFor()

journey('a practice round: a forgotten call is caught, a remembered one wins', async ({ openPhone }) => {
  const phone = await openPhone()
  // Between two players a skip and the 9ahwa give another turn, so the bot gets to do nothing but catch.
  const match = untimed({
    hands: ['red-skip kahwa', 'gold-1 gold-2 gold-3'],
    top: 'red-5',
    stock: 'green-4 blue-skip blue-9',
    rules: { specialPack: true },
  })
  await saveGame(phone, 'w7ayda', match, { rules: match.rules })
  // The call window stays open, however late the bot comes.
  await phone.clock.setFixedTime(Date.now())
  await phone.goto('/practice/w7ayda')
  await holds(phone, '2 cards')

  await play(phone, 'Red Skip')
  await holds(phone, '3 cards')

  await play(phone, '9ahwa')
  await choose(phone, 'Blue')
  await answer(phone, 'Play card')
  await phone.getByRole('dialog').waitFor({ state: 'detached' })
  await call(phone)
  await button(phone, 'W7ayda armed').waitFor()
  await play(phone, 'Blue Skip')
  await play(phone, 'Blue 9')

  await sees(phone, '+6 points this round')
  await answer(phone, 'Next round')
  await sees(phone, 'Round 2')

  await phone.goto('/games/w7ayda/practice')
  await choose(phone, /^250 points/)
  await press(phone, 'Start practice')
  await sees(phone, 'Target 0/250')
})

journey('a mouse drags a long hand, and plays the card that was out of sight', async ({ openPhone }) => {
  const phone = await openPhone()
  const match = untimed({
    hands: ['blue-1 blue-2 blue-3 blue-4 green-1 green-2 red-1 green-3 gold-1 gold-2 gold-3 wild', 'gold-4'],
    top: 'red-5',
  })
  await saveGame(phone, 'w7ayda', match, { rules: match.rules })
  await phone.goto('/practice/w7ayda')
  // This card could be played too, but letting go of it after a drag is no tap.
  await button(phone, 'Red 1').hover({ position: { x: 16, y: 40 } })
  await phone.mouse.down()
  await phone.mouse.move(0, 800, { steps: 8 })
  await phone.mouse.up()
  // A click by name would scroll by itself.
  const { x, y } = (await button(phone, 'Wild').boundingBox())!
  await phone.mouse.click(x + 16, y + 40)
  await choose(phone, 'Blue')
})

journey(
  'online: a bluff is challenged, hands are swapped, and a missed call is caught',
  async ({ openPhone, standIn }) => {
    const players = [newPlayer(standIn), newPlayer(standIn)]
    const table = openTable(standIn, { game: 'w7ayda', players })
    const [host, guest] = await Promise.all(players.map(player => openPhone(player)))
    await Promise.all([host, guest].map(phone => phone.goto(table.path)))
    await sees(guest, `Waiting for ${players[0].username} to deal the cards.`)
    await press(host, 'Deal the cards')
    await sees(guest, 'Round 1')

    table.lay(
      untimed({
        hands: ['wild4 red-1 blue-2', 'green-7 green-3'],
        top: 'red-5',
        stock: 'gold-1 gold-2 gold-3 gold-4',
        rules: { sevenZero: true },
      }),
    )
    await holds(host, '3 cards')
    await play(host, 'Wild +4')
    await choose(host, 'Green')
    await answer(host, 'Play card')
    await press(guest, 'Challenge')
    await holds(host, '6 cards')

    // The request is lost: the call and the target are still there for the second try.
    await guest.route('**/games/w7ayda/play', route => route.abort(), { times: 1 })
    await call(guest)
    await play(guest, 'Green 7')
    await choose(guest, `${players[0].username}, 6 cards`)
    await answer(guest, 'Play card')
    await guest.getByRole('alert').waitFor()
    await button(guest, 'W7ayda armed').waitFor()
    await play(guest, 'Green 7')
    await answer(guest, 'Play card')
    await holds(guest, '6 cards')
    await play(host, 'Green 3')

    await sees(guest, 'Waiting for the host to start the next round…')
    expect(table.match()).toMatchObject({ scores: { 0: 13, 1: 0 } })
    await answer(host, 'Next round')
    await sees(guest, 'Round 2')

    const expiresAt = new Date(Date.now() + 60_000).toISOString()
    table.lay(
      untimed({
        hands: ['red-1 red-2', 'blue-1'],
        top: 'red-5',
        stock: 'red-9 blue-3 blue-4',
        turnStep: 'w7ayda_window',
        unoWindow: { playerSeat: 1, nextSeat: 0, nextStep: 'act', expiresAt },
      }),
    )
    await sees(guest, 'You did not call W7ayda')
    await press(host, 'Catch W7ayda +2')
    await holds(guest, '3 cards')

    const now = new Date().toISOString()
    table.lay({
      turnStep: 'w7ayda_window',
      unoWindow: { playerSeat: 1, nextSeat: 0, nextStep: 'act', expiresAt: now },
      turnExpiresAt: now,
    })
    // The server is kept from going on by itself: it is the phones that end a call window.
    standIn.db.run('update matches set due_at = null')
    await expect.poll(table.match).toMatchObject({ turnStep: 'act', unoWindow: null })

    await press(host, 'Draw')
    await press(host, 'Pass')
    await sees(guest, 'No card fits. Draw from the stock.')
    await holds(host, '3 cards')
  },
)
