/**
 * English texts for an address that leads to no page.
 */
export const enNotFound = {
  'notFound.action': 'Back to Tarvelo',
  'notFound.description':
    'The page may have moved, or the link has a typo. Your seat at the café is still free.',
  'notFound.title': 'Nobody is sitting at this table',
}
