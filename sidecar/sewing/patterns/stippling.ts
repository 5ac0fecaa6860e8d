// An open fill of one winding curve that never crosses itself: it runs round a tree whose branches fill the region.
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { polylineNearest } from '../../../src/shared/geometry/polyline'
import { ringLength } from '../../../src/shared/geometry/ring'
import type { Body } from '../body'
import { outlineSeed, seededNoise } from '../seeded-noise'
import { type Circle, CircleHeap, packedCircles } from './circle-packing'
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
const TINY = [9, 6, 3]
/** How far the curve keeps from a branch, and from the middle of a circle, as shares of its radius. */
const BESIDE = 0.4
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
  const packed = (smallest: number) =>
    packedCircles(region, contours, { smallest, from: SIZES.from * radius, to: SIZES.to * radius })
  let circles = packed(SIZES.smallest * radius)
  for (const smallest of TINY) if (circles.length === 0) circles = packed(smallest)
  const noise = seededNoise(outlineSeed(region.outlines[0]) + 1)

  const sketch = curvesRound(circles, branches(circles, contours, radius * JOINED, noise))
  const arms = ARMS * patternScale(settings.density)
  // A small region has no room for arms that keep off each other.
  const hasArms = sketch.some((curve) => ringLength(curve) > SHORTEST_WITH_ARMS * arms)
  const relaxed = hasArms ? relaxedCurves(sketch, contours.contours, arms) : sketch
  // Where a region is much narrower than the arms are apart, they push each other out of it.
  const staysInside = relaxed.every((curve) => curve.every((point) => contours.contains(point)))
  const curves = (staysInside ? relaxed : sketch).map(rounded)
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

/** For each circle those to which a branch leads. Together the branches hold all circles that lie near each other. */
function branches(
  circles: readonly Circle[],
  contours: ContourIndex,
  joined: number,
  noise: (index: number) => number,
): number[][] {
  const heap = new CircleHeap(Math.max(1, ...circles.map(({ radius }) => radius)))
  for (const circle of circles) heap.add(circle)
  const number = new Map(circles.map((circle, i) => [circle, i]))
  const choices: { a: number; b: number; order: number }[] = []
  circles.forEach((circle, a) => {
    for (const other of heap.near(circle, circle.radius + joined)) {
      const b = number.get(other)!
      if (b <= a) continue
      const gap = pointDistance(circle, other) - circle.radius - other.radius
      const beside = BESIDE * Math.min(circle.radius, other.radius)
      const free =
        gap < 1 ||
        (contours.crossings(circle, other).length === 0 &&
          [0.25, 0.5, 0.75].every(
            (share) => !contours.isNear(pointBetween(circle, other, share), beside + 1),
          ) &&
          heap.near(pointMiddle(circle, other), gap).every((one) => one === circle || one === other))
      // Circles that touch come first, in any order.
      if (free) choices.push({ a, b, order: gap < 1 ? noise(choices.length) : 1 + gap })
    }
  })
  choices.sort((one, other) => one.order - other.order)

  const group = circles.map((_, i) => i)
  const groupOf = (of: number): number => {
    let root = of
    while (group[root] !== root) {
      group[root] = group[group[root]]
      root = group[root]
    }
    return root
  }
  const tree: number[][] = circles.map(() => [])
  for (const { a, b } of choices) {
    if (groupOf(a) === groupOf(b)) continue
    group[groupOf(a)] = groupOf(b)
    tree[a].push(b)
    tree[b].push(a)
  }
  return tree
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
