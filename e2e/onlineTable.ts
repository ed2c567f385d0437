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

/** A waiting room in which only its host sits so far. */
export const openWaitingRoom = (standIn: StandIn, host: { id: string }, game: GameKey, seats: number) =>
  perform({ ...standIn, player: null }, call => openRoom(call, host.id, newRoom(game, seats)))

const newRoom = (game: GameKey, seats: number, rules?: object) => ({
  game_key: game,
  name: 'Kahwet El Houma',
  rules: { ...defaultLaunchRules(game, seats), ...rules },
  stake_points: STAKE,
  target_players: seats,
})

/** A table in play that is not dealt yet, and ways to act as the server. No turn runs out unless a journey says so. */
export function openTable(standIn: StandIn, { game, players, seats = players.length, rules, quick }: Table) {
  const serve = <Result>(work: (call: Call) => Result) => perform({ ...standIn, player: null }, work)
  const [host, ...guests] = players
  for (const player of players) setBalance(standIn, player, 1000)
  const { id, code } = serve(call => {
    const opened = openRoom(call, host.id, {
      ...newRoom(game, seats, { turnSeconds: 0, ...rules }),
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

export const setBalance = ({ db }: StandIn, { id }: { id: string }, balance: number) =>
  db.run('update game_points set balance = $balance where user_id = $id', { id, balance })

/** Sends the application to the background, or brings it back. */
export const setVisibility = (phone: Page, value: DocumentVisibilityState) =>
  phone.evaluate(value => {
    Object.defineProperty(document, 'visibilityState', { value, configurable: true })
    document.dispatchEvent(new Event('visibilitychange'))
  }, value)

export async function returnToFront(phone: Page) {
  await setVisibility(phone, 'hidden')
  await setVisibility(phone, 'visible')
}

export const button = (phone: Page, name: string | RegExp) => phone.getByRole('button', { name, exact: true })
export const press = (phone: Page, name: string | RegExp) => button(phone, name).click()
/** Presses a button of the open sheet: another of the same name may stand behind it. */
export const answer = (phone: Page, name: string) =>
  phone.getByRole('dialog').getByRole('button', { name, exact: true }).click()
export const choose = (phone: Page, name: string | RegExp) => phone.getByRole('radio', { name }).click()
export const sees = (phone: Page, text: string | RegExp) => phone.getByText(text).first().waitFor()
