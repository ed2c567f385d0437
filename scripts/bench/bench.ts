// Prints how quick the application is. Times mean something only on a machine that does nothing else.
//
//   npm run bench                  everything
//   npm run bench -- start table   some of: start, table, bots
//   npm run bench -- rami          one game's bots
import { gameCatalog, isGameKey } from '@/model/games'
import { startStandIn } from '../../server/standIn'
import { launchBrowser, provideBrowser } from '../browser'
import { buildWeb, WEB_BUILD } from '../webBuild'
import { benchBots } from './bots'
import { benchStart } from './start'
import { benchTable } from './tableFrames'

const named = process.argv.slice(2)
const wanted = (name: string) => named.length === 0 || named.includes(name)

if (wanted('start') || wanted('table')) {
  provideBrowser()
  await buildWeb()
  const standIn = await startStandIn({ port: 0, database: ':memory:', app: WEB_BUILD })
  const browser = await launchBrowser()
  if (wanted('start')) await benchStart(browser, standIn.origin)
  if (wanted('table')) await benchTable(browser, standIn.origin)
  await browser.close()
  await standIn.close()
}
await benchBots(wanted('bots') ? gameCatalog.map(({ id }) => id) : named.filter(isGameKey))
