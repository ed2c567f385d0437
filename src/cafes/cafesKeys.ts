/** The query keys of cafés. Keys that depend on the viewer hold their id, or "guest". */
export const cafesKeys = {
  all: ['cafes'],
  loyalty: ['cafes', 'loyalty'],
  partnersAll: ['cafes', 'partners'],
  partners: (userId = 'guest') => ['cafes', 'partners', userId],
  partnerAll: ['cafes', 'partner'],
  partner: (userId = 'guest', cafeId = '') => ['cafes', 'partner', userId, cafeId],
  guestMenu: (tableToken: string) => ['cafes', 'guest', 'menu', tableToken],
  tableOrders: (tableToken: string) => ['cafes', 'guest', 'orders', tableToken],
  guestOrders: (tableToken: string, dinerToken: string) => [
    'cafes',
    'guest',
    'orders',
    tableToken,
    dinerToken,
  ],
}

export const loyaltyKeys = {
  balances: (userId = 'guest') => [...cafesKeys.loyalty, userId],
}
