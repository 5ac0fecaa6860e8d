// A drawing may use one part thousands of times. The stitch engine looks at it once, and what it finds is moved to every place.
import type { Point } from '../../geometry/point'
import { type Vector, vectorBetween, vectorSum } from '../../geometry/vector'
import type { ColumnServices } from '../regions/region-objects'
import type { PairedRails } from '../traced/region-columns'

type Ring = readonly Point[]

/** Within so much, in document units, points lie alike. */
const ALIKE = 0.1

/**
 * Each kind of question has its own store, so a satin answer is never given for letters, even when
 * the rings are the same. The stores live as long as the services returned here; another call
 * starts with empty ones.
 */
export function askedOnceAPart(services: ColumnServices): ColumnServices {
  // An answer that isn't ok is handed on as it is, without rails to move.
  const satinColumn = oncePart(
    ([outline]) => services.regionToSatinColumn(outline),
    (answer, by) => (answer.ok ? { ...answer, ...railsMoved(answer, by) } : answer),
  )
  const letterColumns = oncePart(
    ([outline, ...holes]) => services.regionToLetterColumns(outline, holes),
    (answer, by) =>
      answer && {
        columns: answer.columns.map((column) => railsMoved(column, by)),
        regions: answer.regions.map(({ points, holes }) => ({
          points: ringMoved(points, by),
          holes: holes.map((hole) => ringMoved(hole, by)),
        })),
      },
  )
  return {
    regionToSatinColumn: (outline) => satinColumn([outline]),
    regionToLetterColumns: (outline, holes) => letterColumns([outline, ...holes]),
    onError: services.onError,
  }
}

function oncePart<Answer>(
  ask: (rings: readonly Ring[]) => Promise<Answer>,
  moved: (answer: Answer, by: Vector) => Answer,
) {
  const known = new Map<string, { place: Point; answer: Promise<Answer> }>()
  return async (rings: readonly Ring[]): Promise<Answer> => {
    const [[place]] = rings
    const step = (from: number, to: number) => Math.round((to - from) / ALIKE)
    // Every point, of holes too, is measured from the first point of the outline in steps of 0.1,
    // so that only the position drops out: with a first point at (4, 0), one at (10, 0) gives "60
    // 0". A ring that begins at another node usually gets another key.
    const key = rings
      .map((ring) => ring.map(({ x, y }) => `${step(place.x, x)} ${step(place.y, y)}`).join())
      .join('|')
    const first = known.get(key)
    if (first) return moved(await first.answer, vectorBetween(first.place, place))
    const answer = ask(rings)
    // Stored before it settles, with no await since the lookup, so that calls made at the same
    // time share one question.
    known.set(key, { place, answer })
    return answer
  }
}

const ringMoved = (ring: Ring, by: Vector): Point[] => ring.map((point) => vectorSum(point, by))

const railsMoved = ({ railA, railB }: PairedRails, by: Vector): PairedRails => ({
  railA: ringMoved(railA, by),
  railB: ringMoved(railB, by),
})
