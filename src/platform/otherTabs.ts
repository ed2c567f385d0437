/** Tells which record of the plain store another tab has changed. A phone has no tabs. */
export function onChangeInOtherTab(_listener: (key: string) => void) {}
