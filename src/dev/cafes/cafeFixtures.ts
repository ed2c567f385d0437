/*
 * Builds the cafés of the preview by running raw objects through the café parsers when the module
 * loads, so the scenes get parsed data. The list feeds the explorer, and its first two entries are
 * extended and parsed again to make the two detail pages. Those two are picked by index, so
 * reordering the list changes which cafés the detail pages show.
 */
import { parsePartnerCafe, parsePartnerCafes } from '@/cafes/partnerCafe'
import { minutesAgo } from './fixtureBasics'
import { demoItems, ennakhla } from './menuFixtures'
import { fixtureIdentity } from './orderFixtures'
import { DEMO_CAFE_LOGO, inks, logo, picture } from './placeholderPictures'

/** Each café lacks a different field, and some hold values that the parser must drop. */
export const fixtureCafes = parsePartnerCafes([
  {
    ...ennakhla,
    photoUrls: [picture(inks.brick, inks.ochre), picture(inks.olive, inks.brown)],
    governorate: 'sousse',
    totalReviews: 38,
    averageStars: 4.4,
    myPoints: 120,
    kind: 'traditional',
    amenities: ['wifi', 'terrace', 'football_tv', 'chicha', 'card_games', 'card_payment'],
    opensAt: '06:00',
    closesAt: '23:30',
    phone: '+21622123456',
  },
  {
    id: 'cafe-terrasse',
    name: 'Terrasse Bleue',
    logoUrl: logo(inks.blue, inks.cream),
    tagline: 'Quiet mornings, strong coffee.',
    address: '8 Avenue des Roses',
    latitude: 36.862,
    longitude: 10.195,
    governorate: 'ariana',
    myPoints: 35,
    loyaltyEnabled: false,
    kind: 'coffee_shop',
    amenities: ['wifi', 'air_conditioning', 'work_friendly', 'takeaway', 'breakfast'],
    opensAt: '07:00:00',
    closesAt: '22:00',
  },
  {
    id: 'cafe-dar-zmen',
    name: 'Dar Zmen',
    photoUrls: [picture(inks.ochre, inks.brick)],
    tagline: 'Lunch by the boats, cards until dark.',
    address: 'Port El Kantaoui',
    latitude: 35.892,
    longitude: 10.595,
    governorate: 'sousse',
    totalReviews: 12,
    averageStars: 4.1,
    kind: 'restaurant',
    amenities: ['terrace', 'family_area', 'parking'],
  },
  {
    id: 'cafe-ennour',
    name: 'Qahwet Ennour',
    logoUrl: DEMO_CAFE_LOGO,
    photoUrls: null,
    latitude: 34.74,
    longitude: 10.76,
    governorate: 'sfax',
  },
  {
    id: 'cafe-oasis',
    name: "Café de l'Oasis",
    photoUrls: null,
    tagline: 'Tea and dates when the heat is over.',
    address: '21 Rue des Palmiers',
    governorate: 'tozeur',
    totalReviews: 3,
    averageStars: 3.7,
    kind: 'tea_room',
    amenities: ['board_games', 'hammock'],
    opensAt: '16:00',
    closesAt: '16:00',
  },
])

/**
 * Used both as the player's own rating and inside the player's review below, so that the two
 * agree.
 */
const myRating = { stars: 5, body: 'The best capucin in Sousse, and a table always free for chkobba.' }

/**
 * The counts add up to the total: 1 + 1 + 3 + 12 + 21 = 38. The review ages are worked out once at
 * load, 600 minutes being ten hours, and run from newest to oldest. The last review has no body,
 * which covers a rating without text. The closing assertion hides a null from the compiler, so the
 * object must stay one that the parser accepts.
 */
export const fixtureCafe = parsePartnerCafe({
  ...fixtureCafes[0],
  ratings: { totalReviews: 38, averageStars: 4.4, counts: [1, 1, 3, 12, 21] },
  myRating,
  canRate: true,
  menu: demoItems,
  reviews: [
    {
      userId: fixtureIdentity.id,
      displayName: fixtureIdentity.displayName,
      ...myRating,
      updatedAt: minutesAgo(600),
    },
    {
      userId: 'user-sami',
      displayName: 'Sami',
      stars: 4,
      body: 'Loud on match nights.',
      updatedAt: minutesAgo(3000),
    },
    { userId: 'user-masked', displayName: 'Player', stars: 4, updatedAt: minutesAgo(5000) },
  ],
  leaderboard: [
    { userId: 'user-sami', displayName: 'Sami', avatarColor: 'bg-blue', wins: 14, games: 21 },
    { userId: 'user-leila', displayName: 'Leila', avatarColor: 'bg-olive', wins: 11, games: 19 },
    { userId: 'user-anis', displayName: 'Anis', avatarColor: 'bg-gold', wins: 6, games: 15 },
  ],
})!

/**
 * The same menu as fixtureCafe, but empty ratings and no reviews, leaderboard or own rating. The
 * explorer compares ids with this café to choose the newcafe scene, so its id must match the one
 * in the list.
 */
export const fixtureNewCafe = parsePartnerCafe({ ...fixtureCafes[1], ratings: {}, menu: demoItems })!
