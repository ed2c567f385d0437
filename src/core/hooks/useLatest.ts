import { useLayoutEffect, useRef, useState } from 'react'

/** A function with a stable identity that calls the latest callback, for timers that outlive the render that set them. */
export function useLatest<Args extends unknown[], Result>(
  given: (...args: Args) => Result,
): (...args: Args) => Result {
  const latest = useRef(given)
  useLayoutEffect(() => {
    latest.current = given
  })
  const [lasting] = useState(
    () =>
      (...args: Args) =>
        latest.current(...args),
  )
  return lasting
}
