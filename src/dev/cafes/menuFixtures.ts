/*
 * Turns a compact board of dishes into full menu items and wraps them as the menus of two tables.
 * The board is flattened once at load into demoItems, which the café pages, both table menus and
 * the cart draw on. Other fixtures find dishes by name through demoItem, so renaming a dish here
 * means changing those lookups too.
 */
import { parseGuestMenu } from '@/cafes/guestMenu'
import type { MenuItem } from '@/cafes/menuItem'
import { fixtureId } from './fixtureBasics'
import { DEMO_CAFE_LOGO, inks, picture } from './placeholderPictures'

/**
 * Far above the item numbers, which start at 1 here and at 1000 in the long menu, so the ids stay
 * distinct.
 */
export const FIXTURE_QR_TOKEN = fixtureId(9000)

/**
 * The optional last part overrides the defaults that demoItems fills in.
 */
type Dish = [name: string, arabicName: string, priceMillimes: number, more?: Partial<MenuItem>]

/**
 * Returns an object rather than a URL, so it can stand alone as the last part of a dish or be
 * spread among other fields.
 */
const tinted = (tint: string) => ({ imageUrl: picture(tint, inks.brown) })

/**
 * Each key becomes the category of its dishes, and the order of the keys is the order of the
 * items.
 */
const board: Record<string, Dish[]> = {
  قهوة: [
    ['Express', 'إكسبراس', 1200, { ...tinted(inks.brown), fidelityPointsCost: 10 }],
    ['Direct', 'دريكت', 1400],
    ['Capucin', 'كابوسان', 1500, tinted(inks.ochre)],
    ['Café crème', 'كريم', 1800],
    ['Qahwa Arbi', 'قهوة عربي', 1200],
  ],
  تاي: [
    ['Thé à la menthe', 'تاي بالنعناع', 1000, tinted(inks.olive)],
    [
      'Thé aux pignons',
      'تاي بالبندق',
      4500,
      {
        ...tinted(inks.brick),
        description: 'Red tea, brewed slowly with mint, under a spoonful of warm pine nuts.',
      },
    ],
  ],
  عصير: [
    ['Citronnade', 'سيترونادة', 2000, tinted(inks.yellow)],
    ["Jus d'orange", 'عصير بردقان', 3000, tinted(inks.ochre)],
    ['Jus de fraise', 'عصير فراولو', 3500, { stockQuantity: 2 }],
  ],
  حلويات: [
    ['Bambalouni', 'بمبالوني', 1500, { ...tinted(inks.yellow), stockQuantity: 12 }],
    ['Makroudh', 'مقروض', 1000],
  ],
  'مشروبات باردة': [
    ['Eau minérale', 'ماء معدني', 800],
    ['Boga', 'بوقا', 1500],
    ['Soda', 'قازوزة', 1800],
  ],
}

/**
 * The index runs across the whole board, giving ids 1 to 15, so a dish inserted early shifts the
 * ids after it. Spreading more last lets it win: Express costs 10 points instead of the default 0.
 */
export const demoItems: MenuItem[] = Object.entries(board)
  .flatMap(([category, dishes]) => dishes.map(dish => ({ category, dish })))
  .map(({ category, dish: [name, arabicName, priceMillimes, more] }, index) => ({
    id: fixtureId(index + 1),
    name,
    arabicName,
    category,
    priceMillimes,
    description: '',
    imageUrl: null,
    stockQuantity: null,
    fidelityPoints: 1,
    fidelityPointsCost: 0,
    ...more,
  }))

/**
 * The name must match exactly, accents included. The assertion hides a miss from the compiler, and
 * callers would then read fields of undefined.
 */
export const demoItem = (name: string) => demoItems.find(item => item.name === name)!

/**
 * Shared by the first café of the directory and by menuAtTable, so both describe the same place.
 */
export const ennakhla = {
  id: 'cafe-ennakhla',
  name: 'Café Ennakhla',
  arabicName: 'قهوة النخلة',
  logoUrl: DEMO_CAFE_LOGO,
  tagline: 'Shade under the palm tree since 1974.',
}

/** The menu of a table at Café Ennakhla, or at a café that differs from it as given. */
export const menuAtTable = (label: string, menu: MenuItem[], differences: object = {}) =>
  parseGuestMenu({
    cafe: { ...ennakhla, introHeadline: 'Marhbe bik', ...differences },
    table: { id: `table-${label}`, label, qrToken: FIXTURE_QR_TOKEN },
    menu,
  })!

export const fixtureMenu = menuAtTable('4', demoItems)

/**
 * The same dishes with loyalty turned off. Fields not named here, such as the logo and tagline,
 * are still handed over from ennakhla.
 */
export const fixturePlainMenu = menuAtTable('7', demoItems, {
  id: 'cafe-terrasse',
  name: 'Terrasse Bleue',
  loyaltyEnabled: false,
})

/**
 * Maps item ids to quantities. The ids come from demoItems, so this cart fits menus made from
 * those and not the long one, whose ids start at 1000.
 */
export const fixtureCart = {
  cart: new Map([
    [demoItem('Express').id, 2],
    [demoItem('Citronnade').id, 1],
  ]),
  redeem: [],
}
