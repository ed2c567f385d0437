/** Accents on felt and wood. A table looks the same by day and by night, so they stand outside the palettes. */
export const feltAccents = {
  gold: '#e4b45e',
  goldText: '#f0c66d',
  ink: '#2b1d10',
  olive: '#93a15c',
  red: '#ef846e',
  redWash: 'rgba(140, 47, 32, 0.92)',
} as const
