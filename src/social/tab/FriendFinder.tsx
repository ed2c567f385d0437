/*
 * Holds the typed username and the search request, and feeds both to FindFriend. Adding a player
 * is left to the parent, which gets only the profile id and reports progress back through
 * pendingKey.
 */
import { useState } from 'react'
import { searchRelation } from '../playerSearch'
import type { Friendship } from '../socialSnapshot'
import { useFriendSearch } from '../useFriendSearch'
import { FindFriend } from './FindFriend'

type Props = { friendships: Friendship[]; pendingKey: string | null; onAdd: (profileId: string) => void }

/** Looks players up by their username. */
export function FriendFinder({ friendships, pendingKey, onAdd }: Props) {
  const [text, setText] = useState('')
  const search = useFriendSearch()
  // Without a found player the relation falls back to 'none' and the adding key ends in
  // "undefined", which matches no profile id, so no spinner shows.
  const found = search.data
  return (
    <FindFriend
      value={text}
      onChangeText={next => {
        setText(next)
        // The last result is cleared when the name changes.
        if (!search.isPending) search.reset()
      }}
      onSearch={() => search.mutate(text)}
      searching={search.isPending}
      result={found}
      relation={found ? searchRelation(found.id, friendships) : 'none'}
      adding={pendingKey === `request-friend:${found?.id}`}
      disabled={pendingKey !== null}
      onAdd={player => onAdd(player.id)}
    />
  )
}
