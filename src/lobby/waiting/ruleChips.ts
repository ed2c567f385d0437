import type { GameKey } from '@/model/games'
import type { RoomSummary } from '@/model/roomSummary'
import { readChoiceValue, readToggleValue, ruleFieldsFor } from '@/model/ruleFields'
import { matchLengthRows } from '../rules/matchLengthRows'

/** The house rule that matters most in each game. It gets a chip. */
const keyRules: Record<GameKey, string> = {
  belote: 'scoring',
  chkobba: 'turnSeconds',
  rami: 'preset',
  w7ayda: 'drawRule',
}

type PlayedRoom = Pick<RoomSummary, 'game' | 'rules' | 'targetPlayers'>

/** The chips that sum up a room's rules. A value that the rules form doesn't offer gets none. */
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
