import { useId } from 'react'

/**
 * Begins the names of a drawing's gradients, clips and patterns. Two copies of a drawing on one page would
 * otherwise read each other's.
 */
export const useSvgId = (prefix: string) => prefix + useId().replace(/[^A-Za-z0-9]/g, '')
