import type { Point } from '../../../src/shared/geometry/point'
import { type Region, regionContains } from '../../../src/shared/geometry/regions/region'
import { ringArea } from '../../../src/shared/geometry/ring'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { MachineDesign } from '../../../src/shared/machine-files/machine-design'
import type { RebuiltObject } from '../../../src/shared/machine-files/read-file'
import { lieAlike, lieOf } from '../recognition/lie'
import type { Row } from '../recognition/rows'
import type { SurfaceStretch } from '../recognition/stretches'
import { coveredAreas } from './covered-areas'
import { fitOutline } from './fit-outline'
import { heldDensity } from './held-density'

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
    return filledAreas(design, fill).flatMap((area) => {
      const own = [...left].filter((section) => regionContains(area, middleOf(design, section)))
      for (const section of own) left.delete(section)
      return own.length ? [{ object: fillObject(area, own, color), from: own[0].from }] : []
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

function filledAreas(design: MachineDesign, sections: readonly SurfaceStretch[]): Region[] {
  const gap = (Math.max(...sections.map(({ pitch }) => pitch)) * GAP) / 2
  const rings = sections.map(({ rows }) => sectionRing(design, rows))
  return coveredAreas(rings, gap)
    .filter(({ points }) => ringArea(points) >= LEAST_AREA)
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
    holes: holes.length ? fittedHoles.map((hole) => hole.points) : undefined,
    holeCornerNodes: holes.length ? fittedHoles.map((hole) => hole.corners) : undefined,
    density: heldDensity(UNITS_PER_MM / pitch),
    angleDeg: angle,
    sewKind: 'fill',
    confidence: evenness > 0.98 && rows.length >= 10 ? 'high' : evenness > 0.9 ? 'medium' : 'low',
    stitchCount: sections.reduce((sum, { from, to }) => sum + to - from, 0),
  }
}
