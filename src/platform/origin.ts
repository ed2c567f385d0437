/** The address that a build setting names. */
export const resolveOrigin = (setting: string) => setting
