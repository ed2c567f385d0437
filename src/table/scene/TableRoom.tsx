/*
 * Paints the room behind a game, with one background for games at the wooden table and another for
 * the rest.
 */
import type { GameKey } from '@/model/games'
import { GradientLayer } from './GradientLayer'
import { CAFE_ROOM, W7AYDA_ROOM } from './sceneBackgrounds'
import { playsAtWoodenTable } from './tableDesigns'

type Props = { game: GameKey; width: number; height: number }

export function TableRoom({ game, width, height }: Props) {
  if (width <= 0 || height <= 0) return null
  return <GradientLayer background={playsAtWoodenTable(game) ? CAFE_ROOM : W7AYDA_ROOM} />
}
