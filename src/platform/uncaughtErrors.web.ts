import type { UncaughtErrorHandler } from './uncaughtErrors'

// The browser goes on after any error, and logs it by itself.
export function wrapUncaughtErrors(wrap: (previous: UncaughtErrorHandler) => UncaughtErrorHandler) {
  const handle = wrap(() => {})
  window.addEventListener('error', ({ error }) => error && handle(error, false))
  window.addEventListener('unhandledrejection', ({ reason }) => handle(reason, false))
}
