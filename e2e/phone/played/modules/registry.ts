import type { ScriptThread } from '../scriptThread'

export type Modules = Record<string, object>

/** Libraries look for these, and do without them. */
const mayBeAbsent = new Set(
  `NativeUnimoduleProxy NativeModulesProxy ExpoUpdates EXDevLauncher ExpoGo ExponentKernel ExpoAppleAuthentication
  ExpoRouterNativeLinkPreview ExpoRouterToolbarModule ExpoHead ExpoObserve RNEdgeToEdge FrameRateLogger
  PlatformLocalStorage RNC_AsyncSQLiteDBStorage`.split(/\s+/),
)

const ADVICE = 'Add it in e2e/phone/played/.'

/** Methods that take any call and answer nothing, or what `answer` gives. */
export const silent = (names: string, answer = (): unknown => undefined) =>
  Object.fromEntries(names.split(' ').map(name => [name, answer]))

/**
 * Calling a method that the module has not is a problem, even where the application would catch the error.
 * A method that a library only tests for is given as `undefined`.
 */
export function played<Module extends object>(thread: ScriptThread, name: string, module: Module): Module {
  return new Proxy(module, {
    get(_, member) {
      const isMethod = typeof member === 'string' && /^[a-z]/.test(member) && member !== 'then'
      if (member in module || !isMethod) return Reflect.get(module, member)
      return () => thread.report(`The played phone has no method ${name}.${member}. ${ADVICE}`)
    },
  })
}

/** Where a script looks modules up by name. */
export function registry(thread: ScriptThread, modules: Modules) {
  const known = Object.entries(modules).map(([name, module]) => [name, played(thread, name, module)])
  return new Proxy(Object.fromEntries(known), {
    get(all, name: string) {
      if (name in all || mayBeAbsent.has(name)) return all[name]
      thread.report(`The played phone has no native module ${name}. ${ADVICE}`)
    },
  })
}
