/*
 * Turns a password, refresh token, provider code, Apple token or mailed code into a session, and
 * reads or changes the account of a player who is signed in. `answerAuth` picks a handler by
 * method and path; the handler checks the body against a schema, finds the account and lets
 * `Sessions` build the tokens. Refusals are returned as responses, while a body that fails its
 * schema throws and becomes a 400 in one place. The caller works out `player` beforehand, as
 * nothing here reads the access token.
 */
import { createHash } from 'node:crypto'
import { z } from 'zod'
import type { Database } from '../state/database'
import { type Account, accountFromProvider, findAccount, normalizeEmail } from './accounts'
import { redeemCode } from './mailbox'
import { hashPassword, matchesPassword } from './passwords'
import { describeUser, type Player, type Sessions } from './sessions'

type Services = { db: Database; sessions: Sessions; player: Player | null }

const grants = {
  password: z.object({ email: z.string(), password: z.string() }),
  refresh_token: z.object({ refresh_token: z.string() }),
  pkce: z.object({ auth_code: z.string(), code_verifier: z.string() }),
  id_token: z.object({ provider: z.literal('apple'), id_token: z.jwt(), nonce: z.string() }),
}
const verification = z.object({
  email: z.string(),
  token: z.string(),
  type: z.enum(['email', 'magiclink', 'recovery']),
})
/**
 * `data` defaults to an empty object, so a change of password alone leaves the metadata as it was.
 */
const userChange = z.object({
  password: z.string().min(8).optional(),
  data: z.record(z.string(), z.unknown()).default({}),
})

/**
 * The client reads `error_code` as `error.code`, which the tests compare.
 */
const refuse = (status: number, code: string, msg: string) =>
  Response.json({ code: status, error_code: code, msg }, { status })

/** Sign-in sessions, as the hosted backend's client library asks for them. */
export async function answerAuth(request: Request, services: Services): Promise<Response> {
  const { pathname, searchParams } = new URL(request.url)
  // `POST /auth/v1/token?grant_type=pkce` becomes `POST /token`; the query is not part of
  // `pathname`.
  const asked = `${request.method} ${pathname.replace('/auth/v1', '')}`
  // A missing or broken body counts as empty. Signing out needs none, and the schemas refuse it
  // where fields are required.
  const body = request.method === 'GET' ? {} : await request.json().catch(() => ({}))
  try {
    // The handlers are synchronous, so what they throw lands in the `catch` below. An async
    // handler would have to be awaited here.
    switch (asked) {
      case 'POST /token':
        return grantSession(searchParams.get('grant_type'), body, services)
      case 'POST /verify':
        return verifyCode(verification.parse(body), services)
      case 'GET /user':
      case 'PUT /user':
      case 'POST /logout':
        return answerPlayer(asked, body, services)
      default:
        return refuse(501, 'not_implemented', `Not on this server: ${asked}.`)
    }
  } catch (error) {
    if (error instanceof z.ZodError) return refuse(400, 'validation_failed', z.prettifyError(error))
    throw error
  }
}

function grantSession(grant: string | null, body: unknown, { db, sessions }: Services): Response {
  switch (grant) {
    case 'password': {
      const { email, password } = grants.password.parse(body)
      const account = findAccount(db, email)
      // An unknown address, an account without a password and a wrong password get the same
      // answer. The first test also keeps null from reaching `matchesPassword`.
      if (!account?.password || !matchesPassword(password, account.password)) {
        return refuse(400, 'invalid_credentials', 'Invalid login credentials')
      }
      // Checked after the password, so only someone who knows it learns that the address is
      // unconfirmed.
      if (!account.confirmed_at) return refuse(400, 'email_not_confirmed', 'Email not confirmed')
      return Response.json(sessions.start(account))
    }
    case 'refresh_token': {
      const session = sessions.renew(grants.refresh_token.parse(body).refresh_token)
      return session
        ? Response.json(session)
        : refuse(400, 'refresh_token_not_found', 'Invalid Refresh Token: Refresh Token Not Found')
    }
    case 'pkce': {
      const { auth_code, code_verifier } = grants.pkce.parse(body)
      // The phone shows the verifier whose SHA-256 it gave as the challenge. Finding the row by
      // code and challenge together makes another phone's attempt fail.
      const account = db.get<Account>(
        `select accounts.* from provider_codes join accounts on accounts.id = account_id
         where code = $code and challenge = $challenge and expires_at > $now`,
        {
          code: auth_code,
          challenge: createHash('sha256').update(code_verifier).digest('base64url'),
          now: new Date().toISOString(),
        },
      )
      if (!account)
        return refuse(400, 'flow_state_not_found', 'Invalid flow state, no valid flow state found')
      // Nothing is awaited between the lookup and this line, so two requests to this process can't
      // both use the code.
      db.run('delete from provider_codes where code = $auth_code', { auth_code })
      return Response.json(sessions.start(account))
    }
    case 'id_token': {
      const { id_token, nonce } = grants.id_token.parse(body)
      // Nothing proves here that Apple has signed it.
      const claims = JSON.parse(Buffer.from(id_token.split('.')[1], 'base64url').toString())
      // The token holds the nonce's hash in hexadecimal while the body holds the nonce itself.
      if (claims.nonce !== createHash('sha256').update(nonce).digest('hex')) {
        return refuse(400, 'bad_jwt', 'Nonces mismatch')
      }
      return Response.json(sessions.start(accountFromProvider(db, claims.email)))
    }
    default:
      return refuse(501, 'not_implemented', `Not on this server: the grant ${grant}.`)
  }
}

function verifyCode({ email, token, type }: z.infer<typeof verification>, { db, sessions }: Services) {
  const account = findAccount(db, email)
  const purpose = type === 'recovery' ? 'recovery' : 'signup'
  // Redeeming comes last because it uses the code up. Codes are looked up by exact address, hence
  // the normalizing.
  if (!account || !redeemCode(db, normalizeEmail(email), purpose, token)) {
    return refuse(403, 'otp_expired', 'Token has expired or is invalid')
  }
  // Either code proves that the address is the player's own.
  account.confirmed_at ??= new Date().toISOString()
  // An earlier confirmation date is kept and written back unchanged.
  db.run('update accounts set confirmed_at = $confirmed_at where id = $id', account)
  return Response.json(sessions.start(account))
}

function answerPlayer(asked: string, body: unknown, { db, sessions, player }: Services): Response {
  if (!player) return refuse(401, 'no_authorization', 'This endpoint requires a Bearer token')
  if (asked === 'POST /logout') {
    sessions.end(player)
    return new Response(null, { status: 204 })
  }
  // Read afresh, since the token names the player but carries no metadata.
  const account = db.get<Account>('select * from accounts where id = $id', { id: player.id })!
  if (asked === 'PUT /user') {
    const { password, data } = userChange.parse(body)
    // An account made through a provider has no password to compare, so it can set its first one
    // here.
    if (password && account.password && matchesPassword(password, account.password)) {
      return refuse(422, 'same_password', 'New password should be different from the old password.')
    }
    if (password) account.password = hashPassword(password)
    // Merged one level deep: `{a: 1, b: 2}` changed by `{b: 3}` gives `{a: 1, b: 3}`. Keys left
    // out stay.
    account.metadata = { ...account.metadata, ...data }
    db.run('update accounts set password = $password, metadata = $metadata where id = $id', account)
  }
  return Response.json(describeUser(account))
}
