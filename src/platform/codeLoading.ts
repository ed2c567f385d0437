/** Retries the lazy load of a screen's code once the network is back. A phone has all its code in one bundle. */
export function retryFailedLoads() {}

/** True when a screen failed because its code could not be loaded. */
export const isFailedLoad = (_error: unknown) => false

/** Starts the application anew: nothing else makes React ask again for code that has failed to load. */
export function reloadApplication() {}
