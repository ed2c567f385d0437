/*
 * Paints the head of either character, from back to front. Ears come first so that the skin covers
 * their inner edges, then the nose, then hair or cap, and the mood's face last so that nothing
 * here hides it. The mood decides both the face and, through the moods table, which of the two
 * head-dresses is worn.
 */
import { Path } from 'react-native-svg'
import { Painted } from '../Painted'
import { disc, ellipse, line, outlined } from '../pen'
import { CharacterFace } from './CharacterFace'
import { type Mood, moods } from './moods'

export function Head({ mood }: { mood: Mood }) {
  const { woman } = moods[mood]
  return (
    <>
      <Path d={ellipse(13.5, 31, 3.6, 4.6) + ellipse(50.5, 31, 3.6, 4.6)} fill="#de9e6b" {...outlined} />
      <Painted
        paint="skin"
        edge={0.52}
        d="M14.5 21Q14.5 10 26 10H38Q49.5 10 49.5 21V32C49.5 43.5 41.5 50.5 32 50.5C22.5 50.5 14.5 43.5 14.5 32Z"
        {...outlined}
      />
      <Path d="M33 27.5L35.6 34Q34 36 31.2 35.4" {...line} strokeWidth={1.8} />
      {woman ? <WomansHair /> : <CapAndMoustache />}
      <CharacterFace mood={mood} />
    </>
  )
}

/**
 * The earrings start at y 35.9, just under the ears, which end at 35.6. The hair that falls behind
 * the shoulders is not drawn here, since it has to be painted before the shirt.
 */
const WomansHair = () => (
  <>
    <Path
      d="M32 6.2C16 6.2 10.5 16 11.5 31Q15.5 31.5 16 26C17.5 20 24 18.5 32 15.5C40 18.5 46.5 20 48 26Q48.5 31.5 52.5 31C53.5 16 48 6.2 32 6.2Z"
      fill="#5a2c22"
      {...outlined}
    />
    <Path d="M18 16.5Q22 11 29 10.2" {...line} stroke="#94503a" strokeWidth={2} />
    <Path d={disc(12.5, 38.5, 2.6) + disc(51.5, 38.5, 2.6)} fill="#f3c65b" {...outlined} strokeWidth={1.6} />
  </>
)

/**
 * Order matters: the sideburns go first so that the cap covers their tops, and the tassel goes
 * last, over the end of its cord at (51.5, 12).
 */
const CapAndMoustache = () => (
  <>
    <Path d="M14.5 17V27L17.5 22.5V17ZM49.5 17V27L46.5 22.5V17Z" fill="#34221f" />
    <Path d="M13.5 18.5L16 5.5Q32 0.5 48 5.5L50.5 18.5Q32 13.5 13.5 18.5Z" fill="#c0301f" {...outlined} />
    <Path d="M35 2.6Q43 3.3 47.3 5.9L49.5 17.3Q42 15.4 35 15Z" fill="#a0261d" />
    <Path d="M33 3C40 -2.5 51.5 -1 51.5 12" {...line} strokeWidth={1.8} />
    <Path d="M49.4 11.5H53.6L55 21H48.8Z" fill="#2d4a66" {...outlined} strokeWidth={1.6} />
    <Path d="M51.2 15V18.6M53 15V18.6" {...line} stroke="#fbf3e4" strokeWidth={0.9} />
    <Path
      d="M32 37.2C29 34.6 23.5 35.2 21.5 38.2C20.3 40 18.3 39.8 17.4 38.6C17.6 42.8 22.5 44.4 26.5 42.8C29 41.8 31 41 32 40.4C33 41 35 41.8 37.5 42.8C41.5 44.4 46.4 42.8 46.6 38.6C45.7 39.8 43.7 40 42.5 38.2C40.5 35.2 35 34.6 32 37.2Z"
      fill="#34221f"
    />
  </>
)
