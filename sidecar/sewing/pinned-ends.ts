// Where the sewing path chose the ends of a column, thread comes to a place on its edge and leaves at another. The first and the
// last needle point of its own satin often lie right beside them: the end takes their place, and the machine makes no tiny stitch.
import { SHORTEST_STITCH } from './thread'

export interface SewnColumn {
  readonly body: Float64Array
  readonly underSewn: number
}

export function withPlainEnds({ body, underSewn }: SewnColumn): SewnColumn {
  const isShort = (from: number, to: number) =>
    Math.hypot(body[to * 2] - body[from * 2], body[to * 2 + 1] - body[from * 2 + 1]) < SHORTEST_STITCH
  const last = body.length / 2 - 1
  if (last < 4) return { body, underSewn }
  const isFolded = {
    start: isShort(0, 1) && !isShort(0, 2),
    end: isShort(last - 1, last) && !isShort(last - 2, last),
  }
  if (!isFolded.start && !isFolded.end) return { body, underSewn }
  const kept = body.filter(
    (_, i) => !(isFolded.start && i >> 1 === 1) && !(isFolded.end && i >> 1 === last - 1),
  )
  return { body: kept, underSewn: isFolded.start && underSewn > 1 ? underSewn - 1 : underSewn }
}
