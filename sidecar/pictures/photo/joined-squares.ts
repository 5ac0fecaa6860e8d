// Squares of a photo, joined to regions that have edges between them.
import type { Lab } from '../../../src/shared/threads/colour'

/** Neighbours are one area up to so many steps of colour: a mean of what they differ by as a whole and, twice, along their border. */
const EDGE = 5

export interface Region {
  /** Itself, or the region that it became a part of. */
  into: number
  size: number
  L: number
  a: number
  b: number
}

/** Two regions side by side, what they differ by along their border, summed up, and its length in squares. */
type Border = [one: number, other: number, contrast: number, length: number]

/** Each region joins the neighbour that is most like it, until all that are left have edges between them. */
export function joinedSquares(
  squares: readonly (Lab | null)[],
  width: number,
): { regions: Region[]; borders: Border[] } {
  const regions = squares.map((lab, into): Region => ({ into, size: lab ? 1 : 0, L: 0, a: 0, b: 0, ...lab }))
  let borders: Border[] = []
  squares.forEach((lab, i) => {
    const column = i % width
    const at = (right: number, down: number) =>
      column + right >= 0 && column + right < width ? squares[i + right + down * width] : null
    for (const [right, down] of [
      [1, 0],
      [0, 1],
    ]) {
      const beside = at(right, down)
      if (!lab || !beside) continue
      // Edges are blurred, so what lies a little further off tells more. A soft shade goes on changing further off still: it is no edge.
      const over = (before: number, after: number) =>
        distance(at(-before * right, -before * down) ?? lab, at(after * right, after * down) ?? beside)
      const contrast = Math.max(0, (7 * over(1, 2) - 3 * over(3, 4)) / 4)
      borders.push([i, i + right + down * width, contrast, 1])
    }
  })
  for (let hasMerged = true; hasMerged; ) {
    const best = new Map<number, [number, number]>()
    const offer = (one: number, other: number, off: number) => {
      if (off < (best.get(one)?.[1] ?? EDGE)) best.set(one, [other, off])
    }
    for (const [one, other, contrast, length] of borders) {
      const off = Math.cbrt((contrast / length) ** 2 * distance(meanOf(regions[one]), meanOf(regions[other])))
      offer(one, other, off)
      offer(other, one, off)
    }
    hasMerged = best.size > 0
    for (const [one, [other]] of best) join(regions, rootOf(regions, one), rootOf(regions, other))
    borders = joinedBorders(regions, borders)
  }
  return { regions, borders }
}

function joinedBorders(regions: Region[], borders: readonly Border[]): Border[] {
  const joined = new Map<number, Border>()
  for (const [one, other, contrast, length] of borders) {
    const [p, q] = [rootOf(regions, one), rootOf(regions, other)]
    if (p === q) continue
    const [first, second] = [Math.min(p, q), Math.max(p, q)]
    const key = first * regions.length + second
    const known = joined.get(key)
    if (known) {
      known[2] += contrast
      known[3] += length
    } else joined.set(key, [first, second, contrast, length])
  }
  return [...joined.values()]
}

function join(regions: Region[], one: number, other: number): void {
  if (one === other) return
  const [from, to] = [regions[one], regions[other]]
  from.into = other
  to.size += from.size
  to.L += from.L
  to.a += from.a
  to.b += from.b
}

export function rootOf(regions: Region[], region: number): number {
  let root = region
  while (regions[root].into !== root) root = regions[root].into
  regions[region].into = root
  return root
}

export const meanOf = ({ size, L, a, b }: Region): Lab => ({ L: L / size, a: a / size, b: b / size })
export const distance = (p: Lab, q: Lab) => Math.hypot(p.L - q.L, p.a - q.a, p.b - q.b)
