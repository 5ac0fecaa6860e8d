// What is drawn several times on one thread, such as the rims of a flag's stars, is sewn one way everywhere.
import type { MeasuredEdges } from './lines/fine-strokes'
import type { FoundParts } from './parts/parts'

/** Areas and borders of such parts differ by no more than this factor. */
const ALIKE = 1.1

/** Fine strokes, and all that are like one of them. */
export function withAlikeStrokes(
  { areas, threads }: FoundParts,
  { edges }: MeasuredEdges,
  fine: ReadonlySet<number>,
): ReadonlySet<number> {
  const isNear = (one: number, other: number) => Math.max(one, other) < ALIKE * Math.min(one, other)
  const isAlike = (part: number) =>
    [...fine].some(
      (stroke) =>
        threads[stroke] === threads[part] &&
        isNear(areas[stroke], areas[part]) &&
        isNear(edges[stroke], edges[part]),
    )
  return new Set([...areas.keys()].filter((part) => fine.has(part) || (part > 0 && isAlike(part))))
}
