/*
 * Connects the chkobba practice controller to the shared table, with practice chrome around it and
 * the no-reactions wrapper outside.
 */
import { ChkobbaTable } from '@/games/chkobba/table/ChkobbaTable'
import { NoTableReactions } from '../NoTableReactions'
import { practiceChrome } from '../practiceChrome'
import type { PracticePlayer } from '../practiceRoom'
import { useChkobbaPracticeController } from './useChkobbaPracticeController'

export function ChkobbaPracticeTable({ player }: { player: PracticePlayer }) {
  const { controller, kept } = useChkobbaPracticeController(player)
  // The view may be absent, and the optional chaining then makes finished false.
  const finished = controller.view?.status === 'finished'
  return (
    <NoTableReactions>
      <ChkobbaTable chrome={practiceChrome({ game: 'chkobba', finished, kept })} controller={controller} />
    </NoTableReactions>
  )
}
