// Ducks, swans and divers. They float on the line y = 0.
import { crease, dot, fused, k, layered, type Piece, strip, stroke, taper } from '../../../drawing'
import { angularEye } from '../../../kits/animals/angular'
import { wool } from '../../../kits/animals/wool'
import { plumes, ripples } from '../../../kits/birds'

/** A ring round its neck, and a curl on its tail. */
export const mallard = (): Piece[] => [
  k`36 -53, 46 -50, 58 -48, 59 -43, 48 -41, 37 -41, 32 -36, 32 -28, 39 -20, 39 -9, 29 -1, 4 1, -20 1, -38 -2, -52 -10,
    -62 -21, -70 -30 c, -60 -32, -56 -32, -59 -41 c, -51 -39, -46 -32, -34 -31, -14 -33, 6 -32, 13 -38, 13 -48,
    17 -59, 26 -64,
    34 -61`.holed(
    dot(28, -53, 2.5),
    crease(k`14 -36, 21 -34, 28 -36`, 3.8),
    crease(k`20 -22, 0 -12, -24 -14, -40 -22`, 4.4),
  ),
  ripples(-60, 48, 10, 4),
]

/** Black and white, with a dagger of a bill. */
export const loon = (): Piece[] => [
  k`64 -31 c, 40 -25 c, 33 -20, 36 -10, 30 -2, 10 1, -30 1, -50 -3, -66 -13 c, -44 -19, -12 -21, 8 -20, 14 -26,
    14 -36, 22 -42,
    34 -40, 40 -34 c`.holed(
    dot(29, -33, 2.4),
    crease(k`15 -24, 23 -21, 32 -23`, 3.6),
    [-36, -22, -8, 6].map((x) => dot(x, -12.4, 2.5)),
    [-29, -15, -1].map((x) => dot(x, -5.6, 2.5)),
  ),
  ripples(-62, 52, 10, 5),
]

/** It arches its wings over its back. */
export const swanWingsRaised = (): Piece[] => {
  // The rear edge is split into five feathers whose size grows by one from each feather to the
  // next, so the wing widens towards its top. The remaining points close the wing along its front
  // and base.
  const wing = k`${plumes(k`-34 -16, -47 -36, -44 -58, -28 -74`, 5, (i) => 9 + i)}, -22 -86, -12 -88, 2 -74, 10 -52,
    10 -30, 0 -14,
    -16 -9`
  // The outline starts at the bill, goes down the front of the neck, along the waterline and up
  // the back of the neck to the head. Its lowest point is y = 2, well above the ripples at y = 11.
  const body = k`68 -78 c, 56 -73, 50 -75, 45 -69, 41 -58, 43 -46, 53 -32, 53 -14, 39 -2, 8 2, -28 1, -50 -5, -72 -22 c,
    -54 -25, -30 -24, -6 -26, 16 -30, 27 -38, 28 -50, 27 -64, 32 -78, 42 -87, 53 -85, 59 -80`
  // The same wing serves twice: in front of the body as drawn, and behind it shifted, turned by 14
  // degrees and scaled to 0.9. The list runs from front to back, so swapping entries changes which
  // wing is hidden. The ripples are added outside the layering and get no gap cut into them.
  return [
    ...layered([wing, body.holed(dot(47, -79, 2.5)), wing.at(20, -10, 14, 0.9)], { gap: 3.6 }),
    ripples(-60, 60, 11, 4),
  ]
}

/**
 * Wings, body and neck are one straight-edged outline, so only the two strips suggest separate
 * feathers. It rests on a flat base at y = 0 and has no ripples.
 */
export const swanGeometric = (): Piece =>
  k`70 -82, 54 -82, 44 -86, 40 -78, 44 -64, 54 -46, 54 -24, 42 -6, 26 0, -28 0, -52 -10, -82 -38, -62 -40,
    -74 -60, -50 -58, -56 -80, -30 -70, -8 -56, 10 -38, 24 -30, 36 -34, 34 -48, 26 -64, 24 -84, 32 -98, 46 -102,
    58 -94`
    .straight()
    .holed(
      angularEye(47, -93, 2.8),
      strip(3.4, k`14 -22, -10 -42, -34 -58`),
      strip(3.4, k`6 -14, -22 -24, -52 -34`),
    )

/** Down instead of feathers, and a neck that is still short. */
export const cygnet = (): Piece[] => [
  fused(
    k`46 -18, 38 -4, 18 1, -18 1, -38 -4, -50 -16, -60 -32 c, ${wool(k`-50 -30, -30 -36, -10 -37, 12 -34`, 4, 4.4)}, 26 -34, 40 -32`,
    stroke(taper(19, 11.6), k`30 -18, 39 -34, 31 -50, 28 -66, 38 -78`),
    k`30 -83, 40 -90, 52 -87, 58 -79, 70 -72 c, 69 -67, 58 -67, 44 -68, 34 -72`,
  ).holed(dot(46, -79, 2.8), crease(k`20 -24, 4 -11, -16 -13, -32 -22`, 4.4)),
  ripples(-52, 54, 12, 4),
]
