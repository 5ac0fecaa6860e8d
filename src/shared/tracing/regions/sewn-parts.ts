// How each object that was made from a traced region is sewn.
import { defaultSewAttributes, type SewAttributes } from '../../document/settings/sew-attributes'
import type { SewType } from '../../document/settings/sew-types'
import { boxDiagonal, pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import type { PipelineParams } from '../traced/pipeline-params'
import { cleanRowDirection } from './row-direction'
import { areaSewing, SATIN_SEWING, suggestImageSewAttributes } from './suggested-sewing'

export interface SewnPart {
  readonly role: 'fill' | 'outline' | 'column'
  readonly outline: readonly Point[]
  readonly holes?: readonly (readonly Point[])[]
  /** What the user has chosen for its colour. */
  readonly sewType?: SewType
  /** Satin would hold no thread there, or lies badly beneath letters. */
  readonly isNoSatin?: boolean
  /** A line of short stitches, as the curves of small letters need them. */
  readonly isLetter?: boolean
}

/** Its stitches are so short that a smile of 3 mm is a curve. */
const CURVED_LINE: SewAttributes = { ...defaultSewAttributes('runningPattern'), density: 1 }
/** Letters of 2 mm can only be read with shorter ones. */
const TINY_LINE: SewAttributes = { ...CURVED_LINE, density: 1.5 }
/** In document units. */
const TINY = 35

const NO_HOLES: NonNullable<SewnPart['holes']> = []

export function sewingOf(
  part: SewnPart,
  params?: Partial<PipelineParams>,
  options?: { readonly compactInserts?: boolean },
): SewAttributes {
  const sewing = usualSewing(part, params, options)
  const { outline, holes = NO_HOLES } = part
  if (sewing.sewType !== 'fill' || sewing.direction !== null) return sewing
  const direction = cleanRowDirection(outline, holes)
  return direction === null ? sewing : { ...sewing, direction }
}

function usualSewing(
  part: SewnPart,
  params?: Partial<PipelineParams>,
  { compactInserts = true } = {},
): SewAttributes {
  const { role, outline, holes, sewType, isNoSatin } = part
  if (part.isLetter && !sewType) return boxDiagonal(pointsBox(outline)!) < TINY ? TINY_LINE : CURVED_LINE
  if (role === 'column') return SATIN_SEWING
  const suggested = suggestImageSewAttributes(outline, role, { params, holes, compactInserts })
  // The density of rows would lay a satin twice over.
  if (sewType === 'satin') return suggested.sewType === 'satin' ? suggested : SATIN_SEWING
  if (sewType) return { ...suggested, sewType }
  return isNoSatin && suggested.sewType === 'satin' ? areaSewing(outline, holes) : suggested
}
