import { setImmediate as nextTurn, setTimeout as pause } from 'node:timers/promises'
import { isDeepStrictEqual } from 'node:util'
import { type Device, linkTo, tapOn } from './device'
import { type Aim, aim, touch } from './finger'
import type { Problems } from './problems'
import { FRAME_MS } from './scriptThread'
import { boxOf, centreOf, frameOf } from './views/geometry'
import { shownIn } from './views/hitTest'
import { isControl, isModal, isScroller, isText, isTextInput, lineage, textOf } from './views/view'
import { type Point, type View, writtenProps } from './views/view'

/** A text or a label: the whole of it, or a pattern. */
export type Name = string | RegExp

/** Less than the half minute after which a table reads its match anyway, which would hide a missed event. */
const PATIENCE_MS = 20_000

const nameOf = (view: View): string | undefined =>
  view.props.accessibilityLabel ?? (isText(view) ? textOf(view.node) : view.props.placeholder)

/** What a player sees of a played phone and does with it. Each step waits until it can be done. */
export class Phone {
  constructor(
    readonly device: Device,
    private readonly problems: Problems,
  ) {}

  /** The views of that name in the window in front, scrolled into sight or not. */
  find(name: Name): View[] {
    const fits = (text?: string) => (typeof name === 'string' ? text === name : text && name.test(text))
    return this.#shown().filter(view => fits(nameOf(view)) || (isText(view) && fits(textOf(view.node))))
  }

  sees = (name: Name) => this.until(`Never saw ${name}`, () => this.find(name).at(-1))

  seesNo = (name: Name) => this.until(`Still saw ${name}`, () => this.find(name).length === 0)

  async tap(name: Name) {
    const { point } = await this.#aimAt(name, view => lineage(view).find(isControl))
    await touch(this.device, point)
    await nextTurn()
  }

  /** Android's keyboards compose words: after a text that the application has rewritten, the word comes once more. */
  async type(name: Name, word: string) {
    const { view } = await this.#aimAt(name, view => (isTextInput(view) ? view : undefined))
    let before = ''
    for (let letters = 1; letters <= word.length; letters++) {
      const text = before + word.slice(0, letters)
      const eventCount = (view.props.mostRecentEventCount ?? 0) + 1
      this.device.tree.send(view, 'topChange', { text, eventCount }, { urgent: true })
      await nextTurn()
      if (this.device.system === 'android' && view.props.text !== text) before = view.props.text
    }
  }

  /** To the middle of another view, or by a distance. */
  async drag(name: Name, goal: Name | Point) {
    const { gestures } = this.device
    const { view, point } = await this.#aimAt(name, view => gestures.detectorOf(view) && view)
    const isDistance = typeof goal === 'object' && 'x' in goal
    const to = isDistance
      ? { x: point.x + goal.x, y: point.y + goal.y }
      : centreOf(boxOf(await this.sees(goal)))
    for (const _ of gestures.drag(gestures.detectorOf(view)!, point, to)) await this.#frames(3)
  }

  /** Every list that runs downwards. */
  async scrollToEnd() {
    for (const scroller of this.#shown().filter(isScroller)) {
      const y = frameOf(scroller.children.at(-1)!).height - frameOf(scroller).height
      if (y > 0) this.device.scroll(scroller, { ...scroller.scroll, y })
    }
    await this.#frames(3)
  }

  /** Follows a link to the application. */
  async open(path: string) {
    this.device.follow(linkTo(path))
    await this.#frames(1)
  }

  /** Android's back button; on iOS the swipe from the edge, which a screen may forbid and a window has not. */
  async back() {
    const { system, thread, tree, windows } = this.device
    if (system === 'android') {
      if (isModal(windows.front)) tree.send(windows.front, 'topRequestClose', {}, { urgent: true })
      else thread.emit('hardwareBackPress', {})
    } else {
      const route = this.#shown().findLast(
        ({ parent }) => parent?.name === 'RNSScreenStack' && parent.children.length > 1,
      )
      if (route && route.props.gestureEnabled !== false) tree.send(route, 'topDismissed', { dismissCount: 1 })
    }
    await this.#frames(1)
  }

  /** How iOS draws clock and battery: it asks the screen in front. */
  clock = () =>
    this.#shown().findLast(({ parent }) => parent?.name === 'RNSScreenStack')?.props.statusBarStyle

  async scan(text: string) {
    const camera = await this.until('No camera is open', () =>
      this.#shown().find(view => /Camera/.test(view.name) && writtenProps(view).onBarcodeScanned),
    )
    this.device.tree.send(camera, 'topBarcodeScanned', { type: 'qr', data: text })
  }

  /** Apple draws this button itself. */
  async continueWithApple() {
    const button = await this.until('Apple is not offered', () =>
      this.#shown().find(view => /AppleAuthentication/.test(view.name)),
    )
    this.device.tree.send(button, 'topButtonPress')
  }

  tapNotification(data: object) {
    const { thread, state } = this.device
    state.lastTap = tapOn(data)
    const { ExpoNotificationsEmitter } = thread.realm.expo.modules
    thread.run(() =>
      ExpoNotificationsEmitter.emit('onDidReceiveNotificationResponse', thread.own(state.lastTap)),
    )
    this.device.setAppState('active')
  }

  /** Waits until no view changes its place or size any more. */
  async rests() {
    let before: unknown
    await this.until('The screen never came to rest', () => {
      const frames = this.#shown().map(frameOf)
      const rests = isDeepStrictEqual(frames, before)
      before = frames
      return rests
    })
  }

  /** Waits for something to hold. Any problem of the phone ends the wait. */
  async until<Found>(
    failure: string | (() => string),
    look: () => Found | undefined | false,
  ): Promise<Found> {
    const end = performance.now() + PATIENCE_MS
    while (performance.now() < end) {
      this.problems.throwIfAny()
      const found = look()
      if (found) return found
      await this.#frames(2)
    }
    const shown = new Set(this.#shown().map(nameOf).filter(Boolean))
    throw new Error(`${typeof failure === 'string' ? failure : failure()}.\nShown: ${[...shown].join(' | ')}`)
  }

  #frames = (count: number) => pause(count * FRAME_MS)

  #shown = () => shownIn(this.device.windows.front)

  /** Waits until a finger can reach an enabled control of that name, and it has come to rest. */
  #aimAt(name: Name, controlOf: (view: View) => View | undefined) {
    let last: Aim | undefined
    return this.until(
      () => `Could not touch ${name}: ${last && 'obstacle' in last ? last.obstacle : 'it keeps moving'}`,
      () => {
        const [before, controls] = [last, this.find(name).flatMap(view => controlOf(view) ?? [])]
        last = aim(this.device, controls)
        return (
          'point' in last &&
          before &&
          'point' in before &&
          isDeepStrictEqual(last.point, before.point) &&
          last
        )
      },
    )
  }
}
