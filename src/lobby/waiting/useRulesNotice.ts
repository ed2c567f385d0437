import { useEffect, useRef } from 'react'
import { t } from '@/messages'
import { rulesFingerprint } from '@/model/rooms/houseRules'
import type { RoomSummary } from '@/model/roomSummary'
import { toast } from '@/ui/feedback/toast'

/** Tells a seated guest that the host has changed the rules. What was so on arrival is no change. */
export function useRulesNotice(room: RoomSummary | null, seatedGuest: boolean) {
  const known = useRef<string | null>(null)
  const rules = room && rulesFingerprint(room.rules)
  const concerned = seatedGuest && room?.status === 'waiting'
  useEffect(() => {
    if (rules === null) return
    if (concerned && known.current !== null && known.current !== rules) toast.info(t('match.rulesUpdated'))
    known.current = rules
  }, [rules, concerned])
}
