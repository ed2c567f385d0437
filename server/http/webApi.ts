/*
 * Answers the phones' calls under one prefix. The operations are turned into a list of routes
 * once, at loading; a request is matched to a route, its body is checked by the route's schema,
 * and the operation runs through `perform`. Results and known errors both leave as envelopes, and
 * other errors are thrown on.
 */
import { z } from 'zod'
import type { Player } from '../accounts/sessions'
import { operations } from '../operations/operations'
import type { Realtime } from '../realtime/realtime'
import { ApiRefusal, Refusal } from '../state/call'
import type { Database } from '../state/database'
import { perform } from '../state/perform'

const PREFIX = '/api/mobile/v1'

/**
 * A key holds the method and the path, parted by one space.
 */
const routes = Object.entries(operations).map(([route, { body, run }]) => {
  const [method, pathname] = route.split(' ')
  return { method, pattern: new URLPattern({ pathname: PREFIX + pathname }), body, run }
})

type Services = { db: Database; realtime: Realtime; player: Player | null; origin: string }

/** The web site's API for phones. Its answers are envelopes, unless an operation gives a whole response. */
export async function answerWebApi(request: Request, services: Services): Promise<Response> {
  try {
    const data = await runOperation(request, services)
    return data instanceof Response ? data : Response.json({ ok: true, data })
  } catch (error) {
    const { code, message, messageKey, status } = asRefusal(error)
    return Response.json({ ok: false, error: { code, message, messageKey } }, { status })
  }
}

async function runOperation(request: Request, services: Services) {
  // The first match wins, so a fixed path must stand before a pattern that would also fit it.
  const route = routes.find(({ method, pattern }) => method === request.method && pattern.test(request.url))
  if (!route) {
    const asked = `${request.method} ${new URL(request.url).pathname}`
    throw new ApiRefusal('NOT_IMPLEMENTED', `Not on this server: ${asked}.`, undefined, 501)
  }
  // Other methods than POST are checked as an empty object, which their schema has to accept.
  const body = route.body.parse(request.method === 'POST' ? await request.json() : {})
  const path = route.pattern.exec(request.url)!.pathname.groups
  return perform(services, call => route.run(call, body as never, path))
}

function asRefusal(error: unknown): ApiRefusal {
  // This comes first so that a refusal with its own code and status keeps them.
  if (error instanceof ApiRefusal) return error
  if (error instanceof Refusal && error.message === 'UNAUTHORIZED') {
    return new ApiRefusal('UNAUTHENTICATED', 'Sign in to continue.', 'common.signInToContinue', 401)
  }
  // A plain refusal's message serves as both code and text.
  if (error instanceof Refusal) return new ApiRefusal(error.message, error.message)
  if (error instanceof z.ZodError || error instanceof SyntaxError) {
    return new ApiRefusal('INVALID_INPUT', 'The request is not understood.')
  }
  throw error
}
