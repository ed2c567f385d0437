/*
 * Holds the dishes in lists by category and combines those lists into one menu for each kind of
 * house. A menu is an object from category name to dishes, and the order of its keys is the order
 * on the page. The lists are shared between menus, not copied, so a new dish or price shows up in
 * each menu that names the list. Code that changed a dish in place would change it for the other
 * menus too.
 */
import type { DishName } from './art/dishes'

/** Something on a menu, at the price of an ordinary café: each house sets its own from it. */
export type Dish = {
  name: string
  arabicName?: string
  description?: string
  /** In millimes. */
  price: number
  /**
   * Names a drawing in `dishes`, and the compiler rejects a name that has none. Several dishes may
   * share one drawing, as the two teas do with 'mintTea'.
   */
  picture?: DishName
  /** Can be had for loyalty points. */
  redeemable?: boolean
  /** The stock; without it there is no limit. */
  made?: number
}

/**
 * The first three places matter: the `express` menu takes them by index, so an entry put in front
 * would change what that menu sells.
 */
const coffee: Dish[] = [
  { name: 'Express', arabicName: 'إكسبراس', price: 1600, picture: 'express', redeemable: true },
  { name: 'Capucin', arabicName: 'كابوسان', description: 'Express with a drop of milk.', price: 1700 },
  {
    name: 'Direct',
    arabicName: 'ديراكت',
    description: 'Half coffee, half hot milk, in a tall glass.',
    price: 2200,
  },
  {
    name: 'Kahwa arbi',
    arabicName: 'قهوة عربي',
    description:
      'Brewed in the zezwa over the embers, with a few drops of orange-blossom water and no hurry.',
    price: 2500,
    picture: 'express',
    redeemable: true,
  },
  { name: 'Cappuccino', arabicName: 'كابتشينو', price: 3800, picture: 'cappuccino' },
]

/**
 * The first entry is also the one tea on the `express` menu and has to stay in front. Prices are
 * whole millimes, a thousand to the dinar, so 2000 here is two dinars.
 */
const tea: Dish[] = [
  { name: 'Mint tea', arabicName: 'تاي بالنعناع', price: 2000, picture: 'mintTea', redeemable: true },
  {
    name: 'Tea with pine nuts',
    arabicName: 'تاي بالبندق',
    description: 'Red tea, mint, and a spoonful of pine nuts that you fish out at the end.',
    price: 5500,
    picture: 'mintTea',
  },
  { name: 'Tea with almonds', arabicName: 'تاي باللوز', price: 4500 },
  { name: 'Verbena', arabicName: 'ترنجية', price: 2200 },
]

/**
 * Just the strawberry juice has a limited stock here; the other two leave `made` out and never run
 * out.
 */
const juices: Dish[] = [
  {
    name: 'Citronnade',
    arabicName: 'سيتروناد',
    description: 'Whole lemons, ice and mint.',
    price: 3800,
    picture: 'lemonade',
    redeemable: true,
  },
  { name: 'Orange juice', arabicName: 'عصير برتقال', price: 4200, picture: 'orangeJuice' },
  { name: 'Strawberry juice', arabicName: 'عصير فراولو', price: 4800, picture: 'strawberryJuice', made: 9 },
]

/**
 * The water must stay first, because the `express` menu takes it by index.
 */
const softDrinks: Dish[] = [
  { name: 'Water, half a litre', arabicName: 'ماء', price: 1000 },
  { name: 'Gazouz', arabicName: 'قازوز', description: 'Lemon, apple or plain.', price: 2500 },
]

/**
 * A price covers the portion in the description, so 2400 buys the three pieces together and not
 * one.
 */
const sweets: Dish[] = [
  {
    name: 'Makroudh',
    arabicName: 'مقروض',
    description: 'Three pieces with dates.',
    price: 2400,
    picture: 'pastries',
    redeemable: true,
  },
  { name: 'Bambalouni', arabicName: 'بمبالوني', price: 1500, picture: 'bambalouni', made: 24 },
  { name: 'Kaak warka', arabicName: 'كعك ورقة', price: 3000 },
]

/**
 * The croissant has no Arabic name, so whoever reads these lists must cope with a missing one.
 */
const breakfast: Dish[] = [
  { name: 'Croissant', price: 1400, picture: 'croissant', made: 12 },
  {
    name: 'Breakfast of the house',
    arabicName: 'فطور الصباح',
    description:
      'Bread from the tabouna, olive oil, honey, white cheese, an egg, juice and the coffee you like.',
    price: 12500,
  },
  { name: 'Bsissa with dates', arabicName: 'بسيسة', price: 4000 },
]

/**
 * Both entries use the same drawing, so a change to it shows on both.
 */
const crepes: Dish[] = [
  { name: 'Chocolate crêpe', arabicName: 'كريب شكلاطة', price: 6500, picture: 'crepe' },
  { name: 'Crêpe with honey and almonds', price: 7000, picture: 'crepe' },
]

const iceCream: Dish[] = [
  {
    name: 'Three scoops',
    arabicName: 'قلاص',
    description: 'Ask what there is today.',
    price: 6000,
    picture: 'iceCream',
  },
  { name: 'Pistachio cup', price: 7500 },
]

/**
 * Stock and points are independent: the sandwich can be had for points without a limit, while the
 * fricassé is limited to 30 and cannot.
 */
const bites: Dish[] = [
  {
    name: 'Brik with egg',
    arabicName: 'بريك بالعظمة',
    description: 'Tuna, parsley, capers. Eat it with your hands and keep the yolk.',
    price: 4500,
    picture: 'brik',
  },
  {
    name: 'Tunisian sandwich',
    arabicName: 'كسكروت',
    description: 'Harissa, tuna, olives, potato. Say so if you want less harissa.',
    price: 5000,
    picture: 'sandwich',
    redeemable: true,
  },
  { name: 'Fricassé', arabicName: 'فريكاسي', price: 1800, made: 30 },
]

/**
 * Neither of these has a picture, which is allowed: `picture` is optional.
 */
const salads: Dish[] = [
  { name: 'Slata tounsia', arabicName: 'سلاطة تونسية', price: 6000 },
  { name: 'Slata mechouia', arabicName: 'سلاطة مشوية', price: 6500 },
]
const pasta: Dish[] = [
  { name: 'Spaghetti with seafood', arabicName: 'مقرونة بفواكه البحر', price: 24000 },
  { name: 'Nouasser', arabicName: 'نواصر', price: 16000 },
]
/**
 * `made` counts portions, so six sea bream can be sold, while the merguez has no limit.
 */
const grills: Dish[] = [
  { name: 'Sea bream from this morning', arabicName: 'ورقة مشوية', price: 28000, made: 6 },
  { name: 'Merguez', arabicName: 'مرقاز', price: 14000 },
]
/**
 * The flavour alone is the name, since the category heading already says what it is.
 */
const chicha: Dish[] = [
  { name: 'Apple', arabicName: 'تفاح', price: 8000, picture: 'chicha' },
  { name: 'Mint', arabicName: 'نعناع', price: 8000 },
]

/** Menus by the kind of house. The guest sees the categories in this order. */
export const menus = {
  neighbourhood: { Coffee: coffee, Tea: tea, 'Soft drinks': softDrinks, Chicha: chicha },
  terrace: { Tea: tea, Coffee: coffee, 'Fresh juices': juices, Sweets: sweets },
  counter: { Coffee: coffee, 'Fresh juices': juices, Breakfast: breakfast, Crêpes: crepes, Sweets: sweets },
  pastry: { Sweets: sweets, Breakfast: breakfast, 'Ice cream': iceCream, Coffee: coffee, Tea: tea },
  kitchen: {
    Coffee: coffee,
    Tea: tea,
    'Fresh juices': juices,
    'Soft drinks': softDrinks,
    Breakfast: breakfast,
    'Small bites': bites,
    Salads: salads,
    Pasta: pasta,
    'From the grill': grills,
    Crêpes: crepes,
    Sweets: sweets,
    'Ice cream': iceCream,
    Chicha: chicha,
  },
  express: { '': [coffee[0], coffee[1], coffee[2], tea[0], softDrinks[0]] },
} satisfies Record<string, Record<string, Dish[]>>
/**
 * The union of the menu names above. It stays exact because `satisfies` checks the lists without
 * widening their type; annotated as a `Record<string, …>` instead, the object would let any string
 * pass as a menu name. Category names must not be whole numbers, because JavaScript puts such keys
 * first whatever the written order.
 */
export type MenuName = keyof typeof menus
