// Vegetables that grow as fruits and pods.
import {
  arc,
  behind,
  blade,
  disc,
  dot,
  fused,
  grownTogether,
  half,
  k,
  layered,
  type Node,
  type Piece,
  spot,
  stroke,
} from '../../../drawing'
import { leaning, pip } from '../../../kits/food'
import { foodPen } from '../../../kits/pens'

const { slot } = foodPen

/**
 * The degrees place the sepal round the stalk, length and half width size its blade, and aside is
 * how far the blade leans; mirrored sepals need both degrees and aside negated.
 */
type Sepal = readonly [degrees: number, length: number, halfWidth: number, aside: number]

/** The green star of a tomato with its stalk; it sits on the origin. */
const calyx = (sepals: readonly Sepal[], stalk: Piece): Piece =>
  fused(
    stroke(4, stalk, 'butt'),
    sepals.map(([degrees, length, halfWidth, aside]) =>
      leaning(blade(length, halfWidth, k`0.1 0.8, 0.4 1, 0.75 0.6`, { rib: false }), aside).at(0, 0, degrees),
    ),
  )

export const tomatoHalf = (): Piece[] => {
  // The pairs are distance from the centre and angle. The outline straddles angle 0 from -27 to 27
  // degrees, so five copies 72 degrees apart leave walls of 18 degrees between them.
  const chamber = k`${[
    [13, -18],
    [12.5, 0],
    [13, 18],
    [22, 27],
    [32, 26],
    [36, 14],
    [37, 0],
    [36, -14],
    [32, -26],
    [22, -27],
  ].map(([distance, turn]) => spot(distance, turn))}`
  const turns = [-90, -18, 54, 126, 198]
  // The arc covers 332 degrees and leaves a gap of 28 at the top, where the point at y -43 makes
  // the dip for the stalk. Chambers are cut first so that they widen with the fruit, and the last
  // move puts its foot on y 0.
  const cut = k`0 -43 c, ${arc(46, -76, 256, 12)}`
    .holed(turns.map((turn) => chamber.turned(turn)))
    .scaled(1.05, 1)
    .at(0, -46)
  const top = calyx(
    [
      [-70, 24, 4.6, -16],
      [-28, 18, 4.2, -6],
      [28, 18, 4.2, 6],
      [70, 24, 4.6, 16],
    ],
    k`0 0, 0 -14, 4 -21`,
  ).at(0, -87)
  // Two seeds go 12 degrees either side of a chamber's middle, 25 from the centre. They take the
  // same turn and the same move to y -46 as the chambers, and must follow if those change.
  const seeds = turns.flatMap((turn) =>
    [-12, 12].map((aside) =>
      pip(8)
        .at(25, 0, 90)
        .turned(turn + aside)
        .at(0, -46)
        .detail(),
    ),
  )
  return [cut, ...behind(top, [cut]), ...seeds]
}

export const tomato = (): Piece[] =>
  layered([
    calyx(
      [
        [-78, 22, 4.6, -18],
        [-130, 18, 4.2, -8],
        [180, 13, 4, 0],
        [130, 18, 4.2, 8],
        [78, 22, 4.6, 18],
      ],
      k`0 3, 0 -9, 3 -17`,
    ).at(0, -63),
    half`0 -62, 14 -66, 32 -63, 45 -52, 50 -34, 45 -15, 31 -3, 14 0, 0 0`,
  ]).reverse()

export const bellPepper = (): Piece[] => {
  const crease = slot(k`-12 -66, -18 -46, -17 -26, -14 -14`, 3)
  return layered([
    fused(k`-11 -84 c, 0 -92, 11 -84 c, 0 -81`, stroke(6, k`0 -88, 0 -98, 5 -106, 12 -108`, 'butt')),
    half`0 -82 c, 6 -87, 16 -89, 31 -85, 42 -72, 45 -50, 42 -27, 36 -8, 29 -1, 21 -2.5, 15 -9 c, 9 -2,
      0 0`.holed(crease, crease.mirrored()),
  ]).reverse()
}

export const chilliPair = (): Piece[] => {
  // The width falls from 13.6 at the cap through about 8.9 halfway to 2.6 just at the tip.
  const pod = (way: Piece) => stroke((share) => 2.6 + 11 * (1 - share) ** 0.8, way, 'round', 'point')
  const cap = fused(
    k`-9 2 c, -7 -3, 0 -5, 7 -3, 9 2 c, 5 6 c, 0 4.6, -5 6 c`,
    stroke(4, k`0 -2, 0 -10, 5 -16, 11 -17`, 'butt'),
  )
  // The order is front to back, with each cap before its own pod, so the whole left chilli lies
  // over the right one.
  return layered([
    cap.at(-34, -80, -14),
    pod(k`-34 -76, -30 -56, -18 -32, 2 -14, 28 -6`),
    cap.at(-2, -100, -24),
    pod(k`-2 -96, 6 -76, 20 -56, 38 -44, 52 -40`),
  ])
}

export const aubergine = (): Piece[] =>
  layered([
    fused(
      k`-9 -102 c, 9 -102 c, 14 -90, 19 -76 c, 11 -84, 8 -71 c, 1 -82, -5 -70 c, -10 -86, -19 -74 c, -15 -89`,
      stroke(5, k`0 -100, 0 -110, 4 -118, 10 -121`, 'butt'),
    ),
    k`0 -100, 8 -98, 11 -90, 14 -74, 21 -55, 27 -36, 27 -20, 19 -5, 4 0, -12 -4, -22 -14, -24 -28, -20 -47,
      -15 -70, -12 -90, -8 -98`.holed(slot(k`12 -52, 16.5 -40, 16.5 -27`, 3)),
  ])
    .reverse()
    .map((piece) => piece.turned(-22))

export const openPeaPod = (): Piece[] => {
  // The centre line of the pod's opening, shared by its edges, its corners and the peas: y is
  // -21.5 in the middle and about -35.9 at x 49.
  const middle = (x: number) => -21.5 - 0.006 * x ** 2
  // Half the opening's height follows an ellipse, 13.6 at the middle and about 9.2 at x 36. It
  // reaches zero at x 49, where the corners sit, and x must not go beyond that or the root has no
  // real value.
  const edge = (side: 1 | -1) =>
    [-36, -18, 0, 18, 36].map((x): Node => ({ x, y: middle(x) + side * 13.6 * Math.sqrt(1 - (x / 49) ** 2) }))
  // The upper edge runs left to right and the lower one is reversed, so the outline goes round
  // once without crossing itself.
  const opening = k`-49 ${middle(49)} c, ${edge(-1)}, 49 ${middle(49)} c, ${edge(1).reverse()}`
  const stem = fused(
    stroke(4, k`-58 -42, -68 -48, -72 -58, -68 -66`, 'butt', 'round'),
    k`-54 -48 c, -64 -54 c, -60 -43, -64 -33 c, -54 -38 c`,
  )
  // The pod is 41 wide in the middle against an opening of 27.2, which leaves a wall of about 7
  // above and below.
  const pod = stroke(
    (share) => 4 + 37 * Math.sin(Math.PI * share) ** 0.7,
    k`-61 -43, -32 -27, 0 -21, 32 -27, 64 -46`,
    'point',
  )
  // Radii shrink towards the ends with the opening. Neighbours stay about 2 units apart, as 18.4
  // less 8.6 and 7.6 leaves 2.2.
  const peas = [
    [-34, 6],
    [-18.4, 7.6],
    [0, 8.6],
    [18.4, 7.6],
    [34, 6],
  ].map(([x, radius]) => disc(radius).at(x, middle(x)))
  // The peas join after the layering, so they cut nothing from the pod; the tilt comes last so
  // that every piece shares it.
  return [...layered([stem, pod.holed(opening)]).reverse(), ...peas].map((piece) => piece.turned(-16))
}

export const runnerBeans = (): Piece => {
  const leaf = blade(42, 19, k`0.06 0.62, 0.22 0.98, 0.45 0.88, 0.75 0.5`, {
    stalk: 7,
    foot: 2.2,
    rib: [0.25, 0.75],
    slot,
  })
  // The smallest of three limits wins. At the default width a pod starts at 8, reaches 12.5 after
  // 7.5 percent of its length, and narrows from 70 percent on towards 4.4 at the tip.
  const pod = (way: Piece, width = 12.5) =>
    stroke(
      (share) => Math.min(width, 8 + 60 * share, 4.4 + ((width - 4.4) * (1 - share)) / 0.3),
      way,
      'butt',
      'point',
    )
  return grownTogether(
    fused(
      stroke(6, k`-48 -100, -22 -106, 6 -104, 32 -96, 48 -84`, 'butt'),
      pod(k`-26 -104, -31 -74, -31 -44, -26 -20, -18 -8`),
      pod(k`-1 -103, 1 -76, -1 -48, 2 -26, 9 -16`),
      pod(k`25 -100, 27 -80, 31 -60, 31 -44, 28 -30`, 11.5),
    ),
    [
      leaning(leaf, -14).at(-44, -104, -34),
      leaning(leaf, 14).at(10, -104, 22),
      leaning(leaf, 18).at(46, -86, 58, 0.9),
    ],
  )
}

/** A whole one behind a half with its seeds. */
export const butternut = (): Piece[] => {
  const squash = half`0 -100, 12 -96, 18 -82, 18 -62, 24 -42, 34 -20, 27 -3, 11 2, 0 2`
  const cut = squash.holed(half`0 -42, 8 -38, 17 -28, 20 -16, 14 -7, 0 -5`).at(26, 0, 10)
  // The seeds are placed in the upright squash and then get the same move and turn as the cut
  // half, which keeps them inside its cavity.
  const seeds = [
    [-8, -20, -20],
    [0, -30, 0],
    [8, -20, 20],
    [0, -14, 0],
  ].map(([x, y, degrees]) => dot(x, y, 2.4, 4.4, degrees).at(26, 0, 10))
  // The same outline without the cavity, with a stalk that starts at y -96, below the squash's top
  // at -100, so that the two fuse.
  const whole = fused(squash, k`-5 -96 c, -7 -116 c, 5 -118 c, 5 -96 c`).at(-22, -4, -12)
  return [cut, ...seeds, ...behind(whole, [cut], { gap: 3 })]
}
