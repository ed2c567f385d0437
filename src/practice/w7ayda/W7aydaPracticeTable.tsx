/*
 * Joins the w7ayda table to its practice controller and the practice chrome, inside
 * NoTableReactions. Until there is a view, the chrome is told that the game is not finished.
 */
import { W7aydaTable } from '@/games/w7ayda/table/W7aydaTable'
import { NoTableReactions } from '../NoTableReactions'
import { practiceChrome } from '../practiceChrome'
import type { PracticePlayer } from '../practiceRoom'
import { useW7aydaPracticeController } from './useW7aydaPracticeController'

export function W7aydaPracticeTable({ player }: { player: PracticePlayer }) {
  const { controller, kept } = useW7aydaPracticeController(player)
  const finished = controller.view?.status === 'finished'
  return (
    <NoTableReactions>
      <W7aydaTable chrome={practiceChrome({ game: 'w7ayda', finished, kept })} controller={controller} />
    </NoTableReactions>
  )
}
