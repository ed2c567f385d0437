/*
 * Constant props for the social panels of a preview: nothing is pending, and the handlers all
 * share previewOnly. `as const` keeps idleFinder's relation the literal 'none' where it would
 * otherwise widen to string.
 */
import { previewOnly } from '../previewOnly'

// The panels' props while nothing is being sent, and no button sends anything.

export const idleFinder = {
  relation: 'none',
  searching: false,
  adding: false,
  disabled: false,
  onSearch: previewOnly,
  onAdd: previewOnly,
} as const

/**
 * To show a busy row, spread this into a new object and override pendingKey or cancellingId, since
 * the constant is shared.
 */
export const idleFriends = {
  spectateReady: true,
  pendingKey: null,
  cancellingId: null,
  actions: {
    invite: previewOnly,
    watch: previewOnly,
    cancelWatch: previewOnly,
    openWatch: previewOnly,
    remove: previewOnly,
  },
}

export const idleAnswers = { pendingKey: null, onRespond: previewOnly }

export const idleWatching = {
  respondingKey: null,
  cancellingId: null,
  onRespond: previewOnly,
  onCancel: previewOnly,
  onOpen: previewOnly,
}
