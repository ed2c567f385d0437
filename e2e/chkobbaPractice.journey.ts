/*
 * Plays practice chkobba in a browser page, mostly against a bot from a prepared position. Most
 * journeys hand a match to `leaveGame` before the table route is opened, because the page takes
 * the position up as it loads; the others start a game through the app's own screens. Checks read
 * accessible names, so a card or a pile is found by the words in its label. Where time matters,
 * the page clock is installed before the table is opened and then moved by hand, so that turns and
 * bot moves need no real waiting.
 */
import type { Page } from 'playwright-core'
import { expect } from 'vitest'
import type { ChkobbaMatch } from '@/games/chkobba/match'
import { createNextChkobbaRound } from '@/games/chkobba/rounds'
import { chkobbaRoom, noon, position } from '@/games/chkobba/testPosition'
import { seededRandom } from '@/games/seededRandom'
import { playChkobbaToTheEnd } from './chkobbaMatch'
import { journey, newPlayer } from './journey'
import { answer, button, press, sees, setVisibility } from './onlineTable'
import { readSavedGame, saveGame } from './practiceGame'

const TABLE = '/practice/chkobba'
const expired = 'Time expired, a legal card was played automatically.'

/**
 * Cards in the hand and cards on the table are both buttons with such names, so this finds them
 * together.
 */
const cards = (phone: Page) => phone.getByRole('button', { name: / of (clubs|diamonds|hearts|spades)$/ })
/**
 * The number of cards is part of the label, so waiting for the exact name also checks the count.
 */
const pile = (phone: Page, label: string) => phone.getByRole('img', { name: label, exact: true }).waitFor()

const leaveGame = (phone: Page, match: ChkobbaMatch) =>
  saveGame(phone, 'chkobba', match, { difficulty: 'hard', rules: { turnSeconds: 15 } })

/**
 * The 5 of hearts meets both its like, the 5 of diamonds, and a sum, 2 + 3 = 5. The position
 * therefore shows which of the two captures the table offers.
 */
const threeCaptures = position({
  hands: ['5h Kc', 'As 4s'],
  table: '5d 2c 3s',
  deck: 'Kd Kh Ks Jd Jh Js',
  turnDurationSeconds: 15,
})

journey('the player keeps the first card, and the round is dealt', async ({ openPhone }) => {
  const phone = await openPhone()
  // A finished round with nothing left in it is what the next deal starts from. The fixed seed
  // keeps the deal the same from run to run.
  const scored = position({ hands: ['', ''], table: '', status: 'round_complete' })
  const round = createNextChkobbaRound(scored, chkobbaRoom(2), seededRandom(7), noon)
  // Stops here with the reason if the deal is refused; without this check `round.match` would not
  // type-check either.
  if (!round.ok) throw new Error(round.message)
  await leaveGame(phone, round.match)
  await phone.goto(TABLE)

  await sees(phone, 'Your first card: keep it or throw it on the table?')
  // `all()` takes what is on the page at that moment and does not wait, so the question has to be
  // in sight first.
  const [first] = await cards(phone).all()
  const kept = (await first.getAttribute('aria-label'))!
  await press(phone, 'Keep it')
  await pile(phone, 'madame Fadhila, bot, 3 cards')
  // Four cards on the table and three in the player's hand. It is polled because the cards may
  // still be on their way.
  await expect.poll(() => cards(phone).count()).toBe(4 + 3)
  await button(phone, kept).waitFor()
})

journey('a card takes its like, and nothing else will do', async ({ openPhone }) => {
  const phone = await openPhone()
  await leaveGame(phone, threeCaptures)
  await phone.goto(TABLE)

  await button(phone, '5 of hearts').click()
  await sees(phone, 'Choose the table cards you want to capture.')
  // `isEnabled` reads the state once. The prompt above must have appeared, or the table cards
  // would be read before the choice has begun.
  expect(await button(phone, '5 of diamonds').isEnabled()).toBe(true)
  // 2 and 3 add up to 5, yet both stay disabled while a single 5 lies on the table.
  expect(await button(phone, '2 of clubs').isEnabled()).toBe(false)
  expect(await button(phone, '3 of spades').isEnabled()).toBe(false)
  await button(phone, '5 of diamonds').click()
  // The pile holds the card that was played and the one it took.
  await pile(phone, 'Guest’s capture pile, 2 cards')
})

journey('a wide and low window shows the whole table, and the way on from a round', async ({ openPhone }) => {
  const phone = await openPhone()
  await phone.setViewportSize({ width: 844, height: 390 })
  await leaveGame(phone, position({ hands: ['7d', ''], table: '7h 2s' }))
  await phone.clock.install()
  await phone.goto(TABLE)
  // A button counts as in sight when it is at least 60 wide and ends above the lower edge of the
  // window: at y 300 with a height of 80 it ends at 380 and passes, at y 320 it ends at 400 and
  // fails.
  const inSight = (name: string) =>
    expect
      .poll(async () => {
        const { y, width, height } = (await button(phone, name).boundingBox())!
        return width >= 60 && y + height <= 390
      })
      .toBe(true)

  // The card from the hand comes first, then the table card it takes; each must be in sight before
  // it is pressed.
  for (const name of ['7 of diamonds', '7 of hearts']) {
    await inSight(name)
    await press(phone, name)
  }
  await expect
    .poll(async () => {
      // One jump fires a due timer at most once, and a timer set by that one needs another jump.
      // So every poll moves the clock on until the round is over.
      await phone.clock.fastForward(2_500)
      return button(phone, 'Next round').isVisible()
    })
    .toBe(true)
  await inSight('Back')
})

journey('a turn runs out, but never behind the player’s back', async ({ openPhone }) => {
  const phone = await openPhone()
  await leaveGame(phone, threeCaptures)
  await phone.clock.install()
  await phone.goto(TABLE)
  await sees(phone, 'Your turn')

  // Each of the three absences that follow lasts 60 seconds, four times the turn of 15: an open
  // question, another page, a hidden window. Had any of them counted, the turn would have expired
  // long before the check below.
  await press(phone, 'Leave table')
  await sees(phone, 'Leave this practice table?')
  await phone.clock.runFor(60_000)
  await answer(phone, 'Cancel')

  await press(phone, 'Rules')
  await phone.waitForURL('**/rules/chkobba')
  await phone.clock.runFor(60_000)
  await phone.goBack()

  await setVisibility(phone, 'hidden')
  await phone.clock.runFor(60_000)
  await setVisibility(phone, 'visible')

  // After 10 seconds at the table the turn must still be running, and 6 more bring it to 16, just
  // past the limit of 15. The pair shows that the clock was held and also that it runs again.
  await phone.clock.runFor(10_000)
  expect(await phone.getByText(expired).count()).toBe(0)
  await phone.clock.runFor(6_000)
  await sees(phone, expired)
})

journey('a game that was left goes on after a restart', async ({ standIn, openPhone }) => {
  const phone = await openPhone(newPlayer(standIn))
  const records: string[] = []
  // The listener is in place before the game starts, so that the first record is counted too.
  phone.on('request', request => {
    if (request.url().endsWith('/record_practice_session')) records.push(request.url())
  })
  await phone.goto('/games/chkobba/practice')
  await press(phone, 'Start practice')
  await sees(phone, 'Your turn')
  await expect.poll(() => records.length).toBe(1)
  const laid = await readSavedGame(phone, 'chkobba')
  const shown = await cards(phone).evaluateAll(all => all.map(one => one.getAttribute('aria-label')))

  await press(phone, 'Leave table')
  await answer(phone, 'Leave table')
  await phone.goto('/games/chkobba/practice')
  await sees(phone, 'Continue game')
  await press(phone, 'Resume')
  await sees(phone, 'Your turn')
  // The same cards in the same order, the same saved game and still one record: resuming neither
  // deals again nor reports a second session.
  expect(await cards(phone).evaluateAll(all => all.map(one => one.getAttribute('aria-label')))).toEqual(shown)
  expect(await readSavedGame(phone, 'chkobba')).toBe(laid)
  expect(records).toHaveLength(1)
})

journey('a table left open goes on with the game as it was played since', async ({ openPhone }) => {
  const phone = await openPhone()
  await leaveGame(phone, threeCaptures)
  await phone.goto(TABLE)
  // Going through the rules to the practice screen leaves the first table behind in the history,
  // and Resume opens the game anew. The capture is then made at that later table.
  await press(phone, 'Rules')
  await press(phone, 'Practice')
  await press(phone, 'Resume')
  await press(phone, '5 of hearts')
  await press(phone, '5 of diamonds')
  await pile(phone, 'Guest’s capture pile, 2 cards')

  await press(phone, 'Leave table')
  await answer(phone, 'Leave table')
  await phone.waitForURL('**/games/chkobba/practice')
  await phone.goBack()
  await phone.waitForURL('**/rules/chkobba')
  // The second step back reaches the table as it was opened before the capture. It must show the
  // pile of 2 and not the position it started from.
  await phone.goBack()
  await pile(phone, 'Guest’s capture pile, 2 cards')
})

journey('a phone that is full still plays the match to its end', async ({ openPhone }) => {
  const phone = await openPhone()
  await leaveGame(phone, position({ hands: ['7d', 'Kc'], table: '7h 2s', scores: { nous: 9, houma: 4 } }))
  await phone.clock.install()
  // An init script takes effect from the next page load, so the match above is saved before
  // writing begins to fail. Reading still works, and the table can load it.
  await phone.addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('The phone is full.', 'QuotaExceededError')
    }
  })
  await phone.goto(TABLE)

  await button(phone, '7 of diamonds').click()
  await button(phone, '7 of hearts').click()
  // The clock moves in two steps, because the points of the round are shown first and the winner
  // of the match later.
  await phone.clock.runFor(2_000)
  await sees(phone, 'Karta +1')
  await phone.clock.runFor(10_000)
  await sees(phone, 'Guest won the match')
  await answer(phone, 'New game')
  await sees(phone, 'madame Fadhila is deciding on their first card…')
})

journey('a second press on back closes the question and stays at the table', async ({ openPhone }) => {
  const phone = await openPhone()
  await leaveGame(phone, threeCaptures)
  await phone.goto(TABLE)
  await sees(phone, 'Your turn')
  const question = phone.getByText('Leave this practice table?')
  await phone.keyboard.press('Escape')
  // The second Escape must find the dialog open; sent too early, it would not test closing the
  // question.
  await phone.getByRole('dialog').waitFor()
  await phone.keyboard.press('Escape')
  await question.waitFor({ state: 'hidden' })
  expect(new URL(phone.url()).pathname).toBe(TABLE)
})

journey('without an account and without a network, a whole match of four on hard', async ({ openPhone }) => {
  const phone = await openPhone()
  await phone.clock.install()
  const files: string[] = await (await phone.request.get('/files.json')).json()
  // The wait is set up before the page is opened, so that the answer cannot slip past. The last
  // file in the list serves as the sign that the app has fetched its files and can go offline.
  const fetchedAll = phone.waitForResponse(
    response => response.url().endsWith(files.at(-1)!) && response.request().resourceType() === 'fetch',
    { timeout: 60_000 },
  )
  await phone.goto('/home')
  await fetchedAll
  await phone.context().setOffline(true)

  await phone
    .getByRole('button', { name: /^Practice/ })
    .first()
    .click()
  await phone.getByRole('radio', { name: 'Hard' }).click()
  await phone.getByRole('radio', { name: '4 players' }).click()
  await phone.getByRole('radio', { name: 'Turn timer: Off' }).click()
  await press(phone, 'Start practice')
  await sees(phone, 'Practice · Hard')
  await playChkobbaToTheEnd(phone)
})
