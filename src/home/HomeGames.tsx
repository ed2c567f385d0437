import type { CafeAttribution } from '@/lobby/cafeAttribution'
import { GameCard } from '@/lobby/GameCard'
import { t } from '@/messages'
import { gameCatalog } from '@/model/games'
import { SectionHeading } from '@/ui/controls/SectionHeading'

export function HomeGames({ signedIn, cafe }: { signedIn: boolean; cafe?: CafeAttribution | null }) {
  return (
    <>
      <SectionHeading label={t('home.games')} />
      {gameCatalog.map(game => (
        <GameCard key={game.id} game={game} signedIn={signedIn} cafe={cafe} />
      ))}
    </>
  )
}
