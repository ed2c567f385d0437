import { journey } from './journey'

journey('two phones side by side, each with a player of its own', async ({ openPhone }) => {
  const desk = await openPhone()
  await desk.setViewportSize({ width: 1280, height: 900 })
  await desk.goto('/phones')
  for (const name of ['Amira Ben Salah', 'Youssef Trabelsi']) {
    await desk.frameLocator(`iframe[title$="${name}"]`).getByText(name).first().waitFor()
  }
})
