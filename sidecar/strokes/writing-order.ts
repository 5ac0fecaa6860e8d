// In which order, and from which end, the strokes of a letter are sewn: from left to right, each starting near the end of
// the one before, with the way between them under thread that is still to come.
import { type Point, pointBetween, pointDistance, pointMiddle } from '../../src/shared/geometry/point'
import { ringContains } from '../../src/shared/geometry/ring'
import type { Stroke } from './stroke'

/** Bare cloth on the way from stroke to stroke counts so many times. */
const BARE = 4
/** How much it matters that a letter starts at its left side and ends at its right. */
const LEFT_TO_RIGHT = 0.7
/** What it costs, in units, when a stroke that stops against another is laid on top of it. */
const ON_TOP = 25
/** More strokes than this are not tried in every order: each goes to the nearest one that is left. */
const MOST_TRIED = 8
/** Beyond this many, ways are told by their length alone. */
const MOST_LOOKED_AT = 30
/** Places that are looked at on the way between two strokes. */
const PLACES = 8

export const strokeReversed = ({ railA, railB, butt }: Stroke): Stroke => ({
  railA: railA.toReversed(),
  railB: railB.toReversed(),
  butt: [butt[1], butt[0]],
})

export const strokeRing = ({ railA, railB }: Stroke): Point[] => [...railA, ...railB.toReversed()]

export function inWritingOrder(strokes: readonly Stroke[]): Stroke[] {
  if (strokes.length === 0) return []
  const costs = orderCosts(strokes)
  const order =
    strokes.length <= MOST_TRIED ? bestOrder(strokes.length, costs) : nearestOrder(strokes.length, costs)
  return order.map((visit) => (visit % 2 === 0 ? strokes[visit >> 1] : strokeReversed(strokes[visit >> 1])))
}

/** A stroke and its direction: twice its index, one more when it is sewn from its end. */
type Visit = number

interface OrderCosts {
  /** `later` has a bit for every stroke that is sewn after the first of the two. */
  step(from: Visit | null, to: Visit, later: number): number
  end(last: Visit): number
}

function orderCosts(strokes: readonly Stroke[]): OrderCosts {
  const rings = strokes.length <= MOST_LOOKED_AT ? strokes.map(strokeRing) : []
  const coveredBy = (point: Point) =>
    rings.reduce((mask, ring, i) => (ringContains(ring, point) ? mask | (1 << i) : mask), 0)
  const ends = strokes.flatMap(({ railA, railB }) => {
    const start = pointMiddle(railA[0], railB[0])
    const end = pointMiddle(railA[railA.length - 1], railB[railB.length - 1])
    return [
      { start, end },
      { start: end, end: start },
    ]
  })
  const xs = strokes.flatMap(({ railA, railB }) => [...railA, ...railB].map(({ x }) => x))
  const left = xs.reduce((least, x) => Math.min(least, x), Infinity)
  const right = xs.reduce((most, x) => Math.max(most, x), -Infinity)
  const neighbours = strokes.map((stroke, i) =>
    [stroke, strokeReversed(stroke)].flatMap(({ railA, railB, butt }) => {
      if (!butt[0]) return []
      const [end, before] = [pointMiddle(railA[0], railB[0]), pointMiddle(railA[1], railB[1])]
      const beyond = pointBetween(end, before, -15 / Math.max(15, pointDistance(end, before)))
      return [coveredBy(beyond) & ~(1 << i)]
    }),
  )
  const ways = new Map<number, { length: number; covered: number[] }>()
  const way = (from: Visit, to: Visit) => {
    const key = from * ends.length + to
    const known = ways.get(key)
    if (known) return known
    const [a, b] = [ends[from].end, ends[to].start]
    const covered = Array.from({ length: PLACES }, (_, i) =>
      coveredBy(pointBetween(a, b, (i + 0.5) / PLACES)),
    )
    const found = { length: pointDistance(a, b), covered }
    ways.set(key, found)
    return found
  }
  return {
    step(from, to, later) {
      const beyond = later & ~(1 << (to >> 1))
      const onTop =
        neighbours[to >> 1].filter((around) => around !== 0 && (around & beyond) === 0).length * ON_TOP
      if (from === null) return LEFT_TO_RIGHT * (ends[to].start.x - left) + onTop
      const { length, covered } = way(from, to)
      const bare = covered.filter((strokes) => (strokes & later) === 0).length / PLACES
      return length * (1 + BARE * bare) + onTop
    },
    end: (last) => LEFT_TO_RIGHT * (right - ends[last].end.x),
  }
}

function bestOrder(count: number, costs: OrderCosts): Visit[] {
  const visits = 2 * count
  const all = (1 << count) - 1
  // the least cost of having sewn a set of strokes, by the last of them
  const least = new Float64Array((all + 1) * visits).fill(Infinity)
  const before = new Int8Array((all + 1) * visits).fill(-1)
  for (let to = 0; to < visits; to++) {
    least[(1 << (to >> 1)) * visits + to] = costs.step(null, to, all)
  }
  for (let sewn = 1; sewn < all; sewn++) {
    for (let from = 0; from < visits; from++) {
      const cost = least[sewn * visits + from]
      if (cost === Infinity) continue
      for (let to = 0; to < visits; to++) {
        if (sewn & (1 << (to >> 1))) continue
        const place = (sewn | (1 << (to >> 1))) * visits + to
        const next = cost + costs.step(from, to, all & ~sewn)
        if (next >= least[place] - 1e-9) continue
        least[place] = next
        before[place] = from
      }
    }
  }
  let last = 0
  const total = (visit: Visit) => least[all * visits + visit] + costs.end(visit)
  for (let visit = 1; visit < visits; visit++) if (total(visit) < total(last) - 1e-9) last = visit
  const order: Visit[] = []
  for (let sewn = all, visit = last; visit >= 0; ) {
    order.push(visit)
    const from = before[sewn * visits + visit]
    sewn &= ~(1 << (visit >> 1))
    visit = from
  }
  return order.reverse()
}

function nearestOrder(count: number, costs: OrderCosts): Visit[] {
  const order: Visit[] = []
  const left = new Set(Array.from({ length: count }, (_, i) => i))
  while (left.size > 0) {
    const from = order.length > 0 ? order[order.length - 1] : null
    const later = [...left].reduce((mask, i) => mask | (1 << i), 0)
    let best = -1
    let least = Infinity
    for (const i of left) {
      for (const to of [2 * i, 2 * i + 1]) {
        const cost = costs.step(from, to, later)
        if (cost >= least) continue
        least = cost
        best = to
      }
    }
    if (best < 0) break
    order.push(best)
    left.delete(best >> 1)
  }
  return order
}
