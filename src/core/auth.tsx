/*
 * Shares who is signed in with the React tree. The provider starts followAuth when it mounts,
 * copies each state it reports into React state and hands it to accountBootstrap, and useAuth
 * reads the result from the context. The effect returns followAuth's stop function, so unmounting
 * ends the subscriptions.
 */
import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react'
import { accountBootstrap } from './accountBootstrap'
import { followAuth } from './authFlow'
import { type AuthState, initialAuthState, type PlayerUser } from './authState'
import { backendClient, clientKey, readStoredSession } from './backendClient'
import { queryClient, queryPersister } from './queryClient'

export type AuthContextValue = Pick<AuthState, 'status' | 'session' | 'offline'> & { user: PlayerUser | null }

/**
 * Null marks a missing provider, which useAuth turns into an error.
 */
const AuthContext = createContext<AuthContextValue | null>(null)

type Props = {
  children: ReactNode
  /** Told of each player who is found signed in, so that their first data can load early. */
  onUser?: (user: PlayerUser) => void
}

export function AuthProvider({ children, onUser }: Props) {
  const [{ status, session, offline }, setState] = useState(initialAuthState)
  // An effect event calls the latest onUser, so a new callback doesn't restart followAuth, whose
  // effect has no dependencies.
  const announceUser = useEffectEvent((user: PlayerUser) => onUser?.(user))

  useEffect(
    () =>
      followAuth({
        client: backendClient,
        clientKey,
        readStoredSession,
        cache: queryClient,
        persister: queryPersister,
        onState: state => {
          setState(state)
          accountBootstrap.onAuthState(state)
        },
        onUser: user => announceUser(user),
      }),
    [],
  )

  return (
    <AuthContext value={{ status, session, offline, user: session?.user ?? null }}>{children}</AuthContext>
  )
}

/** Who is signed in. */
export function useAuth(): AuthContextValue {
  const value = useContext(AuthContext)
  if (!value) throw new Error('useAuth must be used inside <AuthProvider>')
  return value
}
