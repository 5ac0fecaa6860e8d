// Dividers of cords, ribbons, labels and beads.
import { both, box, dot, fused, half, k, rhomb, rope, stroke, swell, taper } from '../../../drawing'
import { trefoil, walk } from '../../../kits/scrolls'

export const knotDivider = () => {
  const right = walk(0, 3, 0, 42, [-30, 16], [-290, 7, 3.6])
  // Both halves form a single way, so the cord weaves through the trefoil as one strand.
  return rope([trefoil(10).at(0, -4), k`${right.mirrored()}, ${right}`], {
    width: 4.4,
    ends: 'butt',
    startsUnder: true,
  })
}

/** One loop lies on the other: its ends stop on either side of the crossing. */
export const infinityDivider = () => {
  // The full curve would pass the middle twice. Leaving out 0.36 radians on either side of the
  // first pass opens that strand, with ends near -5.3 -6.2 and 5.3 6.2, while the other runs
  // through unbroken.
  const eight = Array.from({ length: 81 }, (_, i) => {
    const turn = Math.PI / 2 + 0.36 + ((2 * Math.PI - 0.72) * i) / 80
    const [sine, cosine] = [Math.sin(turn), Math.cos(turn)]
    return { x: (28 * cosine) / (1 + sine ** 2), y: (35 * sine * cosine) / (1 + sine ** 2) }
  })
  return [stroke(5, eight, 'butt'), both(stroke(taper(4.6, 3.4), k`34 0, 44 0, 56 0`, 'round', 'point'))]
}

/**
 * The parts are listed without fusing because they do not touch: the rhomb ends at 12 and the
 * first dot begins at 13.1.
 */
export const dotDashDivider = () => [
  rhomb(12, 12.5).holed(rhomb(5.5, 6)),
  both(stroke(6, k`25.6 0, 32.8 0`, 'point')),
  [16.5, -16.5].map((x) => dot(x, 0, 3.4).detail()),
  [41.5, -41.5].map((x) => dot(x, 0, 3).detail()),
]

export const vintageLabel = () =>
  fused(
    half`0 -12 c, 20 -12 c, 20 -6 c, 25 -6 c, 25 6 c, 20 6 c, 20 12 c, 0 12 c`,
    both(stroke(3.8, k`24 0, 42 0`, 'butt'), k`42 -5 c, 50 0 c, 42 5 c, 39 0 c`),
  ).holed(box(-16.5, -7, 16.5, 7))

/**
 * The loops and tails all start inside the knot, which hides their ends and joins the two sides.
 */
export const bowDivider = () =>
  fused(
    both(
      stroke(swell(4, 5, 4), k`2 -2, 8 -13, 18 -16, 25 -9, 21 0, 8 2, 2 1`),
      stroke(swell(5, 6, 5.5), k`3 3, 10 9, 22 11, 36 6, 44 7`),
      k`42 3 c, 54 1 c, 49 7.5 c, 54 14 c, 42 11 c`,
    ),
    k`0 -5, 5 -4 c, 5 5 c, 0 6, -5 5 c, -5 -4 c`,
  )
