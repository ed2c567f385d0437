export const formatPoints = (points: number) => points.toLocaleString('en-US')
