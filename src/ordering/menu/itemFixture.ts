import type { MenuItem } from '@/cafes/menuItem'

/** An item with a name and a price, and nothing else unless it is given. */
export const item = (name: string, more: Partial<MenuItem> = {}): MenuItem => ({
  id: name,
  name,
  arabicName: '',
  description: '',
  category: 'Coffee',
  priceMillimes: 2500,
  imageUrl: null,
  fidelityPoints: 0,
  fidelityPointsCost: 0,
  ...more,
})
