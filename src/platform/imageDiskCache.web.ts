/** The browser looks after its own picture cache. */
export const measureImageDiskCache = () => null

export const clearImageDiskCache = async () => false
