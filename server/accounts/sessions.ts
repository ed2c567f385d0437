import { createHmac, randomBytes, randomUUID, timingSafeEqual } from 'node:crypto'
import type { Database } from '../state/database'
import type { Account } from './accounts'

/** The player behind a request, as the access token names them. */
export type Player = { id: string; email: string; sessionId: string }

type Claims = { sub: string; email: string; session_id: string; exp: number }

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url')

/** Signs players in: a signed access token that runs out, and a refresh token that lasts as long as the session. */
export class Sessions {
  readonly #db: Database
  readonly #tokenLife: number
  readonly #secret: string

  constructor(db: Database, tokenLife: number) {
    this.#db = db
    this.#tokenLife = tokenLife
    db.insert('secrets', { name: 'tokens', value: randomBytes(32).toString('hex') }, '(name) do nothing')
    this.#secret = db.get<{ value: string }>(`select value from secrets where name = 'tokens'`)!.value
  }

  start(account: Account) {
    const id = randomUUID()
    const refreshToken = randomBytes(24).toString('base64url')
    this.#db.insert('sessions', { id, account_id: account.id, refresh_token: refreshToken })
    return this.#answer(account, id, refreshToken)
  }

  /** The answer to a renewal can get lost on its way, so the refresh token stays the same. */
  renew(refreshToken: string) {
    const session = this.#db.get<{ id: string; account_id: string }>(
      'select id, account_id from sessions where refresh_token = $refreshToken',
      { refreshToken },
    )
    if (!session) return null
    const account = this.#db.get<Account>('select * from accounts where id = $account_id', session)!
    return this.#answer(account, session.id, refreshToken)
  }

  /** The access token stays good until it runs out: signing out still uses it beside this call. */
  end({ sessionId }: Player) {
    this.#db.run('delete from sessions where id = $sessionId', { sessionId })
  }

  playerOf(accessToken: string): Player | null {
    const [header, body, signature] = accessToken.split('.')
    if (!signature) return null
    const given = Buffer.from(signature, 'base64url')
    const expected = this.#sign(`${header}.${body}`)
    if (given.length !== expected.length || !timingSafeEqual(given, expected)) return null
    const claims = JSON.parse(Buffer.from(body, 'base64url').toString()) as Claims
    if (claims.exp * 1000 <= Date.now()) return null
    return { id: claims.sub, email: claims.email, sessionId: claims.session_id }
  }

  #answer(account: Account, sessionId: string, refreshToken: string) {
    const now = Math.floor(Date.now() / 1000)
    const expiresAt = now + this.#tokenLife
    const body = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode({
      sub: account.id,
      email: account.email,
      session_id: sessionId,
      aud: 'authenticated',
      role: 'authenticated',
      iat: now,
      exp: expiresAt,
    })}`
    return {
      access_token: `${body}.${this.#sign(body).toString('base64url')}`,
      refresh_token: refreshToken,
      token_type: 'bearer',
      expires_in: this.#tokenLife,
      expires_at: expiresAt,
      user: describeUser(account),
    }
  }

  #sign(text: string) {
    return createHmac('sha256', this.#secret).update(text).digest()
  }
}

export const describeUser = (account: Account) => ({
  id: account.id,
  aud: 'authenticated',
  role: 'authenticated',
  email: account.email,
  email_confirmed_at: account.confirmed_at,
  app_metadata: {},
  user_metadata: account.metadata,
  identities: [],
  created_at: account.created_at,
})
