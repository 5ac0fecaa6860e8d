// Keeps a copy of an unsaved design on disk, so that the work survives a crash. The copy is a design file with a record
// beside it.
import { rmSync } from 'node:fs'
import { makeFolder } from '../../node/make-folder'
import type { CopiedDesign } from '../design-file/pack-design'
import { CopyWriter } from './copy-writer'
import {
  everyFile,
  type RecoveryFiles,
  type RecoveryMeta,
  recoveryFiles,
  removeCopy,
  runPrefix,
  THIS_RUN,
  writeCopyFile,
} from './recovery-files'

/** From the first unsaved change to its copy. */
const AUTOSAVE_DELAY_MS = 5_000

/** What the autosaver asks about its design. */
export interface AutosavedDesign {
  isDirty(): boolean
  getState(): CopiedDesign
  filePath(): string | null
  name(): string
}

export interface AutosaverOptions {
  folder: string
  design: AutosavedDesign
  /** Tells the open designs of one process apart. */
  key: string
  /** The copy to go on with, of a design that was recovered. */
  copy?: RecoveryFiles
  pid?: number
  run?: string
  delayMs?: number
  onError?(error: Error): void
  /** The copy is on disk, or nothing would be lost without it. */
  onSafe?(): void
}

export class Autosaver {
  readonly qndlPath: string
  readonly picturesPath: string
  readonly metaPath: string
  readonly #writer: CopyWriter
  readonly #options: Required<Omit<AutosaverOptions, 'copy'>>
  #pending: NodeJS.Timeout | null = null
  /** One piece of work on the files after another. */
  #work: Promise<unknown> = Promise.resolve()
  #isOnDisk: boolean
  #isOver = false

  constructor({ copy, ...options }: AutosaverOptions) {
    this.#options = {
      pid: process.pid,
      run: THIS_RUN,
      delayMs: AUTOSAVE_DELAY_MS,
      onError() {},
      onSafe() {},
      ...options,
    }
    const { folder, pid, run, key } = this.#options
    this.#isOnDisk = copy !== undefined
    const files = copy ?? recoveryFiles(folder, runPrefix(pid, run) + key)
    this.qndlPath = files.qndlPath
    this.picturesPath = files.picturesPath
    this.metaPath = files.metaPath
    this.#writer = new CopyWriter(files)
  }

  /** Writes no more copies by itself, and leaves the last one where it is. */
  stop() {
    if (this.#pending) clearTimeout(this.#pending)
    this.#pending = null
  }

  /**
   * The design was changed or saved. The copy follows some time after the first of a series of changes, and goes when
   * nothing is left to lose.
   */
  noteChange() {
    if (this.#isOver) return
    if (!this.#options.design.isDirty()) {
      this.stop()
      if (this.#isOnDisk) void this.clear()
      return
    }
    this.#pending ??= setTimeout(() => {
      this.#pending = null
      void this.writeNow()
    }, this.#options.delayMs)
  }

  /** Whether the design is safe afterwards: its copy is on disk, or nothing would be lost. A failure is reported. */
  async writeNow(): Promise<boolean> {
    this.stop()
    try {
      await this.#next(() => this.#write())
      this.#options.onSafe()
      return true
    } catch (error) {
      this.#options.onError(error as Error)
      return false
    }
  }

  /** Takes the copy away, after a save or when the user gave the changes up. */
  clear(): Promise<void> {
    this.stop()
    return this.#next(() => this.#remove())
  }

  /** The same in the last moments of the process, when nothing can be waited for. */
  clearSync() {
    this.stop()
    this.#isOver = true
    this.#isOnDisk = false
    for (const file of everyFile(this)) {
      try {
        rmSync(file, { force: true })
      } catch {
        // The next start offers it.
      }
    }
  }

  /** The design was closed: no copy is left, and none is written any more. */
  dispose(): Promise<void> {
    this.#isOver = true
    return this.clear()
  }

  async #write() {
    const { design, folder, pid } = this.#options
    if (this.#isOver || !design.isDirty()) return
    await makeFolder(folder, 0o700)
    await this.#writer.write(design.getState())
    const record: RecoveryMeta = {
      version: 1,
      pid,
      savedAt: Date.now(),
      filePath: design.filePath(),
      name: design.name(),
    }
    await writeCopyFile(this.metaPath, JSON.stringify(record))
    this.#isOnDisk = true
    // It may have been saved or closed meanwhile.
    if (this.#isOver || !design.isDirty()) await this.#remove()
  }

  async #remove() {
    this.#isOnDisk = false
    this.#writer.forget()
    await removeCopy(this)
    this.#options.onSafe()
  }

  #next<T>(task: () => Promise<T>): Promise<T> {
    const done = this.#work.then(task)
    this.#work = done.catch(() => {})
    return done
  }
}
