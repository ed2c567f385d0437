/*
 * Normalizes the edited rules, sends them to the server and, once they are accepted, updates the
 * cached room and has it read again.
 */
import { useMutation } from '@tanstack/react-query'
import { callProcedure } from '@/core/procedures'
import { queryClient } from '@/core/queryClient'
import type { GameRuleSet } from '@/model/gameRoom'
import { normalizeGameRules } from '@/model/roomRules'
import { roomKeys } from '@/model/rooms/roomKeys'
import type { RoomSummary } from '@/model/roomSummary'

/** Changes the house rules of a table that is still forming. */
export const useUpdateRoomRules = ({ id, code, game }: Pick<RoomSummary, 'id' | 'code' | 'game'>) =>
  useMutation({
    mutationKey: ['rooms', id, 'rules'],
    mutationFn: async (edited: GameRuleSet) => {
      const rules = normalizeGameRules(game, edited)
      await callProcedure('update_waiting_room_rules', { p_room_id: id, p_rules: rules })
      // Returned so that `onSuccess` caches exactly what was sent, not the raw edit.
      return rules
    },
    onSuccess: rules => {
      const queryKey = roomKeys.detail(code)
      // With no cached room the updater returns its empty input, so no partial room is made up.
      queryClient.setQueryData<RoomSummary | null>(queryKey, room => room && { ...room, rules })
      void queryClient.invalidateQueries({ queryKey, exact: true })
    },
  })
