// Leaves room for crosses before the joins are laid. A design that is stitched all over has bare cloth only where a later
// hooping is going to sew: there the joins have to make way, round two places that lie far apart.
import { type Box, boxContainsBox, boxesMeet } from '../../../src/shared/geometry/box'
import { convexHull } from '../../../src/shared/geometry/hull'
import type { Point } from '../../../src/shared/geometry/point'
import type { SplitMark } from '../../../src/shared/multi-hoop/split'
import { boxShared } from '../box-shared'
import type { HoopingGrid } from '../hooping-grid'
import type { JoinAxis } from '../joins/join'
import type { JoinPlans } from '../joins/join-plans'
import type { ObjectToDivide } from '../split-objects'
import { NO_HOOPING, type ThreadRaster } from '../thread-raster'
import { ClearCloth } from './clear-cloth'
import { areFarApart, bestPair, clearPlaces, crossBox, farthestPair, spread } from './pairs'
import { CLEARANCES } from './place-marks'

export interface MarkRoom {
  /** The joins, held clear of the planned crosses. */
  plans: JoinPlans
  /** Two for each hooping that has no better room. */
  planned: SplitMark[]
}

/** How far joins keep from a cross, besides what is sewn past them: where there is room, and at least. */
const JOIN_CLEARANCE = 32
const LEAST_JOIN_CLEARANCE = 12

export function roomForMarks(
  grid: HoopingGrid,
  plans: JoinPlans,
  raster: ThreadRaster,
  objects: readonly ObjectToDivide[],
  { markSize: size, pieceOverlap }: { markSize: number; pieceOverlap: number },
): MarkRoom {
  const usable = grid.hoopings.map((hooping) => hooping.usable)
  const finished = finishedCloth(raster)
  const sewn = grid.hoopings.flatMap((_, hooping) =>
    finished.isClear(straightTerritory(grid, plans, raster, hooping)) ? [] : [hooping],
  )
  const letters = objects.flatMap(({ mayBeCut, box, pinnedTo }) =>
    mayBeCut || pinnedTo !== undefined ? [] : [box],
  )
  const held = { x: plans.x.map((plan) => ({ ...plan })), y: plans.y.map((plan) => ({ ...plan })) }
  const planned: SplitMark[] = []

  sewn.slice(1).forEach((aligns, i) => {
    const earlier = sewn.slice(0, i + 1)
    const toLineUp = { aligns, earlier, usable, size }
    const onBareCloth = bestPair(toLineUp, CLEARANCES, (box) => finished.isClear(box))
    if (areFarApart(onBareCloth, toLineUp)) return

    const sides = earlierSides(grid, earlier, aligns)
    const inTheWay = letters.filter((box) => !boxContainsBox(usable[aligns], box))
    const isFree = (place: Point) => {
      const cross = crossBox(place, size / 2)
      return (
        !inTheWay.some((box) => boxesMeet(box, cross)) &&
        !planned.some((mark) => boxesMeet(crossBox(mark, size / 2), cross))
      )
    }
    const pairs = earlier.map((sewnBy): SplitMark[] => {
      const own = ownGround(boxShared(usable[sewnBy], usable[aligns]), sides, plans, size, pieceOverlap)
      const pair = farthestPair(convexHull(clearPlaces(own, size, isFree)), size)
      return pair.length === 2 ? pair.map((place) => ({ ...place, sewnBy, aligns })) : []
    })
    const pair = pairs.reduce((a, b) => (spread(b) > spread(a) ? b : a))
    planned.push(...pair)
    for (const mark of pair) {
      const around = crossBox(mark, size / 2 + JOIN_CLEARANCE + pieceOverlap)
      for (const { axis, boundary, isBefore } of sides) {
        const plan = held[axis][boundary]
        const [low, high] = plan.band
        const [from, to] = axis === 'x' ? [around.minY, around.maxY] : [around.minX, around.maxX]
        const [least, most] = axis === 'x' ? [around.minX, around.maxX] : [around.minY, around.maxY]
        const band = isBefore
          ? ([low, Math.max(low + raster.step, least)] as const)
          : ([Math.min(high - raster.step, most), high] as const)
        plan.holds = [...plan.holds, { from, to, band }]
      }
    }
  })
  return { plans: held, planned }
}

interface Side {
  axis: JoinAxis
  boundary: number
  /** Whether the join lies before the hooping. */
  isBefore: boolean
}

/** The joins behind which an earlier hooping sews. */
function earlierSides({ hoopings }: HoopingGrid, earlier: readonly number[], aligns: number): Side[] {
  const { row, column } = hoopings[aligns]
  return earlier.flatMap((hooping): Side[] => {
    const down = hoopings[hooping].row - row
    const right = hoopings[hooping].column - column
    if (Math.abs(down) + Math.abs(right) !== 1) return []
    return right
      ? [{ axis: 'x', boundary: right < 0 ? column - 1 : column, isBefore: right < 0 }]
      : [{ axis: 'y', boundary: down < 0 ? row - 1 : row, isBefore: down < 0 }]
  })
}

/** What joins can leave to a hooping of the cloth that it shares, without going far out of their way. */
function ownGround(
  shared: Box,
  sides: readonly Side[],
  plans: JoinPlans,
  size: number,
  pieceOverlap: number,
): Box {
  const own = { ...shared }
  for (const { axis, boundary, isBefore } of sides) {
    const { band, wish } = plans[axis][boundary]
    const [min, max] = axis === 'x' ? (['minX', 'maxX'] as const) : (['minY', 'maxY'] as const)
    if (isBefore) {
      const least = band[0] + LEAST_JOIN_CLEARANCE + pieceOverlap
      own[min] = Math.max(own[min], least, Math.min(wish + JOIN_CLEARANCE + pieceOverlap, own[max] - size))
    } else {
      const most = band[1] - LEAST_JOIN_CLEARANCE - pieceOverlap
      own[max] = Math.min(own[max], most, Math.max(wish - JOIN_CLEARANCE - pieceOverlap, own[min] + size))
    }
  }
  return own
}

/** The cloth as it is when everything is sewn. */
function finishedCloth(raster: ThreadRaster): ClearCloth {
  const sewnFirst = new Int32Array(raster.columns * raster.rows).fill(NO_HOOPING)
  for (const place of raster.places) sewnFirst[place] = 0
  return new ClearCloth(raster, sewnFirst)
}

/** What a hooping would sew if the joins ran straight. */
function straightTerritory(
  { hoopings }: HoopingGrid,
  { x, y }: JoinPlans,
  { box }: ThreadRaster,
  hooping: number,
): Box {
  const { row, column } = hoopings[hooping]
  return {
    minX: x[column - 1]?.wish ?? box.minX,
    maxX: x[column]?.wish ?? box.maxX,
    minY: y[row - 1]?.wish ?? box.minY,
    maxY: y[row]?.wish ?? box.maxY,
  }
}
