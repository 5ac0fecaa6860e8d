// Birds, insects and what lives in the sea, all of few, bold lines.
import { behind, both, disc, dot, fused, half, k, layered, type Piece, slot, stroke } from '../../../drawing'
import { blossom, petal } from '../../../kits/blossoms'
import { winged } from '../../../kits/butterflies'
import { banner, leaf } from './flash'

/**
 * Draws animals, a peony and a wave from hand-placed points about the origin, with y growing
 * downwards. Symmetrical bodies are given by their right half alone, and marks are then cut out as
 * holes. Where one thing stands before another, the hidden one is cut to what can be seen of it
 * instead of being painted over, so the front shape has to be finished first. The functions do not
 * depend on each other and can be called in any order.
 */
export const swallow = (): Piece[] => {
  const bird = k`56 -6 c, 46 -13, 38 -18, 28 -17, 18 -17, 12 -32, -2 -50, -22 -64, -44 -70 c, -36 -60,
    -30 -52 c, -38 -51 c, -30 -42, -22 -38 c, -30 -35 c, -22 -28, -13 -23, -20 -14, -42 -16, -70 -26 c,
    -58 -14, -46 -6 c, -58 -2, -70 8 c, -46 8, -24 4, -10 8 c, -18 15 c, -8 18 c, -19 29 c, -8 31 c, -18 50 c,
    4 44, 20 30, 26 10, 38 6, 46 -1`
  // Eye and throat are cut before the bird is moved, so they are given in its own coordinates: the
  // eye at 40 -9 ends at 44 -15. The bird's lowest point comes to 44 and the ribbon starts at
  // about 56, so nothing has to be cut behind anything.
  return [
    bird.holed(dot(40, -9, 1.8), slot(k`28 -11, 31 -4, 29 2`, 2.4)).at(4, -6),
    ...banner(0, 62, 92, { sag: 4, tail: 13 }).parts,
  ]
}

/**
 * The outline is mirrored by half, but the holes are added afterwards, so the wing slots need both
 * to appear on the left as well.
 */
export const dragonfly = (): Piece =>
  half`0 -46, 5 -45, 8 -41, 6.6 -36, 5 -33.6 c, 7.4 -31, 8 -27 c, 20 -35, 38 -41, 52 -41, 56 -35, 50 -27,
    34 -20.4, 20 -17, 9 -15.6 c, 22 -14, 40 -9, 51 -1, 52 6, 44 8, 30 3, 16 -5, 7 -7 c, 5.4 2, 3.4 14, 3 28,
    4 40, 3 45, 0 46`.holed(both(slot(k`17 -26, 32 -32, 46 -34`, 3.2), slot(k`17 -10, 30 -5, 43 1.6`, 3.2)))

/**
 * The wing slots stop short of the corners in the lower edge, such as 45 6 against 46 16. Running
 * them out to the edge would split the wing into separate pieces.
 */
export const bat = (): Piece =>
  half`0 -20, 3 -21 c, 6 -34 c, 11 -22, 11 -14, 9 -7 c, 18 -15, 28 -28, 38 -37 c, 52 -32, 61 -14, 64 10 c,
    57 1, 50 3, 46 16 c, 40 6, 33 7, 28 22 c, 22 13, 15 14, 10 22 c, 6 27, 3 31, 0 38 c`.holed(
    both(
      slot(k`41 -27, 51 -14, 57 -3`, 3.2),
      slot(k`35 -24, 42 -8, 45 6`, 3.2),
      slot(k`28 -18, 29 -4, 28 10`),
      dot(4.6, -14, 1.7),
    ),
  )

/** Its wings are raised; the head looks to the right. */
export const eagle = (): Piece =>
  fused(
    half`0 -30, 8 -27, 17 -19, 27 -26, 36 -42, 48 -58, 62 -68 c, 64 -58, 63 -52 c, 74 -54 c, 73 -44, 68 -39 c,
      78 -38 c, 74 -28, 67 -24 c, 74 -21 c, 67 -12, 59 -10 c, 64 -5 c, 55 2, 46 2 c, 48 8 c, 37 11, 24 6,
      16 18, 19 24, 24 28 c, 20 32 c, 19 38 c, 14 34 c, 9 38 c, 9 30 c, 17 52 c, 8 50 c, 0 57 c`,
    k`-10 -24, -10 -38, -8 -50, 0 -57, 10 -56, 16 -51, 24 -50, 29 -45, 28 -36 c, 24 -41, 16 -42, 12 -40 c,
      11 -32, 12 -24`,
  ).holed(
    dot(7.6, -49, 2),
    both(slot(k`29 -12, 41 -26, 53 -44`, 3.2), slot(k`34 -2, 46 -12, 58 -24`, 3.2)),
    slot(k`-6 -8, 0 -3, 6 -8`, 2.4),
    slot(k`-6 6, 0 11, 6 6`, 2.4),
  )

/** It leaps over a breaking wave. */
export const koi = (): Piece[] => {
  // The fish is drawn level and then bent by adding 0.006 * x * x to y: nothing at the middle,
  // about 16 at the nose and 35 at the tail. The bend has to come before the turn by -32 degrees,
  // since it is measured along the level body.
  const fish =
    k`51 1, 48 -9, 37 -16, 25 -19, 16 -20 c, 8 -31, -6 -33, -21 -28 c, -19 -20, -23 -13 c, -31 -9, -39 -7,
    -48 -17, -60 -26, -76 -28 c, -69 -15, -58 -1 c, -67 11, -70 27 c, -56 24, -46 14, -38 7, -29 11, -20 13 c, -26 20,
    -36 26 c, -22 29, -11 24, -5 17 c, 4 19, 12 19 c, 6 29, -5 38 c, 12 40, 24 31, 30 17 c, 41 13, 48 8`
      .holed(
        dot(39, -5, 2.6),
        slot(k`28 -12, 24 0, 28 11`, 3),
        slot(k`14 -12, 10 -3, 14 6`, 3),
        slot(k`1 -12, -3 -3, 1 7`, 3),
        slot(k`-12 -10, -16 -3, -12 4`, 3),
      )
      .moved(({ x, y }) => ({ x, y: y + 0.006 * x * x }))
      .at(2, -32, -32)
  // The crest is drawn larger than it is used. Scaled by 0.86 and moved, its foot from -92 to 46
  // runs from about -53 to 66, and its bottom edge lies at about 68.
  const crest =
    k`-46 13 c, -26 11, -10 4, -3 -8, -5 -19, -12 -24, -20 -19, -25 -5 c, -33 -10, -36 -21, -30 -33,
    -16 -40, 2 -38, 20 -26, 34 -8, 42 6, 46 16 c, 46 28 c, -92 28 c, -92 16 c, -78 10, -62 14`.at(
      26,
      44,
      0,
      0.86,
    )
  // The fish counts as the front, so the water gives way where the two overlap.
  return [fish, ...behind(crest, [fish], { opening: 1 })]
}

/**
 * The marks are listed for the right wing only, at positive x, while the belt crosses the middle
 * from -5 to 5 and is given in full.
 */
export const moth = (): Piece[] =>
  winged(
    half`0 -26, 7 -25, 11 -17 c, 24 -30, 44 -38, 66 -36 c, 64 -18, 56 2, 46 14 c, 38 12, 30 10 c, 36 20,
      34 32, 26 38, 17 34, 10 20 c, 9 34, 0 44`,
    {
      feelers: 'feathers',
      marks: [
        slot(k`15 -12, 16 -3, 14 6`, 2.8),
        slot(k`24 -21, 50 -29`, 2.8),
        dot(40, -9, 6, 4.4, -20),
        dot(24, 25, 3.6),
      ],
      belts: [slot(k`-5 22, 0 24, 5 22`, 2.8)],
    },
  )

/**
 * The feelers start at 3 -30, inside the head, so that they fuse with it. The stripes end near 9,
 * well within an abdomen about 15 wide to each side; longer ones would cut it apart.
 */
export const bee = (): Piece =>
  fused(
    half`0 -34, 7 -32, 9.6 -26, 7 -20 c, 11 -17, 12 -12 c, 26 -27, 44 -34, 54 -28, 55 -18, 46 -9, 28 -5,
      13 -4 c, 26 2, 37 8, 37 16, 29 19, 18 13, 12 5 c, 15 13, 15 24, 10 36, 4 43, 0 50 c`,
    both(stroke(3.2, k`3 -30, 6 -42, 14 -47, 20 -43, 17 -39`)),
  ).holed(slot(k`-9.6 13, 0 17, 9.6 13`, 3.2), slot(k`-9 25, 0 29, 9 25`, 3.2))

/** Half of a broad petal with a frilled edge, at a distance of 46 from the middle. */
const FRILLS = k`35 -15.6, 41 -19.4, 46.4 -15.4, 44.6 -8.6 c, 49.6 -5, 47 0 c`

/** Rings of frilled petals, each behind the one inside it. */
export const peony = (): Piece[] => {
  // The half petal ends on its axis at 47 0 and the flipped half begins there, so that node is
  // dropped once: six nodes and five more make eleven.
  const frilled = k`${FRILLS}, ${FRILLS.flipped().nodes.slice(1)}`
  const right = leaf(26, 26, 122, 44, 15)
  // The list goes from front to back, with the leaves last. The shift by -10 waits until the
  // layers are cut, because the rings are laid out about the origin.
  return layered([
    blossom(5, 8, petal(6, 14, 6.4, { widest: 0.66 }), -90).holed(dot(0, 0, 3)),
    blossom(5, 17, frilled.scaled(0.62, 0.76), -90),
    blossom(6, 29, frilled.scaled(1.04, 1.06), -60),
    [right, right.mirrored()],
  ]).map((piece) => piece.at(0, -10))
}

/**
 * The slots begin at y 33 while the base lies at 42, which leaves a solid strip that holds the
 * parts between them together.
 */
export const greatWave = (): Piece =>
  k`-64 42 c, -54 18, -38 -10, -16 -34, 10 -48, 34 -47, 52 -36, 62 -14 c, 54 -22, 47 -23 c, 51 -14, 50 -3 c,
    43 -12, 36 -15 c, 38 -8, 35 1 c, 29 -8, 20 -13, 9 -9, 3 3, 8 17, 22 26, 42 26, 64 18 c, 64 42 c`.holed(
    slot(k`-46 33, -33 9, -16 -13, 6 -29, 28 -33`, 3.3),
    slot(k`-26 33, -20 14, -9 -2`, 3.6),
    slot(k`-5 33, -7 20`, 2.8),
  )

/**
 * The open mouth belongs to the outline and is not a hole: the points zigzag back along the lower
 * teeth to its corner at 28 2, then forward along the upper teeth to the snout. The two rows must
 * not cross.
 */
export const shark = (): Piece =>
  k`66 -10 c, 54 -20, 36 -26, 16 -27 c, 10 -38, -4 -50 c, -5 -36, -9 -24 c, -28 -17, -46 -9, -56 -20,
    -70 -36 c, -66 -18, -60 -3 c, -66 6, -68 18 c, -54 12, -44 3, -26 11, -6 17 c, -8 30, -20 44 c, 2 40,
    16 21 c, 28 24, 42 27, 53 25 c, 52 17 c, 47 19 c, 45 10 c, 40 14 c, 38 6 c, 33 9 c, 28 2 c, 35 0 c,
    39 5 c, 43 -2 c, 48 3 c, 52 -4 c, 57 1 c, 60 -5 c`.holed(
    dot(46, -13, 2.2),
    slot(k`20 -14, 16 -4, 19 6`, 3),
  )

export const owl = (): Piece[] => {
  // The leg starts inside the body, above its lower edge at 39, so that it fuses with it; the toes
  // reach 50, as low as the branch.
  const foot = k`5 36, 5 46, 7.6 50, 10.4 46, 13.2 50, 16.4 46, 16 34`
  const body = fused(
    half`0 -37, 8 -38, 21 -52 c, 23 -38, 25 -26, 23 -13, 29 0, 30 16, 25 30, 14 39, 0 39`,
    both(foot),
  ).holed(both(dot(11, -22, 7), slot(k`18 -3, 21 8, 20 19, 15 28`, 3)), k`0 -15 c, 4 -10 c, 0 -3 c, -4 -10 c`)
  const branch = stroke(8, k`-58 50, -20 45, 20 47, 58 42`, 'butt', 'round')
  // Each pupil is a piece of its own, a disc of 2.8 in the middle of an eye hole of 7, as nothing
  // connects it to the body. The branch is cut behind the body, so the toes stay in front of it.
  return [body, ...both(disc(2.8, 14).at(11, -22).detail()), ...behind(branch, [body], { least: 100 })]
}
