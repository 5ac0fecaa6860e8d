import type { DesignDocument } from '../../shared/document/design-document'
import { designUpdate } from '../../shared/document/edits/design-update'
import { copies } from '../compute'
import type { PackedCopy } from '../design-file/pack-copy'
import { packDesign } from '../design-file/pack-design'
import { log } from '../log'
import { type RecoveryFiles, writeCopyFile } from './recovery-files'

/** So many objects are told at once: the window is served between one portion and the next. */
const PORTION = 100

/** Writes one recovery copy again and again. Packing it is left to a thread, which is told what changed since. */
export class CopyWriter {
  /** What the thread and the disk know. */
  #written: DesignDocument | null = null

  constructor(private readonly files: Pick<RecoveryFiles, 'qndlPath' | 'picturesPath'>) {}

  async write(design: DesignDocument): Promise<void> {
    const { qndlPath, picturesPath } = this.files
    const before = this.#written
    this.#written = null
    const packed = (before && (await this.#packed(before, design))) ?? (await this.#packed(null, design))
    // Without the thread the work is no less worth saving.
    if (!packed) return writeCopyFile(qndlPath, await packDesign(design))
    if (packed.pictures) await writeCopyFile(picturesPath, packed.pictures)
    await writeCopyFile(qndlPath, packed.design)
    this.#written = design
  }

  /** After the copy was removed. */
  forget(): void {
    if (this.#written) void copies('forgetCopy', this.files.qndlPath).catch(() => {})
    this.#written = null
  }

  async #packed(before: DesignDocument | null, design: DesignDocument): Promise<PackedCopy | null> {
    const { qndlPath } = this.files
    try {
      if (before) await copies('updateCopy', qndlPath, designUpdate(before, design))
      else await this.#tellWhole(design)
      return await copies('packCopy', qndlPath)
    } catch (error) {
      log.warn(`[autosave] The thread for recovery copies gave no answer: ${(error as Error).message}`)
      return null
    }
  }

  async #tellWhole(design: DesignDocument): Promise<void> {
    const { qndlPath } = this.files
    const { shapes } = design
    await copies('beginCopy', qndlPath, designUpdate(null, { ...design, shapes: [] }))
    for (let told = 0; told < shapes.length; told += PORTION) {
      const portion = shapes.slice(told, told + PORTION)
      await copies('updateCopy', qndlPath, { shapes: [[0, told], ...portion], fields: {} })
    }
  }
}
