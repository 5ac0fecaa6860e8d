// What crawls: ants, caterpillars, worms, snails and things with many legs.
import {
  both,
  crease,
  dot,
  each,
  fringe,
  fused,
  half,
  k,
  layered,
  limb,
  type Piece,
  slot,
  spot,
  stroke,
  taper,
} from '../../../drawing'
import { legs } from './legs'

/** A line that winds outwards. */
export const whorl = (x: number, y: number, first: number, turns: number, from: number, to: number): Piece =>
  k`${Array.from({ length: 27 }, (_, i) => spot(from + ((to - from) * i) / 26, first + (360 * turns * i) / 26, x, y))}`

/**
 * The body outline, the feeler and the legs become one shape before the eye is cut, so the eye
 * goes through the finished outline. antWithLeaf fuses this whole result again, and its stalk
 * begins at 54 -16, between the outline points 54 -24 and 56 -13; move the front of the head and
 * the stalk must follow.
 */
export const ant = (): Piece =>
  fused(
    k`34 -32, 42 -37, 51 -33, 54 -24, 56 -13 c, 48 -14, 40 -16, 34 -21 c, 27 -17, 16 -16, 6 -18, 1 -16,
      -3 -19 c, -8 -11, -22 -8, -36 -12, -44 -22, -39 -33, -25 -39, -10 -36, -3 -27 c, 1 -33, 6 -27, 14 -32,
      25 -35`,
    limb(k`45 -32, 52 -49, 67 -45`, [3.8, 3.6, 5]),
    legs(3.8, k`27 -20, 38 -14 c, 43 -2`, k`18 -19, 21 -9 c, 15 -2`, k`9 -20, 0 -7 c, -14 -2`),
  ).holed(dot(43.4, -27, 2.6, 3))

/** A leafcutter with its load. */
export const antWithLeaf = (): Piece =>
  fused(
    ant(),
    stroke(4.4, k`54 -16, 61 -30, 56 -56`),
    k`56 -52 c, 36 -56, 4 -60, -22 -78 c, -18 -98, 2 -112, 26 -114, 50 -106, 66 -90 c, 70 -72`.holed(
      slot(k`50 -60, 30 -78, 4 -94`, 3.4),
      slot(k`38 -78, 44 -96`, 3),
      slot(k`20 -90, 24 -105`, 3),
      slot(k`26 -72, 6 -70`, 3),
    ),
  )

/** A hornworm: nine rings, a horn at its end. */
export const caterpillar = (): Piece => {
  // Distance between neighbouring slots. The first runs from x = -31 at the top to -36 below, the
  // sixth from 19 to 14, each leaning by 5. As the value is multiplied by i, a change moves the
  // sixth slot six times as far as the first.
  const ring = 10
  return fused(
    k`-46 -7, -52 -10, -54 -17, -50 -24, -44 -25 c, ${fringe(k`-44 -25, 44 -25`, 9, 3.4, { style: 'soft' })},
      44 -25 c, 50 -27, 57 -24, 59 -16, 56 -9, 50 -6 c, 44 -7, 0 -6`,
    limb(k`-43 -22, -52 -34, -60 -38`, [6, 4.6, 3.6], { tip: 'point' }),
    each([-34, -22, -10, 2], (x) => stroke(6, k`${x} -10, ${x} -3`)),
    each([24, 32, 40], (x) => stroke(4, k`${x} -9, ${x - 1.6} -2.4`)),
    stroke(5.4, k`-46 -10, -49 -3`),
  ).holed(
    dot(51, -18, 2.4),
    each([1, 2, 3, 4, 5, 6], (i) => slot(k`${-41 + ring * i} -21.6, ${-46 + ring * i} -11`, 3)),
  )
}

/**
 * Turns a place on the animal into a point: `along` runs down a cosine wave, `aside` steps off it
 * at a right angle. The slope gives the direction (slope, 1), and dividing by its length keeps the
 * step exactly `aside` units long wherever the body bends. With along 0 and aside 2 the slope is
 * 0, so the point is 7 -50.
 */
const centipedeAt = (along: number, aside: number): Piece => {
  // In radians per unit: 100 units along make 0.7 of a full wave.
  const swing = (1.4 * Math.PI) / 100
  const slope = -8 * swing * Math.sin(swing * along)
  const length = Math.hypot(slope, 1)
  return k`${8 * Math.cos(swing * along) - 3 + aside / length} ${-50 + along - (aside * slope) / length}`
}

export const centipede = (): Piece => {
  // Joins places into one path by taking the nodes out of each single-point piece. Body, legs and
  // feelers all go through it, so they bend together when the wave changes.
  const way = (...places: readonly (readonly [along: number, aside: number])[]) =>
    k`${places.flatMap(([along, aside]) => centipedeAt(along, aside).nodes)}`
  // The trunk runs from 0 to 98.4 along, and negative values lie before its start, where head and
  // front feelers go. Legs start 2 aside, well inside a trunk 11 wide, so they join it; the first
  // pair goes from 6 to 12.4 along, the tenth from 90.6 to 97. The factor `side` mirrors them
  // across the curve, not across a straight axis.
  return fused(
    stroke(11, way(...Array.from({ length: 13 }, (_, i) => [8.2 * i, 0] as const))),
    stroke(13.4, way([-5, 0], [0, 0])),
    [1, -1].flatMap((side) => [
      ...Array.from({ length: 10 }, (_, i) =>
        stroke(4, way([6 + 9.4 * i, 2 * side], [12.4 + 9.4 * i, 13 * side])),
      ),
      stroke(3.6, way([97, 2 * side], [108, 6 * side], [116, 12 * side])),
      stroke(3.4, way([-6.5, 3.6 * side], [-13, 7.5 * side], [-21, 11 * side], [-29, 15.5 * side])),
    ]),
  )
}

export const earthworm = (): Piece => {
  const way = k`-62 10, -50 -8, -34 -14, -20 0, -6 16, 12 12, 22 -6, 38 -14, 56 -2, 62 16`
  // Each row is x, y and an angle in degrees, set by hand to suit the bends of `way`. Nothing
  // derives them from it, so a change of the path means placing the rings anew.
  const rings: readonly (readonly [number, number, number])[] = [
    [-42, -14, 62],
    [-19, 1, 46],
    [-7, 15, 40],
    [5, 16, -30],
    [17, 4, -62],
    [21, -4, -62],
    [45, -12, 22],
  ]
  // The width grows from 9 at t = 0 to 11 at 0.175 and 13 at 0.35; Math.min holds it at 13 from
  // there on. The ring slot is drawn upright around the origin first, so that `at` turns it about
  // its own middle.
  return stroke((t) => 9 + 4 * Math.min(1, t / 0.35), way).holed(
    rings.map(([x, y, degrees]) => slot(k`0 -3.4, 0 3.4`, 2.6).at(x, y, degrees)),
  )
}

/**
 * The shell's winding starts at 60 degrees with radius 3 and ends 630 degrees later with radius
 * 18, around -5 -30. Its 27 points thus lie about 24 degrees apart; more turns with the same
 * number of points would make the curve coarser.
 */
export const snail = (): Piece =>
  fused(
    k`46 0 c, -48 0 c, -44 -5, -30 -8, -10 -10, 16 -12, 27 -15, 30 -28, 34 -40, 43 -42, 50 -35, 50 -24,
      46 -14`,
    k`21 -28, 16 -46, 0 -56, -20 -52, -32 -36, -30 -18, -18 -7, 4 -6, 20 -14`,
    limb(k`36 -38, 38 -50, 35 -60`, [4, 3.8, 6]),
    limb(k`44 -38, 52 -48, 58 -56`, [4, 3.8, 6]),
  ).holed(slot(whorl(-5, -30, 60, 1.75, 3, 18), 3.4))

/**
 * The dots of radius 4.6 are fused as knobs, their centres less than 1.5 units from the ends of
 * the stalks, while the dot at 59 -31 is an opening in the head.
 */
export const slug = (): Piece =>
  fused(
    k`66 0 c, 20 0, -40 0, -78 0 c, -70 -10, -52 -18, -30 -27, -8 -33, 14 -34, 32 -32, 46 -40, 58 -43, 68 -37, 70 -27, 62 -16, 62 -8`,
    stroke(taper(7, 5), k`56 -38, 54 -54, 60 -66`),
    stroke(taper(7, 5), k`65 -35, 74 -48, 84 -55`),
    dot(60.6, -67, 4.6),
    dot(85, -56, 4.6),
  ).holed(
    crease(k`30 -23, 20 -14, 0 -13, -16 -18`, 4.6),
    dot(59, -31, 2.8),
    [k`-30 -15, -40 -11`, k`-47 -10, -57 -6.6`].map((way) => crease(way, 4)),
  )

/** Overlapping plates and many short legs. */
export const woodlouse = (): Piece =>
  fused(
    k`50 -12, 46 -26, 30 -40, 6 -47, -18 -44, -38 -32, -50 -14 c, -40 -9, 0 -8`,
    legs(3.8, ...[-34, -21, -8, 5, 18, 31].map((x) => k`${x} -12, ${x + 4} -6 c, ${x + 1} -1.8`)),
    stroke(3.6, k`46 -18, 56 -22 c, 66 -14`),
    stroke(3.4, k`-46 -15, -58 -12`),
  ).holed(
    dot(42, -19, 2.4),
    each([-27, -13, 1, 15, 29], (x) =>
      slot(k`${0.72 * x - 2} -${41 - Math.abs(x - 2) * 0.28}, ${x + 2.6} -26, ${x + 1} -14`, 3),
    ),
  )

/** Pincers behind. */
export const earwig = (): Piece =>
  fused(
    half`0 -50, 7 -49, 9.4 -42, 6.6 -36 c, 10 -33, 10.6 -26, 8 -22 c, 11 -18, 11 -6, 9 -1 c, 12 10, 12 24,
      8 36, 0 38`,
    both(
      stroke(3.4, k`4 -46, 10 -60, 22 -70`),
      limb(k`4 32, 13 44, 13 58, 3.4 70`, [7, 6, 5, 3.4]),
      legs(3.6, k`6 -28, 22 -34 c, 28 -46`, k`8 -12, 26 -10 c, 32 2`, k`8 -2, 22 8 c, 26 24`),
    ),
  ).holed(
    both(dot(4.6, -43, 2)),
    slot(k`0 -17, 0 -5`, 3),
    each([7, 16, 25], (y) => slot(k`-7 ${y}, 0 ${y + 1.6}, 7 ${y}`, 3)),
  )

/** Claws in front, the sting over its back. */
export const scorpion = (): Piece => {
  // Drawn for the right side only and mirrored by `both` below. The arm ends at 28 -48, past the
  // pincer's lower edge at 28 -44, so the two overlap.
  const claw = fused(
    stroke(5, k`8 -24, 24 -32 c, 28 -48`),
    k`28 -44 c, 18 -52, 17 -66, 26 -78 c, 29 -66, 31 -62 c, 35 -68, 40 -74 c, 44 -62, 40 -50, 33 -44 c`,
  )
  // The tail stays outside `both` because it curls to one side. Its dots must overlap to form a
  // chain, which the factor 1.34 ensures: the second and third are 10.8 apart, and their radii add
  // up to 10.2 as listed but 13.7 once enlarged.
  return fused(
    half`0 -32, 9 -30, 13 -22, 13 -8, 11 6, 7 16, 0 18`,
    both(
      claw,
      legs(
        4,
        k`10 -20, 28 -18 c, 40 -26`,
        k`10 -11, 30 -6 c, 42 -10`,
        k`10 -2, 30 6 c, 42 8`,
        k`8 6, 26 18 c, 36 26`,
      ),
    ),
    each(
      [
        [0, 22, 5.6],
        [1, 32, 5.2],
        [5, 42, 5],
        [13, 50, 4.8],
        [23, 53, 4.6],
        [33, 50, 4.6],
      ],
      ([x, y, radius]) => dot(x, y, radius * 1.34),
    ),
    k`33 54 c, 42 54, 48 46, 46 38, 38 30 c, 40 38, 36 44, 30 46 c`,
  ).holed(
    both(dot(4, -25, 2)),
    each([-14, -5, 4], (y) => slot(k`-8 ${y}, 0 ${y + 1.8}, 8 ${y}`, 3)),
  )
}

const leaf = (): Piece =>
  fused(
    k`-48 4.4 c, -20 2.4, 14 2.4, 46 4.6, 64 10, 74 18 c, 54 28, 26 34, -4 32, -30 26, -47.6 13 c`,
    stroke(4, k`-46 9, -58 10, -66 15`),
  ).holed(
    slot(k`-42 9.6, -10 16, 30 18.4, 60 17.8`, 3.8),
    slot(k`-26 20, -20 25`, 3.4),
    slot(k`-4 22.6, 2.6 28`, 3.4),
    slot(k`18 23.6, 24.6 28`, 3.4),
  )

/**
 * Two pieces, not fused: the sole lies at y = 0, and the leaf's upper edge, 2.4 at its highest
 * points, moves down to 4.2, which leaves a strip open between them.
 */
export const snailOnLeaf = (): Piece[] => [snail(), leaf().at(0, 1.8)]

/** The empty husk still clings to its twig, split along the back. */
export const cicadaShell = (): Piece[] => {
  const husk = fused(
    k`6 -64, 18 -58, 21 -46, 15 -36, 15 -20, 17 -2, 14 20, 6 38, -6 50 c, -18 38, -27 18, -29 -4, -27 -26, -20 -46, -8 -60`,
    limb(k`10 -46, 30 -54, 36 -70, 48 -72`, [14, 14, 10, 6]),
    limb(k`12 -30, 28 -34, 44 -24`, [8, 7, 6]),
    limb(k`12 -14, 30 -14, 46 -2`, [8, 7, 6]),
  ).holed(
    dot(8, -52, 4),
    k`-18 -38 c, -10 -34, -8 -20, -16 -8 c, -21 -16, -22 -28`,
    [4, 16, 28].map((y, i) => crease(k`${i * 4 - 22} ${y}, -4 ${y + 5}, ${9 - i * 2} ${y - 1}`, 4.2)),
  )
  // The upper foreleg ends at 48 -72, right on the twig, so fusing would swallow it; layering with
  // a gap keeps husk and twig apart.
  return layered([husk, stroke(taper(10, 8), k`48 62, 45 10, 47 -40, 44 -96`)], { gap: 3.8 })
}
