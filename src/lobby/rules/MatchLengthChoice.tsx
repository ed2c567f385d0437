import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import type { GameRuleSet } from '@/model/gameRoom'
import type { GameKey } from '@/model/games'
import { readMatchLengthValue, withMatchLength } from '@/model/matchLength'
import { ChoiceCard } from '@/ui/controls/ChoiceCard'
import { Icon } from '@/ui/controls/Icon'
import { Text } from '@/ui/controls/Text'
import { useTheme } from '@/ui/theme/theme'
import { matchLengthRows } from './matchLengthRows'

type Props = { game: GameKey; rules: GameRuleSet; onChange: (rules: GameRuleSet) => void }

export function MatchLengthChoice({ game, rules, onChange }: Props) {
  const rows = matchLengthRows(game)
  const chosen = readMatchLengthValue(game, rules)
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={t('launch.step.length')} style={styles.list}>
      {rows.map(({ value, quick, label, description }) => (
        <ChoiceCard
          key={value}
          label={label}
          description={description}
          media={<LengthTile quick={quick} />}
          selected={value === chosen}
          onPress={() => onChange(withMatchLength(game, rules, value))}
        />
      ))}
      {rows.some(({ quick, value }) => quick && value === chosen) && (
        <Text variant="small" tone="subtle">
          {t('launch.length.tie')}
        </Text>
      )}
    </View>
  )
}

function LengthTile({ quick }: { quick: boolean }) {
  const { colors } = useTheme()
  return (
    <View style={[styles.tile, { backgroundColor: colors.goldSoft }]}>
      <Icon name={quick ? 'zap' : 'trophy'} size={18} color={colors.red} />
    </View>
  )
}

const styles = StyleSheet.create({
  list: { gap: 10 },
  tile: { width: 38, height: 38, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
})
