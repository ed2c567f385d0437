/*
 * Keeps one-time codes and the mails that carry them, both as database rows. `mailCode` stores a
 * code and writes its letter; `redeemCode` deletes the matching row, and that deletion is the
 * proof.
 */
import { randomInt } from 'node:crypto'
import type { Database } from '../state/database'

export type Purpose = 'signup' | 'recovery'

/**
 * In milliseconds: ten minutes.
 */
const CODE_LIFE = 10 * 60_000

const letters: Record<Purpose, { subject: string; body: string }> = {
  signup: { subject: 'Welcome to Tarvelo', body: 'Type this code in the app to finish your account.' },
  recovery: {
    subject: 'A new Tarvelo password',
    body: 'Type this code in the app and choose a new password.',
  },
}

/** Mails a new code; the one before it stops working. */
export function mailCode(db: Database, email: string, purpose: Purpose) {
  // The upper bound is excluded, so 999999 is the highest; 42 becomes `000042`.
  const code = String(randomInt(1_000_000)).padStart(6, '0')
  // One row per address and purpose, so a recovery code leaves a sign-up code alone.
  db.insert(
    'one_time_codes',
    { email, purpose, code, expires_at: new Date(Date.now() + CODE_LIFE).toISOString() },
    '(email, purpose) do update set code = excluded.code, expires_at = excluded.expires_at',
  )
  mail(db, email, { ...letters[purpose], code })
}

export function mail(
  db: Database,
  recipient: string,
  letter: { subject: string; body: string; code?: string },
) {
  db.insert('mails', { recipient, ...letter })
}

/** True for the right code, which then works no second time. */
export const redeemCode = (db: Database, email: string, purpose: Purpose, code: string): boolean =>
  db.run(
    `delete from one_time_codes
     where email = $email and purpose = $purpose and code = $code and expires_at > $now`,
    { email, purpose, code, now: new Date().toISOString() },
  ) === 1
