/*
 * Gathers what the character cards depend on (player, collection, balance, sound setting and the
 * running unlock) and turns it into rows for the list. Data goes through reactionCards, which
 * decides each card's action, then through shelfRows, which lays the cards out. Presses come back
 * by the callbacks of the shelf model. The unlock itself lives with the parent and arrives as a
 * handle.
 */
import { useIsFocused } from 'expo-router'
import { useWindowDimensions } from 'react-native'
import { useAuth } from '@/core/auth'
import { goToSignIn } from '@/core/returnPath'
import { useSettings } from '@/core/settings'
import { useGamePoints } from '@/model/points/useGamePoints'
import { playReactionVoice } from '@/reactions/characterVoices'
import { useReactionCollection } from '@/reactions/reactionCollection'
import { useSoundHold } from '@/ui/feedback/sound'
import { ShelfList } from '../shelf/ShelfList'
import { reactionCards, unlockStatus } from './reactionCards'
import { type ReactionShelfModel, shelfRows } from './shelfRows'
import type { UnlockHandle } from './useReactionUnlock'

/** The page of the characters, the only one that sells. */
export function ReactionShelf({ handle: { outcome, pending, unlock } }: { handle: UnlockHandle }) {
  const { user } = useAuth()
  const { width } = useWindowDimensions()
  const sound = useSettings(settings => settings.sound)
  const collection = useReactionCollection()
  const points = useGamePoints()
  useSoundHold(useIsFocused())

  // One failed read is enough: it shows the notice in the header and blocks unlocking, even when
  // older data is still cached.
  const failed = collection.isError || points.isError
  const shelf: ReactionShelfModel = {
    cards: reactionCards({
      signedIn: user !== null,
      balance: points.data?.balance ?? null,
      owned: collection.data,
      pending,
      sound,
      unavailable: failed,
    }),
    failed,
    sound,
    status: unlockStatus(outcome),
    alert: outcome.kind === 'refused',
    onPlay: playReactionVoice,
    // The actions owned, short and unlocking do nothing here, and their buttons are disabled
    // anyway.
    onPress: ({ action, key }) => {
      if (action === 'signIn') goToSignIn('/store')
      if (action === 'unlock') unlock(key)
    },
    // Reads both again, whichever of them failed, as the notice does not tell them apart.
    onRetry: () => {
      void collection.refetch()
      void points.refetch()
    },
  }
  return <ShelfList rows={shelfRows(shelf, width)} />
}
