/*
 * Fills the usual table frame with a notice that the game can't be played here, and points to the
 * same table on the website. The frame's exit and the Back button share goBackOrHome, while the
 * Home button leaves directly for home.
 */
import { env } from '@/core/env'
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import { FeltMessage } from '@/online/FeltMessage'
import { GateLayout } from '@/online/gate/GateLayout'
import { Button } from '@/ui/controls/Button'
import { goBackOrHome } from '@/ui/shell/backNavigation'
import { goHome } from '@/ui/shell/exits'

/** The table of a game that can't be played in the application. All four can, so only a preview shows it. */
export function OnlineTablePending({ code, game }: { code: string; game: GameKey }) {
  // The host leaves out the scheme and the path, which keeps the sentence short. The constructor
  // throws on a relative address, so env.siteUrl has to be absolute.
  const site = new URL(env.siteUrl).host
  return (
    <GateLayout game={game} code={code} matchmade={false} onExit={goBackOrHome}>
      <FeltMessage
        icon="cards"
        title="Online play for this game is coming"
        description={`${t(`game.${game}`)} tables cannot be played in the app yet. Open this table on ${site} to keep playing.`}
        actions={
          <>
            <Button block size="lg" icon="home" label={t('nav.home')} onPress={goHome} />
            <Button
              block
              size="lg"
              variant="felt"
              icon="arrowLeft"
              label={t('common.back')}
              onPress={goBackOrHome}
            />
          </>
        }
      />
    </GateLayout>
  )
}
