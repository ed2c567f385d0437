/**
 * English names for kinds of café; `other` falls back to the plain word "Café".
 */
export const enCafeKind = {
  'cafeKind.traditional': 'Traditional café',
  'cafeKind.coffee_shop': 'Coffee shop',
  'cafeKind.tea_room': 'Tea room',
  'cafeKind.restaurant': 'Café-restaurant',
  'cafeKind.lounge': 'Lounge',
  'cafeKind.pastry': 'Pastry café',
  'cafeKind.coworking': 'Co-working café',
  'cafeKind.other': 'Café',
}
