import type { GuideImage } from '../../../shared/document/guide-image'
import type { Point } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import type { PixelMap } from '../backdrop/picture-edges'
import { LiveWire } from './live-wire'
import { nearestPictureEdge } from './snap-to-edge'

const REACH_MM = 0.6

/** All places are in document units. */
export interface EdgeSnapAids {
  /** The point on the nearest edge, or the point itself where there is none. */
  snap(point: Point): Point
  /** The way along the edges, both ends included; null where there is none. */
  path(from: Point, to: Point): readonly Point[] | null
  /** The way on from the end of an outline to its beginning, along what it has not followed yet; null where there is none. */
  pathRound(outline: readonly Point[]): readonly Point[] | null
}

export function edgeSnapAids(edges: PixelMap, guide: GuideImage): EdgeSnapAids {
  const { width, height } = edges
  const unitsX = guide.width / width
  const unitsY = guide.height / height
  const toPicture = ({ x, y }: Point) => ({ x: (x - guide.x) / unitsX, y: (y - guide.y) / unitsY })
  const toDesign = ({ x, y }: Point) => ({ x: guide.x + x * unitsX, y: guide.y + y * unitsY })
  const isInside = ({ x, y }: Point) => x >= 0 && y >= 0 && x < width && y < height
  let wire: LiveWire | null = null
  const inDesign = (way: readonly Point[] | null, from: Point, to: Point) =>
    way && way.length >= 2 ? [from, ...way.slice(1, -1).map(toDesign), to] : null
  return {
    snap(point) {
      const at = toPicture(point)
      const edge = isInside(at) ? nearestPictureEdge(edges, at, (REACH_MM * UNITS_PER_MM) / unitsX) : null
      return edge ? toDesign(edge) : point
    },
    path(from, to) {
      const [start, end] = [toPicture(from), toPicture(to)]
      if (!isInside(start) || !isInside(end)) return null
      wire ??= new LiveWire(edges)
      return inDesign(wire.wayTo(start, end), from, to)
    },
    pathRound(outline) {
      const line = outline.map(toPicture)
      if (!isInside(line[0]) || !isInside(line.at(-1)!)) return null
      wire ??= new LiveWire(edges)
      return inDesign(wire.wayRound(line), outline.at(-1)!, outline[0])
    },
  }
}
