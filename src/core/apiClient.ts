import { isAuthRetryableFetchError } from '@supabase/supabase-js'
import { ApiError, type ApiEnvelope, NO_CONNECTION } from './apiError'
import { appBuildHeaders } from './appBuild'
import { backendClient } from './backendClient'
import { env } from './env'
import { fetchWithTimeout } from './fetchWithTimeout'
import { renewToken } from './sessionRenewal'
import { markUpdateRequired } from './updateRequired'

type Options = {
  /** False for the few operations that a guest may ask for. */
  auth?: boolean
  signal?: AbortSignal
}

/** Asks the web API and gives the answer's data, not yet checked. Fails with an `ApiError` or the caller's abort. */
export const apiGet = (path: string, options?: Options) => request(path, { method: 'GET' }, options)

export const apiPost = (path: string, body?: object | null, options?: Options) =>
  request(path, { method: 'POST', body: JSON.stringify(body ?? {}) }, options)

type Message = { method: 'GET' } | { method: 'POST'; body: string }

async function request(path: string, message: Message, { auth = true, signal }: Options = {}) {
  const ask = (token?: string) => send(path, message, token, signal)
  if (!auth) return readAnswer(await ask(), message)

  const { access_token: token, user } = await currentSession()
  const answer = await ask(token)
  const renewed = answer.status === 401 && (await renewToken(backendClient, token).catch(() => null))
  // Another player may have signed in meanwhile.
  return readAnswer(
    renewed && renewed.user.id === user.id ? await ask(renewed.access_token) : answer,
    message,
  )
}

async function currentSession() {
  // A device store that can't be read gives no session either.
  const answer = await backendClient.auth.getSession().catch(() => null)
  if (answer?.data.session) return answer.data.session
  // The player is signed in, but the session has run out and can't be renewed from here.
  if (isAuthRetryableFetchError(answer?.error)) throw noConnection()
  throw new ApiError({
    code: 'UNAUTHENTICATED',
    status: 401,
    message: 'Sign in to continue.',
    messageKey: 'common.signInToContinue',
  })
}

async function send(path: string, message: Message, token?: string, signal?: AbortSignal) {
  const headers = {
    Accept: 'application/json',
    ...(message.method === 'POST' && { 'Content-Type': 'application/json' }),
    ...(token && { Authorization: `Bearer ${token}` }),
    ...appBuildHeaders(),
  }
  try {
    return await fetchWithTimeout(`${env.apiUrl}/api/mobile/v1${path}`, { ...message, headers, signal })
  } catch (error) {
    throw error instanceof Error && error.name === 'AbortError' ? error : noConnection()
  }
}

async function readAnswer(answer: Response, { method }: Message): Promise<unknown> {
  const { status } = answer
  const envelope = await answer.json().then(asEnvelope, () => null)
  if (!envelope) throw isNotDeployed(answer) ? notDeployed(status) : badResponse(status)
  // A status outside 2xx never confirms a change, whatever its body says.
  if (envelope.ok === true && method === 'POST' && !answer.ok) throw badResponse(status)
  if (envelope.ok === true) return envelope.data
  if (status === 426 && envelope.error?.code === 'UPDATE_REQUIRED') markUpdateRequired()
  throw new ApiError({ code: '', message: '', ...envelope.error, status })
}

const asEnvelope = (payload: unknown) =>
  typeof payload === 'object' && payload !== null && !Array.isArray(payload) && 'ok' in payload
    ? (payload as ApiEnvelope)
    : null

/** A web page in place of an answer means an older server, unless it is a gateway's report of an outage. */
function isNotDeployed({ status, headers }: Response) {
  const isPage = headers.get('content-type')?.toLowerCase().includes('text/html')
  return status === 404 || (isPage && status < 500)
}

const noConnection = () => new ApiError({ code: 'NETWORK', status: 0, message: NO_CONNECTION })

const notDeployed = (status: number) =>
  new ApiError({
    code: 'NOT_DEPLOYED',
    status,
    message: 'This needs a newer version of the Tarvelo server.',
  })

const badResponse = (status: number) =>
  new ApiError({
    code: 'BAD_RESPONSE',
    status,
    message: 'The server sent an unexpected answer. Try again.',
  })
