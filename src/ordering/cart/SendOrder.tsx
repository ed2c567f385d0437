/*
 * Renders the send button with any failure message above it. The props other than `empty`,
 * `failure` and `onSubmit` travel on as one state object, from which the label and icon are
 * chosen.
 */
import { Notice } from '@/account/Notice'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import type { IconName } from '@/ui/controls/Icon'

type SendState = { pending: boolean; resend?: boolean; isAddition: boolean }

export type SendOrderProps = SendState & { empty: boolean; failure?: string | null; onSubmit: () => void }

/** The review's footer: the send button, and why the last sending failed. */
export const SendOrder = ({ empty, failure, onSubmit, ...state }: SendOrderProps) => (
  <>
    {failure ? <Notice notice={{ tone: 'danger', message: failure }} /> : null}
    <Button
      block
      size="lg"
      haptics="medium"
      {...sendButton(state)}
      loading={state.pending}
      disabled={empty}
      onPress={onSubmit}
    />
  </>
)

/**
 * The order of the checks matters: a resend that is under way has both flags set and must read as
 * sending.
 */
function sendButton({ pending, resend, isAddition }: SendState): { label: string; icon: IconName } {
  if (pending) return { label: t('cafe.sending'), icon: 'send' }
  if (resend) return { label: 'Send again', icon: 'refresh' }
  return { label: t(isAddition ? 'cafe.addToTableOrder' : 'cafe.placeOrder'), icon: 'send' }
}
