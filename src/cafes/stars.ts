/** A star in a box of 24 by 24. */
export const STAR = 'M12 1.8L15.1 8.1L22 9.1L17 14L18.2 20.9L12 17.6L5.8 20.9L7 14L2 9.1L8.9 8.1Z'
export const STAR_SIZE = 24

const STEP = 27.6

/** Five of them side by side. */
export const starOffsets = [0, 1, 2, 3, 4].map(index => index * STEP)
export const STAR_ROW_WIDTH = starOffsets[4] + STAR_SIZE

/** How far a rating fills the row, gaps included. */
export const filledWidth = (rating: number) => STAR_ROW_WIDTH * Math.min(1, Math.max(0, rating / 5))
