/**
 * Browsers send this event to the other tabs only; clearing the store gives a null key, which is
 * skipped.
 */
export function onChangeInOtherTab(listener: (key: string) => void) {
  window.addEventListener('storage', ({ key }) => key && listener(key))
}
