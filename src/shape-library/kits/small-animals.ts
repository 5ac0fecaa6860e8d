// Small animals that several sections show.
import { both, disc, fused, k, oval, type Piece, slot, spot, strip, stroke, without } from '../drawing'

/** Of curves, seen from above. */
export const butterfly = (): Piece[] =>
  [
    ...both(
      fused(k`2 -6 c, 10 -24, 28 -46, 48 -52, 57 -42, 54 -22, 38 -6, 2 1 c`).holed(
        oval(8, 6, 14).at(38, -31, -40),
      ),
      fused(k`2 5 c, 26 8, 44 16, 46 32, 34 48, 21 42 c`),
      stroke(6, k`2 -22, 8 -42, 19 -54`),
    ),
    fused(oval(5, 30, 16)),
  ].map((piece) => piece.scaled(1 / 60))

/** A shell whose ribs spread from its hinge. */
export const scallop = (): Piece[] => {
  const [hinge, ribs] = [0.62, 7]
  const tip = (i: number, reach: number) => spot(reach, -90 + 20 * (i - (ribs - 1) / 2), 0, hinge)
  const edge = Array.from({ length: ribs }, (_, i) => [
    tip(i - 0.3, 1.44),
    tip(i + 0.3, 1.44),
    tip(i + 0.5, 1.32),
  ])
  const slots = Array.from({ length: ribs - 1 }, (_, i) =>
    strip(0.07, [tip(i + 0.5, 0.5), tip(i + 0.5, 1.6)]),
  )
  const shell = k`-0.12 0.6, ${edge.flat().slice(0, -1)}, 0.12 0.6`
  return [...without(shell, ...slots), k`-0.34 0.86, -0.2 0.5, 0.2 0.5, 0.34 0.86`]
}

/** A small bird on its feet, which are on the origin; it looks to the right. */
export const perchedBird = (): Piece[] => [
  k`-0.5 -0.16, -0.2 -0.3, -0.04 -0.46, 0.1 -0.56, 0.26 -0.5, 0.4 -0.4, 0.27 -0.36, 0.22 -0.16, 0.06 0.02,
    -0.12 0.03, -0.26 -0.08`.holed(oval(0.03, 0.03, 6).at(0.16, -0.43)),
]

/** A bowl of twigs, of curves; its rim is at 0.2. */
export const nest = (): Piece[] =>
  [
    fused(
      fused(
        k`-58 8, -50 6, -30 13, 0 15, 30 13, 50 6, 58 8, 54 26, 36 46, 12 54, -12 54, -36 46, -54 26`,
        stroke(5, k`-50 14, -66 4`),
        stroke(5, k`46 20, 66 12`),
        stroke(5, k`-38 40, -56 46`),
      ).holed(
        slot(k`-44 20, -24 26, -6 26`, 3.6),
        slot(k`6 25, 26 24, 42 18`, 3.6),
        slot(k`-30 35, -8 37, 12 35`, 3.6),
        slot(k`22 34, 38 28`, 3.6),
        slot(k`-14 46, 6 46`, 3.6),
      ),
    ),
  ].map((piece) => piece.scaled(1 / 60))

/** Seen from above, its head up. */
export const spider = (): Piece[] => [
  oval(0.34, 0.4, 14).at(0, 0.24),
  disc(0.2, 10).at(0, -0.26),
  ...both(
    strip(0.1, k`0.1 -0.2, 0.46 -0.52, 0.4 -0.95`),
    strip(0.1, k`0.1 -0.1, 0.66 -0.26, 0.88 -0.6`),
    strip(0.1, k`0.1 0, 0.66 0.14, 0.9 0.5`),
    strip(0.1, k`0.1 0.04, 0.5 0.44, 0.5 0.95`),
  ),
]
