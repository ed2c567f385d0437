/*
 * Draws the bar above a table, with its titles, badges and buttons, and guards the two actions
 * that end a game. The exit button, the restart button and the phone's back button all go through
 * `ask` in useLeaveQuestion. That either acts at once or, when `exitConfirm` is given, opens the
 * LeaveQuestion sheet, whose answer then runs the same action. The bar draws the sheet itself,
 * from the state that the hook returns.
 */
import { useIsFocused } from 'expo-router'
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { t } from '@/messages'
import { onBackPress } from '@/platform/backButton'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { haptic } from '@/ui/feedback/haptic'
import { useTheme } from '@/ui/theme/theme'
import { type ExitConfirm, LeaveQuestion, type LeaveKind } from './LeaveQuestion'
import { useCoverTable } from './tableCover'
import { useTableShape } from './useTableShape'

type Props = {
  title: string
  subtitle?: string
  onExit: () => void
  exitLabel?: string
  /** When given, leaving and "New game" both ask for confirmation. */
  exitConfirm?: ExitConfirm
  onRules?: () => void
  /**
   * Without it the bar has no restart button.
   */
  onRestart?: () => void
  restartLabel?: string
  /** More buttons, after the titles. */
  actions?: ReactNode
  /** Badges and scores under the titles, or beside them in a low window. */
  info?: ReactNode
  /** Ends the row of the badges; where there is none, it stands before the buttons. */
  status?: ReactNode
}

/**
 * The props not named here gather in `leaving`, which goes to useLeaveQuestion whole, so a handler
 * that is pulled out of it would no longer reach the hook.
 */
export function TableTopBar({
  title,
  subtitle,
  exitLabel = t('table.leave'),
  restartLabel = 'New game',
  actions,
  info,
  status,
  ...leaving
}: Props) {
  const { table } = useTheme()
  const insets = useSafeAreaInsets()
  const { low } = useTableShape()
  const { question, ask, answer, close } = useLeaveQuestion(leaving)
  const { exitConfirm, onRules, onRestart } = leaving
  // Badges get a second row only in a window that isn't low, and `status` then ends that row. In a
  // low window, or without badges, `status` stands in the first row, so it is drawn exactly once
  // either way.
  const infoRow = !low && Boolean(info)

  return (
    <View
      style={[
        styles.bar,
        {
          paddingTop: insets.top + 6,
          paddingLeft: insets.left + 12,
          paddingRight: insets.right + 12,
          backgroundColor: table.panelStrong,
          borderColor: table.line,
          boxShadow: `0px 8px 24px ${table.shadow}`,
        },
      ]}
    >
      <View style={styles.row}>
        <Button
          icon="logout"
          variant="danger"
          accessibilityLabel={exitLabel}
          haptics="selection"
          onPress={() => ask('exit')}
        />
        <View style={styles.titles}>
          <Text variant="heading" tone="table" numberOfLines={1} accessibilityRole="header">
            {title}
          </Text>
          {Boolean(subtitle) && (
            <Text variant="caption" tone="tableMuted" numberOfLines={1}>
              {subtitle}
            </Text>
          )}
        </View>
        {low && info && <View style={[styles.info, styles.infoBeside]}>{info}</View>}
        {!infoRow && status}
        {actions}
        {onRules && (
          <Button
            icon="help"
            variant="felt"
            accessibilityLabel={t('games.rules')}
            haptics="selection"
            onPress={onRules}
          />
        )}
        {onRestart && (
          <Button
            icon="rotate"
            variant="felt"
            accessibilityLabel={restartLabel}
            haptics="medium"
            onPress={() => ask('restart')}
          />
        )}
      </View>
      {infoRow && (
        <View style={styles.infoRow}>
          <View style={styles.info}>{info}</View>
          {status}
        </View>
      )}
      {exitConfirm && (
        <LeaveQuestion
          {...question}
          texts={exitConfirm}
          restartLabel={restartLabel}
          onConfirm={answer}
          onClose={close}
        />
      )}
    </View>
  )
}

type Leaving = Pick<Props, 'onExit' | 'onRestart' | 'exitConfirm'>

/** Leaving the table or dealing anew, by the bar's buttons and by the phone's back button. */
function useLeaveQuestion(leaving: Leaving) {
  // `kind` keeps its value while the question is closed, and `open` alone decides whether the
  // sheet shows.
  const [question, setQuestion] = useState<{ kind: LeaveKind; open: boolean }>({ kind: 'exit', open: false })
  // Closed for good when `exitConfirm` goes, or it would reopen when that returns.
  if (question.open && !leaving.exitConfirm) setQuestion({ ...question, open: false })
  useCoverTable(question.open)

  // Holds the handlers of the latest commit. The effect has no dependency list, so it runs after
  // each render, and an action that was put off by a frame calls the current handler and not the
  // one from the render in which the button was pressed.
  const latest = useRef(leaving)
  useEffect(() => {
    latest.current = leaving
  })

  const act = (kind: LeaveKind) => {
    // `onRestart` may have gone by the time a delayed answer arrives, and then nothing happens.
    if (kind === 'restart') latest.current.onRestart?.()
    else latest.current.onExit()
  }

  const ask = (kind: LeaveKind) => {
    // Without `exitConfirm` the bar mounts no sheet, so there would be nothing to answer and the
    // action runs straight away.
    if (!latest.current.exitConfirm) {
      act(kind)
      return
    }
    haptic('warning')
    setQuestion({ kind, open: true })
  }

  // Leaves `kind` alone, so that the sheet keeps the wording of the question that was just
  // answered.
  const close = () => setQuestion({ ...question, open: false })

  // `question` is the one from the render that drew the sheet, so the delayed call still knows
  // which kind was confirmed after `close` has set the state.
  const answer = () => {
    close()
    // Navigates a frame later, so that the sheet closes before its screen unmounts.
    requestAnimationFrame(() => act(question.kind))
  }

  const focused = useIsFocused()
  // As an effect event it sees the current `ask` without being a dependency, so the back listener
  // isn't registered again with each render.
  const pressBack = useEffectEvent(() => ask('exit'))
  // Listens only while this screen has the focus, or a table further down the stack would answer
  // the back button of the screen above it. What onBackPress returns serves as the effect's
  // cleanup.
  useEffect(() => (focused ? onBackPress(() => pressBack()) : undefined), [focused])

  return { question, ask, answer, close }
}

const styles = StyleSheet.create({
  bar: { zIndex: 10, gap: 8, paddingBottom: 8, borderBottomWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  titles: { flex: 1, minWidth: 0 },
  infoRow: { flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
  info: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  infoBeside: { flex: 2.5 },
})
