import { createStore } from 'zustand/vanilla'

export type ToastTone = 'info' | 'success' | 'error'
export type Toast = { id: number; message: string; tone: ToastTone }

type ToastState = {
  /** There is at most one: a new toast takes the place of the one on screen. */
  current: Toast | null
  show: (message: string, tone?: ToastTone) => void
  /** Leaves a newer toast alone. */
  dismiss: (id: number) => void
}

export function createToastStore() {
  let lastId = 0
  return createStore<ToastState>()((set, get) => ({
    current: null,
    show: (message, tone = 'info') => set({ current: { id: ++lastId, message, tone } }),
    dismiss: id => {
      if (get().current?.id === id) set({ current: null })
    },
  }))
}

export const toastStore = createToastStore()

const { show } = toastStore.getState()

/** One short message at the top of the screen, from anywhere. */
export const toast = {
  info: (message: string) => show(message, 'info'),
  success: (message: string) => show(message, 'success'),
  error: (message: string) => show(message, 'error'),
}
