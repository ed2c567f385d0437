import { useChange } from '@/core/hooks/useChange'
import { t } from '@/messages'
import { rulesFingerprint } from '@/model/rooms/houseRules'
import type { RoomSummary } from '@/model/roomSummary'
import { toast } from '@/ui/feedback/toast'

/** Tells a seated guest that the host has changed the rules. What was so on arrival is no change. */
export function useRulesNotice(room: RoomSummary | null, seatedGuest: boolean) {
  useChange(room && rulesFingerprint(room.rules), () => {
    if (seatedGuest && room?.status === 'waiting') toast.info(t('match.rulesUpdated'))
  })
}
