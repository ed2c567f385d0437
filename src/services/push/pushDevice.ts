import { currentAppBuild } from '@/core/appBuild'
import { backendClient } from '@/core/backendClient'
import { installedApp } from '@/platform/installedApp'
import { storage } from '@/platform/storage'
import { getPushToken } from './notificationService'
import { createPushRegistration } from './registration'

export const pushRegistration = createPushRegistration({
  platform: installedApp.platform,
  storage,
  getToken: getPushToken,
  register: async (token, platform) =>
    backendClient.rpc('register_push_device', {
      p_token: token,
      p_platform: platform,
      p_app_version: currentAppBuild()?.version ?? null,
      p_app_version_code: currentAppBuild()?.versionCode ?? null,
      p_locale: 'en',
    }),
  unregister: async (token, signal) => {
    const call = backendClient.rpc('unregister_push_device', { p_token: token })
    return signal ? call.abortSignal(signal) : call
  },
})

export const unregisterPushDevice = pushRegistration.unregister
