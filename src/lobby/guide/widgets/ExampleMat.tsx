import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { type GameKey, getGame } from '@/model/games'
import { Felt } from '@/ui/felt/Felt'
import { radii } from '@/ui/theme/palettes'

type Props = { game: GameKey; children: ReactNode }

/** Examples lie on the game's own cloth, side by side for as long as there is room. */
export const ExampleMat = ({ game, children }: Props) => (
  <Felt feltKey={getGame(game)?.felt} radius={radii.xl} style={styles.mat}>
    {children}
  </Felt>
)

const styles = StyleSheet.create({
  mat: {
    minHeight: 76,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'center',
    columnGap: 24,
    rowGap: 12,
    // Wider than the text around it, so that a whole belote suit fits across a small phone.
    marginHorizontal: -8,
    paddingHorizontal: 6,
    paddingVertical: 16,
  },
})
