import { fitScaleInHoop } from '../../../shared/document/hoop-fit'
import { type HoopSize, hoopCentre } from '../../../shared/document/hoop-size'
import { type Box, boxCentre, boxHeight, boxWidth } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import { pointTransformed, transformScale } from '../../../shared/geometry/transform'
import { UNITS_PER_MM } from '../../../shared/geometry/units'

export interface FitPlan {
  readonly scaleFactor: number
  /** From where the scaled design lies to the middle of the hoop. */
  readonly dx: number
  readonly dy: number
  readonly resultWMm: number
  readonly resultHMm: number
}

/** A design is scaled about `anchor`, the middle of its nodes. Null when there is no room, or nothing with a size. */
export function fitToHoopPlan(
  box: Box,
  anchor: Point,
  hoop: HoopSize,
  marginMm: number,
  middle = hoopCentre(hoop),
): FitPlan | null {
  const [width, height] = [boxWidth(box) / UNITS_PER_MM, boxHeight(box) / UNITS_PER_MM]
  const scaleFactor = fitScaleInHoop(width, height, hoop, marginMm)
  if (!(scaleFactor > 0) || !Number.isFinite(scaleFactor)) return null
  const scaled = pointTransformed(boxCentre(box), transformScale(scaleFactor, scaleFactor, anchor))
  return {
    scaleFactor,
    dx: middle.x - scaled.x,
    dy: middle.y - scaled.y,
    resultWMm: width * scaleFactor,
    resultHMm: height * scaleFactor,
  }
}
