// Fruit from warm countries, and melons.
import {
  arc,
  blade,
  box,
  corner,
  fused,
  half,
  inset,
  k,
  layered,
  type Node,
  oval,
  type Piece,
  placed,
  rhomb,
  spot,
  stroke,
  taper,
} from '../../../drawing'
import { leaf, leaning, pip, stalk } from '../../../kits/food'
import { foodPen } from '../../../kits/pens'

const { slot, dot } = foodPen

export const pineapple = (): Piece[] => {
  // Rows hold turn, length, width and sideways lean. Left and right rows match with turn and lean
  // negated, and the leaves grow from one root at (0, -78), inside the box that binds them into a
  // single piece.
  const crown = [
    [-62, 26, 4.6, -14],
    [-36, 34, 5, -10],
    [-14, 44, 5.2, -4],
    [0, 50, 5.4, 0],
    [14, 44, 5.2, 4],
    [36, 34, 5, 10],
    [62, 26, 4.6, 14],
  ].map(([turn, length, width, aside]) =>
    leaning(blade(length, width, k`0.1 0.9, 0.4 0.8, 0.8 0.35`, { rib: false }), aside).at(0, -78, turn),
  )
  // The eyes sit 13 apart in rows of 3, 4, 3 and 2, with neighbouring rows offset by 6.5.
  // Reversing the layered result puts the body ahead of the crown in the returned list.
  return layered([
    fused(crown, box(-9, -84, 9, -76)),
    half`0 -84, 14 -82.5, 25 -75, 31.5 -61, 33.5 -44, 32 -27, 25.5 -11, 14 -2, 0 0`.holed(
      placed(
        rhomb(4.3),
        k`-13 -57, 0 -57, 13 -57, -19.5 -44, -6.5 -44, 6.5 -44, 19.5 -44, -13 -31, 0 -31, 13 -31, -6.5 -18,
          6.5 -18`,
      ),
    ),
  ]).reverse()
}

/** A banana along its middle line, from the stem to the tip; its thickness is a share of a large one's. */
export const banana = (way: Iterable<Node>, thickness = 1): Piece =>
  stroke(
    (share) => thickness * (5.4 + 13 * Math.sin(Math.PI * Math.max(0, (share - 0.06) / 0.94)) ** 0.9),
    way,
    'butt',
    'round',
  )

/**
 * The bananas start from the same node, where the stem is fused to the first. `banana` is 5.4
 * thick at its ends and swells to 18.4 at share 0.53; its `Math.max` matters because a negative
 * sine raised to 0.9 would give NaN.
 */
export const bananaBunch = (): Piece[] =>
  layered([
    fused(
      banana(k`-40 -74, -28 -44, -6 -24, 22 -18, 46 -26`),
      stroke(6, k`-40 -72, -46 -82, -48 -90`, 'butt'),
    ).holed(slot(k`-21.5 -39, -8 -28, 7 -22.4, 22 -21`)),
    banana(k`-40 -74, -22 -52, 4 -42, 30 -44, 50 -58`),
    banana(k`-40 -74, -20 -64, 6 -60, 30 -66, 48 -82`),
  ]).reverse()

/** Strips of peel hang down on both sides of the fruit. */
export const peeledBanana = (): Piece[] =>
  layered(
    [
      k`-13 -38 c, 13 -38 c, 34 -40, 54 -24, 60 4, 56 10 c, 46 -8, 32 -18, 15 -18 c, 14 4, 10 22, 6 36, 6 46 c, -4 46 c, -5 36, -11 22, -14 -18 c,
        -32 -18, -46 -8, -56 10 c, -60 4, -54 -24, -34 -40`,
      k`-14 -34, -15 -62, -11 -88, -2 -104, 7 -107, 14 -98, 16 -80, 14 -56, 14 -34`,
    ],
    { gap: 6.4 },
  )

export const kiwiHalf = (): Piece[] => {
  // `spot(1, turn)` gives a point on a unit circle, which is then stretched to an ellipse of 22 by
  // 27. Turn 10, for instance, lands near (21.7, 4.7).
  const cut = [-80, -50, -20, 10, 40, 70].map((turn): Node => {
    const { x, y } = spot(1, turn)
    return { x: 22 * x, y: 27 * y }
  })
  const seed = half`0 -2.8 c, 1.5 -0.8, 1.5 1.2, 0 2.4`
  // Ten seeds stand 36 degrees apart round x 2, the same centre as the pale core. The extra 90
  // aims their pointed ends outwards: seed 0 lies at (13, 0), pointing right.
  const seeds = Array.from({ length: 10 }, (_, i) => {
    const { x, y } = spot(1, 36 * i)
    return seed.at(2 + 11 * x, 16.6 * y, 36 * i + 90)
  })
  return layered([
    k`${cut}, -4 27.5, -20 23, -31 9, -34 0 c, -31 -9, -20 -23, -4 -27.5`
      .holed(half`0 -9 c, 2.6 -4, 2.8 4, 0 9 c`.at(2, 0), seeds)
      .at(-16, -32),
    k`60 -36 c, 54 -46, 40 -56, 20 -60, 2 -56, -8 -46, -10 -32, -4 -18, 12 -10, 34 -10, 50 -18, 57 -28`.holed(
      placed(slot(k`-4 0.8, 4 -0.8`), k`24 -47, 40 -42, 25 -34, 41 -28, 24 -21`),
    ),
  ]).reverse()
}

export const coconutHalf = (): Piece[] => {
  const streak = slot(k`0 -4.5, 0 4.5`)
  // The rim's upper edge is half an ellipse of 34 by 24, joined to the corner nodes at its two
  // ends; the shell's lower curve then closes the outline from right to left.
  return layered([
    k`-34 0 c,
      ${[-160, -135, -110, -90, -70, -45, -20].map((turn): Node => {
        const { x, y } = spot(1, turn)
        return { x: 34 * x, y: 24 * y }
      })}, 34 0 c, 31 15, 20 33, 4 41, -16 35, -30 17`
      .holed(oval(20, 12.5, 12).at(0, -2), slot(k`-27 6, -14 15, 0 17.5, 14 15, 27 6`, 3))
      .at(-14, -44),
    k`62 -58 c, 56 -68, 42 -76, 24 -76, 10 -68, 4 -52, 8 -36, 22 -26, 42 -26, 56 -36, 61 -48`.holed(
      placed(dot(0, 0, 2.9), k`38 -67, 48 -62, 39 -57`),
      streak.at(50, -44, 20),
      streak.at(36, -36, 50),
    ),
  ]).reverse()
}

/**
 * The seeds are separate pieces within the hollow, which is 15 wide on either side at its
 * broadest. Keep their centres well inside that.
 */
export const papayaHalf = (): Piece[] => [
  half`0 -104, 5.5 -104 c, 5.5 -98 c, 10 -95, 16 -84, 22 -66, 28 -46, 30 -26, 25 -9, 14 -0.5, 0 0`.holed(
    half`0 -78 c, 5 -72, 11 -58, 15 -42, 15 -28, 10 -17, 0 -12`,
  ),
  ...placed(dot(0, 0, 2.6), k`0 -66, -4.6 -54, 4.6 -54, -7.4 -41, 2 -43, 7.6 -31, -3.4 -30, 2 -20`).map(
    (seed) => seed.detail(),
  ),
]

export const mangoWithLeaves = (): Piece[] => {
  // Outline, highlight and stalk all go through this one transform, so they stay in register. It
  // is applied to the highlight's path before `slot` gives it a width, which keeps that width at 3
  // instead of stretching it unevenly.
  const grown = (piece: Piece) => piece.scaled(1.14, 1.06).turned(30)
  const way = grown(k`0 -88, -1 -93, -3 -97`)
  // The leaves attach to the transformed stalk's tip, read as the third of its three nodes. Adding
  // a node to the path means changing this index.
  const end = way.nodes[2]
  return [
    grown(
      k`0 -90 c, 13 -95, 28 -89, 38 -73, 42 -52, 39 -30, 31 -12, 18 -2, 5 0, -6 -3, -14 -10, -20 -18 c,
        -20 -28, -16 -46, -13 -66, -9 -83`,
    ).holed(slot(grown(k`27 -78, 34 -60, 35 -40`), 3)),
    stalk(way, 3.6, leaf(58, 10, -16).at(end.x, end.y, -48), leaf(52, 10, 14).at(end.x, end.y, 42)),
  ]
}

export const starFruit = (): Piece[] => {
  // Five arms, 72 degrees apart, begin at -80, so the star stands slightly off upright.
  const arms = [0, 1, 2, 3, 4].map((i) => 72 * i - 80)
  // Angles must rise steadily round the star. The first arm gives -84.5, -75.5, -62, -44 and -26,
  // and the next begins at -12.5; the pair at radius 47 makes a blunt tip and radius 25 the notch
  // between arms.
  const outline = arms.flatMap((turn) => [
    corner(spot(47, turn - 4.5)),
    corner(spot(47, turn + 4.5)),
    spot(36.5, turn + 18),
    corner(spot(25, turn + 36)),
    spot(36.5, turn + 54),
  ])
  const core = arms.flatMap((turn) => [spot(7, turn), corner(spot(4.6, turn + 36))])
  const slice = k`${outline}`
  const flesh = inset(slice, 7)
  // Insets of 4 and 7 from one outline give a rim 4 wide, then a gap of 3, then the flesh. Each
  // pip is moved out to radius 19 before it is turned, so the turn carries it round the centre
  // into its arm.
  return [
    slice.holed(inset(slice, 4)),
    flesh.holed(
      k`${core}`,
      arms.map((turn) => pip(8).at(19, 0, 90).turned(turn)),
    ),
  ]
}

export const melonWedge = (): Piece => {
  const seed = half`0 -4.4 c, 2.1 -1.4, 2.4 1.4, 0 3.4`
  // Seeds stand in rows of one, two and three to follow the widening wedge. At y -33 the side is
  // about 30 from the centre and the outer seeds are at 18.
  return half`0 -100 c, 40 -12 c, 30 -5, 15 -1.2, 0 0`.holed(
    slot(k`-31 -14, -16 -9.6, 0 -8.4, 16 -9.6, 31 -14`, 3),
    seed.at(0, -70),
    seed.at(-9, -51, -10),
    seed.at(9, -51, 10),
    seed.at(-18, -33, -16),
    seed.at(0, -34),
    seed.at(18, -33, 16),
  )
}

/** Its stripes run from the stalk round its belly. */
export const wholeMelon = (): Piece => {
  // `bulge` sets how far a stripe bows to the side, and its sign sets which side. Width grows from
  // 4.4 at the ends to 5.6 in the middle.
  const stripe = (bulge: number) =>
    stroke(
      (share) => 4.4 + 1.2 * Math.sin(Math.PI * share),
      Array.from({ length: 11 }, (_, i): Node => {
        // The 3.6 and 17.2 centre the run: step 5 falls exactly on a quarter turn, and the ends
        // stop at y -39.6 and 39.6, short of the rind at 50. Odd and even steps shift by 1.7 in
        // opposite directions to make the stripe waver.
        const turn = (Math.PI * (i + 3.6)) / 17.2
        return { x: bulge * 62 * Math.sin(turn) + (i % 2 ? 1.7 : -1.7), y: -50 * Math.cos(turn) }
      }),
    )
  // The outline stops at 255 degrees, 15 short of a full turn, so its starting point isn't
  // repeated. Stripes are cut before the final turn so that they tilt with the fruit.
  return fused(k`${arc(62, -90, 255, 23, 0, 0, 50)}`, stroke(taper(8, 6), k`0 -46, 2 -58, 14 -67`))
    .holed([-0.66, -0.22, 0.22, 0.66].map(stripe))
    .turned(-18)
}
