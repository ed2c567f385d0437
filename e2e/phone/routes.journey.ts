/*
 * Opens the app's routes by link and checks that each shows something of its own. Three tables map
 * route files to a text: for a guest, for a player, and for routes that need a room. The first
 * journey compares their keys with the files under src/routes, so a new route fails until it is
 * listed. Two others walk a whole table through visit on a single phone, which makes the order of
 * the entries matter: a text must not be on the screen that the entry before it left.
 */
import { globSync } from 'node:fs'
import { expect } from 'vitest'
import { cafeIdOf, tableTokenOf } from '../../server/cafes/seedCafes'
import { newPlayer, newRichPlayer } from '../journey'
import { openTable, openWaitingRoom } from '../onlineTable'
import { journey, seesHome } from './journey'
import type { Name, Phone } from './played/phone'

/** Each route by its file, with something that it shows and the one before it does not. */
type Routes = Record<string, Name>

const ofGuests: Routes = {
  'sign-in': 'Welcome back to the table',
  'sign-up': 'Create your player profile',
  verify: 'Verify your email',
  'forgot-password': 'Send recovery code',
  'reset-password': 'Update password',
  'auth/callback': /did not load/,
}

/**
 * Three entries wait for 'Play online' and must not follow one another, or the check in visit
 * would find the text before the route opens.
 */
const ofPlayers: Routes = {
  '(tabs)/champs': /^First place: Amira/,
  '(tabs)/friends': 'Find a friend',
  '(tabs)/cafes': /^Rokn El Karta\. Nearby/,
  '(tabs)/store': 'Sahha!',
  '(tabs)/home': 'Play online',
  profile: 'Edit profile',
  '+not-found': 'Play online',
  settings: 'Larger cards',
  lobby: 'Join table',
  'rules/[game]': /^Step 1: /,
  'games/[game]/launch': 'Table name',
  'games/[game]/practice': 'Start practice',
  'cafe/[id]/index': 'Café photo 1',
  'cafe/[id]/menu': 'Search menu items',
  scan: 'Camera viewfinder',
  'order/[token]': 'Table 4',
  index: 'Play online',
  'daily-claim': /^Come back after midnight/,
  // A link must also lead past the daily claim, which is a sheet.
  'practice/[game]': /^Round 1/,
}

const ofRooms: Routes = { 'match/[code]': 'Copy the room code', 'table/[game]/[code]': /^Round 1/ }

/**
 * Both rooms of the last journey are belote too, since visit takes the game of a table's path from
 * here and only the code from its caller.
 */
const params = { game: 'belote', id: cafeIdOf('zohra'), token: tableTokenOf('zohra', '4') }

async function visit(phone: Phone, [file, shows]: [string, Name], more: Record<string, string> = {}) {
  const values: Record<string, string> = { ...params, ...more }
  // '(tabs)/cafes' becomes 'cafes', 'cafe/[id]/index' becomes 'cafe/' with the id filled in, and
  // 'index' becomes the empty path.
  const path = file.replace(/\(tabs\)\/|\/?index$|\+/, '').replace(/\[(\w+)\]/g, (_, name) => values[name])
  expect(phone.find(shows).length, `${shows} is there before ${file} opens`).toBe(0)
  await phone.open(`/${path}?email=rim@example.test`)
  await phone.sees(shows)
  await phone.scrollToEnd()
}

journey('no route is left out here', () => {
  const files = globSync('**/*.tsx', { cwd: 'src/routes', exclude: ['**/_layout.tsx', 'dev/**'] })
  const visited = Object.keys({ ...ofGuests, ...ofPlayers, ...ofRooms }).map(file => `${file}.tsx`)
  // Fails both for a file without an entry and for an entry whose file is gone.
  expect(visited.toSorted()).toEqual(files.toSorted())
})

journey('the routes of a guest open', async ({ startPhone }) => {
  const phone = await startPhone({ path: '/home' })
  await seesHome(phone)
  for (const route of Object.entries(ofGuests)) await visit(phone, route)
})

journey('the routes of a player open', async ({ standIn, startPhone }) => {
  const phone = await startPhone({ player: newPlayer(standIn) })
  for (const route of Object.entries(ofPlayers)) await visit(phone, route)
})

journey("a link to the router's own list of routes leads home", async ({ startPhone }) => {
  // Starts away from home, so that seeing home proves where the link led.
  const phone = await startPhone({ path: '/settings' })
  await phone.sees('Larger cards')
  await phone.open('/_sitemap')
  await seesHome(phone)
})

journey('a waiting room and a table open', async ({ standIn, startPhone }) => {
  const [host, player] = [newRichPlayer(standIn), newPlayer(standIn)]
  const [waitingRoom, table] = Object.entries(ofRooms)
  const { code } = openWaitingRoom(standIn, host, 'belote', 4)
  await visit(await startPhone({ player: host }), waitingRoom, { code })
  const { room } = openTable(standIn, { game: 'belote', players: [player], seats: 4 })
  await visit(await startPhone({ player }), table, { code: room().code })
})
