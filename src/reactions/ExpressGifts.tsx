/*
 * Lets the player choose someone at the table and send them a gift paid for with points. The seats
 * and the send call come from the shared table state, the balance from the points query. A success
 * calls back to the parent; a failure is kept here and its message passed up, so that the parent
 * can show it. The failure also decides whether a gift that now looks too dear may be tried again.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'
import { useGamePoints } from '@/model/points/useGamePoints'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { TimelyPressable } from '@/ui/controls/TimelyPressable'
import { haptic } from '@/ui/feedback/haptic'
import { withAlpha } from '@/ui/theme/colors'
import { useTheme } from '@/ui/theme/theme'
import { GiftArt } from './art/GiftArt'
import { type GiftKey, TABLE_GIFTS } from './catalogue'
import { GiftRecipients } from './GiftRecipients'
import { giftFailureMessage } from './giftTexts'
import { useTableGifts, useTableReactions } from './useTableReactions'

type Failure = {
  message: string
  /** The gift that may have been paid: it can be tried again, whatever the balance reads now. */
  retry: GiftKey | null
}

type Props = {
  onSent: () => void
  /** Why the last gift failed, or null. The sheet's footer shows it, which no scrolling hides. */
  onFailureMessage: (message: string | null) => void
}

export function ExpressGifts({ onSent, onFailureMessage }: Props) {
  const { seats, viewerSeat, sendGift } = useTableReactions()
  const { sending, coolingDown } = useTableGifts()
  // Undefined until the points have loaded. Until then no gift is disabled for its price.
  const balance = useGamePoints().data?.balance
  // Holds a seat index, not a place in the list, so the choice stays right when another player
  // leaves.
  const [picked, setPicked] = useState<number | null>(null)
  const [failure, setFailure] = useState<Failure | null>(null)
  // The cleanup clears the parent's message when this view unmounts, for example on a change of
  // tab. The callback should keep its identity, or the effect runs again after each render.
  useEffect(() => {
    onFailureMessage(failure?.message ?? null)
    return () => onFailureMessage(null)
  }, [failure, onFailureMessage])

  const others = seats.filter(({ seatIndex }) => seatIndex !== viewerSeat)
  // Whoever was picked may have left the table.
  const recipient = others.find(({ seatIndex }) => seatIndex === picked) ?? others[0]
  // With nobody else at the table the fallback is undefined as well. The hooks are all above this
  // return, so their order holds when players come and go.
  if (!recipient) {
    return (
      <Text tone="subtle" align="center" style={styles.nobody}>
        {t('reactions.giftNobody')}
      </Text>
    )
  }

  // The recipient is the one shown when the button was pressed; a new choice during the wait does
  // not redirect the gift.
  async function give(gift: GiftKey) {
    setFailure(null)
    const outcome = await sendGift(gift, recipient.seatIndex)
    if (outcome.kind === 'sent') {
      haptic('success')
      return onSent()
    }
    // An outcome without a message ends quietly: the view stays open and no failure is set.
    const message = giftFailureMessage(outcome)
    if (!message) return
    haptic('warning')
    // With a balance of 30, a gift for 50 is normally disabled. If its last try ended without a
    // known result it stays enabled, while other gifts for 50 do not.
    setFailure({ message, retry: outcome.kind === 'failed' && outcome.unknown ? gift : null })
  }

  return (
    <>
      <GiftRecipients
        seats={others}
        chosen={recipient.seatIndex}
        onChoose={seatIndex => {
          // A new recipient drops the old failure, and with it the exception for the retried gift.
          setPicked(seatIndex)
          setFailure(null)
        }}
      />
      <View style={styles.grid}>
        {TABLE_GIFTS.map(({ key, price }) => (
          <View key={key} style={styles.cell}>
            <GiftButton
              name={key}
              price={price}
              disabled={
                sending || coolingDown || (balance !== undefined && balance < price && key !== failure?.retry)
              }
              onPress={() => void give(key)}
            />
          </View>
        ))}
      </View>
      {balance !== undefined && (
        <Text variant="small" tone="subtle" align="center">
          {t('reactions.giftBalance', { points: formatPoints(balance) })}
        </Text>
      )}
    </>
  )
}

type GiftButtonProps = { name: GiftKey; price: number; disabled: boolean; onPress: () => void }

/**
 * The spoken label joins the gift's name and price in one sentence, since the picture and the
 * small price text say little on their own.
 */
function GiftButton({ name, price, disabled, onPress }: GiftButtonProps) {
  const { colors } = useTheme()
  const label = t(`reactions.gift.${name}`)
  const points = formatPoints(price)
  return (
    <TimelyPressable
      accessibilityRole="button"
      accessibilityLabel={t('reactions.giftSend', { gift: label, price: points })}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.gift,
        { backgroundColor: pressed ? colors.goldSoft : withAlpha(colors.background2, 0.8) },
        disabled && styles.disabled,
      ]}
    >
      <GiftArt name={name} size={44} />
      <Text variant="caption" numberOfLines={1}>
        {label}
      </Text>
      <View style={styles.price}>
        <Icon name="cards" size={12} color={colors.goldForeground} strokeWidth={2.4} />
        <Text variant="caption" tone="goldForeground" style={styles.points}>
          {points}
        </Text>
      </View>
    </TimelyPressable>
  )
}

/**
 * Three cells fill a row. The grid's margin of -4 cancels the cells' outer padding, so the gifts
 * line up with the content above. Tabular digits keep equal widths.
 */
const styles = StyleSheet.create({
  nobody: { paddingVertical: 32 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4 },
  cell: { width: '33.333%', padding: 4 },
  gift: { alignItems: 'center', gap: 2, paddingVertical: 10, paddingHorizontal: 6, borderRadius: 16 },
  disabled: { opacity: 0.45 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  points: { fontVariant: ['tabular-nums'] },
})
