/*
 * Builds the two objects through which React creates, commits and measures views. React gets only
 * opaque handles: `nodeBehind` leads from a handle to its shadow node, and the node's tag leads on
 * to the live view in the tree. Nodes are assembled first and reach the tree together in
 * `completeRoot`, which lays them out before it returns. Both objects share the measuring methods,
 * which answer from the last layout.
 */
import type { Callback, ScriptThread } from '../scriptThread'
import { boxOf, frameOf } from './geometry'
import type { Fiber, Props, ShadowNode, View } from './view'
import type { ViewTree } from './viewTree'

type Command = (view: View, name: string, args: any[]) => void

/** React holds a node by an object that tells nothing of it. */
export const nodeBehind = new WeakMap<object, ShadowNode>()

const numbersOf = (view: View) => {
  const { x, y, width, height } = boxOf(view)
  return [x, y, width, height]
}

/** The native half of React's renderer, and of the views' methods that resemble the DOM's. */
export function createRenderer(thread: ScriptThread, tree: ViewTree, obey: Command) {
  function handleOf(node: ShadowNode) {
    const handle = new thread.realm.Object()
    nodeBehind.set(handle, node)
    return handle
  }

  // The old node must stay untouched, because the tree may still show it and detects a change by
  // comparing nodes by identity. Changed props go over the old ones: `{ a: 1, b: 2 }` with `{ b:
  // null }` gives `{ a: 1, b: null }`. The children's array is copied, or a later `appendChild`
  // would alter the old node too.
  function clone(handle: object, change: Props, { keepChildren }: { keepChildren: boolean }) {
    const node = nodeBehind.get(handle)!
    const children = keepChildren ? [...node.children] : []
    return handleOf({ ...node, props: { ...node.props, ...change }, children })
  }

  // Clones keep their tag, so even the handle of an outdated node finds the current view.
  const viewBehind = (handle: object) => tree.views.get(nodeBehind.get(handle)?.tag ?? 0)

  /** A view may be asked about when it has left the screen. */
  const ofView =
    (answer: (view: View, ...args: any[]) => unknown, otherwise?: unknown) =>
    (handle: object, ...args: unknown[]) => {
      // For a view that is gone, the methods that take callbacks call none of them.
      const view = viewBehind(handle)
      return view ? answer(view, ...args) : otherwise
    }

  const measuring = {
    getBoundingClientRect: ofView(numbersOf, [0, 0, 0, 0]),
    measureInWindow: ofView((view, done: Callback) => done(...numbersOf(view))),
    measure: ofView((view, done: Callback) => {
      // The first two numbers are the place within the parent, before transforms; size and the
      // last two are as seen on the screen.
      const { x, y, width, height } = boxOf(view)
      done(frameOf(view).x, frameOf(view).y, width, height, x, y)
    }),
    measureLayout: ofView((view, other: object, fail: Callback, done: Callback) => {
      const holder = viewBehind(other)
      if (!holder) return fail()
      // Adding the scroll gives the place within the holder's content: a view at 150 on the
      // screen, in a holder at 100 that is scrolled by 30, lies at 80.
      const [box, around] = [boxOf(view), boxOf(holder)]
      done(box.x - around.x + holder.scroll.x, box.y - around.y + holder.scroll.y, box.width, box.height)
    }),
    setNativeProps: ofView((view, props: Props) => tree.animate(view.tag, props)),
  }

  const uiManager = {
    ...measuring,
    createNode: (tag: number, name: string, _rootTag: number, props: Props, fiber: Fiber) =>
      handleOf({ tag, name, props: { ...props }, fiber, children: [] }),
    cloneNodeWithNewProps: (handle: object, props: Props) => clone(handle, props, { keepChildren: true }),
    cloneNodeWithNewChildren: (handle: object) => clone(handle, {}, { keepChildren: false }),
    cloneNodeWithNewChildrenAndProps: (handle: object, props: Props) =>
      clone(handle, props, { keepChildren: false }),
    // This changes the parent's node in place, so it suits only a node that is not yet committed.
    appendChild: (parent: object, child: object) =>
      nodeBehind.get(parent)!.children.push(nodeBehind.get(child)!),
    // A set holds the nodes themselves, not handles, so that `completeRoot` can pass it to the
    // tree as it is.
    createChildSet: () => [],
    appendChildToSet: (set: ShadowNode[], child: object) => set.push(nodeBehind.get(child)!),
    completeRoot: (_rootTag: number, set: ShadowNode[]) => tree.commit(set),
    // The handle is a new one at each call, so it can't be compared with the one React holds.
    findShadowNodeByTag_DEPRECATED: (tag: number) =>
      tree.views.has(tag) ? handleOf(tree.views.get(tag)!.node) : null,
    dispatchCommand: ofView((view, name: string, args: unknown[]) =>
      thread.soon(() => obey(view, name, args)),
    ),
    registerEventHandler: (dispatch: Callback) => (tree.dispatch = dispatch),
    unstable_DefaultEventPriority: 0,
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 2,
    unstable_IdleEventPriority: 3,
    // True gives 1, the discrete priority above, and false gives 0, the default one.
    unstable_getCurrentEventPriority: () => Number(tree.isUrgent),
    setIsJSResponder() {},
    sendAccessibilityEvent() {},
    configureNextLayoutAnimation() {},
  }

  let rootFiber: Fiber
  // The root's node is made without a fiber, so its fiber is the one that `linkRootNode` was
  // given.
  const fiberOf = (view: View | null) => (view === tree.root ? rootFiber : (view?.node.fiber ?? null))

  const dom = {
    ...measuring,
    linkRootNode(_rootTag: number, fiber: Fiber) {
      rootFiber = fiber
      return handleOf(tree.root.node)
    },
    isConnected: ofView(() => true, false),
    getParentNode: ofView(view => fiberOf(view.parent), null),
    getChildNodes: ofView(view => view.children.map(fiberOf), []),
  }

  return { uiManager, dom }
}
