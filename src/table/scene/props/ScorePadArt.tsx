/*
 * Draws a score pad with a pencil lying across it, in a 120 by 120 viewBox scaled to the requested
 * size. Flat colours suffice here, so there are no gradients and no id. The pad is painted first,
 * so the pencil covers part of the tallies.
 */
import Svg, { G, Path, Rect } from 'react-native-svg'

/** Strokes of a game half played, in two columns. A slanted stroke closes a five. */
const TALLIES = [
  'M44 31v8M48 31v8M52 31v8M56 31v8M42 37L58 32',
  'M44 51v8M48 51v8M52 51v8',
  'M44 61v8',
  'M66 31v8M70 31v8',
  'M66 51v8M70 51v8M74 51v8M78 51v8M64 57L80 52',
].join('')

/**
 * Every piece starts with an absolute move, so the pieces join into one path without separators:
 * M28 36H90M28 46H90 and so on.
 */
const RULES = [36, 46, 56, 66, 76, 86, 96].map(y => `M28 ${y}H90`).join('')

export function ScorePadArt({ size }: { size: number }) {
  return (
    <Svg width={size} height={size} viewBox="0 0 120 120">
      <Pad />
      <Pencil />
    </Svg>
  )
}

const Pad = () => (
  <G transform="rotate(-9 60 60)">
    <Rect x={24} y={14} width={70} height={92} rx={3} fill="#fbf6e8" />
    <Rect x={24} y={14} width={70} height={9} rx={3} fill="#a83e2c" />
    <Path d={RULES} stroke="#9fb6c8" strokeOpacity={0.7} strokeWidth={0.9} />
    <Path d="M38 26V104" stroke="#d98b7b" strokeWidth={0.9} />
    <Path d={TALLIES} stroke="#5b5650" strokeWidth={1.5} strokeLinecap="round" />
  </G>
)

/**
 * Laid out flat with its point at 22 78, then turned 32 degrees, which brings the point to about
 * 29 53.
 */
const Pencil = () => (
  <G transform="rotate(32 70 78)">
    <Rect x={34} y={74} width={62} height={8} rx={1} fill="#e9b33b" />
    <Path d="M34 76.6H96" stroke="#c99223" strokeWidth={1} />
    <Path d="M34 79.4H96" stroke="#f6cf6d" strokeWidth={1} />
    <Rect x={96} y={74} width={6} height={8} fill="#b7b2a8" />
    <Rect x={102} y={74} width={6} height={8} rx={2} fill="#e58b8b" />
    <Path d="M34 74V82L22 78Z" fill="#e8c9a0" />
    <Path d="M26 76.7V79.3L22 78Z" fill="#3a3632" />
  </G>
)
