// What tattoo flash is put together from: roses, leaves, hearts, daggers and banners. All are drawn about the origin.
import { behind, box, corner, half, k, type Piece, slot, spot, stroke } from '../../../drawing'

const PETALS = half`0 -0.8 c, 0.1 -0.88, 0.28 -0.9, 0.46 -0.83, 0.55 -0.7 c, 0.7 -0.74, 0.88 -0.66,
  1.02 -0.48, 1.1 -0.26 c, 1.06 -0.08, 0.97 0.06, 0.88 0.13 c, 0.93 0.28, 0.89 0.46, 0.76 0.6, 0.56 0.68 c,
  0.44 0.82, 0.26 0.9, 0.1 0.89, 0 0.8 c`

/** A rose head from the side: its bud winds up, and three petals fold over. */
export const rose = (x: number, y: number, size: number): Piece => {
  const width = size < 30 ? 3.4 : 3.2
  const bud = Array.from({ length: 17 }, (_, i) => {
    const { x: across, y: down } = spot(0.07 + (0.19 * i) / 16, 20 * i - 90)
    return { x: across, y: 0.75 * down - 0.47 }
  })
  const folds = [
    bud,
    k`-0.54 -0.62, -0.5 -0.36, -0.32 -0.17, -0.04 -0.08, 0.22 -0.12`,
    k`0.56 -0.56, 0.58 -0.4, 0.47 -0.26`,
    k`-0.84 -0.2, -0.64 0.1, -0.3 0.3, 0.06 0.32, 0.44 0.2, 0.76 0`,
  ].map((way) => slot(k`${way}`.scaled(size).nodes, width))
  return PETALS.scaled(size).holed(folds).at(x, y)
}

/** A leaf by the foot of its stalk; 0 degrees points up. */
export const leaf = (x: number, y: number, degrees: number, long = 24, wide = 8.5): Piece =>
  k`0 2 c, ${-0.86 * wide} ${-0.26 * long}, ${-0.8 * wide} ${-0.62 * long}, ${-0.3 * wide} ${-0.88 * long},
    0 ${-long} c, ${0.34 * wide} ${-0.86 * long}, ${0.8 * wide} ${-0.6 * long},
    ${0.84 * wide} ${-0.26 * long}`
    .holed(slot(k`0 ${-0.36 * long}, 0.5 ${-0.49 * long}, 0 ${-0.62 * long}`, 2.9))
    .at(x, y, degrees)

/** A heart with a highlight. */
export const heart =
  half`0 -17 c, 5 -25.4, 14 -29.6, 23.6 -26.8, 29.4 -17, 27.6 -3.6, 18.4 11, 7.4 23, 0 30 c`.holed(
    slot(k`-22 -12, -20.6 -18.4, -15 -22.4`),
  )

/** It points down; its blade runs from -26.6 to 56. */
export const dagger = half`0 -58, 3.6 -57.2, 5 -54, 4 -51, 2.8 -50 c, 3.7 -42, 3.4 -33.4 c, 11 -33.2,
  17 -36.8, 19.6 -35, 18 -30.6, 11 -28.4, 7.2 -28.6 c, 7.2 -26.6 c, 5.6 36 c, 0 56 c`

export const fuller = (from = -20, to = 6): Piece => slot(k`0 ${from}, 0 ${to}`, 2.4)

export interface Banner {
  /** The ribbon, and what is seen of its tails. */
  readonly parts: readonly Piece[]
  /** What hides the things behind it. */
  readonly fronts: readonly Piece[]
}

/** A ribbon that sags a little, with a notched tail at each end. */
export function banner(
  x: number,
  y: number,
  length: number,
  { height = 12, sag = 5, tail = 15 } = {},
): Banner {
  const [end, low] = [length / 2, 0.75 * sag]
  const ribbon = stroke(height, k`${-end} 0, ${-end / 2} ${low}, ${end / 2} ${low}, ${end} 0`, 'butt')
  const flag = box(end - 9, 0.12 * height, end + tail, 1.12 * height).nodes
  const notch = corner({ x: end + tail - 5.5, y: 0.62 * height })
  const right = k`${flag.slice(0, 2)}, ${[notch]}, ${flag.slice(2)}`
  const [front, ...tails] = [ribbon, right.mirrored(), right].map((piece) => piece.at(x, y))
  return { parts: [front, ...tails.flatMap((piece) => behind(piece, [front]))], fronts: [front, ...tails] }
}
