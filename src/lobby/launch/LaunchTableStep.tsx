/*
 * Lays out the wizard's first step in two sections, one for the table's name and size, one for its
 * stake. It keeps nothing itself: values, change handlers and errors come from the form that
 * LaunchWizard holds, so the entries outlive this step when the rules take its place.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import { getPlayerCountOptions } from '@/model/launchDefaults'
import { formatPoints } from '@/model/points/formatPoints'
import { Field } from '@/ui/controls/Field'
import { OptionChips } from '@/ui/controls/OptionChips'
import { Text } from '@/ui/controls/Text'
import { ErrorText } from '../ErrorText'
import { StepSection } from '../rules/StepSection'
import { StakeTierPicker } from './StakeTierPicker'
import type { LaunchWizardForm } from './useLaunchWizard'

type Props = { game: GameKey; form: LaunchWizardForm }

/** The wizard's first step: the table's name, size and stake. */
export function LaunchTableStep({ game, form }: Props) {
  // The errors are message keys and are translated where they are shown. A balance of null is
  // unknown and hides the line about the player's points, while a balance of 0 is known and shown.
  const { balance, errors } = form
  // The sizes on offer come from `getPlayerCountOptions`, the same list against which `planLaunch`
  // checks the choice; a list written out here could drift from that check.
  return (
    <View style={styles.sections}>
      <StepSection
        icon="table"
        title={t('launch.tableDetails')}
        description={t('launch.tableDetailsDescription')}
      >
        <Field
          label={t('lobby.roomName')}
          hint={t('launch.roomNameDescription')}
          error={errors.name && t(errors.name)}
          icon="edit"
          value={form.name}
          onChangeText={form.changeName}
          maxLength={48}
          autoCapitalize="sentences"
          autoCorrect={false}
          returnKeyType="done"
        />
        <OptionChips
          label={t('lobby.players')}
          description={t('launch.playersDescription')}
          options={getPlayerCountOptions(game).map(value => ({ value, label: String(value) }))}
          value={form.targetPlayers}
          onChange={form.changePlayers}
        />
        {errors.targetPlayers && <ErrorText>{t(errors.targetPlayers)}</ErrorText>}
      </StepSection>
      <StepSection icon="coins" title={t('points.stakeLegend')} description={t('points.stakeDescription')}>
        <StakeTierPicker
          balance={balance}
          value={form.stake}
          onChange={form.changeStake}
          error={errors.stake && t(errors.stake)}
        />
        {balance !== null && (
          <Text variant="small" tone="subtle">
            {`You have ${formatPoints(balance)} game points.`}
          </Text>
        )}
      </StepSection>
    </View>
  )
}

const styles = StyleSheet.create({ sections: { gap: 26 } })
