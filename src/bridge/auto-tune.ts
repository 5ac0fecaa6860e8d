// Several versions of one picture are digitized and compared, and the user places one of them.
import type { Severity } from '../shared/preflight/findings'
import type { ColorStyles } from '../shared/tracing/traced/colour-styles'
import type { DroppedPath } from '../shared/tracing/traced/dropped-paths'
import type { TraceOptions } from '../shared/tracing/traced/trace-fields'
import type { ColorRole, Segmentation } from '../shared/tracing/traced/traced-picture'
import { notice, push, request } from './operation'

/** Whether the colour round the artwork is sewn. */
export type VersionBackground = 'unsewn' | 'stitched'

export interface AutoTuneVariant {
  readonly id: string
  readonly background: VersionBackground
  readonly colorRoles: readonly ColorRole[]
  readonly colorStyles: ColorStyles
  readonly droppedPaths: readonly DroppedPath[]
  readonly traceOptions: TraceOptions
  readonly fringes?: Segmentation['fringes']
}

export interface AutoTuneRequest {
  readonly imagePath: string
  /** The design whose hoop and thread the versions are made for. It stays as it is. */
  readonly tabId: string
  /** The longer side of what is sewn. */
  readonly targetLongerMm: number
  readonly variants: readonly AutoTuneVariant[]
}

export interface VersionIssue {
  readonly severity: Severity
  readonly label: string
}

/** What came of a variant. */
export type AutoTuneResult = { readonly id: string; readonly background: VersionBackground } & (
  | { readonly ok: false; readonly error: string }
  | {
      readonly ok: true
      readonly shapeCount: number
      readonly stitchCount: number
      readonly threadCount: number
      /** How much it looks like the picture, 0 to 100; null when the picture could not be compared. */
      readonly artworkScore: number | null
      readonly scoreFailure?: string
      /** Null when the design could not be checked. The worst first. */
      readonly issues: readonly VersionIssue[] | null
      /** A data URL. */
      readonly thumbnail: string
      /** Among those of its background, from 1. Known when the run is over; a design that was there before has none. */
      readonly rank?: number
      /** The version before it that has the same objects. */
      readonly sameAs?: string
    }
)

export type AutoTuneProgress =
  | { readonly type: 'begun'; readonly index: number }
  | { readonly type: 'done'; readonly index: number; readonly result: AutoTuneResult }

export const autoTuneOperations = {
  /** Answers when the run is over, or at once when it can't begin. */
  autoTuneStart:
    request<
      (
        wish: AutoTuneRequest,
      ) => { ok: true; results: readonly AutoTuneResult[]; cancelled: boolean } | { ok: false; error: string }
    >(),
  /** The version that is being made is finished first. */
  autoTuneCancel: notice<() => void>(),
  /** Puts a version of the last run into a design. */
  autoTunePlace:
    request<
      (variantId: string, tabId: string) => { ok: true; shapeCount: number } | { ok: false; error: string }
    >(),
  onAutoTuneProgress: push<(progress: AutoTuneProgress) => void>(),
}
