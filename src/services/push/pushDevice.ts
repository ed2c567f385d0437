/*
 * Builds the application's one push registration from the real storage, session, token and backend
 * calls. These are passed in, which lets the tests put fakes in their place.
 */
import { currentAppBuild } from '@/core/appBuild'
import { parseStoredSession } from '@/core/authState'
import { readStoredSession, sessionStore } from '@/core/backendClient'
import { callProcedure } from '@/core/procedures'
import { installedApp } from '@/platform/installedApp'
import { storage } from '@/platform/storage'
import { getPushToken } from './notificationService'
import { createPushRegistration } from './registration'

export const pushRegistration = createPushRegistration({
  platform: installedApp.platform,
  storage,
  encryptedStore: sessionStore,
  // A session that cannot be read counts as nobody signed in.
  readSession: () => readStoredSession().then(parseStoredSession, () => null),
  getToken: getPushToken,
  register: (token, platform) =>
    callProcedure('register_push_device', {
      p_token: token,
      p_platform: platform,
      p_app_version: currentAppBuild()?.version ?? null,
      p_app_version_code: currentAppBuild()?.versionCode ?? null,
      p_locale: 'en',
    }),
  // `call` is handed on because a withdrawal can be sent with the access token of a player who has
  // since signed out.
  unregister: (token, call) => callProcedure('unregister_push_device', { p_token: token }, call),
})

export const unregisterPushDevice = pushRegistration.unregister
