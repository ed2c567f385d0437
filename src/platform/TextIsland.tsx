import type { TextStyle } from 'react-native'

export type TextIslandProps = { children: string }

const RIGHT_TO_LEFT_ISOLATE = '\u2067'
const END_OF_ISOLATE = '\u2069'

/** Bidi isolation: right-to-left words inside a `Text` that reorder neither their sentence nor the numbers nearby. */
export const TextIsland = ({ children }: TextIslandProps) => RIGHT_TO_LEFT_ISOLATE + children + END_OF_ISOLATE

/** For a single line with islands: if it is too long it loses its last words, as it does on a phone anyway. */
export const cutInReadingOrder: TextStyle = {}
