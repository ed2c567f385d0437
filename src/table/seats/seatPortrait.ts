const botPortraits: Record<string, number> = {
  '/avatars/bots/bot-1.webp': require('@assets/bots/didoz.webp'),
  '/avatars/bots/bot-2.webp': require('@assets/bots/fadhila.webp'),
  '/avatars/bots/bot-3.webp': require('@assets/bots/sami.webp'),
  '/avatars/bots/bot-4.webp': require('@assets/bots/duriv.webp'),
}

/** The portrait of a bot that comes with the app. */
export const seatPortrait = (avatarUrl: string | null | undefined): number | undefined =>
  avatarUrl && Object.hasOwn(botPortraits, avatarUrl) ? botPortraits[avatarUrl] : undefined

/** A picture on the web. What is neither this nor a bot's portrait shows as initials. */
export const seatPictureUri = (avatarUrl: string | null | undefined): string | null =>
  avatarUrl && /^https?:\/\//.test(avatarUrl) ? avatarUrl : null
