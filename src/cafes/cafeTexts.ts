import { t } from '@/messages'
import { asClockTime, type CafeAmenity, type CafeKind } from './cafeVocabulary'
import type { Governorate } from './governorates'
import { hasFidelity, type PartnerCafe } from './partnerCafe'

type Place = Pick<PartnerCafe, 'governorate' | 'address'>
type Hours = Pick<PartnerCafe, 'opensAt' | 'closesAt'>

/** Dinars with all three digits of millimes, as on a Tunisian bill. */
export function formatMillimes(amount: number): string {
  const whole = Math.trunc(amount)
  const millimes = String(Math.abs(whole) % 1000).padStart(3, '0')
  return `${whole < 0 ? '-' : ''}${Math.floor(Math.abs(whole) / 1000)}.${millimes}`
}

export const formatPrice = (amount: number) => `${formatMillimes(amount)} ${t('cafe.currency')}`

export const formatNumber = (value: number) => value.toLocaleString('en-US')

export const reviewCountLabel = (count: number) => t('cafes.reviewCount', { count: formatNumber(count) })
export const cafeCountLabel = (count: number) => t('cafes.count', { count: formatNumber(count) })
export const itemCountLabel = (count: number) => t('cafe.itemCount', { count: formatNumber(count) })

/** Null where the viewer holds no points. */
export const pointsHereLabel = (cafe: Pick<PartnerCafe, 'loyaltyEnabled' | 'myPoints'>) =>
  hasFidelity(cafe) && cafe.myPoints > 0 ? t('cafes.myPoints', { points: formatNumber(cafe.myPoints) }) : null

export function formatDistanceKm(kilometres: number): string {
  if (kilometres < 1) return t('cafes.nearby')
  const rounded = kilometres < 10 ? Math.round(kilometres * 10) / 10 : Math.round(kilometres)
  return `${formatNumber(rounded)} km`
}

const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec']

/** Such as "5 Mar, 09:07", by the phone's own clock. Nothing for a time that can't be read. */
export function formatShortDateTime(time: string | number): string {
  const date = new Date(time)
  if (Number.isNaN(date.getTime())) return ''
  const clock = [date.getHours(), date.getMinutes()].map(part => String(part).padStart(2, '0')).join(':')
  return `${date.getDate()} ${months[date.getMonth()]}, ${clock}`
}

export const governorateName = (code: Governorate) => t(`governorate.${code}`)
export const cafeKindLabel = (kind: CafeKind) => t(`cafeKind.${kind}`)
export const amenityName = (amenity: CafeAmenity) => t(`cafeAmenity.${amenity}`)

const joined = (...parts: (string | null)[]) => parts.filter(Boolean).join(' · ')

/** Where the café is: its governorate and address, as far as they are known. */
export const placeLine = ({ governorate, address }: Place) =>
  joined(governorate && governorateName(governorate), address)

/** What kind of café it is, and where; null when neither is known. */
export const cafeEyebrow = ({ kind, governorate }: Pick<PartnerCafe, 'kind' | 'governorate'>) =>
  joined(kind && cafeKindLabel(kind), governorate && governorateName(governorate)) || null

export function usualHours(opensAt: unknown, closesAt: unknown) {
  const [opens, closes] = [asClockTime(opensAt), asClockTime(closesAt)]
  return opens && closes && opens !== closes ? { opens, closes } : null
}

export function usualHoursLabel({ opensAt, closesAt }: Hours): string | null {
  const hours = usualHours(opensAt, closesAt)
  return hours && t('cafes.usuallyOpen', hours)
}

/** A link that calls the café, if its number can be dialled from everywhere. */
export const telHref = (phone: string | null) =>
  phone && /^\+[1-9]\d{6,14}$/.test(phone) ? `tel:${phone}` : null

/** Groups the digits of a Tunisian number as people there say them. */
export const formatPhone = (phone: string) =>
  phone.replace(/^\+216([2-579]\d)(\d{3})(\d{3})$/, '+216 $1 $2 $3')

/** Some players hide their name; the servers call them all "Player". */
export const shownPlayerName = (name: string) => (name === 'Player' ? t('cafes.maskedPlayer') : name)
