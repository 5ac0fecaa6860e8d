// The cover of objects that may be sewn in many orders. Each is drawn once, and laid over the others as an order says.
import type { Box } from '../geometry/box'
import { BoxGrid } from '../geometry/box-grid'
import { type Point, pointDistance } from '../geometry/point'
import { once } from '../remembered'
import { COVER_CELL_UNITS, type CoverFrame } from './cover-frame'
import { CoverGrid, type CoverOwner } from './cover-grid'
import type { CoverQuery } from './cover-query'
import type { CoverStamp } from './cover-stamp'
import { GridCover } from './grid-cover'

/** Cells that are looked at beside a route, to tell whether it is hidden well. */
const MARGIN_CELLS = 4

/** The answer takes one owner for each stamp. */
export function coversInOrder(
  frame: CoverFrame,
  stamps: readonly CoverStamp[],
  allowedBareUnits: number,
): (owners: readonly CoverOwner[]) => CoverQuery {
  const boxes = BoxGrid.of(stamps.map((stamp) => stampBox(frame, stamp)))
  const routes = new Map<string, readonly Point[] | null>()

  const cover = once(() => new GridCover(new CoverGrid(frame), allowedBareUnits))
  let laid: readonly CoverOwner[] | null = null
  const coverOf = (owners: readonly CoverOwner[]) => {
    if (laid !== owners) {
      const order = stamps.map((_, i) => i).sort((a, b) => owners[a].block - owners[b].block)
      cover().layAnew(order.map((object) => ({ stamp: stamps[object], owner: owners[object] })))
      laid = owners
    }
    return cover()
  }

  return (owners) => {
    return {
      hidden: (...travel) => coverOf(owners).hidden(...travel),
      // Orders that sew the same objects before a travel, as far as they lie near it, have the same way for it.
      route(from, to, after, color, maxUnits, bareUnits = allowedBareUnits) {
        const before = boxes
          .meeting(boxOfWays(from, to, maxUnits))
          .filter((object) => owners[object].block <= after)
          .sort((a, b) => owners[a].block - owners[b].block)
        const key = [from.x, from.y, to.x, to.y, color, maxUnits, bareUnits, ...before].join()
        let route = routes.get(key)
        if (route === undefined) {
          route = coverOf(owners).route(from, to, after, color, maxUnits, bareUnits)
          routes.set(key, route)
        }
        return route
      },
    }
  }
}

const stampBox = ({ x0, y0 }: CoverFrame, { column0, row0, width, height }: CoverStamp): Box => ({
  minX: x0 + column0 * COVER_CELL_UNITS,
  minY: y0 + row0 * COVER_CELL_UNITS,
  maxX: x0 + (column0 + width) * COVER_CELL_UNITS,
  maxY: y0 + (row0 + height) * COVER_CELL_UNITS,
})

/** The box of the ellipse that holds every way of at most this length between two places. */
function boxOfWays(from: Point, to: Point, maxUnits: number): Box {
  const half = maxUnits / 2
  const reach = (away: number) =>
    Math.sqrt(Math.max(0, half * half - pointDistance(from, to) ** 2 / 4 + away * away)) +
    MARGIN_CELLS * COVER_CELL_UNITS
  const x = (from.x + to.x) / 2
  const y = (from.y + to.y) / 2
  const reachX = reach((to.x - from.x) / 2)
  const reachY = reach((to.y - from.y) / 2)
  return { minX: x - reachX, minY: y - reachY, maxX: x + reachX, maxY: y + reachY }
}
