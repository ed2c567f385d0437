import { refusal } from '../http/refusals'
import { type Call, operation } from '../state/call'
import type { Database } from '../state/database'
import { sendPush } from './pushes'

type Release = { version: string; versionCode: number; required: boolean }

const firstRelease: Release = { version: '1.0.0', versionCode: 1, required: false }

/** The newest comes first. */
export const readReleases = (db: Database): Release[] => [
  ...db.all<Release>(
    'select version, version_code as versionCode, required from app_releases order by version_code desc',
  ),
  firstRelease,
]

const packagePath = ({ version, versionCode }: Release) =>
  `/download/android/Tarvelo-${version}-${versionCode}.apk`

export const releaseOperations = {
  'GET /app/release': operation({}, ({ db, origin }) => {
    const releases = readReleases(db)
    const [{ version, versionCode }] = releases
    return {
      android: {
        latest: { version, versionCode, url: origin + packagePath(releases[0]) },
        minVersionCode: releases.find(release => release.required)?.versionCode ?? 0,
      },
    }
  }),
}

/** Brings out the next version and tells every phone. Once a required one is out, no older one may play. */
export function publishRelease(call: Call, required: boolean) {
  const phones = call.db.all<{ user_id: string; installed: number | null }>(
    'select user_id, max(version_code) as installed from push_devices group by user_id',
  )
  // A browser keeps the version it has installed even when the stand-in starts afresh.
  const last = Math.max(readReleases(call.db)[0].versionCode, ...phones.map(phone => phone.installed ?? 0))
  const version = `1.${last}.0`
  call.db.insert('app_releases', { version, version_code: last + 1, required })
  for (const { user_id } of phones) sendPush(call, user_id, { kind: 'app_update', values: { version } })
}

/** A package of the stand-in holds nothing but its version, which is all that a browser installs. */
export function answerDownload(db: Database, pathname: string): Response {
  const releases = readReleases(db)
  const release =
    pathname === '/downloads/android/Tarvelo.apk'
      ? releases[0]
      : releases.find(known => packagePath(known) === pathname)
  if (!release) return refusal(404, 'NOT_FOUND', 'There is no such package.')
  return Response.json({ version: release.version, versionCode: release.versionCode })
}
