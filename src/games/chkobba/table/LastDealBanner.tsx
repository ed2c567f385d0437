import { useEffect, useState } from 'react'
import { t } from '@/messages'
import { TableBanner } from '@/table/notices/TableBanner'

const SHOWN_MS = 2400

/** Announces that the deck is empty now. `dealKey` differs for each last deal, and is null between. */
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
