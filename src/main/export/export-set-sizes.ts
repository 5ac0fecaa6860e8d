import type { ExportSetConfig } from '../../bridge/export'
import { isRecord } from '../../shared/document/is-record'
import { settingsFile } from '../disk/settings-file'
import { folders } from '../folders'
import { log } from '../log'

/** 2, 3, 4 and 5 inches. */
const DEFAULT_SET_SIZES_MM = [50.8, 76.2, 101.6, 127]
const LARGEST_MM = 1000

/** The size to a hundredth of a millimetre; null for what is none. */
export function usableSize(raw: unknown): number | null {
  const size = typeof raw === 'number' || typeof raw === 'string' ? Number(raw) : 0
  return size > 0 && size <= LARGEST_MM ? Math.round(size * 100) / 100 || null : null
}

/** Ascending sizes without repeats; the default ones when none is left. */
function sanitizeSizes(raw: unknown): number[] {
  const sizes = Array.isArray(raw) ? raw.flatMap((size) => usableSize(size) ?? []) : []
  return sizes.length ? [...new Set(sizes)].sort((a, b) => a - b) : [...DEFAULT_SET_SIZES_MM]
}

const file = settingsFile(
  'export-set.json',
  (stored): ExportSetConfig => ({ sizesMm: sanitizeSizes(isRecord(stored) ? stored.sizesMm : null) }),
)

export let exportSetConfig: ExportSetConfig = { sizesMm: sanitizeSizes(null) }

export async function loadExportSetConfig(userDataFolder: string): Promise<void> {
  exportSetConfig = await file.load(userDataFolder)
}

export async function setExportSetConfig({ sizesMm }: ExportSetConfig): Promise<ExportSetConfig> {
  exportSetConfig = { sizesMm: sanitizeSizes(sizesMm) }
  await file
    .save(folders.userData, exportSetConfig)
    .catch((error) => log.warn('[export-set] Save config failed:', error.message))
  return exportSetConfig
}
