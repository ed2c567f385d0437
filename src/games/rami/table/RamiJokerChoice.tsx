/*
 * Shows a panel with one button for each possible reading of a Joker and reports the one that is
 * pressed. It keeps no state: the parent supplies the choices and must take the panel away after a
 * choice or a cancel.
 */
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import type { RamiJokerChoice as JokerChoice } from '../melds'
import { RamiOverlayPanel } from './RamiOverlayPanel'
import type { RamiTableView } from './tableView'
import { ramiTableCopy } from './texts'

type Props = {
  /**
   * Never null here, so the parent renders the panel only while there is a choice to make.
   */
  choices: NonNullable<RamiTableView['jokerChoices']>
  onChoose: (choice: JokerChoice) => void
  /**
   * Runs from the cancel button and also when the panel itself is dismissed.
   */
  onCancel: () => void
}

/** Asks what a Joker stands for where a run leaves it open. */
export function RamiJokerChoice({ choices, onChoose, onCancel }: Props) {
  return (
    <RamiOverlayPanel
      label={ramiTableCopy.chooseJoker}
      onDismiss={onCancel}
      footer={<Button block variant="felt" label={t('common.cancel')} onPress={onCancel} />}
    >
      <View>
        <Text variant="heading" tone="table" accessibilityRole="header">
          {ramiTableCopy.chooseJoker}
        </Text>
        <Text variant="small" tone="tableMuted">
          {ramiTableCopy.chooseJokerDescription}
        </Text>
      </View>
      <View style={styles.choices}>
        {choices.map(({ choice, key, label }) => (
          <Button
            key={key}
            block
            variant="gold"
            haptics="medium"
            label={label}
            onPress={() => onChoose(choice)}
          />
        ))}
      </View>
    </RamiOverlayPanel>
  )
}

const styles = StyleSheet.create({ choices: { gap: 8 } })
