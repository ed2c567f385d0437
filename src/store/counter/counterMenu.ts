/*
 * Turns a fixed table of items into translated, formatted cards, grouped by section. Prices are
 * kept as whole millimes and become dinars only for display and for the bonus. Ids also form
 * message keys, so a new item or section needs its texts as well.
 */
import { t } from '@/messages'
import { formatPoints } from '@/model/points/formatPoints'

const MILLIMES_PER_DINAR = 1000
const POINTS_PER_DINAR = 100

/** The counter's items, and the game points that come with each. */
const STORE_SECTIONS = [
  {
    id: 'coffee',
    tint: '#3b2b23',
    items: [
      { id: 'express', millimes: 2000, points: 200 },
      { id: 'capucin', millimes: 2500, points: 250 },
    ],
  },
  {
    id: 'juice',
    tint: '#354531',
    items: [
      { id: 'orange', millimes: 8000, points: 800 },
      { id: 'pineapple', millimes: 10_000, points: 1000 },
    ],
  },
  {
    id: 'chicha',
    tint: '#36243b',
    items: [
      { id: 'love', millimes: 20_000, points: 2100 },
      { id: 'cheikh', millimes: 25_000, points: 2800 },
    ],
  },
  {
    id: 'specials',
    tint: '#243f3d',
    items: [
      { id: 'tba9', millimes: 50_000, points: 6000 },
      { id: 'gazouz', millimes: 90_000, points: 10_000 },
    ],
  },
] as const

/**
 * A union of the literal rows, thanks to `as const`. Ids derived from it let the compiler demand a
 * drawing for a new item.
 */
type CounterItem = (typeof STORE_SECTIONS)[number]['items'][number]

export type CounterItemId = CounterItem['id']
export type CounterCardModel = ReturnType<typeof counterCard>

export const storeShelf = () =>
  STORE_SECTIONS.map(({ id, tint, items }) => ({
    id,
    tint,
    title: t(`store.section.${id}`),
    cards: items.map(counterCard),
  }))

/**
 * The bonus is null when it rounds to zero or less, and `filter(Boolean)` then leaves it out of
 * the summary, so no stray comma remains.
 */
function counterCard(item: CounterItem) {
  const name = t(`store.item.${item.id}`)
  const points = formatPoints(item.points)
  const price = t('store.price', { price: formatDinars(item.millimes) })
  const percent = bonusPercent(item)
  const bonus = percent > 0 ? t('store.bonus', { percent }) : null
  return {
    id: item.id,
    name,
    points,
    price,
    bonus,
    soonLabel: t('store.soonLabel', { item: name }),
    summary: [name, `${points} ${t('store.points')}`, price, bonus].filter(Boolean).join(', '),
  }
}

/**
 * Up to three decimals keep single millimes visible, and trailing zeros drop: 2500 gives "2.5" and
 * 2000 gives "2".
 */
const formatDinars = (millimes: number) =>
  (millimes / MILLIMES_PER_DINAR).toLocaleString('en-US', { maximumFractionDigits: 3 })

/** By how much the points exceed what the price gives at the base rate. */
function bonusPercent({ millimes, points }: CounterItem) {
  // The price must be above zero, as this is a divisor below. For 25,000 millimes it is 2500; 2800
  // points are 1.12 times that, so 12.
  const basePoints = (millimes / MILLIMES_PER_DINAR) * POINTS_PER_DINAR
  return Math.round((points / basePoints - 1) * 100)
}
