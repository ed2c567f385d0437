/*
 * Gathers a row's measurements, texts and stepper in one shape, so that layout decisions are made
 * before drawing.
 */
import type { ReactNode } from 'react'
import type { MenuItem } from '@/cafes/menuItem'
import type { MonogramTone } from './monogram'

/** What the kinds of rows are drawn from. */
export type RowView = {
  item: MenuItem
  height: number
  tone: MonogramTone
  pointsBelow: boolean
  secondNameBelow: boolean
  inCart: boolean
  name: string
  secondName: string | null
  description: string | null
  label: string
  /**
   * Left out when the row has nothing to open.
   */
  onOpen?: () => void
  control: ReactNode
}
