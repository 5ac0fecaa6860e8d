// One design object as stitches: under-sew, cover and border, in the order in which they are sewn.

import { OPEN_FILL_SEW_TYPES } from '../../src/shared/document/sew-types'
import { isAppliqueShape, type Shape } from '../../src/shared/document/shape'
import { isRegionShape } from '../../src/shared/document/shape-types'
import type { ColumnCornerVerdict } from '../../src/shared/geometry/corners/corner-texts'
import { bodyOutline } from '../../src/shared/geometry/corners/shaped-outline'
import type { Point } from '../../src/shared/geometry/point'
import { columnRails } from '../../src/shared/geometry/shape-outline'
import { EngineError } from '../protocol/engine-error'
import { type BodySettings, bodySettings, lineSettings } from './body-settings'
import { Border, type SewnBorder } from './border'
import { columnLadders } from './columns/column-ladders'
import { sewColumn } from './columns/satin-column'
import { type Contour, holeContours, lineFrom, outerContour, wayAlong } from './contour'
import { holesStayFree, isLineType, lineFamilies, regionTypes } from './families'
import { Ground } from './ground'
import { runningPoints } from './lines/running'
import { sewLineShape } from './lines/sew-line'
import { flatPoints, regionOf } from './region'
import { Thread } from './thread'
import { sewUnderCover } from './under-sew/region-under-sew'

export interface SewnObject {
  /** The needle points of the body, under-sew first: x0, y0, x1, y1 … */
  body: Float64Array
  underSewn: number
  border?: SewnBorder
  column?: { verdict: ColumnCornerVerdict; halfWidth: number }
  /** Where a set corner radius was held back, the smallest that was possible, in millimetres. */
  cornersReducedToMm?: number | null
}

/** Stitches of runs that the border hides, in document units. */
const HIDDEN_RUN = 25

interface Pins {
  entry?: Point
  exit?: Point
}

const NOTHING: SewnObject = { body: new Float64Array(0), underSewn: 0 }

export function sewObject(shape: Shape): SewnObject {
  if (shape.manualStitches || shape.needlePoints) return { ...NOTHING, body: flatPoints(shape.points) }
  const region = isRegionShape(shape.type)
  if (shape.points.length < (region ? 3 : 2)) return NOTHING
  const settings = bodySettings(shape)
  const thread = new Thread(settings.longest)
  const pins = pinsOf(shape)
  if (shape.type === 'satinColumn' && columnRails(shape)) return sewColumnShape(shape, settings, thread, pins)
  if (region) return sewBlock(shape, settings, thread, pins)
  if (settings.sewType === 'notSewn') return NOTHING
  sewLineShape(shape, settings, thread, pins)
  return { ...NOTHING, body: sewn(thread) }
}

function sewColumnShape(shape: Shape, settings: BodySettings, thread: Thread, pins: Pins): SewnObject {
  const { ladders, verdict, reducedToMm } = columnLadders(shape)
  const length = ladders.reduce((sum, ladder) => sum + ladder.length, 0)
  const area = ladders.reduce((sum, ladder) => sum + ladder.length * ladder.meanWidth, 0)
  const column = { verdict, halfWidth: length > 0 ? area / length / 2 : 0 }
  const found = { column, cornersReducedToMm: reducedToMm }
  if (settings.sewType === 'notSewn') return { ...NOTHING, ...found }
  const underSewn = sewColumn(thread, ladders, settings, pins)
  return { body: sewn(thread), underSewn, ...found }
}

function sewBlock(shape: Shape, settings: BodySettings, thread: Thread, pins: Pins): SewnObject {
  if (isAppliqueShape(shape)) throw new EngineError("Appliqués aren't built yet.")
  const { sewType } = settings
  const border = shape.borderAttributes?.enabled ? new Border(shape, shape.borderAttributes) : null
  if (sewType === 'notSewn') return border ? { ...NOTHING, border: bareBorder(border, pins) } : NOTHING

  const outline = outerContour(shape, bodyOutline)
  const holes = holesStayFree(sewType) ? holeContours(shape, bodyOutline) : []
  if (pins.entry) thread.to(pins.entry.x, pins.entry.y)
  let underSewn = 0
  if (isLineType(sewType)) {
    sewContours([...holeContours(shape, bodyOutline), outline], settings, thread)
  } else {
    underSewn = sewRegion(
      shape,
      settings,
      thread,
      [outline, ...holes],
      bodyExit(border, outline, holes, pins),
    )
  }
  sewn(thread)
  const cornersReducedToMm = outline.reducedToMm
  if (!border) return { body: thread.needles(), underSewn, cornersReducedToMm }

  // The body ends with a run along the outline, under the border to come, which begins on its last point.
  const start = border.contours.length === 1 && pins.exit ? pins.exit : border.startNear(thread)
  for (const { x, y } of runningPoints(wayAlong(border.contours[0], thread, start), false, HIDDEN_RUN)) {
    thread.to(x, y)
  }
  return { body: thread.needles(), underSewn, border: border.sew(start, pins.exit), cornersReducedToMm }
}

function bareBorder(border: Border, { entry, exit }: Pins): SewnBorder {
  const start = border.startNear(exit ?? entry ?? border.contours[0].points[0])
  return border.sew(start, exit ?? entry)
}

/**
 * Where the body has to end. Towards a border it ends at the first contour that this sews; only an object without holes
 * does so by itself.
 */
function bodyExit(
  border: Border | null,
  outline: Contour,
  holes: readonly Contour[],
  { exit }: Pins,
): Point | undefined {
  if (!border) return exit
  if (border.contours.length > 1) return border.startNear(exit ?? border.contours[0].points[0])
  if (exit || holes.length === 0) return exit
  return border.startNear(outline.points.reduce((low, point) => (point.y > low.y ? point : low)))
}

/** Answers how many needle points are under-sew. */
function sewRegion(
  shape: Shape,
  settings: BodySettings,
  thread: Thread,
  [outline, ...holes]: readonly Contour[],
  exit: Point | undefined,
): number {
  const { sewType } = settings
  const region = regionOf(
    outline.points,
    holes.map(({ points }) => points),
  )
  const body = { shape, settings, region, thread, ground: new Ground(region), exit }
  if (settings.underSew && !OPEN_FILL_SEW_TYPES.includes(sewType)) sewUnderCover(body, settings.underSew)
  const underSewn = thread.settle()
  regionTypes[sewType as keyof typeof regionTypes].sew(body)
  return underSewn
}

/** A line type on a block runs along its contours. */
function sewContours(contours: readonly Contour[], settings: BodySettings, thread: Thread): void {
  const ground = new Ground(regionOf(contours[contours.length - 1].points, []))
  const sew = lineFamilies[settings.sewType as keyof typeof lineFamilies]
  for (const contour of contours) {
    const line = lineFrom(contour, thread.count > 0 ? thread : contour.points[0])
    const { x, y } = line.points[0]
    ground.runTo(thread, x, y)
    sew({ ...line, settings: lineSettings(settings), thread })
    thread.to(x, y)
  }
}

/** An object that ought to sew and has no stitch must not pass for one that has nothing to sew. */
function sewn(thread: Thread): Float64Array {
  if (thread.count < 2) throw new EngineError('This object is too thin to sew.')
  return thread.needles()
}

function pinsOf({ points, entryPointIndex, exitPointIndex }: Shape): Pins {
  const pin = (index: number | undefined) => (Number.isInteger(index) ? points[index!] : undefined)
  return { entry: pin(entryPointIndex), exit: pin(exitPointIndex) }
}
