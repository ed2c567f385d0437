import type { Player } from '../accounts/sessions'
import { isWatching } from '../social/spectators'
import type { Database } from '../state/database'

type Ask = { db: Database; player: Player; id: string }
type Topic = {
  mayJoin: (ask: Ask) => boolean
  /** Who may show up in the topic's presence; nobody where it is left out. */
  mayAnnounce?: (ask: Ask) => boolean
}

const isSelf = ({ player, id }: Ask) => player.id === id

const isFriend = ({ db, player, id }: Ask) =>
  db.get(
    `select 1 from friendships where status = 'accepted'
     and ((requester_id = $player and addressee_id = $id) or (requester_id = $id and addressee_id = $player))`,
    { player: player.id, id },
  ) !== undefined

const isSeated = ({ db, player, id }: Ask) =>
  db.get(
    `select 1 from room_players where room_id = $id and user_id = $player and bot_reason is not 'left'`,
    { id, player: player.id },
  ) !== undefined

/** The topics by the word before their colon. */
const topics: Record<string, Topic> = {
  user: { mayJoin: ask => isSelf(ask) || isFriend(ask), mayAnnounce: isSelf },
  room: {
    mayJoin: ask => isSeated(ask) || isWatching(ask.db, ask.id, ask.player.id),
    mayAnnounce: isSeated,
  },
  notifications: { mayJoin: isSelf },
}

/** Open to whoever knows the token: guests follow their café table, browsers their push notifications. */
const openTopics = ['table', 'push']

export function topicRights(db: Database, topic: string, player: Player | null) {
  const [kind, id] = topic.split(':')
  if (openTopics.includes(kind)) return { join: true, announce: false }
  if (!player || !Object.hasOwn(topics, kind)) return { join: false, announce: false }
  const { mayJoin, mayAnnounce } = topics[kind]
  return { join: mayJoin({ db, player, id }), announce: mayAnnounce?.({ db, player, id }) ?? false }
}
