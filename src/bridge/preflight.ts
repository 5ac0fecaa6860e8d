import type { Shape } from '../shared/document/shape'
import type { FlatPoints } from '../shared/geometry/flat-points'
import type { PreflightResult } from '../shared/preflight/findings'
import { request } from './operation'

/** What is sewn of one object. */
export interface ShapeStitchRuns {
  readonly body: FlatPoints
  readonly border: FlatPoints
  /** Needle points before which the border is cut. */
  readonly borderBreaks?: readonly number[]
  /** How many needle points of the body are under-sew. */
  readonly underlayCount: number
}

export interface PreflightTrial {
  /** What is to be tried; without one the design is checked as it is. */
  readonly command?: unknown
  readonly wantRuns?: boolean
}

/** What the checks say after a command that was only tried, or why the design refuses it. */
export type PreflightPreview =
  | {
      readonly ok: true
      readonly result: PreflightResult
      readonly shapes: readonly Shape[]
      /** By object, when they were asked for. */
      readonly runs?: Readonly<Record<string, ShapeStitchRuns>>
    }
  | { readonly ok: false; readonly error: string }

/** Without a tab id the design in front is meant; one that names a closed design is refused. */
export const preflightOperations = {
  /** Checks a design by the stitches that go to the machine. */
  runPreflight: request<(tabId?: string | null) => PreflightResult>(),
  previewPreflight: request<(trial: PreflightTrial, tabId?: string | null) => PreflightPreview>(),
}
