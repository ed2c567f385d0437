/** Whole points in groups of three: "12,450". `Intl` is slow to initialise, and this is on the first screen. */
export const formatPoints = (points: number) => String(points).replace(/\B(?=(\d{3})+$)/g, ',')
