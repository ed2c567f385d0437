import { useId } from 'react'

/**
 * A unique prefix for the ids of an SVG's gradients, clips and patterns. In a browser those ids are global, so two
 * copies of a drawing would otherwise use each other's.
 */
export const useSvgId = (prefix: string) => prefix + useId().replace(/[^A-Za-z0-9]/g, '')
