import type { Page } from 'playwright-core'
import { type ChkobbaMatch, isAwaitingOpeningDecision } from '@/games/chkobba/match'
import { PRACTICE_BOT_DELAY_MS } from '@/practice/botTurns'
import { rankChkobbaBotMoves } from '@/practice/chkobba/chkobbaBot'
import { cardLabel } from '@/table/cards/cardDeck'
import { readSavedGame } from './practiceGame'

const readMatch = async (phone: Page): Promise<ChkobbaMatch> =>
  JSON.parse((await readSavedGame(phone, 'chkobba'))!)?.match

/** Plays the practice match that lies on the table until somebody has won. The phone's clock must be installed. */
export async function playChkobbaToTheEnd(phone: Page, atRoundEnd?: () => Promise<unknown>) {
  const button = (name: string) => phone.getByRole('button', { name, exact: true, disabled: false })
  // A real tap would wait for each card to come to rest.
  const tap = (name: string) => button(name).dispatchEvent('click')

  while (
    !(await phone
      .getByText(/won the match/)
      .first()
      .isVisible())
  ) {
    const match = await readMatch(phone)
    if (match?.status === 'round_complete' && (await button('Next round').isVisible())) {
      await atRoundEnd?.()
      await tap('Next round')
    } else if (match?.status !== 'playing' || match.turnSeat !== 0) {
      await phone.clock.fastForward(PRACTICE_BOT_DELAY_MS)
    } else if (isAwaitingOpeningDecision(match)) {
      await tap('Keep it')
    } else {
      const [{ cardId, captureIds }] = rankChkobbaBotMoves(match, 'hard')
      const [played, ...taken] = [cardId, ...captureIds].map(id => cardLabel(id.slice(0, -1), id.slice(-1)))
      // The stored match is a moment ahead of the table, which may not take the first tap yet.
      do await tap(played)
      while (taken.length > 0 && !(await button(taken[0]).isVisible()))
      for (const card of taken) await tap(card)
    }
  }
}
