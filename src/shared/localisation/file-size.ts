import { sharedT } from './shared-texts'
import { withDecimals } from './text-values'

const KB = 1024

/** "17.9 KB" in the running language. */
export function fileSize(bytes: number): string {
  const written =
    bytes < KB
      ? sharedT('app.formatBytes.vB', { v: bytes })
      : bytes < KB * KB
        ? sharedT('app.formatBytes.vKB', { v: withDecimals(bytes / KB, 1) })
        : sharedT('app.formatBytes.vMB', { v: withDecimals(bytes / KB / KB, 1) })
  return written ?? String(bytes)
}
