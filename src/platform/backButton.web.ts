/** Takes over Escape and the browser's back button until the returned function is called. */
export function onBackPress(pressed: () => void): () => void {
  const listening = new AbortController()
  const { signal } = listening

  const keyReleased = (event: KeyboardEvent) => {
    // An open dialog comes first: it closes on Escape by itself.
    if (event.key === 'Escape' && !document.querySelector('[aria-modal="true"]')) pressed()
  }
  // Heard on the way down, while a dialog that this very press closes is still there.
  window.addEventListener('keyup', keyReleased, { capture: true, signal })

  // Not every browser has it.
  window.navigation?.addEventListener('navigate', turnBackIntoEscape, { signal })

  return () => listening.abort()
}

function turnBackIntoEscape(event: NavigateEvent) {
  const { navigationType, userInitiated, cancelable, destination } = event
  const back = destination.index < (window.navigation.currentEntry?.index ?? 0)
  // Browsers let nobody be held: a second press without a touch in between may leave all the same.
  if (navigationType !== 'traverse' || !userInitiated || !back || !cancelable) return
  event.preventDefault()
  document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }))
}
