import { Clipper64, ClipperOffset, ClipType, EndType, FillRule, JoinType, type Path64 } from 'clipper2-ts'
import { type Box, boxContains, pointsBox } from '../../../src/shared/geometry/box'
import type { Point } from '../../../src/shared/geometry/point'
import { ringArea, ringContains, ringSignedArea } from '../../../src/shared/geometry/ring'

export interface Area {
  points: Point[]
  holes: Point[][]
}

/** Steps of the whole-number grid in a tenth of a millimetre. */
const GRID = 64

/** The areas that rings run round together. Gaps up to twice this wide between them are closed. */
export function coveredAreas(rings: readonly (readonly Point[])[], gap: number): Area[] {
  // One by one first: rings that cross themselves or run the other way must not take each other away.
  const sound = rings.flatMap((ring) => united([ring.map(onGrid)]))
  const closed = grown(grown(united(sound), gap), -gap)
  const loops = closed.map((path) => path.map(({ x, y }) => ({ x: x / GRID, y: y / GRID })))
  const areas = loops
    .filter((ring) => ringSignedArea(ring) > 0)
    .sort((a, b) => ringArea(a) - ringArea(b))
    .map((points): Area => ({ points, holes: [] }))
  for (const hole of loops) {
    if (ringSignedArea(hole) < 0) areas.find(({ points }) => ringContains(points, hole[0]))?.holes.push(hole)
  }
  return areas
}

/** Tests many places against one area. */
export function areaTest({ points, holes }: Area): (place: Point) => boolean {
  const box = pointsBox(points) as Box
  return (place) =>
    boxContains(box, place) && ringContains(points, place) && !holes.some((hole) => ringContains(hole, place))
}

const onGrid = ({ x, y }: Point) => ({ x: Math.round(x * GRID), y: Math.round(y * GRID) })

function united(paths: Path64[]): Path64[] {
  const clipper = new Clipper64()
  clipper.addSubject(paths)
  const solution: Path64[] = []
  clipper.execute(ClipType.Union, FillRule.NonZero, solution)
  return solution
}

function grown(paths: Path64[], distance: number): Path64[] {
  const offset = new ClipperOffset()
  offset.addPaths(paths, JoinType.Miter, EndType.Polygon)
  const solution: Path64[] = []
  offset.execute(distance * GRID, solution)
  return solution
}
