import type { ScriptThread } from '../scriptThread'
import { shownIn } from './hitTest'
import { isModal, isOverlay, isScroller, isWindow, lineage, ownersOf, type View, writtenProps } from './view'
import type { ViewTree } from './viewTree'

const FADE_MS = 250

/** iOS presents a route that is a sheet as it does a `Modal`. */
const isSheetRoute = (view: View) => view.name === 'RNSModalScreen'

const takesTouches = ({ children }: View) => children.some(({ props }) => props.pointerEvents !== 'none')

/** iOS does not scroll while a view around the scroller, in the same window, is the touch responder. */
const responderAroundScroller = (window: View) =>
  shownIn(window).find(
    view =>
      view !== window &&
      view.name === 'RCTView' &&
      writtenProps(view).onStartShouldSetResponder &&
      shownIn(view).some(isScroller),
  )

/**
 * The windows over the application. Android stacks them as they open. On iOS a `Modal` is presented by the window
 * that it lies in, or by the application's own, and a presenter that is busy refuses: that `Modal` never shows.
 * Overlays need no presenter, and lie over all that is presented.
 */
export class Windows {
  /** From back to front. */
  #shown: View[] = []
  readonly #asked = new Set<View>()

  constructor(
    private readonly thread: ScriptThread,
    private readonly tree: ViewTree,
    private readonly isIos: boolean,
  ) {
    tree.on('laidOut', () => this.#follow())
  }

  /** The only one that a finger reaches. */
  get front(): View {
    return this.#shown.filter(isOverlay).findLast(takesTouches) ?? this.#lastPresented
  }

  get #lastPresented(): View {
    return this.#shown.findLast(window => !isOverlay(window)) ?? this.tree.root
  }

  #follow() {
    const wanted = [...this.tree.views.values()].filter(
      view => (isWindow(view) || isSheetRoute(view)) && view.props.visible !== false,
    )
    for (const window of this.#asked) if (!wanted.includes(window)) this.#close(window)
    for (const window of wanted) if (!this.#asked.has(window)) this.#open(window)
  }

  #open(window: View) {
    this.#asked.add(window)
    if (isModal(window)) {
      const presenter = lineage(window.parent).find(view => this.#asked.has(view)) ?? this.tree.root
      if (this.isIos && presenter !== this.#lastPresented) {
        return this.tree.report(
          window,
          `iOS presents ${ownersOf(this.#lastPresented)}, and refuses the Modal`,
        )
      }
      this.tree.sendSoon(window, 'topShow')
    }
    const responder = this.isIos && isWindow(window) && responderAroundScroller(window)
    if (responder) this.tree.report(responder, 'iOS does not scroll inside a touch responder')
    this.#shown.push(window)
  }

  #close(window: View) {
    this.#asked.delete(window)
    this.#shown = this.#shown.filter(other => other !== window)
    if (this.isIos && isModal(window)) this.thread.after(FADE_MS, () => this.tree.send(window, 'topDismiss'))
  }
}
