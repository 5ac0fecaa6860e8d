import type { Point } from '../../../../src/shared/geometry/point'

/** How far a bend is looked along to either side, in pixels: the farthest that still keeps to all of them. */
const REACHES = [60, 40, 25, 15, 8, 5]
/** No farther than this share of a closed border, which would be a bend all round. */
const LONGEST_SHARE = 0.125
/** A border runs no farther than this from the middles of the pixels' edges. */
const KNOWN_TO = 0.6
/** A flat slope steps by one pixel only: a side of so many that meets one of more than a pixel has a corner there. */
const SIDE = 4
const OTHER_SIDE = 2
/** Of the places of a border without soft edges, so many lie on the pixels' edges. */
const HARD_SHARE = 0.9

/**
 * The places of a border without the stairs of hard pixels, which are `size` large: every one is put on the widest bend round it that
 * runs through the same pixels. A corner is in none.
 */
export function withoutStairs(places: readonly Point[], closed: boolean, size: number): readonly Point[] {
  const count = places.length
  const hard = places.filter(({ x, y }) => Number.isInteger(2 * x) && Number.isInteger(2 * y)).length
  if (hard < HARD_SHARE * count) return places
  const longest = closed ? Math.floor(count * LONGEST_SHARE) : (count - 1) >> 1
  const reaches = REACHES.map((reach) => reach * size).filter((reach) => reach <= longest)
  if (reaches.length === 0) return places

  // a closed border goes on at both ends
  const margin = closed ? reaches[0] : 0
  const xs = new Float64Array(count + 2 * margin)
  const ys = new Float64Array(count + 2 * margin)
  for (let i = 0; i < xs.length; i++) {
    const place = places[(i + count - margin) % count]
    xs[i] = place.x
    ys[i] = place.y
  }
  const corners = squareCorners(xs, ys, size)
  return places.map((place, i) => {
    const at = i + margin
    for (const reach of reaches) {
      const [first, last] = [at - reach, at + reach]
      if (first < 0 || last >= xs.length || corners[first] < corners[last]) continue
      const bent = onBend(xs, ys, at, reach, KNOWN_TO * size)
      if (bent) return bent
    }
    return place
  })
}

/** How many corners between a level and an upright side there are up to each place. */
function squareCorners(xs: Float64Array, ys: Float64Array, size: number): Uint32Array {
  const corners = new Uint32Array(xs.length)
  const isCorner = (i: number, before: number, after: number): boolean => {
    const [first, last] = [i - before * size, i + after * size - 1]
    return (ys[first] === ys[i - 1] && xs[i] === xs[last]) || (xs[first] === xs[i - 1] && ys[i] === ys[last])
  }
  for (let i = 1; i < xs.length; i++)
    corners[i] = corners[i - 1] + Number(isCorner(i, SIDE, OTHER_SIDE) || isCorner(i, OTHER_SIDE, SIDE))
  return corners
}

/** Where the parabola through the places round one of them passes it; null when it misses any by more than `most`. */
function onBend(xs: Float64Array, ys: Float64Array, i: number, reach: number, most: number): Point | null {
  const [x, y] = [xs[i], ys[i]]
  const [first, last] = [i - reach, i + reach]
  const chordX = xs[last] - xs[first]
  const chordY = ys[last] - ys[first]
  const chord = Math.sqrt(chordX * chordX + chordY * chordY)
  if (chord < reach) return null
  // u runs along the chord and v across it, both from the place itself
  const dx = chordX / chord
  const dy = chordY / chord
  let [u1, u2, u3, u4, v0, v1, v2] = [0, 0, 0, 0, 0, 0, 0]
  for (let k = first; k <= last; k++) {
    const u = (xs[k] - x) * dx + (ys[k] - y) * dy
    const v = (ys[k] - y) * dx - (xs[k] - x) * dy
    const uu = u * u
    u1 += u
    u2 += uu
    u3 += uu * u
    u4 += uu * uu
    v0 += v
    v1 += u * v
    v2 += uu * v
  }
  // least squares
  const n = 2 * reach + 1
  const a = u2 * u4 - u3 * u3
  const b = u2 * u3 - u1 * u4
  const c = u1 * u3 - u2 * u2
  const d = u1 * u2 - n * u3
  const whole = n * a + u1 * b + u2 * c
  const off = (v0 * a + v1 * b + v2 * c) / whole
  const slope = (v0 * b + v1 * (n * u4 - u2 * u2) + v2 * d) / whole
  const bend = (v0 * c + v1 * d + v2 * (n * u2 - u1 * u1)) / whole
  for (let k = first; k <= last; k++) {
    const u = (xs[k] - x) * dx + (ys[k] - y) * dy
    const v = (ys[k] - y) * dx - (xs[k] - x) * dy
    if (!(Math.abs(off + u * (slope + u * bend) - v) <= most)) return null
  }
  return { x: x - dy * off, y: y + dx * off }
}
