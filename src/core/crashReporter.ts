import { useSegments } from 'expo-router'
import { useEffect } from 'react'
import { device } from '@/platform/device'
import { installedApp } from '@/platform/installedApp'
import { storage } from '@/platform/storage'
import { wrapUncaughtErrors } from '@/platform/uncaughtErrors'
import { appBuildHeaders, currentAppBuild, readAppBuild, registerAppBuild } from './appBuild'
import {
  type CrashReporter,
  createCrashReporter,
  crashSendOutcome,
  withCrashReporting,
} from './crashDelivery'
import { type CrashContext, type CrashReport, crashRoute, megabytes } from './crashReport'
import { env } from './env'
import { createFetchWithTimeout } from './fetchWithTimeout'

const FATAL_HOLD_MS = 1_500
const PENDING_DELAY_MS = 8_000

const fetchBriefly = createFetchWithTimeout(5_000)

let reporter: CrashReporter | null = null
let route: string | null = null

/** Reports are anonymous: they carry no token. */
async function send(report: CrashReport) {
  const { status, headers } = await fetchBriefly(`${env.apiUrl}/api/mobile/v1/crash`, {
    method: 'POST',
    headers: { Accept: 'application/json', 'Content-Type': 'application/json', ...appBuildHeaders() },
    body: JSON.stringify(report),
  })
  return crashSendOutcome(status, headers.get('content-type'))
}

const context = (): CrashContext => ({
  device: {
    model: device.modelName,
    osVersion: device.osVersion,
    memoryMb: megabytes(device.totalMemory),
  },
  route,
  version: currentAppBuild()?.version ?? null,
})

function createRunId() {
  try {
    return crypto.randomUUID()
  } catch {
    return `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 10).padEnd(8, '0')}`
  }
}

/** From here on, crashes of this run and the last one are reported. Calling it again does nothing. */
export function installCrashReporter() {
  if (reporter) return
  try {
    const installed = createCrashReporter({ send, storage, context, runId: createRunId() })
    wrapUncaughtErrors(previous => withCrashReporting(previous, installed, FATAL_HOLD_MS))
    setTimeout(installed.sendPending, PENDING_DELAY_MS)
    reporter = installed
  } catch {
    // The application runs as well without a reporter.
  }
}

/** Reports an error that a screen has caught and shows. The source tells which one. */
export function reportCaughtError(error: unknown, source: string) {
  void reporter?.report(error, false, source)
}

/** Keeps the route that reports name up to date. */
export function useCrashRoute() {
  const current = crashRoute(useSegments())
  useEffect(() => {
    route = current
  }, [current])
}

/** Reads the installed package's number and name, by which both servers know it. */
export function registerNativeBuild() {
  registerAppBuild(readAppBuild(installedApp.platform, installedApp.versionCode, installedApp.version))
}
