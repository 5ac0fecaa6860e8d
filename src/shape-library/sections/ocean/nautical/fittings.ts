// What is built into a ship: its wheel, a porthole, the bell, a lantern, the capstan.
import { behind, both, box, disc, fused, half, k, type Piece, spot, stroke } from '../../../drawing'
import { animalPen } from '../../../kits/pens'
import { RING, ringHole } from './anchors'
import { besideRay, offCircle, onCircle } from './rays'

const { slot, dot } = animalPen

export function wheel(): Piece {
  const step = 45
  // Only the upper edge of the handle, from the rim outwards. After the tip at x 59.3 the flipped
  // copy leads back along the lower edge.
  const handle = k`42.5 -2.5, 46 -4.1, 49.5 -2.7, 53 -3.3, 56 -3.6, 58 -2.3`
  // One eighth of the outer outline: a handle at 0 degrees, then the rim at 13.5, 22.5 and 31.5
  // degrees, stopping short of the next handle.
  const spoke = k`${[besideRay(40, 0, -3)]}, ${handle}, 59.3 0, ${handle.flipped()}, ${[besideRay(40, 0, 3)]},
    ${onCircle(40, 0.3 * step, 0.5 * step, 0.7 * step)}`
  // The gap between the spokes at 0 and 45 degrees. It keeps 3 away from both rays, so spokes are
  // 6 wide, and lies between radius 16 and 33, which leaves a rim 7 thick below the outer 40.
  const window = k`${[besideRay(33, 0, 3)]}, ${onCircle(33, 0.3 * step, 0.5 * step, 0.7 * step)},
    ${[besideRay(33, step, -3), besideRay(16, step, -3)]}, ${onCircle(16, 0.5 * step)}, ${[besideRay(16, 0, 3)]}`
  const turns = Array.from({ length: 8 }, (_, i) => -90 + step * i)
  // The eighths are joined into one outline, so the turns must follow one another round the
  // circle. Starting at -90 puts a handle on top.
  return k`${turns.flatMap((degrees) => spoke.turned(degrees).nodes)}`.holed(
    turns.map((degrees) => window.turned(degrees)),
    dot(0, 0, 4),
  )
}

export function porthole(): Piece[] {
  const flange = k`${onCircle(50, -90, -60, -36)}, ${offCircle(50, -16)}, 56.5 -11 c, 58.5 -8, 58.5 8, 56.5 11 c,
    ${offCircle(50, 16)}, ${onCircle(50, 36, 60, 90, 120, 144)}, ${offCircle(50, 164)}, -57 14 c, -59.5 11,
    -59.5 -11, -57 -14 c, ${offCircle(50, -164)}, ${onCircle(50, -144, -120)}`
  // The opening follows the frame at a distance of 2.4: radius 38.4 against 36, and 46.4 against
  // 44 at the side lugs. Change both together to keep the gap even.
  const opening = k`${onCircle(38.4, -90, -45)}, ${offCircle(38.4, -15)}, 46.4 -8.9 c, 46.4 8.9 c,
    ${offCircle(38.4, 15)}, ${onCircle(38.4, 45, 90, 135)}, ${offCircle(38.4, 165)}, -46.4 8.9 c, -46.4 -8.9 c,
    ${offCircle(38.4, -165)}, ${onCircle(38.4, -135)}`
  const frame = k`${onCircle(36, -90, -45)}, ${offCircle(36, -10.5)}, 42 -6.5 c, 44 -4.5, 44 4.5, 42 6.5 c,
    ${offCircle(36, 10.5)}, ${onCircle(36, 45, 90, 135)}, ${offCircle(36, 169.5)}, -42 6.5 c, -44 4.5, -44 -4.5,
    -42 -6.5 c, ${offCircle(36, -169.5)}, ${onCircle(36, -135)}`
  // The half step of 22.5 degrees keeps the bolts off the lugs at 0 and 180. Radius 44 is about
  // the middle of the flange, between 38.4 and 50.
  const bolts = Array.from({ length: 8 }, (_, i) => spot(44, 22.5 + 45 * i))
  return [
    flange.holed(
      opening,
      bolts.map(({ x, y }) => dot(x, y, 2.2)),
    ),
    frame.holed(disc(27.5, 32), dot(39.6, 0, 1.8), dot(-39.6, 0, 1.8)),
    stroke(4.4, k`-15.5 6, -9 -6.5, 1 -16.5`),
    stroke(3.4, k`-7.5 11, -1.5 4`),
  ]
}

/**
 * The fused parts overlap on purpose: the wall plate ends at x -50 and the arm starts at -52, and
 * the hanger reaches from the arm into the bell's crown. The clapper is separate, 3.6 below the
 * bell's rim.
 */
export const bell = (): Piece[] => [
  fused(
    box(-62.5, -122, -50, -84, 2.4),
    box(-52, -110.5, 8, -103.2),
    disc(5.3).at(9.9, -107.1),
    box(-6, -106, 6, -88),
    half`0 -91, 6 -91 c, 13 -89.5, 18.5 -84.5, 20.6 -75, 21.8 -63, 25 -51, 30 -41, 34 -32 c, 34 -29 c, 17 -27.8,
      0 -27.4`,
  ).holed(
    dot(-56.2, -115, 2.3),
    dot(-56.2, -91, 2.3),
    slot(k`-26 -40.5, -13 -43.5, 0 -44.5, 13 -43.5, 26 -40.5`, 3),
    slot(k`-13.5 -79.5, -6.75 -81.4, 0 -82, 6.75 -81.4, 13.5 -79.5`, 2.6),
  ),
  half`0 -23.8, 3.7 -22.5, 5.1 -18.8, 4.2 -15.4, 2.5 -13.6 c, 2.5 -9 c, 4.1 -8, 4.5 -6, 4.1 -4, 2.6 -3 c,
    2.6 -0.5 c, 4.2 0.6, 4.6 2.6, 4.2 4.6, 2.6 5.6 c, 6 15 c, 0 15`,
]

/**
 * The ring's outline and its hole share the centre (0, -111), so they go together. The panes start
 * at x 3.2 on either side, which leaves an upright bar 6.4 wide.
 */
export const lantern = (): Piece =>
  half`${RING}, 5.2 -102.4 c, 5.2 -91 c, 10 -91 c, 28.5 -76 c, 28.5 -72.5 c, 22.5 -72.5 c, 24.8 -62, 25.5 -50.5,
    24.8 -39, 22.5 -28.5 c, 28.5 -28.5 c, 28.5 -24.5 c, 24 -24.5 c, 22 -20, 21.5 -15, 21.6 -10.6, 22 -6.5 c,
    25.5 -6.5 c, 25.5 0 c, 0 0`.holed(
    ringHole(),
    both(
      k`3.2 -68 c, 17.5 -68 c, 20 -61, 20.8 -52.8 c, 3.2 -52.8 c`,
      k`3.2 -47.4 c, 20.8 -47.4 c, 20 -39, 17.5 -32.5 c, 3.2 -32.5 c`,
    ),
    dot(0, -82.5, 2.2),
    dot(10, -80.5, 2),
    dot(-10, -80.5, 2),
  )

/** Bars through its head, a rope wound round its drum. */
export function capstan(): Piece[] {
  // The turns lie 11 apart and are 7.4 wide, so 3.6 stays open between them. The last runs on to x
  // 68 as the loose end.
  const turns = [
    stroke(7.4, k`-20 -58, 0 -54, 20 -58`),
    stroke(7.4, k`-20 -47, 0 -43, 20 -47`),
    stroke(7.4, k`-20 -36, 0 -32, 22 -34, 44 -38, 68 -33`),
  ]
  // The bar is fused to the drum first and the sockets are cut afterwards, so they go through
  // both.
  const drum = fused(
    half`0 -110, 17 -108, 25 -99, 27 -80 c, 18 -78, 15 -64, 15 -30, 21 -18, 34 -15, 40 -8 c, 40 0 c, 0 0`,
    stroke(8, k`-68 -91, 68 -91`),
  ).holed([-13, 0, 13].map((x) => box(x - 3, -95, x + 3, -87)))
  return [...turns, ...behind(drum, turns, { gap: 3.2 })]
}
