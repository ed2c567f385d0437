import { router } from 'expo-router'
import type { StyleProp, ViewStyle } from 'react-native'
import type { GameKey } from '@/model/games'
import { Button } from '@/ui/controls/Button'

/** Leads to a table of bots, which needs neither an account nor a network. */
export const PracticeButton = ({ game, style }: { game: GameKey; style?: StyleProp<ViewStyle> }) => (
  <Button
    icon="bot"
    variant="secondary"
    label="Practice"
    onPress={() => router.navigate({ pathname: '/games/[game]/practice', params: { game } })}
    style={style}
  />
)
