/*
 * Renders the Rami table for practice by passing it the controller from the hook, with chrome that
 * depends on whether the match is finished and whether the game is kept.
 */
import { RamiTable } from '@/games/rami/table/RamiTable'
import { NoTableReactions } from '../NoTableReactions'
import { practiceChrome } from '../practiceChrome'
import type { PracticePlayer } from '../practiceRoom'
import { useRamiPracticeController } from './useRamiPracticeController'

export function RamiPracticeTable({ player }: { player: PracticePlayer }) {
  const { controller, kept } = useRamiPracticeController(player)
  // While there is no view this is false, so the table counts as unfinished.
  const finished = controller.view?.status === 'finished'
  return (
    <NoTableReactions>
      <RamiTable chrome={practiceChrome({ game: 'rami', finished, kept })} controller={controller} />
    </NoTableReactions>
  )
}
