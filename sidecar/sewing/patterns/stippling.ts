// An open fill of one winding curve that never crosses itself: it runs round a tree whose branches fill the region.
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { polylineNearest } from '../../../src/shared/geometry/polyline'
import { ringLength } from '../../../src/shared/geometry/ring'
import type { Body } from '../body'
import { regionMeanWidth } from '../flat-region'
import { outlineSeed, seededNoise } from '../seeded-noise'
import { BESIDE, branches } from './circle-branches'
import { type Circle, circlesInNarrowParts, packedCircles } from './circle-packing'
import { ContourIndex } from './contour-index'
import { patternScale } from './lattices'
import { areaRings } from './line-net'
import { openRun, placeBeside } from './open-run'
import { relaxedCurves } from './relaxed-curve'
import { smoothRun } from './smooth-run'

/** The branches meet in the middles of circles of this radius, twice as far apart as the arms of the curve. */
const RADIUS = 23
const SIZES = { smallest: 0.5, from: 0.85, to: 1.15 }
/** Only regions without room for others get circles this small. */
const TINY = 6
/** Strokes that are too narrow for others get smaller ones, one after another. Other regions taper in a corner or tip. */
const NARROW = { smallest: 0.5, apart: 9 }
/** The curve settles in so many rounds, or in fewer if it would leave more than this share of all circles. */
const ROUNDS = [20, 5, 2]
const MOST_LEFT = 0.08
/** How far the curve keeps from the middle of a circle, as a share of its radius. */
const ROUND = 0.6
/** Circles this near to each other may be joined by a branch, as a share of the usual radius. */
const JOINED = 2
/** Between the arms of the curve. */
const ARMS = 25
const SHORTEST_WITH_ARMS = 8
const STITCH = { stitch: 20, shortest: 7, beside: 0.4 }

export function sewStippling(body: Body): void {
  const { region, settings, thread, ground, exit } = body
  const contours = new ContourIndex(areaRings(region))
  const radius = RADIUS * patternScale(settings.density)
  const packedFrom = (smallest: number) =>
    packedCircles(region, contours, { smallest, from: SIZES.from * radius, to: SIZES.to * radius })
  let packed = packedFrom(SIZES.smallest * radius)
  if (packed.length === 0) packed = packedFrom(TINY)
  const isStroke = regionMeanWidth(region) < 2 * radius
  const circles = isStroke ? circlesInNarrowParts(region, contours, packed, NARROW) : packed
  const noise = seededNoise(outlineSeed(region.outlines[0]) + 1)

  const sketch = curvesRound(circles, branches(circles, contours, radius * JOINED, noise))
  const arms = ARMS * patternScale(settings.density)
  // A small region has no room for arms that keep off each other.
  const hasArms = sketch.some((curve) => ringLength(curve) > SHORTEST_WITH_ARMS * arms)
  const isGood = (curves: readonly (readonly Point[])[]): boolean => {
    // Where a region is much narrower than the arms are apart, they push each other out of it,
    if (!curves.every((curve) => curve.every((point) => contours.contains(point)))) return false
    // and a curve draws itself out of strokes that are hardly wider than thread.
    if (!isStroke) return true
    const left = circles.filter((circle) =>
      curves.every((curve) => polylineNearest(curve, circle, true)!.distance > arms / 2),
    )
    return left.length <= MOST_LEFT * circles.length
  }
  let settled = sketch
  for (const rounds of hasArms ? ROUNDS : []) {
    const relaxed = relaxedCurves(sketch, contours.contours, arms, rounds)
    if (!isGood(relaxed)) continue
    settled = relaxed
    break
  }
  const curves = settled.map(rounded)
  for (const [i, curve] of curves.entries()) {
    // A curve ends where it begins.
    const near = thread.count > 0 ? thread : i + 1 < curves.length ? placeBeside(curve, curves[i + 1]) : exit
    const start = near ? polylineNearest(curve, near, true)!.index : 0
    const turned = [...curve.slice(start), ...curve.slice(0, start + 1)]
    const run = smoothRun(turned, STITCH)
    openRun(body, contours, run[0])
    for (const { x, y } of run) thread.to(x, y)
  }
  if (exit) ground.runTo(thread, exit.x, exit.y)
}

/** A closed curve round each tree. */
function curvesRound(circles: readonly Circle[], tree: readonly (readonly number[])[]): Point[][] {
  const angle = (from: number, to: number) =>
    Math.atan2(circles[to].y - circles[from].y, circles[to].x - circles[from].x)
  const around = tree.map((others, i) => others.toSorted((a, b) => angle(i, a) - angle(i, b)))
  const seen = new Uint8Array(circles.length)
  return circles.flatMap((_, first) => {
    if (seen[first]) return []
    const corners: Point[] = []
    let at = first
    let from = around[first][0] ?? -1
    const begin = from
    do {
      seen[at] = 1
      const others = around[at]
      const to = others.length > 0 ? others[(others.indexOf(from) + 1) % others.length] : -1
      const here = circles[at]
      const enter = from < 0 ? 0 : angle(at, from)
      let turn = to < 0 ? 2 * Math.PI : angle(at, to) - enter
      if (turn <= 1e-9) turn += 2 * Math.PI
      corners.push(...cornersRound(here, enter, turn, to < 0))
      if (to < 0) break
      corners.push(besideBranch(here, circles[to]))
      from = at
      at = to
    } while (at !== first || from !== begin)
    return [corners]
  })
}

/** The curve round the middle of a circle, from one branch to the next. */
function cornersRound({ x, y, radius }: Circle, enter: number, turn: number, alone: boolean): Point[] {
  const place = (angle: number, reach: number) => ({
    x: x + reach * radius * Math.cos(angle),
    y: y + reach * radius * Math.sin(angle),
  })
  const beside = alone ? 0 : Math.PI / 3.2
  const open = turn - 2 * beside
  if (open < 0.5) return [place(enter + turn / 2, Math.min(0.8, BESIDE / Math.sin(turn / 2)))]
  const steps = Math.ceil(open / 1.1)
  // A curve round a single circle may be as large as that.
  const reach = (alone ? 0.9 : ROUND) / Math.cos(open / steps / 2)
  return Array.from({ length: steps + (alone ? 0 : 1) }, (_, i) =>
    place(enter + beside + (open * i) / steps, reach),
  )
}

/** The place on the side of a branch where it leaves one circle for another. */
function besideBranch(from: Circle, to: Circle): Point {
  const apart = pointDistance(from, to)
  const middle = pointBetween(from, to, from.radius / (from.radius + to.radius))
  const beside = BESIDE * Math.min(from.radius, to.radius)
  return {
    x: middle.x + ((to.y - from.y) / apart) * beside,
    y: middle.y - ((to.x - from.x) / apart) * beside,
  }
}

/** A closed curve that touches each side of a ring in its middle. */
function rounded(corners: readonly Point[]): Point[] {
  const STEPS = 3
  return corners.flatMap((corner, i) => {
    const from = pointMiddle(corners[(i || corners.length) - 1], corner)
    const to = pointMiddle(corner, corners[(i + 1) % corners.length])
    return Array.from({ length: STEPS }, (_, k) => {
      const share = k / STEPS
      return pointBetween(pointBetween(from, corner, share), pointBetween(corner, to, share), share)
    })
  })
}
