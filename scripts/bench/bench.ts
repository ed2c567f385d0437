// Prints how quick the application is. Times mean something only on a machine that does nothing else.
//
//   npm run bench                  everything
//   npm run bench -- start table   some of: start, table, bots
//   npm run bench -- table rami    only this game's table; `bots rami` its bots, `rami` both
import { gameCatalog, isGameKey } from '@/model/games'
import { startStandIn } from '../../server/standIn'
import { launchBrowser, provideBrowser } from '../browser'
import { buildWeb, WEB_BUILD } from '../webBuild'
import { benchBots } from './bots'
import { benchStart } from './start'
import { benchTables } from './tableFrames'

const named = process.argv.slice(2)
const unknown = named.find(name => !isGameKey(name) && !['start', 'table', 'bots'].includes(name))
if (unknown) throw new Error(`The bench knows no "${unknown}".`)

const games = named.some(isGameKey) ? named.filter(isGameKey) : gameCatalog.map(({ id }) => id)
const wanted = (name: string) =>
  named.length === 0 || named.includes(name) || (name !== 'start' && named.every(isGameKey))

if (wanted('start') || wanted('table')) {
  provideBrowser()
  await buildWeb()
  const standIn = await startStandIn({ port: 0, database: ':memory:', app: WEB_BUILD })
  const browser = await launchBrowser()
  if (wanted('start')) await benchStart(browser, standIn.origin)
  if (wanted('table')) await benchTables(browser, standIn.origin, games)
  await browser.close()
  await standIn.close()
}
if (wanted('bots')) await benchBots(games)
