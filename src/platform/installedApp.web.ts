// The browser plays an Android phone. The stand-in's packages hold nothing but their version: installing one
// notes that version and starts the application anew.
const INSTALLED_KEY = 'Tarvelo:browser-package'

function readInstalled(): object | null {
  try {
    return JSON.parse(localStorage.getItem(INSTALLED_KEY) ?? 'null')
  } catch {
    return null
  }
}

export const installedApp = { platform: 'android', versionCode: '1', version: '1.0.0', ...readInstalled() }

export async function openUpdateLink(link: string) {
  const download = await fetch(link)
  if (!download.ok) throw new Error(`There is no package at ${link}.`)
  const { version, versionCode } = await download.json()
  localStorage.setItem(INSTALLED_KEY, JSON.stringify({ version, versionCode: String(versionCode) }))
  location.reload()
}
