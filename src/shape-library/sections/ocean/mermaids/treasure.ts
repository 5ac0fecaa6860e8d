// Chests, a pearl, a wreck and a diver's helmet.
import {
  arc,
  behind,
  both,
  corner,
  disc,
  fringe,
  half,
  k,
  limb,
  type Piece,
  spot,
  taper,
} from '../../../drawing'
import { sparkle } from '../../../kits/festive'
import { animalPen } from '../../../kits/pens'

const { slot, dot } = animalPen

/**
 * The half outline is mirrored about x = 0. Both chests cut it in these same coordinates, from y
 * -35 down to -22.5, so moving it shifts the lock on both.
 */
const keyhole = (): Piece => half`0 -35, 2.2 -34.1, 3 -32, 2.2 -29.9, 1.3 -29.2 c, 2.6 -22.5 c, 0 -22.5`

/**
 * The seam of the lid stops at x 43.5, short of the outline, and starts at 11.5, clear of the
 * clasp line at x 7. Solid bridges therefore remain and lid and body stay one piece. The straps
 * pause between y -48 and -38.5 for the same reason: they must not run into the seam at -44.
 */
export const closedChest = (): Piece =>
  half`0 -78, 18 -77, 33 -72, 43 -62, 47 -46 c, 49 -46 c, 49 -42 c, 47 -42 c, 44 0 c, 0 0`.holed(
    both(
      slot(k`11.5 -44, 43.5 -44`, 3),
      slot(k`25.5 -7, 25.5 -38.5`, 3),
      slot(k`34.5 -7, 34.5 -38.5`, 3),
      slot(k`25.5 -48, 25.5 -64`, 3),
      slot(k`34.5 -48, 34.3 -62`, 3),
    ),
    keyhole(),
    slot(k`-7 -47.5, -7 -24, -5 -20, 0 -18.5, 5 -20, 7 -24, 7 -47.5`, 3),
  )

/**
 * The lid is a piece of its own. Its lower edge passes the middle at y -72, above the heap's line,
 * which peaks at -63. The pearls rest on the chest's ground line: radius 4.5 at y -4.5 and radius
 * 4 at y -4 both end at 0.
 */
export const openChest = (): Piece[] => [
  k`-44 0 c, -47 -50 c, -42 -50 c,
    ${fringe(k`-42 -50, -30 -56, -15 -61, 0 -63, 15 -61, 30 -56, 42 -50`, 6, 3.6, { style: 'soft' })}, 42 -50 c,
    47 -50 c, 44 0 c`.holed(
    both(slot(k`30 -6, 30 -43`, 3.4)),
    dot(-14, -54, 2.5),
    dot(2, -56.6, 2.5),
    dot(17, -53, 2.5),
    keyhole(),
  ),
  k`-49.5 -54.5 c, -46 -78, -28 -96, 0 -101.5, 28 -96, 46 -78, 49.5 -54.5 c, 30 -65.6, 0 -72, -30 -65.6`.holed(
    slot(k`-42 -67, -32 -76.4, -17 -83.4, 0 -86, 17 -83.4, 32 -76.4, 42 -67`, 2.6),
    both(slot(k`30 -81.6, 30 -90`, 3)),
  ),
  ...[disc(4.5, 32).at(-55, -4.5), disc(4.5, 32).at(54.5, -4.5), disc(4, 32).at(66, -4)].map((pearl) =>
    pearl.detail(),
  ),
]

export function pearlInClam(): Piece[] {
  // Eight steps give nine nodes, hence hollow[8] as the last. With y growing downwards, 162 to 378
  // degrees runs over the top, so the shell arches round the pearl at radius 15 and leaves 4.5
  // beside its 10.5.
  const hollow = arc(15, 162, 378, 8, 0, -33).nodes
  // Eight valleys at radius 54 run from right to left, 150 / 7 degrees apart, with a crest at
  // radius 59 halfway between neighbours. The last valley has no crest after it, or the rim would
  // run past -165 degrees.
  const rim = Array.from({ length: 8 }, (_, i) => {
    const degrees = -15 - (150 * i) / 7
    const valley = corner(spot(54, degrees, 0, -30))
    return i < 7 ? [valley, spot(59, degrees - 75 / 7, 0, -30)] : [valley]
  })
  return [
    k`-44 -35 c, -30 -29.5, ${[corner(hollow[0]), ...hollow.slice(1, -1), corner(hollow[8])]}, 30 -29.5, 44 -35 c,
      ${rim.flat()}`.holed(
      [-62, -41, -21, 21, 41, 62].map((aside) =>
        slot([spot(23, aside - 90, 0, -30), spot(47, aside - 90, 0, -30)], 2.8),
      ),
    ),
    half`0 -19, 20 -20.6, 36 -26, 49 -31 c, 48 -21, 41 -11, 28 -3.6, 14 -0.2, 0 0.8`.holed(
      [-30, -15, 0, 15, 30].map((x) => slot(k`${0.62 * x} -4, ${x} -16.5`, 2.8)),
    ),
    disc(10.5, 32)
      .holed(dot(-4, -4, 2.2))
      .at(0, -33)
      .detail(),
  ]
}

/** It has sunk into the sand by its bow. */
export function wreck(): Piece[] {
  // The holes are cut before the turn, so planks and portholes tilt with the hull by 14 degrees
  // about (0, -30).
  const ship =
    k`-52 -64 c, -33 -62 c, -33 -52 c, -20 -51 c, -20 -43 c, -7 -42.5 c, -6.6 -97 c, -3.6 -93 c, -1.4 -104.5 c,
    0.6 -95 c, 0.4 -42 c, 19 -42 c, 19.4 -67 c, 22 -62 c, 25 -69 c, 25.4 -42.6 c, 36 -44 c, 41 -50 c, 59.6 -65 c,
    62 -61.5 c, 48 -45 c, 46 -34, 38 -19, 22 -8, 0 -4, -24 -5, -42 -12, -50 -26, -54 -44`
      .holed(
        dot(-34, -30, 2.6),
        dot(-18, -29, 2.6),
        dot(-2, -28, 2.6),
        k`20 -30 c, 24 -34 c, 28 -31 c, 31 -24 c, 26 -19 c, 21.5 -22 c`,
        slot(k`-41 -20, -26 -16, -6 -14, 12 -15`, 2.4),
        slot(k`-47 -53, -38 -52.4`, 2.4),
      )
      .turned(14, 0, -30)
  const weed = limb(k`-58 -4, -55 -19, -60 -34, -56 -49, -59 -64`, taper(5.4, 3))
  // The weed's outline is spliced into the top edge of the sand, so the two form a single piece.
  const floor = k`-70 4 c, -70 -2 c, -62 -3.5 c, ${weed}, -40 -4.4, -14 -6, 12 -6, 34 -11, 50 -19.5 c, 58 -9, 70 -2 c,
    70 4 c`
  // The sand goes in as the front that hides part of the ship, and is then listed itself so that
  // it is drawn too.
  return [...behind(ship, [floor]), floor]
}

export function helmet(): Piece {
  // Five bolts stand 72 degrees apart, the first at the top. Their centre must stay that of the
  // window below: at radius 18.6 with holes of 1.7 they leave 2.9 of metal round the window's 14.
  const bolts = [-90, -18, 54, 126, 198].map((degrees) => spot(18.6, degrees, 0, -76))
  return half`0 -112, 14 -110.6, 26 -104.6, 34.6 -94.6, 38.4 -81, 37 -66, 32.6 -54, 29.5 -45 c, 40 -42.5, 50 -36.5,
    56 -27, 58 -15, 56 -3 c, 40 -0.8, 20 0, 0 0`.holed(
    dot(0, -76, 14),
    both(dot(29, -78, 4, 7)),
    bolts.map(({ x, y }) => dot(x, y, 1.7)),
    slot(k`-25 -50, 0 -47.5, 25 -50`, 3),
    both(dot(44, -12, 1.8), dot(23, -9.6, 1.8)),
    dot(0, -8.6, 1.8),
  )
}

/**
 * The coins are two half circles whose end nodes are dropped in favour of corners. The first spans
 * x 7 to 21 and the second 22 to 35, so the single corner at 21.4 serves as the dip between them.
 */
export const cuteChest = (): Piece[] => [
  k`-41 -40 c, 7 -40 c, ${arc(7, 180, 360, 6, 14, -40).nodes.slice(1, -1)}, 21.4 -40 c,
    ${arc(6.5, 180, 360, 6, 28.5, -40).nodes.slice(1, -1)}, 35 -40 c, 41 -40 c, 40.4 -12, 36 -3, 26 0, -26 0, -36 -3,
    -40.4 -12`.holed(
    half`0 -33.6 c, 2.6 -36, 5.6 -35, 6 -31.6, 3.6 -28.4, 0 -25.5 c`.at(0, 12, 0, 1.4),
    both(slot(k`25 -7, 25 -33`, 2.4)),
  ),
  k`-45 -44.5 c, -47 -60, -43 -74, -30 -84, -6 -90, 20 -91, 38 -84.6, 46.6 -72, 46.5 -56.5 c`.holed(
    slot(k`-39 -52, 40.6 -62.4`, 2.4),
    slot(k`-25.4 -58.4, -25.8 -79`, 2.4),
    slot(k`25.4 -65, 25 -82.6`, 2.4),
  ),
  sparkle(-52, -84, 9.1),
  sparkle(56, -96, 7),
]
