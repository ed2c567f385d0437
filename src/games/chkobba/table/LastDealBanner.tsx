import { useEffect, useState } from 'react'
import { t } from '@/messages'
import { TableBanner } from '@/table/notices/TableBanner'

const SHOWN_MS = 2400

/** Tells the table that the deck is empty now. `dealKey` is another one for each last deal, and null between. */
export function LastDealBanner({ dealKey }: { dealKey: string | null }) {
  const [shown, setShown] = useState(dealKey)
  const [told, setTold] = useState(dealKey)
  if (dealKey !== null && dealKey !== told) {
    setTold(dealKey)
    setShown(dealKey)
  }

  useEffect(() => {
    if (shown === null) return
    const timer = setTimeout(setShown, SHOWN_MS, null)
    return () => clearTimeout(timer)
  }, [shown])

  return shown !== null && <TableBanner key={shown} placement="center" title={t('chkobba.lastDeal')} />
}
