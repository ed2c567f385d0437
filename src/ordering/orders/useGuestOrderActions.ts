/*
 * Gives a screen the three things a guest can do to an order: cancel it, comment on it and like a
 * comment. Each action joins the diner's tokens to its own arguments, parses them with a schema
 * and calls a server procedure, after which the orders are read again. A rejection on the way ends
 * as false, so callers get a plain answer and the guest is told by a toast or by the calling
 * sheet.
 */
import { useNavigation } from 'expo-router'
import { useSingleMutation } from '@/core/hooks/useSingleMutation'
import { callProcedure } from '@/core/procedures'
import { t } from '@/messages'
import { toast } from '@/ui/feedback/toast'
import { useActiveVisitStore } from '../activeVisit'
import { guestCommentLikeSchema, guestCommentSchema, guestOrderCancellationSchema } from '../guestInputs'
import { rereadOrdersAndPoints } from '../tableData'

type Diner = { qrToken: string; guestToken: string }

/**
 * A falsy answer such as null or false counts as not done; a failed call rejects and is caught
 * later, in run.
 */
async function ask(procedure: string, { qrToken, guestToken }: Diner, args: object) {
  const answer = await callProcedure(procedure, {
    p_qr_token: qrToken,
    p_guest_token: guestToken,
    ...args,
  })
  return Boolean(answer)
}

function cancelOrder(input: object) {
  // parse throws on bad input before anything is sent, and only its result is used from here on.
  const valid = guestOrderCancellationSchema.parse(input)
  // An empty reason goes out as null, so a cancellation without a reason has one form.
  return ask('cancel_guest_order', valid, { p_order_id: valid.orderId, p_reason: valid.reason || null })
}

function addComment(input: object) {
  const valid = guestCommentSchema.parse(input)
  return ask('add_guest_cafe_order_comment', valid, { p_order_id: valid.orderId, p_body: valid.body })
}

function toggleLike(input: object) {
  const valid = guestCommentLikeSchema.parse(input)
  return ask('toggle_guest_order_comment_like', valid, { p_comment_id: valid.commentId })
}

/** Whatever comes of an action, the orders are read again: the screen shows only what the café holds. */
function useOrderAction(word: string, diner: Diner, send: (input: object) => Promise<boolean>) {
  const { isPending, mutateAsync } = useSingleMutation({
    mutationKey: ['cafes', word, diner.qrToken],
    mutationFn: send,
    // The promise is dropped on purpose with void: the action's answer does not wait for the
    // orders to be read again.
    onSettled: () => void rereadOrdersAndPoints(diner.qrToken),
  })
  // Turns a rejection into false, which is why the actions below need no try. The tokens are added
  // here, so callers pass only what differs.
  return { isPending, run: (input: object) => mutateAsync({ ...diner, ...input }).catch(() => false) }
}

/** What a guest can do about the orders of the table. Each action tells whether it was done. */
export function useGuestOrderActions(diner: Diner) {
  const navigation = useNavigation()
  const cancel = useOrderAction('cancel-order', diner, cancelOrder)
  const comment = useOrderAction('order-comment', diner, addComment)
  const like = useOrderAction('order-comment-like', diner, toggleLike)

  return {
    busy: cancel.isPending || comment.isPending || like.isPending,
    cancel: async (orderId: string, reason: string) => {
      const done = await cancel.run({ orderId, reason })
      // Beneath another screen the cancellation's own sheet does not show.
      if (!done && !navigation.isFocused()) toast.info(t('cafe.orderUpdateFailed'))
      return done
    },
    comment: async (orderId: string, body: string) => {
      const done = await comment.run({ orderId, body })
      // Only a comment that was taken makes the visit store follow the order. The call is not
      // awaited, so the form gets its answer without waiting for it.
      if (done) void useActiveVisitStore.getState().follow(diner.qrToken, diner.guestToken, orderId)
      else toast.error(t('cafe.commentFailed'))
      return done
    },
    // Gives no result back, so the toast is the only sign of a failed like.
    like: async (commentId: string) => {
      if (!(await like.run({ commentId }))) toast.error(t('cafe.commentFailed'))
    },
  }
}
