import { useLocalSearchParams } from 'expo-router'
import { firstParam } from '@/core/routeParam'
import { emailSchema } from './accountForms'

/** The address that the screen before has sent a code to, or null when the link names none. */
export function useEmailParam(): string | null {
  const { email } = useLocalSearchParams()
  const address = emailSchema.safeParse({ email: firstParam(email)?.trim() })
  return address.success ? address.data.email : null
}
