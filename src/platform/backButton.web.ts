type Handler = () => void

/** Both from the oldest to the newest. */
const ofScreens: Handler[] = []
const ofWindows: Handler[] = []

/** Takes over Escape and the browser's back button until the returned function is called. */
export const onBackPress = (pressed: Handler) => enlist(ofScreens, pressed)

/** As on a phone, an open window comes before every screen's handler, even a newer one. */
export function onBackPressInWindow(pressed: Handler) {
  keepBackInsidePage()
  return enlist(ofWindows, pressed)
}

/** A step back that leaves the page can't be taken over. So the page's first history entry gets a copy on top. */
function keepBackInsidePage() {
  const current = window.navigation?.currentEntry
  if (!current || window.navigation.entries()[current.index - 1]?.sameDocument) return
  history.pushState(history.state, '')
}

function enlist(handlers: Handler[], pressed: Handler): () => void {
  handlers.push(pressed)
  return () => void handlers.splice(handlers.lastIndexOf(pressed), 1)
}

const newestHandler = () => ofWindows.at(-1) ?? ofScreens.at(-1)

window.addEventListener('keyup', ({ key }) => key === 'Escape' && newestHandler()?.(), { capture: true })

// Not every browser has the Navigation API.
window.navigation?.addEventListener('navigate', event => {
  const { navigationType, userInitiated, cancelable, destination } = event
  const back = destination.index < (window.navigation.currentEntry?.index ?? 0)
  const pressed = newestHandler()
  // Browsers limit this: a second Back without a touch in between may not be cancelable.
  if (!pressed || navigationType !== 'traverse' || !userInitiated || !back || !cancelable) return
  event.preventDefault()
  pressed()
})
