// Garden gnomes and the scarecrow. The gnomes look to the right.
import {
  both,
  box,
  disc,
  fused,
  half,
  k,
  layered,
  ngon,
  type Piece,
  stacked,
  stroke,
  taper,
} from '../../../drawing'
import { gardenPen } from '../../../kits/pens'
import { cabbage, gardenBird } from './small-things'

/**
 * These take the place of the slot and dot that the drawing module also offers, so do not import
 * those here as well. This slot may be called without a width.
 */
const { slot, dot } = gardenPen

/** What covers the face of a gnome who stands: the beard, the hat on top of it, the nose before both. */
const headPieces = (): Piece[] => [
  k`3 -54 c, 12 -51, 21 -53 c, 28 -44, 29 -33, 24 -17 c, 20 -22 c, 16 -17 c, 11 -25 c, 7 -23 c, 3 -34, 1 -45`,
  k`-22 -122 c, -6 -113, 7 -98, 15 -80, 20 -69 c, 19 -63 c, 5 -64, -10 -58 c, -14 -63 c, -15 -82, -18 -103`.at(
    0,
    -3,
  ),
  disc(7, 18).at(22, -57),
]

/**
 * The pieces are stacked from back to front: spade, body, beard, hat, nose. Boots and spade tip
 * both end on y 0, the ground.
 */
export const gnomeWithSpade = () => {
  // The arm reaches x 46 between about y -45 and -30 and so crosses the spade's shaft, which is
  // what makes the gnome hold it.
  const body =
    k`-10 -66 c, 14 -72 c, 17 -56, 18 -45 c, 38 -43, 46 -39, 44 -32, 20 -30 c, 20 -20, 18 -11 c, 27 -8, 29 0 c,
    9 0 c, 8 -8 c, 6 -8 c, 5 0 c, -18 0 c, -17 -11 c, -23 -22, -21 -42, -14 -54`.holed(
      dot(8.6, -60.4, 1.8),
      slot(k`-18 -25, 0 -22`, 2.8),
    )
  // One closed outline, symmetrical about x 42; the shaft from 39.4 to 44.6 has to stay within the
  // reach of the arm.
  const spade = k`33 -92 c, 51 -92 c, 51 -86 c, 44.6 -86 c, 44.6 -22 c, 52 -22 c, 52 -9, 42 0 c, 32 -9, 32 -22 c, 39.4 -22 c, 39.4 -86 c, 33 -86 c`
  return stacked([spade, body, ...headPieces()])
}

/**
 * This gnome sits 3 higher than the head pieces are drawn for, so body and head are both shifted
 * by -3; change one and the other must follow.
 */
export const fishingGnome = () => {
  const stone = k`-28 0 c, -25 -12, -16 -21, -2 -23, 12 -20, 18 -10, 19 0 c`
  // The button is cut after the shift and so is given in final coordinates: -60.4 on the standing
  // gnome becomes -63.4 here.
  const body =
    k`-10 -66 c, 14 -72 c, 17 -56, 18 -47 c, 34 -49, 37 -44, 34 -39, 20 -36 c, 22 -32, 30 -31, 35 -27, 35 -16,
    33 -10 c, 42 -7, 44 0 c, 23 0 c, 23 -16 c, 8 -17, -8 -17, -18 -20, -22 -34, -18 -50`
      .at(0, -3)
      .holed(dot(8.6, -63.4, 1.8))
  // The line starts at the rod's tip, 92 -106, and ends at y -54, which is 4 inside the fish, so
  // all three fuse. The rod's lower end lies under the arm, as the body is stacked later.
  const tackle = fused(
    stroke(taper(4, 2.8), k`26 -40, 56 -74, 82 -100, 92 -106`),
    stroke(2.6, k`92 -106, 93 -78, 93 -54`, 'round', 'butt'),
    k`93 -58 c, 99 -53, 101 -46, 99 -39, 95.4 -33 c, 101 -25 c, 93 -28 c, 85 -25 c, 90.6 -33 c, 87 -39, 85 -46, 87 -53`,
  ).holed(dot(93, -48, 1.6))
  return stacked([stone, tackle, body, ...headPieces().map((piece) => piece.at(0, -3))])
}

/** A pointed cap down to the nose, a beard down to the boots. */
export const lowPolyGnome = () => {
  // Here the order runs from front to back, unlike in stacked. The nose spans about y -69 to -47
  // and covers the middle of the seam between cap and beard near -57.
  const nose = ngon(7, 11).at(0, -58).straight()
  return layered(
    [
      nose,
      k`-8 -122, 6 -126, 20 -98, 40 -56, 18 -62, -18 -62, -40 -56, -20 -96`.straight(),
      k`-32 -57, 32 -57, 34 -38, 20 -16, 0 -2, -20 -16, -34 -38`.straight(),
      both(k`12 -22, 40 -44, 44 -10, 46 -1, 8 -1`.straight()),
    ],
    { gap: 4.4, opening: 2.7 },
  )
}

export const scarecrowPatch = () => {
  // Only the outline is mirrored by half. The holes are cut afterwards in full coordinates, so
  // each eye is listed, at -4.5 and 4.5, and the square patch stays on the left alone.
  const scarecrow =
    half`0 -134, 8 -133, 11.5 -127, 13 -119 c, 25 -118 c, 25 -113 c, 13 -112.5 c, 12.5 -103, 8 -97,
    5 -96 c, 14 -94 c, 39 -94 c, 40 -98 c, 46 -94.5 c, 54 -98 c, 50 -91 c, 56 -88 c, 50 -86 c, 53 -80 c, 45 -83 c,
    40 -79 c, 39 -82 c, 18 -80 c, 19 -62, 22 -46 c, 19 -37 c, 15 -45 c, 11 -36 c, 7 -45 c, 4 -37 c, 2.8 -43 c, 2.8 0 c, 0 0`.holed(
      box(-12, -66, -3, -57),
      dot(6, -84, 1.7),
      dot(6, -72, 1.7),
      dot(-4.5, -108, 1.7),
      dot(4.5, -108, 1.7),
      slot(k`-5.5 -103, 0 -101, 5.5 -103`),
    )
  // The bird is mirrored while still on the origin; mirrored after its move it would land at x
  // -33. Its feet at y -95 meet the sleeve's top at -94. The inner cabbages end at x -4 and 5,
  // clear of the pole, which is 2.8 wide to each side.
  return stacked(
    [
      scarecrow,
      gardenBird().at(-0, 0).mirrored().at(33, -95, 0, 1.15),
      cabbage(12).at(-40, 0),
      cabbage(11).at(-15, 0),
      cabbage(11).at(16, 0),
      cabbage(12).at(41, 0),
    ],
    { dropsCutHoles: true },
  )
}
