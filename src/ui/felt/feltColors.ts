/** What is drawn on felt looks the same in the light and the dark theme. */
export const FELT_GOLD = '#e8bd62'
export const FELT_GLASS = 'rgba(255, 248, 232, 0.1)'
export const FELT_GLASS_LINE = 'rgba(255, 248, 232, 0.2)'
export const FELT_CREAM_SOFT = 'rgba(251, 243, 228, 0.78)'

/** Turns a loading placeholder into pale glass on the cloth. */
export const FELT_PLACEHOLDER = { backgroundColor: 'rgba(255, 248, 232, 0.16)' }

/** Writing and icons on gold. */
export const FELT_INK = '#2b1d10'

export const feltStyles = { soft: { color: FELT_CREAM_SOFT } }
