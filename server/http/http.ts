import type { IncomingMessage, Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { buffer } from 'node:stream/consumers'

const LOOPBACK = '127.0.0.1'
const localNames = new Set(['localhost', LOOPBACK])

const isLocal = (address: string) => URL.canParse(address) && localNames.has(new URL(address).hostname)

/**
 * The CORS headers for a page of this machine, whatever its port. Null for any other origin: a web
 * site that the developer visits must not reach the test accounts.
 */
export function allowLocalPages({ headers }: IncomingMessage): Record<string, string> | null {
  const { host, origin } = headers
  if (!isLocal(`http://${host}`) || (origin && !isLocal(origin))) return null
  return {
    'Access-Control-Allow-Origin': origin ?? '*',
    'Access-Control-Allow-Methods': 'GET, POST, PUT',
    'Access-Control-Allow-Headers': headers['access-control-request-headers'] ?? '',
    'Access-Control-Max-Age': '600',
    Vary: 'Origin',
  }
}

export async function readRequest(incoming: IncomingMessage): Promise<Request> {
  const { method, headers, url } = incoming
  return new Request(new URL(url!, `http://${headers.host}`), {
    method,
    headers: headers as Record<string, string>,
    body: method === 'GET' || method === 'HEAD' ? undefined : await buffer(incoming),
  })
}

/** The player's access token. The client key stands in its place for a guest. */
export function bearerToken({ headers }: Request): string | null {
  const token = headers.get('authorization')?.replace(/^Bearer /i, '')
  return token && token !== headers.get('apikey') ? token : null
}

/** Opens the port, or the next free one after it, and tells which. */
export async function listen(server: Server, port: number): Promise<number> {
  const { promise, resolve, reject } = Promise.withResolvers<void>()
  server.once('error', reject).listen(port, LOOPBACK, resolve)
  try {
    await promise
    return (server.address() as AddressInfo).port
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code !== 'EADDRINUSE') throw error
    return await listen(server, port + 1)
  } finally {
    server.off('error', reject)
  }
}
