import { useEffect, useEffectEvent, useState } from 'react'
import type { EmbeddedPageProps } from './EmbeddedPage'

/** An iframe reports no failed load, and would show the browser's error page: the server is asked first. */
export function EmbeddedPage({ url, onFailure }: EmbeddedPageProps) {
  const [answered, setAnswered] = useState(false)
  const failed = useEffectEvent(onFailure)

  useEffect(() => {
    const asking = new AbortController()
    fetch(url, { method: 'HEAD', mode: 'no-cors', credentials: 'omit', signal: asking.signal }).then(
      () => setAnswered(true),
      () => asking.signal.aborted || failed(),
    )
    return () => asking.abort()
  }, [url])

  if (!answered) return null
  return (
    <iframe
      inert
      src={url}
      title={url}
      // oxlint-disable-next-line react/iframe-missing-sandbox -- The origin that it keeps is its own, not ours.
      sandbox="allow-scripts allow-same-origin"
      referrerPolicy="origin"
      style={{ width: '100%', height: '100%', border: 0 }}
    />
  )
}
