import { apiPost } from '@/core/apiClient'

type NewAccount = { username: string; email: string; password: string }

const asGuest = { auth: false }

/** Creates an account and mails the code that confirms it. */
export const requestSignup = ({ username, email, password }: NewAccount) =>
  apiPost('/auth/signup', { username, email, password }, asGuest)

export const resendSignupCode = (email: string) => apiPost('/auth/resend', { email }, asGuest)

export const requestPasswordRecovery = (email: string) => apiPost('/auth/recover', { email }, asGuest)
