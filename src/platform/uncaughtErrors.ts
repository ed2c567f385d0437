export type UncaughtErrorHandler = (error: unknown, isFatal?: boolean) => void

/** Puts a handler of ours around the platform's own for errors that nobody caught. */
export const wrapUncaughtErrors = (wrap: (previous: UncaughtErrorHandler) => UncaughtErrorHandler) =>
  ErrorUtils.setGlobalHandler(wrap(ErrorUtils.getGlobalHandler()))
