/*
 * Builds the rules page for the game named in the route. The name is looked up in the catalogue
 * first, and an unknown one leads to a page with a way home. A known game gets the shared hero,
 * match lengths and footer around its own page of steps.
 */
import { router, useLocalSearchParams } from 'expo-router'
import type { ComponentType } from 'react'
import { useAuth } from '@/core/auth'
import { t } from '@/messages'
import { type GameKey, getGame } from '@/model/games'
import { Button } from '@/ui/controls/Button'
import { Text } from '@/ui/controls/Text'
import { AppHeader } from '@/ui/shell/AppHeader'
import { EmptyState } from '@/ui/shell/EmptyState'
import { Screen } from '@/ui/shell/Screen'
import { MatchLengthSection } from './MatchLengthSection'
import { BeloteRules } from './pages/BeloteRules'
import { ChkobbaRules } from './pages/ChkobbaRules'
import { RamiRules } from './pages/RamiRules'
import { W7aydaRules } from './pages/W7aydaRules'
import { RulesFooter } from './RulesFooter'
import { RulesHero } from './RulesHero'

/**
 * Keyed by GameKey, so a game added to that type won't compile until it has a page here.
 */
const pages: Record<GameKey, ComponentType> = {
  chkobba: ChkobbaRules,
  belote: BeloteRules,
  rami: RamiRules,
  w7ayda: W7aydaRules,
}

/** Teaches one game, step by step. */
export function RulesRoute() {
  const game = getGame(useLocalSearchParams<{ game: string }>().game)
  const signedIn = useAuth().user !== null
  // Must stay below the two hooks above, because React needs them called on every render, found or
  // not.
  if (!game) return <NoSuchRules />
  // The capital letter matters: JSX would take a lower-case name for a built-in element.
  const GameRules = pages[game.id]
  return (
    <Screen
      header={<AppHeader title={`${t(game.nameKey)} · ${t('games.rules')}`} />}
      footer={<RulesFooter game={game} signedIn={signedIn} />}
      gap={14}
    >
      <RulesHero game={game} />
      <Text tone="subtle">{t('rules.description')}</Text>
      <GameRules />
      <MatchLengthSection game={game.id} />
    </Screen>
  )
}

/**
 * The button replaces the route, so going back from Home doesn't return to this dead end.
 */
const NoSuchRules = () => (
  <Screen header={<AppHeader title={t('rules.title')} />} bottomInset>
    <EmptyState
      icon="help"
      title="These rules could not be found."
      description="Pick a game on Home to read how it is played."
      action={<Button icon="home" label={t('nav.home')} onPress={() => router.replace('/home')} />}
    />
  </Screen>
)
