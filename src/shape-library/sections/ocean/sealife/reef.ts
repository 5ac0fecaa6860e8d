// What sits on the reef and on the beach.
import {
  both,
  corner,
  crease,
  fringe,
  fused,
  half,
  k,
  limb,
  type Node,
  type Piece,
  smoothed,
  spot,
  stroke,
  taper,
} from '../../../drawing'
import { animalPen } from '../../../kits/pens'

const { slot, dot } = animalPen

/** The tips of its arms curl. */
export function starfish(): Piece {
  // Twists a point by 8 degrees times the square of its share of the arm's length: 2 degrees at
  // distance 29, the full 8 at the tip of 58. The middle hardly turns, which bends the arms
  // instead of rotating the whole star.
  const at = (degrees: number, distance: number) => spot(distance, degrees + 8 * (distance / 58) ** 2, 0, -58)
  const arms = [-90, -18, 54, 126, 198]
  // Only the valley before the arm is listed, 36 degrees back at distance 20. The next arm, 72
  // degrees on, brings the valley that closes this one.
  const edge = (arm: number): Node[] => [
    at(arm - 36, 20),
    at(arm - 14, 28),
    at(arm - 7, 40.6),
    at(arm - 3.2, 53.94),
    at(arm, 58),
    at(arm + 3.2, 53.94),
    at(arm + 7, 40.6),
    at(arm + 14, 28),
  ]
  // These go through at() as well, so that the rows bend with the arms. Their radii shrink
  // outwards: 2.5, 2.3 and 2.1.
  const knobs = [13, 24, 35].flatMap((distance, i) =>
    arms.map((arm) => ({ ...at(arm, distance), radius: 2.5 - 0.2 * i })),
  )
  return k`${arms.flatMap(edge)}`.holed(
    dot(0, -58, 3),
    knobs.map(({ x, y, radius }) => dot(x, y, radius)),
  )
}

const RIB = 150 / 7
/**
 * Seven ribs share 150 degrees. Groove 0 lies half a rib from the upright, at about -79.3 degrees,
 * and groove 3 at -15, which is the outer edge of the shell.
 */
const groove = (i: number): number => -90 + (i + 0.5) * RIB
const onShell = (degrees: number, distance: number) => spot(distance, degrees, 0, -18)

/**
 * Builds the right side and lets half mirror it: the middle rib lies across the axis and three
 * more follow. Between sharp corners at 60 each rib swells to 64.5, measured from 0 -18.
 */
export function scallopShell(): Piece {
  const ribs = [0, 1, 2].flatMap((i): Node[] => [
    corner(onShell(groove(i), 60)),
    onShell(groove(i) + 0.2 * RIB, 63.24),
    onShell(groove(i) + 0.5 * RIB, 64.5),
    onShell(groove(i) + 0.8 * RIB, 63.24),
  ])
  // The middle rib starts at its crest, -18 - 64.5 = -82.5, so its one further node lies 0.3 of a
  // rib from the axis, which is 0.8 from its left groove. Slots are cut for grooves 0 to 2 only,
  // as groove 3 is the edge.
  return half`0 -82.5, ${[onShell(-90 + 0.3 * RIB, 63.24), ...ribs, corner(onShell(groove(3), 60))]}, 27 -24, 16 -14.5 c,
    26 -15 c, 24 -3 c, 10 0, 0 0.5`.holed(
    [0, 1, 2].flatMap((i) => both(slot([onShell(groove(i), 22), onShell(groove(i), 54)], 2.6))),
  )
}

/** A stepped spire, and a lip that flares like a wing. */
export const conch = (): Piece =>
  k`-3 -134 c, 1 -134 c, 5 -122 c, 10 -121 c, 13 -110 c, 20 -109 c, 23 -98 c, 32 -98 c, 34 -88 c, 46 -92, 62 -90 c, 64 -72,
    58 -50, 44 -30, 28 -12, 14 4 c, 6 5 c, 2 -10, -8 -26, -20 -42, -30 -60, -34 -74 c, -43 -84 c, -40 -88 c, -27 -90 c,
    -32 -99 c, -29 -102 c, -18 -103 c, -19 -111 c, -9 -113 c, -10 -121 c, -6 -122 c`
    .holed(
      k`38 -80, 50 -83 c, 52 -70, 46 -52, 34 -35, 20 -17, 12 -8 c, 12 -24, 20 -44, 30 -62`,
      slot(k`-13 -107, 0 -103, 9 -105`, 2.6),
      slot(k`-24 -94, -4 -88, 18 -92`, 2.6),
      slot(k`-26 -76, -4 -70, 22 -75`, 2.6),
    )
    .turned(34)

const coralBranch = (way: Iterable<Node>, from = 11, to = 9): Piece => stroke(taper(from, to), way)

/**
 * Each branch starts inside the foot or an earlier branch, such as -3 -42 within the trunk that
 * ends at -3 -46. Keep that overlap when moving one, or it comes loose from the rest.
 */
export const coral = (): Piece =>
  fused(
    k`-22 0 c, -12 -7, -8 -20, 8 -20, 12 -7, 22 0 c`,
    coralBranch(k`0 -10, 0 -30, -3 -46`, 15, 13),
    coralBranch(k`-3 -42, -18 -56, -24 -74, -20 -92`),
    coralBranch(k`-20 -60, -38 -66, -48 -80, -48 -94`, 10),
    coralBranch(k`-23 -78, -33 -94, -34 -110`, 10),
    coralBranch(k`-2 -42, 5 -62, 2 -84, 5 -106`, 12),
    coralBranch(k`0 -28, 20 -38, 34 -50, 38 -68`, 12, 10),
    coralBranch(k`36 -58, 28 -78, 27 -96`, 10),
    coralBranch(k`35 -52, 50 -62, 55 -80`, 10),
  ).holed([
    dot(0, -18, 2),
    dot(-2, -42, 2.2),
    dot(-20, -60, 2),
    dot(4, -64, 2),
    dot(33, -50, 2),
    dot(17, -37, 2),
  ])

/**
 * The width is 5 at both ends, where the sine is 0, and reaches the given width where t ** 0.8 is
 * a half, at t of about 0.42. The power moves the broadest part below the middle.
 */
const frond = (way: Iterable<Node>, width: number): Piece =>
  stroke((t) => 5 + (width - 5) * Math.sin(Math.PI * t ** 0.8), way, 'round', 'round')

export const seaweed = (): Piece =>
  fused(
    k`-18 0 c, -10 -6, 0 -9, 10 -6, 18 0 c`,
    frond(k`0 -3, 7 -22, -4 -44, 7 -68, -3 -92, 6 -120`, 15),
    frond(k`-4 -3, -17 -18, -19 -38, -35 -54, -33 -76, -44 -92`, 14),
    frond(k`4 -3, 20 -14, 25 -34, 40 -46, 38 -66, 50 -80`, 14),
  ).holed(
    dot(-2, -48, 3, 1.8, 90),
    dot(5, -68, 3, 1.8, 90),
    dot(-1, -90, 3, 1.8, 90),
    dot(-26, -45, 3, 1.8, 50),
    dot(-34, -64, 3, 1.8, 90),
    dot(32, -40, 3, 1.8, -45),
    dot(39, -57, 3, 1.8, 90),
  )

export function urchin(): Piece {
  const at = (degrees: number, distance: number) => spot(distance, degrees, 0, -60)
  const spines = Array.from({ length: 16 }, (_, i) => {
    const degrees = -90 + 22.5 * i
    // Long and short spines alternate; an even number of them is needed for this to work out all
    // the way round.
    const reach = i % 2 ? 45 : 56
    // The tip stands 3 degrees further on than the root, so the spines lean the same way round.
    // The last node is the dip halfway to the next spine.
    return [...limb([at(degrees, 24.5), at(degrees + 3, reach)], taper(5.2, 3)), at(degrees + 11.25, 25.6)]
  })
  return k`${spines.flat()}`.holed(
    dot(0, -60, 2.4),
    [-90, -18, 54, 126, 198].flatMap((degrees) => {
      const [near, far] = [at(degrees, 9.5), at(degrees, 17.5)]
      return [dot(near.x, near.y, 1.6), dot(far.x, far.y, 1.8)]
    }),
  )
}

/** A stout column under a crown of tentacles. */
export const anemone = (): Piece => {
  // Drawn upright from 8 below its origin, then leant over and placed at height -42. Those 8 units
  // sink the root into the column, whose top is at -48, so that the two can fuse.
  const tentacle = (x: number, lean: number, long: number) =>
    stroke(taper(10, 9), k`0 8, 2 ${-0.3 * long}, -3 ${-0.65 * long}, 3 ${-long}`).at(x, -42, lean)
  // Holes are cut after smoothing, so the creases keep their own shape. The middle tentacle stays
  // outside both because it stands on the axis; the other three are mirrored, which makes seven.
  return smoothed(
    fused(
      half`0 -48, 36 -48, 42 -40, 36 -24, 38 -10, 48 0 c, 0 0`,
      tentacle(0, 0, 46),
      both(tentacle(15, 14, 45), tentacle(28, 34, 44), tentacle(36, 62, 40)),
    ),
    2.4,
  ).holed(crease(k`0 -8, 0 -28`, 5), both(crease(k`17 -8, 17 -28`, 5)))
}

/** A slug with a ruffled hem, two horns and a flower of gills on its back. */
export const nudibranch = (): Piece =>
  fused(
    k`-74 -5, -58 -17, -38 -30, -12 -38, 14 -38, 34 -42, 46 -53, 58 -54, 67 -46, 67 -35, 61 -24, 62 -12, 68 -4, 64 1 c,
      ${fringe(k`64 1, -58 1`, 6, 5, { style: 'soft' })}, -58 1 c, -70 1`,
    [-148, -119, -90, -61, -32].map((degrees) =>
      half`0 -34, 6 -27, 7 -17, 3 -2, 0 0`.at(-26, -30, degrees + 90),
    ),
    limb(k`49 -48, 46 -62, 38 -73`, [6, 5.4, 8]),
    limb(k`59 -48, 62 -63, 58 -76`, [6, 5.4, 8]),
  ).holed(
    dot(57, -41, 3),
    slot(k`52 -17, 40 -11, 28 -17, 14 -11, 0 -17, -14 -11, -28 -16, -42 -11`, 4),
    dot(24, -28, 3.6, 2.6),
    dot(6, -28, 3.6, 2.6),
  )
