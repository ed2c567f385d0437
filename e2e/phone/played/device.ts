import type { System } from '../../../scripts/phoneBuild'
import type { Bundle } from './bundle'
import { type Bars, createDisplay, type Display } from './display'
import { type Browser, createBrowser } from './modules/browser'
import { createDisk, type Disk } from './modules/disk'
import { createExpo } from './modules/expoModules'
import { createGestures, type Gestures } from './modules/gestures'
import { createNetwork } from './modules/network'
import { createReactNativeModules } from './modules/reactNativeModules'
import { registry } from './modules/registry'
import { type Report, ScriptThread } from './scriptThread'
import { type Animations, installAnimations } from './uiThread/animations'
import { startUiThread, type UiThread } from './uiThread/uiThread'
import { frameOf } from './views/geometry'
import { createRenderer } from './views/renderer'
import type { Point, Size, View } from './views/view'
import { ROOT_TAG, ViewTree } from './views/viewTree'
import { Windows } from './views/windows'

export type DeviceOptions = {
  /** The path of the link that starts the application. */
  path?: string
  /** The link only comes while the application starts: Android had ended it, and starts it with its first intent. */
  linkIsLate?: boolean
  /** The data of the notification whose tap starts the application. */
  notification?: object
  disk?: Disk
  screen?: Size
  bars?: Bars
  /** The size of texts in the system's settings. */
  textScale?: number
  inExpoGo?: boolean
  /** Many Android phones lack Google's services. */
  hasGoogle?: boolean
}

/**
 * A phone for an exported bundle. All that is script is the real thing: React, its renderer, the router, the
 * libraries. What a phone has in Kotlin, Swift or C++ is played by this folder.
 */
export class Device {
  readonly system: System
  readonly disk: Disk
  readonly inExpoGo: boolean
  readonly hasGoogle: boolean
  readonly state = {
    app: 'active',
    lastTap: null as object | null,
    lastLink: null as string | null,
    /** The player closes the system's question for the camera with "Back". */
    closesQuestion: false,
  }
  /** Who has asked for the screen to stay on. */
  readonly awakeFor = new Set<string>()
  /** What the application had the screen reader say. */
  readonly announced: string[] = []
  readonly thread: ScriptThread
  readonly ui: UiThread
  readonly tree: ViewTree
  readonly windows: Windows
  readonly display: Display
  readonly animations: Animations
  readonly gestures: Gestures
  readonly browser: Browser
  readonly renderer: ReturnType<typeof createRenderer>
  readonly network: ReturnType<typeof createNetwork>

  constructor(bundle: Bundle, report: Report, options: DeviceOptions) {
    const { screen = { width: 390, height: 844 }, bars = { top: 32, bottom: 24 }, textScale = 1 } = options
    this.system = bundle.system
    if (options.path) this.state.lastLink = linkTo(options.path)
    if (options.notification) this.state.lastTap = tapOn(options.notification)
    this.disk = options.disk ?? createDisk()
    this.inExpoGo = options.inExpoGo ?? false
    this.hasGoogle = options.hasGoogle ?? true

    const thread = (this.thread = new ScriptThread(report))
    const tree = (this.tree = new ViewTree(thread, screen, { system: bundle.system, scale: textScale }))
    this.ui = startUiThread(thread)
    this.windows = new Windows(thread, tree, this.system === 'ios')
    this.display = createDisplay(thread, tree, bars)
    this.animations = installAnimations(thread, this.ui, tree)
    this.gestures = createGestures(tree, this.animations)
    this.browser = createBrowser(this)
    this.network = createNetwork(thread, bundle.origin)
    this.renderer = createRenderer(thread, tree, (view, command, [x, y]) => {
      if (command === 'scrollTo') this.scroll(view, { x, y })
    })
    tree.on('mounted', view => {
      if (/^RNS(Modal)?Screen$/.test(view.name)) tree.sendSoon(view, 'topAppear')
    })
    this.#launch(bundle, options.linkIsLate ? null : this.state.lastLink)
  }

  setAppState(state: 'active' | 'background') {
    this.state.app = state
    this.thread.emit('appStateDidChange', { app_state: state })
  }

  /** A link that reaches the running application. */
  follow(link: string) {
    this.state.lastLink = link
    this.thread.emit('url', { url: link })
  }

  scroll(scroller: View, to: Point) {
    scroller.scroll = to
    const event = {
      contentOffset: to,
      contentSize: frameOf(scroller.children.at(-1)!),
      layoutMeasurement: frameOf(scroller),
    }
    this.animations.send(scroller, 'onScroll', event)
    this.tree.send(scroller, 'topScroll', event)
  }

  #launch({ script }: Bundle, firstLink: string | null) {
    const { thread } = this
    Object.assign(thread.realm, {
      RN$Bridgeless: true,
      RN$registerCallableModule() {},
      __nativeComponentRegistry__hasComponent: () => true,
      nativeFabricUIManager: this.renderer.uiManager,
      nativeModuleProxy: registry(thread, createReactNativeModules(this, firstLink)),
      expo: createExpo(this),
    })
    thread.load(script)
    const launch = thread.own({ rootTag: ROOT_TAG, initialProps: {}, fabric: true })
    thread.run(() => thread.realm.RN$AppRegistry.runApplication('main', launch))
  }
}

export const linkTo = (path: string) => `tarvelo:/${path}`

/** What the system tells of a tap on a notification. */
export const tapOn = (data: object) => ({
  actionIdentifier: 'expo.modules.notifications.actions.DEFAULT',
  notification: { request: { identifier: crypto.randomUUID(), content: { data } } },
})
