// The border of a block: one line or band round the object, and round its holes when it asks for that.
import { isFancyBorderSewType, LEGACY_BORDER_WIDTH_MM } from '../../src/shared/document/border-attributes'
import type { Shape } from '../../src/shared/document/shape'
import { borderOutline } from '../../src/shared/geometry/corners/shaped-outline'
import type { Point } from '../../src/shared/geometry/point'
import { sewnHoles } from '../../src/shared/geometry/shape-outline'
import type { LineSettings } from './body'
import { jaggedSettings, longestStitch } from './body-settings'
import { contourFrom, lineCorners } from './contour'
import { borderFamilies } from './families'
import { Thread } from './thread'

export interface SewnBorder {
  needles: Float64Array
  /** A new run begins at each of these points. */
  breaks: number[]
}

type Border = NonNullable<Shape['borderAttributes']>

/** @param start where the thread comes from; the border begins and ends at the nearest place of its last contour */
export function sewBorder(shape: Shape, border: Border, start: Point | undefined): SewnBorder {
  const outline = borderOutline(shape)
  const holes = border.holeBorders && !isFancyBorderSewType(border.sewType) ? sewnHoles(shape) : []
  const contours = [
    ...holes.filter((hole) => hole.length >= 3).map((hole) => contourFrom(hole, [], true, start)),
    contourFrom(outline.points, lineCorners(outline), false, start),
  ]
  const thread = new Thread(longestStitch(shape.sewAttributes.maxStitchLengthMm))
  const breaks: number[] = []
  const sew = borderFamilies[border.sewType]
  for (const contour of contours) {
    const begun = thread.count
    if (begun > 0) breaks.push(begun)
    const { x, y } = contour.points[0]
    thread.jumpTo(x, y)
    sew({ ...contour, settings: borderSettings(border), thread })
    thread.to(x, y)
  }
  return { needles: thread.needles(), breaks }
}

const borderSettings = (border: Border): LineSettings => ({
  density: border.density,
  pitch: 10 / border.density,
  pull: border.pullCompensation * 10,
  underSew: null,
  patternId: null,
  jagged: jaggedSettings(border),
  width: (border.widthMm ?? LEGACY_BORDER_WIDTH_MM) * 10,
  lock: border.bandLock ?? null,
})
