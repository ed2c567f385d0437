import { expect } from 'vitest'
import { signedInPhone } from '../../server/fixtures/phoneFixture'
import { newPlayer } from '../journey'
import { openTable } from '../onlineTable'
import { journey, seesHome, system } from './journey'
import { untimedChkobba } from './positions'

journey('the way back leads from a screen to home', async ({ standIn, startPhone }) => {
  const phone = await startPhone({ player: newPlayer(standIn) })
  await phone.open('/settings')
  await phone.sees('Larger cards')
  await phone.back()
  await seesHome(phone)
})

journey('a room code may be typed in small letters', async ({ standIn, startPhone }) => {
  const phone = await startPhone({ player: newPlayer(standIn) })
  await phone.open('/lobby')
  await phone.type('Room code', 'kahwa')
  await phone.tap('Join table')
  // The code was typed as kahwa, and the message names it in capitals. No such room has to exist,
  // as the refusal already shows which code was looked up.
  await phone.sees('Room KAHWA was not found')
})

if (system === 'android') {
  journey(
    'the back button closes a window, asks at a table, and leaves from home',
    async ({ standIn, startPhone }) => {
      const player = newPlayer(standIn)
      const table = openTable(standIn, { game: 'chkobba', players: [player, newPlayer(standIn)] })
      table.lay(untimedChkobba({ hands: ['7d', 'Kc'], table: '7h 2s' }))
      const phone = await startPhone({ player })
      // A phone started with a player stands at home, so this first press has no screen to return
      // to and sends the application to the background.
      await phone.back()
      expect(phone.device.state.app).toBe('background')

      // The application must be active again before the table is opened.
      phone.device.setAppState('active')
      await phone.open(table.path)
      await phone.sees('7 of diamonds')
      await phone.tap('Reactions and gifts')
      await phone.sees('On fire')
      // The first press only closes the window of reactions, and the cards are still there. The
      // second finds no window open and brings up the question about leaving.
      await phone.back()
      await phone.sees('7 of diamonds')
      await phone.back()
      await phone.sees(/^Leave .*\?$/)
    },
  )

  journey('Expo Go has no push, and runs without it', async ({ standIn, startPhone }) => {
    const phone = await startPhone({ player: newPlayer(standIn), inExpoGo: true })
    await phone.tap('Settings')
    await phone.sees('Larger cards')
  })
}

journey(
  'the screen stays on at a table, while the player looks at it and the match runs',
  async ({ standIn, startPhone }) => {
    const player = newPlayer(standIn)
    const table = openTable(standIn, { game: 'chkobba', players: [player, newPlayer(standIn)] })
    table.lay(untimedChkobba({ hands: ['7d', 'Kc'], table: '7h 2s' }))
    const phone = await startPhone({ player })
    // Waits until the set of those who keep the screen awake is filled or empty, as asked. The
    // comparison with zero binds first: with one entry, 1 > 0 is true, which matches on = true and
    // keeps waiting for on = false.
    const staysOn = (on: boolean) =>
      phone.until(
        `The screen never ${on ? 'stayed on' : 'could sleep'}`,
        () => phone.device.awakeFor.size > 0 === on,
      )
    await staysOn(false)

    await phone.open(table.path)
    await phone.sees('7 of diamonds')
    await staysOn(true)
    // The table stays open beneath the rules, but the player no longer looks at it, so the screen
    // may sleep until the way back.
    await phone.tap('Rules')
    await staysOn(false)
    await phone.back()
    await staysOn(true)
    phone.device.setAppState('background')
    await staysOn(false)
    phone.device.setAppState('active')
    await staysOn(true)

    // The phone is still on the table's screen here. Only the end of the match can release the
    // screen, since nothing was closed or covered.
    table.lay({ status: 'finished', turnSeat: null, winnerTeam: 'nous' })
    await staysOn(false)
    await phone.tap('Back')
    await seesHome(phone)
    await staysOn(false)
  },
)

journey(
  'back from the background, the table shows what was played meanwhile',
  async ({ standIn, startPhone }) => {
    const player = newPlayer(standIn)
    const table = openTable(standIn, { game: 'chkobba', players: [player, newPlayer(standIn)] })
    // Both positions have the same hands and differ only in the cards on the table, so the queen
    // of hearts can only come from the second one.
    const lay = (cards: string) => table.lay(untimedChkobba({ hands: ['7d 3c', 'Kc'], table: cards }))
    lay('2s')
    const phone = await startPhone({ player })
    await phone.open(table.path)
    await phone.sees(/^2 of spades/)
    // The table must be connected before the application leaves, or the queen could arrive with
    // the first connection.
    await phone.sees('Live')

    phone.device.setAppState('background')
    // The event is lost, as it is for an application that the system has put to sleep.
    standIn.faults.switchOn('realtime-silent')
    lay('2s Qh')
    // The fault ends before the application returns, but the lost event is not laid again. The
    // table has to catch up by itself.
    standIn.faults.switchOff('realtime-silent')
    phone.device.setAppState('active')
    await phone.sees(/^Queen of hearts/)
  },
)

if (system === 'ios') {
  journey('clock and battery can be read on a light page, on felt and at a table', async ({ startPhone }) => {
    const phone = await startPhone({ path: '/settings' })
    await phone.tap('Light')
    await phone.until('The clock is not dark', () => phone.clock() === 'dark')
    await phone.open('/champs')
    await phone.until('The clock is not light', () => phone.clock() === 'light')
    await phone.open('/practice/belote')
    await phone.sees(/^Round 1/)
    // No waiting here: the clock was already light on the page before, and must still be so once
    // the round is shown.
    expect(phone.clock()).toBe('light')
  })
}

journey('a tap on a notification is followed, also at a start', async ({ standIn, startPhone }) => {
  const player = newPlayer(standIn)
  const phone = await startPhone({ player })
  phone.device.setAppState('background')
  const hatem = await signedInPhone(standIn.origin, 'hatem')
  await hatem.rpc('request_friend', { p_addressee_id: player.id })
  phone.tapNotification({ kind: 'friend_request' })
  await phone.tap(/^Accept: Hatem/)

  const { disk, thread } = phone.device
  thread.stop()
  // The tap is given as a start option, so it is already recorded when the script launches,
  // instead of reaching a running application.
  const restarted = await startPhone({ disk, notification: { kind: 'weekly_award' } })
  await restarted.sees(/^First place: Amira/)
})

journey('the ways back to a table open no second one', async ({ standIn, startPhone }) => {
  const player = newPlayer(standIn)
  const code = openTable(standIn, { game: 'belote', players: [player], seats: 4 }).room().code
  const phone = await startPhone({ player })
  await phone.open(`/table/belote/${code}`)
  await phone.sees(/^Round 1/)
  // Counts the native screens that are mounted, including those covered by others.
  const countScreens = () =>
    [...phone.device.tree.views.values()].filter(({ name }) => name === 'RNSScreen').length
  const before = countScreens()
  // Both halves are needed. With two screens before, a second table on top would also show round
  // 1, but would make three.
  const isBack = () => phone.find(/^Round 1/).length > 0 && countScreens() === before

  await phone.open('/lobby?room=KAHWA')
  await phone.tap('Return to table')
  await phone.until('The invitation led to a second table', isBack)

  await phone.tap('Rules')
  // Until the rules are up, the table is still in front with the old count, and isBack would hold
  // before the notification had done anything.
  await phone.sees(/^Step 1: /)
  phone.tapNotification({ kind: 'seat_taken', roomCode: code, game: 'belote' })
  await phone.until('The notification led to a second table', isBack)
})

journey('a swipe turns from home to the store', async ({ standIn, startPhone }) => {
  const phone = await startPhone({ player: newPlayer(standIn) })
  // A negative x moves the finger to the left, which brings in the page on the right.
  await phone.drag('Play online', { x: -200, y: 0 })
  await phone.sees(/^Characters/)
})
