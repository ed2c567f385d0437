/*
 * Builds the frame around a practice table: title, way out, rules and the message for a game that
 * could not be dealt. There is nobody else to wait for, so the player may always advance the round
 * and restart.
 */
import { router } from 'expo-router'
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import { FeltMessage } from '@/online/FeltMessage'
import type { TableChrome } from '@/table/tableController'
import { Button } from '@/ui/controls/Button'
import { goBackOrHome } from '@/ui/shell/backNavigation'
import { practiceExitConfirm, practiceText } from './practiceTexts'

type PracticeTable = {
  game: GameKey
  /**
   * A finished game is left without a question. Before that the player is asked, and kept is
   * passed on to that question.
   */
  finished: boolean
  /** The game is saved on the device, so leaving loses nothing. */
  kept: boolean
}

/** What surrounds the practice table of any game. */
export const practiceChrome = ({ game, finished, kept }: PracticeTable): TableChrome => ({
  title: t(`game.${game}`),
  onExit: goBackOrHome,
  exitConfirm: finished ? undefined : practiceExitConfirm(kept),
  onRules: () => router.navigate({ pathname: '/rules/[game]', params: { game } }),
  canAdvanceRound: true,
  canRestart: true,
  unavailable: (
    <FeltMessage
      title={practiceText('unavailable')}
      description="This practice game could not be dealt. Change the settings and start a new one."
      actions={
        <Button block size="lg" icon="arrowLeft" label={t('common.back')} onPress={() => goBackOrHome()} />
      }
    />
  ),
})
