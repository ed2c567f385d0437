/*
 * Starts a backend for tests and signs players in on it with the application's own client, so that
 * tests talk to it as a phone does.
 */
import { createBackendClient } from '@/core/hostedBackend'
import { createMemoryStore } from '@/platform/memoryStore'
import { DEMO_PASSWORD } from './seed'
import { startStandIn } from './standIn'

/**
 * Port 0 lets the system pick a free port, so several test files can each run their own.
 */
export const openStandIn = (database = ':memory:') => startStandIn({ port: 0, database, app: 'dist/web' })

/** The application's own client. Phones that share a store are one phone, before and after a restart. */
export const openPhone = (url: string, sessionStore = createMemoryStore()) =>
  createBackendClient({ url, clientKey: 'client-key', sessionStore, fetch })

export type Phone = Awaited<ReturnType<typeof signedInPhone>>

export async function signedInPhone(url: string, username: string) {
  const phone = openPhone(url)
  const { data, error } = await phone.auth.signInWithPassword({
    email: `${username}@example.test`,
    password: DEMO_PASSWORD,
  })
  if (error) throw error
  // The id and token are added to the client itself, so the result still works as a client.
  return Object.assign(phone, { userId: data.user.id, token: data.session.access_token })
}
