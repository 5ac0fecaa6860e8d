// Fruit, nuts and corn of straight edges.
import {
  arc,
  both,
  disc,
  fused,
  half,
  k,
  layered,
  type Piece,
  placed,
  rect,
  slot,
  strip,
  stroke,
  taper,
  without,
  zigzag,
} from '../drawing'

/** An acorn in its cap, of curves. */
export const acorn = (): Piece[] =>
  [
    fused(k`-27 0 c, 27 0 c, 27 22, 16 42, 4 50, 0 57 c, -4 50, -16 42, -27 22`),
    fused(k`-34 -6 c, -32 -22, -18 -34, -4 -36 c, -5 -54 c, 5 -54 c, 4 -36 c, 18 -34, 32 -22, 34 -6 c`),
  ].map((piece) => piece.scaled(1 / 60))

/** Scales in rows, parted by zigzag seams; its narrow end is down. */
export const pineCone = (): Piece[] => {
  const cone = k`0 -0.95, 0.34 -0.86, 0.56 -0.5, 0.54 -0.06, 0.36 0.5, 0 0.95, -0.36 0.5, -0.54 -0.06,
    -0.56 -0.5, -0.34 -0.86`
  const seam = (y: number, i: number) => strip(0.075, zigzag(0.8, i % 2 ? 0.1 : -0.1, 6).at(0, y))
  return without(cone, ...[-0.56, -0.24, 0.08, 0.4].map(seam))
}

/** An ear of corn on its stalk: it stands on the origin. */
export const wheatEar = (length: number, pairs = 4): Piece => {
  const grains = Array.from({ length: pairs }, (_, i) => {
    const y = 0.26 * (i + 1) - length
    return k`0.04 ${y - 0.06}, 0.19 ${y - 0.14}, 0.17 ${y + 0.06}`
  })
  return half`0 ${-length}, 0.09 ${0.12 - length}, ${grains.flatMap((grain) => [...grain])},
    0.04 ${0.26 * pairs + 0.14 - length}, 0.04 0, 0 0`
}

/** With its stalk and a leaf, of curves. */
export const apple = (): Piece[] =>
  [
    fused(
      k`0 -25 c, 14 -34, 34 -28, 45 -10, 43 18, 28 43, 12 51, 0 47, -12 51, -28 43, -43 18, -45 -10, -34 -28,
        -14 -34`,
    ),
    fused(stroke(6, k`0 -20, 0 -38, 6 -54`), k`0 -36 c, 14 -54, 28 -56, 42 -48 c, 34 -34, 18 -30`),
  ].map((piece) => piece.scaled(1 / 60))

/** Its cap has spots. */
export const toadstool = (): Piece[] => [
  k`${arc(0.9, 180, 360, 16, 0, 0, 0.86)}, 0.78 0.12, -0.78 0.12`.holed(
    disc(0.13, 10).at(-0.42, -0.3),
    disc(0.15, 10).at(0.04, -0.5),
    disc(0.12, 10).at(0.46, -0.24),
  ),
  k`-0.22 0.22, 0.22 0.22, 0.34 0.9, -0.34 0.9`,
]

/** From the side, its leg in front, of curves. */
export const roastTurkey = (): Piece[] =>
  layered(
    [
      fused(
        k`-10 6, -5 -12, 11 -21, 27 -18, 41 -25 c, 47 -15 c, 37 -5, 27 12, 9 20, -5 16`,
        stroke(7, k`40 -18, 55 -28`),
        disc(5.6, 16).at(56, -33),
        disc(5.6, 16).at(61, -26),
      ),
      k`-54 24 c, -56 4, -46 -18, -24 -32, 4 -34, 26 -28, 38 -10, 40 8, 34 24 c`.holed(
        slot(k`-40 6, -36 -10, -24 -17, -16 -12`, 4),
      ),
    ],
    { gap: 3.6 },
  ).map((piece) => piece.scaled(1 / 60))

/** Kernels in rows between two leaves. */
export const cornCob = (): Piece[] => [
  ...without(
    k`0 -0.95, 0.2 -0.86, 0.32 -0.5, 0.34 0.1, 0.24 0.5, -0.24 0.5, -0.34 0.1, -0.32 -0.5, -0.2 -0.86`,
    ...placed(rect(0.035, 1), k`-0.12 -0.3, 0.12 -0.3`),
    ...placed(rect(0.5, 0.035), k`0 -0.6, 0 -0.32, 0 -0.04, 0 0.24`),
  ),
  ...both(k`0.06 0.95, 0.06 0.6, 0.3 0.46, 0.44 0.1, 0.42 -0.4, 0.7 0, 0.66 0.5, 0.4 0.82`),
]

/** A slim carrot of curves that points down, its shoulders at the origin. */
export const carrotRoot = (length: number): Piece =>
  k`0 0, 9 1, 12.4 9, 9 ${0.46 * length}, 2 ${length} c, -2 ${length} c, -9 ${0.46 * length}, -12.4 9, -9 1`.holed(
    slot(k`-6 17, 1 18`, 3),
    slot(k`1 32, 6 31`, 3),
    slot(k`-4 46, 0 47`, 3),
  )

/** Its feathery green, in one piece: by the lean and the length of each frond. */
export const carrotTop = (...fronds: readonly (readonly [degrees: number, length: number])[]): Piece =>
  fused(
    fronds.map(([degrees, length]) => {
      const twigs = [0.42, 0.66, 0.9].map((share) =>
        stroke(taper(7, 5), k`0 ${7 - share * length}, 8 ${-2 - share * length}`),
      )
      return fused(stroke(4.4, k`0 2, 0 ${-length}`), both(...twigs)).at(0, 0, degrees)
    }),
  )
