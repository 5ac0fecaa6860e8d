// Birthday parties.
import {
  both,
  box,
  design,
  disc,
  dot,
  figure,
  fused,
  half,
  k,
  rect,
  spot,
  strip,
  together,
  without,
} from '../../../drawing'
import { burst } from '../../../kits/festive'
import { flame } from '../../../kits/fire'
import { balloon } from '../../../kits/playthings'
import { bluntStar } from '../../../kits/signs'

/**
 * The bunting's flags follow the string by formula: x = 0 gives y = -0.2, while x = 0.74 gives
 * about -0.38 with a lean of about -17.8, so the outer flags hang higher and tilt. Reshaping the
 * string means adjusting that formula. The cupcake's slits scale x by 0.75 at the foot, so they
 * draw together as the case narrows: the slit at 0.24 ends at 0.18. In the confetti, the index
 * alternates discs at 0.6 with rectangles at 0.84, and the squiggles have their own angles.
 */
export const PARTY = [
  figure('childBalloon', 'Balloon', { soft: true }, () => balloon(0, -0.32, 0.58, 0.56)),
  figure('childBalloonTrio', 'Three balloons', { soft: true }, () => [
    balloon(-0.56, -0.3, 0.36, 0.7),
    balloon(0.04, -0.56, 0.34, 0.9),
    balloon(0.62, -0.22, 0.34, 0.6),
  ]),
  figure('childBunting', 'Bunting', () => [
    strip(0.07, k`-0.97 -0.5, -0.5 -0.3, 0 -0.22, 0.5 -0.3, 0.97 -0.5`),
    [-0.74, -0.37, 0, 0.37, 0.74].map((x) =>
      k`-0.15 0, 0.15 0, 0 0.5`.at(x, 0.36 * x * x * -0.9 - 0.2, -24 * x),
    ),
  ]),
  design('childPartyHat', 'Party hat', 'party hat, birthday', () => [
    half`0 -44 c, 5 -44 c, 40 48 c, 20 55, 0 57`.holed(
      dot(0, -16, 5),
      dot(-10, 8, 6),
      dot(12, 12, 6),
      dot(-20, 36, 6.4),
      dot(3, 36, 6.4),
      dot(25, 38, 6),
    ),
    burst(0, -54, { rays: 9, from: 7, to: 20, widths: [5, 8] }),
  ]),
  figure('childCupcake', 'Cupcake', { soft: true }, () => [
    k`-0.52 0.2, 0.52 0.2, 0.36 0.95, -0.36 0.95`.holed(
      [-0.24, 0, 0.24].map(
        (x) => k`${x - 0.035} 0.32, ${x + 0.035} 0.32, ${0.75 * x + 0.035} 0.82, ${0.75 * x - 0.035} 0.82`,
      ),
    ),
    rect(0.68, 0.14).chamfered(0.12).at(0, 0),
    rect(0.5, 0.14).chamfered(0.12).at(0, -0.26),
    rect(0.3, 0.14).chamfered(0.12).at(0, -0.52),
    disc(0.14, 10).at(0, -0.78),
  ]),
  figure('childLollipop', 'Lollipop', { soft: true }, () => {
    // The points wind outwards from radius 0.04 to about 0.43 while the angle goes from 0 to 702
    // degrees, almost two full turns. The last radius must stay below the disc's 0.56 with room
    // for the strip, or the cut would open the rim.
    const swirl = Array.from({ length: 28 }, (_, i) => spot(0.04 + 0.0145 * i, 26 * i))
    // Disc and swirl get the same shift of -0.38 because the swirl was plotted around the origin.
    // Move one and the other has to follow.
    return [disc(0.56, 20).at(0, -0.38).holed(strip(0.07, swirl).at(0, -0.38)), rect(0.06, 0.4).at(0, 0.55)]
  }),
  figure('childIceCream', 'Ice cream', () => [
    both(disc(0.3, 14).at(0.28, -0.2)),
    disc(0.32, 15).at(0, -0.58),
    k`-0.52 0.08, 0.52 0.08, 0.06 0.95, -0.06 0.95`.holed(
      strip(0.06, k`-0.26 0.2, 0.1 0.66`),
      strip(0.06, k`0.3 0.2, 0.2 0.32`),
    ),
  ]),
  design('childCandyStick', 'Candy stick', 'candy stick, stick of rock, sweet', () =>
    together(
      [
        fused(box(-34, -10, 34, 10, 3)).holed(
          [-24, -10, 4, 18].map((x) => k`${x} -6 c, ${x + 5} -6 c, ${x + 9} 6 c, ${x + 4} 6 c`),
        ),
        ...both(k`32 -5 c, 40 -5 c, 58 -18 c, 62 -6 c, 56 0 c, 62 6 c, 58 18 c, 40 5 c, 32 5 c`),
      ],
      0,
      0,
      -35,
    ),
  ),
  figure('childPresent', 'Present', () => [
    both(rect(0.31, 0.42).at(0.41, 0.52), rect(0.36, 0.13).at(0.46, -0.1)),
    both(
      k`0.04 -0.2, 0.3 -0.6, 0.56 -0.6, 0.62 -0.36, 0.46 -0.2`.holed(
        k`0.26 -0.32, 0.35 -0.46, 0.47 -0.46, 0.48 -0.34`,
      ),
    ),
    disc(0.12, 10).at(0, -0.22),
  ]),
  figure('childCakeChild', 'Birthday cake', () => [
    rect(0.95, 0.07).chamfered(0.03).at(0, 0.88),
    rect(0.8, 0.26).at(0, 0.48),
    rect(0.8, 0.2).notched(2, { width: 0.5, depth: 0.15, count: 5 }).at(0, -0.04),
    [-0.4, 0, 0.4].map((x) => [rect(0.06, 0.15).at(x, -0.36), flame(0.18).at(x, -0.68)]),
  ]),
  figure('childPinata', 'Pinata', () => {
    const donkey = k`0.95 -0.34, 0.9 -0.18, 0.66 -0.16, 0.5 0.06, 0.46 0.9, 0.2 0.9, 0.2 0.46, -0.42 0.46,
      -0.42 0.9, -0.68 0.9, -0.68 0.1, -0.56 -0.08, 0.14 -0.08, 0.3 -0.42, 0.3 -0.8, 0.44 -0.62,
      0.54 -0.8, 0.6 -0.54`
    // The strips run from -0.8 to 0.8, wider than the body at these heights, so each one cuts
    // right through. The lowest, at y = 0.62, is below the belly and crosses only the legs.
    const fringe = [0.1, 0.36, 0.62].map((y) => strip(0.055, k`-0.8 ${y}, 0.8 ${y}`))
    // The strips cross the outline, so they are subtracted and split the donkey into bands. The
    // eye lies wholly inside the head and can be an ordinary hole.
    return without(donkey.holed(disc(0.05, 8).at(0.56, -0.4)), ...fringe)
  }),
  figure('childConfetti', 'Confetti burst', { regular: true }, () => [
    bluntStar(0.28),
    [20, 65, 110, 155, 200, 245, 290, 335].map((turn, i) =>
      (i % 2 ? rect(0.13, 0.065).at(0.84, 0, 50) : disc(0.09, 8).at(0.6, 0)).turned(turn),
    ),
    [42, 132, 222, 312].map((turn) => strip(0.07, k`0.42 0, 0.52 0.08, 0.62 -0.04, 0.72 0.04`).turned(turn)),
  ]),
]
