import { z } from 'zod'
import { readLocalJson } from './storedJson'

// The browser plays an Android phone. The stand-in's packages hold nothing but their version: installing one
// notes that version and starts the application anew.
const INSTALLED_KEY = 'Tarvelo:browser-package'

const packageSchema = z.object({ version: z.string().min(1), versionCode: z.string().regex(/^[1-9]\d*$/) })

const installed = readLocalJson(INSTALLED_KEY, packageSchema) ?? { version: '1.0.0', versionCode: '1' }

export const installedApp = { platform: 'android', ...installed }

export async function openUpdateLink(link: string) {
  const download = await fetch(link)
  if (!download.ok) throw new Error(`There is no package at ${link}.`)
  const { version, versionCode } = await download.json()
  localStorage.setItem(INSTALLED_KEY, JSON.stringify({ version, versionCode: String(versionCode) }))
  location.reload()
}
