import { usePathname } from 'expo-router'
import { goToSignIn } from '@/core/returnPath'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import type { IconName } from '@/ui/controls/Icon'
import { EmptyState } from '@/ui/shell/EmptyState'

type Props = {
  icon?: IconName
  title: string
  description?: string
  /** Where the player comes back to; the current screen when absent. */
  returnTo?: string
}

/** What a guest sees in place of content that needs an account. */
export function SignInPrompt({
  icon = 'lock',
  title,
  description = t('common.signInToContinue'),
  returnTo,
}: Props) {
  const path = usePathname()
  return (
    <EmptyState
      icon={icon}
      title={title}
      description={description}
      action={<Button label={t('auth.login')} icon="user" onPress={() => goToSignIn(returnTo ?? path)} />}
    />
  )
}
