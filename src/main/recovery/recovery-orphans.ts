// Finds the recovery copies of runs that died. Only one application runs with these files at a time: every copy that isn't of
// this run is of a dead one, whatever process has its number by now, and whatever the clock says.
import { access, readdir, readFile, rm, stat } from 'node:fs/promises'
import path from 'node:path'
import * as z from 'zod'
import { renamePatiently } from '../../node/write-file'
import { givenDesignName } from '../../shared/document/design-name'
import { openArchive } from '../design-file/design-archive'
import { loadQndl } from '../design-file/design-file'
import {
  copyOf,
  type RecoveryFiles,
  type RecoveryMeta,
  recoveryFiles,
  removeCopy,
  runPrefix,
  THIS_RUN,
} from './recovery-files'

/** A copy that a dead process left behind. */
export interface RecoveryOrphan extends RecoveryFiles {
  meta: RecoveryMeta
}

/** The copies that earlier runs left in the folder, the newest first. What can't be read any more is cleared away. */
export async function findOrphans(
  folder: string,
  { pid = process.pid, run = THIS_RUN } = {},
): Promise<RecoveryOrphan[]> {
  const names = await readdir(folder).catch(() => [])
  const copies = new Map(names.flatMap((name) => stemAndPid(name)))
  const orphans: RecoveryOrphan[] = []
  for (const [stem, owner] of copies) {
    if (stem.startsWith(runPrefix(pid, run))) continue
    const files = recoveryFiles(folder, stem)
    const begun = names.filter((name) => name.endsWith('.tmp') && copyOf(name)?.stem === stem)
    for (const name of begun) await settleBegun(path.join(folder, name), files)
    const meta = (await readRecord(files)) ?? (await recordOf(files, owner))
    if (meta) orphans.push({ ...files, meta })
    else await removeCopy(files)
  }
  return orphans.sort((a, b) => b.meta.savedAt - a.meta.savedAt)
}

function stemAndPid(name: string): [stem: string, pid: number][] {
  const copy = copyOf(name)
  return copy ? [[copy.stem, copy.pid]] : []
}

/** A run that died between writing its newest copy and renaming it has left that copy whole. */
async function settleBegun(file: string, { qndlPath }: RecoveryFiles) {
  const isDesign = path.basename(file).includes(path.basename(qndlPath))
  const loaded = isDesign && (await loadQndl(file).catch(() => null))
  // Where somebody holds it, it is found again at the next start.
  if (loaded && !loaded.damage) await renamePatiently(file, qndlPath).catch(() => {})
  else await rm(file, { force: true }).catch(() => {})
}

const RecoveryMetaSchema: z.ZodType<RecoveryMeta> = z.object({
  version: z.literal(1),
  pid: z.number(),
  savedAt: z.number().refine((time) => !Number.isNaN(new Date(time).valueOf())),
  filePath: z.string().nullable(),
  name: z.string(),
})

/** Null when there is none that can be read, or no copy with it. */
async function readRecord({ qndlPath, metaPath }: RecoveryFiles): Promise<RecoveryMeta | null> {
  try {
    await access(qndlPath)
    return RecoveryMetaSchema.parse(JSON.parse(await readFile(metaPath, 'utf8')))
  } catch {
    return null
  }
}

/** A record for a copy whose run died before it wrote one; null when there is no copy, or the copy is no design file. */
async function recordOf({ qndlPath }: RecoveryFiles, pid: number): Promise<RecoveryMeta | null> {
  const savedAt = await stat(qndlPath).then(
    ({ mtimeMs }) => mtimeMs,
    () => null,
  )
  if (savedAt === null) return null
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
  return { version: 1, pid, savedAt, filePath: null, name }
}
