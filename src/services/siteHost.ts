import { env } from '@/core/env'

/** The web site as a player would type it. */
export const siteHost = env.siteUrl.replace(/^https?:\/\//, '')
