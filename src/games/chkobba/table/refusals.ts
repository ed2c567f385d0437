import { type MessageKey, t } from '@/messages'

/** Engine and server refuse with the same sentences; these are the message keys that players read instead. */
const refusals: [refusal: RegExp, key: MessageKey][] = [
  [/^Wait for your turn\.$/, 'chkobba.notYourTurn'],
  [/^That card is not in your hand\.$/, 'chkobba.cardMissing'],
  [/^One selected table card is no longer there\.$/, 'chkobba.tableChanged'],
  [/matching rank/, 'chkobba.rankPriority'],
  [/must be taken/, 'chkobba.captureRequired'],
  [/add up/, 'chkobba.invalidCapture'],
  [/opening card first/, 'chkobba.openingDecideFirst'],
]

export const chkobbaRefusalKey = (message: string): MessageKey | null =>
  refusals.find(([refusal]) => refusal.test(message))?.[1] ?? null

export function chkobbaRefusal(message: string): string {
  const key = chkobbaRefusalKey(message)
  return key ? t(key) : message
}
