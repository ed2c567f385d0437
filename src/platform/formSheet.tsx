import type { ReactNode } from 'react'

/** How the navigator presents a route that is a sheet. */
export const formSheetOptions = {
  presentation: 'formSheet' as const,
  sheetAllowedDetents: [0.85, 1],
  sheetGrabberVisible: true,
  sheetCornerRadius: 26,
}

export type FormSheetProps = { children: ReactNode; backdropColor: string; onDismiss: () => void }

/** Encloses such a route's content. A phone draws the sheet itself. */
export const FormSheet = ({ children }: FormSheetProps) => children
