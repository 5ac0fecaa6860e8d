// Outlines in the form that the browser draws fastest. They are made once for each record.
import type { Shape } from '../../../shared/document/shape'
import type { Point } from '../../../shared/geometry/point'
import { regionRings } from '../../../shared/geometry/regions/region'
import { ringRegions } from '../../../shared/geometry/regions/region-operations'
import { ringContains } from '../../../shared/geometry/ring'
import { ringCrossesItself } from '../../../shared/geometry/ring-repair'
import { remembered } from '../../../shared/remembered'
import { ribbonWidth } from './body-look'
import { borderRings, drawnOutline, isClosedRegion, shapedRings } from './outline'
import { ribbonPoints } from './ribbon-points'

type Line = readonly Point[]

export function addLine(path: Path2D, line: Line, isClosed: boolean): void {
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
  if (isClosedRegion(shape)) return ringsPath(shapedRings(shape))
  const path = new Path2D()
  addLine(path, drawnOutline(shape), false)
  return path
})

/** The area that is sewn: an outline may cross itself, and a hole may reach out of it. */
function sewnArea(outline: Line, holes: readonly Line[]): readonly Line[] {
  const isInside = (point: Point) => ringContains(outline, point)
  const isPlain = !ringCrossesItself(outline) && holes.every((hole) => hole.every(isInside))
  return isPlain ? [outline, ...holes] : ringRegions(outline, holes).flatMap(regionRings)
}

export const areaPath = remembered((shape: Shape): Path2D => {
  const [outline, ...holes] = shapedRings(shape)
  return ringsPath(sewnArea(outline, holes))
})

interface Ribbon {
  readonly line: Path2D
  /** What the canvas leaves out at sharp corners. */
  readonly points: Path2D
  /** It may leave holes out. */
  readonly hidesOutline: boolean
}

/** A border or a cover as a band. */
export const ribbonPaths = remembered((shape: Shape): Ribbon => {
  const rings = borderRings(shape)
  const points = rings.flatMap((ring) => ribbonPoints(ring, ribbonWidth(shape) / 2))
  const hidesOutline = rings.length === shapedRings(shape).length
  return { line: ringsPath(rings), points: ringsPath(points), hidesOutline }
})
