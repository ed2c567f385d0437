/**
 * English texts of the brand kit page, introducing the card deck, the table felts and the tagline.
 */
export const enBrand = {
  'brand.title': 'Brand kit',
  'brand.description': 'The Tarvelo name, cards, felts and colors, ready to use.',
  'brand.deckTitle': 'The café deck',
  'brand.deckDescription': 'Every face drawn for Tarvelo, from the 7♦ to the kings.',
  'brand.deckAmazigh': 'Amazigh deck',
  'brand.felts': 'Table felts',
  'brand.tagline': 'Tunisian card games, played your way.',
}
