import type { ComponentProps } from 'react'
import type { TableChrome } from './tableController'
import { TableTopBar } from './TableTopBar'

type Props = Pick<ComponentProps<typeof TableTopBar>, 'subtitle' | 'onRestart' | 'actions' | 'info'> & {
  chrome: TableChrome
}

/** A table's top bar: title, exit and rules come from the chrome, subtitle and badges from the game. */
export const GameTopBar = ({ chrome, onRestart, ...game }: Props) => (
  <TableTopBar
    {...game}
    title={chrome.title}
    status={chrome.status}
    onExit={chrome.onExit}
    exitLabel={chrome.exitLabel}
    exitConfirm={chrome.exitConfirm}
    onRules={chrome.onRules}
    onRestart={chrome.canRestart ? onRestart : undefined}
  />
)
