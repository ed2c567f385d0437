/*
 * Translates style names and values into calls on a Yoga node. `restyle` looks up each prop by
 * name in `layoutStyles`: a setter that returns false marks the value as unreadable, while a prop
 * without an entry is passed over in silence. Two wrappers, `length` and `choice`, check the value
 * before the node is touched, so a refused one leaves the node as it was. The styles that exist
 * per edge are added by a loop once the table stands.
 */
import * as Yoga from 'yoga-layout'

/** Sets one style, and says whether its value is one that the layout understands. */
type Setter = (node: Yoga.Node, value: any) => boolean
type Set = (node: Yoga.Node, value: any) => void

const length =
  (set: Set): Setter =>
  (node, value) => {
    // Strings pass only as `auto` or a percentage: "50%" is set, "12px" is refused.
    const isLength = typeof value === 'number' || /^(auto|-?[\d.e-]+%)$/.test(value)
    if (isLength) set(node, value)
    return isLength
  }

/** The style's "flex-start" is the layout's `FlexStart`. */
const choice =
  (choices: object, set: Set): Setter =>
  (node, value) => {
    // Only the enum's names are lowercased, not the value: "space-between" becomes "spacebetween"
    // and finds `SpaceBetween`, but "Row" finds nothing.
    const wanted = String(value).replaceAll('-', '')
    const found = Object.entries(choices).find(([name]) => name.toLowerCase() === wanted)
    if (found) set(node, found[1])
    return Boolean(found)
  }

/**
 * `restyle` tells false from undefined here, so a name should be listed only if the layout is to
 * judge its value.
 */
export const layoutStyles: Record<string, Setter> = {
  width: length((node, value) => node.setWidth(value)),
  height: length((node, value) => node.setHeight(value)),
  minWidth: length((node, value) => node.setMinWidth(value)),
  minHeight: length((node, value) => node.setMinHeight(value)),
  maxWidth: length((node, value) => node.setMaxWidth(value)),
  maxHeight: length((node, value) => node.setMaxHeight(value)),
  aspectRatio: length((node, value) => node.setAspectRatio(value)),
  flex: length((node, value) => node.setFlex(value)),
  flexGrow: length((node, value) => node.setFlexGrow(value)),
  flexShrink: length((node, value) => node.setFlexShrink(value)),
  flexBasis: length((node, value) => node.setFlexBasis(value)),
  gap: length((node, value) => node.setGap(Yoga.Gutter.All, value)),
  rowGap: length((node, value) => node.setGap(Yoga.Gutter.Row, value)),
  columnGap: length((node, value) => node.setGap(Yoga.Gutter.Column, value)),
  flexDirection: choice(Yoga.FlexDirection, (node, value) => node.setFlexDirection(value)),
  flexWrap: choice(Yoga.Wrap, (node, value) => node.setFlexWrap(value)),
  justifyContent: choice(Yoga.Justify, (node, value) => node.setJustifyContent(value)),
  alignItems: choice(Yoga.Align, (node, value) => node.setAlignItems(value)),
  alignSelf: choice(Yoga.Align, (node, value) => node.setAlignSelf(value)),
  alignContent: choice(Yoga.Align, (node, value) => node.setAlignContent(value)),
  position: choice(Yoga.PositionType, (node, value) => node.setPositionType(value)),
  overflow: choice(Yoga.Overflow, (node, value) => node.setOverflow(value)),
  display: choice(Yoga.Display, (node, value) => node.setDisplay(value)),
  boxSizing: choice(Yoga.BoxSizing, (node, value) => node.setBoxSizing(value)),
  direction: choice(Yoga.Direction, (node, value) => node.setDirection(value)),
}

// Yoga stores each edge apart and lets the more specific one win, so `margin` and `marginLeft` may
// be set in either order.
for (const name of [
  'Left',
  'Top',
  'Right',
  'Bottom',
  'Start',
  'End',
  'Horizontal',
  'Vertical',
  'All',
] as const) {
  const edge = Yoga.Edge[name]
  // The edge `All` has no suffix, which yields `margin`, `padding` and `borderWidth`.
  const side = name === 'All' ? '' : name
  layoutStyles[`margin${side}`] = length((node, value) => node.setMargin(edge, value))
  layoutStyles[`padding${side}`] = length((node, value) => node.setPadding(edge, value))
  layoutStyles[`border${side}Width`] = length((node, value) => node.setBorder(edge, value))
  // These two get margins, paddings and borders, but no position: the table has no `horizontal` or
  // `vertical`.
  if (side === 'Horizontal' || side === 'Vertical') continue
  // `Left` becomes `left`, while the empty side of `All` falls through to `inset`.
  layoutStyles[side.toLowerCase() || 'inset'] = length((node, value) => node.setPosition(edge, value))
}
