/** The installed application, as its package names it. */
export type AppBuild = { platform: 'android' | 'ios'; versionCode: number; version: string | null }

export const APP_BUILD_HEADER = 'X-Tarvelo-Build'

export function readAppBuild(
  platform: string,
  versionCode: string | null | undefined,
  version: string | null | undefined,
): AppBuild | null {
  if (platform !== 'android' && platform !== 'ios') return null
  const digits = versionCode?.trim() ?? ''
  if (!/^\d{1,9}$/.test(digits) || Number(digits) === 0) return null
  return { platform, versionCode: Number(digits), version: version?.trim() || null }
}

let registered: AppBuild | null = null

export function registerAppBuild(build: AppBuild | null) {
  registered = build
}

export const currentAppBuild = () => registered

export const appBuildHeaderValue = (build: AppBuild | null) =>
  build && `${build.platform}/${build.versionCode}`

/** The header by which the web site knows the build. A build that isn't registered sends none. */
export function appBuildHeaders(): Record<string, string> {
  const value = appBuildHeaderValue(registered)
  return value ? { [APP_BUILD_HEADER]: value } : {}
}
