import { fitOutline } from '../../../src/shared/geometry/fit-outline'
import { type Region, regionContains } from '../../../src/shared/geometry/regions/region'
import { ringArea } from '../../../src/shared/geometry/ring'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import type { MachineDesign } from '../../../src/shared/machine-files/machine-design'
import type { RebuiltObject } from '../../../src/shared/machine-files/read-file'
import { lieAlike, lieOf } from '../recognition/lie'
import { type Row, rowMiddle } from '../recognition/rows'
import type { SurfaceStretch } from '../recognition/stretches'
import { isNarrowPart } from './narrow-parts'
import { heldDensity } from './sewn-anew'
import { sewnAreas } from './sewn-areas'

/** Smaller areas and holes, in square tenths of a millimetre, come from the sewing and not from a drawing. */
const LEAST_AREA = 100
const LEAST_HOLE = 60

/** A row, and how far the next one is away. */
type SpacedRow = Row & Pick<SurfaceStretch, 'pitch'>

/** The regions that these sections filled, each with the needle point at which its sewing began. */
export function fillRegions(
  design: MachineDesign,
  sections: readonly SurfaceStretch[],
  color: string,
): { object: RebuiltObject; from: number }[] {
  return alike(sections).flatMap((fill) => {
    let left = fill.flatMap(({ rows, pitch }) => rows.map((row): SpacedRow => ({ ...row, pitch })))
    return sewnAreas(design, fill).flatMap((area) => {
      const own = left.filter((row) => regionContains(area, rowMiddle(design, row)))
      left = left.filter((row) => !own.includes(row))
      return own.length && ringArea(area.points) >= LEAST_AREA
        ? [{ object: fillObject(area, own, color), from: Math.min(...own.map(({ from }) => from)) }]
        : []
    })
  })
}

function alike(sections: readonly SurfaceStretch[]): SurfaceStretch[][] {
  const fills: SurfaceStretch[][] = []
  // the larger ones say more clearly how they lie
  for (const section of sections.toSorted((a, b) => b.rows.length - a.rows.length)) {
    const fill =
      fills.find(([first]) => lieAlike(first, section)) ??
      fills.find(([first]) => isNarrowPart(section, first))
    if (fill) fill.push(section)
    else fills.push([section])
  }
  return fills
}

function fillObject({ points, holes }: Region, rows: readonly SpacedRow[], color: string): RebuiltObject {
  const pitch = rows.reduce((sum, row) => sum + row.pitch, 0) / rows.length
  const { angle, evenness } = lieOf(rows)
  const outline = fitOutline(points)
  const fittedHoles = holes.filter((hole) => ringArea(hole) >= LEAST_HOLE).map(fitOutline)
  return {
    kind: 'region',
    fitted: true,
    color,
    points: outline.points,
    cornerNodes: outline.corners,
    holes: fittedHoles.length ? fittedHoles.map((hole) => hole.points) : undefined,
    holeCornerNodes: fittedHoles.length ? fittedHoles.map((hole) => hole.corners) : undefined,
    density: heldDensity(UNITS_PER_MM / pitch),
    angleDeg: angle,
    sewKind: 'fill',
    confidence: evenness > 0.98 && rows.length >= 10 ? 'high' : evenness > 0.9 ? 'medium' : 'low',
    stitchCount: rows.reduce((sum, { from, to }) => sum + to - from, 0),
  }
}
