// The user's own frames with several positions.
import type { MultiPositionSpec } from '../../shared/document/multi-hoop-layout'
import { MULTI_HOOP_LIMITS } from '../../shared/document/multi-hoop-limits'
import { type CatalogueFrame, OWN_BRAND } from '../../shared/frames/frame'
import { trimMm } from '../../shared/geometry/units'
import { FRAME_SIDE_MAX_MM } from '../../shared/preferences/new-design-frame'
import { t } from '../localisation'
import type { FrameLibrary } from './frame-library'

export const POSITIONS_MIN = 2
export const POSITIONS_MAX = MULTI_HOOP_LIMITS.cells.max

/** All that the frame covers. */
export function wholeSize({ field, count, axis, stepMm }: MultiPositionSpec) {
  const travel = (count - 1) * stepMm
  return {
    width: trimMm(field.width + (axis === 'horizontal' ? travel : 0)),
    height: trimMm(field.height + (axis === 'vertical' ? travel : 0)),
  }
}

/** What is wrong with a frame that the user describes, in a sentence; null for a sound one. */
export function positionsProblem(positions: MultiPositionSpec): string | null {
  const { field, count, axis, stepMm } = positions
  const along = axis === 'vertical' ? field.height : field.width
  if (!(field.width > 0 && field.height > 0)) return t('multiHoop.own.noField')
  if (Math.max(field.width, field.height) > FRAME_SIDE_MAX_MM) return t('framePicker.errTooLarge')
  if (!Number.isInteger(count) || count < POSITIONS_MIN || count > POSITIONS_MAX) {
    return t('multiHoop.own.wrongCount', { min: POSITIONS_MIN, max: POSITIONS_MAX })
  }
  if (!(stepMm > 0)) return t('multiHoop.own.noStep')
  if (stepMm >= along) return t('multiHoop.own.noOverlap', { step: stepMm, along })
  const { width, height } = wholeSize(positions)
  return Math.max(width, height) > FRAME_SIDE_MAX_MM ? t('framePicker.errTooLarge') : null
}

/** Keeps a frame, once, and tells which one of the library it is. */
export function addPositionsFrame(
  library: FrameLibrary,
  typedName: string,
  positions: MultiPositionSpec,
  id: string,
): { library: FrameLibrary; frame: CatalogueFrame } {
  const { width, height } = wholeSize(positions)
  const name = typedName.trim() || t('framePicker.multiPosition', { width, height })
  const known = library.custom.find(
    (frame) => frame.name === name && frame.positions && samePositions(frame.positions, positions),
  )
  if (known) return { library, frame: known }
  const frame = {
    id,
    name,
    brand: OWN_BRAND,
    width,
    height,
    shape: 'rect',
    positions,
  } as const
  return { library: { ...library, custom: [...library.custom, frame] }, frame }
}

const samePositions = (a: MultiPositionSpec, b: MultiPositionSpec): boolean =>
  a.field.width === b.field.width &&
  a.field.height === b.field.height &&
  a.count === b.count &&
  a.axis === b.axis &&
  a.stepMm === b.stepMm &&
  !!a.rotating === !!b.rotating
