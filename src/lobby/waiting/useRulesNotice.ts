import { useChange } from '@/core/hooks/useChange'
import { t } from '@/messages'
import { rulesFingerprint } from '@/model/rooms/houseRules'
import type { RoomSummary } from '@/model/roomSummary'
import { toast } from '@/ui/feedback/toast'

/** Shows a seated guest a toast when the host changes the rules. */
export function useRulesNotice(room: RoomSummary | null, seatedGuest: boolean) {
  useChange(room && rulesFingerprint(room.rules), () => {
    if (seatedGuest && room?.status === 'waiting') toast.info(t('match.rulesUpdated'))
  })
}
