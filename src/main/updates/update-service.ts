export type UpdateEvent =
  | { kind: 'checking' }
  | { kind: 'available'; version: string }
  | { kind: 'upToDate' }
  | { kind: 'progress'; percent: number }
  | { kind: 'downloaded'; version: string }
  | { kind: 'failed'; error: Error }

/** What a published build brings to find, download and install newer versions of itself. */
export interface UpdateService {
  follow(listener: (event: UpdateEvent) => void): void
  check(): Promise<void>
  /** Settles when the whole version is here. It is installed when the application ends. */
  download(): Promise<void>
  /** Has the application started again after the installation. */
  restartAfterInstall(): void
}

/** This build has none: nothing is checked or downloaded. */
export const updateService: UpdateService | null = null
