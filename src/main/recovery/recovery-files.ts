// A recovery copy on disk: a design file, the design's pictures, and a record that tells whose it is.
import { rm } from 'node:fs/promises'
import path from 'node:path'

export interface RecoveryMeta {
  version: 1
  /** The process that wrote the copy. */
  pid: number
  savedAt: number
  /** When that process was last known to be alive. */
  heartbeat: number
  /** The design's own file, or the one that a recovered design came from. */
  filePath: string | null
  name: string
}

export interface RecoveryFiles {
  qndlPath: string
  /** Large pictures are written when they change, not with every copy. Designs without any have no such file. */
  picturesPath: string
  metaPath: string
}

/** Tells this run from an earlier one that had the same process id, as the first process of a container has. */
export const THIS_RUN = Date.now().toString(36)

/** What the names of a run's files begin with. */
export const runPrefix = (pid: number, run: string): string => `recovery-${pid}-${run}-`

/** Finished or half-written files of one copy: what they have in common, and the process that wrote them. */
export const COPY_FILE = /^(recovery-(\d+)(?:-.+)?)\.(?:qndl|pictures|json)(?:\.tmp)?$/

export const recoveryFiles = (folder: string, stem: string): RecoveryFiles => ({
  qndlPath: path.join(folder, `${stem}.qndl`),
  picturesPath: path.join(folder, `${stem}.pictures`),
  metaPath: path.join(folder, `${stem}.json`),
})

/** The design first: a record alone is offered to nobody. */
export const everyFile = ({ qndlPath, picturesPath, metaPath }: RecoveryFiles): string[] => [
  qndlPath,
  `${qndlPath}.tmp`,
  picturesPath,
  `${picturesPath}.tmp`,
  metaPath,
  `${metaPath}.tmp`,
]

export async function removeCopy(files: RecoveryFiles): Promise<void> {
  for (const file of everyFile(files)) await rm(file, { force: true }).catch(() => {})
}
