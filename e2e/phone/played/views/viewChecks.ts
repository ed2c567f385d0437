import { readFileSync } from 'node:fs'
import { isInstalledFont } from './fonts'
import { type Props, type View, writtenProps } from './view'

const roleSource = readFileSync(
  'node_modules/react-native/ReactAndroid/src/main/java/com/facebook/react/uimanager/ReactAccessibilityDelegate.kt',
  'utf8',
)
const rolesIn = (list: string): string[] =>
  new RegExp(`enum class ${list} \\{([^;]*);`).exec(roleSource)![1].toLowerCase().match(/\w+/g)!

/** Android ends the application at an `accessibilityRole` that it does not know. */
const knownRoles = { accessibilityRole: rolesIn('AccessibilityRole'), role: rolesIn('Role') }

/** What a browser takes and a phone refuses, or drops without a word. */
export function* faultsOf(view: View) {
  if (view.name === 'RCTRawText') {
    if (!/^RCT(Virtual)?Text$|TextInput/.test(view.parent!.name))
      yield `Text outside <Text>: "${view.props.text}"`
    return
  }
  for (const [prop, known] of Object.entries(knownRoles)) {
    const role = view.props[prop]
    if (role && !known.includes(role.toLowerCase())) yield `Invalid ${prop} "${role}"`
  }
  // The shapes of a drawing get their styles as props.
  if (!view.yoga) return
  for (const [name, value] of Object.entries(flatten(writtenProps(view).style))) {
    if (value !== null && value !== undefined && !isTaken(view, name, value)) yield droppedStyle(name, value)
  }
}

export const droppedStyle = (name: string, value: unknown) =>
  `Dropped style ${name}: ${JSON.stringify(value)}`

const flatten = (style: unknown): Props =>
  Array.isArray(style) ? Object.assign({}, ...style.map(flatten)) : style || {}

/** Asks the component's own list of styles, and the converter that it names for this one. */
function isTaken({ node }: View, name: string, value: unknown): boolean {
  const { validAttributes } = node.fiber.stateNode.canonical.viewConfig
  const attribute = validAttributes.style?.[name] ?? validAttributes[name]
  if (!attribute) return false
  if (name === 'fontFamily') return isInstalledFont(String(value))
  const converted = attribute.process ? attribute.process(value) : value
  if (converted === null || converted === undefined) return false
  // A shadow or a filter that can't be read comes back as an empty list.
  if (isEmpty(converted)) return isEmpty(value) || value === 'none'
  return isSound(converted)
}

const isEmpty = (value: unknown) => value === '' || (Array.isArray(value) && value.length === 0)

function isSound(value: unknown): boolean {
  if (value && typeof value === 'object') return Object.values(value).every(isSound)
  return value === undefined || !/NaN|Infinity|undefined/.test(String(value))
}
