/**
 * English names of the regions, keyed by the same hyphenated codes as the Tunisian ones.
 */
export const enRegion = {
  'region.grand-tunis': 'Grand Tunis',
  'region.north-east': 'North-east',
  'region.north-west': 'North-west',
  'region.centre-east': 'Centre-east',
  'region.centre-west': 'Centre-west',
  'region.south-east': 'South-east',
  'region.south-west': 'South-west',
}
