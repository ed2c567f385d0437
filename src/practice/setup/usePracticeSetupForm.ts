/*
 * Holds the state behind the practice setup form: the choices, whether the last setup has been
 * read, whether a start is under way, and whether a saved game can be resumed. The choices begin
 * as defaults, give way to the stored setup when it arrives, and are written back only by `start`.
 * Starting and resuming open the same table with the same parameters, so the difference between
 * them lies in what storage holds by then.
 */
import { router, useIsFocused, useNavigation } from 'expo-router'
import { useEffect, useState } from 'react'
import type { GameRuleSet } from '@/model/gameRoom'
import type { GameKey } from '@/model/games'
import { withPlayers } from '@/model/ruleFields'
import { practiceStorage } from '../devicePractice'
import type { BotDifficulty } from '../difficulty'
import { canResume } from './canResume'
import { choicesFrom, firstChoices, setupFrom } from './setupChoices'

export type PracticeSetupForm = ReturnType<typeof usePracticeSetupForm>

export function usePracticeSetupForm(game: GameKey) {
  const [choices, setChoices] = useState(() => firstChoices(game))
  const [loaded, setLoaded] = useState(false)
  const [starting, setStarting] = useState(false)
  const [hasSavedGame, setHasSavedGame] = useSavedGame(game)
  const navigation = useNavigation()

  useEffect(() => {
    // Set on unmount or a change of game, so that a slow read cannot put its result into a form
    // that has moved on.
    let left = false
    async function showLastSetup() {
      const stored = await practiceStorage.loadSetup(game)
      if (left) return
      // The updater gets the choices as they are when the read ends; choicesFrom takes the partner
      // from them if the stored setup names none.
      if (stored) setChoices(shown => choicesFrom(game, stored, shown))
      // Also reached when nothing was stored: `loaded` means that the read is over, not that it
      // found a setup.
      setLoaded(true)
    }
    void showLastSetup()
    return () => {
      left = true
    }
  }, [game])

  const openTable = () => router.navigate({ pathname: '/practice/[game]', params: { game } })

  async function start() {
    // The second touch of a double tap may come when the table is open, and would clear its game.
    if (!loaded || starting || !navigation.isFocused()) return
    setStarting(true)
    // Both storage calls are awaited before the table opens, so the table does not read storage
    // ahead of them.
    const cleared = await practiceStorage.clearGame(game)
    await practiceStorage.saveSetup(game, setupFrom(game, choices))
    setStarting(false)
    if (cleared) setHasSavedGame(false)
    openTable()
  }

  return {
    ...choices,
    loaded,
    starting,
    hasSavedGame,
    setDifficulty: (difficulty: BotDifficulty) => setChoices({ ...choices, difficulty }),
    setPartnerBotIndex: (partnerBotIndex: number) => setChoices({ ...choices, partnerBotIndex }),
    // The rules have to follow the count: a fourth rami player, for example, raises one deck to
    // two.
    setPlayers: (players: number) =>
      setChoices({ ...choices, players, rules: withPlayers(game, choices.rules, players) }),
    setRules: (rules: GameRuleSet) => setChoices({ ...choices, rules }),
    start,
    resume: openTable,
  }
}

/** Looked up whenever the screen comes into view: the table may have been left since. */
function useSavedGame(game: GameKey) {
  const saved = useState(false)
  const [, setHasSavedGame] = saved
  const focused = useIsFocused()

  useEffect(() => {
    if (!focused) return
    let left = false
    async function look() {
      const stored = await practiceStorage.loadGame(game)
      // Writes false as well as true, so a game that was finished at the table is no longer
      // offered on return.
      if (!left) setHasSavedGame(stored.kind === 'saved' && canResume(game, stored.game))
    }
    void look()
    return () => {
      left = true
    }
  }, [game, focused, setHasSavedGame])

  return saved
}
