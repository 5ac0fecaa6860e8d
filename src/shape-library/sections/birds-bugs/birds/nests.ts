// Pairs, nests and feathers.
import { both, dot, fused, k, layered, type Piece, slot, stroke, taper } from '../../../drawing'
import { onTwig } from '../../../kits/birds'
import { plume } from './well-known'

/** Two small birds face each other. */
export const twoOnBranch = (): Piece =>
  fused(
    both(
      k`-8 -41 c, -13 -36 c, -13 -26, -18 -13, -28 -8, -38 -9 c, -66 2 c, -70 -6 c, -48 -22, -42 -36, -34 -48,
        -22 -53, -14 -49, -11 -45 c`,
    ),
    onTwig([-30, 30], -10, k`-74 6, -20 3.6, 20 3.6, 74 5`),
  ).holed(both(dot(21, -43, 2.4), slot(k`32 -32, 36 -20, 48 -14`, 2.8)))

/** Three hungry beaks over its rim. */
export const nestWithBabies = (): Piece[] => {
  // Only the head, with its beak and eye, turns by lean; the neck stays upright to go down into
  // the nest. The eye is turned by the same amount about the same origin, or it would slide across
  // the head.
  const chick = (lean: number) =>
    fused(
      k`-13 36 c, -14 0 c, 14 0 c, 13 36 c`,
      fused(dot(0, 0, 17, 16.4), k`8 -14 c, 32 -13 c, 14 -1 c, 29 9 c, 8 14 c`).turned(lean),
    ).holed(dot(2, -5, 3.6).turned(lean))
  // The side twigs start within the outline and are mirrored, but the slots are uneven and cut one
  // by one.
  const nest = fused(
    k`-68 -32 c, -34 -25, 0 -23, 34 -25, 68 -32 c, 64 -12, 46 5, 18 11, -18 11, -46 5, -64 -12`,
    both(stroke(5.4, k`52 -20, 76 -28`), stroke(5.4, k`52 -6, 71 -7`)),
  ).holed(
    slot(k`-42 -14, -12 -9`, 3.8),
    slot(k`2 -11, 34 -14`, 3.8),
    slot(k`-28 0, 2 1`, 3.8),
    slot(k`14 1, 32 -4`, 3.8),
  )
  // The nest is in front and hides the ends of the necks. The middle chick, placed at y -58 with a
  // neck of 36, ends at -22, barely below the rim at -23, so it cannot go much higher. The first
  // is mirrored before it is placed and looks the other way.
  return layered(
    [nest, [chick(-36).mirrored().at(-36, -46), chick(-36).at(4, -58), chick(-20).at(42, -44)]],
    {
      gap: 3.8,
      dropsCutHoles: true,
    },
  )
}

export const nestWithEggs = (): Piece => {
  // Narrow end up, from y -20 to 16 about its own origin.
  const egg = k`0 -20, 9 -13, 13 2, 10 12, 0 16, -10 12, -13 2, -9 -13`
  // Fusing melts the three eggs into one shape, so the slots near x 12 and -12 draw the edges
  // between them again.
  return fused(
    egg.at(0, -34),
    both(egg.at(22, -30, 12)),
    k`-50 -26 c, -28 -22, 0 -21, 28 -22, 50 -26 c, 46 -10, 32 2, 0 5, -32 2, -46 -10`,
    both(stroke(3.8, k`42 -20, 58 -28`), stroke(3.8, k`38 -6, 54 -4`)),
    stroke(taper(9, 6), k`-74 10, -30 5, 20 6, 66 -6`),
    k`62 -4 c, 66 -20, 80 -28, 94 -26 c, 92 -12, 80 0, 66 0 c`,
    stroke(5, k`-50 8, -62 22`),
  ).holed(
    slot(k`-40 -16, -16 -12, 16 -12, 40 -16`, 3.2),
    both(slot(k`11.6 -39, 12.6 -33, 12 -27`, 3), slot(k`12 -4, 24 -7`, 3)),
    dot(-2, -40, 1.9),
    dot(4, -34, 1.9),
    dot(-4, -30, 1.9),
    both(dot(24, -38, 1.9), dot(27, -30, 1.9)),
  )
}

/** Cut to write with. */
export const quill = (): Piece =>
  fused(
    k`-3 -68 c, 12 -60, 20 -44, 18 -26 c, 10 -20 c, 17 -16 c, 14 2, 8 14, 3 22 c, -6 18 c, -5 12 c, -13 8 c,
      -11 2 c, -18 -8 c, -18 -24 c, -11 -27 c, -17 -34 c, -14 -52`,
    k`-2.6 16 c, 3 16 c, 3.4 50 c, -0.5 66 c, -3 50 c`,
  )
    .holed(slot(k`0 16, -0.5 0, -1.5 -22, -2.5 -48`, 3))
    .turned(32)

/**
 * The second is mirrored before it is turned, so opposite angles and places make a matching pair.
 */
export const twoFeathers = (): Piece[] => [
  plume().at(-26, 0, -24, 0.94),
  plume().mirrored().at(26, 0, 24, 0.94),
]
