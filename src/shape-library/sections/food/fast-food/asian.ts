// Sushi, noodles and what one eats with chopsticks.
import {
  arc,
  behind,
  box,
  corner,
  fringe,
  fused,
  half,
  k,
  layered,
  oval,
  type Piece,
  spot,
  stroke,
  taper,
} from '../../../drawing'
import { steam } from '../../../kits/cups'
import { foodPen } from '../../../kits/pens'

const { slot, dot } = foodPen

/** A band of nori holds the fish on the rice; it stands on its board. */
export const nigiri = (): Piece[] => {
  // The stripe climbs 13 while moving 8 to the right, and the square of x lowers it towards both
  // ends so that it follows the curved back of the fish. At x -40 the drop is 0.006 * 1600 = 9.6,
  // giving a line from -44 -28.4 to -36 -41.4. The four places skip the middle, where the band
  // lies.
  const stripe = (x: number) => slot(k`${x - 4} ${-38 + 0.006 * x * x}, ${x + 4} ${-51 + 0.006 * x * x}`, 3.2)
  return layered(
    [
      k`-9 -62 c, 11 -62 c, 12 -40, 11 -9 c, -9 -9 c, -8 -40`,
      k`-56 -22, -54 -36, -40 -50, -20 -57, 0 -59, 22 -57, 42 -50, 56 -36, 59 -22, 52 -18, 46 -24, 24 -34,
      0 -37, -24 -34, -44 -24, -50 -18`.holed([-40, -24, 25, 41].map(stripe)),
      k`-44 -34 c, 44 -34 c, 48 -22, 44 -11, 36 -9 c, -36 -9 c, -44 -11, -48 -22`,
      fused(box(-68, -6, 68, 2, 2), box(-50, -1, -38, 13, 1), box(38, -1, 50, 13, 1)),
    ],
    { gap: 2.9 },
  )
}

/** A roll that stands, seen from a little above: the seaweed, and the rice in it. Its top is about the origin. */
const maki = (): Piece[] => {
  // Ten pairs of a notch at 0.93 and a bump at 1.08, built on a unit circle and stretched later.
  // The widest bump then reaches 1.08 * 15.6 = 16.8, which stays inside the 18.4 of the opening in
  // the seaweed.
  const rice = Array.from({ length: 10 }, (_, i) => [
    corner(spot(0.93, 36 * i)),
    spot(1.08, 36 * i + 18),
  ]).flat()
  return [
    k`${arc(22, 180, 360, 6, 0, 0, 13)}, 22 13, ${arc(22, 0, 180, 6, 0, 26, 13)}, -22 13`.holed(
      oval(18.4, 10, 12),
    ),
    k`${rice}`.scaled(15.6, 7.4).holed(dot(-6, 0, 4, 2.8, 10), dot(7, 0.5, 3.2, 2.4, -15)),
  ]
}

const at = (pieces: readonly Piece[], x: number, y: number) => pieces.map((piece) => piece.at(x, y))

export const makiRolls = (): Piece[] => {
  const front = at(maki(), 0, -33)
  // The back rolls cover x -52 to -8 and 8 to 52, so they do not touch each other and need cutting
  // by the front roll alone.
  const others = [...at(maki(), -30, -63), ...at(maki(), 30, -63)]
  // Passing the seaweed, front[0], is enough, since the front roll's rice lies inside its outline.
  return [...front, ...others.flatMap((piece) => behind(piece, [front[0]], { dropsCutHoles: true }))]
}

export const makiInChopsticks = (): Piece[] => {
  const roll = at(maki(), -18, -52)
  // Both sticks end inside the outline of the roll, at -8 -58 and -6 -28, so cutting them by
  // roll[0] hides their tips.
  const sticks = [k`64 -112, 30 -88.5, -8 -58`, k`66 -90, 32 -62.5, -6 -28`].map((way) =>
    stroke(taper(6.4, 3.8), way, 'butt'),
  )
  return [...roll, ...sticks.flatMap((stick) => behind(stick, [roll[0]]))]
}

export const noodleBox = (): Piece[] => {
  const fold = slot(k`31 -62, 20 -10`)
  const flap = k`16 -74 c, 41 -74 c, 56 -88 c, 31 -90 c`
  const heap = k`-28 -72, -28 -90, -14 -103, 6 -104, 22 -92, 26 -72`
  // The chopsticks start at y -86 and -84, within the heap, and therefore come after it in the
  // list. The two flaps share one entry because they lie apart.
  return layered([
    k`-40 -70 c, 40 -70 c, 28 0 c, -28 0 c`.holed(fold, fold.mirrored()),
    [flap.mirrored(), flap],
    k`-28 -72 c, ${fringe(heap, 6, 4, { style: 'soft' })}, 26 -72 c`.holed(
      slot(k`-17 -92, -8 -97, 2 -91, 12 -95`),
      slot(k`-12 -80, -3 -86, 6 -80, 14 -83`),
    ),
    stroke(5, k`2 -86, 26 -132`, 'butt'),
    stroke(5, k`14 -84, 44 -126`, 'butt'),
  ])
}

/**
 * The foot stays outside the layering: the bowl ends at -52 + 56 = 4 and the foot starts at 6.4,
 * so nothing overlaps.
 */
export const ramen = (): Piece[] => [
  ...layered([
    k`-56 -52 c, 56 -52 c, ${arc(56, 20, 160, 6, 0, -52)}`.holed(
      slot(k`-42 -38, -20 -33, 0 -32, 20 -33, 42 -38`, 3),
    ),
    k`-46 -54 c, -45 -66, -38 -74, -29 -77, -20 -74, -13 -66, -12 -54 c`.holed(dot(-29, -64, 7, 5.6)),
    k`-10 -50 c, ${fringe(k`-10 -56, 0 -68, 18 -72, 36 -66, 46 -54`, 5, 4, { style: 'soft' })},
      46 -50 c`.holed(slot(k`2 -58, 10 -64, 20 -59, 30 -63`, 2.8)),
    stroke(5, k`16 -50, 52 -110`, 'butt'),
    stroke(5, k`30 -50, 68 -106`, 'butt'),
  ]),
  k`-18 6.4 c, 18 6.4 c, 22 13.4 c, -22 13.4 c`,
  ...at(steam(1), -42, -86),
  ...at(steam(1), -16, -86),
]

export const onigiri = (): Piece[] => {
  // Drawn flat about the origin, so that a row of the table can shift and turn it. The places keep
  // clear of the nori, which covers x -25 to 25 below y -42.
  const grain = slot(k`-2.8 0, 2.8 0`, 2.8)
  return layered([
    k`-23 -42 c, 23 -42 c, 25 5 c, -25 5 c`,
    half`0 -98, 15 -94, 27 -80, 43 -50, 54 -23, 51 -7, 38 0, 0 1`.holed(
      [
        [-8, -82, 30],
        [9, -74, -40],
        [-16, -62, -20],
        [4, -57, 15],
        [22, -56, 50],
        [-36, -34, 40],
        [36, -36, -20],
        [-39, -15, -30],
        [39, -16, 30],
      ].map(([x, y, turn]) => grain.at(x, y, turn)),
    ),
  ])
}
