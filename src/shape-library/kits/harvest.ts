// Fruit, nuts and corn of straight edges.
import {
  arc,
  beneath,
  both,
  disc,
  half,
  k,
  type Piece,
  placed,
  rect,
  strip,
  without,
  zigzag,
} from '../drawing'
import { leaf } from '../kits/plants'

/** An acorn in its cap. */
export const acorn = (): Piece[] => [
  k`-0.46 0, 0.46 0, 0.42 0.4, 0.2 0.74, 0 0.95, -0.2 0.74, -0.42 0.4`,
  k`-0.56 -0.1, -0.46 -0.42, -0.2 -0.58, -0.08 -0.6, -0.08 -0.9, 0.08 -0.9, 0.08 -0.6, 0.2 -0.58, 0.46 -0.42,
    0.56 -0.1`,
]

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

/** With its stalk and a leaf. */
export const apple = (): Piece[] => [
  k`0 -0.4, 0.26 -0.52, 0.58 -0.44, 0.76 -0.14, 0.72 0.3, 0.46 0.74, 0.2 0.86, 0 0.8, -0.2 0.86, -0.46 0.74,
    -0.72 0.3, -0.76 -0.14, -0.58 -0.44, -0.26 -0.52`,
  strip(0.1, k`0 -0.3, 0.06 -0.9`),
  leaf(0.5, 0.28).at(0.08, -0.62, 66),
]

/** Its cap has spots. */
export const toadstool = (): Piece[] => [
  k`${arc(0.9, 180, 360, 16, 0, 0, 0.86)}, 0.78 0.12, -0.78 0.12`.holed(
    disc(0.13, 10).at(-0.42, -0.3),
    disc(0.15, 10).at(0.04, -0.5),
    disc(0.12, 10).at(0.46, -0.24),
  ),
  k`-0.22 0.22, 0.22 0.22, 0.34 0.9, -0.34 0.9`,
]

/** The sawn end of a log. */
export const logEnd = (): Piece => disc(0.28, 13).holed(disc(0.1, 8))

/** From the side, its leg in front. */
export const roastTurkey = (): Piece[] => {
  const leg = k`-0.16 0, -0.06 -0.28, 0.2 -0.36, 0.42 -0.2, 0.68 -0.36, 0.8 -0.5, 0.92 -0.38, 0.84 -0.26,
    0.9 -0.14, 0.74 -0.1, 0.48 0.06, 0.3 0.22, 0 0.22`
  const body = k`-0.86 0.1, -0.72 -0.24, -0.36 -0.5, 0.1 -0.54, 0.46 -0.36, 0.6 -0.06, 0.52 0.28, 0.3 0.4,
    -0.6 0.4, -0.82 0.3`
  return [leg, ...beneath(body, leg)]
}

/** Kernels in rows between two leaves. */
export const cornCob = (): Piece[] => [
  ...without(
    k`0 -0.95, 0.2 -0.86, 0.32 -0.5, 0.34 0.1, 0.24 0.5, -0.24 0.5, -0.34 0.1, -0.32 -0.5, -0.2 -0.86`,
    ...placed(rect(0.035, 1), k`-0.12 -0.3, 0.12 -0.3`),
    ...placed(rect(0.5, 0.035), k`0 -0.6, 0 -0.32, 0 -0.04, 0 0.24`),
  ),
  ...both(k`0.06 0.95, 0.06 0.6, 0.3 0.46, 0.44 0.1, 0.42 -0.4, 0.7 0, 0.66 0.5, 0.4 0.82`),
]
