// Outlines in the form that the browser draws fastest. They are made once for each record.
import type { GeneratedStitches } from '../../../bridge/stitches'
import type { Shape } from '../../../shared/document/shape'
import type { Point } from '../../../shared/geometry/point'
import { regionRings } from '../../../shared/geometry/regions/region'
import { ringRegions } from '../../../shared/geometry/regions/region-operations'
import { ringContains } from '../../../shared/geometry/ring'
import { ringCrossesItself } from '../../../shared/geometry/ring-repair'
import type { Transform } from '../../../shared/geometry/transform'
import { remembered } from '../../../shared/remembered'
import type { LiveEdit } from '../../view/live-edit'
import { drawnOutline, isClosedRegion, sewnRings, stitchMark } from './outline'

type Line = readonly Point[]

function addLine(path: Path2D, line: Line, isClosed: boolean): void {
  if (line.length < 2) return
  path.moveTo(line[0].x, line[0].y)
  for (let i = 1; i < line.length; i++) path.lineTo(line[i].x, line[i].y)
  if (isClosed) path.closePath()
}

function ringsPath(rings: readonly Line[]): Path2D {
  const path = new Path2D()
  for (const ring of rings) addLine(path, ring, true)
  return path
}

/** The outline with its holes. */
export const bodyPath = remembered((shape: Shape): Path2D => {
  if (isClosedRegion(shape)) return ringsPath(sewnRings(shape))
  const path = new Path2D()
  addLine(path, drawnOutline(shape), false)
  return path
})

/** The outline alone, of an area whose border leaves its holes out. */
export const rimPath = remembered((shape: Shape): Path2D => ringsPath([sewnRings(shape)[0]]))

/** The area that is sewn: an outline may cross itself, and a hole may reach out of it. */
function sewnArea(outline: Line, holes: readonly Line[]): readonly Line[] {
  const isInside = (point: Point) => ringContains(outline, point)
  const isPlain = !ringCrossesItself(outline) && holes.every((hole) => hole.every(isInside))
  return isPlain ? [outline, ...holes] : ringRegions(outline, holes).flatMap(regionRings)
}

export const areaPath = remembered((shape: Shape): Path2D => {
  const [outline, ...holes] = sewnRings(shape)
  return ringsPath(sewnArea(outline, holes))
})

export const bandsPath = remembered(
  (bands: NonNullable<GeneratedStitches['cornerBorder']>): Path2D => ringsPath(bands),
)

/** What the selection and other marks are drawn along. */
const markPath = remembered((shape: Shape): Path2D => {
  if (!shape.manualStitches) return bodyPath(shape)
  const path = new Path2D()
  const { line, isClosed } = stitchMark(shape)
  addLine(path, line, isClosed)
  return path
})

/** Where it is at the moment, for an object that is being dragged. */
export function livePath(shape: Shape, edit: LiveEdit | null): Path2D {
  if (!edit?.shapes.has(shape)) return markPath(shape)
  return edit.transform ? pathTransformed(markPath(shape), edit.transform) : markPath(edit.change(shape))
}

export function pathTransformed(path: Path2D, transform: Transform): Path2D {
  const result = new Path2D()
  result.addPath(path, transform)
  return result
}
