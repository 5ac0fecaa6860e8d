// A hoop or frame that can be chosen for a design, and how one is told from another.
import type { HoopShape, HoopSize } from '../document/hoop-size'
import type { MultiPositionSpec } from '../document/multi-hoop-layout'

/** What is worth knowing about a frame, besides how many positions it has. */
export type FrameNote = 'prSeries' | 'turnedHalfway' | 'movesItself' | 'earToEar'

/** Sizes in millimetres: of the sewing field, or of all that a frame with several positions covers. */
export interface CatalogueFrame {
  readonly id: string
  readonly name: string
  /** The machine's maker, or `OWN_BRAND`. */
  readonly brand: string
  readonly width: number
  readonly height: number
  readonly shape: HoopShape
  readonly note?: FrameNote
  readonly cap?: true
  /** Of a frame that is hooped once and that the machine moves from one position to the next. */
  readonly positions?: MultiPositionSpec
}

export type PositionsFrame = CatalogueFrame & { readonly positions: MultiPositionSpec }

export const OWN_BRAND = 'My frames'

export const FRAME_KINDS = ['rectangle', 'square', 'round', 'oval', 'cap'] as const
export type FrameKind = (typeof FRAME_KINDS)[number]

export function frameKind({ width, height, shape, cap }: HoopSize & { cap?: true }): FrameKind {
  if (cap) return 'cap'
  if (shape === 'circle') return 'round'
  if (shape === 'oval') return 'oval'
  return width === height ? 'square' : 'rectangle'
}

/** The same field, whatever the names. */
export const sameFrame = (a: HoopSize, b: HoopSize): boolean =>
  a.width === b.width && a.height === b.height && (a.shape ?? 'rect') === (b.shape ?? 'rect')

/** The largest rectangle inside the field, to the tenth of a millimetre. */
export function rectangleInFrame({ width, height, shape }: HoopSize): Pick<HoopSize, 'width' | 'height'> {
  if (shape !== 'circle' && shape !== 'oval') return { width, height }
  const inside = (side: number) => Math.floor(side * Math.SQRT1_2 * 10) / 10
  return { width: inside(width), height: inside(height) }
}
