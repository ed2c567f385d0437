import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto'

/** A password as it is kept: salt and hash, in hexadecimal. */
export function hashPassword(password: string): string {
  const salt = randomBytes(16)
  return `${salt.toString('hex')}:${scryptSync(password, salt, 32).toString('hex')}`
}

export function matchesPassword(password: string, kept: string): boolean {
  const [salt, hash] = kept.split(':').map(part => Buffer.from(part, 'hex'))
  return timingSafeEqual(scryptSync(password, salt, 32), hash)
}
