/*
 * Draws the dragon as one fused piece with an eye cut out. A curve from tail to head is sampled
 * and widened into two edges, which close into the body; head, horn, whisker, legs and claws are
 * laid over it and joined.
 */
import { antler, corner, dot, fringe, fused, k, type Piece, stroke, taper } from '../../../drawing'
import { splineWay } from '../../../drawing/lines/spline'
import { placeOn, pointOff } from '../../../drawing/words/ways'

/** Three claws at the end of a leg. */
const claws = (x: number, y: number, degrees: number): Piece[] =>
  [-42, 0, 42].map((spread) => stroke(taper(5, 3.8), k`0 0, 9 0`, 'butt', 'round').at(x, y, degrees + spread))

/** A long body in waves, with the antlers of a deer and the whiskers of a carp. */
export const dragon = () => {
  const way = splineWay(
    k`-62 -20, -52 -38, -36 -48, -20 -42, -8 -26, 6 -14, 22 -16, 35 -30, 45 -48, 56 -60, 68 -64`,
    0.5,
  )
  // Half the width goes to each side. It grows from 5 at the tail to 18 at the neck, and is about
  // 13 halfway.
  const edge = (side: 1 | -1) =>
    Array.from({ length: 44 }, (_, i) => {
      const share = i / 43
      const { point, out } = placeOn(way, share)
      return pointOff(point, out, (side * (5 + 13 * share ** 0.7)) / 2)
    })
  const [back, belly] = [edge(1), edge(-1)]
  // From the tail tip along the back to the neck, then home along the belly, hence the reverse.
  // The corners keep the ends of the mane sharp.
  const body = k`-66 -12 c, ${back.slice(0, 2)}, ${[corner(back[2])]},
    ${fringe(back.slice(2, 37), 13, 5.4, { style: 'mane', lean: 0.3 })}, ${[corner(back[36])]},
    ${back.slice(37)}, ${belly.reverse()}`
  const head = k`56 -58, 55 -66, 60 -73, 68 -76, 74 -76.6, 79 -80.5 c, 82 -75.6, 88 -73.6, 94 -74, 99 -77,
    104 -75.4, 105 -70 c, 102 -66.4, 96 -65.4, 91 -64.6, 87 -61.5 c, 92 -58.6, 97 -58.4, 102 -55 c, 96 -51.6,
    88 -51, 82 -51, 77 -47, 70 -38 c, 68.5 -47, 63 -52`
  const horn = antler(k`72 -75, 66 -88, 55 -95.5, 45 -97`, taper(6.8, 4.9), [
    { at: 0.5, side: 1, width: 6, length: 10 },
  ])
  return fused(
    body,
    head,
    horn,
    stroke(4.9, k`101 -70, 110 -75, 115 -85, 112 -94, 106 -96`, 'butt', 'round'),
    [k`43 -53, 56 -45, 63 -35`, k`-33 -44, -39 -32, -32 -23`, k`14 -10, 20 -2, 28 0`].map((leg) =>
      stroke(taper(9.6, 6.4), leg),
    ),
    claws(63, -34, 60),
    claws(-32, -23, 40),
    claws(28, 0, 10),
  ).holed(dot(84, -69.4, 2.4))
}
