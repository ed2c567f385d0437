import { useState } from 'react'
import { apiPost } from '@/core/apiClient'
import type { ActionTable } from '@/online/actions/actionLanes'
import { type GameActions, useGameActions } from '@/online/actions/useGameActions'
import type { MatchSnapshot } from '@/online/adapter'

/** Moves really go out, but without a token: no server can run them, and its refusal shows as at a live table. */
const previewPost: typeof apiPost = async (path, body, options) =>
  // The w7ayda table asks for this by itself, and a scene that is only looked at sends nothing.
  path.endsWith('/catch-as-bot')
    ? { applied: false, kind: 'success' }
    : apiPost(path, body, { ...options, auth: false })

type Options<Snapshot extends MatchSnapshot> = Omit<ActionTable<Snapshot>, 'snapshotKey' | 'seatIndex'> & {
  pinnedError: string | null
  keepsErrors: boolean
}

export function usePreviewActions<Snapshot extends MatchSnapshot>({
  pinnedError,
  keepsErrors,
  ...table
}: Options<Snapshot>): GameActions<Snapshot> {
  const actions = useGameActions<Snapshot>({ ...table, snapshotKey: null, seatIndex: null }, previewPost)
  const [kept, keep] = useState<string | null>(null)
  if (keepsErrors && actions.error && actions.error !== kept) keep(actions.error)
  return { ...actions, error: actions.error ?? pinnedError ?? kept }
}
