// The areas that the rows of a fill covered. They are looked at with the rows lying flat and drawn out: then what is closed
// between two rows doesn't close the bays and holes beside them.
import { radians } from '../../../src/shared/geometry/angle'
import type { Point } from '../../../src/shared/geometry/point'
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { regionsUnion, ringRegions } from '../../../src/shared/geometry/regions/region-operations'
import {
  pointsTransformed,
  pointTransformed,
  transformInverse,
  transformRotation,
  transformScale,
  transformSequence,
} from '../../../src/shared/geometry/transform'
import type { MachineDesign } from '../../../src/shared/machine-files/machine-design'
import { runsOf } from '../../../src/shared/runs'
import { lieOf } from '../recognition/lie'
import type { Row } from '../recognition/rows'
import type { SurfaceStretch } from '../recognition/stretches'
import { drawnEnds } from './sewn-anew'

const DRAWN_OUT = 10
/** A fill is sewn in sections where holes and bays part its rows. What lies between them is closed when it is this many rows wide. */
const GAP = 2.6
/** An edge that leaps by more rows than this from one row to the next, and not before and after that, is a step. */
const LEAP = 4
/** A row that crosses so many others leads somewhere else. */
const ASTRAY = 3

export function sewnAreas(design: MachineDesign, sections: readonly SurfaceStretch[]): Region[] {
  const { angle } = lieOf(sections.flatMap((section) => section.rows))
  const flat = transformSequence(transformRotation(-angle), transformScale(DRAWN_OUT, 1))
  // A few rows, some of them astray, say little of how far apart they lie.
  const surest = sections.reduce((most, section) => (section.rows.length > most.rows.length ? section : most))
  const back = transformInverse(flat)!
  const rings = sections.flatMap((section) =>
    parallelRows(section.rows, angle, Math.min(section.pitch, surest.pitch)).map((beside) => {
      const ends = beside.map((row) => drawnEnds(design, row).map((end) => pointTransformed(end, flat)))
      return sectionRing(
        ends.map(([a, b]) => (a.x < b.x ? [a, b] : [b, a])),
        section.pitch,
      )
    }),
  )
  const gap = (Math.max(...sections.map(({ pitch }) => pitch)) * GAP) / 2
  // One by one first: rings that cross themselves or run the other way must not take each other away.
  const covered = regionsUnion(rings.flatMap((ring) => ringRegions(ring)))
  const closed = regionsGrown(regionsGrown(covered, gap, 'pointed'), -gap, 'pointed')
  return closed.map(({ points, holes }) => ({
    points: pointsTransformed(points, back),
    holes: holes.map((hole) => pointsTransformed(hole, back)),
  }))
}

/** The rows side by side: one that crosses others only leads from some of them to the next, or to the first. */
function parallelRows(rows: readonly Row[], angle: number, pitch: number): Row[][] {
  const [x, y] = [Math.cos(radians(angle)), Math.sin(radians(angle))]
  const leads = ({ length, alongX, alongY }: Row) =>
    Math.abs(alongX * y - alongY * x) * length > ASTRAY * pitch
  return runsOf(rows, (a, b) => leads(a) === leads(b)).filter(([first]) => !leads(first))
}

/** Round the ends of all rows, and half a row beyond the first and the last one. */
function sectionRing(ends: readonly Point[][], pitch: number): Point[] {
  const down = ends[ends.length - 1][0].y < ends[0][0].y ? -1 : 1
  const beyond = (row: readonly Point[], way: number) =>
    row.map(({ x, y }) => ({ x, y: y + (way * pitch) / 2 }))
  const rows = [beyond(ends[0], -down), ...ends, beyond(ends[ends.length - 1], down)]
  const [left, right] = [0, 1].map((side) =>
    withSteps(
      rows.map((row) => row[side]),
      LEAP * pitch * DRAWN_OUT,
    ),
  )
  return [...left, ...right.reverse()]
}

function withSteps(edge: readonly Point[], leap: number): Point[] {
  const leaps = edge.map(({ x }, i) => (i > 0 ? Math.abs(x - edge[i - 1].x) : 0))
  return edge.flatMap((end, i) => {
    // there and back, two rows may end in one place
    const others = [i - 2, i - 1, i + 1, i + 2].map((other) => leaps[other] ?? 0)
    const isStep = leaps[i] > leap && leaps[i] > 3 * Math.max(...others)
    if (!isStep) return [end]
    const middle = (end.y + edge[i - 1].y) / 2
    return [{ x: edge[i - 1].x, y: middle }, { x: end.x, y: middle }, end]
  })
}
