// Where people work, learn, buy and pray.
import { both, box, dot, fused, half, k, row, stroke, windows } from '../../../drawing'
import { archedDoor } from '../../../kits/houses'

/**
 * In row the numbers are the count and the step, and the given box is the leftmost. Four windows
 * 13 apart, starting at -22.5, end at 22.5, so they sit evenly in the wall. The floors are 14
 * apart with windows 9 high, which leaves 5 of wall between them.
 */
export const skyscraper = () => [
  stroke(4, k`0 -150, 0 -134`, 'butt'),
  k`-9 -131 c, 9 -131 c, 12 -118 c, -12 -118 c`,
  box(-20, -115, 20, -96).holed(row(3, 11.4, box(-14.4, -110, -8.4, -101))),
  box(-28, -93, 28, 0).holed(
    [-87, -73, -59, -45, -31].flatMap((y) => row(4, 13, box(-22.5, y, -16.5, y + 9))),
    box(-7, -17, 7, -4.4),
  ),
]

/**
 * The window bands are 10 high and 18 apart, so 8 of wall stays between them, and again between
 * the lowest band and the ground floor.
 */
export const officeBlock = () => [
  box(-54, -106, 54, -98),
  box(-48, -95, 48, 0).holed(
    [-86, -68, -50].map((y) => box(-40, y, 40, y + 10)),
    box(-40, -32, -12, -22),
    box(12, -32, 40, -22),
    box(-7, -32, 7, -4.4),
  ),
]

export const shopFront = () => {
  // One of five awning stripes, counted from the left. The awning is 76 wide at the top and 92 at
  // the foot, so a stripe takes 15.2 above and 18.4 below.
  const stripe = (i: number) => {
    const [top, foot] = [-38 + 15.2 * i, -46 + 18.4 * i]
    // Both sides are drawn in by 1.3, which leaves 2.6 between neighbours. The middle stripe, i =
    // 2, runs from -6.3 to 6.3 at the top and from -7.9 to 7.9 where its scallop begins.
    return k`${top + 1.3} -78 c, ${top + 13.9} -78 c, ${foot + 17.1} -58 c, ${foot + 15} -50, ${foot + 9.2} -48, ${foot + 3.4} -50, ${foot + 1.3} -58 c`
  }
  // The door is a piece of its own inside a larger hole in the front, with 3 free on each side.
  // Moving one means moving the other.
  return [
    box(-44, -96, 44, -81, 2).holed(stroke(3, k`-30 -88.4, 30 -88.4`, 'butt')),
    [0, 1, 2, 3, 4].map(stripe),
    k`-44 -44 c, 44 -44 c, 44 0 c, -44 0 c`.holed(box(-37, -38, 8, -12), box(15, -38, 36, -4.4)),
    box(18, -35, 33, -7.4).holed(dot(22, -20, 1.8)),
  ]
}

/**
 * The tower is centred on -26, and the nave starts 3 to the right of it. The nave windows are
 * arched doors whose foot is lifted to -7; they stand at 5, 22 and 39.
 */
export const church = () => [
  fused(stroke(4, k`-26 -136, -26 -114`, 'butt'), stroke(4, k`-34 -128, -18 -128`, 'butt')),
  k`-26 -114 c, -8 -76 c, -44 -76 c`,
  box(-42, -73, -10, 0).holed(archedDoor(-26, 7.4, -30), k`-32 -48 c, -32 -58, -26 -64, -20 -58, -20 -48 c`),
  k`-7 -64 c, 42 -64 c, 60 -38 c, -7 -38 c`,
  box(-7, -35, 52, 0).holed(row(3, 17, archedDoor(5, 4.4, -28, -7))),
]

/**
 * The clock face is a hole of radius 9, and the hands are a separate piece within it. The longer
 * hand reaches 6 plus its round end, so it does not touch the rim.
 */
export const school = () => [
  fused(stroke(4, k`0 -110, 0 -84`, 'butt'), k`0 -110 c, 22 -105 c, 22 -95 c, 0 -96 c`),
  k`-24 -62 c, 0 -84 c, 24 -62 c, 24 0 c, -24 0 c`.holed(dot(0, -60, 9), archedDoor(0, 9, -36)),
  fused(stroke(3, k`0 -60, 0 -66`), stroke(3, k`0 -60, 4 -58`)),
  both(box(27, -48, 66, 0).holed(row(2, 17, box(32, -41, 44, -28)), row(2, 17, box(32, -20, 44, -7)))),
  both(k`26 -51 c, 68 -51 c, 64 -58 c, 26 -58 c`),
]

/**
 * The bar in the doorway parts the two door leaves. It stops 3 short of the hole at both ends, so
 * it stands free.
 */
export const hospital = () => [
  box(-20, -96, 20, 0).holed(
    k`-4.6 -88 c, 4.6 -88 c, 4.6 -79 c, 13.6 -79 c, 13.6 -70 c, 4.6 -70 c, 4.6 -61 c, -4.6 -61 c, -4.6 -70 c, -13.6 -70 c, -13.6 -79 c,
      -4.6 -79 c`,
    row(2, 15, box(-13, -50, -2, -37)),
    box(-11, -24, 11, -4.4),
  ),
  stroke(3, k`0 -21, 0 -7.4`, 'butt'),
  both(box(23, -70, 64, 0).holed([-62, -41, -20].flatMap((y) => row(2, 16, box(30, y, 41, y + 13))))),
]

/**
 * The chimney belongs to the main outline. The line across it ends about 3 inside either edge, so
 * the chimney stays in one piece.
 */
export const factory = () => [
  k`-64 0 c, -64 -58 c, -40 -40 c, -40 -58 c, -16 -40 c, -16 -58 c, 8 -40 c, 24 -40 c, 27 -96 c, 38 -96 c, 41 -40 c, 60 -40 c, 60 0 c`.holed(
    row(4, 20, box(-56, -28, -44, -14)),
    box(30, -28, 48, -4.4),
    stroke(2.8, k`29.8 -86, 35.6 -86`, 'butt'),
  ),
  fused(dot(36, -107, 6.6), dot(46, -111, 9), dot(57, -108, 7)),
]

/** Its door is rolled up, so that the crates show. */
export const warehouse = () => {
  // The x and y are the lower left corner, so crates can be set on a floor or on one another; each
  // is 22 wide and 17 high.
  const crate = (x: number, y: number) =>
    box(x, y - 17, x + 22, y, 1).holed(stroke(3.4, k`${x + 6} ${y - 11}, ${x + 16} ${y - 11}`, 'butt'))
  // Crates on the floor are 25.4 apart, which leaves 3.4 between them. The upper ones stand at
  // -20.4, which is 17 plus the same 3.4, and each lies midway over two below: -37.3 is halfway
  // between -50 and -24.6.
  return [
    k`-66 -60 c, -46 -76, -22 -84, 0 -85, 22 -84, 46 -76, 66 -60 c, 66 0 c, 55 0 c, 55 -54 c, -55 -54 c, -55 0 c,
      -66 0 c`.holed(stroke(3.6, k`-24 -68, 24 -68`, 'butt')),
    box(-51.4, -50.4, 51.4, -43),
    [-50, -24.6, 0.8].map((x) => crate(x, 0)),
    [-37.3, -11.9].map((x) => crate(x, -20.4)),
    box(28, -33, 48, 0, 1).holed(stroke(3.4, k`38 -27, 38 -6`, 'butt')),
  ]
}

export const greenhouse = () => {
  // Only the right half is written; the silhouette must be whole here because the panes are worked
  // out from it.
  const house = half`0 -72, 54 -40 c, 54 0 c, 0 0`.cornered()
  // The beams may run past the silhouette, as the posts do up to -80, since they only divide the
  // panes and are not drawn themselves. The sloping ones start at -2, so the mirrored pair crosses
  // at the ridge.
  const beams = [
    box(-54, -42, 54, -37.6),
    box(-54, -5, 54, 0),
    ...[-54, -33, -11, 11, 33, 54].map((x) => box(x - 2.2, -80, x + 2.2, 0)),
    ...both(stroke(5.4, k`-2 -70.4, 56 -36.4`, 'butt')),
  ]
  // Cutting the panes out of the house leaves walls and beams as one connected frame.
  return [house.holed(windows(house, beams)), stroke(4, k`0 -70, 0 -82`, 'butt')]
}

/**
 * Two door leaves stand inside the large hole, 3 from its edges and 2.8 from each other. The three
 * triangles cut from a leaf leave a bent brace, and the mirrored pair forms a diamond.
 */
export const barn = () => [
  k`-60 -50 c, -42 -82 c, 0 -100 c, 42 -82 c, 60 -50 c, 54 -46 c, 38 -75 c, 0 -91.6 c, -38 -75 c, -54 -46 c`,
  k`-48 -48.6 c, -35 -72 c, 0 -87.6 c, 35 -72 c, 48 -48.6 c, 48 0 c, -48 0 c`.holed(
    box(-24, -40, 24, -4.4),
    archedDoor(0, 8, -70, -50),
  ),
  both(
    box(1.4, -37, 21, -7.4).holed(
      k`8 -34 c, 18 -34 c, 18 -26 c`,
      k`4.4 -32 c, 15 -22.2 c, 4.4 -12.4 c`,
      k`18 -18.4 c, 18 -10.4 c, 8 -10.4 c`,
    ),
  ),
]

/**
 * The braces end on the middle lines of the sloping legs: at -14 a leg has moved from 20 to 29,
 * just where the lower brace stops. Change the slope and the brace ends must follow.
 */
export const waterTower = () => [
  k`-38 -96 c, -8 -116 c, 8 -116 c, 38 -96 c`,
  k`-34 -93 c, 34 -93 c, 34 -64 c, 22 -54 c, -22 -54 c, -34 -64 c`.holed(
    stroke(3, k`-27 -84, 27 -84`, 'butt'),
    stroke(3, k`-27 -70, 27 -70`, 'butt'),
  ),
  fused(
    both(stroke(5, k`20 -56, 32 0`, 'butt')),
    stroke(5, k`0 -56, 0 0`, 'butt'),
    stroke(4, k`-24 -36, 24 -36`, 'butt'),
    stroke(4, k`-29 -14, 29 -14`, 'butt'),
    box(-22, -58, 22, -51),
  ),
]
