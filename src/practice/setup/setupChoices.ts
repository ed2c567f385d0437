import type { GameKey } from '@/model/games'
import { getPlayerCountOptions, launchRules, validPlayerCount } from '@/model/launchDefaults'
import { readMatchLengthValue, withMatchLength } from '@/model/matchLength'
import { withPlayers } from '@/model/ruleFields'
import { defaultBotDifficulty, practicePartnerSeat } from '../difficulty'
import type { PracticeSetup } from '../practiceSetup'

/** What the setup screen shows. A partner is always chosen, for when the table has a place for one. */
export type SetupChoices = Required<PracticeSetup>

const DEFAULT_PARTNER = 1

export function firstChoices(game: GameKey): SetupChoices {
  const [players] = getPlayerCountOptions(game)
  return {
    difficulty: defaultBotDifficulty,
    partnerBotIndex: DEFAULT_PARTNER,
    players,
    rules: withPlayers(game, launchRules(game), players),
  }
}

/** The player's last setup on the form; what it does not say stays as it was. */
export function choicesFrom(game: GameKey, stored: PracticeSetup, shown: SetupChoices): SetupChoices {
  const players = validPlayerCount(game, stored.players)
  const rules = withMatchLength(
    game,
    launchRules(game, stored.rules),
    readMatchLengthValue(game, stored.rules),
  )
  return {
    difficulty: stored.difficulty,
    partnerBotIndex: stored.partnerBotIndex ?? shown.partnerBotIndex,
    players,
    rules: withPlayers(game, rules, players),
  }
}

export function setupFrom(game: GameKey, { partnerBotIndex, ...choices }: SetupChoices): PracticeSetup {
  const hasPartner = practicePartnerSeat(game, choices.players) !== undefined
  return hasPartner ? { ...choices, partnerBotIndex } : choices
}
