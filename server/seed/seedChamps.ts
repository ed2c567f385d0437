/*
 * Adds further players with falling balances, then the winnings of the current week and the
 * podiums of five earlier weeks. The accounts must be made before the fixed winnings and podiums
 * are written, because those name players by username. Some of these names belong to the demo
 * players, so `seedPlayers` has to create its accounts before calling this.
 */
import { seededRandom } from '@/games/seededRandom'
import { WEEKLY_AWARDS } from '@/model/points/economy'
import { createAccount } from '../accounts/accounts'
import { countWinnings, WEEK_MS, weekInTunis } from '../progress/weeks'
import type { Database } from '../state/database'

/** Extra players who fill the leaderboards, the richest first. Nobody can sign in as one of them. */
const regulars = `
  Sami Tlili, Leila Bouazizi, Am Tahar, Farah Kallel, Bilel Nasri, Hela Masmoudi, Moncef Riahi, Syrine Abid,
  Khalil Ferchichi, Emna Sfar, Ridha Belhaj, Yosra Hamdi, Aymen Chaabane, Khalti Beya, Marwen Oueslati, Asma Karray,
  Nizar Baccouche, Maha Ellouze, Seif Brahmi, Ghofrane Amri, Habib Zarrouk, Sarra Guesmi, Wassim Feki, Najla Rekik,
  Firas Dhaouadi, Houda Selmi, Taoufik Ben Romdhane, Eya Mathlouthi, Karim Souissi, Manel Ghariani, Oussama Hajji,
  Sonia Bahri, Chokri Yahyaoui, Rahma Toumi, Amine Louati, Jihene Arfaoui, Mongi Sassi, Cyrine Fourati, Hamza Khelifi,
  Afef Mabrouk, Slim Turki, Takwa Jebali, Adel Marzouki, Molka Triki, Ghazi Aloui, Imen Cherif`
  .split(',')
  .map(name => name.trim())

const colors = ['bg-blue', 'bg-olive', 'bg-red', 'bg-gold']

/**
 * Keys are usernames, either of demo players or derived from `regulars`: 'Am Tahar' becomes
 * `am_tahar`. Changing a name there means changing it here and in `pastPodiums`.
 */
const wonThisWeek = {
  amira: 4550,
  sami_tlili: 3900,
  nour_ch: 3250,
  khadija: 3000,
  am_tahar: 2850,
  farah_kallel: 2600,
  youssef: 2200,
  ines: 1550,
  salma_d: 900,
  skander: 500,
}

/** The first three of the weeks before this one, the latest first. */
const pastPodiums = [
  ['nour_ch', 'amira', 'leila_bouazizi'],
  ['amira', 'sami_tlili', 'youssef'],
  ['am_tahar', 'nour_ch', 'ines'],
  ['nour_ch', 'bilel_nasri', 'amira'],
  ['amira', 'youssef', 'sami_tlili'],
]

/** Seeds both leaderboards and the awards of the last weeks. */
export function seedChamps(db: Database) {
  const random = seededRandom(216)
  // Throws when no profile has the username, so a misspelt name stops the seeding instead of
  // leaving a gap.
  const idOf = (username: string) =>
    db.get<{ id: string }>('select id from profiles where username = $username', { username })!.id

  for (const [index, displayName] of regulars.entries()) {
    const username = displayName.toLowerCase().replaceAll(' ', '_')
    const avatarColor = colors[index % colors.length]
    const email = `${username}@regulars.example.test`
    const { id } = createAccount(db, { email, username, displayName, avatarColor, confirmed: true })
    // The balance falls steeply with the index and gets up to 5 percent on top. Index 0 starts at
    // 5200 + 160 = 5360; index 5 divides 5200 by 3 to the power of 1.1, about 3.35, and starts
    // near 1713.
    const balance = 160 + Math.round((5200 / (1 + index / 2.5) ** 1.1) * (1 + random() / 20))
    db.run('update game_points set balance = $balance where user_id = $id', { id, balance })
    // Players with a fixed sum are left to the loop below, so theirs is not counted twice. Of the
    // others, somewhat under half have won something.
    if (!(username in wonThisWeek) && random() < 0.45) {
      // Draws of 0.5 and 0.7 give 250 * 3 + 650 * 1 = 1400. The most is 1900, below the 2200 of
      // `youssef`.
      countWinnings(db, id, 250 * Math.ceil(random() * 5) + 650 * Math.floor(random() * 2))
    }
  }
  for (const [username, points] of Object.entries(wonThisWeek)) countWinnings(db, idOf(username), points)

  for (const [weeksAgo, podium] of pastPodiums.entries()) {
    // Index 0 already goes back one `WEEK_MS`, so the current week gets no award.
    const week_start = weekInTunis(new Date(Date.now() - (weeksAgo + 1) * WEEK_MS)).start
    for (const [index, username] of podium.entries()) {
      // First place gets 4700 to 5200 points, second 3800 to 4300 and third 2900 to 3400. The
      // ranges do not overlap, so the points agree with the places.
      db.insert('weekly_awards', {
        user_id: idOf(username),
        week_start,
        place: index + 1,
        prize_points: WEEKLY_AWARDS.prizes[index],
        week_points: 5200 - 900 * index - 250 * Math.floor(random() * 3),
      })
    }
  }
}
