import { journey } from './journey'

journey('two phones side by side, each with a player of its own', async ({ openPhone }) => {
  const desk = await openPhone()
  // High enough for phones in full size: a journey's clicks miss in a frame that is scaled down.
  await desk.setViewportSize({ width: 1280, height: 1000 })
  await desk.goto('/phones')
  const [left, right] = ['Amira Ben Salah', 'Youssef Trabelsi'].map(name => {
    const phone = desk.frameLocator(`iframe[title$="${name}"]`)
    return {
      isHome: () => phone.getByText(name).first().waitFor(),
      press: (button: string) => phone.getByRole('button', { name: button }).first().click(),
    }
  })
  await Promise.all([left.isHome(), right.isHome()])

  // What one phone does never moves the other.
  await left.press('Settings')
  await right.press('Rules: Belote')
  await left.press('Back')
  await left.isHome()
  await right.press('Back')
  await right.isHome()
})
