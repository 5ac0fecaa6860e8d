// Things of a haunted house, in curves.
import {
  around,
  both,
  box,
  corner,
  disc,
  each,
  fused,
  half,
  k,
  type Piece,
  slot,
  spot,
  stacked,
  strip,
  stroke,
} from '../../../drawing'
import { flame } from '../../../kits/fire'
import { roundPumpkin } from '../../../kits/pumpkins'

/**
 * One piece with its details cut out: the laces as a zigzag strip and the buckle as a box beneath
 * them.
 */
export const witchBoot = (): Piece => {
  // Nine points going down in steps of 6, from y -90 to -42, swinging between x -5.6 on even steps
  // and 1.6 on odd ones. The first is (-5.6, -90), the next (1.6, -84).
  const laces = Array.from({ length: 9 }, (_, i) => ({ x: i % 2 ? 1.6 : -5.6, y: 6 * i - 90 }))
  // The path goes down the front to the curled toe, back along the sole, up through the arch at
  // (3, -14) and round the heel. The lace ends at -42, leaving solid leather above the buckle hole
  // that starts at -32.
  return k`-16 -98 c, -9 -110 c, -3 -99 c, 4 -110 c, 11 -98 c, 8 -80, 7 -58, 9 -38, 17 -27, 31 -18, 44 -18,
    53 -26, 58 -42 c, 64 -27, 59 -10, 47 -2, 28 0 c, 16 -4, 3 -14 c, 0 0 c, -12 0 c, -14 -14, -18 -32,
    -15 -60`.holed(strip(3, laces), box(-3, -32, 5, -24))
}

/**
 * The pumpkins are one layer and the cart with its wheel another, so the load appears to sit
 * behind the cart's edge.
 */
export const cartOfPumpkins = (): Piece[] => {
  // Each row holds the centre x and y, the reach sideways, the reach up and down, and how far the
  // ribs stand from the middle.
  const places = [
    [-22, -50, 17, 12, 4],
    [8, -51, 18, 13, 4.5],
    [-8, -70, 14, 11, 3.5],
  ]
  // A stem starts inside its pumpkin, at 0.7 of the upward reach, so that the two fuse. For the
  // first row it goes from (-22, -58.4) through (-21, -65) to (-18, -68).
  const pumpkins = places.flatMap(([x, y, across, down]) => [
    roundPumpkin(x, y, across, down),
    stroke(4, k`${x} ${y - 0.7 * down}, ${x + 1} ${y - down - 3}, ${x + 4} ${y - down - 6}`, 'butt', 'round'),
  ])
  // `both` mirrors about x 0, so the rib pair is made at the origin and moved afterwards;
  // mirroring after the move would throw the second rib to the far side of the drawing. The empty
  // place in the pattern skips the sideways reach.
  const ribs = places.flatMap(([x, y, , down, aside]) =>
    both(slot(k`${aside} ${-0.56 * down}, ${1.7 * aside} 0`, 3)).map((rib) => rib.at(x, y)),
  )
  // One opening between two spokes, from radius 5 to 12.4 in a wheel of radius 17, which leaves a
  // rim 4.6 wide. It covers less than the 60 degrees of a sixth, and the rest is spoke.
  const window = k`${[corner(spot(5, 10)), spot(12.4, 12), spot(12.4, 46), corner(spot(5, 50))]}`
  // Ribs and wheel openings are cut after the fusing, so no neighbouring part fills them again;
  // the wheel overlaps the cart box between y -34 and -24. The openings move by the same (-12,
  // -17) as the disc. Inside that callback `each` is the piece at hand, not the imported helper.
  return stacked([
    fused(pumpkins).whole().holed(ribs),
    fused(
      box(-44, -42, 30, -24),
      disc(17, 24).at(-12, -17),
      stroke(4.8, k`28 -36, 46 -30, 64 -24`),
      stroke(4.6, k`50 -30, 54 -2`, 'round', 'butt'),
    ).holed(
      around(6, window, { first: 0 }).map((each) => each.at(-12, -17)),
      slot(k`-39 -37, -30 -30`, 2.8),
    ),
  ])
}

/**
 * Layers from back to front: fire, two crossed logs, pot, brew and bubbles. The flames reach up to
 * y -64, past the pot's underside at -48, so the pot has to come after them to cover their tips.
 * The logs mirror each other and cross at x 0. The shine on the pot is one slot on the left, added
 * after the half outline is mirrored.
 */
export const cauldronOnFire = (): Piece[] =>
  stacked(
    [
      k`-28 -6 c, -42 -16, -48 -34, -44 -64 c, -37 -52, -32 -42, -28 -31 c, -25 -38, -16 -47 c, -10 -38,
        -8 -31 c, -5 -39, 1 -48 c, 7 -39, 8 -31 c, 11 -38, 17 -46 c, 24 -38, 27 -31 c, 33 -42, 39 -50,
        45 -60 c, 48 -34, 41 -16, 27 -6 c`,
      stroke(8, k`-40 -1.5, 36 -15`, 'butt'),
      stroke(8, k`-36 -15, 40 -1.5`, 'butt'),
      half`0 -96, 34 -96 c, 34 -90 c, 29 -88 c, 36 -80, 37.5 -71, 34 -60, 26.5 -52 c, 28.5 -44 c, 21 -44 c,
        19 -49.6 c, 10 -48.4, 0 -48`.holed(slot(k`-26 -82, -31 -70, -27 -60`, 3.2)),
      k`-30 -99 c, -30 -108, -20 -112, -12 -108 c, -8 -117, 6 -118, 10 -109 c, 18 -114, 29 -109, 30 -99 c`,
      disc(4.6, 14).at(-10, -125),
      disc(6, 14).at(8, -132),
    ],
    { gap: 2.9 },
  )

/**
 * The holder is one fused piece, followed by a loose candle and flame for each arm.
 */
export const candelabra = (): Piece[] => {
  // Drawn about the origin with its rim at y -3, and placed 1 above each arm's end so that it
  // overlaps the stroke and fuses.
  const pan = half`0 -3, 8 -3 c, 5 2, 0 3.5`
  // Drawn with its foot on 0 and its top at `-high`, then moved. The wax bulges on the right side
  // by `drip`, and 0 leaves that side straight. A height of 24 with a drip of 2 puts the bulge at
  // (6.4, -14) and the top at -24. The height should exceed 14, since the bulge begins that far
  // below the top.
  const candle = (x: number, foot: number, high: number, drip: number) =>
    k`-4.4 0 c, 4.4 0 c, 4.4 ${14 - high}, ${4.4 + drip} ${10 - high}, ${4.4 + 0.6 * drip} ${5 - high},
      4.4 ${2.5 - high} c, 2 ${-high} c, -4.4 ${1.5 - high} c`.at(x, foot)
  // Rows give x, foot, height and drip. Each foot is 3 above its pan's rim: a pan at -61 has its
  // rim at -64 and its candle at -67. The flame goes 10 above the candle's top, so the first one
  // lands at -67 - 24 - 10 = -101. Changing a pan's position means changing the foot in its row.
  return [
    fused(
      half`0 -42, 4 -42 c, 4 -30 c, 8 -26, 4 -22 c, 4 -10 c, 12 -6, 20 0 c, 0 0`,
      stroke(5, k`-30 -60, -30 -50, -22 -42, 0 -40, 22 -42, 30 -50, 30 -60`, 'butt'),
      stroke(5, k`0 -42, 0 -72`, 'butt'),
      pan.at(-30, -61),
      pan.at(0, -73),
      pan.at(30, -61),
    ),
    ...each(
      [
        [-30, -67, 24, 2],
        [0, -79, 30, 0],
        [30, -67, 20, 2.2],
      ],
      ([x, foot, high, drip]) => [candle(x, foot, high, drip), flame(11).at(x, foot - high - 10)],
    ).flat(),
  ]
}
