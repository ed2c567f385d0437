let region: HTMLElement | undefined

/** Browsers read out what changes inside a live region, which here lies out of sight. */
export function speak(text: string) {
  region ??= document.body.appendChild(createRegion())
  // The same text twice in a row is no change, so each announcement is an element of its own.
  const line = document.createElement('p')
  line.textContent = text
  region.replaceChildren(line)
}

function createRegion() {
  const element = document.createElement('div')
  element.setAttribute('role', 'status')
  element.style.cssText =
    'position: absolute; width: 1px; height: 1px; overflow: hidden; clip-path: inset(50%)'
  return element
}

/** A browser does not reveal whether a screen reader is on. */
export const isScreenReaderOn = async () => false
