// One design object as stitches: under-sew, cover and border, in the order in which they are sewn.

import { OPEN_FILL_SEW_TYPES } from '../../src/shared/document/sew-types'
import { isAppliqueShape, type Shape } from '../../src/shared/document/shape'
import { isRegionShape } from '../../src/shared/document/shape-types'
import type { ColumnCornerVerdict } from '../../src/shared/geometry/corners/corner-texts'
import { bodyOutline, type SewnOutline } from '../../src/shared/geometry/corners/shaped-outline'
import type { Point } from '../../src/shared/geometry/point'
import { columnRails, sewnHoles } from '../../src/shared/geometry/shape-outline'
import { EngineError } from '../protocol/engine-error'
import { type BodySettings, bodySettings, lineSettings } from './body-settings'
import { type SewnBorder, sewBorder } from './border'
import { columnLadders } from './columns/column-ladders'
import { sewColumn } from './columns/satin-column'
import { contourFrom, lineCorners } from './contour'
import { isLineType, lineFamilies, regionTypes } from './families'
import { Ground } from './ground'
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

function sewBlock(shape: Shape, settings: BodySettings, thread: Thread, { entry, exit }: Pins): SewnObject {
  if (isAppliqueShape(shape)) throw new EngineError("Appliqués aren't built yet.")
  const outline = bodyOutline(shape)
  const border = shape.borderAttributes?.enabled ? shape.borderAttributes : null
  const { sewType } = settings
  let underSewn = 0
  if (sewType !== 'notSewn') {
    if (entry) thread.to(entry.x, entry.y)
    if (isLineType(sewType)) sewContours(shape, outline, settings, thread)
    else underSewn = sewRegion(shape, outline, settings, thread, exit)
    sewn(thread)
  } else if (!border) return NOTHING

  const cornersReducedToMm = outline.reducedToMm
  if (!border) return { body: thread.needles(), underSewn, cornersReducedToMm }
  // The border begins on the last point of the body, which lies on the line that it will cover.
  const sewnBorder = sewBorder(shape, border, thread.count > 0 ? thread : (exit ?? entry))
  if (thread.count > 0) thread.to(sewnBorder.needles[0], sewnBorder.needles[1])
  return { body: thread.needles(), underSewn, border: sewnBorder, cornersReducedToMm }
}

/** Answers how many needle points are under-sew. */
function sewRegion(
  shape: Shape,
  outline: SewnOutline,
  settings: BodySettings,
  thread: Thread,
  exit: Point | undefined,
): number {
  const { sewType } = settings
  const type = regionTypes[sewType as keyof typeof regionTypes]
  const region = regionOf(outline.points, type.leavesHoles ? sewnHoles(shape) : [])
  const body = { shape, settings, region, thread, ground: new Ground(region), exit }
  if (settings.underSew && !OPEN_FILL_SEW_TYPES.includes(sewType)) sewUnderCover(body, settings.underSew)
  const underSewn = thread.settle()
  type.sew(body)
  return underSewn
}

/** A line type on a block runs along its contours, the holes first. */
function sewContours(shape: Shape, outline: SewnOutline, settings: BodySettings, thread: Thread): void {
  const ground = new Ground(regionOf(outline.points, []))
  const sew = lineFamilies[settings.sewType as keyof typeof lineFamilies]
  const start = thread.count > 0 ? { x: thread.x, y: thread.y } : undefined
  const contours = [
    ...sewnHoles(shape)
      .filter((hole) => hole.length >= 3)
      .map((hole) => contourFrom(hole, [], true, start)),
    contourFrom(outline.points, lineCorners(outline), false, start),
  ]
  for (const contour of contours) {
    const { x, y } = contour.points[0]
    ground.runTo(thread, x, y)
    sew({ ...contour, settings: lineSettings(settings), thread })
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
