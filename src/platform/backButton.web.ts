/** Takes over Escape until the returned function is called. Open dialogs come first: they close on it. */
export function onBackPress(pressed: () => void): () => void {
  const released = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && !document.querySelector('[aria-modal="true"]')) pressed()
  }
  // Heard on the way down, while a dialog that this very press closes is still there.
  window.addEventListener('keyup', released, { capture: true })
  return () => window.removeEventListener('keyup', released, { capture: true })
}
