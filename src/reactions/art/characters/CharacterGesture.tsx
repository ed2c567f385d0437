/*
 * Draws the hands and props that belong to a mood, in the same coordinates as the head and shirt
 * they lie over. A table picks one component per mood; each splits its drawing into layers, so
 * that parts with different motions can move apart. Hands are lists of strokes, each a path with
 * its width, and sleeves take their colour from the moods table so that they match the shirt.
 * Two-handed gestures draw the left hand once and mirror it for the right: scale(-1 1) followed by
 * a shift of 64 turns x into 64 - x.
 */
import { G, Path } from 'react-native-svg'
import { PART_DELAY } from '../../motion/motions'
import { Layer, LayerGroup } from '../Layer'
import { Limbs } from '../Limbs'
import { disc, ellipse, line, outlined, spark } from '../pen'
import { type Mood, moods } from './moods'

export function CharacterGesture({ mood }: { mood: Mood }) {
  // The capital letter matters: JSX would take a lowercase name for a built-in element. The table
  // stands further down as a const, which works because it is read at render time, after the
  // module has loaded. A new mood gives a new component type, so React mounts the gesture afresh.
  const Gesture = gestures[mood]
  return <Gesture />
}

/** An open hand with spread fingers, its wrist at the origin, pointing up. */
const openHand = [
  ['M0 0V-4.5', 6.4],
  ['M-0.8 -6L0.8 -6', 7],
  ['M-3.4 -8L-5.4 -13', 2.7],
  ['M-1.1 -9L-1.8 -15.4', 2.7],
  ['M1.4 -9L2.2 -15', 2.7],
  ['M3.6 -8L5.8 -12.4', 2.7],
  ['M3.5 -4.5L8 -7', 2.7],
] as const

/**
 * Transforms apply from right to left: the hand first tilts 10 degrees to the left about its wrist
 * at the origin, then moves to (8.5, 41), just above the sleeve's end at (9, 46). In the other
 * order the offset would be rotated as well.
 */
const Cheer = () => (
  <Layer motion="cheerHand" box={[4, 18.5, 16, 32.5]}>
    <Limbs parts={[['M14 55.5L9 46', 7]]} color={moods.sahha.shirt} />
    <G transform="translate(8.5 41) rotate(-10)">
      <Limbs parts={openHand} />
    </G>
  </Layer>
)

/**
 * A left hand, kept as one element and used twice. Mirrored, its longest finger ends at x 38.5
 * instead of 25.5.
 */
const drummingHand = (
  <Limbs
    parts={[
      ['M10.5 58.5L12 56.5', 5.4],
      ['M14 55L17 54', 6],
      ['M18 51.6L23.5 53.4', 2.6],
      ['M18.5 54L25.5 56.2', 2.6],
      ['M17.5 56.6L23.5 59', 2.6],
    ]}
  />
)

/**
 * The skin is painted after the body and covers its upper edge, and the hands come last to lie on
 * top. The right hand's box is the left one mirrored by hand: 64 - 12 - 16 = 36, so a change to
 * one must be repeated in the other. Its delay keeps the two hands from striking together.
 */
const Drum = () => (
  <>
    <Layer>
      <Path d="M15.5 56L19.5 69H44.5L48.5 56Z" fill="#a5452f" {...outlined} />
      <Path
        d="M20 61.5L24 67L28 61.5L32 67L36 61.5L40 67L44 61.5"
        {...line}
        stroke="#f0cc87"
        strokeWidth={1.7}
      />
      <Path d={ellipse(32, 56.5, 16.5, 4.8)} fill="#e3c891" {...outlined} />
    </Layer>
    <Layer motion="drumHand" box={[12, 43, 16, 9]}>
      {drummingHand}
    </Layer>
    <Layer motion="drumHand" box={[36, 43, 16, 9]} delay={PART_DELAY}>
      <G transform="translate(64 0) scale(-1 1)">{drummingHand}</G>
    </Layer>
  </>
)

const cheekHand = (
  <Limbs
    parts={[
      ['M11 58L13 48', 6],
      ['M13.5 45L15 42', 7],
      ['M13 40L12.5 33.5', 2.7],
      ['M15.6 39L16.4 32', 2.7],
      ['M18 40L20 34', 2.7],
    ]}
  />
)

/**
 * Both hands share one layer and so pulse as one, within a box centred on x 32. The exclamation
 * mark is stroked twice, 7 wide and then 3.6, which leaves a rim of 1.7 on each side. Its dot is a
 * stroke only 0.1 long that gets its size from the line width and caps.
 */
const Alarm = () => (
  <>
    <Layer motion="pulse" box={[10, 30.5, 44, 17.5]}>
      {cheekHand}
      <G transform="translate(64 0) scale(-1 1)">{cheekHand}</G>
    </Layer>
    <Layer motion="pop" box={[56, 6, 0, 15]}>
      <Path d="M60 3L59 13M58.6 18.5V18.6" {...line} strokeWidth={7} />
      <Path d="M60 3L59 13M58.6 18.5V18.6" {...line} stroke="#e9b950" strokeWidth={3.6} />
    </Layer>
  </>
)

/**
 * The flip comes first, so the thumb points left towards the face; then the hand leans 16 degrees
 * to the right and moves to the wrist. The box ends at 42 + 17.667 = 59.667, the same right edge
 * as the body box of this mood.
 */
const Dismiss = () => (
  <Layer motion="dismiss" box={[42, 30.2, 17.667, 25.8]}>
    <Limbs parts={[['M49 55.5L52 51', 7]]} color={moods.barra.shirt} />
    <G transform="translate(53 46.5) rotate(16) scale(-1 1)">
      <Limbs parts={openHand} />
    </G>
  </Layer>
)

/** Fingertips together, pointing up: how good is that! */
const Pinch = () => (
  <Layer motion="pinch" box={[42, 31, 14, 29]}>
    <Limbs parts={[['M49 55.5L50.5 52', 7.4]]} color={moods.malla.shirt} />
    <Limbs
      parts={[
        ['M51.5 50V46', 7],
        ['M47.6 44L51.2 34', 3.4],
        ['M55.8 44L52.4 34', 3.4],
        ['M51.7 45V34', 4],
      ]}
    />
    <Path d="M53.4 43.5L52.8 37" {...line} strokeWidth={1.3} />
    <Limbs parts={[['M49 47.5L50.8 38.5', 3]]} />
  </Layer>
)

/**
 * Builds a closed path from two mirrored curves. The point (x, y) lies inside the heart: the tip
 * is at y + size and the notch at y - size / 4. For heart(32, 54.5, 12) the tip is at 66.5 and the
 * notch at 51.5.
 */
const heart = (x: number, y: number, size: number) =>
  `M${x} ${y + size}C${x - size * 1.5} ${y} ${x - size * 0.9} ${y - size * 0.9} ${x} ${y - size * 0.25}C${x + size * 0.9} ${y - size * 0.9} ${x + size * 1.5} ${y} ${x} ${y + size}Z`

const holdingHand = (
  <Limbs
    parts={[
      ['M11.5 59L14 58.5', 5.6],
      ['M15.5 58L17.5 57.5', 6],
      ['M18 54.6L21.5 54', 2.6],
      ['M19 57.4L23 57.4', 2.6],
      ['M18 60L22.5 60.6', 2.6],
    ]}
  />
)

/**
 * The hands come after the heart, so that the fingers lie over its edges. Their layer has no
 * motion of its own, so the heart pops between hands that keep still relative to the body.
 */
const HeldHeart = () => (
  <>
    <Layer motion="pop" box={[17.232, 39.814, 29.535, 21.186]}>
      <Path d={heart(32, 54.5, 12)} fill="#fa6979" {...outlined} />
      <Path d="M25.4 53Q25 49.4 28 49" {...line} stroke="#ffc3c6" strokeWidth={2} />
    </Layer>
    <Layer>
      {holdingHand}
      <G transform="translate(64 0) scale(-1 1)">{holdingHand}</G>
    </Layer>
  </>
)

/**
 * The wrist with the watch and the tapping hand are separate layers, the tapping one last so that
 * its finger passes over the arm. Props after a spread win, so the strap's butt ends must stay
 * behind {...line}.
 */
const Watch = () => (
  <>
    <Layer>
      <Limbs parts={[['M9 57L14 57', 7.4]]} color={moods.fissa.shirt} />
      <Limbs
        parts={[
          ['M18 57L33 56', 6],
          ['M35 55.6L38 55.4', 7],
        ]}
      />
      <Path d="M25 51.5V61.5" {...line} stroke="#3b2b25" strokeWidth={5} strokeLinecap="butt" />
      <Path d={disc(25, 56.2, 5.4)} fill="#fbf3e4" {...outlined} />
      <Path d="M25 53V56.3L27.4 57.2" {...line} strokeWidth={1.4} />
    </Layer>
    <Layer motion="tap" box={[31.875, 43, 31.125, 19]}>
      <Limbs parts={[['M57 56.5L54 54.5', 8]]} color={moods.fissa.shirt} />
      <Limbs
        parts={[
          ['M49.5 52.5L46 51', 7.4],
          ['M43 49L33 50.5', 3],
        ]}
      />
      <Path d="M43.8 53.6L46.6 52.4M45.2 55.8L48 54.4" {...line} strokeWidth={1.2} />
    </Layer>
  </>
)

/**
 * The group carries arm and star together, while the star adds its own pop inside it. The sleeve
 * is painted after the arm and covers its start.
 */
const Flex = () => (
  <LayerGroup motion="flex" box={[38, 16, 28, 41]}>
    <Layer>
      <Limbs
        parts={[
          ['M52 54L61.5 51.5', 7.6],
          ['M55.5 50L57.5 49.6', 9],
          ['M62.5 50L60.5 37', 6],
          ['M58.2 31.5H61.4', 8.8],
        ]}
      />
      <Limbs parts={[['M48.5 56L51 55', 9.6]]} color={moods.nwarik.shirt} />
      <Path
        d="M57 30.5V33.5M59.8 30.2V33.5M62.6 30.5V33.2M55 46.4Q58 45.4 59.6 47.4"
        {...line}
        strokeWidth={1.4}
      />
    </Layer>
    <Layer motion="pop" box={[56, 16, 10, 10]}>
      <Path d={spark(60, 17.5, 6)} fill="#e5b44f" {...outlined} strokeWidth={1.6} />
    </Layer>
  </LayerGroup>
)

/**
 * The halo sits above y 0: its curve peaks at -2 - 2.9 = -4.9, and half the wider stroke takes it
 * to -7.4, just inside the bleed of 8.
 */
const Apology = () => (
  <>
    <Layer motion="glow">
      <Path d={ellipse(32, -2, 12.5, 2.9)} {...line} strokeWidth={5} />
      <Path d={ellipse(32, -2, 12.5, 2.9)} {...line} stroke="#f3cf5b" strokeWidth={2.4} />
    </Layer>
    <Layer motion="pat" box={[36, 47.333, 13, 9.667]}>
      <Limbs parts={[['M53.5 57L52 56.5', 7.6]]} color={moods.samehni.shirt} />
      <Limbs
        parts={[
          ['M49 57L45 55.5', 7],
          ['M43 52.5L37 51.5', 2.8],
          ['M42.5 55.5L35.5 55', 2.8],
          ['M43 58.5L37 58.6', 2.8],
        ]}
      />
    </Layer>
    <Layer motion="pop" box={[45.195, 38.731, 7.61, 6.269]}>
      <Path d={heart(55, 41.5, 5)} fill="#e8495c" {...outlined} strokeWidth={1.7} />
    </Layer>
  </>
)

const Wave = () => (
  <Layer motion="wave" box={[49, 23, 15, 37]}>
    <Limbs parts={[['M49 55.5L54 48', 7]]} color={moods.aslema.shirt} />
    <G transform="translate(55 43) rotate(10) scale(-1 1)">
      <Limbs parts={openHand} />
    </G>
    <Path d="M66.5 37Q69.5 31 67.5 24.5" {...line} stroke="#e9b950" />
  </Layer>
)

/**
 * The satisfies clause makes a missing or misspelt mood a type error, so a new reaction key needs
 * an entry here before the code compiles.
 */
const gestures = {
  sahha: Cheer,
  yala: Drum,
  latif: Alarm,
  barra: Dismiss,
  malla: Pinch,
  aaychek: HeldHeart,
  fissa: Watch,
  nwarik: Flex,
  samehni: Apology,
  aslema: Wave,
} satisfies Record<Mood, () => React.ReactNode>
