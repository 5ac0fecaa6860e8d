// Blades, stars and moons.
import {
  band,
  both,
  box,
  design,
  disc,
  figure,
  fused,
  half,
  k,
  layered,
  lens,
  type Piece,
  rect,
  rhomb,
  S,
  single,
  slot,
  spot,
  strip,
  together,
  without,
} from '../../../drawing'
import { bluntStar, moon, plate } from '../../../kits/signs'
import { smallSkull } from './bones'

/** With its point up, about the middle of its guard. */
const dagger = (): Piece[] => [
  half`0 -1.1, 0.13 -0.7, 0.13 -0.02, 0 -0.02`,
  k`-0.46 -0.06, 0.46 -0.06, 0.3 0.12, -0.3 0.12`,
  rect(0.08, 0.24).at(0, 0.32),
  rhomb(0.16).at(0, 0.64),
]

/**
 * Parts that lie close together have their room worked out. The crescent is a disc less a smaller,
 * higher one, whose lower edge is at -4 + 41 = 37; the dagger's point, 66 * 0.92 - 31, ends near
 * 29.7 and so hangs free above it. On the bottle a skull of size 34 is cut out and one of 27 set
 * at the same place, which leaves a rim around it. Both must keep the same centre. In the moon
 * phases the right crescent is the left one turned by 180 degrees.
 */
export const OCCULT = [
  figure('spkDaggerNew', 'Ritual dagger', dagger),
  design('spkDaggerPair', 'Crossed daggers', 'daggers, crossed, blades', () => {
    // Within this drawing the name hides the dagger function above; this one is a single piece at
    // the larger scale. Blade, guard, grip and pommel overlap a little (the blade ends at 18, the
    // guard begins at 14) so that they fuse, and the slots are cut afterwards through the result.
    const dagger = fused(
      half`0 -70 c, 7.6 -52, 8 18 c, 0 18 c`,
      half`0 14 c, 19 14 c, 22 23 c, 0 23 c`,
      box(-5, 20, 5, 46),
      disc(8.6, 26).at(0, 50),
    ).holed(slot(k`0 -52, 0 -36`, 3.2), slot(k`0 -12, 0 6`, 3.2))
    // Both copies turn about (0, -22), a point on the blade well above the guard, so the blades
    // cross there and the grips spread apart below. The gap of 3.4 keeps the two readable as
    // separate blades where they meet.
    return layered(
      [38, -38].map((lean) => dagger.turned(lean, 0, -22)),
      { gap: 3.4 },
    )
  }),
  figure('spkSword', 'Sword', () =>
    together(
      [
        half`0 -1, 0.1 -0.8, 0.1 0.4, 0 0.4`.holed(rect(0.025, 0.4).at(0, -0.1)),
        rect(0.42, 0.07).at(0, 0.46),
        rect(0.065, 0.2).at(0, 0.68),
        disc(0.13, 10).at(0, 0.94),
      ],
      0,
      0,
      32,
    ),
  ),
  figure('spkPentacle', 'Pentacle', { regular: true }, () => [
    band(0.1, disc(S, 28)),
    pentagramLines(0.8, 0.1),
  ]),
  figure('spkPentagram', 'Pentagram', { regular: true }, () => pentagramLines(0.95, 0.13)),
  figure('spkEyeOccult', 'Occult eye', { soft: true }, () => [
    band(0.11, lens(1.7, 0.96)),
    disc(0.3, 15).holed(disc(0.13, 10)),
    both(...[-58, -90, -122].map((turn) => k`0.66 -0.05, 0.9 -0.02, 0.9 0.02, 0.66 0.05`.turned(turn))),
  ]),
  figure('spkMoonPhases', 'Moon phases', { soft: true }, () => [
    moon(0.36).at(0.8, 0, 180),
    disc(0.4, 18),
    moon(0.36).at(-0.8, 0),
  ]),
  design('spkCrescentDagger', 'Crescent & dagger', () => [
    single(without(disc(50, 44).at(0, 18), disc(41, 40).at(0, -4))).curved(),
    [
      half`0 66 c, 7 50 c, 8 -4 c, 0 -4 c`,
      half`0 -17 c, 24 -17 c, 19 -8 c, 0 -8 c`,
      k`-4.6 -21 c, 4.6 -21 c, 4.6 -37 c, -4.6 -37 c`,
      disc(7.4, 16).at(0, -48.4),
    ].map((piece) => piece.at(0, -31, 0, 0.92)),
  ]),
  figure('spkHourglass', 'Hourglass', () => [
    both(rect(0.055, 0.72).at(0.56, 0)),
    [-0.82, 0.82].map((y) => rect(0.7, 0.11).chamfered(0.04).at(0, y)),
    k`-0.4 -0.64, 0.4 -0.64, 0.36 -0.38, 0.08 0, 0.36 0.38, 0.4 0.64, -0.4 0.64, -0.36 0.38, -0.08 0,
      -0.36 -0.38`.holed(k`-0.26 -0.54, 0.26 -0.54, 0.24 -0.42, -0.24 -0.42`, k`0 0.16, 0.2 0.4, -0.2 0.4`),
  ]),
  figure('spkKey', 'Skeleton key', { soft: true }, () => [
    band(0.1, disc(0.2, 12).at(0, -0.8)),
    both(band(0.1, disc(0.2, 12).at(0.22, -0.5))),
    rect(0.07, 0.66).at(0, 0.3),
    rect(0.17, 0.05).at(0, -0.2),
    rect(0.16, 0.06).at(0.2, 0.6),
    rect(0.12, 0.06).at(0.16, 0.86),
  ]),
  design('spkPotion', 'Potion bottle', 'potion, poison, bottle, skull', () => [
    half`0 -28, 10 -28 c, 11 -14, 34 2, 42 24, 34 48, 18 57, 0 58`.holed(
      smallSkull(0, 22, 34).map((piece) => piece.whole()),
    ),
    smallSkull(0, 22, 27),
    box(-15, -42, 15, -32, 3),
    k`-9 -46 c, -11 -60 c, 11 -60 c, 9 -46 c`,
  ]),
  figure('spkTarot', 'Tarot card', () => [
    plate(rect(0.66, S).chamfered(0.08)),
    bluntStar(0.2).at(0, -0.32),
    moon(0.24).at(0.03, 0.28),
  ]),
]

/** A star drawn in one go: five lines that cross. */
function pentagramLines(radius: number, width: number): Piece[] {
  // Points of the star are 72 degrees apart, and a line spans 144, so it skips one point. The
  // first goes from the top at -90 to 54 at the lower right, and the next starts there, since 144
  // * (i + 1) - 90 equals 144 * i + 54. After five lines the star closes. A step of 72 would draw
  // a plain pentagon. The radius is measured to the middle of the lines' ends, so a broad line
  // reaches slightly beyond it.
  return [0, 1, 2, 3, 4].map((i) => strip(width, [spot(radius, 144 * i - 90), spot(radius, 144 * i + 54)]))
}
