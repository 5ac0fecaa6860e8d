import { boxContains } from '../../../src/shared/geometry/box'
import type { Point } from '../../../src/shared/geometry/point'
import { regionsGrown, regionsUnion, ringsRegions } from '../../../src/shared/geometry/regions/clipping'
import {
  type Region,
  regionArea,
  regionBox,
  regionContains,
} from '../../../src/shared/geometry/regions/region'
import { ringArea } from '../../../src/shared/geometry/ring'
import type { MachineDesign } from '../machine-design'
import { lieAlike, lieOf } from '../recognition/lie'
import type { Row } from '../recognition/rows'
import type { SurfaceStretch } from '../recognition/stretches'
import { fitOutline } from './fit-outline'
import { heldDensity, type RebuiltObject } from './rebuilt-object'

/** A fill is sewn in sections where holes and bays part its rows. They lie this many rows apart at most. */
const GAP = 2.4
/** Smaller areas and holes, in square tenths of a millimetre, come from the sewing and not from a drawing. */
const LEAST_AREA = 100
const LEAST_HOLE = 60

/** The regions that these sections filled, each with the needle point at which its sewing began. */
export function fillRegions(
  design: MachineDesign,
  sections: readonly SurfaceStretch[],
  color: string,
): { object: RebuiltObject; from: number }[] {
  return alike(sections).flatMap((fill) => {
    const left = new Set(fill)
    return filledRegions(design, fill).flatMap((region) => {
      const box = regionBox(region)!
      const own = [...left].filter((section) => {
        const middle = middleOf(design, section)
        return boxContains(box, middle) && regionContains(region, middle)
      })
      for (const section of own) left.delete(section)
      return own.length ? [{ object: fillObject(region, own, color), from: own[0].from }] : []
    })
  })
}

function alike(sections: readonly SurfaceStretch[]): SurfaceStretch[][] {
  const fills: SurfaceStretch[][] = []
  for (const section of sections) {
    const fill = fills.find(([first]) => lieAlike(first, section))
    if (fill) fill.push(section)
    else fills.push([section])
  }
  return fills
}

function filledRegions(design: MachineDesign, sections: readonly SurfaceStretch[]): Region[] {
  const half = (Math.max(...sections.map(({ pitch }) => pitch)) * GAP) / 2
  const covered = regionsUnion(sections.flatMap(({ rows }) => ringsRegions([sectionRing(design, rows)])))
  return regionsGrown(regionsGrown(covered, half, 'pointed'), -half, 'pointed')
    .filter((region) => regionArea(region) >= LEAST_AREA)
    .map(({ points, holes }) => ({ points, holes: holes.filter((hole) => ringArea(hole) >= LEAST_HOLE) }))
}

/** Round the ends of all rows: up on one side and back on the other. */
function sectionRing({ x, y }: MachineDesign, rows: readonly Row[]): Point[] {
  const left: Point[] = []
  const right: Point[] = []
  for (const [i, { from, to }] of rows.entries()) {
    const ends = [from, to].map((at) => ({ x: x[at], y: y[at] }))
    left.push(ends[i % 2])
    right.push(ends[1 - (i % 2)])
  }
  return [...left, ...right.reverse()]
}

function middleOf({ x, y }: MachineDesign, { rows }: SurfaceStretch): Point {
  const { from, to } = rows[rows.length >> 1]
  return { x: (x[from] + x[to]) / 2, y: (y[from] + y[to]) / 2 }
}

function fillObject(
  { points, holes }: Region,
  sections: readonly SurfaceStretch[],
  color: string,
): RebuiltObject {
  const rows = sections.flatMap((section) => section.rows)
  const pitch = sections.reduce((sum, section) => sum + section.pitch * section.rows.length, 0) / rows.length
  const { angle, evenness } = lieOf(rows)
  const outline = fitOutline(points)
  const fittedHoles = holes.map(fitOutline)
  return {
    kind: 'region',
    fitted: true,
    color,
    points: outline.points,
    cornerNodes: outline.corners,
    ...(holes.length && {
      holes: fittedHoles.map((hole) => hole.points),
      holeCornerNodes: fittedHoles.map((hole) => hole.corners),
    }),
    density: heldDensity(10 / pitch),
    angleDeg: angle,
    sewKind: 'fill',
    confidence: evenness > 0.98 && rows.length >= 10 ? 'high' : evenness > 0.9 ? 'medium' : 'low',
    stitchCount: sections.reduce((sum, { from, to }) => sum + to - from, 0),
  }
}
