import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'
import { PREMIUM_REACTIONS, type PremiumReactionKey, reactionLabelKey } from '@/reactions/catalogue'

export type Shopper = {
  signedIn: boolean
  /** Null until it is read. */
  balance: number | null
  /** Absent until they are read. */
  owned?: readonly PremiumReactionKey[]
  /** The character that is being unlocked. */
  pending: PremiumReactionKey | null
  sound: boolean
  /** The last read of the balance or of the collection failed. */
  unavailable: boolean
}

const actionLabels = {
  signIn: 'store.signIn',
  owned: 'store.owned',
  short: 'store.insufficient',
  unlock: 'store.unlock',
  unlocking: 'store.unlocking',
} as const

type CardAction = keyof typeof actionLabels

export type ReactionCardModel = ReturnType<typeof reactionCards>[number]

export function reactionCards(shopper: Shopper) {
  const { balance, owned, pending, sound, unavailable } = shopper
  const mayBuy = owned !== undefined && balance !== null && !unavailable && pending === null

  return PREMIUM_REACTIONS.map(({ key, color, price: points }) => {
    const action = cardAction(shopper, key, points)
    const item = t(reactionLabelKey(key))
    const price = formatPoints(points)
    const label = t(actionLabels[action])
    return {
      key,
      name: item,
      color,
      pitch: t(`store.character.${key}`),
      price,
      action,
      label,
      accessibilityLabel:
        action === 'owned' || action === 'signIn' ? label : t('store.unlockLabel', { item, price }),
      disabled: !(action === 'signIn' || (action === 'unlock' && mayBuy)),
      playLabel: t(sound ? 'store.playSound' : 'store.previewItem', { item }),
      playHint: sound ? undefined : t('store.mutedPreview'),
    }
  })
}

function cardAction(shopper: Shopper, key: PremiumReactionKey, price: number): CardAction {
  if (!shopper.signedIn) return 'signIn'
  if (shopper.owned?.includes(key)) return 'owned'
  if (shopper.pending === key) return 'unlocking'
  // Until the collection is read, this may be a character that the player owns.
  return shopper.owned && shopper.balance !== null && shopper.balance < price ? 'short' : 'unlock'
}

/** How the last unlock ended; "none" also while one is under way. */
export type UnlockOutcome =
  | { kind: 'none' | 'added' }
  | { kind: 'refused'; reason: 'insufficient' | 'unavailable' }

export function unlockStatus(outcome: UnlockOutcome): string {
  if (outcome.kind !== 'refused') return t(outcome.kind === 'added' ? 'store.added' : 'store.permanent')
  return t(outcome.reason === 'insufficient' ? 'store.insufficient' : 'store.purchaseFailed')
}
