// A pinned object starts and ends at places on its edge. The first and the last needle point of its own stitches often lie right
// beside them: the pins take their place, so that the machine makes no tiny stitch.
import type { SewnObject } from './sewn-object'
import { SHORTEST_STITCH } from './thread'

export function withPlainEnds(sewn: SewnObject): SewnObject {
  const { body, underSewn, steps } = sewn
  const last = body.length / 2 - 1
  if (steps || last < 4) return sewn
  const isShort = (from: number, to: number) =>
    Math.hypot(body[to * 2] - body[from * 2], body[to * 2 + 1] - body[from * 2 + 1]) < SHORTEST_STITCH
  const isFolded = (end: number, beside: number, inner: number) =>
    isShort(end, beside) && !isShort(end, inner)
  const left = new Set([
    ...(isFolded(0, 1, 2) ? [1] : []),
    ...(isFolded(last, last - 1, last - 2) ? [last - 1] : []),
  ])
  if (left.size === 0) return sewn
  return {
    ...sewn,
    body: body.filter((_, i) => !left.has(i >> 1)),
    underSewn: left.has(1) && underSewn > 1 ? underSewn - 1 : underSewn,
  }
}
