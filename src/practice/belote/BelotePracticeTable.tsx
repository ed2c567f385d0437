/*
 * Joins the practice controller to the ordinary Belote table. The hook's results feed both the
 * table and the chrome around it, and reactions are switched off for the whole tree.
 */
import { BeloteTable } from '@/games/belote/table/BeloteTable'
import { NoTableReactions } from '../NoTableReactions'
import { practiceChrome } from '../practiceChrome'
import type { PracticePlayer } from '../practiceRoom'
import { useBelotePracticeController } from './useBelotePracticeController'

export function BelotePracticeTable({ player }: { player: PracticePlayer }) {
  const { controller, kept } = useBelotePracticeController(player)
  // Without a view yet, the match counts as unfinished.
  const finished = controller.view?.phase === 'finished'
  return (
    <NoTableReactions>
      <BeloteTable chrome={practiceChrome({ game: 'belote', finished, kept })} controller={controller} />
    </NoTableReactions>
  )
}
