import { createStore } from 'zustand/vanilla'
import type { OrderStatus } from '@/cafes/tableOrder'
import {
  announcementDurationMs,
  type AnnouncementTone,
  announcementTone,
  collectOrderAnnouncements,
  type OrderAnnouncement,
  pickAnnouncement,
} from './announcements'

export type OrderUpdate = { key: string; qrToken: string; status: OrderStatus }

type Reading = {
  qrToken: string | null
  /** The orders' statuses when the guest last saw them, perhaps before the application was ended. */
  seen: Readonly<Record<string, OrderStatus>>
  orders: readonly OrderAnnouncement[]
  /** The guest is looking at this table's screen, and sees every change there. */
  atTable: boolean
}

type OrderUpdates = { update: OrderUpdate | null; see: (reading: Reading) => void; dismiss: () => void }

/** Turns each fetched list of followed orders into at most one banner, and times it out. */
export function createOrderUpdates(nudge: (tone: AnnouncementTone) => void) {
  let expiry: ReturnType<typeof setTimeout> | undefined

  return createStore<OrderUpdates>()((set, get) => ({
    update: null,
    see({ qrToken, seen, orders, atTable }) {
      if (!qrToken) return
      const news = pickAnnouncement(collectOrderAnnouncements(seen, orders))
      if (atTable) return get().dismiss()
      if (!news) return

      const { id, status } = news
      nudge(announcementTone(status))
      set({ update: { key: `${id}:${status}`, qrToken, status } })
      clearTimeout(expiry)
      expiry = setTimeout(get().dismiss, announcementDurationMs(status))
    },
    dismiss() {
      clearTimeout(expiry)
      set({ update: null })
    },
  }))
}
