import { router } from 'expo-router'
import type { ReactNode } from 'react'
import { ActivityIndicator } from 'react-native'
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import { feltAccents } from '@/table/scene/feltAccents'
import { TableLayout } from '@/table/TableLayout'
import { TableTopBar } from '@/table/TableTopBar'
import { Text } from '@/ui/controls/Text'
import { BareFelt } from '../BareFelt'

type Props = {
  game: GameKey
  code: string
  /** Quick-match tables are shown without their code. */
  matchmade: boolean
  onExit: () => void
  children: ReactNode
}

/** The table itself, with something else than its game on the felt. */
export function GateLayout({ game, code, matchmade, onExit, children }: Props) {
  return (
    <TableLayout
      game={game}
      topBar={
        <TableTopBar
          title={t(`game.${game}`)}
          subtitle={matchmade ? undefined : t('table.room', { code })}
          onExit={onExit}
          onRules={() => router.navigate({ pathname: '/rules/[game]', params: { game } })}
        />
      }
    >
      {children}
    </TableLayout>
  )
}

/** A spinner on the felt. Without `labelShown` the label is for screen readers alone. */
export function FeltSpinner({ label, labelShown = false }: { label: string; labelShown?: boolean }) {
  return (
    <BareFelt>
      <ActivityIndicator
        accessibilityRole="progressbar"
        accessibilityLabel={label}
        size="large"
        color={feltAccents.gold}
      />
      {labelShown && (
        <Text variant="label" tone="table">
          {label}
        </Text>
      )}
    </BareFelt>
  )
}
