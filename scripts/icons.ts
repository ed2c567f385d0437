/**
 * Writes the drawings of the application's icons, and of no others, to `src/ui/controls/iconGlyphs.ts`.
 * A new icon is a line in the table below, then `npx tsx scripts/icons.ts`.
 */
import { writeFileSync } from 'node:fs'

/**
 * The keys become the keys of iconGlyphs, and the values are names that the icon package exports.
 * The satisfies clause lets the type check refuse a name that the package does not have, while the
 * keys keep their exact names.
 */
const glyphs = {
  alert: 'Alert02Icon',
  alertCircle: 'AlertCircleIcon',
  apple: 'AppleIcon',
  arrowDown: 'ArrowDown01Icon',
  arrowLeft: 'ArrowLeft01Icon',
  arrowRight: 'ArrowRight01Icon',
  arrowUp: 'ArrowUp01Icon',
  bag: 'ShoppingBag01Icon',
  bell: 'Notification02Icon',
  bot: 'BotIcon',
  calendar: 'Calendar03Icon',
  camera: 'Camera01Icon',
  cards: 'Cards02Icon',
  chat: 'BubbleChatIcon',
  check: 'Tick02Icon',
  checkCircle: 'CheckmarkCircle02Icon',
  circle: 'CircleIcon',
  clock: 'Clock01Icon',
  close: 'Cancel01Icon',
  coffee: 'Coffee02Icon',
  coins: 'Coins01Icon',
  copy: 'Copy01Icon',
  crown: 'CrownIcon',
  dice: 'DiceIcon',
  door: 'Door01Icon',
  edit: 'PencilEdit02Icon',
  eye: 'ViewIcon',
  eyeOff: 'ViewOffIcon',
  filter: 'FilterHorizontalIcon',
  fire: 'FireIcon',
  gift: 'GiftIcon',
  flashlight: 'FlashlightIcon',
  google: 'GoogleIcon',
  grid: 'GridViewIcon',
  help: 'HelpCircleIcon',
  home: 'Home03Icon',
  idea: 'Idea01Icon',
  info: 'InformationCircleIcon',
  key: 'Key01Icon',
  link: 'LinkSquare02Icon',
  loader: 'Loading03Icon',
  lock: 'CircleLock02Icon',
  logout: 'Logout03Icon',
  loyalty: 'LoyaltyCardIcon',
  mail: 'Mail01Icon',
  mapPin: 'Location01Icon',
  medal: 'Medal01Icon',
  menu: 'Menu01Icon',
  minus: 'MinusSignIcon',
  moon: 'Moon02Icon',
  more: 'MoreHorizontalIcon',
  navigation: 'Navigation03Icon',
  offline: 'WifiDisconnected01Icon',
  palette: 'PaintBoardIcon',
  phone: 'SmartPhone01Icon',
  play: 'PlayIcon',
  plus: 'PlusSignIcon',
  qr: 'QrCodeScanIcon',
  receipt: 'Invoice01Icon',
  refresh: 'Refresh01Icon',
  reload: 'ReloadIcon',
  rotate: 'Rotate01Icon',
  search: 'Search01Icon',
  send: 'SentIcon',
  settings: 'Settings01Icon',
  share: 'Share08Icon',
  shield: 'Shield01Icon',
  smile: 'SmileIcon',
  star: 'StarIcon',
  sun: 'Sun03Icon',
  swap: 'Exchange01Icon',
  table: 'Table01Icon',
  text: 'TextFontIcon',
  thumbsUp: 'ThumbsUpIcon',
  timer: 'Timer02Icon',
  trash: 'Delete02Icon',
  trophy: 'ChampionIcon',
  user: 'UserCircleIcon',
  userAdd: 'UserAdd01Icon',
  users: 'UserMultipleIcon',
  volume: 'VolumeHighIcon',
  volumeOff: 'VolumeMute02Icon',
  wifi: 'Wifi01Icon',
  zap: 'FlashIcon',
  airConditioning: 'SnowflakeIcon',
  breakfast: 'CroissantIcon',
  call: 'CallIcon',
  cardPayment: 'CreditCardIcon',
  football: 'FootballIcon',
  laptop: 'LaptopIcon',
  noSmoking: 'CigaretteOffIcon',
  parking: 'ParkingAreaCircleIcon',
  terrace: 'UmbrellaIcon',
} satisfies Record<string, keyof typeof import('@hugeicons/core-free-icons')>

/**
 * One drawn element as a pair, such as a circle with its cx, cy and r. An icon is a list of these.
 */
type Shape = readonly [element: string, attributes: Readonly<Record<string, string | number>>]
/**
 * The cast lets a drawing be looked up by its name from the table and read as a plain list of
 * shapes.
 */
const drawings = (await import('@hugeicons/core-free-icons')) as unknown as Record<string, readonly Shape[]>

/** Every shape becomes a stretch of one path, so that an icon is a single element on the screen. */
function outline([element, shape]: Shape): string {
  // A path is already in the wanted form, so only its long decimals are cut.
  if (element === 'path') return shorten(String(shape.d))
  // Ends the run at an element that cannot be converted, so that no icon is written with a part
  // missing.
  if (element !== 'circle' && element !== 'ellipse') throw new Error(`No outline for <${element}>`)
  const [cx, cy] = [Number(shape.cx), Number(shape.cy)]
  // An ellipse brings rx and ry. A circle has only r, which then serves as both.
  const [rx, ry] = [Number(shape.rx ?? shape.r), Number(shape.ry ?? shape.r)]
  // An arc that ends where it starts draws nothing in SVG, so a full round takes two halves, each
  // to the opposite end of the width.
  const half = (x: number) => `A${rx} ${ry} 0 0 1 ${shorten(String(x))} ${cy}`
  // Starts at the left end, goes to the right one and back. A circle at 12, 12 with radius 10
  // becomes M2 12A10 10 0 0 1 22 12A10 10 0 0 1 2 12Z.
  return `M${shorten(String(cx - rx))} ${cy}${half(cx + rx)}${half(cx - rx)}Z`
}

/** A hundredth of a unit is finer than any screen shows. */
const shorten = (path: string) =>
  path.replace(/\d+\.\d{3,}/g, number => String(Number(Number(number).toFixed(2))))

/**
 * This has to stand below shorten, a const that outline needs as soon as it is called.
 */
const lines = Object.entries(glyphs).map(([name, drawing]) => {
  // The shapes are joined with nothing between them. That relies on each one beginning with an
  // absolute M, since a lowercase m would count from the end of the shape before.
  return `  ${name}: '${drawings[drawing].map(outline).join('')}',`
})

// Replaces the whole file, so changes made there by hand are lost at the next run. The lines are
// complete by now, so an error in outline leaves the old file as it was.
writeFileSync(
  new URL('../src/ui/controls/iconGlyphs.ts', import.meta.url),
  `// Written by scripts/icons.ts from Hugeicons Free (MIT, see assets/licences/hugeicons.txt).

/** Outlines on a square of 24 units. */
export const iconGlyphs = {
${lines.join('\n')}
} as const
`,
)
