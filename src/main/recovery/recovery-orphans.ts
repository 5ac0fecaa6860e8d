// Finds the recovery copies of runs that died. A run that lives keeps the records of its copies fresh.
import { readdir, readFile, rename, stat } from 'node:fs/promises'
import { givenDesignName } from '../../shared/document/design-name'
import { openArchive } from '../design-file/design-archive'
import { loadQndl } from '../design-file/design-file'
import {
  COPY_FILE,
  everyFile,
  type RecoveryFiles,
  type RecoveryMeta,
  recoveryFiles,
  removeCopy,
  runPrefix,
  THIS_RUN,
} from './recovery-files'

/** Older records are those of a run that died. */
export const HEARTBEAT_STALE_MS = 60_000

/** A copy that a dead process left behind. */
export interface RecoveryOrphan extends RecoveryFiles {
  meta: RecoveryMeta
}

/** The copies that earlier runs left in the folder, the newest first. What can't be read any more is cleared away. */
export async function findOrphans(
  folder: string,
  { now = Date.now(), pid = process.pid, run = THIS_RUN } = {},
): Promise<RecoveryOrphan[]> {
  const names = await readdir(folder).catch(() => [])
  const owners = new Map(names.flatMap((name) => ownerOf(name) ?? []))
  const orphans: RecoveryOrphan[] = []
  for (const [stem, owner] of owners) {
    if (stem.startsWith(runPrefix(pid, run))) continue
    const files = recoveryFiles(folder, stem)
    const record = await readRecord(files.metaPath)
    const heartbeat = record?.heartbeat ?? (await lastWritten(files))
    const isDead = owner === pid || now - heartbeat > HEARTBEAT_STALE_MS || !isPidAlive(owner)
    if (!isDead) continue
    await finishCopy(files)
    const savedAt = await timeOf(files.qndlPath)
    const meta = savedAt && (record ?? (await recordOf(files, owner, savedAt)))
    if (meta) orphans.push({ ...files, meta })
    else await removeCopy(files)
  }
  return orphans.sort((a, b) => b.meta.savedAt - a.meta.savedAt)
}

function ownerOf(name: string): [[stem: string, owner: number]] | null {
  const [, stem, owner] = COPY_FILE.exec(name) ?? []
  return stem ? [[stem, Number(owner)]] : null
}

async function readRecord(metaPath: string): Promise<RecoveryMeta | null> {
  try {
    const meta = JSON.parse(await readFile(metaPath, 'utf8'))
    return typeof meta?.pid === 'number' && typeof meta.heartbeat === 'number' ? meta : null
  } catch {
    return null
  }
}

/** A run that died between writing its newest copy and renaming it has left that copy whole. */
async function finishCopy({ qndlPath }: RecoveryFiles) {
  const beside = `${qndlPath}.tmp`
  if (!(await timeOf(beside))) return
  const loaded = await loadQndl(beside).catch(() => null)
  if (loaded && !loaded.damage) await rename(beside, qndlPath)
}

/** A record for a copy whose run died before it wrote one; null when the copy is no design file. */
async function recordOf({ qndlPath }: RecoveryFiles, pid: number, savedAt: number) {
  try {
    await openArchive(qndlPath)
  } catch (error) {
    // A file that can't be reached may be read another time.
    if (!(error as NodeJS.ErrnoException).code) return null
  }
  const name = await loadQndl(qndlPath).then(
    ({ design }) => givenDesignName(design.name) ?? '',
    () => '',
  )
  return { version: 1, pid, savedAt, heartbeat: savedAt, filePath: null, name } satisfies RecoveryMeta
}

const timeOf = (file: string): Promise<number> =>
  stat(file).then(
    ({ mtimeMs }) => mtimeMs,
    () => 0,
  )

const lastWritten = async (files: RecoveryFiles): Promise<number> =>
  Math.max(...(await Promise.all(everyFile(files).map(timeOf))))

function isPidAlive(pid: number): boolean {
  try {
    process.kill(pid, 0)
    return true
  } catch (error) {
    // The process is there, but belongs to somebody else.
    return (error as NodeJS.ErrnoException).code === 'EPERM'
  }
}
