import { onlineManager } from '@tanstack/react-query'

/** Ends with the reads, or as soon as the device is offline: a read that is paused ends only when the network is back. */
export const whileOnline = (reads: Promise<unknown>) =>
  new Promise<void>(resolve => {
    const end = () => {
      stop()
      resolve()
    }
    const stop = onlineManager.subscribe(online => online || end())
    reads.then(end, end)
    if (!onlineManager.isOnline()) end()
  })
