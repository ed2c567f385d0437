import { accountFromRow, reconcileSettings, settingsWrite, settleSave } from '@/core/accountSettings'
import { type DeviceSettings, pendingKeys, pickValues, samePending } from '@/core/settingValues'

export const SETTINGS_SAVE_DEBOUNCE_MS = 800

type Options = {
  userId: string
  /** Gives the player's row, or null when there is none. */
  load: () => Promise<unknown>
  save: (row: ReturnType<typeof settingsWrite>) => Promise<void>
  read: () => DeviceSettings
  commit: (agreed: DeviceSettings) => void
  subscribe: (listener: () => void) => () => void
  /** Called only for failures that follow a change by the player. */
  onSaveError: (error: unknown) => void
  debounceMs?: number
  now?: () => Date
}

type Run = { readAccount?: boolean; byPlayer?: boolean }

/** Keeps this phone's settings and one account's row in step. Its reads and writes never overlap. */
export function createSettingsSync(options: Options) {
  const { userId, load, save, read, onSaveError } = options
  const { debounceMs = SETTINGS_SAVE_DEBOUNCE_MS, now = () => new Date() } = options
  let reconciled = false
  let committing = false
  let stopped = false
  let timer: ReturnType<typeof setTimeout> | undefined
  let chain = Promise.resolve()
  let lastPending = read().pending

  const hasPending = () => pendingKeys(read().pending).length > 0

  function commit(agreed: DeviceSettings) {
    committing = true
    options.commit(agreed)
    committing = false
    lastPending = read().pending
  }

  /** False when the sync was stopped before the account had answered. */
  async function reconcile() {
    if (stopped) return false
    const row = await load()
    if (stopped) return false
    const device = read()
    commit(reconcileSettings({ userId, device, account: accountFromRow(row, device.settings), now: now() }))
    reconciled = true
    return true
  }

  async function push() {
    if (!hasPending()) return
    const { settings, pending } = read()
    const values = pickValues(settings, pendingKeys(pending))
    await save(settingsWrite(userId, values, now()))
    commit(settleSave(read(), { userId, values, stamps: pending }))
  }

  async function run({ readAccount, byPlayer }: Run) {
    try {
      // Nothing is written to an account that has not been read.
      if ((reconciled && !readAccount) || (await reconcile())) await push()
    } catch (error) {
      if (byPlayer && !stopped && hasPending()) onSaveError(error)
    }
  }

  const appendRun = (flags: Run = {}) => (chain = chain.then(() => run(flags)))

  const unsubscribe = options.subscribe(() => {
    const { pending } = read()
    if (committing || samePending(pending, lastPending)) return
    lastPending = pending
    if (!hasPending()) return
    clearTimeout(timer)
    timer = setTimeout(() => {
      timer = undefined
      void appendRun({ byPlayer: true })
    }, debounceMs)
  })

  return {
    ready: appendRun({ readAccount: true }),

    /** Waits until no run is left, those appended meanwhile included. */
    async idle() {
      for (let awaited; awaited !== chain;) await (awaited = chain)
    },

    /** Takes in what another phone has changed. */
    refresh: () => (stopped ? Promise.resolve() : appendRun({ readAccount: true })),

    /** A change that was still waiting to be sent is sent. */
    stop() {
      if (stopped) return
      stopped = true
      unsubscribe()
      if (timer !== undefined && reconciled) void appendRun()
      clearTimeout(timer)
    },
  }
}
