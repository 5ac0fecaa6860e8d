// The finished size is that of what is sewn, not of the picture. It follows when paths come and go.
import { fitScaleInHoop, HOOP_FILL_FRACTION } from '../../shared/document/hoop-fit'
import type { HoopSize } from '../../shared/document/hoop-size'
import { type Box, boxCentre, boxHeight, boxWidth } from '../../shared/geometry/box'
import { trimMm } from '../../shared/geometry/units'
import type { TracedRegion } from '../../shared/tracing/traced/traced-picture'

export interface FinishedSize {
  /** 0 is not set. */
  readonly targetWidthMm: number
  readonly targetHeightMm: number
}

export const longerTargetMm = ({ targetWidthMm, targetHeightMm }: FinishedSize): number =>
  Math.max(targetWidthMm, targetHeightMm)

export function fittedToHoop(box: Box, hoop: HoopSize): FinishedSize {
  const scale = fitScaleInHoop(boxWidth(box), boxHeight(box), hoop) * HOOP_FILL_FRACTION
  return { targetWidthMm: trimMm(boxWidth(box) * scale), targetHeightMm: trimMm(boxHeight(box) * scale) }
}

export type Side = 'width' | 'height'

export const longerSide = ({ targetWidthMm, targetHeightMm }: FinishedSize): Side =>
  targetWidthMm >= targetHeightMm ? 'width' : 'height'

/** The size after one of its sides was typed. */
export function sizedByTyping(box: Box, side: Side, mm: number): FinishedSize {
  const [width, height] = [boxWidth(box), boxHeight(box)]
  const aspect = width > 0 && height > 0 ? width / height : 1
  return side === 'width'
    ? { targetWidthMm: trimMm(mm), targetHeightMm: trimMm(mm / aspect) }
    : { targetWidthMm: trimMm(mm * aspect), targetHeightMm: trimMm(mm) }
}

/** The size for what is sewn now: the side that was typed stays as it is, and what was never typed fits the hoop. */
export function sizeFor(
  box: Box,
  { typedSide, targetWidthMm, targetHeightMm }: FinishedSize & { readonly typedSide: Side | null },
  hoop: HoopSize,
): FinishedSize {
  const mm = typedSide === 'width' ? targetWidthMm : targetHeightMm
  return typedSide && mm > 0 ? sizedByTyping(box, typedSide, mm) : fittedToHoop(box, hoop)
}

/** Round artwork has no corners that a round hoop would have to hold. */
export function isLargerThanHoop(
  paths: readonly Pick<TracedRegion, 'points'>[],
  box: Box,
  { targetWidthMm, targetHeightMm }: FinishedSize,
  { width, height, shape }: HoopSize,
): boolean {
  if (targetWidthMm > width || targetHeightMm > height) return true
  if (shape !== 'circle' && shape !== 'oval') return false
  const centre = boxCentre(box)
  const across = (2 * targetWidthMm) / boxWidth(box) / width
  const down = (2 * targetHeightMm) / boxHeight(box) / height
  return paths.some(({ points }) =>
    points.some(({ x, y }) => Math.hypot((x - centre.x) * across, (y - centre.y) * down) > 1),
  )
}

/** A new trace moves the box by less than this, which is no reason to trace again. */
const SAME_BOX_PX = 1

export const boxesAreAlike = (a: Box | null, b: Box): boolean =>
  !!a &&
  (['minX', 'minY', 'maxX', 'maxY'] as const).every((side) => Math.abs(a[side] - b[side]) < SAME_BOX_PX)
