import { z } from 'zod'
import { storage } from '@/platform/storage'
import { apiPost } from './apiClient'
import { appBuildHeaderValue, currentAppBuild } from './appBuild'
import type { AuthState } from './authState'
import { queryClient } from './queryClient'
import { afterStartup } from './startupGate'

const answerSchema = z.object({ displayName: z.string(), avatarUrl: z.string().nullable() })

type BootstrapAnswer = z.infer<typeof answerSchema>

export const parseBootstrapAnswer = (data: unknown): BootstrapAnswer => answerSchema.parse(data)

type Parts = {
  /** Runs a task once start-up is over. */
  defer: (task: () => Promise<void>) => void
  post: (body: { fullName?: string }) => Promise<unknown>
  onAnswered: (userId: string, answer: BootstrapAnswer) => void
  doneToday: (userId: string) => Promise<boolean>
  remember: (userId: string) => Promise<void>
}

/** Has the web site complete a player's account: at every sign-in, and once a day for who is signed in already. */
export function createAccountBootstrap({ defer, post, onAnswered, doneToday, remember }: Parts) {
  const handled = new Set<string>()
  let heldName: { fullName: string } | null = null
  let signedOutSeen = false

  const complete = async (userId: string, body: { fullName?: string }, oncePerDay: boolean) => {
    if (oncePerDay && (await doneToday(userId).catch(() => false))) return
    onAnswered(userId, parseBootstrapAnswer(await post(body)))
    await remember(userId)
  }

  return {
    /** Keeps the name that Apple gives only at the first sign-in, for the next call. Returns a function that forgets it. */
    holdAppleName: (fullName: string) => {
      const hold = { fullName }
      heldName = hold
      return () => {
        if (heldName === hold) heldName = null
      }
    },

    onAuthState: (state: AuthState) => {
      if (state.status === 'signedOut') {
        handled.clear()
        signedOutSeen = true
        return
      }
      const userId = bootstrapTarget(state, handled)
      if (!userId) return
      handled.add(userId)
      const body = heldName ?? {}
      const oncePerDay = !signedOutSeen && !heldName
      heldName = null
      // Whatever fails here is tried again at the next start or sign-in.
      defer(() => complete(userId, body, oncePerDay).catch(() => {}))
    },
  }
}

/** The player whose session the backend has confirmed and whose account has not been bootstrapped yet. */
export function bootstrapTarget({ status, offline, session }: AuthState, handled: ReadonlySet<string>) {
  const userId = status === 'signedIn' && !offline ? session?.user.id : undefined
  return userId && !handled.has(userId) ? userId : null
}

type CachedProfile = { displayName: string; avatarUrl?: string | null }

export const bootstrapChangedProfile = (cached: CachedProfile | undefined, answer: BootstrapAnswer) =>
  cached?.displayName !== answer.displayName || (cached.avatarUrl ?? null) !== answer.avatarUrl

const markerKey = (userId: string) => `Tarvelo:bootstrap:${userId}`

function todaysMarker() {
  const today = new Date()
  const date = [today.getFullYear(), today.getMonth() + 1, today.getDate()].join('-')
  return `${appBuildHeaderValue(currentAppBuild()) ?? 'unknown'}|${date}`
}

export const accountBootstrap = createAccountBootstrap({
  defer: task => void afterStartup().then(task),
  post: body => apiPost('/auth/bootstrap', body),
  onAnswered: (userId, answer) => {
    const queryKey = ['profile', 'me', userId]
    const cached = queryClient.getQueryData<CachedProfile>(queryKey)
    if (bootstrapChangedProfile(cached, answer)) void queryClient.invalidateQueries({ queryKey })
  },
  doneToday: async userId => (await storage.getItem(markerKey(userId))) === todaysMarker(),
  remember: userId => storage.setItem(markerKey(userId), todaysMarker()),
})
