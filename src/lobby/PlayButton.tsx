import type { ComponentProps } from 'react'
import { goToSignIn } from '@/core/returnPath'
import { openPlaySheet } from '@/matchmaking/playSheet/PlaySheetHost'
import { t } from '@/messages'
import type { GameKey } from '@/model/games'
import { Button } from '@/ui/controls/Button'
import { requireOnline } from '@/ui/feedback/requireOnline'
import type { CafeAttribution } from './cafeAttribution'
import { openLaunch } from './openLaunch'

type Props = Pick<ComponentProps<typeof Button>, 'label' | 'icon' | 'size' | 'block' | 'style'> & {
  game: GameKey
  signedIn: boolean
  /** Asked at each press. */
  cafe?: () => CafeAttribution | null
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
  const play = () => {
    const partner = cafe?.()
    if (partner) openLaunch(game, { cafe: partner, signedIn })
    else if (!signedIn) goToSignIn(returnTo)
    else if (requireOnline()) openPlaySheet(game)
  }
  return (
    <Button
      {...look}
      label={signedIn ? label : t('games.signInToPlay')}
      icon={signedIn ? icon : undefined}
      onPress={play}
    />
  )
}
