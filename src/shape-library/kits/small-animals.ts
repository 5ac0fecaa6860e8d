// Small animals that several sections show.
import { both, disc, k, oval, type Piece, spot, strip, without } from '../drawing'

export const butterfly = (): Piece[] => [
  ...both(
    k`0.07 -0.06, 0.24 -0.5, 0.56 -0.8, 0.84 -0.8, 0.94 -0.56, 0.8 -0.2, 0.44 -0.03, 0.05 -0.02`.holed(
      oval(0.12, 0.1, 10).at(0.62, -0.5, -40),
    ),
    k`0.05 0.06, 0.42 0.09, 0.7 0.28, 0.72 0.56, 0.5 0.78, 0.26 0.66, 0.1 0.34`,
    strip(0.075, k`0.02 -0.36, 0.12 -0.66, 0.26 -0.86`),
  ),
  oval(0.07, 0.46, 12),
]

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

/** A nest of three rows of twigs. */
export const nest = (): Piece[] => {
  const rim = strip(0.15, k`-0.95 0.2, -0.5 0.26, 0.5 0.26, 0.95 0.2`)
  const row = strip(0.15, k`-0.8 0.42, -0.4 0.48, 0.4 0.48, 0.8 0.42`)
  return [
    rim,
    row,
    strip(0.15, k`-0.56 0.64, -0.3 0.7, 0.3 0.7, 0.56 0.64`),
    strip(0.06, k`0.8 0.2, 0.95 0`),
    strip(0.06, k`-0.7 0.42, -0.95 0.5`),
  ]
}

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
