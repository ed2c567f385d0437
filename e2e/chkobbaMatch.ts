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
  // A real tap would wait for each card to come to rest. This one waits only until React has nothing left to do: a
  // button that has just been enabled takes presses once its effects have run.
  const tap = (name: string) =>
    button(name).evaluate((found: HTMLElement) =>
      scheduler.postTask(() => found.click(), { priority: 'background' }),
    )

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
      for (const id of [cardId, ...captureIds]) await tap(cardLabel(id.slice(0, -1), id.slice(-1)))
    }
  }
}
