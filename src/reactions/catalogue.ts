import type { MessageKey } from '@/messages'

/** The faces that every player has, in the order in which the dock offers them. */
export const TABLE_REACTIONS = [
  { key: 'laugh', emoji: '😂' },
  { key: 'cool', emoji: '😎' },
  { key: 'clap', emoji: '👏' },
  { key: 'thumbs', emoji: '👍' },
  { key: 'think', emoji: '🤔' },
  { key: 'shock', emoji: '😱' },
  { key: 'cry', emoji: '😭' },
  { key: 'angry', emoji: '😡' },
  { key: 'pray', emoji: '🙏' },
  { key: 'fire', emoji: '🔥' },
  { key: 'sleepy', emoji: '😴' },
  { key: 'coffee', emoji: '☕' },
] as const

const CHARACTER_PRICE = 5000

/** The characters that players unlock with game points. The colour is the character's own, for the store. */
export const PREMIUM_REACTIONS = [
  { key: 'sahha', emoji: '🥳', price: CHARACTER_PRICE, color: '#2c8875' },
  { key: 'yala', emoji: '🥁', price: CHARACTER_PRICE, color: '#bb623e' },
  { key: 'latif', emoji: '😳', price: CHARACTER_PRICE, color: '#6b62ad' },
  { key: 'barra', emoji: '🙄', price: CHARACTER_PRICE, color: '#427aab' },
  { key: 'malla', emoji: '🤌', price: CHARACTER_PRICE, color: '#bc8540' },
  { key: 'aaychek', emoji: '🫶', price: CHARACTER_PRICE, color: '#b65b79' },
  { key: 'fissa', emoji: '⏱️', price: CHARACTER_PRICE, color: '#6c873a' },
  { key: 'nwarik', emoji: '💪', price: CHARACTER_PRICE, color: '#9b3d50' },
  { key: 'samehni', emoji: '😇', price: CHARACTER_PRICE, color: '#5b6a8c' },
  { key: 'aslema', emoji: '👋', price: CHARACTER_PRICE, color: '#2a8fa3' },
] as const

/** The gifts that one player can send another, most expensive last. */
export const TABLE_GIFTS = [
  { key: 'rose', price: 100 },
  { key: 'coffee', price: 300 },
  { key: 'tea', price: 500 },
  { key: 'slap', price: 600 },
  { key: 'slipper', price: 900 },
  { key: 'chicha', price: 1500 },
  { key: 'crown', price: 2500 },
  { key: 'ovation', price: 5000 },
  { key: 'flowers', price: 10_000 },
] as const

export type FreeReactionKey = (typeof TABLE_REACTIONS)[number]['key']
export type PremiumReactionKey = (typeof PREMIUM_REACTIONS)[number]['key']
export type ReactionKey = FreeReactionKey | PremiumReactionKey
/** Gifts have names of their own: the reaction "coffee" and the gift "coffee" are two things. */
export type GiftKey = (typeof TABLE_GIFTS)[number]['key']

export const TABLE_REACTION_KEYS = TABLE_REACTIONS.map(({ key }) => key)
export const PREMIUM_REACTION_KEYS = PREMIUM_REACTIONS.map(({ key }) => key)
export const ALL_REACTION_KEYS: readonly ReactionKey[] = [...TABLE_REACTION_KEYS, ...PREMIUM_REACTION_KEYS]
export const TABLE_GIFT_KEYS = TABLE_GIFTS.map(({ key }) => key)

/** The events that carry reactions and gifts on a room's topic. */
export const TABLE_REACTION_EVENT = 'reaction'
export const TABLE_GIFT_EVENT = 'gift'

export const REACTION_SHOW_MS = 2800
export const REACTION_COOLDOWN_MS = 1500
export const GIFT_SHOW_MS = 3400
export const GIFT_COOLDOWN_MS = 2500

/** This gift fills the whole screen where the others fly from seat to seat. */
export const SCENE_GIFT: GiftKey = 'flowers'
export const SCENE_SHOW_MS = 6500

const emojis = new Map<string, string>(
  [...TABLE_REACTIONS, ...PREMIUM_REACTIONS].map(({ key, emoji }) => [key, emoji]),
)
const giftPrices = new Map<string, number>(TABLE_GIFTS.map(({ key, price }) => [key, price]))

export const isPremiumReaction = (key: string): key is PremiumReactionKey =>
  PREMIUM_REACTIONS.some(reaction => reaction.key === key)

export const reactionLabelKey = (key: ReactionKey): MessageKey =>
  isPremiumReaction(key) ? `reactions.premium.${key}` : `reactions.emoji.${key}`

export const reactionEmoji = (key: string) => emojis.get(key) ?? ''

export const giftPrice = (key: string) => giftPrices.get(key) ?? 0
