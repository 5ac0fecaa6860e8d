// A letter whose dots and accents stand apart from it: thread would close the gap, and an ü would read as a u with a dash.
import { pointsBox } from '../../../src/shared/geometry/box'
import { type Point, pointMiddle } from '../../../src/shared/geometry/point'
import { polylineNearest } from '../../../src/shared/geometry/polyline'
import type { Region } from '../../../src/shared/geometry/regions/region'
import type { PlanRing } from '../../../src/shared/lettering/text-plan'
import { sewnColumn } from '../../strokes/sewn-column'
import { type LetterScale, sizedPoint } from '../../strokes/stroke'
import { strokeWidth } from '../bold/bold-letter'
import type { Letter, LetterFace } from '../letter'
import { partMoves } from './part-moves'

/** In units. The parts of a stencil are broader. */
const FINE = 100

/** Some faces draw each letter of fine lines side by side. Moved apart, they would be no letter any more. */
function drawsLines(face: LetterFace): boolean {
  const stem = face.letter('I'.codePointAt(0)!)
  return stem !== null && stem.outline.length > 1 && strokeWidth(stem) < FINE
}

/** The letter as it has to lie at a size. */
export function marksApart(face: LetterFace, letter: Letter, size: LetterScale): Letter {
  const { outline, strokes, patches, runs } = letter
  if (outline.length < 2 || drawsLines(face)) return letter
  /** The part whose edge is nearest. Boxes don't tell: parts reach into each other, as in «, and a dot may stand in a bowl. */
  const partAt = (place: Point) => {
    const away = outline.map(({ points }) => polylineNearest(points, place, true)!.distance)
    return away.indexOf(Math.min(...away))
  }
  const strokeParts = strokes.map(({ railA, railB }) => {
    const middle = railA.length >> 1
    return partAt(pointMiddle(railA[middle], railB[middle]))
  })
  const patchParts = patches.map(({ points }) => partAt(points[0]))
  const runParts = runs?.map(([[start]]) => partAt(start))

  const sewn = outline.map((): PlanRing[] => [])
  const add = (part: number, ring: readonly Point[]) => sewn[part].push(ring.map(({ x, y }) => [x, y]))
  const sized = (points: readonly Point[]) => points.map((point) => sizedPoint(point, size))
  strokes.forEach((stroke, i) => {
    const { railA, railB } = sewnColumn(stroke, outline, size)
    add(strokeParts[i], [...railA, ...railB.toReversed()])
  })
  patches.forEach(({ points }, i) => {
    add(patchParts[i], sized(points))
  })
  runs?.forEach((legs, i) => {
    for (const leg of legs) add(runParts![i], sized(leg))
  })

  const boxes = outline.map(({ points }) => pointsBox(points)!)
  const moves = partMoves(boxes, sewn)
  if (!moves.some(({ x, y }) => x || y)) return letter
  const moved = (points: readonly Point[], part: number) =>
    points.map(({ x, y }) => ({ x: x + moves[part].x / size.x, y: y + moves[part].y / size.y }))
  const movedRegion = <Area extends Region>(area: Area, part: number): Area => ({
    ...area,
    points: moved(area.points, part),
    holes: area.holes.map((hole) => moved(hole, part)),
  })
  return {
    ...letter,
    outline: outline.map(movedRegion),
    strokes: strokes.map((stroke, i) => ({
      ...stroke,
      railA: moved(stroke.railA, strokeParts[i]),
      railB: moved(stroke.railB, strokeParts[i]),
    })),
    patches: patches.map((patch, i) => movedRegion(patch, patchParts[i])),
    runs: runs?.map((legs, i) => legs.map((leg) => moved(leg, runParts![i]))),
  }
}
