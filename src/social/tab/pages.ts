import type { SocialLists } from '../socialLists'
import { incomingSpectateCount, type SpectateRequest } from '../watchRequests'

/** The pages of the friends tab, in their order. Notifications open them by these names. */
export const socialTabs = ['friends', 'requests', 'invitations', 'spectating'] as const
export type SocialTab = (typeof socialTabs)[number]

export const isSocialTab = (value: unknown): value is SocialTab => socialTabs.some(tab => tab === value)

/** What waits for an answer, page by page. */
export const socialTabCounts = (
  { incoming, invitations }: SocialLists,
  requests: readonly SpectateRequest[],
) => ({
  requests: incoming.length,
  invitations: invitations.filter(({ actionable }) => actionable).length,
  spectating: incomingSpectateCount(requests),
})

export type SocialTabCounts = ReturnType<typeof socialTabCounts>
