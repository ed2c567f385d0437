/*
 * Draws the sheet around either the choice of table or a running search, and holds no state of its
 * own. `PlaySheetView` keeps the props of the sheet itself and passes the rest down to
 * `TableChoice`, which keeps what the size chips and the error need and hands the remainder to
 * `TierCards`. Taps travel back up through the callbacks.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import { OptionChips } from '@/ui/controls/OptionChips'
import { Sheet } from '@/ui/controls/Sheet'
import { Text } from '@/ui/controls/Text'
import { matchmakingSizes } from '../queue/queueRules'
import { TierCards } from './TierCards'

type Props = {
  game: GameKey
  visible: boolean
  onClose: () => void
  /** Null while it is not known. */
  balance: number | null
  players: number
  onPlayersChange: (players: number) => void
  onPlay: (stake: number) => void
  onEarnMore: () => void
  /** The join request is under way. */
  pending: boolean
  error: string | null
  /** In place of the choices, once the search runs. */
  search: ReactNode
}

/**
 * `search` decides both the description and the content by being truthy, so `false`, which
 * `PlaySheet` passes before a search, shows the choices just as null would.
 */
export function PlaySheetView({ game, visible, onClose, search, ...choices }: Props) {
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      title={t('matchmaking.title', { game: t(`game.${game}`) })}
      description={t(search ? 'matchmaking.searchingHint' : 'matchmaking.description')}
    >
      {search || <TableChoice game={game} {...choices} />}
    </Sheet>
  )
}

type ChoiceProps = Omit<Props, 'visible' | 'onClose' | 'search'>

function TableChoice({ game, players, onPlayersChange, pending, error, ...stakes }: ChoiceProps) {
  // A single size leaves nothing to choose: belote has only [4] and gets no chips, while rami with
  // [2, 3, 4] gets three.
  const sizes = matchmakingSizes(game)
  return (
    <>
      {sizes.length > 1 && (
        <OptionChips
          label={t('lobby.players')}
          options={sizes.map(size => ({ value: size, label: String(size) }))}
          value={players}
          onChange={onPlayersChange}
          disabled={pending}
        />
      )}
      <TierCards {...stakes} busy={pending} />
      {error && (
        <View collapsable={false} accessibilityLiveRegion="polite">
          <Text variant="smallStrong" tone="danger" align="center" accessibilityRole="alert">
            {error}
          </Text>
        </View>
      )}
    </>
  )
}
