/*
 * Fills a database with accounts that can sign in, and gives them balances, friendships,
 * reactions, saved game settings and a run of finished matches. The accounts come first, because
 * the rows after them need the ids that `createAccount` returns. The match loop then draws a game,
 * seats, a time and a room, and `playMatch` turns them into one result row per seat. One seeded
 * random generator passes through all of it, so the order of the draws decides what is generated.
 * The leaderboard data comes last, since it looks some of these players up by username.
 */
import { randomUUID } from 'node:crypto'
import { seededRandom } from '@/games/seededRandom'
import type { GameKey } from '@/model/games'
import { defaultLaunchRules } from '@/model/launchDefaults'
import { quatorzeRamiRules } from '@/model/roomRules'
import { createAccount } from '../accounts/accounts'
import { recordResult } from '../progress/gameResults'
import type { Database } from '../state/database'
import { seedChamps } from './seedChamps'

export const DEMO_PASSWORD = 'kahwa-arbi'

/**
 * `points` becomes the account's balance. `skill` is not stored with the account: it just weighs
 * the ranking in `playMatch`.
 */
type DemoPlayer = { name: string; username: string; avatarColor: string; points: number; skill: number }

/**
 * The order matters, because `seedPlayers` takes the players apart by position. Several usernames
 * also appear in the tables of `seedChamps`, where a name without a profile makes the lookup
 * throw.
 */
export const demoPlayers: DemoPlayer[] = [
  { name: 'Amira Ben Salah', username: 'amira', avatarColor: 'bg-red', points: 4350, skill: 0.8 },
  { name: 'Youssef Trabelsi', username: 'youssef', avatarColor: 'bg-blue', points: 2800, skill: 0.6 },
  { name: 'Nour Chebbi', username: 'nour_ch', avatarColor: 'bg-gold', points: 6120, skill: 0.9 },
  { name: 'Skander Gharbi', username: 'skander', avatarColor: 'bg-olive', points: 1440, skill: 0.5 },
  { name: 'Ines Mejri', username: 'ines', avatarColor: 'bg-gold', points: 3075, skill: 0.7 },
  { name: 'Hatem Jaziri', username: 'hatem', avatarColor: 'bg-blue', points: 890, skill: 0.4 },
  { name: 'Salma Dridi', username: 'salma_d', avatarColor: 'bg-red', points: 2210, skill: 0.6 },
  { name: 'Mehdi Ayari', username: 'mehdi', avatarColor: 'bg-olive', points: 150, skill: 0.3 },
  { name: 'خديجة بن عمار', username: 'khadija', avatarColor: 'bg-blue', points: 3620, skill: 0.7 },
]

/**
 * The .test domain is reserved, so these addresses can not belong to a real mailbox.
 */
export const emailOf = ({ username }: { username: string }) => `${username}@example.test`

const rooms = [
  'Kahwet El Houma',
  'Sahra fi Sidi Bou',
  'Lammet El Jom3a',
  'Kahwet Errbat',
  'Dar Jeddi',
  'Rokn Ettarrahin',
]

/** Seeds the demo players, their friendships and a month of match history. */
export function seedPlayers(db: Database) {
  const players = demoPlayers.map(player => {
    const { name, username, avatarColor, points } = player
    const email = emailOf(player)
    const { id } = createAccount(db, {
      email,
      username,
      displayName: name,
      password: DEMO_PASSWORD,
      avatarColor,
      confirmed: true,
    })
    // An update does not create a row, so the player's `game_points` row must exist by now or the
    // balance is silently lost.
    db.run('update game_points set balance = $points where user_id = $id', { id, points })
    return { ...player, id }
  })

  // Names are bound by position: a player inserted in the middle of `demoPlayers` would shift
  // every name after it, so new ones belong at the end.
  const [amira, youssef, nour, skander, ines, hatem, salma, mehdi, khadija] = players
  // Each key is written as the `status` of its pairs, and each pair reads requester first,
  // addressee second. A pair appears once, in one direction, as `friendshipsOf` finds it from
  // either side.
  const friendships = {
    accepted: [
      [amira, youssef],
      [amira, nour],
      [skander, amira],
      [ines, amira],
      [ines, youssef],
      [youssef, skander],
      [hatem, youssef],
      [nour, ines],
      [salma, nour],
      [mehdi, hatem],
      [khadija, amira],
      [youssef, khadija],
    ],
    pending: [
      [salma, amira],
      [hatem, skander],
      [youssef, mehdi],
    ],
  }
  for (const [status, pairs] of Object.entries(friendships)) {
    for (const [{ id: requester_id }, { id: addressee_id }] of pairs) {
      db.insert('friendships', { id: randomUUID(), requester_id, addressee_id, status })
    }
  }

  for (const [owner, reaction] of [
    [amira, 'sahha'],
    [amira, 'aslema'],
    [youssef, 'yala'],
    [nour, 'malla'],
    [nour, 'fissa'],
  ] as const) {
    db.insert('owned_reactions', { user_id: owner.id, reaction })
  }

  // Amira's next chkobba table is like her last one; Youssef has his own way of playing rami.
  db.insert('game_launch_preferences', {
    user_id: amira.id,
    game_key: 'chkobba',
    target_players: 4,
    rules: { ...defaultLaunchRules('chkobba', 4), target: 21 },
  })
  db.insert('game_rule_presets', {
    id: randomUUID(),
    user_id: youssef.id,
    game_key: 'rami',
    rules: { ...quatorzeRamiRules, players: 4 },
    is_default: true,
  })

  // A fixed seed repeats the same sequence of draws. Adding or removing a draw changes everything
  // generated after it, while ids and dates differ on each run anyway.
  const random = seededRandom(1956)
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)]
  const start = Date.now() - 30 * 86_400_000
  // 120 steps of 6 hours span the 30 days. The last step starts 714 hours in and adds less than an
  // hour, so the newest match lies 5 to 6 hours in the past and none falls in the future.
  for (let evening = 0; evening < 120; evening++) {
    // Listing chkobba twice gives it two chances in five.
    const game = pick<GameKey>(['chkobba', 'chkobba', 'belote', 'rami', 'w7ayda'])
    // The random comparator shuffles a copy, so `players` keeps its order. Chkobba takes the first
    // two of it, the other games the first four.
    const seats = players.toSorted(() => random() - 0.5).slice(0, game === 'chkobba' ? 2 : 4)
    const completedAt = new Date(start + evening * 6 * 3_600_000 + random() * 3_600_000).toISOString()
    playMatch(db, { game, seats, completedAt, room: pick(rooms), random })
  }
  seedChamps(db)
}

type Match = {
  game: GameKey
  seats: (DemoPlayer & { id: string })[]
  completedAt: string
  room: string
  random: () => number
}

/** Writes a match as if it had been played: the better players tend to win it. */
function playMatch(db: Database, { game, seats, completedAt, room, random }: Match) {
  // The noise runs from -1 to 1 and can outweigh any gap in skill. With two seats of skill 0.9 and
  // 0.3, the better one comes first about 80 percent of the time; equal skills are an even chance.
  const ranked = seats.toSorted((a, b) => b.skill - a.skill + (random() - 0.5) * 2)
  // These fields are shared by the rows of all seats, which ties them to one match. The room code
  // is a number below 36 to the power of 5, so it has at most five base-36 digits; a draw of 35
  // becomes 'Z' and is padded to 'KKKKZ'.
  const match = {
    match_id: randomUUID(),
    game_key: game,
    room_id: randomUUID(),
    room_name: room,
    room_code: Math.floor(random() * 36 ** 5)
      .toString(36)
      .toUpperCase()
      .padStart(5, 'K'),
    completed_at: completedAt,
  }
  // `high` itself is never drawn: `between(11, 14)` gives 11, 12 or 13. The ranges below therefore
  // keep a loser under the winner, at most 10 against 11 in chkobba and 989 against 1000 in
  // belote.
  const between = (low: number, high: number) => low + Math.floor(random() * (high - low))
  if (game === 'chkobba' || game === 'belote') {
    const [win, lose] =
      game === 'chkobba' ? [between(11, 14), between(3, 11)] : [between(1000, 1160), between(300, 990)]
    // The front half of the ranking wins: one of two seats in chkobba, two of four in belote.
    const winners = ranked.slice(0, seats.length / 2)
    for (const { id } of seats) {
      const won = winners.some(winner => winner.id === id)
      const team = won ? 'nous' : 'houma'
      const scores = won
        ? { team_score: win, opponent_score: lose }
        : { team_score: lose, opponent_score: win }
      // Each row is told from its own player's side, so the same two scores swap places between
      // winners and losers.
      recordResult(db, { ...match, user_id: id, won, team, ...scores })
    }
    return
  }
  // In rami the lowest score wins, in w7ayda the highest.
  const scores = ranked.map(() => between(20, 240)).toSorted((a, b) => (game === 'rami' ? a - b : b - a))
  // Scores are sorted best first and matched to the ranking by index. Two scores may be equal, but
  // placements stay distinct and just the first place counts as won.
  for (const [place, { id }] of ranked.entries()) {
    recordResult(db, {
      ...match,
      user_id: id,
      won: place === 0,
      player_score: scores[place],
      winner_score: scores[0],
      placement: place + 1,
    })
  }
}
