import type { Node as YogaNode } from 'yoga-layout'

export type Props = Record<string, any>

/** React's own record of a component. Events are addressed to it. */
export type Fiber = { type: any; return: Fiber | null; stateNode: any }

/** One state of a view, as React hands it over. A change of the view, or of any below it, makes a new one. */
export type ShadowNode = { tag: number; name: string; props: Props; fiber: Fiber; children: ShadowNode[] }

export type Point = { x: number; y: number }
export type Size = { width: number; height: number }
export type Box = Point & Size

export type View = {
  tag: number
  name: string
  node: ShadowNode
  /** React's props with the animated ones over them. Styles are props here. */
  props: Props
  animated: Props
  parent: View | null
  children: View[]
  /** Null for what is part of a text or of a drawing. */
  yoga: YogaNode | null
  /** Within the parent, before any transform. Null until it is laid out. */
  frame: Box | null
  scroll: Point
}

/** The view and all that it lies in, from the inside out. */
export const lineage = (view?: View | null): View[] => (view ? [view, ...lineage(view.parent)] : [])

export const textOf = (node: ShadowNode): string =>
  node.name === 'RCTRawText' ? node.props.text : node.children.map(textOf).join('')

export const isText = (view: View) => view.name === 'RCTText'
export const isTextInput = (view: View) => /TextInput/.test(view.name)
export const isScroller = (view: View) => view.name.endsWith('ScrollView')
export const isModal = (view: View) => view.name === 'ModalHostView'
export const isOverlay = (view: View) => view.name === 'RNSFullWindowOverlay'
/** It fills the screen, wherever it stands among the views. */
export const isWindow = (view: View) => isModal(view) || isOverlay(view)

/** The props as the component wrote them, before React Native has sorted out and converted them. */
export const writtenProps = ({ node }: View): Props => node.fiber?.stateNode.canonical?.currentProps ?? {}

/** It takes touches. */
export const isControl = (view: View) => 'onResponderRelease' in writtenProps(view) && view.name === 'RCTView'

/** The components that drew a view, for a message: "Button < SignInScreen". */
export function ownersOf({ node }: View): string {
  const names: string[] = []
  for (let fiber: Fiber | null = node.fiber; fiber; fiber = fiber.return) {
    const name = fiber.type?.displayName ?? fiber.type?.name ?? fiber.type?.render?.name
    if (name && !/^(View|Text|Animated|Pressable|Modal$)/.test(name)) names.push(name)
  }
  return [...new Set(names)].slice(0, 6).join(' < ')
}
