export type ThemeName = 'light' | 'dark'

type PaletteRole =
  | 'background' // the screen
  | 'background2' // soft fills, grouped areas
  | 'card' // cards and tiles
  | 'foreground' // main text, icons
  | 'subtle' // secondary text
  | 'muted' // quiet fills, placeholder blocks
  | 'mutedForeground'
  | 'line' // hairlines and dividers
  | 'input' // borders of inputs and pickers
  | 'red'
  | 'red2' // the deep red of dangerous actions
  | 'primaryButton'
  | 'primaryForeground'
  | 'gold'
  | 'goldForeground' // gold text, also on goldSoft
  | 'goldSoft' // selected options, highlights
  | 'olive'
  | 'blue'
  | 'cream' // text and marks on dark or coloured fills
  | 'secondary'
  | 'secondaryForeground'
  | 'destructive'
  | 'ring' // a focused input
  | 'success'
  | 'shadow'
  | 'overlay' // dims what lies behind modal content

export type Palette = Readonly<Record<PaletteRole, string>>

export const palettes: Readonly<Record<ThemeName, Palette>> = {
  light: {
    background: '#fbf3e4',
    background2: '#efe2ca',
    card: '#fffbf2',
    foreground: '#33241a',
    subtle: '#705d49',
    muted: '#efe2ca',
    mutedForeground: '#75624f',
    line: '#e8d9be',
    input: '#e8d9be',
    red: '#a83e2c',
    red2: '#8c2f20',
    primaryButton: '#963525',
    primaryForeground: '#fff8ea',
    gold: '#c08a2d',
    goldForeground: '#725019',
    goldSoft: '#f0dcac',
    olive: '#5f6c38',
    blue: '#38678a',
    cream: '#fbf3e4',
    secondary: '#f0dcac',
    secondaryForeground: '#4b321e',
    destructive: '#a83e2c',
    ring: '#c08a2d',
    success: '#5fa052',
    shadow: 'rgba(96, 64, 28, 0.16)',
    overlay: 'rgba(32, 22, 16, 0.5)',
  },
  dark: {
    background: '#201610',
    background2: '#2a1d14',
    card: '#2f2216',
    foreground: '#f5e9d3',
    subtle: '#c5b196',
    muted: '#38291c',
    mutedForeground: '#b39d81',
    line: '#463221',
    input: '#59402a',
    red: '#ef846e',
    red2: '#873022',
    primaryButton: '#8d3123',
    primaryForeground: '#fff8ea',
    gold: '#d8a94f',
    goldForeground: '#f0c66d',
    goldSoft: '#54401e',
    olive: '#93a15c',
    blue: '#6e9fbf',
    cream: '#fbf3e4',
    secondary: '#54401e',
    secondaryForeground: '#f5e9d3',
    destructive: '#ef846e',
    ring: '#d8a94f',
    success: '#6fb561',
    shadow: 'rgba(0, 0, 0, 0.45)',
    overlay: 'rgba(8, 6, 4, 0.62)',
  },
}

type TablePaletteRole =
  | 'surface' // a faint wash over the cloth
  | 'panel'
  | 'panelStrong' // near-opaque panels and bars
  | 'chip'
  | 'line'
  | 'text'
  | 'muted'
  | 'station' // a player's seat plate
  | 'stationActive' // the seat plate of the player whose turn it is
  | 'capture' // a pile of captured cards
  | 'shadow'

/** Interface over a felt or a table top: translucent dark panels and light text, by day too. */
export type TablePalette = Readonly<Record<TablePaletteRole, string>>

export const tablePalettes: Readonly<Record<ThemeName, TablePalette>> = {
  light: {
    surface: 'rgba(255, 248, 232, 0.06)',
    panel: 'rgba(43, 30, 18, 0.7)',
    panelStrong: 'rgba(34, 23, 14, 0.9)',
    chip: 'rgba(255, 248, 232, 0.18)',
    line: 'rgba(255, 248, 232, 0.32)',
    text: '#fffaf0',
    muted: 'rgba(255, 250, 240, 0.78)',
    station: 'rgba(43, 30, 18, 0.84)',
    stationActive: 'rgba(111, 82, 31, 0.94)',
    capture: 'rgba(37, 25, 15, 0.78)',
    shadow: 'rgba(20, 10, 4, 0.36)',
  },
  dark: {
    surface: 'rgba(0, 0, 0, 0.18)',
    panel: 'rgba(9, 8, 6, 0.78)',
    panelStrong: 'rgba(8, 7, 5, 0.94)',
    chip: 'rgba(255, 244, 218, 0.14)',
    line: 'rgba(255, 232, 184, 0.28)',
    text: '#fff6df',
    muted: 'rgba(255, 246, 223, 0.82)',
    station: 'rgba(10, 8, 5, 0.9)',
    stationActive: 'rgba(93, 69, 27, 0.96)',
    capture: 'rgba(8, 7, 5, 0.88)',
    shadow: 'rgba(0, 0, 0, 0.58)',
  },
}

export type FeltKey = 'olive' | 'terracotta' | 'sidibou' | 'wood'
export type FeltMotif = 'zellige' | 'rings' | 'arches' | 'grain'

export type FeltLook = Readonly<{
  center: string
  edge: string
  /** Light tints; their alpha is their strength. */
  sheen: string
  glow: string
  motif: FeltMotif
  motifStroke: string
  motifOpacity: number
  tile: Readonly<{ width: number; height: number }>
}>

export const felts: Readonly<Record<FeltKey, FeltLook>> = {
  olive: {
    center: '#5e6d3e',
    edge: '#35411f',
    sheen: 'rgba(244, 236, 200, 0.14)',
    glow: 'rgba(244, 236, 200, 0.2)',
    motif: 'zellige',
    motifStroke: '#fffbf2',
    motifOpacity: 0.07,
    tile: { width: 68, height: 68 },
  },
  terracotta: {
    center: '#96513a',
    edge: '#562818',
    sheen: 'rgba(255, 224, 190, 0.14)',
    glow: 'rgba(255, 170, 110, 0.16)',
    motif: 'rings',
    motifStroke: '#ffe0be',
    motifOpacity: 0.08,
    tile: { width: 56, height: 56 },
  },
  sidibou: {
    center: '#38698c',
    edge: '#1e3f55',
    sheen: 'rgba(214, 236, 252, 0.13)',
    glow: 'rgba(190, 230, 255, 0.18)',
    motif: 'arches',
    motifStroke: '#eaf6ff',
    motifOpacity: 0.07,
    tile: { width: 64, height: 64 },
  },
  wood: {
    center: '#7d5430',
    edge: '#452b13',
    sheen: 'rgba(255, 226, 180, 0.15)',
    glow: 'rgba(255, 210, 150, 0.18)',
    motif: 'grain',
    motifStroke: '#ffe2b4',
    motifOpacity: 0.05,
    tile: { width: 140, height: 90 },
  },
}

export const feltNames: Readonly<Record<FeltKey, string>> = {
  olive: 'Olive café',
  terracotta: 'Terracotta',
  sidibou: 'Sidi Bou',
  wood: 'Table wood',
}

/** The table top of each game. */
export const tableWoods = {
  chkobba: '#8a5833',
  belote: '#263b50',
  rami: '#57303a',
  w7ayda: '#171426',
} as const

export type SuitLetter = 'd' | 'h' | 's' | 'c' | 'j'
export type SuitColors = Readonly<Record<SuitLetter, string>>

export const suitColors: SuitColors = {
  d: '#ab2a1b',
  h: '#ab2a1b',
  s: '#211d17',
  c: '#211d17',
  j: '#c08a2d',
}

export const suitColorsHighContrast: SuitColors = {
  d: '#c31b0c',
  h: '#c31b0c',
  s: '#0d0b09',
  c: '#0d0b09',
  j: '#c08a2d',
}

/** The paper of the playing cards. */
export const cardStock = { face: '#fff9ea', parchment: '#f0e5c7', selectedRing: '#e4b45e' } as const

/** The tokens that a profile stores, in the order in which the profile editor offers them. */
export const avatarColors = {
  'bg-red': '#a83e2c',
  'bg-blue': '#38678a',
  'bg-gold': '#c08a2d',
  'bg-olive': '#5f6c38',
} as const

export type AvatarColorToken = keyof typeof avatarColors

export function avatarColor(token: string | null | undefined): string {
  return token && Object.hasOwn(avatarColors, token)
    ? avatarColors[token as AvatarColorToken]
    : avatarColors['bg-red']
}

export const presenceOnline = '#5fa052'

export const radii = { sm: 6, md: 8, lg: 12, xl: 16, xxl: 18, xxxl: 22, pill: 999 } as const
