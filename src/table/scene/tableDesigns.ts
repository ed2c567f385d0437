/*
 * Holds the fixed look of each game's table: a top of wood or paint, and the felt mat with its
 * colours, pattern, border, shadows, stitching and corner ornament. The designs are plain
 * constants that callers look up by game through `tableDesign`, and the `Record` over `GameKey`
 * makes the compiler reject a game without a design. `playsAtWoodenTable` answers separately from
 * the designs, so w7ayda has an entry here although that check is false for it.
 */
import type { ComponentProps } from 'react'
import type { GameKey } from '@/model/games'
import type { FeltMotifTile } from '@/ui/felt/FeltMotifTile'
import { tableWoods } from '@/ui/theme/palettes'
import type { CornerRadii } from './sceneGeometry'

export type TableDesign = { game: GameKey; top: WoodDesign; mat: MatDesign }

/**
 * In the four designs `planks` and `paint` exclude each other: a planked top has a tile width and
 * no paint, a painted one has paint, null planks, and neither vignette nor shade. The type doesn't
 * enforce this.
 */
export type WoodDesign = {
  wood: string
  /** Width of one tile of planks; null for a painted top. */
  planks: number | null
  /** Darkens towards the edges. */
  vignette: boolean
  /** Dims in the dark theme. */
  shade: boolean
  paint: 'belote' | 'w7ayda' | null
}

export type MatDesign = {
  center: string
  edge: string
  sheen: string
  /** Colour of the stitching. */
  trim: string
  pattern: MatPattern
  border?: MatBorder
  radius: CornerRadii
  /**
   * Written as in CSS, where the first shadow lies on top, so a narrow ring must come before a
   * wider one. In rami the 2px ring covers the inner part of the 7px ring and leaves 5px of it to
   * be seen.
   */
  shadow: string
  insetShadow: string
  stitch: MatStitch
  corner: CornerKind | null
}

export type MatPattern = {
  motif: ComponentProps<typeof FeltMotifTile>['motif']
  stroke: string
  opacity: number
  strokeWidth: number
  tile: number
  tileHeight?: number
}

/**
 * Narrow on `style` before reading the colour: `sides` has four `colors`, the other styles a
 * single `color`.
 */
export type MatBorder =
  | { style: 'solid' | 'double'; width: number; color: string }
  /** Colours run clockwise from the top. */
  | { style: 'sides'; width: number; colors: readonly [string, string, string, string] }

/**
 * The stitching has corner radii of its own, which aren't derived from the mat's: chkobba pairs 40
 * with 28.8, but rami 10.4 with 12. Changing a mat's radius leaves its stitching as it was.
 */
export type MatStitch = { style: 'dashed' | 'dotted' | 'double'; width: number; radius: CornerRadii }

export type CornerKind = 'star' | 'stud' | 'lozenge'

/**
 * `satisfies` checks each entry against `MatPattern`, while `as const` keeps the literal values
 * and makes them read-only.
 */
export const matPatterns = {
  zellige: { motif: 'zellige', stroke: '#fffbf2', opacity: 0.07, strokeWidth: 1.2, tile: 68 },
  arches: { motif: 'arches', stroke: '#eaf6ff', opacity: 0.07, strokeWidth: 1.2, tile: 64 },
  rings: { motif: 'rings', stroke: '#ffe0be', opacity: 0.08, strokeWidth: 1.1, tile: 56 },
  diamonds: { motif: 'diamonds', stroke: '#f2dfbd', opacity: 0.08, strokeWidth: 1.1, tile: 48 },
} as const satisfies Record<string, MatPattern>

const sameCorners = (radius: number): CornerRadii => [radius, radius, radius, radius]

/**
 * `game` repeats the key of its entry. The compiler checks that it is some `GameKey`, not that it
 * is the same one, so a copied entry needs both changed.
 */
export const tableDesigns: Record<GameKey, TableDesign> = {
  chkobba: {
    game: 'chkobba',
    top: { wood: tableWoods.chkobba, planks: 672, vignette: true, shade: true, paint: null },
    mat: {
      center: '#32735a',
      edge: '#123e31',
      sheen: 'rgba(166, 199, 106, 0.13)',
      trim: '#d6ae68',
      pattern: matPatterns.zellige,
      border: { style: 'solid', width: 5, color: '#b78a49' },
      radius: sameCorners(40),
      shadow: '0px 0px 0px 2px #50351e, 0px 8px 0px 0px #3a271b, 0px 18px 30px rgba(22, 14, 8, 0.5)',
      insetShadow: 'inset 0px 0px 45px rgba(6, 30, 27, 0.6)',
      stitch: { style: 'dashed', width: 1, radius: sameCorners(28.8) },
      corner: 'star',
    },
  },
  belote: {
    game: 'belote',
    top: { wood: tableWoods.belote, planks: null, vignette: false, shade: false, paint: 'belote' },
    mat: {
      center: '#215880',
      edge: '#0c2747',
      sheen: 'rgba(145, 204, 226, 0.16)',
      trim: 'rgba(222, 184, 110, 0.9)',
      pattern: matPatterns.arches,
      border: { style: 'double', width: 5, color: '#dfbf80' },
      radius: [56, 16, 56, 16],
      shadow: '0px 0px 0px 4px #102337, 0px 0px 0px 5px #718391, 0px 14px 26px rgba(3, 11, 22, 0.6)',
      insetShadow: 'inset 0px 0px 55px #071b36',
      stitch: { style: 'dotted', width: 3, radius: [46.4, 9.6, 46.4, 9.6] },
      corner: 'stud',
    },
  },
  rami: {
    game: 'rami',
    top: { wood: tableWoods.rami, planks: 960, vignette: true, shade: true, paint: null },
    mat: {
      center: '#833c50',
      edge: '#3d1628',
      sheen: 'rgba(230, 157, 146, 0.12)',
      trim: '#ecc486',
      pattern: matPatterns.rings,
      border: { style: 'solid', width: 4, color: '#bd8a56' },
      radius: sameCorners(10.4),
      shadow: '0px 0px 0px 2px #55362f, 0px 0px 0px 7px #25161f, 0px 14px 26px rgba(22, 7, 16, 0.6)',
      insetShadow: 'inset 0px 0px 45px rgba(38, 14, 36, 0.6)',
      stitch: { style: 'double', width: 4, radius: sameCorners(12) },
      corner: 'lozenge',
    },
  },
  w7ayda: {
    game: 'w7ayda',
    top: { wood: tableWoods.w7ayda, planks: null, vignette: false, shade: false, paint: 'w7ayda' },
    mat: {
      center: '#343664',
      edge: '#14172f',
      sheen: 'rgba(214, 236, 232, 0.1)',
      trim: 'rgba(181, 173, 243, 0.37)',
      pattern: matPatterns.diamonds,
      border: { style: 'sides', width: 4, colors: ['#699eda', '#d35b74', '#edbd63', '#56bea7'] },
      radius: sameCorners(18.4),
      shadow: '0px 7.2px 16px rgba(8, 4, 1, 0.5), 0px 1px 3px rgba(8, 4, 1, 0.65)',
      insetShadow:
        'inset 0px 0px 0px 2px #0c0e1d, inset 0px 2px 0px 2px rgba(255, 255, 255, 0.07), ' +
        'inset 0px 0px 44px rgba(0, 0, 0, 0.28)',
      stitch: { style: 'dashed', width: 1, radius: sameCorners(12) },
      corner: null,
    },
  },
}

/**
 * Hands out the shared object itself, not a copy, so a change made to it would show at every table
 * of that game.
 */
export const tableDesign = (game: GameKey) => tableDesigns[game]

/** W7ayda is played on a felt of its own, without wood, mat, lamp or prop. */
export const playsAtWoodenTable = (game: GameKey) => game !== 'w7ayda'

/**
 * The step includes 640: a window of 639 gets 16, one of 640 gets 24.
 */
export const tableRadius = (windowWidth: number) => (windowWidth >= 640 ? 24 : 16)
