import { mkdirSync, rmSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { queueTimes } from './rooms/matchmaking'
import { DEMO_PASSWORD, demoPlayers, emailOf } from './seed/seed'
import { startStandIn } from './standIn'

const { values } = parseArgs({
  options: {
    port: { type: 'string', default: '4600' },
    /** The address of the development server, when that has the application. */
    app: { type: 'string' },
    /** Forgets all accounts, rooms and matches. */
    fresh: { type: 'boolean', default: false },
    /** Seconds until an access token runs out: 60 shows renewals. */
    'token-life': { type: 'string', default: '3600' },
    /** Seconds until bots take the free seats of a quick match. */
    'bots-after': { type: 'string', default: '15' },
    /** Seconds for which the queue keeps the seat of a player who has stopped polling. */
    'seat-kept': { type: 'string', default: '12' },
  },
})
queueTimes.fill = Number(values['bots-after']) * 1000
queueTimes.silence = Number(values['seat-kept']) * 1000

const folder = '.cache/stand-in'
if (values.fresh) rmSync(folder, { recursive: true, force: true })
mkdirSync(folder, { recursive: true })

const wanted = Number(values.port)
const { port, origin } = await startStandIn({
  port: wanted,
  database: `${folder}/state.db`,
  app: 'dist/web',
  appOrigin: values.app,
  tokenLife: Number(values['token-life']),
})
if (port !== wanted) console.log(`Port ${wanted} is taken by another program, so Tarvelo uses ${port}.`)

const app = values.app
  ? `The app      ${values.app}`
  : `Two phones   ${origin}/phones\n  One phone    ${origin}`

console.log(`
  Tarvelo is open.

  ${app}
  Mailbox      ${origin}/mailbox
  Café counter ${origin}/counter
  Workbench    ${origin}/workbench

  Demo players, all with the password ${DEMO_PASSWORD}:
${demoPlayers.map(player => `    ${emailOf(player).padEnd(24)}${player.name}`).join('\n')}

  Ctrl+C closes it. Accounts and games are kept; "npm start -- --fresh" starts over.
`)
