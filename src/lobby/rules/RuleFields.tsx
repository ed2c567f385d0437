/*
 * Draws one control per rule, chips for a choice and a switch for the rest, and turns each change
 * into a whole new rule set for the caller. The rows come in two groups, plain ones first and
 * advanced ones behind a button. The only state kept here is whether that second group is open.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import type { GameRuleSet } from '@/model/gameRoom'
import type { GameKey } from '@/model/games'
import { readChoiceValue, readToggleValue, type RuleFieldSpec, withRuleValue } from '@/model/ruleFields'
import { Button } from '@/ui/controls/Button'
import { OptionChips } from '@/ui/controls/OptionChips'
import { Surface } from '@/ui/controls/Surface'
import { SwitchRow } from '@/ui/controls/SwitchRow'
import { radii } from '@/ui/theme/palettes'

type Props = {
  game: GameKey
  rows: readonly RuleFieldSpec[]
  rules: GameRuleSet
  onChange: (rules: GameRuleSet) => void
}

/** A game's house rules as a form. Rules that hardly anybody changes wait behind "More options". */
export function RuleFields({ game, rows, rules, onChange }: Props) {
  const [open, setOpen] = useState(false)
  const further = rows.filter(({ advanced }) => advanced)
  // A chkobba match in which nothing brings a point would never end.
  const points = game === 'chkobba' ? rows.filter(({ name }) => readToggleValue(rules, name)) : []
  // Used for both groups, so a folded rule counts as much as a visible one when the last switch is
  // held. In chkobba with one rule on, points has length 1 and that row cannot be turned off; turn
  // on a second and the length is 2, which frees both. In other games points is empty and no row
  // is fixed.
  const showRow = (row: RuleFieldSpec) => (
    <RuleField
      key={row.name}
      row={row}
      rules={rules}
      fixed={points.length === 1 && points[0] === row}
      onChange={value => onChange(withRuleValue(game, rules, row.name, value))}
    />
  )
  return (
    <View style={styles.rows}>
      {rows.filter(({ advanced }) => !advanced).map(showRow)}
      {further.length > 0 && (
        <Button
          variant="ghost"
          haptics="selection"
          label={t('launch.moreOptions')}
          iconEnd={open ? 'arrowUp' : 'arrowDown'}
          accessibilityState={{ expanded: open }}
          onPress={() => setOpen(!open)}
        />
      )}
      {open && further.map(showRow)}
    </View>
  )
}

type RowProps = {
  row: RuleFieldSpec
  rules: GameRuleSet
  /** Its switch stays as it is. */
  fixed: boolean
  /**
   * A string from the chips, a boolean from the switch.
   */
  onChange: (value: string | boolean) => void
}

/**
 * Only the switch heeds fixed; the chips of a choice can always be changed.
 */
function RuleField({ row, rules, fixed, onChange }: RowProps) {
  const { name, label, description } = row
  return row.kind === 'choice' ? (
    <OptionChips
      label={label}
      description={description}
      options={row.options}
      value={readChoiceValue(rules, name)}
      onChange={onChange}
    />
  ) : (
    <Surface elevated={false} radius={radii.xl} padding={14} style={styles.toggle}>
      <SwitchRow
        label={label}
        description={description}
        value={readToggleValue(rules, name)}
        disabled={fixed}
        onValueChange={onChange}
      />
    </Surface>
  )
}

const styles = StyleSheet.create({ rows: { gap: 10 }, toggle: { paddingVertical: 2 } })
