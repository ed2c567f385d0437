import type { GameRoom } from '@/model/gameRoom'
import { chkobbaRulesSchema, readEl7aya, type ChkobbaRules } from '@/model/roomRules'

/** The target of a quick match: whoever leads after a round has won. */
export const CHKOBBA_QUICK_TARGET = 0

export const isQuickChkobbaMatch = (targetScore: number): boolean => targetScore === CHKOBBA_QUICK_TARGET

/** The room's house rules; one value that isn't allowed brings back all the defaults. */
export function readChkobbaRules({ rules }: GameRoom): ChkobbaRules {
  const checked = chkobbaRulesSchema.safeParse({ ...rules, el7aya: readEl7aya(rules) })
  return checked.success ? checked.data : chkobbaRulesSchema.parse({})
}

export function readTargetScore(room: GameRoom): number {
  const { target } = readChkobbaRules(room)
  return target === 'round' ? CHKOBBA_QUICK_TARGET : target
}

/** Seconds for a turn, or null. A room that names no timer has none, whatever new rooms start with. */
export function readTurnDuration({ rules }: GameRoom): number | null {
  const seconds = Number(rules.turnSeconds)
  return [5, 10, 15, 20].includes(seconds) ? seconds : null
}
