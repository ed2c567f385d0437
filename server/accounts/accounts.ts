import { randomUUID } from 'node:crypto'
import type { Database } from '../state/database'
import { hashPassword } from './passwords'

export type Account = {
  id: string
  email: string
  password: string | null
  confirmed_at: string | null
  metadata: Record<string, unknown>
  created_at: string
}

type NewAccount = {
  email: string
  username: string
  displayName?: string
  password?: string
  avatarColor?: string
  confirmed: boolean
}

export const normalizeEmail = (email: string) => email.trim().toLowerCase()

export const findAccount = (db: Database, email: string) =>
  db.get<Account>('select * from accounts where email = $email', { email: normalizeEmail(email) })

export const isUsernameTaken = (db: Database, username: string) =>
  db.get('select 1 from profiles where username = $username', { username }) !== undefined

/** An account with its profile and a balance of zero, so that the first screen finds all it reads. */
export function createAccount(db: Database, { email, username, password, ...rest }: NewAccount): Account {
  const id = randomUUID()
  return db.transaction(() => {
    db.insert('accounts', {
      id,
      email: normalizeEmail(email),
      password: password === undefined ? null : hashPassword(password),
      confirmed_at: rest.confirmed ? new Date().toISOString() : null,
    })
    db.insert('profiles', {
      id,
      username,
      display_name: rest.displayName ?? username,
      avatar_color: rest.avatarColor ?? 'bg-red',
    })
    db.insert('game_points', { user_id: id })
    return db.get<Account>('select * from accounts where id = $id', { id })!
  })
}

/** The account of an address that a provider vouches for. The first sign-in makes it. */
export const accountFromProvider = (db: Database, email: string, displayName?: string) =>
  findAccount(db, email) ??
  createAccount(db, { email, username: inventUsername(db, email), displayName, confirmed: true })

/** A username nobody has, made from an address. */
function inventUsername(db: Database, email: string): string {
  const stem = email
    .split('@')[0]
    .toLowerCase()
    .replace(/[^a-z0-9_]/g, '')
    .slice(0, 20)
    .padEnd(2, '_')
  let username = stem
  for (let count = 2; isUsernameTaken(db, username); count++) username = `${stem}${count}`
  return username
}
