/*
 * Plays practice games and closes sheets the way a screen reader's user does: by finding a stop
 * through its spoken name and double tapping it. The stops come from the device, and what a double
 * tap would press there is compared with what was heard, so a view that covers another is noticed.
 * Both card games start from a saved match without a turn timer and wait for the screen to rest
 * before the stops are listed.
 */
import { expect } from 'vitest'
import { inPlay } from '@/games/belote/testPosition'
import { position as ramiPosition } from '@/games/rami/testPosition'
import { journey, system } from './journey'
import type { Phone } from './played/phone'
import { doubleTap, pressedAt, stopsIn } from './played/screenReader'
import type { View } from './played/views/view'
import { holdsCards, resuming } from './positions'

const nameOf = (view?: View): string => view?.props.accessibilityLabel

const hear = ({ device }: Phone, name: RegExp) => stopsIn(device).filter(stop => name.test(nameOf(stop)))

async function pressByEar(phone: Phone, name: RegExp) {
  const [stop] = hear(phone, name)
  await doubleTap(phone.device, stop)
}

/** At each stop of that name a double tap presses what was heard there. */
function pressesWhatIsHeard(phone: Phone, name: RegExp, count: number) {
  // The count matters as much as the names: if nothing were heard by that name, two empty lists
  // would be equal.
  const stops = hear(phone, name)
  expect(stops.map(stop => nameOf(pressedAt(phone.device, stop)))).toEqual(stops.map(nameOf))
  expect(stops).toHaveLength(count)
}

const CARD = /^(\w+ of|Joker)/

journey('belote by ear: the card that is heard is played, or refused in words', async ({ startPhone }) => {
  // Spades were led and the player holds the 9 and the 7, so the 10 of hearts is refused while the
  // 7 of spades may be played, which brings the hand from 8 cards to 7.
  const hands = [
    's-9 s-7 h-10 h-7 d-R d-8 c-A c-10',
    'h-V h-9 h-A h-R h-D h-8 s-10 s-R',
    's-A d-V d-9 d-A d-10 d-D d-7 c-V',
    's-D s-8 s-V c-9 c-R c-D c-8 c-7',
  ]
  const match = {
    ...inPlay({ hands, bidder: 1, turn: 0, laid: 's-A s-D' }),
    turnDurationSeconds: 0,
    turnExpiresAt: null,
  }
  const phone = await startPhone(resuming('belote', match, 4, { turnSeconds: 0 }))
  await phone.sees(/^10 of hearts/)
  await phone.rests()
  pressesWhatIsHeard(phone, CARD, 8)

  const refusal = 'That card is not legal for this trick.'
  await pressByEar(phone, /^10 of hearts/)
  await phone.sees(refusal)
  // Android reads it by itself.
  if (system === 'ios') expect(phone.device.announced).toContain(refusal)
  await pressByEar(phone, /^7 of spades/)
  await holdsCards(phone, 'belote', 7)
})

journey(
  'rami by ear: the card that is heard is chosen, and a question can be closed',
  async ({ startPhone }) => {
    const match = ramiPosition({
      hands: ['9h 10h * Kd Ks 2d 4d 8s 3c', '2h 9d Qs 5c'],
      melds: [],
      stock: '7d Qh',
      discards: '5s',
      openedSeats: [0],
      rules: { firstMeld: 51, turnSeconds: 0 },
      turnExpiresAt: null,
    })
    const phone = await startPhone(resuming('rami', match, 2))
    await phone.sees(/^King of spades/)
    await phone.rests()
    pressesWhatIsHeard(phone, CARD, 9)

    // The three cards together make 'Lay down' ask a question. Its 'Cancel' shows that it is open,
    // and must be gone after the close that was heard.
    for (const card of [/^9 of hearts/, /^10 of hearts/, /^Joker/]) await pressByEar(phone, card)
    await phone.tap('Lay down')
    await phone.sees('Cancel')
    await phone.rests()
    await pressByEar(phone, /^Close/)
    await phone.seesNo('Cancel')
  },
)

journey('a sheet is closed by whatever is heard to close it', async ({ startPhone }) => {
  const phone = await startPhone({ path: '/cafes' })
  await phone.tap(/^Governorate: /)
  await phone.sees(/^Manouba/)
  await phone.rests()
  // iOS hides what lies behind the sheet's panel.
  pressesWhatIsHeard(phone, /^Close$/, system === 'ios' ? 1 : 2)
  await pressByEar(phone, /^Close$/)
  await phone.seesNo(/^Manouba/)
})
