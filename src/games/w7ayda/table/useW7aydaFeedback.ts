/*
 * Turns changes between snapshots into haptics, a sound and a spoken message. Two watches follow
 * flags derived from the turn state. A third follows the last action together with the viewer's
 * hand count, so that the counts before and after a move can be compared.
 */
import { useChange } from '@/core/hooks/useChange'
import type { RoomSummary } from '@/model/roomSummary'
import { announce } from '@/ui/feedback/announce'
import { haptic } from '@/ui/feedback/haptic'
import { playSound, useSoundHold } from '@/ui/feedback/sound'
import type { UnoPlayerSnapshot } from '../playerSnapshot'
import { w7aydaHandCount } from './cardState'
import { w7aydaActionSound, w7aydaAnnouncement, w7aydaOutcomeHaptic, w7aydaViewerDrew } from './feedback'

type Options = { room: RoomSummary; seat: number | null; snapshot: UnoPlayerSnapshot | null }

/** Sounds, haptics and screen reader announcements for each move made since the table opened. */
export function useW7aydaFeedback({ room, seat, snapshot }: Options) {
  useSoundHold()
  const playing = snapshot?.status === 'playing' && seat !== null
  const inWindow = snapshot?.turnStep === 'w7ayda_window'
  const isMyTurn = playing && !inWindow && snapshot.turnSeat === seat
  const canCatch = playing && inWindow && snapshot.unoWindow?.playerSeat !== seat

  // The flag also changes when the turn ends, so the callback tests it again and stays silent on
  // the way to false.
  useChange(isMyTurn, () => {
    if (isMyTurn) haptic('light')
  })
  useChange(canCatch, () => {
    if (canCatch) haptic('warning')
  })

  const action = snapshot?.lastAction
  const cards = snapshot && seat !== null ? w7aydaHandCount(snapshot, seat) : null
  useChange(action ? { action, cards } : null, ({ action, cards }, before) => {
    // The count is watched along with the action and may change by itself; comparing ids keeps one
    // move from being announced twice.
    if (!snapshot || action.id === before.action.id) return
    playSound(w7aydaActionSound(action))
    const drew = w7aydaViewerDrew({ action, before: before.cards, now: cards, viewerSeat: seat })
    announce(w7aydaAnnouncement({ action, discardPile: snapshot.discardPile, drew, players: room.seats }))
    const outcome = w7aydaOutcomeHaptic(action, seat, drew)
    if (outcome) haptic(outcome)
  })
}
