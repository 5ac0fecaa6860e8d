// What the stitch engine is asked, and answers, when it writes machine files.
import type { EngineFailure } from '../engine/messages'
import type { ProblemName } from '../engine/problems'
import type { Point } from '../geometry/point'
import type { Size } from '../geometry/size'
import type { ExportStitchBlock } from './stitch-block'

/** What will be other than the user may expect: English sentences, and the same by name for other languages. */
export interface FileWarnings {
  readonly warnings?: readonly string[]
  readonly warning_problems?: readonly {
    readonly problem: ProblemName
    readonly values: Readonly<Record<string, string | number>>
  }[]
}

/** How a design lies in its hoop. */
export interface HoopPlace {
  /** The point of the blocks that lies at the middle of the machine's hoop. */
  readonly origin: Point
  /** As the user sees it: it may lie across. */
  readonly hoop: Size
}

/** The format of each file is that of its name. */
export interface ExportRequest extends Partial<HoopPlace> {
  readonly stitch_blocks: readonly ExportStitchBlock[]
  readonly file_path?: string
  /** In place of `file_path`, for several files of one design: it takes longer to hand over than to write. */
  readonly file_paths?: readonly string[]
}

export interface WrittenFile extends FileWarnings {
  readonly stitch_count: number
  readonly color_count: number
}

/** For several files, what became of each. One that can't be written stops none of the others. */
export type ExportAnswer =
  WrittenFile | { readonly files: readonly (WrittenFile | { readonly error: EngineFailure })[] }

export interface ConvertRequest {
  readonly input_path: string
  readonly outputs: readonly { readonly format: string; readonly path: string }[]
}

export interface ConvertAnswer {
  /** Warned of when it may be damaged. */
  readonly source: WrittenFile
  /** One for each output, whatever became of the others. */
  readonly results: readonly ConvertedFile[]
}

export interface ConvertedFile extends FileWarnings, Pick<EngineFailure, 'problem' | 'values'> {
  readonly format: string
  readonly path: string
  readonly ok: boolean
  readonly bytes: number
  readonly stitch_count: number | null
  readonly warnings: readonly string[]
  /** It was read back, and every stitch compared. */
  readonly verified: boolean
  /** Why it could not be written, in English; `problem` names it. */
  readonly error?: string
}
