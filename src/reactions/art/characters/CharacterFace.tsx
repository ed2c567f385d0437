/*
 * Chooses a face for the character's mood and draws it from strokes and filled shapes in the
 * grid's own units. Faces are built from small shared pieces such as cheeks, brows and happy eyes.
 * Within a face, order is depth: whites come before pupils, and a mouth before its teeth. Where a
 * width or colour follows the spread pen settings it overrides them, so it has to stay after the
 * spread.
 */
import { Path } from 'react-native-svg'
import { disc, ellipse, INK, line, outlined } from '../pen'
import type { Mood } from './moods'

const CREAM = '#fff9eb'
const MOUTH = '#70303a'

/**
 * The pieces are constants defined further down, which works because they are read when the face
 * renders, after the module has loaded. A mood without a case of its own gets the plain smile, so
 * a new mood shows a face before one is drawn for it.
 */
export function CharacterFace({ mood }: { mood: Mood }) {
  switch (mood) {
    case 'latif':
      return <Startled />
    case 'barra':
      return <FedUp />
    case 'malla':
      return <DarkGlasses />
    case 'fissa':
      return <Impatient />
    case 'nwarik':
      return <Determined />
    case 'samehni':
      return <Wink />
    case 'aaychek':
      return <TenderSmile />
    case 'aslema':
      return (
        <>
          <Smile />
          <Jasmine />
        </>
      )
    default:
      return <Smile />
  }
}

/**
 * Both cheeks are subpaths of one path and mirror each other about x = 32, at 13 units to either
 * side: 19 and 45.
 */
const Cheeks = () => (
  <Path d={ellipse(19, 36.5, 3, 2) + ellipse(45, 36.5, 3, 2)} fill="#d9573f" opacity={0.45} />
)

/**
 * Takes both brows in one path, so that each face can tilt or raise them separately; the width
 * makes them heavier or lighter.
 */
const Brows = ({ d, width = 2.6 }: { d: string; width?: number }) => (
  <Path d={d} {...line} strokeWidth={width} />
)

/**
 * The teeth are a strip from 41.3 to 43.6, inside the mouth that runs from 40.5 to 47.5. They stay
 * clear of its outline and are painted after it.
 */
const Smile = () => (
  <>
    <HappyEyes />
    <Path d="M24 40.5H40Q39.5 47.5 32 47.5Q24.5 47.5 24 40.5Z" fill={MOUTH} {...outlined} strokeWidth={1.8} />
    <Path d="M25.5 41.3H38.5L38 43.6H26Z" fill={CREAM} />
  </>
)

/** With closed lips: an open mouth over the heart in her hands would put out a tongue. */
const TenderSmile = () => (
  <>
    <HappyEyes />
    <Path d="M25.5 40.5Q32 45.5 38.5 40.5" {...line} strokeWidth={2.4} />
  </>
)

/**
 * The eyes are closed arcs: y grows downwards, so a control point at 25 between ends at 31 bends
 * them up.
 */
const HappyEyes = () => (
  <>
    <Cheeks />
    <Brows d="M18.5 23.5Q22.5 20 27 22.5M37 22.5Q41.5 20 45.5 23.5" />
    <Path d="M18.5 31Q23 25 27.5 31M36.5 31Q41 25 45.5 31" {...line} strokeWidth={2.4} />
  </>
)

/**
 * Each pupil sits 0.4 nearer the nose than the centre of its eye, 23.4 against 23 and 40.6 against
 * 41, with white showing all round it.
 */
const Startled = () => (
  <>
    <Brows d="M17.5 21Q21.5 17.5 26.5 19M37.5 19Q42.5 17.5 46.5 21" width={2.2} />
    <Path
      d={ellipse(23, 29, 5, 5.6) + ellipse(41, 29, 5, 5.6)}
      fill={CREAM}
      {...outlined}
      strokeWidth={1.8}
    />
    <Path d={disc(23.4, 29.6, 2) + disc(40.6, 29.6, 2)} fill={INK} />
    <Path d={ellipse(32, 42.5, 3.8, 4.6)} fill={MOUTH} {...outlined} strokeWidth={1.8} />
  </>
)

/**
 * The whites are cut flat at 29.5, and the pupils touch that edge at the right of each eye for a
 * sidelong look. The lid lines come last, to cover the cut and reach half a unit past it on both
 * sides.
 */
const FedUp = () => (
  <>
    <Brows d="M18 24.5L28 25.5M36.5 22Q41 20 46 23.5" width={2.8} />
    <Path
      d="M18.5 29.5H27.5Q27 34 23 34Q19 34 18.5 29.5ZM36.5 29.5H45.5Q45 34 41 34Q37 34 36.5 29.5Z"
      fill={CREAM}
    />
    <Path
      d="M23.6 29.5H27.4Q27.2 33 25.4 33Q23.8 32.6 23.6 29.5ZM41.6 29.5H45.4Q45.2 33 43.4 33Q41.8 32.6 41.6 29.5Z"
      fill={INK}
    />
    <Path d="M18 29.5H28M36 29.5H46" {...line} strokeWidth={2.4} />
    <Path d="M26 46Q31 43.8 37.5 45" {...line} />
  </>
)

/**
 * The lenses are opaque, so no eyes are drawn under them. The two light streaks follow the
 * glasses, or they would be hidden.
 */
const DarkGlasses = () => (
  <>
    <Brows d="M18 21.5Q22 18.5 27 21M37 20Q42 17 46 20.5" />
    <Path
      d="M14.5 25.5H49.5L48.5 30C47.7 34.5 45 36 41.5 36C37.5 36 35.4 33 34.6 29.3H29.4C28.6 33 26.5 36 22.5 36C19 36 16.3 34.5 15.5 30Z"
      fill="#232d3a"
      {...outlined}
      strokeWidth={1.8}
    />
    <Path d="M19 32L22.5 27.5M38.5 32L42 27.5" {...line} stroke="#f2d891" strokeWidth={1.8} />
    <Path d="M27 45.6Q34 47.8 39 43.6" {...line} />
  </>
)

/**
 * Both pupils are moved the same way, 1.7 to the left and 1.6 down, so the eyes look aside
 * together; moving them in opposite directions would make them squint.
 */
const Impatient = () => (
  <>
    <Brows d="M17.5 21.5L27.5 25M46.5 21.5L36.5 25" width={2.8} />
    <Path
      d={ellipse(23, 30, 4.6, 4.4) + ellipse(41, 30, 4.6, 4.4)}
      fill={CREAM}
      {...outlined}
      strokeWidth={1.8}
    />
    <Path d={disc(21.3, 31.6, 2) + disc(39.3, 31.6, 2)} fill={INK} />
    <Path d={ellipse(32, 45, 3.6, 2.6)} fill={MOUTH} {...outlined} strokeWidth={1.8} />
  </>
)

/**
 * The whites have no outline of their own. The lid line repeats their upper curve exactly and is
 * painted after the pupils, so a change to one curve must be made in the other too.
 */
const Determined = () => (
  <>
    <Cheeks />
    <Brows d="M17.5 23L27.5 26.5M46.5 23L36.5 26.5" width={3} />
    <Path
      d="M18 30Q23 27 28 30Q27 34.4 23 34.4Q19 34.4 18 30ZM36 30Q41 27 46 30Q45 34.4 41 34.4Q37 34.4 36 30Z"
      fill={CREAM}
    />
    <Path d={disc(23.6, 31, 2.1) + disc(40.4, 31, 2.1)} fill={INK} />
    <Path d="M18 30Q23 27 28 30M36 30Q41 27 46 30" {...line} />
    <Path d="M25.5 42.5Q33 46.5 39.5 40.5" {...line} strokeWidth={2.6} />
  </>
)

/**
 * Only the closed eye has a cheek, so the shared pair isn't used. Its lid dips from 29.5 instead
 * of arching, which sets it apart from the happy eyes.
 */
const Wink = () => (
  <>
    <Path d={ellipse(19, 36.5, 3, 2)} fill="#d9573f" opacity={0.45} />
    <Brows d="M18 24.5Q22.5 22 27 24M36.5 21Q41 17.5 46 21" />
    <Path d="M18.5 29.5Q23 33.5 27.5 29.5" {...line} strokeWidth={2.4} />
    <Path d={ellipse(41, 29, 4.4, 4.8)} fill={CREAM} {...outlined} strokeWidth={1.8} />
    <Path d={disc(41, 29.8, 2.1)} fill={INK} />
    <Path d="M23.5 41H40.5Q39.5 47 32.5 47Q25.5 47 23.5 41Z" fill={MOUTH} {...outlined} strokeWidth={1.8} />
    <Path d="M25 41.8H39L38.4 44H26Z" fill={CREAM} />
  </>
)

/** A sprig behind the ear, as every evening in summer. */
const Jasmine = () => (
  <>
    <Path d="M19 11Q11 14 10 22" {...line} stroke="#5f8a4a" strokeWidth={2} />
    <Path
      d={disc(18.5, 11, 3.1) + disc(12.8, 14.5, 2.9) + disc(10.3, 20.5, 2.7)}
      fill="#fffaf0"
      {...outlined}
      strokeWidth={1.4}
    />
    <Path d={disc(18.5, 11, 1.1) + disc(12.8, 14.5, 1.1) + disc(10.3, 20.5, 1)} fill="#f2c74e" />
  </>
)
