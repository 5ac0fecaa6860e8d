// An open fill of crosses in rows and columns, all with the same leg on top.
import { boxCentre, boxHeight, boxWidth } from '../../../src/shared/geometry/box'
import { type Point, pointDistance } from '../../../src/shared/geometry/point'
import type { Body } from '../body'
import { flatRegionArea, regionMeanWidth } from '../flat-region'
import { StraightRows } from '../rows/row-space'
import { ContourIndex } from './contour-index'
import { CrossGrid, type GridCorner, sewCrosses } from './crosses'
import { bestPattern, type FigureLie, FigureRoom } from './figure-room'
import { patternScale } from './lattices'
import { areaRings } from './line-net'
import { openRun } from './open-run'
import { regionBox } from './pattern-middle'
import { sewStippling } from './stippling'

/** The side of a cross, in document units. */
const CROSS = 25
const SIZES = [1, 0.9, 0.8, 0.7, 0.6]
/** Regions of which larger ones fill less than this share get these. */
const FILLED = 0.65
const SMALL = [0.5, 0.4]
/** So much more has to be filled by the next smaller ones. */
const MORE = 1.1
/** Only regions without room for any other get these. */
const TINY = [0.3, 0.2]
/** Strokes narrower than this, and so many times as long, have no room for clear crosses: a run along them shows the shape. */
const NARROW = 17
const LONG = 6
/** How far the tips of a cross may reach over the outline. */
const OVER = 1
const SMALL_OVER = 1.5
/** No stitch over several legs is longer than this. */
const LEGS_IN_ONE = 36
/** Groups of fewer crosses, away from all others, are left out: the thread would have to run to them over bare cloth. */
const LEAST_GROUP = 4

interface CrossPattern {
  each: number
  figures: [column: number, row: number][]
  columns: number
  rows: number
  place: (corner: GridCorner) => Point
}

export function sewCrossStitch(body: Body): void {
  const { region, settings, thread, exit } = body
  const width = regionMeanWidth(region)
  if (width < NARROW && flatRegionArea(region) > LONG * width ** 2) {
    sewStippling(body)
    return
  }
  const direction = settings.direction ?? 0
  const space = new StraightRows(direction)
  const room = new FigureRoom(region, direction)
  const box = regionBox(region, direction)
  const middle = boxCentre(box)
  const usual = CROSS * patternScale(settings.density)

  const patternAt = ({ size, shiftU, shiftV }: FigureLie, over = OVER): CrossPattern => {
    // Stretched or squeezed a little until a whole number lies across the region, first where this is narrow.
    const fitted = (wanted: number, width: number) => width / Math.max(1, Math.round(width / wanted))
    const least = fitted(usual * size, Math.min(boxWidth(box), boxHeight(box)))
    const sideU = fitted(least, boxWidth(box))
    const sideV = fitted(least, boxHeight(box))
    const columns = 2 * Math.ceil(boxWidth(box) / sideU / 2) + 2
    const rows = 2 * Math.ceil(boxHeight(box) / sideV / 2) + 2
    const left = middle.x + (shiftU - columns / 2) * sideU
    const top = middle.y + (shiftV - rows / 2) * sideV
    const figures: CrossPattern['figures'] = []
    for (let row = 0; row < rows; row++) {
      for (let column = 0; column < columns; column++) {
        const hasRoom = room.has({
          fromU: left + column * sideU + over,
          toU: left + (column + 1) * sideU - over,
          fromV: top + row * sideV + over,
          toV: top + (row + 1) * sideV - over,
        })
        if (hasRoom) figures.push([column, row])
      }
    }
    const place = ({ column, row }: GridCorner): Point => {
      space.place(left + column * sideU, top + row * sideV)
      return { x: space.x, y: space.y }
    }
    return { each: sideU * sideV, figures, columns, rows, place }
  }
  let pattern = bestPattern(SIZES, (lie) => patternAt(lie))
  for (const size of SMALL) {
    if (filledBy(pattern) >= FILLED * flatRegionArea(region)) break
    const smaller = bestPattern([size], (lie) => patternAt(lie, SMALL_OVER))
    if (filledBy(smaller) > MORE * filledBy(pattern)) pattern = smaller
  }
  for (const size of TINY) pattern ??= bestPattern([size], (lie) => patternAt(lie, SMALL_OVER))
  if (!pattern) return

  const grid = new CrossGrid(pattern.columns, pattern.rows, pattern.figures)
  const groups = grid.groups()
  const sizes = groups.map((group) => grid.touching(group, groups))
  const most = Math.max(...sizes)
  const waiting = groups.filter((_, i) => sizes[i] >= Math.min(most, LEAST_GROUP))

  const contours = new ContourIndex(areaRings(region))

  /** The corner of a group nearest to a place. */
  const cornerNear = (group: readonly number[], near: Point): { corner: number; distance: number } => {
    let best = { corner: -1, distance: Infinity }
    for (const corner of group.flatMap((cell) => grid.cornersOf(cell))) {
      const distance = pointDistance(pattern.place(grid.corner(corner)), near)
      if (distance < best.distance) best = { corner, distance }
    }
    return best
  }
  /** Of the crosses that have a corner at a place, the middle that lies nearest to another place. */
  const middleBeside = (group: readonly number[], { x, y }: Point, towards: Point): Point => {
    const middles = group
      .filter((cell) =>
        grid
          .cornersOf(cell)
          .some((corner) => pointDistance(pattern.place(grid.corner(corner)), { x, y }) < 1),
      )
      .map((cell) => {
        const { column, row } = grid.corner(cell)
        return pattern.place({ column: column + 0.5, row: row + 0.5 })
      })
    return middles.reduce(
      (best, middle) => (pointDistance(middle, towards) < pointDistance(best, towards) ? middle : best),
      middles[0] ?? { x, y },
    )
  }
  /** Takes the group nearest to a place; that of the exit comes last. */
  const last =
    exit && waiting.length > 1 ? nearestGroup(waiting, (group) => cornerNear(group, exit).distance) : null
  if (last) waiting.splice(waiting.indexOf(last), 1)
  let near: Point = thread.count > 0 ? thread : pattern.place({ column: 0, row: 0 })
  while (waiting.length > 0 || last) {
    const group = waiting.length > 0 ? nearestGroup(waiting, (one) => cornerNear(one, near).distance) : last!
    if (waiting.length > 0) waiting.splice(waiting.indexOf(group), 1)
    const begin = thread.count > 0 ? cornerNear(group, near).corner : undefined
    const middleOf = pattern.place(grid.corner(group[group.length >> 1]))
    const next =
      waiting.length > 0 ? nearestGroup(waiting, (one) => cornerNear(one, middleOf).distance) : null
    const towards = next ? pattern.place(grid.corner(cornerNear(next, middleOf).corner)) : exit
    const end = towards && cornerNear(group, towards).corner
    const needles = withoutCrowding(sewCrosses(grid, group, { begin, end }), pattern.place)
    if (thread.count > 0) openRun(body, contours, middleBeside(group, needles[0], near))
    for (const { x, y } of needles) thread.to(x, y)
    if (next) {
      // From the middle of one cross to that of another, the run lies most quietly.
      const { x, y } = middleBeside(
        group,
        thread,
        pattern.place(grid.corner(cornerNear(next, thread).corner)),
      )
      thread.to(x, y)
    }
    near = { x: thread.x, y: thread.y }
    if (group === last) break
  }
  if (exit) openRun(body, contours, exit)
}

/** Legs of small crosses that lie in line are sewn in one stitch. */
function withoutCrowding(way: readonly GridCorner[], place: (corner: GridCorner) => Point): Point[] {
  const isCorner = ({ column }: GridCorner) => Number.isInteger(column)
  const kept: Point[] = []
  way.forEach((corner, i) => {
    const at = place(corner)
    if (i > 0 && i + 1 < way.length && way.slice(i - 1, i + 2).every(isCorner)) {
      const from = kept[kept.length - 1]
      const next = place(way[i + 1])
      const length = pointDistance(from, next)
      if (length < LEGS_IN_ONE && pointDistance(from, at) + pointDistance(at, next) < length + 1e-6) return
    }
    kept.push(at)
  })
  return kept
}

const filledBy = (pattern: CrossPattern | null): number =>
  pattern ? pattern.figures.length * pattern.each : 0

const nearestGroup = (
  groups: readonly number[][],
  distance: (group: readonly number[]) => number,
): number[] => groups.reduce((best, group) => (distance(group) < distance(best) ? group : best))
