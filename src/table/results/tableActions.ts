import { t } from '@/messages'
import type { IconName } from '@/ui/controls/Icon'

export type TableActionButton = {
  icon: IconName
  label: string
  onPress: () => void
  /** Left out, the button waits with the rest of its sheet. */
  loading?: boolean
}

/** Joining the queue for another table of the same kind. */
export type PlayAgain = { error: string | null; pending: boolean; start: () => void }

type Finished = { onExit: () => void; playAgain?: PlayAgain | null; restart?: (() => void) | null }

type FinishedActions = { note: string | null; primary: TableActionButton; secondary?: TableActionButton }

export const backAction = (onPress: () => void): TableActionButton => ({
  icon: 'arrowLeft',
  label: t('common.back'),
  onPress,
})

/** What a player can do when the match is over. */
export function finishedActions({ onExit, playAgain, restart }: Finished): FinishedActions {
  if (restart) {
    return {
      note: null,
      primary: { icon: 'rotate', label: 'New game', onPress: restart },
      secondary: backAction(onExit),
    }
  }
  if (!playAgain) return { note: null, primary: backAction(onExit) }

  const { error, pending, start } = playAgain
  return {
    note: error,
    primary: {
      icon: 'refresh',
      label: pending ? t('matchmaking.finding') : t('matchmaking.playAgain'),
      onPress: start,
      loading: pending,
    },
    secondary: { icon: 'home', label: t('nav.home'), onPress: onExit },
  }
}
