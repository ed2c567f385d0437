/*
 * Plays rami through the browser, in practice against bots and online between two phones, from
 * prepared hands whose every card is known. A practice journey saves its match before the page
 * loads; the online one puts the match into a started room on the server before either phone opens
 * the table. The helpers find cards by their accessible names inside the player's own hand, then
 * tap or drag them. Steps build on each other, so a card that was laid, returned or left selected
 * decides what the next step can do.
 */
import type { Locator, Page } from 'playwright-core'
import { expect } from 'vitest'
import type { RamiMatch } from '@/games/rami/match'
import { position } from '@/games/rami/testPosition'
import { keepMatch } from '../server/play/matches'
import { openRoom, startRoom, takeSeat } from '../server/rooms/rooms'
import { perform } from '../server/state/perform'
import { journey, newPlayer } from './journey'
import { button, sees } from './onlineTable'
import { saveGame } from './practiceGame'

const hand = (phone: Page) => phone.getByRole('group', { name: /in your hand$/ }).getByRole('button')
/**
 * The intersection with the hand keeps out buttons elsewhere on the table, such as a card on the
 * discard pile. The name is matched from its start, so a label may go on after it.
 */
const card = (phone: Page, name: string) => hand(phone).and(button(phone, new RegExp(`^${name}`)))

/** The last point of a card before its neighbour covers it: a finger that sets out from here is soon over that one. */
const edge = { x: 16, y: 30 }

async function sitDown(phone: Page, table: string) {
  // Without a graphics card, cards that glow take the time of every frame.
  await phone.emulateMedia({ reducedMotion: 'reduce' })
  await phone.goto(table)
  await hand(phone).first().waitFor()
  return phone
}

/**
 * Expects that no other card is selected, as it would be laid down too. It returns once the first
 * named card has left the hand, so the next call starts from the new hand.
 */
async function layDown(phone: Page, ...names: string[]) {
  for (const name of names) await card(phone, name).tap({ position: edge })
  await button(phone, 'Lay down').tap()
  await card(phone, names[0]).waitFor({ state: 'detached' })
}

async function drag(phone: Page, name: string, target: Locator) {
  await card(phone, name).hover({ position: edge })
  await phone.mouse.down()
  const box = (await target.boundingBox())!
  // The way is split into 8 moves, so the page sees a finger travelling and not a single jump from
  // the card to the target.
  await phone.mouse.move(box.x + box.width / 2, box.y + box.height / 2, { steps: 8 })
  await phone.mouse.up()
}

/**
 * The overrides come after the spread and win over what the caller passes, while the other rules
 * of the caller are kept. The turn starts before its draw.
 */
const untimed = (table: Parameters<typeof position>[0]): RamiMatch =>
  position({
    ...table,
    rules: { ...table.rules, turnSeconds: 0 },
    turnStep: 'draw',
    turnDraw: null,
    turnExpiresAt: null,
  })

journey(
  'a practice turn: the player draws, opens, adds to a meld and throws a card',
  async ({ openPhone }) => {
    const phone = await openPhone()
    const match = untimed({
      hands: ['Kc Kd Ks 10h Jh 2d 3d 8s 4c 5h 6h *', '2h 9d Qs 5c'],
      melds: ['9s 10s Js'],
      stock: '7d Qh',
      openedSeats: [1],
      rules: { firstMeld: 51 },
    })
    await saveGame(phone, 'rami', match)
    await sitDown(phone, '/practice/rami')

    // The draw brings the queen of hearts, which the run from the 10 needs later. The hand grows
    // from 12 to 13 cards.
    await button(phone, 'Draw from the stock, 2 cards').tap()
    await button(phone, 'Sort the hand by rank').tap()
    // A browser ends a drag with a click on the card, which must not take the refusal or the selection away.
    await drag(phone, '8 of spades', button(phone, /^Run: 9 of spades/))
    await phone.getByRole('alert').waitFor()
    // The refused drag left the 8 selected. This tap releases it, otherwise it would be laid down
    // together with the kings.
    await card(phone, '8 of spades').tap({ position: edge })
    const kings = ['King of clubs', 'King of diamonds', 'King of spades']
    await layDown(phone, ...kings)
    // The kings alone do not reach the 51 points. They are taken back and laid again, and the run
    // of hearts then brings the opening over the limit.
    await sees(phone, 'Your first meld needs 51 points.')
    await button(phone, 'Undo').tap()
    await layDown(phone, ...kings)
    await layDown(phone, '10 of hearts', 'Jack of hearts', 'Queen of hearts')
    await button(phone, 'Rules').tap()
    await sees(phone, 'Lowest score wins')
    await button(phone, 'Back').tap()
    // A Joker beside the 5 and 6 could be the 4 or the 7, so the app asks. The cards leave the
    // hand only after the answer, and laying down waits for that; one after the other, the two
    // steps would block each other.
    await Promise.all([
      layDown(phone, '5 of hearts', '6 of hearts', 'Joker'),
      button(phone, 'Joker as 7 of hearts').tap(),
    ])
    await drag(phone, '8 of spades', button(phone, /^Run: 9 of spades/))
    // The 8 goes in front of the 9, so the name of the run now begins with it.
    await button(phone, /^Run: 8 of spades.*changed this turn$/).waitFor()
    await drag(phone, '2 of diamonds', button(phone, /^Discard pile/))

    await sees(phone, 'madame Fadhila discarded the')
    await button(phone, 'Run: 5 of hearts, 6 of hearts, Joker as 7 of hearts').waitFor()
    // Of 13 cards, 9 went into three melds, 1 to the run on the table and 1 to the discard pile.
    // The 2 that are left stand in the order of their rank.
    const left = await hand(phone).evaluateAll(all => all.map(one => one.getAttribute('aria-label')))
    expect(left).toEqual(['3 of diamonds', '4 of clubs'])
  },
)

journey('whoever closes with Jokers in hand chooses who is charged for them', async ({ openPhone }) => {
  const phone = await openPhone()
  // The plain position is used here, because the helper above would set the turn back to its draw
  // and the player has to close at once.
  const match = position({
    hands: ["* *' 2s", '5c 6d', '9h 10h'],
    openedSeats: [0, 1, 2],
    rules: { tafdhil: true, turnSeconds: 0 },
    scores: { 0: 20, 1: 30, 2: 40 },
    turnExpiresAt: null,
  })
  await saveGame(phone, 'rami', match, { players: 3 })
  await sitDown(phone, '/practice/rami')

  await button(phone, 'Close with discard').tap()
  await button(phone, 'Take one Joker back from madame Fadhila').tap()
  await button(phone, 'Give bro Sami one more Joker').tap()
  await button(phone, 'Close the round').tap()
  // Both Jokers are now charged to bro Sami: his 40 points and the 210 of this round make 250.
  await phone.getByLabel('bro Sami, +210 this round, Total 250').waitFor()
})

journey(
  'a round that nobody can close is dealt again with its scores, a new game without',
  async ({ openPhone }) => {
    const phone = await openPhone()
    const match = untimed({
      hands: ['2s', '4c 5c 9d'],
      roundNumber: 3,
      rules: { tierce: true },
      scores: { 0: 120, 1: 85 },
    })
    await saveGame(phone, 'rami', match)
    await phone.goto('/practice/rami')
    await button(phone, 'Deal again').tap()
    await expect.poll(() => hand(phone).count()).toBe(15)
    for (const kept of ['Round 3', '120 pts', '85 pts']) await sees(phone, kept)

    await phone.goto('/games/rami/practice')
    await button(phone, 'Start practice').tap()
    await expect.poll(() => hand(phone).count()).toBe(14)
    // The anchors matter: without them “120 pts” from the old game would match as well.
    await sees(phone, /^0 pts$/)
  },
)

journey('the card on the discard pile can be read in small windows', async ({ openPhone }) => {
  const phone = await openPhone()
  await saveGame(phone, 'rami', untimed({ hands: ['Kc Kd', '2h 9d'], discards: '10d' }))
  await sitDown(phone, '/practice/rami')
  const rank = button(phone, /^Take the 10 of diamonds/).getByText('10', { exact: true })
  for (const [width, height] of [
    [360, 568],
    [844, 390],
  ]) {
    await phone.setViewportSize({ width, height })
    const size = () => rank.first().evaluate(text => parseFloat(getComputedStyle(text).fontSize))
    // The size is read again until the layout has followed the new window. The message tells which
    // of the windows failed.
    await expect.poll(size, { message: `${width} × ${height}` }).toBeGreaterThan(12)
  }
})

journey('in practice a turn that runs out takes its refusal with it', async ({ openPhone }) => {
  const phone = await openPhone()
  await saveGame(phone, 'rami', position({ hands: ['* 2d 9c', '2h 9d Qs 5c'], rules: { turnSeconds: 60 } }))
  // The clock is installed before the page loads, so the table counts its turn on it from the
  // start.
  await phone.clock.install()
  await sitDown(phone, '/practice/rami')

  await drag(phone, 'Joker', button(phone, /^Discard pile/))
  await phone.getByRole('alert').waitFor()
  // This moves the time on without firing the timers in between, so the table has to notice by
  // itself that the 60 seconds are over.
  await phone.clock.setSystemTime(Date.now() + 60_000)
  await sees(phone, 'Time ran out, so a bot played your turn.')
})

journey(
  'an online round: a discard is handed back, the other player closes, and both go on',
  async ({ openPhone, standIn }) => {
    const [host, guest] = [newPlayer(standIn), newPlayer(standIn)]
    // The server works for no player here. The guest must be seated before the start, and the
    // prepared match is kept after it, so that both phones load this position.
    const { code } = perform({ ...standIn, player: null }, call => {
      const room = openRoom(call, host.id, {
        game_key: 'rami',
        name: 'Kahwet El Houma',
        rules: {},
        stake_points: 0,
        target_players: 2,
      })
      takeSeat(call, room, guest.id)
      startRoom(call, room)
      const match = untimed({ hands: ['7h Kd 2s', '5h 6h 9c'], discards: '4s', stock: '8d 3d' })
      const dealt = { ...match, id: crypto.randomUUID(), roomId: room.id, version: 1 }
      keepMatch(call, room, dealt)
      return room
    })
    const first = await sitDown(await openPhone(host), `/table/rami/${code}`)
    const second = await sitDown(await openPhone(guest), `/table/rami/${code}`)

    // The 4 of spades fits nothing in this hand. A card taken from the pile must be melded, so the
    // discard that follows is refused and the 4 goes back on top.
    await button(first, 'Take the 4 of spades from the discard pile').tap()
    await card(first, '7 of hearts').tap({ position: edge })
    await button(first, 'Discard').tap()
    await sees(first, 'The discard was returned because it must be melded')
    expect(await button(first, 'More melds below').count()).toBe(0)
    await drag(first, '7 of hearts', button(first, 'Discard pile, 4 of spades on top'))

    await button(second, 'Take the 7 of hearts from the discard pile').tap()
    // The 7 just taken completes the run, which leaves the 9 of clubs as the closing discard.
    await layDown(second, '5 of hearts', '6 of hearts', '7 of hearts')
    await button(second, 'Close with discard').tap()

    await sees(first, `${guest.username} finishes`)
    await sees(first, 'Cards left · +10')
    // One player asks for the next round, and the other phone must follow.
    await button(first, 'Next round').tap()
    await sees(second, 'Round 2')
    await expect.poll(() => hand(second).count()).toBe(14)
  },
)
