// What flies to other worlds, lands there, or listens from the ground.
import { pointBetween } from '../../../../shared/geometry/point'
import {
  arc,
  behind,
  both,
  box,
  corner,
  disc,
  dot,
  fused,
  grid,
  half,
  k,
  type Node,
  type Piece,
  paned,
  rect,
  rhomb,
  sector,
  slot,
  stroke,
  taper,
  trapezoid,
} from '../../../drawing'

/**
 * The beam's three bands run from -14 to -3, 0 to 11 and 14 to 26, so 3 is left between them.
 */
export const saucer = (): Piece[] => [
  half`0 -64, 9 -61.4, 13.6 -54, 15 -47 c, 30 -44, 44 -40, 53 -34 c, 42 -27.6, 28 -24, 14 -23 c, 9 -18.4,
    0 -17`.holed(dot(0, -33, 2.8), both(dot(30, -34, 2.8)), slot(k`-10 -46, 0 -44.6, 10 -46`, 2.4)),
  trapezoid(11, 15, 5.5).at(0, -8.5),
  trapezoid(16.4, 21, 5.5).at(0, 5.5),
  trapezoid(22.4, 28, 6).at(0, 20),
]

/**
 * Everything is measured upright and turned by -24 at the end. The cells are centred on 35.3, the
 * middle of a panel that runs from 16 to 54.6.
 */
export const satellite = (): Piece =>
  fused(
    rect(10, 12),
    rect(17, 1.8),
    both(box(16, -11, 54.6, 11)),
    box(-1.6, -24, 1.6, -11),
    half`0 -25.4, 7 -27, 13 -30 c, 8 -23.4, 0 -21.6`,
    box(-1.4, -34, 1.4, -24),
    box(5, 11, 8, 25),
  )
    .holed(both(grid([3, 2], [11.8, 9.7], rect(4.6, 3.55)).map((cell) => cell.at(35.3, 0))))
    .turned(-24)

export const station = (): Piece => {
  // The array starts at y 1, inside the boom that reaches 2, so that the two fuse. Its flipped
  // copy meets the boom from the other side in the same way.
  const array = box(-7, 1, 7, 36).holed([0, 1, 2].map((i) => rect(3.9, 3.4).at(0, 9.35 + 10.1 * i)))
  const upper = [-64, -44, 44, 64].map((x) => array.at(x, 0))
  return fused(
    stroke(4, k`-72 0, 72 0`, 'butt'),
    rect(24, 7),
    rect(6, 26),
    stroke(7, k`0 -25, 0 -33`, 'butt'),
    box(-18, 6, -12, 18),
    upper,
    upper.map((each) => each.flipped()),
  ).holed(dot(0, -14, 2.8), dot(0, 14, 2.8))
}

export const lander = (): Piece =>
  fused(
    k`-24 -34 c, -20 -40 c, 20 -40 c, 24 -34 c, 24 -24 c, 18 -20 c, -18 -20 c, -24 -24 c`,
    k`-6 -22 c, 6 -22 c, 8 -12 c, -8 -12 c`,
    k`-20 -48 c, -14 -62 c, 4 -65 c, 16 -60 c, 20 -50 c, 15 -39 c, -15 -39 c`,
    box(-8, -70, 2, -61),
    stroke(2.8, k`13 -58, 25 -72`, 'butt'),
    k`19 -77 c, 31 -68 c, 28 -66.4, 21 -70`,
    both(stroke(taper(3.6, 3.4), k`20 -30, 38 -2`), stroke(3.4, k`31 -1.7, 46 -1.7`)),
    both(stroke(3, k`14 -21, 33 -9`)),
  )
    .holed(k`-9 -46 c, 5 -46 c, -6 -57 c`, slot(k`-17 -30, 17 -30`, 2.4))
    .straight()

export const rover = (): Piece[] => {
  const frame = fused(
    stroke(5, k`-46 -25, 46 -25`, 'butt'),
    both(stroke(4, arc(13.4, 186, 354, 6, 30, -12), 'butt')),
    [-8, 12].flatMap((x) => [box(-2.7, -44, 2.7, -25).at(x, 0, -6), box(x - 1, -33, x + 9, -25)]),
    stroke(3.2, k`32 -26, 37 -42`, 'butt'),
    box(-6, -2.5, 6, 2.5).at(37, -43, -20),
    stroke(3, k`-36 -25, -36 -62`, 'butt'),
    half`0 -8, 8 -6, 13 0 c, 0 1.6`.at(-36, -62),
  )
  // The holes are cut after the disc has been moved, so they have to be placed at x, -12 too. The
  // four openings span 50 degrees each and leave spokes of 40 between them.
  const wheel = (x: number) =>
    disc(12, 14)
      .at(x, -12)
      .holed(
        dot(x, -12, 3),
        [20, 110, 200, 290].map((from) =>
          sector(9.2, 5.4, from, from + 50, 6)
            .straight()
            .at(x, -12),
        ),
      )
  // The wheels are cut where the fenders and the rest of the frame pass in front of them.
  return [frame, ...[-30, 30].flatMap((x) => behind(wheel(x), [frame]))]
}

export const observatory = (): Piece[] => {
  const telescope = stroke(taper(7, 9.4), k`2 -54, 40 -92`, 'round', 'butt')
  // The dome ends at y -42 and the building starts at -39.4, which leaves a seam of 2.6.
  const dome = k`-36 -42 c, ${arc(36, 200, 340, 6, 0, -42)}, 36 -42 c`.holed(
    stroke(6, arc(23, 252, 300, 4, 0, -42), 'butt'),
  )
  const building = box(-36, -39.4, 36, 0).holed(k`-7 -4 c, -7 -18, 0 -26, 7 -18, 7 -4 c`)
  // The telescope cuts what lies behind it and is then returned whole, so it reads as standing in
  // front.
  return [...behind(dome, [telescope]), ...behind(building, [telescope]), telescope]
}

export const radioDish = (): Piece => {
  // The dish is drawn facing up about the origin. Its parts then get the same tilt and move, so
  // the feed stays over the middle, and the origin lands on 0 -56, where the legs meet.
  const dish = [
    half`0 -8, 20 -11.6, 32 -18, 39 -27 c, 42.6 -24 c, 34 -11, 20 -2.6, 0 1`,
    both(stroke(2.8, k`32 -13, 3 -46`, 'butt')),
    rect(4.6, 4.5).at(0, -47),
    box(-6, -3, 6, 6),
  ].flat()
  return fused(
    dish.map((piece) => piece.at(0, -56, 35)),
    both(stroke(taper(5, 5.4), k`0 -56, 24 -4`, 'butt')),
    stroke(4, k`-13 -28, 13 -28`, 'butt'),
    k`-32 -6 c, 32 -6 c, 36 0 c, -36 0 c`,
  )
}

/** A canopy with its shrouds and the riser to the capsule. */
const parachute = (x: number, y: number, radius: number, degrees: number): Piece[] => {
  // Seven nodes from left to right over the top; the first and last become corners, where the
  // canopy meets its hem.
  const crown = [...arc(radius, 180, 360, 6, 0, 0, 0.7 * radius)].map((node, i) =>
    i % 6 ? node : corner(node),
  )
  // The hem runs back from right to left, so crown and hem close into one outline. Corners on the
  // line alternate with nodes raised by 2.6, which gives the scallops.
  const hem = [0.75, 0.5, 0.25, 0, -0.25, -0.5, -0.75].map(
    (share, i): Node => (i % 2 ? corner({ x: share * radius, y: 0 }) : { x: share * radius, y: -2.6 }),
  )
  // The shroud ends and their meeting point take the same move as the canopy, so they stay
  // attached at whatever tilt.
  const [left, meeting, right] = k`${3 - radius} -2.6, 0 22, ${radius - 3} -2.6`.at(x, y, degrees)
  // The riser's far end is not in the canopy's own frame: it lies near 0 -1, inside the top of the
  // capsule. For the left canopy the shrouds meet at about x -36.7, so the riser ends at -2.9.
  return [
    k`${crown}, ${hem}`.at(x, y, degrees),
    stroke(2.6, [left, meeting], 'butt'),
    stroke(2.6, [right, meeting], 'butt'),
    stroke(2.8, [meeting, { x: 0.08 * meeting.x, y: -1 }], 'round', 'butt'),
  ]
}

export const splashdown = (): Piece =>
  fused(
    parachute(-46, -54, 21, -25),
    parachute(0, -76, 24, 0),
    parachute(46, -54, 21, 25),
    half`0 -2, 8.6 -2 c, 20 22 c, 12 26, 0 27`,
  ).holed(dot(0, 11, 4))

export const angularSaucer = (): Piece[] => [
  paned(
    half`0 -60, 14 -60, 22 -45, 44 -42, 58 -33, 44 -24, 16 -21, 0 -21`,
    rhomb(4.4).at(0, -31),
    both(rhomb(4.4).at(30, -33)),
    trapezoid(8, 10, 4).at(0, -50),
  ),
  paned(trapezoid(12, 34, 20.5).at(0, 3.5), k`0 -4, 13 16, -13 16`),
]

export const telescope = (): Piece => {
  // The ends of the tube are named because the eyepiece starts from a point 5 percent along it,
  // inside the tube, and so joins it without a gap.
  const [low, mouth] = k`-34 -33, 41 -70`.nodes
  return fused(
    stroke(taper(10, 13), [low, mouth], 'butt'),
    stroke(3.4, k`-18 -48.6, 8 -61.4`, 'butt'),
    stroke(6, [pointBetween(low, mouth, 0.05), { x: -45, y: -27.6 }], 'butt'),
    box(-6, -48, 6, -32),
    stroke(4, k`-2 -34, -25 0`, 'butt'),
    stroke(4, k`0 -34, 1 0`, 'butt'),
    stroke(4, k`2 -34, 25 0`, 'butt'),
  )
    .holed(stroke(2.8, k`-12 -43.8, 28 -63.6`, 'butt'))
    .straight()
}
