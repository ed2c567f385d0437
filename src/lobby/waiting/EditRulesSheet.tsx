/*
 * Lets the host change the rules of a room that already exists. The edits live in a local copy
 * that the editor reads and replaces; the room learns of them only on saving. A successful save
 * closes the sheet, while a failed one leaves it open with the edits intact.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/messages'
import { editableRules } from '@/model/rooms/houseRules'
import type { RoomSummary } from '@/model/roomSummary'
import { Button } from '@/ui/controls/Button'
import { Sheet } from '@/ui/controls/Sheet'
import { haptic } from '@/ui/feedback/haptic'
import { toast } from '@/ui/feedback/toast'
import { ErrorText } from '../ErrorText'
import { HouseRulesEditor } from '../rules/HouseRulesEditor'
import { useUpdateRoomRules } from './useUpdateRoomRules'

type Props = { room: RoomSummary; onClose: () => void }

/** Open for as long as it is shown. What the host doesn't save is forgotten. */
export function EditRulesSheet({ room, onClose }: Props) {
  // Read from the room on the first render only, so a room that is refreshed meanwhile does not
  // overwrite what the host is editing.
  const [rules, setRules] = useState(() => editableRules(room))
  const { mutate, isPending, isError } = useUpdateRoomRules(room)
  // The player count is written after the rules, so the room's own count wins over any that the
  // rules carry.
  const save = () =>
    mutate(
      { ...rules, players: room.targetPlayers },
      {
        onSuccess: () => {
          toast.success(t('match.rulesSaved'))
          onClose()
        },
        // The sentence itself comes from isError in the footer.
        onError: () => haptic('error'),
      },
    )
  return (
    <Sheet
      visible
      onClose={onClose}
      title={t('match.editRules')}
      description={t('match.editRulesHint')}
      dismissable={!isPending}
      footer={
        <>
          {isError && <ErrorText>{t('match.rulesSaveFailed')}</ErrorText>}
          <Button
            block
            size="lg"
            icon="check"
            label={t(isPending ? 'match.rulesSaving' : 'match.rulesSave')}
            loading={isPending}
            onPress={save}
          />
        </>
      }
    >
      <View style={styles.body}>
        <HouseRulesEditor
          game={room.game}
          rules={rules}
          targetPlayers={room.targetPlayers}
          onRulesChange={setRules}
        />
      </View>
    </Sheet>
  )
}

const styles = StyleSheet.create({ body: { paddingTop: 8, paddingBottom: 16 } })
