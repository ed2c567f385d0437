/*
 * Presses and touches buttons faster than a person could, and checks that the app neither loses a
 * press it should count nor counts one it should ignore. Two helpers drive this: one clicks
 * buttons by label within a single browser turn, the other dispatches a click at a point with a
 * time of its own. The table-driven journeys save a prepared practice match first and then load
 * its page, so the position is known card for card. Success is read from accessible labels, the
 * balance or the address.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import { dealt, matchOf, say } from '@/games/belote/testPosition'
import { position as chkobba } from '@/games/chkobba/testPosition'
import { position as rami } from '@/games/rami/testPosition'
import { position as w7ayda } from '@/games/w7ayda/testPosition'
import type { GameKey } from '@/model/games'
import { journey, newPlayer } from './journey'
import { balanceOf, button, openTable, sees, setBalance } from './onlineTable'
import { saveGame } from './practiceGame'

/** Presses the buttons in one turn of the browser. A table is drawn in later ones, so it still shows the first state. */
const pressAtOnce = (phone: Page, names: string[]) =>
  phone.evaluate(async names => {
    for (const name of names) {
      document.querySelector<HTMLElement>(`button[aria-label="${name}"]`)!.click()
      // Awaiting settled promises runs queued microtasks without giving the browser a new task.
      // Work that one press leaves in promises can finish before the next press, while timers and
      // frames still wait.
      for (let step = 0; step < 100; step++) await Promise.resolve()
    }
  }, names)

/**
 * These are fields of the match itself, while the constant below is a rule. A position is spread
 * or built with either or both, so that no turn runs out during a journey.
 */
const untimed = { turnExpiresAt: null, turnDurationSeconds: 0 }
const noTimer = { turnSeconds: 0 } as const

/**
 * The first press must name a button that is there once the page has loaded, because the journey
 * waits for it. The outcome is a complete accessible label, compared exactly.
 */
type Case = { game: GameKey; match: object; presses: string[]; outcome: string }

/**
 * Each outcome needs the whole series of presses. In chkobba the 5 takes 2 + 3, which makes a pile
 * of 3 cards. In the last case a hand of 1 becomes 2 and not 3, so the second Draw must have no
 * effect.
 */
const cases: Case[] = [
  {
    game: 'chkobba',
    match: chkobba({ ...untimed, hands: ['5h Kc', 'As 4s'], table: '2c 3s Jd', deck: 'Kd Kh' }),
    presses: ['5 of hearts', '2 of clubs', '3 of spades'],
    outcome: 'Guest’s capture pile, 3 cards',
  },
  {
    game: 'belote',
    match: { ...matchOf(say(dealt({}), '1 pass, 2 pass, 3 pass')), ...untimed },
    presses: ['Increase call', 'Increase call', 'Decrease call'],
    outcome: 'Bid 100 diamonds',
  },
  {
    game: 'rami',
    match: rami({ hands: ['7h Kd 2s', '5h 6h 9c'], discards: '4s', stock: '8d 3d', rules: noTimer }),
    presses: ['7 of hearts', 'Discard'],
    outcome: '2 cards in your hand',
  },
  {
    game: 'w7ayda',
    // Without the call the last card could not follow.
    match: w7ayda({
      ...untimed,
      hands: ['red-skip red-reverse red-1', 'gold-1'],
      top: 'red-5',
      rules: noTimer,
    }),
    presses: ['Red Skip', 'Call W7ayda', 'Red Reverse', 'Red 1'],
    outcome: 'Match winner: Guest',
  },
  {
    game: 'w7ayda',
    match: w7ayda({
      ...untimed,
      hands: ['blue-3', 'gold-1'],
      top: 'red-5',
      stock: 'red-9 red-8',
      rules: noTimer,
    }),
    presses: ['Draw', 'Draw'],
    outcome: 'Your cards: 2 cards',
  },
]

journey.for(cases)(
  '$game: presses that are faster than the table is drawn lead to “$outcome”',
  async ({ game, match, presses, outcome }, { openPhone }) => {
    const phone = await openPhone()
    await saveGame(phone, game, match, { players: game === 'belote' ? 4 : 2, rules: noTimer })
    await phone.goto(`/practice/${game}`)
    // The presses look their buttons up without waiting, and a missing one throws inside the page.
    await phone.getByRole('button', { name: presses[0], exact: true }).waitFor()
    await pressAtOnce(phone, presses)
    await phone.getByLabel(outcome, { exact: true }).waitFor()
    // A press that is no longer allowed is not answered with a refusal either.
    expect(await phone.getByRole('alert').count()).toBe(0)
  },
)

/**
 * Touches whatever lies at this place. The touch brings its own time, which tells a double tap on the busiest machine.
 */
const touchAt = (phone: Page, x: number, y: number, time: number) =>
  phone.evaluate(
    ([x, y, time]) => {
      // The time stamp of an event is a getter on its prototype, so plain assignment would not
      // change it. An own property hides it, and the gap between two touches no longer depends on
      // how long the steps between them took.
      const click = new MouseEvent('click', { bubbles: true, detail: 1, clientX: x, clientY: y })
      Object.defineProperty(click, 'timeStamp', { value: time })
      document.elementFromPoint(x, y)!.dispatchEvent(click)
    },
    [x, y, time],
  )

/**
 * The topmost element may be an icon or text inside a button, hence the climb to the button.
 * Without a button at this place the result is undefined.
 */
const labelAt = (phone: Page, x: number, y: number) =>
  phone.evaluate(
    ([x, y]) => document.elementFromPoint(x, y)?.closest('button')?.getAttribute('aria-label'),
    [x, y],
  )

/**
 * The label in “appears” proves that the first touch counted. The presses in “next” work out only
 * if the second one did not.
 */
type DoubleTap = { hand: string; twice: string; appears: string; next: string[]; outcome: string }

/**
 * In the first case Draw brings the red 7 and Pass takes its place, so a counted second touch
 * would give the turn away. In the second, the skip leaves the turn with the player and 3 cards in
 * the hand, and a counted touch could play one of them.
 */
const doubleTaps: DoubleTap[] = [
  { hand: 'blue-3', twice: 'Draw', appears: 'Pass', next: ['Red 7'], outcome: 'Red 7. Active color: Red' },
  {
    hand: 'red-skip red-1 red-2 red-3',
    twice: 'Red Skip',
    appears: 'Your cards: 3 cards',
    next: ['Red 3'],
    outcome: 'Red 3. Active color: Red',
  },
  {
    hand: 'wild red-1',
    twice: 'Wild',
    appears: 'Choose a color',
    next: ['Blue', 'Play card'],
    outcome: 'Wild. Active color: Blue',
  },
  {
    hand: 'red-skip red-1',
    twice: 'Call W7ayda',
    appears: 'W7ayda armed',
    // Without the call the last card could not follow.
    next: ['Red Skip', 'Red 1'],
    outcome: 'Red 1. Active color: Red',
  },
]

journey.for(doubleTaps)(
  'a double tap on “$twice” does not press what the first touch put under the finger',
  async ({ hand, twice, appears, next, outcome }, { openPhone }) => {
    const phone = await openPhone()
    const table = { hands: [hand, 'gold-4 gold-5'], top: 'red-5', stock: 'green-8 green-9 red-7' }
    const match = w7ayda({ ...table, ...untimed, rules: noTimer })
    await saveGame(phone, 'w7ayda', match, { players: 2, rules: noTimer })
    await phone.goto('/practice/w7ayda')
    const control = phone.getByRole('button', { name: twice, exact: true })
    const { x, y } = (await control.boundingBox())!
    await touchAt(phone, x + 40, y + 30, 1000)
    // The second touch must find the new screen under it. Sent earlier, it would hit the old
    // button again and prove nothing.
    await phone.getByLabel(appears, { exact: true }).waitFor()
    // On the events' own clock this is 200 ms after the first touch, however long the wait above
    // took.
    await touchAt(phone, x + 40, y + 30, 1200)
    // Had the second touch counted, the turn or the sheet would be gone.
    for (const name of next) await phone.getByLabel(name, { exact: true }).dispatchEvent('click')
    await phone.getByLabel(`Discard pile: ${outcome}`, { exact: true }).waitFor()
  },
)

journey('a double tap on the way to the gifts pays for none', async ({ standIn, openPhone }) => {
  const player = newPlayer(standIn)
  const table = openTable(standIn, { game: 'chkobba', players: [player, newPlayer(standIn)] })
  setBalance(standIn, player, 1000)
  table.lay(chkobba({ ...untimed, hands: ['7d Kc', '2c'], table: '7h 2s' }))
  const phone = await openPhone(player)
  // The sheet is at its place at once.
  await phone.emulateMedia({ reducedMotion: 'reduce' })
  await phone.goto(table.path)
  await sees(phone, 'Your turn')
  const reactions = button(phone, 'Reactions and gifts')
  const tab = phone.getByRole('tab', { name: 'Gifts' })
  await reactions.click()
  await tab.waitFor()

  let time = 1000
  for (const { twice, gift } of [
    { twice: tab, gift: 'Send Mint tea for 500 points' },
    { twice: reactions, gift: 'Send Flying slipper for 900 points' },
  ]) {
    // The place is 4 pixels above the lower edge of the control, where a gift lies once the sheet
    // shows its gifts. Times run 2000 and 2200 for the tab, then 3000 and 3200 for the button, so
    // the two pairs stay apart.
    const { x, y, width, height } = (await twice.boundingBox())!
    const place = [x + width / 2, y + height - 4] as const
    await touchAt(phone, ...place, (time += 1000))
    // Without this check the second touch could miss the gift and the journey would pass for the
    // wrong reason.
    await expect.poll(() => labelAt(phone, ...place)).toBe(gift)
    await touchAt(phone, ...place, time + 200)
    // The sheet has to close before the button that opens it can be touched. After the second
    // round it stays open for the rose.
    if (twice === tab) await phone.keyboard.press('Escape')
  }
  // Nothing else is on its way, and the sheet is still open.
  await Promise.all([
    sees(phone, `Rose from ${player.username}`),
    button(phone, 'Send Rose for 100 points').click(),
  ])
  // 1000 − 100 for the rose. A paid mint tea would have left 400, a paid slipper nothing.
  expect(balanceOf(standIn, player)).toBe(900)
})

journey(
  'a double tap on a slow phone, which still shows the old screen, opens the next one once',
  async ({ openPhone }) => {
    const phone = await openPhone()
    await phone.goto('/home')
    await phone.getByRole('button', { name: 'Settings' }).waitFor()
    await pressAtOnce(phone, ['Settings', 'Settings'])
    await phone.getByText('Larger cards').first().waitFor()
    await phone.getByRole('button', { name: 'Back' }).click()
    // One step back must be enough. Had Settings been opened twice, the first step would end on
    // Settings again.
    await phone.waitForURL('**/home')
  },
)

journey('quick touches on two narrow cards side by side pick both', async ({ openPhone }) => {
  const phone = await openPhone()
  const hand = '2h 3h 4h 5h 6h 7h 8h 9h 10h Jh Qh Kh Kd 2s 5c'
  await saveGame(
    phone,
    'rami',
    rami({ hands: [hand, '5h 6h 9c'], discards: '4s', stock: '8d 3d', rules: noTimer }),
  )
  await phone.goto('/practice/rami')
  const card = (name: string) => phone.getByRole('button', { name, exact: true })
  const { x, y } = (await card('6 of hearts').boundingBox())!
  // The two touches are 8 pixels and 200 ms apart, one on each side of the left edge of the 6.
  // Nearness in time and place alone must not make them a double tap, since they hit different
  // cards.
  await touchAt(phone, x - 4, y + 40, 1000)
  await touchAt(phone, x + 4, y + 40, 1200)
  for (const name of ['5 of hearts', '6 of hearts']) {
    await card(name).and(phone.locator('[aria-pressed="true"]')).waitFor()
  }
})
