// The bar of a small t is cut in two by its stem, and each half is as short as a slip of the pen. Together they are one stroke.
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import { vectorBetween, vectorDot, vectorRight, vectorUnit } from '../../../src/shared/geometry/vector'
import type { Stroke } from '../../strokes/stroke'
import { strokeReversed, strokeRing } from '../../strokes/writing-order'

/** The halves lie no farther apart, in widths of the stroke between them. */
const WIDEST_GAP = 1.8
/** The cosine between them is no less. */
const STRAIGHT = 0.8
/** One half may be so many times as long as the other. */
const LONGER = 3

/** The strokes with each of these halves in one with the other half. `width` is that of the stroke between them. */
export function withWholeBars(
  strokes: readonly Stroke[],
  halves: readonly Stroke[],
  width: number,
): readonly Stroke[] {
  let whole = strokes
  for (const half of halves) {
    if (!whole.includes(half)) continue
    for (const other of whole) {
      const bar = other !== half && barOf(half, other, width)
      if (!bar) continue
      whole = [...whole.filter((stroke) => stroke !== half && stroke !== other), bar]
      break
    }
  }
  return whole
}

/** Null unless both stand on the same stroke, opposite each other. */
function barOf(half: Stroke, other: Stroke, width: number): Stroke | null {
  if (half.butt[0] === half.butt[1] || other.butt[0] === other.butt[1]) return null
  const [from, to] = [half, other].map((stroke) => {
    const { railA, railB } = stroke.butt[1] ? stroke : strokeReversed(stroke)
    return { end: pointMiddle(railA[0], railB[0]), cut: pointMiddle(railA.at(-1)!, railB.at(-1)!) }
  })
  const across = vectorUnit(vectorBetween(from.cut, to.cut))
  const lengths = [from, to].map(({ end, cut }) => pointDistance(end, cut))
  const isOpposite =
    pointDistance(from.cut, to.cut) <= WIDEST_GAP * width &&
    Math.max(...lengths) <= LONGER * Math.min(...lengths) &&
    vectorDot(vectorUnit(vectorBetween(from.end, from.cut)), across) >= STRAIGHT &&
    vectorDot(vectorUnit(vectorBetween(to.cut, to.end)), across) >= STRAIGHT
  return isOpposite ? straightBar(half, other, across) : null
}

/** As long as both, and as broad as the thinner one: so short a stroke has no bends, but its corners may be cut aslant. */
function straightBar(half: Stroke, other: Stroke, along: Point): Stroke {
  const side = vectorRight(along)
  const reach = (points: readonly Point[], way: Point) => {
    const places = points.map((point) => vectorDot(point, way))
    return [Math.min(...places), Math.max(...places)]
  }
  const rings = [half, other].map(strokeRing)
  const ends = reach(rings.flat(), along)
  const edges = rings.map((ring) => reach(ring, side)).sort(([a, b], [c, d]) => b - a - (d - c))[0]
  const [railA, railB] = edges.map((edge) =>
    [ends[0], (ends[0] + ends[1]) / 2, ends[1]].map((at) => ({
      x: at * along.x + edge * side.x,
      y: at * along.y + edge * side.y,
    })),
  )
  return { railA, railB, butt: [false, false] }
}
