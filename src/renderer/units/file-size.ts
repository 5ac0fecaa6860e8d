import { t, withDecimals } from '../localisation'

const KB = 1024

export function fileSize(bytes: number): string {
  if (bytes < KB) return t('app.formatBytes.vB', { v: bytes })
  return bytes < KB * KB
    ? t('app.formatBytes.vKB', { v: withDecimals(bytes / KB, 1) })
    : t('app.formatBytes.vMB', { v: withDecimals(bytes / KB / KB, 1) })
}
