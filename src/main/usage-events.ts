import { version } from '../../package.json'
import { addresses } from './addresses'
import { log } from './log'

const TIME_OUT_MS = 5000

let isAllowed = false

/** Follows the user's preference. */
export function setTelemetryEnabled(enabled: boolean) {
  isAllowed = enabled
}

/** Tells the maker of one event, without waiting for it and without a second try. */
export function reportAppEvent(event: string, detail?: Record<string, unknown>) {
  if (!isAllowed || !addresses.usageEvents) return
  fetch(new URL('/pulse/event', addresses.usageEvents), {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ event, os: process.platform, app_version: version, detail }),
    signal: AbortSignal.timeout(TIME_OUT_MS),
  }).catch((error: Error) => log.info(`[telemetry] ${event} report failed:`, error.message))
}
