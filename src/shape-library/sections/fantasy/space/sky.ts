// Planets, moons and stars, about the origin.
import { angleVector, radians } from '../../../../shared/geometry/angle'
import { type Point, pointBetween } from '../../../../shared/geometry/point'
import { ringArea } from '../../../../shared/geometry/ring'
import {
  arc,
  behind,
  box,
  corner,
  disc,
  dot,
  fused,
  half,
  hoop,
  k,
  lowPoly,
  type Node,
  ngon,
  oval,
  type Piece,
  spot,
  star,
  strip,
  stroke,
  taper,
  windows,
} from '../../../drawing'
import { sparkle as softSparkle } from '../../../kits/festive'

const sparkle = (x: number, y: number, size: number, degrees = 0): Piece =>
  softSparkle(x, y, size, degrees, 0.28)

/**
 * The default inner radius follows the outer one: a star of 9 gets 4.05.
 */
const small = (x: number, y: number, radius: number, degrees = 0, inner = 0.45 * radius): Piece =>
  star(5, radius, inner).at(x, y, degrees)

interface Ring {
  readonly outer: Piece
  readonly inner: Piece
  readonly tilt: number
}

/** A planet, and a ring that passes before it and behind it. */
function ringed(planet: Piece, { outer, inner, tilt }: Ring): Piece[][] {
  // A half plane above the ring's long axis, tilted along with it. It has to be larger than the
  // rings in use, the widest of which reaches 70.
  const farSide = box(-200, -200, 200, 0).turned(tilt)
  const [whole, opening] = [outer, inner].map((piece) => piece.turned(tilt))
  // Taking away the far half and the opening leaves the front of the ring, with no gap so that the
  // cut is exact.
  const near = behind(whole, [farSide, opening], { gap: 0 })
  const seen = behind(planet, near)
  // The front of the ring splits the planet, and the largest piece left is taken as the one that
  // hides the ring's far side. A ring that covered the planet completely would leave nothing to
  // reduce, which throws.
  const top = seen.reduce((most, piece) => (ringArea(piece.nodes) > ringArea(most.nodes) ? piece : most))
  // The ring is cut by that one piece, so its front stays whole while its back disappears behind
  // the planet. This is why the planet has to be cut first.
  return [seen, behind(whole.holed(opening), [top])]
}

export function ringedPlanet(): Piece[] {
  const tilt = -18
  const ellipse = (across: number, down: number, from: number, to: number, steps: number) =>
    arc(across, from, to, steps, 0, 0, down).turned(tilt)
  const cloud = stroke(3, ellipse(38, 20, 216, 324, 6), 'butt')
  // Halfway between the ring's edges: 54 is the middle of 64 and 44, and 16 of 21 and 11. It stops
  // 2 degrees short of a full turn, so the line does not close on itself.
  const division = stroke(0.6, ellipse(54, 16, -90, 268, 36), 'butt')
  const [planet, ring] = ringed(disc(30, 16), { outer: oval(64, 21, 16), inner: oval(44, 11, 16), tilt })
  // The division is a hair line that is never drawn; it serves as a cutter, and the gap on both
  // sides sets the width of the slit. The cloud is cut at its own width, with no gap.
  return [
    ...planet.flatMap((piece) => behind(piece, [cloud], { gap: 0 })),
    ...ring.flatMap((piece) => behind(piece, [division], { gap: 1.1 })),
  ]
}

/**
 * The lines run past the disc's radius of 40 on both sides, so they cut right through it and leave
 * separate bands.
 */
export const gasGiant = (): Piece[] => [
  ...behind(
    disc(40, 18).holed(k`6 9.4, 12 6, 20 7.4, 20 11.4, 11 12.6`),
    [-23, -1, 18].map((y) =>
      stroke(0.6, k`-46 ${y}, -23 ${y + 2}, 0 ${y - 1.6}, 23 ${y + 1.6}, 46 ${y - 1}`, 'butt'),
    ),
    { gap: 1.4 },
  ),
  dot(46, -38, 7).detail(),
]

/**
 * Four steps give five nodes, and the first and last become corners, where coast meets rim.
 */
const onGlobe = (from: number, to: number): Node[] =>
  [...arc(44, from, to, 4)].map((node, i) => (i % 4 ? node : corner(node)))

/** The Atlantic between its continents. */
export function earth(): Piece[] {
  const continents = [
    k`${onGlobe(-166, -112)}, -8 -36, -5 -30, -12 -26, -9 -21, -16 -17, -19 -11, -25 -9, -22 -2 c, -29 -5, -35 -14`,
    k`${onGlobe(-52, -18)}, 33 -13, 24 -14, 17 -12, 14 -18, 21 -23, 18 -30, 23 -36`,
    k`${onGlobe(-6, 32)}, 29 25, 24 28, 21 20, 20 11, 12 8, 9 1, 14 -6, 24 -8, 33 -6`,
  ]
  const islands = [
    k`-21 3, -13 1, -5 7, 4 12, 1 20, -6 27, -9 36, -14 34, -16 24, -24 12`,
    k`0 -37, 9 -36, 8 -29, 3 -23, -1 -29`,
  ]
  // The sea is the hole: a disc of 40.6 less the continents. These reach out to 44, so they stay
  // joined to the rim. The islands touch no rim and are therefore returned as pieces of their own.
  return [disc(45, 44).holed(windows(disc(40.6, 44), continents)), ...islands]
}

/** From the sun outwards. */
export const solarSystem = (): Piece[] => {
  const sun = star(12, 27, 20.4)
  const bands = [-4.6, 4.6].map((y) => stroke(0.4, k`-20 ${y}, 20 ${y}`, 'butt'))
  // Pairs of a body drawn about the origin and its distance from the sun's centre.
  const planets = [
    [sun, 0],
    [dot(0, 0, 6).detail(), 37],
    [dot(0, 0, 8.6).detail(), 55.6],
    [behind(disc(14, 20), bands, { gap: 1.4 }), 82],
    [ringed(disc(11, 16), { outer: oval(25, 8.6, 18), inner: oval(16.4, 4, 18), tilt: 8 }).flat(), 120],
  ] as const
  // An entry may be one piece or a list, so it is wrapped and flattened first. Moving along x
  // before turning by -36 puts the row on a rising diagonal and tilts the bands and the ring with
  // it.
  return planets.flatMap(([planet, x]) => [planet].flat().map((piece: Piece) => piece.at(x, 0).turned(-36)))
}

export const crescentStars = (): Piece[] => {
  const outer = [...arc(40, 62, 298, 12)].map((node, i) => (i % 12 ? node : corner(node)))
  // The inner arc runs back from the lower angle's far end and loses its first and last nodes,
  // because they fall on the tips of the outer arc, near x 18.8, which are already there as
  // corners.
  return [
    k`${outer}, ${arc(35.6, 277.7, 82.3, 10, 14).nodes.slice(1, -1)}`,
    small(26, -4, 9),
    small(40, 20, 5.6, 12, 2.6),
    small(36, -26, 5, -10, 2.3),
  ]
}

/** The lit side of the moon: full to the left below 0, a half at 0, a crescent above it. */
const phase = (radius: number, bow: number): Piece => {
  // The right half of the rim from top to bottom, with corners at both tips.
  const limb = [...arc(radius, -90, 90, 6)].map((node, i) => (i % 6 ? node : corner(node)))
  // The edge of the light goes back up as half an ellipse whose width carries a sign. With radius
  // 12, a bow of 0.5 passes through x 6 and leaves a crescent, 0 gives a straight line, and -0.6
  // passes through -7.2. It stops at 60 degrees because the rim supplies the tips.
  return k`${limb}, ${arc(bow * radius, 60, -60, 4, 0, 0, radius)}`
}

export const lunarCycle = (): Piece[] =>
  [0.5, 0, -0.6, -0.6, 0, 0.5].map((bow, i) => {
    const lit = phase(12, bow)
    // Six places 36 degrees apart, from the left over the top to the right. The last three are
    // mirrored, so the light changes sides halfway.
    const { x, y } = spot(49, 36 * i - 180)
    return fused(hoop(13.4, 10.4, 28), i < 3 ? lit : lit.mirrored()).at(x, y)
  })

export const comet = (): Piece[] => {
  const head = disc(13, 14).at(36, -34)
  const tails = [
    stroke(taper(10, 3.4), k`28 -44, -16 -18, -60 14`, 'butt', 'round'),
    stroke(taper(13, 3.8), k`32 -31, -8 4, -54 40`, 'butt', 'round'),
    stroke(taper(10, 3.4), k`46 -27, 14 14, -26 52`, 'butt', 'round'),
  ]
  // The tails begin inside the head, so cutting them there hides their blunt ends and fits them to
  // its curve.
  return [
    ...tails.flatMap((tail) => behind(tail, [head])),
    head,
    sparkle(-36, -44, 6),
    sparkle(42, 26, 5, 15),
  ]
}

/** Stars by their places and sizes, and the pairs that lines join. */
const constellation = (
  stars: readonly (readonly [x: number, y: number, radius: number])[],
  links: readonly (readonly [number, number])[],
  turn = 0,
): Piece => {
  const at = (i: number): Point => ({ x: stars[i][0], y: stars[i][1] })
  // Links name stars by their place in the list, so reordering the stars means renumbering the
  // links. Each star is turned 11 degrees further than the one before, which keeps them from
  // looking stamped.
  return fused(
    stars.map(([x, y, radius], i) => small(x, y, radius, turn + 11 * i)),
    links.map(([from, to]) => stroke(2.8, [at(from), at(to)], 'butt')),
  )
}

/**
 * The last link, from 6 back to 3, closes the loop of stars 3 to 6; the first three stars form the
 * open tail.
 */
export const plough = (): Piece =>
  constellation(
    [
      [-62, -22, 7],
      [-40, -28, 7.6],
      [-22, -20, 7],
      [-6, -10, 6.4],
      [-4, 14, 7],
      [28, 18, 7.6],
      [32, -6, 8],
    ],
    [
      [0, 1],
      [1, 2],
      [2, 3],
      [3, 4],
      [4, 5],
      [5, 6],
      [6, 3],
    ],
  )

export const belt = (): Piece =>
  constellation(
    [
      [-24, -44, 8.4],
      [26, -40, 6.6],
      [-11, -2, 5.6],
      [2, 0, 5.6],
      [15, 2, 5.6],
      [-22, 42, 6.6],
      [28, 40, 8.4],
    ],
    [
      [0, 2],
      [1, 4],
      [2, 3],
      [3, 4],
      [2, 5],
      [4, 6],
    ],
  )

/**
 * The two links cross without a star at the crossing. The small star belongs to no link and stays
 * a separate piece.
 */
export const cross = (): Piece[] => [
  constellation(
    [
      [0, -46, 7.4],
      [2, 46, 8.4],
      [-30, -2, 6.6],
      [28, 4, 7],
    ],
    [
      [0, 1],
      [2, 3],
    ],
    30,
  ),
  small(15, 22, 4.8),
]

/**
 * Each row is a head and the length of its tail. The factors 0.82 and -0.57 make nearly a unit
 * step, so the tails are parallel: the first runs from -50 -32 to about -25.4 -49.1.
 */
export const meteors = (): Piece[] => [
  ...[
    [-50, -32, 30],
    [-36, -14, 42],
    [-34, 6, 34],
    [-18, 20, 46],
    [-12, 40, 30],
  ].map(([x, y, length]) =>
    fused(
      disc(4.6, 10).at(x, y),
      stroke(taper(8.4, 2.8), k`${x} ${y}, ${x + 0.82 * length} ${y - 0.57 * length}`, 'butt', 'round'),
    ),
  ),
  sparkle(30, -36, 6),
  sparkle(44, 28, 5, 12),
]

export const galaxy = (): Piece[] => {
  // The distance grows by a constant factor per step, from 10 to 58 over 300 degrees; halfway it
  // is about 24. The start lies inside the core of 18, so the arm joins it.
  const arm = Array.from({ length: 13 }, (_, i) => spot(10 * 5.8 ** (i / 12), 25 * i))
  // The path is squashed before it is stroked, so the arm's width is not squashed with it. The
  // tilt comes last, which gives both arms the same flattened plane.
  const arms = [0, 180].map((degrees) =>
    stroke(taper(16, 4.6), k`${arm}`.turned(degrees).scaled(1, 0.78).turned(-18), 'butt', 'round'),
  )
  return [fused(disc(18, 12), arms), sparkle(-52, -40, 5), sparkle(54, 36, 5, 12)]
}

export const eclipse = (): Piece[] => {
  const rays = Array.from({ length: 16 }, (_, i) => {
    const valley = 22.5 * i - 90
    const tip = valley + 11.25
    // Rays are long at the sides and short at the top and bottom, and odd ones are cut to 0.72.
    // The tip at 11.25 degrees reaches about 71, the one at -11.25 about 65, and the one at -78.75
    // not quite 50.
    const reach = 24 * Math.abs(Math.cos(radians(tip))) ** 1.6 * (i % 2 ? 0.72 : 1)
    return [spot(39, valley), corner(spot(48 + reach, tip))]
  }).flat()
  // The hole of 33.4 stays inside the valleys at 39, so the corona is an unbroken ring, and leaves
  // 4.4 around the disc.
  return [k`${rays}`.holed(dot(0, 0, 33.4)), dot(0, 0, 29).detail()]
}

/** Half the width of a sole by the place on it, from the toe to the heel. */
const SOLE = k`0 -56, 14 -54, 21 -44, 22 -26, 19 -6, 15 8, 16 24, 18 40, 14 52, 0 56`

const soleWidth = (y: number): number => {
  // This relies on nodes sorted by y, and on a y below the first node at -56 and no lower than the
  // last at 56. Beyond that there is no pair to measure between.
  const next = SOLE.nodes.findIndex((node) => node.y >= y)
  const [a, b] = [SOLE.nodes[next - 1], SOLE.nodes[next]]
  return pointBetween(a, b, (y - a.y) / (b.y - a.y)).x
}

export const bootPrint = (): Piece => {
  const treads = Array.from({ length: 9 }, (_, i) => {
    const y = 10.8 * i - 45
    // The narrower of the tread's two edges decides, less a margin of 4.6, so its corners stay
    // inside the sole. At y -45 the sole is 20.3 wide and at -41 about 21.2, which gives a reach
    // of 15.7.
    const reach = Math.min(soleWidth(y), soleWidth(y + 4)) - 4.6
    return box(-reach, y, reach, y + 4)
  })
  return half`${SOLE}`.holed(treads).turned(20)
}

export const angularPlanet = (): Piece[] => {
  const tilt = -16
  const [planet, ring] = ringed(ngon(8, 40, 22.5), {
    outer: oval(70, 17, 14, 0).cornered(),
    inner: oval(55, 9, 14, 0).cornered(),
    tilt,
  })
  const cloud = strip(0.4, k`-60 -17, 60 -17`).turned(tilt)
  // Only the planet is cut by the cloud line. Straightening comes last, so that pieces made by the
  // cuts get straight edges too.
  return [...planet.flatMap((piece) => behind(piece, [cloud], { gap: 1.4 })), ...ring].map((piece) =>
    piece.straight(),
  )
}

export const angularCrescent = (): Piece[] => {
  const outer = Array.from({ length: 7 }, (_, i) => [`O${i}`, spot(44, 60 + 40 * i)])
  // The inner corners start at 1 because O0 and O6 are the horns, shared by both edges.
  const inner = Array.from({ length: 5 }, (_, i) => [`I${i + 1}`, spot(38.57, 110 + 35 * i, 16)])
  // The outline follows the outer edge and returns along the inner one. Its twelve corners are
  // filled by ten triangles, so a new corner needs a new triangle as well.
  return [
    lowPoly(
      Object.fromEntries([...outer, ...inner]),
      'O0 O1 O2 O3 O4 O5 O6 I5 I4 I3 I2 I1',
      'O0 O1 I1, O1 O2 I2, O1 I2 I1, O2 O3 I3, O2 I3 I2, O3 O4 I3, O4 I4 I3, O4 O5 I4, O5 I5 I4, O5 O6 I5',
    ),
    k`0 -12, 3 -3, 12 0, 3 3, 0 12, -3 3, -12 0, -3 -3`.at(28, -4).straight(),
  ]
}

export const angularComet = (): Piece[] => {
  const corners = Object.fromEntries(
    ['A', 'B', 'C', 'D', 'E', 'F'].map((name, i) => [name, spot(18, 60 * i - 35, 34, -34)]),
  )
  // Three triangles at the sides and one in the middle, A C E, fill the hexagon.
  const head = lowPoly(corners, 'A B C D E F', 'A B C, C D E, E F A, A C E')
  const way = angleVector(145)
  const tails = [64, 88, 96, 72].map((length, i) => {
    // The tails are spread evenly about the middle: -15.9, -5.3, 5.3 and 15.9.
    const aside = 10.6 * (i - 1.5)
    // A tail is drawn from the origin along x. It then starts 4 from the head's centre along the
    // way, shifted sideways at a right angle to it, and the outer ones turn away by 5.1 degrees,
    // so the tails fan out.
    return k`0 -3.8, ${length} -1.3, ${length} 1.3, 0 3.8`
      .straight()
      .at(34 + 4 * way.x - aside * way.y, 4 * way.y - 34 + aside * way.x, 145 + 3.4 * (i - 1.5))
  })
  return [...tails.flatMap((tail) => behind(tail, [head])).map((tail) => tail.straight()), head]
}
