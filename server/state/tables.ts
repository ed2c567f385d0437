/**
 * Every table of the stand-in. A table or column that a feature needs is added here, and exists after the
 * next start: nobody has to start over.
 *
 * The types `boolean` and `json` come back from the database as such.
 */
type Table = {
  /**
   * Maps each column name to the rest of its SQL declaration, which `#prepareTable` writes behind
   * the name. The type has to be the first word, because conversions depend on it: `boolean not
   * null default true` is read back as true or false, and a filter on it turns the word `true`
   * into a boolean. The keys serve as the list of names that the data interface accepts, and their
   * order is the order in which `select=*` returns the columns. Changing an entry does not alter a
   * column that a database file already has.
   */
  columns: Record<string, string>
  /** What keeps two rows apart, beyond a single column's own `primary key` or `unique`. */
  key?: string
  /** The rows that `$player` may read over the data interface. Without it, only the server reads the table. */
  readable?: string
  /** The column that holds the owner, where players may write their own row. */
  owner?: string
  /** Tables that a read may embed, each with the column that holds the embedded row's id. */
  embeds?: Record<string, string>
}

/**
 * The default of a time column, worked out by SQLite for each inserted row that leaves the column
 * out. An expression needs the outer parentheses to be a default. `now` is in UTC, which is why
 * the offset can be written as a fixed `+00:00`, and `%f` gives the seconds with three decimals,
 * such as `07.250`. All values made here have the same width, so sorting them as text sorts them
 * by time. An update does not renew it: code that changes a row has to set `updated_at` itself.
 */
const created = `text not null default (strftime('%Y-%m-%dT%H:%M:%f+00:00', 'now'))`
/**
 * Opens every row of a table to any signed-in player. A guest's `$player` is null, so the
 * condition is false and the read finds nothing. The rule covers whole rows, not single columns: a
 * column added to `profiles`, `rooms` or `room_players` can be selected by every signed-in player
 * as well.
 */
const signedIn = '$player is not null'
/**
 * Limits a read to the caller's own rows. With a null `$player` the comparison is null rather than
 * true, so a guest gets no rows, and neither does a row without a `user_id` show up for anyone.
 * The column stands without its table's name: in a join of two tables that both have a `user_id`,
 * SQLite would refuse it as ambiguous. The one table with `embeds`, `room_players`, uses the other
 * condition.
 */
const own = 'user_id = $player'

/**
 * No table declares a foreign key, so deleting a room or an account leaves the rows that point to
 * it until code removes them. A `key` allows one row for each combination: a seat of a room has
 * one row even after `left_at` is set, and a place in a week has one winner. Nulls count as
 * different in SQLite, so `order_sendings` can hold many rows without a `client_key` for one
 * table. An `integer primary key` numbers itself when the id is left out. The column in `owner`
 * must be unique, since `upsertRow` names it as its conflict target.
 */
export const tables: Record<string, Table> = {
  accounts: {
    columns: {
      id: 'text primary key',
      email: 'text not null unique',
      password: 'text',
      confirmed_at: 'text',
      metadata: `json not null default '{}'`,
      created_at: created,
    },
  },
  sessions: {
    columns: {
      id: 'text primary key',
      account_id: 'text not null',
      refresh_token: 'text not null unique',
      created_at: created,
    },
  },
  one_time_codes: {
    columns: {
      email: 'text not null',
      purpose: 'text not null',
      code: 'text not null',
      expires_at: 'text not null',
    },
    key: 'email, purpose',
  },
  provider_codes: {
    columns: {
      code: 'text primary key',
      account_id: 'text not null',
      challenge: 'text not null',
      expires_at: 'text not null',
    },
  },
  mails: {
    columns: {
      id: 'integer primary key',
      recipient: 'text not null',
      subject: 'text not null',
      body: 'text not null',
      code: 'text',
      sent_at: created,
    },
  },
  crash_reports: { columns: { id: 'integer primary key', report: 'json not null', received_at: created } },
  secrets: { columns: { name: 'text primary key', value: 'text not null' } },

  profiles: {
    columns: {
      id: 'text primary key',
      username: 'text not null unique collate nocase',
      display_name: 'text',
      avatar_color: `text default 'bg-red'`,
      avatar_url: 'text',
      role: `text not null default 'player'`,
    },
    readable: signedIn,
  },
  user_settings: {
    columns: {
      user_id: 'text primary key',
      theme: `text not null default 'auto'`,
      felt: `text not null default 'olive'`,
      card_numerals: `text not null default 'standard'`,
      sound: 'boolean not null default true',
      haptics: 'boolean not null default true',
      emotes: 'boolean not null default true',
      large_cards: 'boolean not null default false',
      high_contrast_suits: 'boolean not null default false',
      reduce_motion: 'boolean not null default false',
      created_at: created,
      updated_at: created,
    },
    readable: own,
    owner: 'user_id',
  },
  push_devices: {
    columns: {
      token: 'text primary key',
      user_id: 'text not null',
      version_code: 'integer',
      /** The last day whose points this phone was told of. */
      reminded_on: 'text not null',
    },
  },
  app_releases: {
    columns: { version_code: 'integer primary key', version: 'text not null', required: 'boolean not null' },
  },
  client_leases: {
    columns: {
      user_id: 'text not null',
      app_scope: 'text not null',
      client_id: 'text',
      session_id: 'text',
      renewed_at: 'text',
      review: `text not null default 'none'`,
      review_message: 'text',
    },
    key: 'user_id, app_scope',
  },

  game_points: {
    columns: { user_id: 'text primary key', balance: 'integer not null default 0', claimed_on: 'text' },
  },
  /** What each player has won at tables in a week. A week's rows go when its awards are paid. */
  week_points: {
    columns: {
      user_id: 'text not null',
      week_start: 'text not null',
      points: 'integer not null',
      reached_at: 'text not null',
    },
    key: 'user_id, week_start',
  },
  weekly_awards: {
    columns: {
      user_id: 'text not null',
      week_start: 'text not null',
      place: 'integer not null',
      prize_points: 'integer not null',
      week_points: 'integer not null',
    },
    key: 'week_start, place',
  },
  game_stats: {
    columns: {
      user_id: 'text not null',
      game_key: 'text not null',
      games_played: 'integer not null default 0',
      wins: 'integer not null default 0',
      points: 'integer not null default 0',
      current_streak: 'integer not null default 0',
      best_streak: 'integer not null default 0',
    },
    key: 'user_id, game_key',
    readable: own,
  },
  game_results: {
    columns: {
      match_id: 'text not null',
      user_id: 'text not null',
      game_key: 'text not null',
      room_id: 'text',
      room_name: `text not null default ''`,
      room_code: `text not null default ''`,
      completed_at: 'text not null',
      won: 'boolean not null',
      team: 'text',
      team_score: 'integer',
      opponent_score: 'integer',
      player_score: 'integer',
      winner_score: 'integer',
      placement: 'integer',
      result_snapshot: 'json',
    },
    key: 'match_id, user_id',
    readable: own,
  },
  practice_sessions: {
    columns: {
      id: 'integer primary key',
      user_id: 'text not null',
      game_key: 'text not null',
      difficulty: 'text not null',
      players: 'integer not null',
      rules: 'json not null',
      created_at: created,
    },
  },
  game_launch_preferences: {
    columns: {
      user_id: 'text not null',
      game_key: 'text not null',
      target_players: 'integer not null',
      rules: 'json not null',
    },
    key: 'user_id, game_key',
    readable: own,
  },
  game_rule_presets: {
    columns: {
      id: 'text primary key',
      user_id: 'text not null',
      game_key: 'text not null',
      rules: 'json not null',
      is_default: 'boolean not null default false',
      updated_at: created,
    },
    readable: own,
  },

  friendships: {
    columns: {
      id: 'text primary key',
      requester_id: 'text not null',
      addressee_id: 'text not null',
      status: `text not null default 'pending'`,
      created_at: created,
    },
  },
  room_invitations: {
    columns: {
      id: 'text primary key',
      room_id: 'text not null',
      inviter_id: 'text not null',
      invitee_id: 'text not null',
      created_at: created,
      expires_at: 'text not null',
    },
    key: 'room_id, invitee_id',
  },
  rooms: {
    columns: {
      id: 'text primary key',
      code: 'text not null unique',
      name: 'text not null',
      host_id: 'text not null',
      game_key: 'text not null',
      status: `text not null default 'waiting'`,
      mode: `text not null default 'friends'`,
      visibility: `text not null default 'private'`,
      target_players: 'integer not null',
      rules: `json not null default '{}'`,
      stake_points: 'integer not null default 0',
      fill_at: 'text',
      created_at: created,
      updated_at: created,
      end_reason: 'text',
      host_seen_at: 'text',
    },
    readable: signedIn,
  },
  room_launches: {
    columns: { user_id: 'text not null', request_id: 'text not null', room_id: 'text not null' },
    key: 'user_id, request_id',
  },
  room_players: {
    columns: {
      id: 'text primary key',
      room_id: 'text not null',
      user_id: 'text',
      seat_index: 'integer not null',
      team: 'text',
      ready: 'boolean not null default true',
      joined_at: created,
      control_mode: `text not null default 'human'`,
      bot_reason: 'text',
      control_changed_at: 'text',
      persona_name: 'text',
      persona_avatar_color: 'text',
      stake_points: 'integer',
      missed_turns: 'integer not null default 0',
      left_at: 'text',
      heard_at: 'text',
    },
    key: 'room_id, seat_index',
    readable: signedIn,
    embeds: { rooms: 'room_id' },
  },
  owned_reactions: {
    columns: { user_id: 'text not null', reaction: 'text not null' },
    key: 'user_id, reaction',
  },
  sent_gifts: {
    columns: {
      id: 'text not null',
      sender_id: 'text not null',
      room_id: 'text not null',
      from_seat: 'integer not null',
      to_seat: 'integer not null',
      gift: 'text not null',
      sent_at: 'text not null',
    },
    key: 'sender_id, id',
  },
  matches: {
    columns: { room_id: 'text primary key', state: 'json not null', due_at: 'text' },
  },
  watch_requests: {
    columns: {
      id: 'text primary key',
      room_id: 'text not null',
      spectator_id: 'text not null',
      target_id: 'text not null',
      status: `text not null default 'pending'`,
      requested_at: created,
      expires_at: 'text not null',
      heard_at: 'text',
    },
  },

  cafes: {
    columns: {
      id: 'text primary key',
      name: 'text not null',
      arabic_name: `text not null default ''`,
      kind: 'text',
      tagline: 'text',
      intro_headline: 'text',
      governorate: 'text',
      address: 'text',
      latitude: 'real',
      longitude: 'real',
      phone: 'text',
      opens_at: 'text',
      closes_at: 'text',
      amenities: `json not null default '[]'`,
      google_place_id: 'text',
      loyalty_enabled: 'boolean not null default true',
      /** Pictures are paths in the public storage. */
      logo: 'text',
      photos: `json not null default '[]'`,
      updated_at: created,
    },
  },
  cafe_tables: {
    columns: {
      id: 'text primary key',
      cafe_id: 'text not null',
      label: 'text not null',
      qr_token: 'text not null unique',
    },
  },
  menu_items: {
    columns: {
      id: 'text primary key',
      cafe_id: 'text not null',
      position: 'integer not null',
      category: `text not null default ''`,
      name: 'text not null',
      arabic_name: `text not null default ''`,
      description: `text not null default ''`,
      price_millimes: 'integer not null',
      picture: 'text',
      fidelity_points: 'integer not null default 0',
      fidelity_points_cost: 'integer not null default 0',
      stock_quantity: 'integer',
    },
  },
  loyalty_balances: {
    columns: {
      user_id: 'text not null',
      cafe_id: 'text not null',
      points: 'integer not null default 0',
      lifetime_points: 'integer not null default 0',
    },
    key: 'user_id, cafe_id',
  },
  cafe_ratings: {
    columns: {
      user_id: 'text not null',
      cafe_id: 'text not null',
      stars: 'integer not null',
      body: 'text',
      updated_at: created,
    },
    key: 'user_id, cafe_id',
  },
  /** The rooms that were opened at a café's table. */
  cafe_rooms: { columns: { room_id: 'text primary key', cafe_id: 'text not null' } },
  /** The accounts of the phones that order at tables, as far as they have one. */
  diner_tokens: { columns: { token: 'text primary key', user_id: 'text not null' } },
  table_orders: {
    columns: {
      id: 'text primary key',
      table_id: 'text not null',
      diner_token: 'text not null',
      status: `text not null default 'pending'`,
      accepted: 'boolean not null default false',
      settlement: 'text',
      description: 'text',
      cancellation_reason: 'text',
      created_at: created,
      updated_at: created,
    },
  },
  order_lines: {
    columns: {
      id: 'text primary key',
      order_id: 'text not null',
      diner_token: 'text not null',
      menu_item_id: 'text not null',
      name: 'text not null',
      quantity: 'integer not null',
      unit_price_millimes: 'integer not null',
      points_paid: 'integer not null default 0',
      points_earned: 'integer not null default 0',
      is_new_addition: 'boolean not null default false',
    },
  },
  /** Every cart that a café took, under the idempotency key that a resend carries too. */
  order_sendings: {
    columns: {
      table_id: 'text not null',
      client_key: 'text',
      order_id: 'text not null',
      diner_token: 'text not null',
      created_at: created,
    },
    key: 'table_id, client_key',
  },
  order_comments: {
    columns: {
      id: 'text primary key',
      order_id: 'text not null',
      diner_token: 'text',
      body: 'text not null',
      created_at: created,
    },
  },
  comment_likes: {
    columns: { comment_id: 'text not null', liker_token: 'text not null' },
    key: 'comment_id, liker_token',
  },
  cafe_counters: {
    columns: { cafe_id: 'text primary key', paused: 'boolean not null', serves_anywhere: 'boolean not null' },
  },
}
