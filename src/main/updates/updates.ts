import type { UpdateState } from '../../bridge/updates'
import { mainT } from '../localisation'
import { log } from '../log'
import type { UpdateEvent, UpdateService } from './update-service'

const FIRST_CHECK_MS = 30_000
const RECHECK_MS = 6 * 60 * 60_000

const unreachable = () => mainT('settings.updates.status.unavailable')

export interface UpdateSurroundings {
  service: UpdateService | null
  currentVersion: string
  onState(state: UpdateState): void
  reportAppEvent(event: string, detail: Record<string, unknown>): void
}

/** Finds newer versions by itself, and downloads one only when the user asks. */
export function createUpdates({ service, currentVersion, onState, reportAppEvent }: UpdateSurroundings) {
  let state: UpdateState = { status: 'idle', currentVersion, progress: null, message: null }
  let downloading = false
  let downloadedVersion: string | null = null
  let timer: NodeJS.Timeout | null = null

  function change(fields: Partial<UpdateState>) {
    state = { ...state, ...fields }
    onState(state)
  }

  const setDownloaded = (version: string) =>
    change({
      status: 'downloaded',
      latestVersion: version,
      progress: null,
      message: mainT('settings.updates.willInstall', { version }),
    })

  function downloadFailed(error: unknown) {
    downloading = false
    change({
      status: 'error',
      message: mainT('settings.updates.downloadFailed', { reason: firstLine(error) }),
    })
    reportAppEvent('app.update', { stage: 'download-failed', error: firstLine(error) })
  }

  function take(event: UpdateEvent) {
    switch (event.kind) {
      case 'checking':
        return change({ status: 'checking', progress: null })
      case 'available': {
        const { version } = event
        if (version === downloadedVersion) return setDownloaded(version)
        const message = mainT('settings.updates.status.availableVersion', { version })
        change({ status: 'available', latestVersion: version, progress: null, message })
        return reportAppEvent('app.update', { stage: 'found', version })
      }
      case 'upToDate':
        return change({ status: 'upToDate', message: null })
      case 'progress':
        return change({ status: 'downloading', progress: Math.round(event.percent) })
      case 'downloaded':
        downloading = false
        downloadedVersion = event.version
        setDownloaded(event.version)
        return reportAppEvent('app.update', { stage: 'downloaded', version: event.version })
      case 'failed':
        if (downloading || state.status === 'downloading') return downloadFailed(event.error)
        return change({ status: 'unavailable', message: unreachable() })
    }
  }

  async function checkForUpdates(): Promise<UpdateState> {
    if (state.status === 'checking' || state.status === 'downloading') return state
    if (!service) {
      change({ status: 'unavailable', message: mainT('settings.updates.notSetUp') })
      return state
    }
    change({ status: 'checking', progress: null, message: null })
    await service.check().catch((error) => {
      log.info('[updates] check failed:', firstLine(error))
      change({ status: 'unavailable', message: unreachable() })
    })
    return state
  }

  return {
    getState: () => state,
    initUpdates() {
      if (!service) return
      service.follow(take)
      const checkAgain = () => {
        void checkForUpdates()
        timer = setTimeout(checkAgain, RECHECK_MS)
      }
      timer = setTimeout(checkAgain, FIRST_CHECK_MS)
    },
    checkForUpdates,
    async downloadUpdate(): Promise<UpdateState> {
      if (!service || state.status !== 'available' || downloading) return state
      downloading = true
      change({ status: 'downloading', progress: 0 })
      try {
        await service.download()
      } catch (error) {
        log.info('[updates] download failed:', firstLine(error))
        // The service may have told of it already.
        if (downloading) downloadFailed(error)
      }
      downloading = false
      return state
    },
    shutdownUpdates() {
      if (timer) clearTimeout(timer)
    },
  }
}

const firstLine = (error: unknown) =>
  (error instanceof Error ? error.message : String(error)).split('\n', 1)[0]
