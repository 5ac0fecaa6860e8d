import { push, request } from './operation'

export interface UpdateState {
  status:
    | 'idle'
    | 'checking'
    | 'available'
    | 'downloading'
    | 'downloaded'
    | 'upToDate'
    | 'unavailable'
    | 'error'
  currentVersion: string
  /** The newest version that the update service reported. */
  latestVersion?: string
  /** Of the download, in whole percent. */
  progress: number | null
  /** Shown in place of the window's own text for the status. */
  message: string | null
}

export const updateOperations = {
  check: request<() => UpdateState>(),
  download: request<() => UpdateState>(),
  getState: request<() => UpdateState>(),
  /** Restarts the application into the downloaded version, once every unsaved design is settled. */
  install: request<() => void>(),
  onState: push<(state: UpdateState) => void>(),
}
