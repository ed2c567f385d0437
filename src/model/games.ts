/*
 * Holds the fixed facts about each game: how it is presented, and the rules a new table starts
 * from. The presentation is built once, at load, by adding message keys to each game's facts.
 * Lookups and the check of outside keys both search that one list, so a game counts as known only
 * if it stands there.
 */
import type { GameRuleSet } from './gameRoom'

/**
 * A key added here must also be given default rules, as the record below requires every key. The
 * catalogue is a plain list, so the compiler does not notice a game missing from it.
 */
export type GameKey = 'chkobba' | 'rami' | 'belote' | 'w7ayda'

type Difficulty = 'Easy' | 'Medium' | 'Expert'

/**
 * Must stay above the catalogue, whose entries read it while the module loads.
 */
const difficultyKeys = { Easy: 'game.easy', Medium: 'game.medium', Expert: 'game.expert' } as const

/** What game cards and panels show of a game. The engines need none of it. */
export type GameCatalogEntry = ReturnType<typeof catalogEntry>

/** The four games, in the order in which every list shows them. */
export const gameCatalog = [
  catalogEntry({
    id: 'chkobba',
    arabic: 'شكبّة',
    players: '2 or 4',
    duration: '~10 min',
    difficulty: 'Easy',
    suit: '♦',
    gradient2: ['#5e6d3e', '#35411f'],
    felt: 'olive',
  }),
  catalogEntry({
    id: 'rami',
    arabic: 'رامي',
    players: '2-4',
    duration: '~25 min',
    difficulty: 'Medium',
    suit: '✦',
    gradient2: ['#96513a', '#562818'],
    felt: 'terracotta',
  }),
  catalogEntry({
    id: 'belote',
    arabic: 'بلوت',
    players: '2v2',
    duration: '~20 min',
    difficulty: 'Expert',
    suit: '♠',
    gradient2: ['#38698c', '#1e3f55'],
    felt: 'sidibou',
  }),
  catalogEntry({
    id: 'w7ayda',
    arabic: 'وحيدا',
    players: '2–10',
    duration: '~15 min',
    difficulty: 'Easy',
    suit: '✦',
    gradient2: ['#9f2d2d', '#c38d2a'],
    felt: 'terracotta',
  }),
]

type GameFacts = {
  id: GameKey
  /** Decoration beside the translated name; screen readers skip it. */
  arabic: string
  /**
   * Text for display only; the sizes a table can really have are kept with the launch defaults.
   */
  players: string
  duration: string
  difficulty: Difficulty
  suit: string
  gradient2: readonly [start: string, end: string]
  felt: 'olive' | 'terracotta' | 'sidibou'
}

/**
 * A function declaration, so that the catalogue above can already call it.
 */
function catalogEntry(facts: GameFacts) {
  // "as const" keeps the keys as literal types such as "game.rami" instead of plain strings, so
  // they can be checked against the message keys. Each game thus needs three texts: its name, its
  // badge and its tag.
  return {
    ...facts,
    active: true,
    nameKey: `game.${facts.id}`,
    badgeKey: `game.${facts.id}Badge`,
    tagKey: `game.${facts.id}Tag`,
    difficultyKey: difficultyKeys[facts.difficulty],
  } as const
}

/**
 * An absent or unknown key gives undefined; the comparison is exact, so "Rami" finds nothing.
 */
export const getGame = (key: string | null | undefined): GameCatalogEntry | undefined =>
  gameCatalog.find(game => game.id === key)

/**
 * Goes by the catalogue's ids, so names that every object inherits, such as "toString", are no
 * game.
 */
export const isGameKey = (key: string): key is GameKey => getGame(key) !== undefined

/** Where every new rule set starts. Shared: copy before changing. */
export const defaultRuleSets: Readonly<Record<GameKey, Readonly<GameRuleSet>>> = {
  chkobba: {
    players: 2,
    target: 11,
    turnSeconds: 15,
    el7aya: true,
    dinari: true,
    bermila: true,
    karta: true,
    chkobba: true,
  },
  rami: {
    preset: 'tunisian',
    zal3a: true,
    tierce: true,
    rest: 'local',
    ace: 10,
    joker: 50,
    firstMeld: 51,
    raiseOpening: true,
    tafdhil: true,
    decks: 2,
    target: 500,
    turnSeconds: 60,
  },
  belote: { scoring: 'simple', target: 1000 },
  w7ayda: {
    players: 4,
    target: 'round',
    turnSeconds: 15,
    stacking: 'off',
    jumpIn: false,
    sevenZero: false,
    specialPack: false,
    drawRule: 'one',
  },
}
