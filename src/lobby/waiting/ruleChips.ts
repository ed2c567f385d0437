import type { GameKey } from '@/model/games'
import type { RoomSummary } from '@/model/roomSummary'
import { readChoiceValue, readToggleValue, ruleFieldsFor } from '@/model/ruleFields'
import { matchLengthRows } from '../rules/matchLengthRows'

/** The rule by which players know each other's way of playing a game. */
const keyRules: Record<GameKey, string> = {
  belote: 'scoring',
  chkobba: 'turnSeconds',
  rami: 'preset',
  w7ayda: 'drawRule',
}

type PlayedRoom = Pick<RoomSummary, 'game' | 'rules' | 'targetPlayers'>

/** What to know before sitting down, in a few words. A rule that nobody can name adds nothing. */
export function roomRuleChips(room: PlayedRoom): string[] {
  const target = readChoiceValue(room.rules, 'target')
  return [
    matchLengthRows(room.game).find(({ value }) => value === target)?.label,
    keyRuleChip(room),
    room.game === 'rami' && readToggleValue(room.rules, 'tafdhil') ? 'Bel tafdhil' : undefined,
  ].filter(chip => chip !== undefined)
}

function keyRuleChip({ game, rules, targetPlayers }: PlayedRoom): string | undefined {
  const name = keyRules[game]
  const field = ruleFieldsFor(game, targetPlayers)?.find(candidate => candidate.name === name)
  if (field?.kind !== 'choice') return undefined
  const option = field.options.find(({ value }) => value === readChoiceValue(rules, name))
  if (!option || name !== 'turnSeconds') return option?.label
  return option.value === '0' ? 'No timer' : `${option.label} turns`
}
