/*
 * Reads the rules pages as a guest does: the trump order of belote, a sign-in that returns to the
 * same page, and the number of cards in the w7ayda catalogue.
 */
import { expect } from 'vitest'
import { journey, newPlayer } from './journey'

journey(
  'a guest reads the rules, signs in from them, and is back on the page',
  async ({ standIn, openPhone }) => {
    const phone = await openPhone()
    await phone.goto('/home')
    await phone.getByRole('button', { name: 'Rules: Belote' }).click()
    const cards = phone.getByText(/^Trump · /).locator('..')
    // Reading all matches at once does not wait for them, so the row has to be there first.
    await cards.waitFor()
    const names = await cards
      .locator('[role=img][aria-label$=hearts]')
      .evaluateAll(all => all.map(card => card.ariaLabel))
    // The first word of each label is the rank, so “Jack of hearts” gives “Jack”.
    expect(names.map(name => name?.split(' ')[0]).join(' ')).toBe('Jack 9 Ace 10 King Queen 8 7')

    const { email, password } = newPlayer(standIn)
    await phone.getByRole('button', { name: 'Sign in to play' }).last().click()
    await phone.getByRole('textbox').first().fill(email)
    await phone.locator('input[type=password]').fill(password)
    await phone.keyboard.press('Enter')
    await phone.waitForURL('**/rules/belote')
    await phone.getByRole('button', { name: 'With friends', exact: true }).click()
    await phone.getByText('Belote house rules').waitFor()
  },
)

journey('the w7ayda catalogue fills up to the whole pack', async ({ openPhone }) => {
  const phone = await openPhone()
  await phone.goto('/rules/w7ayda')
  await phone.getByText('Wild · Coffee').waitFor()
  const copies = await phone.getByText(/^×\d$/).allInnerTexts()
  expect(copies).toHaveLength(58)
  // Each text is a count such as “×2”; without its first character it is the number to add.
  expect(copies.reduce((sum, text) => sum + Number(text.slice(1)), 0)).toBe(112)
})
