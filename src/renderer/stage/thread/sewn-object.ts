import type { Point } from '../../../shared/geometry/point'
import type { GeneratedStitches } from '../../../shared/stitches/object-stitches'
import type { Laid } from '../../../shared/thread-look/thread-run'

export interface Rim {
  readonly colour: string
  /** Of the canvas, which is seen between thin stitches. */
  readonly ground: string
  /** Pixels of the screen, half of them on each side of what it lies under. */
  readonly width: number
}

/** What is sewn for one object, with what the canvas needs to draw it. Records are never changed in place. */
export interface SewnObject {
  readonly color: string
  readonly stitches: Pick<
    GeneratedStitches,
    'stitches' | 'underlayCount' | 'borderStitches' | 'runBreaks' | 'borderBreaks'
  >
  /** How high the foam under the stitches is; none when they lie flat. */
  readonly foamMm?: number
  /** How its body is sewn, where that is known: the stitches can't always tell. */
  readonly laid?: Laid
  /** Rows of a photo's threads lie side by side, and each is a part of the picture. */
  readonly isOfPhoto?: boolean
  /** The fabric of an appliqué, under the stitches: its outline and the holes cut out of it. */
  readonly fabric?: { readonly colour: string; readonly rings: readonly (readonly Point[])[] }
  /** Sets thread off from a canvas of nearly its colour. */
  readonly rim?: Rim
  /** Travels and ties that lead to the object, and those that lead on. */
  readonly before?: readonly Float64Array[]
  readonly after?: readonly Float64Array[]
}

export type StitchLook = 'stitch' | 'solid' | 'realistic'
