import type { Device } from '../device'

export type Browser = ReturnType<typeof createBrowser>

/** The system's browser, as a sign-in uses it. What happens on its pages is a journey's to play. */
export function createBrowser(device: Device) {
  const { thread } = device
  let visit: { address: string; returnBy: (link: string) => void } | undefined

  /** Another application comes to the front, and the way back is a link like any other. */
  const android = {
    openBrowserAsync(address: string) {
      visit = {
        address,
        returnBy(link) {
          device.follow(link)
          thread.soon(() => device.setAppState('active'))
        },
      }
      thread.soon(() => device.setAppState('background'))
      return thread.answer({ type: 'opened' })
    },
    dismissBrowser: undefined,
  }

  /** A sheet over the application, which hands the link to whoever opened it. */
  const ios = {
    openAuthSessionAsync: (address: string) =>
      new thread.realm.Promise(resolve => {
        visit = { address, returnBy: url => resolve(thread.own({ type: 'success', url })) }
      }),
  }

  const module = { ...(device.system === 'android' ? android : ios), maybeCompleteAuthSession: undefined }
  return { module, visit: () => visit }
}
