/*
 * Runs a backend, its web pages and a built application on two ports of localhost, both over the
 * same database, sessions, realtime hub and faults. A request enters `serve`, which may turn it
 * away or act out a fault, then `answer`, where the first matching route wins, and goes back
 * through `serve` to the socket. Start-up fills the state before a port opens; from then on a
 * timer performs the chores every second until `close`.
 */
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http'
import { answerAuth } from './accounts/auth'
import { Sessions } from './accounts/sessions'
import { answerStorage } from './cafes/pictures'
import { seedCafes } from './cafes/seedCafes'
import { chores } from './chores'
import { answerBuiltApp } from './http/builtApp'
import { answerData } from './http/dataInterface'
import { Faults } from './http/faults'
import { allowLocalPages, bearerToken, listen, readRequest } from './http/http'
import { refusal } from './http/refusals'
import { answerWebApi } from './http/webApi'
import { answerDownload } from './notifications/releases'
import { answerCounter } from './pages/counter'
import { showDemoSignIn, showPhones } from './pages/phones'
import { answerProvider } from './pages/provider'
import { sitePages } from './pages/site'
import { answerWorkbench } from './pages/workbench'
import { Realtime } from './realtime/realtime'
import { excuseQueue } from './rooms/matchmaking'
import { excuseHosts } from './rooms/rooms'
import { seedPlayers } from './seed/seed'
import { Database } from './state/database'
import { perform } from './state/perform'

type Options = {
  /** 0 takes any free one. */
  port: number
  /** The file that keeps the state; `:memory:` forgets it. */
  database: string
  /** The folder of the application, built for the browser. */
  app: string
  /** The address of the development server, when that has the application. */
  appOrigin?: string
  /** Seconds until an access token runs out. */
  tokenLife?: number
}

const interfaces = [
  ['/auth/v1/', answerAuth],
  ['/rest/v1/', answerData],
  ['/api/', answerWebApi],
  ['/storage/v1/object/public/', answerStorage],
] as const

export type StandIn = Awaited<ReturnType<typeof startStandIn>>

/** The hosted backend, the web site and the application itself, at one address of this machine. */
export async function startStandIn({ port, database, app, appOrigin = '', tokenLife = 3600 }: Options) {
  const db = new Database(database)
  // Looks for any row first, so a restart keeps what is already there. A seeding that throws is
  // rolled back whole, and the next start tries again.
  if (!db.get('select 1 from accounts')) db.transaction(() => seedPlayers(db))
  if (!db.get('select 1 from cafes')) db.transaction(() => seedCafes(db))
  excuseHosts(db)
  excuseQueue(db)
  const sessions = new Sessions(db, tokenLife)
  const faults = new Faults()
  const realtime = new Realtime(db, sessions, faults)

  async function answer(request: Request): Promise<Response> {
    const { pathname } = new URL(request.url)
    // Has to come before the lookup below, since `/auth/v1/` would match this path too.
    if (pathname === '/auth/v1/authorize') return answerProvider(request, db)
    const [, answerInterface] = interfaces.find(([prefix]) => pathname.startsWith(prefix)) ?? []
    if (answerInterface) {
      const token = bearerToken(request)
      const player = token ? sessions.playerOf(token) : null
      // Without a token the request goes on as a guest, with `player` null. A token that leads to
      // no player ends here and is not treated as a guest.
      if (token && !player) return refusal(401, '28000', 'JWT expired')
      return answerInterface(request, { db, realtime, sessions, player, origin: door.origin })
    }
    if (pathname === '/phones') return showPhones([door.origin, secondDoor.origin])
    if (pathname.startsWith('/phones/')) return showDemoSignIn(db, pathname.slice('/phones/'.length))
    if (/^\/downloads?\//.test(pathname)) return answerDownload(db, pathname)
    if (Object.hasOwn(sitePages, pathname)) return sitePages[pathname]()
    const page = await answerWorkbench(request, { db, faults, realtime })
    if (page) return page
    const counter = await answerCounter(request, { db, realtime, origin: door.origin }, appOrigin)
    if (counter) return counter
    // `/functions/v1/x` belongs to no interface above; it gets a 501 here instead of reaching the
    // built application.
    if (request.method !== 'GET' || /^\/\w+\/v1\//.test(pathname)) {
      return refusal(501, 'NOT_IMPLEMENTED', `Not on this server: ${request.method} ${pathname}.`)
    }
    return answerBuiltApp(app, pathname)
  }

  async function serve(incoming: IncomingMessage, outgoing: ServerResponse) {
    const cors = allowLocalPages(incoming)
    if (!cors) return void outgoing.writeHead(403).end('This server answers pages of this machine alone.')
    // Preflights end before `faults.meet`, so they never meet a fault.
    if (incoming.method === 'OPTIONS') return void outgoing.writeHead(204, cors).end()

    const met = faults.meet(incoming.url!)
    // The request is not carried out, and the client waits until it gives up or `close` cuts it
    // off.
    if (met?.fault === 'no-answer') return
    const response = met?.answer ?? (await readRequest(incoming).then(answer).catch(reportFailure))
    // By now the work has run, unless the fault brought its own answer: the client sees a broken
    // connection although its change may be stored.
    if (met?.fault === 'answer-lost') return void incoming.socket.destroy()
    outgoing.writeHead(response.status, { ...cors, ...Object.fromEntries(response.headers) })
    // `writeHead` alone holds the headers back until there is a body, so they are pushed out here,
    // and the body never follows.
    if (met?.fault === 'answer-stalls') return outgoing.flushHeaders()
    outgoing.end(Buffer.from(await response.arrayBuffer()))
  }

  async function open(wanted: number) {
    const server = createServer((incoming, outgoing) => void serve(incoming, outgoing))
    server.on('upgrade', (incoming, socket, head) => {
      // Upgrades do not pass through `serve`, so the same check is made here.
      if (allowLocalPages(incoming)) realtime.accept(incoming, socket, head)
      else socket.destroy()
    })
    const opened = await listen(server, wanted)
    return { server, port: opened, origin: `http://localhost:${opened}` }
  }
  // Browsers keep a storage for each port: the second one is there for a second phone beside the first.
  const door = await open(port)
  // With port 0 the second door takes a free port as well; with 8000 it asks for 8001.
  const secondDoor = await open(port && door.port + 1)

  const rounds = setInterval(() => {
    for (const chore of chores) {
      // Each chore has its own transaction, and catching inside the loop lets the next ones run
      // after one has failed.
      try {
        perform({ db, realtime, player: null, origin: door.origin }, chore)
      } catch (error) {
        console.error(error)
      }
    }
  }, 1_000)

  return {
    db,
    faults,
    realtime,
    port: door.port,
    origin: door.origin,
    async close() {
      // The timer stops before the database closes, so no chore finds it closed.
      clearInterval(rounds)
      // `closeAllConnections` leaves upgraded sockets alone, so they are cut separately.
      realtime.cutConnections()
      for (const { server } of [door, secondDoor]) {
        server.close()
        server.closeAllConnections()
      }
      db.close()
    },
  }
}

/**
 * Turns the failure into a response, so that `serve` can still send it with the CORS headers; the
 * cause goes to the console alone.
 */
function reportFailure(error: unknown): Response {
  console.error(error)
  return refusal(500, 'XX000', 'The stand-in failed. Its console tells why.')
}
