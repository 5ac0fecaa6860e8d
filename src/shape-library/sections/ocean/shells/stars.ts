// Starfish and the sand dollar, about their middle above the ground line.
import { corner, k, limb, type Node, type Piece, spot, taper } from '../../../drawing'
import { wandering } from '../../../kits/limb-ways'
import { animalPen } from '../../../kits/pens'

/**
 * Draws starfish and a sand dollar by placing nodes at angles around a middle that lies above the
 * ground line. Arms are listed clockwise, starting from the one that points up at -90, and their
 * nodes are strung together in that order into one closed outline. Each arm therefore brings the
 * node of the gap before it and leaves the gap after it to the next arm. Grooves, eyes and dots
 * are then cut out as holes.
 */
const { slot, dot } = animalPen

const FIVE_ARMS = [-90, -18, 54, 126, 198]

export function sandDollar(): Piece {
  const at = (radius: number, degrees: number) => spot(radius, degrees, 0, -58)
  const notch = (degrees: number) => [
    corner(at(57, degrees - 3)),
    at(48, degrees - 2.4),
    at(45, degrees),
    at(48, degrees + 2.4),
    corner(at(57, degrees + 3)),
  ]
  // The notches replace a rim node only where the 12 degree steps land exactly on 18 and 162. With
  // another step or start that misses these angles, the notches would vanish without an error.
  const rim = Array.from({ length: 30 }, (_, i) => -90 + 12 * i).flatMap((degrees) =>
    degrees === 18 || degrees === 162 ? notch(degrees) : [at(57, degrees)],
  )
  // Half a petal lying along the x axis, to be turned to its arm on placing. It is 3.1 from the
  // axis at both ends and 6.7 in the middle, so the two halves never meet.
  const petalEdge = (side: 1 | -1) =>
    slot(
      [0, 0.25, 0.5, 0.75, 1].map((t) => ({
        x: 10 + 27 * t,
        y: side * (3.1 + 3.6 * Math.sin(Math.PI * t)),
      })),
      3.2,
    )
  return k`${rim}`.holed(
    FIVE_ARMS.flatMap((arm) => [petalEdge(1).at(0, -58, arm), petalEdge(-1).at(0, -58, arm)]),
    dot(0, -58, 2.2),
  )
}

export function brittleStar(): Piece {
  const arms = FIVE_ARMS.map((degrees, arm): Piece => {
    const side = arm % 2 ? -1 : 1
    // The bend changes sign after four steps, which gives an S. Sides alternate by index, but with
    // five arms the last and the first are neighbours with the same side.
    const way = wandering(spot(11, degrees, 0, -60), degrees, 10, 5.2, (i) => side * (i < 4 ? 9 : -15))
    return k`${[spot(11.5, degrees - 36, 0, -60)]}, ${limb(way, taper(6.2, 3.2))}`
  })
  return k`${arms.flatMap(({ nodes }) => nodes)}`.holed(dot(0, -60, 2.4))
}

/** Steps and curl of each arm of the sunflower star: none is like the next. */
const SUNFLOWER_ARMS = [
  [6, 8],
  [7, -6],
  [6, 10],
  [5, 4],
  [7, -9],
  [6, 7],
  [7, -5],
  [5, 12],
  [6, -8],
  [7, 6],
  [6, 9],
  [5, -7],
  [7, 5],
  [6, -10],
]

export function sunflowerStar(): Piece {
  // The spacing follows from the number of rows: fourteen give about 25.7 degrees each, so adding
  // a row closes up all arms.
  const room = 360 / SUNFLOWER_ARMS.length
  const arms = SUNFLOWER_ARMS.map(([steps, curl], arm): Piece => {
    const degrees = -90 + room * arm
    // The first two steps take only 0.3 of the curl, 2.4 instead of 8 for the first arm, so
    // neighbours leave the body nearly straight.
    const way = wandering(spot(25, degrees, 0, -60), degrees, steps, 5.6, (i) => (i < 2 ? 0.3 : 1) * curl)
    return k`${[spot(25.5, degrees - room / 2, 0, -60)]}, ${limb(way, taper(7, 4.4))}`
  })
  return k`${arms.flatMap(({ nodes }) => nodes)}`.holed(
    dot(0, -60, 3.2),
    dot(-10, -67, 2.4),
    dot(10, -53, 2.4),
    dot(-9, -50, 2.2),
    dot(9, -69, 2.2),
  )
}

export function starOnSand(): Piece[] {
  // The extra angle grows with the square of the distance, about 0.2 degrees at 10 and 6 at 52.
  // Edges and grooves both use it, so they bend together.
  const at = (arm: number, aside: number, distance: number) =>
    spot(distance, arm + aside + 6 * (distance / 52) ** 2, 0, -66)
  const arms = FIVE_ARMS.map((arm) => arm + 12)
  const edge = (arm: number): Node[] => [
    at(arm, -36, 15),
    at(arm, -15, 20),
    at(arm, -6.5, 37),
    at(arm, -3, 50),
    at(arm, 0, 54),
    at(arm, 3, 50),
    at(arm, 6.5, 37),
    at(arm, 15, 20),
  ]
  return [
    k`${arms.flatMap(edge)}`.holed(
      arms.map((arm) =>
        slot(
          [10, 24, 38].map((distance) => at(arm, 0, distance)),
          2.6,
        ),
      ),
    ),
    k`-66 8 c, -62 2, -52 -2.5, -38 -5, -22 -7.5, -6 -9, 10 -9, 26 -7.5, 40 -5, 54 -2, 62 2.5, 66 8 c`.holed(
      slot(k`-42 2.4, -26 -0.4, -10 1.8`, 2.6),
      slot(k`8 0.6, 24 -1.2, 42 2.4`, 2.6),
    ),
  ]
}

/** One of its arms is raised, as if it waved. */
export function happyStar(): Piece {
  const arms = [-90, -28, 54, 126, 198]
  const edge = (arm: number, i: number): Node[] => {
    // The arm before the first is the last one, less a full turn: -162 and -90 average to -126,
    // the gap between them. With 198 the average would be 54, on top of another arm.
    const before = i === 0 ? arms[4] - 360 : arms[i - 1]
    const reach = i === 1 ? 58 : 54
    const at = (aside: number, distance: number) => spot(distance, arm + aside, 0, -58)
    return [
      spot(27, (before + arm) / 2, 0, -58),
      at(-17, 32),
      at(-11, 0.72 * reach),
      at(-7.5, 0.93 * reach),
      at(0, reach),
      at(7.5, 0.93 * reach),
      at(11, 0.72 * reach),
      at(17, 32),
    ]
  }
  return k`${arms.flatMap(edge)}`
}

export const happyStarfish = (): Piece[] => [
  happyStar().holed(dot(-8, -62, 4.6), dot(8, -62, 4.6), slot(k`-7.5 -50, 0 -46.5, 7.5 -50`, 3)),
  dot(-7, -61.5, 2.1).detail(),
  dot(9, -61.5, 2.1).detail(),
]
