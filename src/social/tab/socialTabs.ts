/** The pages of the friends tab, in their order. Notifications open them by these names. */
export const socialTabs = ['friends', 'requests', 'invitations', 'spectating'] as const
export type SocialTab = (typeof socialTabs)[number]

export const isSocialTab = (value: unknown): value is SocialTab => socialTabs.some(tab => tab === value)
