// react-native-web lets Space press buttons alone. In a browser it also flips a switch and picks a choice or a tab.
const PRESSED_BY_SPACE = '[role=switch], [role=radio], [role=tab]'

document.addEventListener('keydown', event => {
  const { key, repeat, target } = event
  if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(PRESSED_BY_SPACE)) return
  // Or the page would scroll.
  event.preventDefault()
  if (!repeat) target.click()
})
