// Angular letters bend a little at a time, and are cut at every bend. Where the end of one stroke is the start of the next
// and the pen hardly turns, the two are one.
import { type Point, pointDistance, pointMiddle } from '../../src/shared/geometry/point'
import { vectorBetween, vectorDot, vectorUnit } from '../../src/shared/geometry/vector'
import type { Stroke } from './stroke'
import { strokeReversed } from './writing-order'

/** The two sides of a cut lie so near to each other, in units. */
const SAME_PLACE = 2
/** At sharper turns a digitizer parts the column. */
const MOST_TURN = Math.cos((62 * Math.PI) / 180)

export function continuedStrokes(strokes: readonly Stroke[]): Stroke[] {
  const joined = [...strokes]
  for (let i = 0; i < joined.length; ) {
    const next = joined.findIndex((other, j) => j !== i && whole(joined[i], other) !== null)
    if (next < 0) {
      i++
      continue
    }
    joined[i] = whole(joined[i], joined[next])!
    joined.splice(next, 1)
    if (next < i) i--
  }
  return joined
}

/** Both strokes as one, when one goes on where the other ends. */
function whole(stroke: Stroke, other: Stroke): Stroke | null {
  for (const first of [stroke, strokeReversed(stroke)]) {
    if (!first.butt[1]) continue
    for (const second of [other, strokeReversed(other)]) {
      if (!second.butt[0]) continue
      const [a, b] = [first.railA.at(-1)!, first.railB.at(-1)!]
      const [c, d] = [second.railA[0], second.railB[0]]
      const isSame = pointDistance(a, c) < SAME_PLACE && pointDistance(b, d) < SAME_PLACE
      const isMirrored = pointDistance(a, d) < SAME_PLACE && pointDistance(b, c) < SAME_PLACE
      if (!isSame && !isMirrored) continue
      const { railA, railB } = isSame ? second : { railA: second.railB, railB: second.railA }
      if (vectorDot(endWay(first.railA, first.railB), startWay(railA, railB)) < MOST_TURN) continue
      return {
        railA: [...first.railA, ...railA.slice(1)],
        railB: [...first.railB, ...railB.slice(1)],
        butt: [first.butt[0], second.butt[1]],
      }
    }
  }
  return null
}

/** The direction of a stroke over its first width. */
function startWay(railA: readonly Point[], railB: readonly Point[]) {
  const start = pointMiddle(railA[0], railB[0])
  const width = pointDistance(railA[0], railB[0])
  const at = railA.findIndex((point, i) => pointDistance(pointMiddle(point, railB[i]), start) >= width)
  const to = at < 0 ? railA.length - 1 : at
  return vectorUnit(vectorBetween(start, pointMiddle(railA[to], railB[to])))
}

function endWay(railA: readonly Point[], railB: readonly Point[]) {
  const { x, y } = startWay(railA.toReversed(), railB.toReversed())
  return { x: -x, y: -y }
}
