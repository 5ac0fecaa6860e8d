// A small f ends in a hook that is as short as a slip of the pen. Those are found on the sides of strokes, hooks at their ends.
import { type Point, pointDistance, pointMiddle } from '../../../src/shared/geometry/point'
import type { Stroke } from '../../lettering/letter'
import { strokeReversed } from '../../lettering/strokes/writing-order'

/** A hook is as broad as its stroke, but for this share, and no shorter than that. Serifs are thinner. */
const LEAST = 0.75
/** It begins so near to the end of its stroke, in widths. */
const AT_END = 0.8

/** The strokes with these short ones in one with those that they stand at the end of. `width` is that of the longest. */
export function withHooks(
  strokes: readonly Stroke[],
  short: readonly Stroke[],
  width: number,
): readonly Stroke[] {
  let joined = strokes
  for (const hook of short) {
    if (!joined.includes(hook) || hook.butt[0] === hook.butt[1]) continue
    const away = hook.butt[0] ? hook : strokeReversed(hook)
    const [from, to] = [middleAt(away, 0), middleAt(away, -1)]
    if (pointDistance(from, to) < LEAST * width || rungAt(away, -1) < LEAST * width) continue
    const stem = joined.find(
      (stroke) =>
        !short.includes(stroke) &&
        [0, -1].some((end) => pointDistance(middleAt(stroke, end), from) <= AT_END * width),
    )
    if (!stem) continue
    const isAtStart = pointDistance(middleAt(stem, 0), from) < pointDistance(middleAt(stem, -1), from)
    const whole = hooked(isAtStart ? strokeReversed(stem) : stem, away, width)
    joined = joined.flatMap((stroke) => (stroke === hook ? [] : stroke === stem ? whole : stroke))
  }
  return joined
}

/** The outer edge goes round the corner, and the inner one turns where the hook begins. */
function hooked(stem: Stroke, hook: Stroke, width: number): Stroke {
  const begin = middleAt(hook, 0)
  const [outer, inner] = [stem.railA, stem.railB].sort(
    (a, b) => pointDistance(b.at(-1)!, begin) - pointDistance(a.at(-1)!, begin),
  )
  const tip = inner.at(-1)!
  const [over, under] = [hook.railA, hook.railB].sort(
    (a, b) => pointDistance(a[0], tip) - pointDistance(b[0], tip),
  )
  const end = middleAt(stem, -1)
  const isBefore = (_: Point, i: number) => i === 0 || pointDistance(middleAt(stem, i), end) > width
  return {
    railA: [...outer.filter(isBefore), outer.at(-1)!, ...over.slice(1)],
    railB: [...inner.filter(isBefore), ...under],
    butt: [stem.butt[0], false],
  }
}

const rungAt = ({ railA, railB }: Stroke, place: number): number =>
  pointDistance(railA.at(place)!, railB.at(place)!)
const middleAt = ({ railA, railB }: Stroke, place: number): Point =>
  pointMiddle(railA.at(place)!, railB.at(place)!)
