/**
 * English footer headings and the line about where it was made.
 */
export const enFooter = {
  'footer.play': 'Play',
  'footer.explore': 'Explore',
  'footer.madeIn': 'Made in Tunisia',
}
