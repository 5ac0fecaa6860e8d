// Pizza, chips and what else one eats out of the hand.
import {
  arc,
  behind,
  corner,
  fringe,
  half,
  k,
  layered,
  type Node,
  type Piece,
  placed,
  spot,
  stroke,
} from '../../../drawing'
import { foodPen } from '../../../kits/pens'

const { slot, dot } = foodPen

/**
 * Near its tip the left side leaves the straight cut and bulges out to -15 -21, where the cut
 * itself would be at about x -9. That makes the drip of cheese.
 */
export const pizzaSlice = (): Piece[] =>
  layered([
    stroke(9, k`-50 -101, -26 -108.5, 0 -110.5, 26 -108.5, 50 -101`),
    k`-44 -98 c, -22 -102.4, 0 -103.5, 22 -102.4, 44 -98 c, 0 0 c, -10 -24 c, -15 -21, -19 -27,
      -17 -40 c`.holed(dot(-16, -80, 6.4), dot(15, -78, 6), dot(2, -54, 5.6), dot(-3, -28, 3.6)),
  ])

/** Eight slices; the one at the upper right is pulled out. */
export const wholePizza = (): Piece[] =>
  Array.from({ length: 8 }, (_, i) => {
    // Angles run clockwise from the right, so slice 0 starts at the top and has its middle at
    // -67.5, the upper right.
    const first = 45 * i - 90
    const middle = first + 22.5
    // Moving a slice along its own middle opens the cuts evenly: a shift of 4 takes it 1.5 from
    // each ray, so two neighbours stand about 3 apart. Slice 0 moves 16 instead.
    const { x, y } = spot(i === 0 ? 16 : 4, middle, 0, -54)
    // The outer arc runs forwards and the inner one backwards, so that joined they close into a
    // band of crust. Nodes 0 and 4 are the ends of an arc and become corners, while those between
    // stay round.
    const [outer, inner] = [arc(50, first, first + 45, 4), arc(43, first + 45, first, 4)].map(({ nodes }) =>
      nodes.map((node, at): Node => (at % 4 ? node : corner(node))),
    )
    // A radius of 40.2 leaves 2.8 between the cheese and the crust, whose inner edge is at 43.
    const rim = arc(40.2, first, first + 45, 4).nodes.map((node, at): Node => (at % 4 ? node : corner(node)))
    const pepperoni = spot(25, middle)
    return [
      k`0 0 c, ${rim}`.holed(dot(pepperoni.x, pepperoni.y, 4.6)).at(x, y),
      k`${outer}, ${inner}`.at(x, y),
    ]
  }).flat()

const fry = (width: number, foot: number, footY: number, top: number, topY: number): Piece =>
  stroke(width, k`${foot} ${footY}, ${top} ${topY}`, 'butt')

/**
 * The feet stand at y -40, below the mouth of the carton, which dips to -54 in the middle. The
 * carton comes first and hides them.
 */
export const friesCarton = (): Piece[] =>
  layered([
    half`0 -54, 44 -66 c, 36 -33, 30 0 c, 0 0`,
    ...[
      [-30, -40, -94],
      [-20, -25, -108],
      [-9, -11, -98],
      [2, 2, -114],
      [13, 15, -101],
      [24, 29, -110],
      [34, 42, -92],
    ].map(([foot, top, y]) => fry(7.6, foot, -40, top, y)),
  ])

export const popcornTub = (): Piece[] => {
  const stripe = k`13 -58 c, 24 -58 c, 17 -6 c, 9 -6 c`
  const dome = k`-42 -72, -40 -86, -24 -100, 0 -105, 24 -100, 40 -86, 42 -72`
  // Four equal lobes, each a notch at 4.4 followed by round points that swell to 7 and back. The
  // turn varies the two loose kernels without changing their shape.
  const kernel = (turn: number): Piece =>
    k`${[0, 1, 2, 3].flatMap((i) => {
      const at = turn + 90 * i
      return [corner(spot(4.4, at)), spot(6.3, at + 22.5), spot(7, at + 45), spot(6.3, at + 67.5)]
    })}`
  // The loose kernels lie clear of the heap, so they are added after the layering.
  return [
    ...layered([
      k`-45 -73 c, 45 -73 c, 43 -64 c, -43 -64 c`,
      k`-40 -64 c, 40 -64 c, 29 0 c, -29 0 c`.holed(stripe, stripe.mirrored()),
      k`-42 -70 c, ${fringe(dome, 7, 6.5, { style: 'soft' })}, 42 -70 c, 0 -68`,
    ]),
    kernel(20).at(-46, -112),
    kernel(-10).at(44, -118),
  ]
}

/** Ridged, with a wavy edge. */
const crisp = (across: number, down: number): Piece => {
  // The ends lean 1.6 to either side, and the share sets the length from the crisp's half height.
  // The outer ridges get 0.42 against 0.64 because the crisp is lower there.
  const ridge = (x: number, share: number) => slot(k`${x + 1.6} ${-share * down}, ${x - 1.6} ${share * down}`)
  // The edge is made round and then stretched. The ridges are cut afterwards in final measures, so
  // the stretching does not distort their width.
  return k`${Array.from({ length: 16 }, (_, i) => spot(i % 2 ? 0.97 : 1.04, 22.5 * i))}`
    .scaled(across, down)
    .holed(
      ridge(-0.52 * across, 0.42),
      ridge(-0.17 * across, 0.64),
      ridge(0.17 * across, 0.64),
      ridge(0.52 * across, 0.42),
    )
}

export const crispsBag = (): Piece[] => {
  const loose = crisp(19, 14).at(40, -16, 24)
  // Six pairs from right to left. The last point would be -36 -6.5, which the seal's outline adds
  // itself, so it is sliced off.
  const teeth = Array.from({ length: 6 }, (_, i) => [
    corner({ x: 30 - 12 * i, y: -11 }),
    corner({ x: 24 - 12 * i, y: -6.5 }),
  ])
    .flat()
    .slice(0, -1)
  const seal = k`-36 0 c, 36 0 c, 36 -6.5 c, ${teeth}, -36 -6.5 c`
  const body = half`0 -95, 34 -94 c, 38 -74, 40 -50, 38 -28, 34 -10 c, 0 -9`.holed(
    half`0 -70, 26 -66, 30 -50, 26 -34, 0 -30`,
  )
  // The loose crisp lies in front and cuts the bag and its lower seal. The upper seal and the
  // crisp in the window are out of its reach. Both seals stand 2.5 from the body.
  return [
    loose,
    ...behind(body, [loose]),
    crisp(20, 14.5).at(-1, -50, -14),
    seal.at(0, -97.5),
    ...behind(seal.flipped().at(0, -6.5), [loose]),
  ]
}

export const friedEgg = (): Piece[] => {
  // Three neighbouring points share a reach, and the middle one takes it in full, which gives five
  // uneven lobes. Point 4, for example, lies 44 from the middle, with points 3 and 5 at 0.94 * 44
  // = 41.4.
  const white = Array.from({ length: 15 }, (_, i): Node => {
    const reach = [52, 44, 50, 40, 48][Math.floor(i / 3)]
    return spot(i % 3 === 1 ? reach : 0.94 * reach, 24 * i - 90, 0, -50)
  })
  // The hole of 21 around a yolk of 17.2 leaves a ring of 3.8 between yolk and white.
  return [
    k`${white}`.holed(dot(-6, -54, 21)),
    dot(-6, -54, 17.2).holed(slot(k`-15.4 -60, -11.6 -64.4, -5 -66.4`, 2.6)).detail(),
  ]
}

/**
 * Drawn upright and symmetrical; the marks, which differ from side to side, are cut before the
 * turn so that they tilt with the meat.
 */
export const friedDrumstick = (): Piece =>
  half`0 -62, 6 -67, 12 -64, 13 -57, 8 -52, 5 -47 c, 5 -32 c, 14 -22, 25 -6, 31 14, 28 34, 16 46, 0 49`
    .holed(
      slot(k`15 -4, 21 10, 20 24`, 3),
      slot(k`-8 -16, -2 -20`, 3),
      slot(k`-16 0, -10 -3`, 3),
      slot(k`-17 20, -12 25`, 3),
      slot(k`-1 8, 3 13`, 3),
      slot(k`2 34, 8 31`, 3),
    )
    .turned(42)

export const nachos = (): Piece[] => {
  const chip = half`0 -34 c, 11 -15, 24 5 c, 12 9, 0 10`
  const seeds = placed(dot(0, 0, 2.6), k`0 -16, -9 -2, 8 -3`)
  // The chips overlap, so their order decides which lies in front. The seeds are cut before the
  // first chip is placed and thus turn and grow with it.
  return layered(
    [
      half`0 -34, 58 -34 c, 56 -20, 44 -4, 30 0 c, 0 0`,
      chip.holed(seeds).at(-12, -48, -6, 1.1),
      chip.at(27, -46, 24, 1.05),
      chip.at(-40, -42, -40, 1.05),
      chip.at(10, -68, 12, 1.05),
      chip.at(46, -42, 52, 0.94),
    ],
    { gap: 3, dropsCutHoles: true, opening: 2 },
  )
}

export const fishAndChips = (): Piece[] =>
  layered([
    k`-46 -76 c, 46 -76 c, 43 -66 c, -43 -66 c`,
    k`-42 -63 c, 42 -63 c, 5 0 c, -5 0 c`.holed(slot(k`-24 -54, -5 -14`, 3)),
    k`-40 -70 c, -43 -86, -37 -102, -29 -112, -42 -130 c, -26 -124, -10 -130 c, -21 -112, -12 -102, -5 -86,
      -7 -70 c`.holed(slot(k`-31 -84, -24 -88, -16 -84`, 3), slot(k`-31 -94, -24 -98, -17 -94`, 3)),
    ...[
      [3, 1, -106],
      [14, 17, -116],
      [26, 30, -101],
      [36, 45, -110],
    ].map(([foot, top, y]) => fry(8, foot, -60, top, y)),
  ])

/**
 * The bites in the right and lower edges belong to the outline, since those holes are open at the
 * side; the closed ones are cut separately. The top face keeps 4 above the front.
 */
export const cheeseWedge = (): Piece[] =>
  layered([
    k`-62 -34 c, 62 -38 c, 62 -25 c, 54 -20, 54 -11, 62 -6 c, 62 8 c, -14 8 c, -20 0, -30 0, -36 8 c,
      -62 8 c`.holed(
      dot(-36, -18, 7),
      dot(8, -14, 9.4),
      dot(33, -25, 4.6),
      dot(34, -3, 4.4),
      dot(-14, -26, 3.6),
    ),
    k`-62 -38 c, 26 -78 c, 48 -68, 62 -42 c`.holed(dot(18, -56, 7, 4.4, -12), dot(-12, -49, 4, 2.6, -12)),
  ])
