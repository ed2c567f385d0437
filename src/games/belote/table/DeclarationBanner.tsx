import { useEffect, useState } from 'react'
import { TableBanner } from '@/table/notices/TableBanner'
import type { BeloteDeclarationView } from './tableView'

const SHOWN_MS = 2200

/** Announces a belote or rebelote for its whole time, even when the game goes on at once. */
export function DeclarationBanner({ declaration }: { declaration: BeloteDeclarationView | null }) {
  const [shown, setShown] = useState(declaration)
  const [toldKey, setToldKey] = useState(declaration?.key)
  if (declaration && declaration.key !== toldKey) {
    setToldKey(declaration.key)
    setShown(declaration)
  }

  const shownKey = shown?.key
  useEffect(() => {
    if (shownKey === undefined) return
    const timer = setTimeout(setShown, SHOWN_MS, null)
    return () => clearTimeout(timer)
  }, [shownKey])

  return shown && <TableBanner key={shown.key} title={shown.title} message={shown.message} />
}
