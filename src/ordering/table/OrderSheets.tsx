/*
 * Shows the sheets over a table: one for the cart's review and the thanks after sending, another
 * for cancelling an order. The caller decides which is open; only the content of a closing sheet
 * is remembered here.
 */
import { useState } from 'react'
import { t } from '@/messages'
import { Sheet } from '@/ui/controls/Sheet'
import { OrderSentPanel } from '../cart/OrderSentPanel'
import { OrderSummary, type OrderSummaryProps } from '../cart/OrderSummary'
import { SendOrder, type SendOrderProps } from '../cart/SendOrder'
import { CancelOrderSheet } from '../orders/CancelOrderSheet'

export type OrderSheet = 'closed' | 'summary' | 'sent'

export type OrderSheetsProps = {
  sheet: OrderSheet
  onSheet: (sheet: OrderSheet) => void
  summary: OrderSummaryProps
  sending: SendOrderProps
  onPlay: () => void
  /** The order that the guest is about to cancel. */
  cancelling: string | null
  onCancelClose: () => void
  onCancelConfirm: (orderId: string, reason: string) => Promise<boolean>
}

export function OrderSheets({
  sheet,
  onSheet,
  summary,
  sending,
  onPlay,
  cancelling,
  ...cancel
}: OrderSheetsProps) {
  // A closing sheet keeps its content while it fades.
  const [content, setContent] = useState(sheet)
  // From "sent" to "closed" the content stays "sent", so the thanks do not turn into the review
  // during the fade.
  if (sheet !== 'closed' && sheet !== content) setContent(sheet)
  const close = () => onSheet('closed')

  // The key gives each order a new cancel sheet, so no state carries over from another. Without an
  // order, confirming resolves to false.
  return (
    <>
      <Sheet
        visible={sheet !== 'closed'}
        onClose={close}
        // The review stays until the café has answered, or a refusal would go unseen.
        dismissable={!sending.pending}
        footer={content === 'summary' && <SendOrder {...sending} />}
        title={content === 'sent' ? undefined : t('cafe.yourOrder')}
        accessibilityLabel={t('cafe.yourOrder')}
      >
        {content === 'sent' ? (
          <OrderSentPanel
            onClose={close}
            onPlay={() => {
              // Closes first, so that the sheet is not still open when onPlay leaves the screen.
              close()
              onPlay()
            }}
          />
        ) : (
          <OrderSummary {...summary} />
        )}
      </Sheet>
      <CancelOrderSheet
        key={cancelling}
        visible={cancelling !== null}
        onClose={cancel.onCancelClose}
        onConfirm={async reason => cancelling !== null && cancel.onCancelConfirm(cancelling, reason)}
      />
    </>
  )
}
