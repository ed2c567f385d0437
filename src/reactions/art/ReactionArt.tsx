/*
 * Turns a reaction's key into its picture. Premium keys share one character, whose mood is the key
 * itself, while the free ones each have a drawing in the table; both kinds end up on the same
 * canvas, which decides whether they move.
 */
import type { ComponentType } from 'react'
import { type FreeReactionKey, isPremiumReaction, type ReactionKey } from '../catalogue'
import { ArtCanvas, type ArtProps } from './ArtCanvas'
import { CHARACTER_BLEED } from './characters/moods'
import { TunisianCharacter } from './characters/TunisianCharacter'
import { Angry } from './faces/Angry'
import { Cool } from './faces/Cool'
import { Cry } from './faces/Cry'
import { Laugh } from './faces/Laugh'
import { Shock } from './faces/Shock'
import { Sleepy } from './faces/Sleepy'
import { Think } from './faces/Think'
import { Clap } from './objects/Clap'
import { CoffeeCup } from './objects/CoffeeCup'
import { Fire } from './objects/Fire'
import { Pray } from './objects/Pray'
import { Thumbs } from './objects/Thumbs'

const drawings: Record<FreeReactionKey, ComponentType> = {
  angry: Angry,
  clap: Clap,
  coffee: CoffeeCup,
  cool: Cool,
  cry: Cry,
  fire: Fire,
  laugh: Laugh,
  pray: Pray,
  shock: Shock,
  sleepy: Sleepy,
  think: Think,
  thumbs: Thumbs,
}

export function ReactionArt({ name, ...canvas }: ArtProps & { name: ReactionKey }) {
  // This check must come before the lookup: it narrows the name to a free key, and the table has
  // no entries for premium ones. The character also gets a bleed, since it reaches beyond the
  // grid.
  if (isPremiumReaction(name)) {
    return (
      <ArtCanvas {...canvas} bleed={CHARACTER_BLEED}>
        <TunisianCharacter mood={name} />
      </ArtCanvas>
    )
  }
  const Drawing = drawings[name]
  return (
    <ArtCanvas {...canvas}>
      <Drawing />
    </ArtCanvas>
  )
}
