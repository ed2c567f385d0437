import type { Page } from 'playwright-core'
import type { GameKey } from '@/model/games'
import { defaultLaunchRules } from '@/model/launchDefaults'
import type { RoomRow } from '@/model/rooms/roomRecord'
import { keepMatch, readMatch } from '../server/play/matches'
import type { ServedMatch } from '../server/play/onlineGame'
import { playTurnThatIsOver } from '../server/play/turns'
import { fillWithBots, findRoom, openRoom, startRoom, takeSeat } from '../server/rooms/rooms'
import type { StandIn } from '../server/standIn'
import type { Call } from '../server/state/call'
import { perform } from '../server/state/perform'

type Table = {
  game: GameKey
  /** In the order of their seats; the first is the host. Bots take what is left. */
  players: { id: string }[]
  seats?: number
  rules?: object
  /** The players met in the queue. */
  quick?: boolean
}

export const STAKE = 200

/** A table in play without its cards yet, and the server's hand in it. No turn runs out unless a journey says so. */
export function openTable(standIn: StandIn, { game, players, seats = players.length, rules, quick }: Table) {
  const serve = <Result>(work: (call: Call) => Result) => perform({ ...standIn, player: null }, work)
  const [host, ...guests] = players
  for (const { id } of players)
    standIn.db.run('update game_points set balance = 1000 where user_id = $id', { id })
  const { id, code } = serve(call => {
    const opened = openRoom(call, host.id, {
      game_key: game,
      name: 'Kahwet El Houma',
      rules: { ...defaultLaunchRules(game, seats), turnSeconds: 0, ...rules },
      stake_points: STAKE,
      target_players: seats,
      ...(quick && { fill_at: new Date().toISOString() }),
    })
    for (const guest of guests) takeSeat(call, opened, guest.id)
    fillWithBots(call, opened)
    startRoom(call, opened)
    return opened
  })
  const room = (): RoomRow => findRoom(standIn.db, 'id', id)
  const match = () => readMatch(standIn.db, id)

  /** Puts the match, or some of its fields, as a journey needs them, and tells the phones. */
  function lay(fields: object) {
    const held = match()
    const next = {
      ...held,
      ...fields,
      id: held?.id ?? crypto.randomUUID(),
      roomId: id,
      version: (held?.version ?? 0) + 1,
      updatedAt: new Date().toISOString(),
    }
    serve(call => keepMatch(call, room(), next as ServedMatch))
  }

  return {
    path: `/table/${game}/${code}`,
    room,
    match,
    lay,
    serve,
    /** The time of the running turn is up. */
    runOut: () => lay({ turnExpiresAt: new Date().toISOString() }),
    /** The server plays the running turn, without waiting for a phone to ask. */
    playTurn: () => serve(call => playTurnThatIsOver(call, room(), match()!)),
  }
}

export const balanceOf = ({ db }: StandIn, { id }: { id: string }) =>
  db.get<{ balance: number }>('select balance from game_points where user_id = $id', { id })?.balance

/** The player looks at another application, and comes back. */
export const returnToFront = (phone: Page) =>
  phone.evaluate(() => {
    for (const value of ['hidden', 'visible']) {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true })
      document.dispatchEvent(new Event('visibilitychange'))
    }
  })

export const button = (phone: Page, name: string | RegExp) => phone.getByRole('button', { name, exact: true })
export const press = (phone: Page, name: string | RegExp) => button(phone, name).click()
/** The same button may stand behind the sheet that is open. */
export const answer = (phone: Page, name: string) =>
  phone.getByRole('dialog').getByRole('button', { name, exact: true }).click()
export const sees = (phone: Page, text: string | RegExp) => phone.getByText(text).first().waitFor()
