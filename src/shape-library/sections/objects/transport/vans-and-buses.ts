// Vans, ambulances, campers and buses.
import { box, k, row, stroke } from '../../../drawing'
import { arch, bar, leftward, wheel, wheels } from '../../../kits/vehicles'

/** An upright cross for the sides of ambulances and hospitals. */
const cross = (x: number, y: number, reach: number, half: number) =>
  k`${-half} ${-reach} c, ${half} ${-reach} c, ${half} ${-half} c, ${reach} ${-half} c, ${reach} ${half} c, ${half} ${half} c,
    ${half} ${reach} c, ${-half} ${reach} c, ${-half} ${half} c, ${-reach} ${half} c, ${-reach} ${-half} c, ${-half} ${-half} c`.at(
    x,
    y,
  )

/**
 * The cross reaches 13 from its centre, so it fills x -31 to -5 and y -53 to -27, inside the side
 * panel. The lamp floats 3 above the roof at -62.
 */
export const ambulance = () =>
  leftward(
    k`-58 -11 c, ${arch(-36, 11, -11)}, ${arch(37, 11, -11)}, 58 -11 c, 60 -15, 59.6 -25, 56 -29.6, 46 -32 c, 35 -50 c, 26 -52 c,
      26 -62 c, -56 -62 c, -60 -58 c, -60 -15 c`.holed(
      k`24 -47.6 c, 32 -46.4 c, 40.4 -32.6 c, 24 -32.6 c`,
      cross(-18, -40, 13, 4.6),
    ),
    k`6 -65 c, 8 -72 c, 17 -72 c, 19 -65 c`.detail(),
    wheels(11, -36, 37),
  )

/**
 * Grooves at x 4 and y -34 mark the sliding door. The upright one stops at -16, above the sill at
 * -11, so it does not cut the body in two.
 */
export const van = () =>
  leftward(
    k`-58 -11 c, ${arch(-36, 11, -11)}, ${arch(37, 11, -11)}, 58 -11 c, 60.4 -15, 60 -26, 55 -31, 46 -34 c, 34 -52, 26 -56, 14 -57,
      -54 -57 c, -59 -52 c, -60 -15 c`.holed(
      k`12 -52.6 c, 24 -51.6, 30 -48.6, 39 -34.6 c, 12 -34.6 c`,
      stroke(2.6, k`4 -52, 4 -16`, 'butt'),
      stroke(2.6, k`-50 -34, -4 -34`, 'butt'),
    ),
    wheels(11, -36, 37),
  )

/** Its bed lies over the cab. */
export const camperVan = () =>
  leftward(
    k`-58 -11 c, ${arch(-36, 10.5, -11)}, ${arch(40, 10.5, -11)}, 62 -11 c, 64 -15, 63 -26, 58 -30, 49 -32 c, 41 -47 c, 56 -50 c, 59 -56,
      56 -66, 46 -70 c, -52 -70 c, -58 -64 c, -60 -15 c`.holed(
      k`22 -45 c, 35.6 -45 c, 42.6 -32 c, 22 -32 c`,
      box(-48, -56, -22, -41, 2),
      box(-9, -56, 7, -41, 2),
      stroke(2.6, k`-14.4 -60, -14.4 -15`, 'butt'),
      stroke(2.6, k`12.4 -60, 12.4 -15`, 'butt'),
      stroke(2.6, k`-54 -30, -20 -30`, 'butt'),
    ),
    wheels(10.5, -36, 40),
  )

/**
 * One wheel and one arch share the centre -4 and the radius 10. The drawbar and its leg, which
 * reaches down to 0, are pieces of their own beside the body.
 */
export const caravan = () => [
  k`-50 -12 c, ${arch(-4, 10, -12)}, 46 -12 c, 50 -16, 52 -28, 50 -40, 44 -52, 32 -57 c, -36 -58 c, -48 -55, -54 -44, -55 -28,
    -54 -16`.holed(
    box(-42, -47, -20, -32, 3),
    box(24, -47, 40, -32, 3),
    box(-6, -47, 10, -26, 2),
    stroke(2.6, k`-48 -22, -20 -22`, 'butt'),
    stroke(2.6, k`18 -22, 46 -22`, 'butt'),
  ),
  wheel(-4, 10),
  k`46 -18 c, 70 -12 c, 72 -9 c, 70 -6 c, 46 -12.4 c`,
  stroke(4, k`61 -9, 61 0`, 'butt'),
]

/**
 * Windows 15 wide at a pitch of 20 leave pillars of 5. The last ends at 39, and the tall door
 * starts at 47; the groove below the windows stops at 41 for the same reason.
 */
export const bus = () =>
  leftward(
    k`-60 -10 c, ${arch(-37, 10, -10)}, ${arch(30, 10, -10)}, 60 -10 c, 62 -14 c, 62 -40, 58 -54 c, 54 -57 c, -58 -57 c, -62 -53 c,
      -62 -13 c`.holed(
      box(47, -51, 57, -16, 1.6),
      row(5, 20, box(-56, -51, -41, -34, 1.6)),
      stroke(2.6, k`-56 -26, 41 -26`, 'butt'),
    ),
    wheels(10, -37, 30),
  )

/**
 * Four windows at a pitch of 19 end at 16, and the driver's begins at 25. The pillar between them
 * is wider than the 5 between the others.
 */
export const schoolBus = () =>
  leftward(
    k`-58 -11 c, ${arch(-38, 10.5, -11)}, ${arch(42, 10.5, -11)}, 60 -11 c, 62 -14 c, 62 -28, 59 -32, 42 -34 c, 38 -56 c, 34 -60 c,
      -56 -60 c, -60 -56 c, -60 -14 c`.holed(
      k`25 -53 c, 33 -53 c, 36.4 -36 c, 25 -36 c`,
      row(4, 19, box(-55, -53, -41, -39, 1.6)),
      stroke(2.6, k`-54 -32, 18 -32`, 'butt'),
      stroke(2.6, k`-18 -24, 22 -24`, 'butt'),
    ),
    k`20 -63 c, 22 -68 c, 30 -68 c, 32 -63 c`.detail(),
    wheels(10.5, -38, 42),
  )

/**
 * Both decks keep one pitch of 18.4, which is a window of 13.4 and a pillar of 5. On the lower
 * deck the two windows, the door, the next window and the front window start at -44, -25.6, -7.2,
 * 11.2 and 29.6. They stand under the upper five, so a new pitch must be carried into these loose
 * numbers by hand.
 */
export const doubleDeckerBus = () =>
  leftward(
    k`-48 -10 c, ${arch(-28, 9.5, -10)}, ${arch(28, 9.5, -10)}, 48 -10 c, 50 -13 c, 50 -86, 46 -92 c, 42 -94 c, -46 -94 c, -50 -90 c,
      -50 -13 c`.holed(
      row(5, 18.4, box(-44, -86, -30.6, -70, 1.6)),
      row(2, 18.4, box(-44, -48, -30.6, -32, 1.6)),
      box(-7.2, -48, 6.2, -15, 1.6),
      box(11.2, -48, 24.6, -32, 1.6),
      k`29.6 -48 c, 45 -48 c, 45 -30 c, 29.6 -30 c`,
      stroke(2.8, k`-44 -59, 44 -59`, 'butt'),
    ),
    wheels(9.5, -28, 28),
  )

/**
 * The ladder helper is declared below this shape, which is fine because it is read when the engine
 * is drawn. Its right end at 16 stays 4 clear of the cab, whose wall starts at 20.
 */
export const fireEngine = () =>
  leftward(
    k`-62 -11 c, ${arch(-40, 11, -11)}, ${arch(38, 11, -11)}, 61 -11 c, 63 -15 c, 63 -34, 60 -50 c, 56 -54 c, 22 -54 c, 20 -46 c, -60 -46 c,
      -63 -42 c, -63 -14 c`.holed(
      k`43 -48 c, 54.6 -48 c, 57.6 -33 c, 43 -33 c`,
      box(27, -48, 38, -33),
      box(-57, -40, -30, -28.4, 1.6),
      box(-24, -40, -4, -19, 1.6),
      box(2, -40, 21, -28.4, 1.6),
    ),
    ladder(-60, 16, -52),
    k`34 -57 c, 36 -63 c, 44 -63 c, 46 -57 c`.detail(),
    wheels(11, -40, 38),
  )

/** A ladder that lies on its rail, seen from the side. */
const ladder = (from: number, to: number, y: number) => {
  // Six rungs are spread evenly, the outer ones 5 from the ends. From -60 to 16 the step is 66 / 5
  // = 13.2, so they stand at -55, -41.8 and on to 11.
  const rungs = Array.from({ length: 6 }, (_, i) => from + 5 + (i * (to - from - 10)) / 5)
  // Dropping the first rung shifts the index by one, so rungs[i] is the left neighbour of x. Each
  // cell gives up 1.8 to either rung: 13.2 - 3.6 = 9.6 wide here. The ladder must be longer than
  // 28, or the cells turn inside out.
  const cells = rungs.slice(1).map((x, i) => box(rungs[i] + 1.8, y - 9, x - 1.8, y - 4))
  return box(from, y - 12.6, to, y, 1.6).holed(cells)
}

/**
 * The posts end at -70, the level of the roof's lower edge, so a change to the roof's height has
 * to reach both of them.
 */
export const golfCart = () => [
  k`-42 -12 c, ${arch(-26, 10, -12)}, ${arch(32, 10, -12)}, 48 -12 c, 50 -18, 47 -30, 42 -35, 31 -36 c, 26 -26.4 c, 6 -26.4 c, 2 -31 c,
    -22 -31 c, -24 -46 c, -31 -48 c, -36 -44, -34 -34 c, -44 -32 c, -46 -16 c`,
  stroke(4, k`37 -36, 28 -70`, 'butt'),
  stroke(4, k`-38 -34, -36 -70`, 'butt'),
  k`-46 -70 c, -42 -76, 34 -76, 40 -70 c`,
  stroke(3.6, k`29 -37, 20 -42`),
  bar(4.6, 14, -49, 22, -38),
  wheels(10, -26, 32),
]
