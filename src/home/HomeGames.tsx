import { GameCard, type GameCardProps } from '@/lobby/GameCard'
import { t } from '@/messages'
import { gameCatalog } from '@/model/games'
import { SectionHeading } from '@/ui/controls/SectionHeading'
import { useProgressiveCount } from '@/ui/feedback/useProgressiveCount'

/** The other cards are below the fold on a phone, and are rendered a moment later. */
const CARDS_IN_SIGHT = 2

export function HomeGames({ signedIn, cafe }: Omit<GameCardProps, 'game'>) {
  const drawn = useProgressiveCount(gameCatalog.length, CARDS_IN_SIGHT)
  return (
    <>
      <SectionHeading label={t('home.games')} />
      {gameCatalog.slice(0, drawn).map(game => (
        <GameCard key={game.id} game={game} signedIn={signedIn} cafe={cafe} />
      ))}
    </>
  )
}
