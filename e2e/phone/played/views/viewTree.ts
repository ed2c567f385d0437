/*
 * Keeps the live views in step with the shadow nodes that React commits, and lays them out with
 * Yoga. A commit updates or mounts views from the root down, then `layOut` computes the frames and
 * emits what was mounted or moved. Animated props bypass React and are kept apart, so that they
 * survive later commits. Events go the other way, through `send`, to the dispatcher that React
 * registered.
 */
import { EventEmitter } from 'node:events'
import { isDeepStrictEqual } from 'node:util'
import type { Callback, ScriptThread } from '../scriptThread'
import { createLayoutNode, laysOutChildren, restyle } from './layout'
import type { TextSize } from './measureText'
import { isWindow, ownersOf, type Props, type ShadowNode, type Size, type View } from './view'
import { droppedStyle, faultsOf } from './viewChecks'

export const ROOT_TAG = 1

type Events = { mounted: [View]; moved: [View]; removed: [View]; laidOut: [] }

/** The views that React has committed, laid out on a screen. */
export class ViewTree extends EventEmitter<Events> {
  readonly views = new Map<number, View>()
  readonly root: View
  /** React's side of events. */
  dispatch: Callback = () => {}
  /** A touch or a key is being delivered, which React renders at once. */
  isUrgent = false
  /**
   * The frame last sent to `onLayout`, compared by identity. This works because `layOut` replaces
   * a frame object only when its numbers change.
   */
  readonly #toldFrames = new WeakMap<View, unknown>()

  constructor(
    private readonly thread: ScriptThread,
    public screen: Size,
    readonly textSize: TextSize,
  ) {
    super()
    this.root = this.#mount({ tag: ROOT_TAG, name: 'Root', props: {}, fiber: null!, children: [] }, null)
  }

  commit(children: ShadowNode[]) {
    this.#update(this.root, { ...this.root.node, children })
    this.layOut()
  }

  resize(screen: Size) {
    this.screen = screen
    // Only windows take their size straight from the screen. The others follow from the new
    // layout.
    for (const view of this.views.values()) if (isWindow(view)) this.#restyle(view)
    this.layOut()
  }

  /** Sets props past React, as an animation does. */
  animate(tag: number, props: Props) {
    const view = this.views.get(tag)
    if (!view) return
    Object.assign(view.animated, props)
    this.#restyle(view)
    // A change that leaves the layout clean, such as one of opacity, needs no new layout. The
    // second check spares the work when several animations in a row have queued it and the first
    // has already run.
    if (this.root.yoga!.isDirty()) this.thread.soon(() => this.root.yoga!.isDirty() && this.layOut())
  }

  send(view: View, type: string, event: object = {}, { urgent = false } = {}) {
    // Events queued by `sendSoon` may arrive after their view has been removed, so this is checked
    // on delivery.
    if (!this.views.has(view.tag)) return
    const payload = this.thread.own({ target: view.tag, timestamp: performance.now(), ...event })
    // The flag must be up during the dispatch, as React asks for the event's priority while it
    // handles it.
    this.isUrgent = urgent
    this.thread.run(() => this.dispatch(view.node.fiber, type, payload))
    this.isUrgent = false
  }

  sendSoon = (view: View, type: string, event?: object) =>
    this.thread.soon(() => this.send(view, type, event))

  report = (view: View, problem: string) => this.thread.report(`${problem} in ${ownersOf(view)}`)

  layOut() {
    this.root.yoga!.calculateLayout(this.screen.width, this.screen.height)
    for (const view of this.views.values()) {
      if (!view.yoga) continue
      const { left, top, width, height } = view.yoga.getComputedLayout()
      const [before, frame] = [
        view.frame,
        { x: left || 0, y: top || 0, width: width || 0, height: height || 0 },
      ]
      // A view is announced as mounted with its first frame, not when it is created, so listeners
      // can rely on the frame.
      if (!isDeepStrictEqual(before, frame)) {
        view.frame = frame
        this.emit(before ? 'moved' : 'mounted', view)
      }
      // This also catches a view that gains `onLayout` later without having moved.
      if (view.props.onLayout && this.#toldFrames.get(view) !== view.frame) {
        this.#toldFrames.set(view, view.frame)
        this.sendSoon(view, 'topLayout', { layout: frame })
      }
    }
    this.emit('laidOut')
  }

  #mount(node: ShadowNode, parent: View | null): View {
    const { tag, name, props } = node
    // `contentOffset` only sets where the scroll starts; an update does not apply it again.
    const scroll = { x: 0, y: 0, ...props.contentOffset }
    const view: View = {
      tag,
      name,
      node,
      props,
      animated: {},
      parent,
      children: [],
      yoga: null,
      frame: null,
      scroll,
    }
    // Whatever lies in a text or a drawing gets no layout node, and neither does anything deeper,
    // since a parent without one lays out no children.
    if (!parent || (laysOutChildren(parent) && name !== 'RCTRawText'))
      view.yoga = createLayoutNode(view, this.textSize)
    this.views.set(tag, view)
    this.#update(view, node)
    return view
  }

  #update(view: View, node: ShadowNode) {
    view.node = node
    this.#restyle(view)
    for (const fault of faultsOf(view)) this.report(view, fault)

    const before = view.children
    view.children = node.children.map(child => {
      const known = this.views.get(child.tag)
      // An unchanged node means that nothing below it changed either, so the whole branch is
      // skipped.
      if (known && known.node !== child) this.#update(known, child)
      return known ?? this.#mount(child, view)
    })
    if (before.length === view.children.length && before.every((child, at) => child === view.children[at]))
      return
    // All are detached and then appended in the new order. This must come before `#remove`, which
    // frees the nodes of the views that left. Views without a layout node are skipped, so
    // positions in `children` and in Yoga may differ.
    for (const { yoga } of before) if (yoga) view.yoga!.removeChild(yoga)
    for (const { yoga } of view.children) if (yoga) view.yoga!.insertChild(yoga, view.yoga!.getChildCount())
    for (const child of before) if (!view.children.includes(child)) this.#remove(child)
  }

  #restyle(view: View) {
    // Animated props go last, so a commit does not undo them.
    view.props = { ...view.node.props, ...view.animated }
    if (!view.yoga) return
    for (const name of restyle(view, this.screen)) this.report(view, droppedStyle(name, view.props[name]))
  }

  #remove(view: View) {
    // Children go first, so `removed` is emitted from the inside out.
    for (const child of view.children) this.#remove(child)
    this.views.delete(view.tag)
    view.yoga?.free()
    this.emit('removed', view)
  }
}
