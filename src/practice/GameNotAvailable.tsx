/*
 * Shows an empty page under the practice header and points the player to Home. The practice route
 * renders it for an unknown game and for an inactive one.
 */
import { AppHeader } from '@/ui/shell/AppHeader'
import { EmptyState } from '@/ui/shell/EmptyState'
import { Screen } from '@/ui/shell/Screen'
import { practiceText } from './practiceTexts'

/** For a link that names no game. */
export function GameNotAvailable() {
  return (
    <Screen header={<AppHeader title={practiceText('practice')} />}>
      <EmptyState
        icon="cards"
        title="This game is not available"
        description="Pick a game from Home to practice."
      />
    </Screen>
  )
}
