/** The global function with which the bundler fetches a chunk. */
const LOADER = '__loadBundleAsync'
const RETRY_MS = 2000
/** Code that fails this often while the site answers is not there any more: a newer build has replaced it. */
const MOST_ATTEMPTS = 3

type Loader = (paths: string | string[]) => Promise<void>

class FailedLoad extends Error {}

/**
 * React and the router keep a failed `import()` for good. So the bundler's loader, which is behind each of them,
 * waits for the network instead of failing.
 */
export function retryFailedLoads() {
  const load: Loader | undefined = Reflect.get(globalThis, LOADER)
  // In development a failed load is a mistake in the code, to be shown at once.
  if (__DEV__ || !load) return

  const loadPatiently: Loader = async paths => {
    for (let attempt = 1; ; attempt += 1) {
      try {
        return await load(paths)
      } catch (cause) {
        if (attempt === MOST_ATTEMPTS) throw new FailedLoad(String(cause), { cause })
        await untilSiteAnswers()
      }
    }
  }
  // The loader has properties of its own, which the bundler reads.
  Reflect.set(globalThis, LOADER, Object.assign(loadPatiently, load))
}

async function untilSiteAnswers() {
  do await new Promise(resolve => setTimeout(resolve, RETRY_MS))
  while (!(await fetch('/', { cache: 'no-store' }).catch(() => null))?.ok)
}

export const isFailedLoad = (error: unknown) => error instanceof FailedLoad

export const reloadApplication = () => location.reload()
