// An edge that runs along the rows, but for a hair: of the row that lies just there only some pieces would be inside, and the edge
// would have steps as high as a row. So it is made level, and the row is sewn as a whole or not at all.
import type { FlatRing } from '../flat-region'
import type { RegionInRows } from './rows'

/** Of the way from row to row: nobody sees an edge that is moved by so little. */
const LEVEL_WITHIN = 0.5
/** In document units; a shorter edge is the top of a bend. */
const LONG_EDGE = 40

export const withLevelEdges = (region: RegionInRows, pitch: number): RegionInRows => ({
  ...region,
  outlines: region.outlines.map((ring) => levelled(ring, LEVEL_WITHIN * pitch)),
  holes: region.holes.map((ring) => levelled(ring, LEVEL_WITHIN * pitch)),
})

interface Stretch {
  /** Its points, counted from the ring's first one and on into its second round. */
  readonly first: number
  readonly last: number
  readonly length: number
}

function levelled(ring: FlatRing, within: number): FlatRing {
  const count = ring.length / 2
  const level = ring.slice()
  const isLevel = new Uint8Array(count)
  for (const { first, last } of levelStretches(ring, within)) {
    let covered = false
    for (let i = first; i <= last; i++) if (isLevel[i % count]) covered = true
    if (covered) continue
    const v = meanHeight(ring, first, last)
    for (let i = first; i <= last; i++) {
      isLevel[i % count] = 1
      level[(i % count) * 2 + 1] = v
    }
  }
  return level
}

/** Those that no other one holds, the longest first. */
function levelStretches(ring: FlatRing, within: number): Stretch[] {
  const count = ring.length / 2
  const u = (i: number) => ring[(i % count) * 2]
  const v = (i: number) => ring[(i % count) * 2 + 1]
  const stretches: Stretch[] = []
  let first = 0
  let [lowest, highest] = [v(0), v(0)]
  for (let last = 0; first < count; last++) {
    const next = v(last + 1)
    const isWhole = last + 1 === first + count
    if (!isWhole && Math.max(highest, next) - Math.min(lowest, next) <= within) {
      lowest = Math.min(lowest, next)
      highest = Math.max(highest, next)
      continue
    }
    const length = Math.abs(u(last) - u(first))
    if (length >= LONG_EDGE) stretches.push({ first, last, length })
    if (isWhole) break
    // The next one begins behind the last point that is too far from its end.
    lowest = next
    highest = next
    first = last + 1
    while (Math.max(highest, v(first - 1)) - Math.min(lowest, v(first - 1)) <= within) {
      first--
      lowest = Math.min(lowest, v(first))
      highest = Math.max(highest, v(first))
    }
  }
  return stretches.sort((a, b) => b.length - a.length)
}

/** Of an edge, each part for its length. */
function meanHeight(ring: FlatRing, first: number, last: number): number {
  const count = ring.length / 2
  let [sum, length] = [0, 0]
  for (let i = first; i < last; i++) {
    const [a, b] = [(i % count) * 2, ((i + 1) % count) * 2]
    const along = Math.abs(ring[b] - ring[a])
    sum += (along * (ring[a + 1] + ring[b + 1])) / 2
    length += along
  }
  return sum / length
}
