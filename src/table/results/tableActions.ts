import { t } from '@/messages'
import type { IconName } from '@/ui/controls/Icon'
import type { ExitConfirm } from '../LeaveQuestion'
import type { TableChrome } from '../tableController'

export type TableActionButton = {
  icon: IconName
  label: string
  onPress: () => void
  loading?: boolean
  /** Asked before `onPress`. */
  confirm?: ExitConfirm
}

/** The foot of a result sheet. */
export type ResultActionsView = {
  primary?: TableActionButton
  secondary?: TableActionButton
  /** Why the viewer can't deal the next round. */
  hint?: string
  error?: string | null
}

type Chrome = Omit<TableChrome, 'title' | 'onRules' | 'unavailable'>

type Result = {
  chrome: Chrome
  controller: {
    actions: { nextRound: () => void; restart?: () => void }
    error: string | null
    pending: boolean
  }
  /** The match is over, not just a round. */
  finished: boolean
  nextLabel: string
  /** Told to those who wait for somebody else's deal. */
  waitingLabel: string
}

/** What can be done from a result. Its sheet covers the whole table, so there is always a way out among them. */
export const resultActions = (result: Result): ResultActionsView =>
  result.finished
    ? afterMatch(result)
    : { ...wayOn(result), secondary: wayOut(result.chrome), error: result.controller.error }

function wayOn({ chrome, controller, nextLabel, waitingLabel }: Result): ResultActionsView {
  if (chrome.takeControl) {
    const { pending, take } = chrome.takeControl
    return {
      hint: t('banner.botHoldingSeat'),
      primary: { icon: 'user', label: t('table.takeControl'), onPress: take, loading: pending },
    }
  }
  if (!chrome.canAdvanceRound) return { hint: waitingLabel }
  const { actions, pending } = controller
  return { primary: { icon: 'refresh', label: nextLabel, onPress: actions.nextRound, loading: pending } }
}

/** A practice game is left by one tap. A match with other people asks first, as its top bar does. */
const wayOut = ({
  canRestart,
  exitConfirm,
  exitLabel = t('table.leave'),
  onExit,
}: Chrome): TableActionButton =>
  canRestart ? back(onExit) : { icon: 'logout', label: exitLabel, onPress: onExit, confirm: exitConfirm }

function afterMatch({ chrome, controller }: Result): ResultActionsView {
  const { canRestart, onExit, playAgain } = chrome
  const { restart } = controller.actions
  if (canRestart && restart) {
    return { primary: { icon: 'rotate', label: 'New game', onPress: restart }, secondary: back(onExit) }
  }
  if (!playAgain) return { primary: back(onExit) }

  const { error, pending, start } = playAgain
  return {
    error,
    primary: {
      icon: 'refresh',
      label: pending ? t('matchmaking.finding') : t('matchmaking.playAgain'),
      onPress: start,
      loading: pending,
    },
    secondary: { icon: 'home', label: t('nav.home'), onPress: onExit },
  }
}

const back = (onPress: () => void): TableActionButton => ({
  icon: 'arrowLeft',
  label: t('common.back'),
  onPress,
})
