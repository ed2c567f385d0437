/*
 * Stacks one `TableTop` for each game in the catalogue, with the game's id written on it, so a
 * game added there appears here by itself.
 */
import { ScrollView, Text } from 'react-native'
import { gameCatalog } from '@/model/games'
import { feltAccents } from '@/table/scene/feltAccents'
import { TableTop } from '@/table/scene/TableTop'
import { useTheme } from '@/ui/theme/theme'

/** The tables that stand in ordinary screens. */
export default function TableTops() {
  // The colour goes on the scroll view itself, not on its content, so it also covers the space
  // below a short list.
  const { background } = useTheme().colors
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 24 }} style={{ backgroundColor: background }}>
      {gameCatalog.map(({ id }) => (
        <TableTop
          key={id}
          game={id}
          contentStyle={{ height: 240, alignItems: 'center', justifyContent: 'center' }}
        >
          <Text style={{ color: feltAccents.goldText, fontSize: 18 }}>{id}</Text>
        </TableTop>
      ))}
    </ScrollView>
  )
}
