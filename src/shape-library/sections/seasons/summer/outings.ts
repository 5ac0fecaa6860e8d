// Holidays by the sea and on the road.
import {
  behind,
  bent,
  blade,
  both,
  box,
  dot,
  fused,
  half,
  k,
  type Piece,
  spot,
  stacked,
  stroke,
  taper,
} from '../../../drawing'
import { blossom } from '../../../kits/blossoms'
import { seasonPen } from '../../../kits/pens'
import { arch, cycle, saddle, wheels } from '../../../kits/vehicles'

/**
 * Draws the outlines for things taken on summer trips, as exported functions without arguments
 * that build new pieces at each call. Parts are laid out in one shared frame where negative y is
 * up, joined where they overlap, and then ordered by what lies over what. The functions don't
 * depend on each other, except that the hammock takes its leaves from the palm crown. Many
 * coordinates are repeated between parts that must meet, so a joint has to be moved in every part
 * that names it.
 */
const { slot: line } = seasonPen

export const sandals = (): Piece[] => {
  const sole = k`-2 -62, 6 -60, 11 -53, 12.6 -44, 11 -32, 8.6 -20, 8.6 -8, 6 2.4, 0 6.4, -6 2.4, -8.8 -8, -8.6 -20,
    -10.6 -32, -11.4 -44, -9.6 -54, -6 -60`
  const toe = stroke(7, k`-14 -44, -2 -47, 15 -45`, 'butt')
  const instep = stroke(6.4, k`-14 -23, 0 -26, 14 -23.6`, 'butt')
  const heel = stroke(
    3.8,
    k`-12.4 -23, -13.4 -8, -12.6 4, -6 12.6, 6 12.6, 12.6 4, 13.4 -8, 12.4 -23`,
    'butt',
  )
  // Only the toe and instep bands cross the sole, so only they are passed to `behind`. The heel
  // strap runs outside it: at y -8 its inner edge is at 13.4 - 1.9 = 11.5, while the sole ends at
  // 8.8.
  const sandal = [...behind(sole, [toe, instep]), toe, fused(instep, heel)]
  // The pivot (21, -28) is the middle of the sandal after its shift to x 21, so it turns in place.
  // The shift has to come before `both`, or the two feet would lie on top of each other around x
  // 0.
  return both(sandal.map((piece) => piece.at(21, 0).turned(7, 21, -28)))
}

export const strawHat = (): Piece[] => {
  const hat =
    half`0 -45, 13 -43.6, 21.6 -37, 25 -25, 26.4 -10.4 c, 42 -9.6, 53 -6, 58 -1, 50 2.6, 28 4.4, 0 4.8`.holed(
      line(k`-14 -28, -6 -38`),
      line(k`3 -27, 10 -38`),
    )
  const bow = k`0 -4 c, -6 -11, -13 -11, -14 -4, -11 2, -3 2.6 c, -8 10, -12 18 c, -5 21 c, 0 12, 2 6 c, 6 12, 10 17 c,
    14 11 c, 10 5, 5 1 c, 12 0, 16 -5, 13 -11, 6 -10, 2 -4 c`
  // The ends follow the sides of the crown, 25 wide at y -25 and 26.4 at y -10.4, so a new crown
  // shape needs a new band.
  const band = k`-24.6 -21 c, 0 -18.6, 24.6 -21 c, 26 -11 c, 0 -8.2, -26 -11 c`
  return stacked([hat, fused(band, bow.at(-22, -15, 10, 0.95))])
}

/** The leaves of a palm, on the origin. */
export const palmCrown = (): Piece[] => {
  const frond = blade(34, 5.6, k`0.1 0.55, 0.3 0.95, 0.55 1, 0.8 0.7, 0.95 0.3`, {
    rib: false,
    stalk: 3,
    foot: 1.8,
  })
  // Angles count from pointing right, with down positive, and adding 90 gives the turn for a frond
  // that points up: -150 becomes -60, up and to the left. Rows pair up across x 0, such as -150
  // with -30, with equal scale and opposite bend.
  return [
    [-150, -40, 1],
    [-112, -30, 0.9],
    [-68, 30, 0.9],
    [-30, 40, 1],
    [8, 46, 0.85],
    [172, -46, 0.85],
  ].map(([degrees, bend, scale]) => bent(frond, bend).at(0, 0, degrees + 90, scale))
}

/** Between two palms. */
export const hammock = (): Piece => {
  // The crown is moved to (50, -96), the last point of the trunk, so the two must change together.
  const palm = fused(
    stroke(taper(7, 4.4), k`34 0, 38 -50, 50 -96`, 'butt', 'round'),
    palmCrown().map((leaf) => leaf.at(50, -96)),
  )
  const cloth = k`-38.6 -55.4 c, -28 -46, -16 -38 c, 0 -33, 16 -38 c, 28 -46, 38.6 -55.4 c, 38.6 -50.4 c, 30 -38, 16 -29,
    0 -26.4, -16 -29, -30 -38, -38.6 -50.4 c`
  return fused(palm, palm.mirrored(), cloth).whole()
}

export const camper = (): Piece[] => {
  // The bottom edge runs from left to right, so the arch at -30 has to come before the one at 30.
  // Their centres and the radius 9 are repeated in the call to `wheels`.
  const van = k`-50 -8 c, ${arch(-30, 9, -8)}, ${arch(30, 9, -8)}, 50 -8 c, 51 -18, 49 -28, 44 -32 c, 39 -43, 32 -54,
    24 -57.6, 0 -58, -40 -57.6, -49 -53, -51 -30`
  const board = k`-46 -68.4, -40 -73, -10 -74, 26 -72, 54 -66 c, 26 -63.4, -10 -62.8, -40 -63.6`
  // The two small boxes reach from y -66 to -55 and bridge the space between board and roof, which
  // makes one joined piece.
  return [
    fused(van, board, box(-32, -66, -28, -55), box(12, -66, 16, -55)).holed(
      k`24 -50 c, 30.6 -49.4 c, 39 -34 c, 24 -34 c`,
      box(-4, -50, 18, -36),
      box(-42, -50, -12, -36),
      dot(45, -22, 2.2),
    ),
    wheels(9, -30, 30),
  ].flat()
}

export const bicycle = (): Piece[] => {
  // Four tubes start at (-4, -17). The frame meets the wheels at x -34 and 34, at a height equal
  // to their radius of 17, so these numbers are tied to the `cycle` call below.
  const frame = [
    stroke(3.6, k`-4 -17, -10.6 -52`, 'butt'),
    stroke(3.6, k`-4 -17, 6 -26, 16 -38, 25 -46`),
    stroke(3.4, k`25 -46, 29 -32, 34 -17`),
    stroke(3.4, k`-4 -17, -34 -17`),
    stroke(3.2, k`-9 -44, -34 -17`),
    stroke(3.6, k`24 -44, 27 -56`),
    stroke(3.4, k`27 -56, 20 -60, 12 -58`),
    stroke(3.4, k`-4 -17, 0 -8`),
    saddle(-10, -53),
  ]
  const flower = (x: number, y: number, radius: number) =>
    blossom(5, 0.5, k`${[spot(0.85, -22), spot(1, 0), spot(0.85, 22)]}`, x - 90).at(x, y, 0, radius)
  // The three flower centres are repeated as dots in `holed`; move a flower and its dot together.
  const basket = fused(
    k`29 -64 c, 55 -64 c, 51 -45 c, 33 -45 c`,
    flower(32.6, -69, 7.6),
    flower(44, -76, 9),
    flower(54, -70, 7.6),
    k`0 0 c, -3 -5, -1 -12 c, 3 -6`.at(39, -63, -20),
  ).holed(
    dot(32.6, -69, 1.9),
    dot(44, -76, 2.2),
    dot(54, -70, 1.9),
    k`34 -60 c, 40 -60 c, 39.4 -50 c, 35.4 -50 c`,
    k`43.6 -60 c, 50 -60 c, 48.4 -50 c, 43.6 -50 c`,
  )
  return stacked([cycle(frame, { x: -34, radius: 17, tyre: 3.6 }, { x: 34, radius: 17, tyre: 3.6 }), basket])
}

export const lounger = (): Piece[] => {
  // Built upright around x 0 and tilted as one piece. The foot of the pole at (0, 86) lands near
  // (-22, -3) after the 16 degree turn and the shift, close to the ground line at y 0 where the
  // legs of the bed end.
  const parasol = fused(
    half`0 -16, 14 -14.6, 28 -9.6, 40.6 0 c, 30.6 -4.6, 20 0 c, 10 -4.6, 0 0 c`,
    stroke(3.4, k`0 -4, 0 86`, 'butt'),
    stroke(3.6, k`0 -14, 0 -21`, 'butt', 'round'),
  ).at(2, -86, 16)
  const bed = fused(
    stroke(5, k`-14 -20, 50 -20`, 'butt'),
    stroke(5, k`-12 -20, -32 -48`, 'round', 'butt'),
    stroke(4, k`-6 -20, -8 0`, 'butt'),
    stroke(4, k`44 -20, 46 0`, 'butt'),
  )
  return stacked([parasol, bed])
}
