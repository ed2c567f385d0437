import { type ComponentProps, lazy, Suspense, useState } from 'react'
import { goToSignIn } from '@/core/returnPath'
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import { Button } from '@/ui/controls/Button'
import { requireOnline } from '@/ui/feedback/requireOnline'
import type { CafeAttribution } from './cafeAttribution'
import { openLaunch } from './openLaunch'

const PlaySheet = lazy(async () => ({
  default: (await import('@/matchmaking/playSheet/PlaySheet')).PlaySheet,
}))

type Props = Pick<ComponentProps<typeof Button>, 'label' | 'icon' | 'size' | 'block' | 'style'> & {
  game: GameKey
  signedIn: boolean
  cafe?: CafeAttribution | null
  /** Where a guest comes back to after signing in. */
  returnTo?: string
}

/** Leads to a quick match against whoever else is looking for one. */
export function PlayButton({
  game,
  signedIn,
  cafe,
  returnTo,
  label = t('games.play'),
  icon,
  ...look
}: Props) {
  const [choosing, setChoosing] = useState(false)
  const play = () => {
    if (cafe) openLaunch(game, { cafe, signedIn })
    else if (!signedIn) goToSignIn(returnTo)
    else if (requireOnline()) setChoosing(true)
  }
  return (
    <>
      <Button
        {...look}
        label={signedIn ? label : t('games.signInToPlay')}
        icon={signedIn ? icon : undefined}
        onPress={play}
      />
      <Suspense>
        {choosing && <PlaySheet key={game} visible game={game} onClose={() => setChoosing(false)} />}
      </Suspense>
    </>
  )
}
