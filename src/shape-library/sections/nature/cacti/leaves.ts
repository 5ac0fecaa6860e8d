// Leaves and pads of succulents. They stand on the origin and point up.
import { bent, blade, corner, fused, k, type Node, type Piece } from '../../../drawing'
import { cactusPen } from '../../../kits/pens'

const { slot } = cactusPen

type Leaf = (length: number, halfWidth: number) => Piece

const PAD = k`0.04 0.32, 0.16 0.62, 0.36 0.9, 0.58 1, 0.78 0.9, 0.92 0.62`
const ECHEVERIA = k`0.03 0.5, 0.2 0.72, 0.45 0.92, 0.66 1, 0.8 0.84, 0.9 0.44`
const HAWORTHIA = k`0.03 1, 0.3 0.84, 0.6 0.54, 0.85 0.24`
const JADE = k`0.04 0.42, 0.25 0.76, 0.55 1, 0.8 0.92, 0.94 0.55`
const SNAKE = k`0.03 0.85, 0.15 1, 0.5 0.95, 0.75 0.7, 0.9 0.38`

const AGAVE = k`0.03 0.72, 0.2 0.94, 0.42 1, 0.64 0.76, 0.82 0.36, 0.93 0.16`

/** A straight taper with so many small thorns, which lean forward. */
function thorny(thorns: number): Piece {
  const on = (share: number, out = 0): Node => ({ x: share, y: Math.min(1, 1.12 - 1.05 * share) + out })
  const step = 0.66 / thorns
  const edge = Array.from({ length: thorns }, (_, i) => 0.18 + i * step).flatMap((at) => [
    corner(on(at)),
    corner(on(at + 0.4 * step, 0.42)),
    corner(on(at + 0.46 * step)),
  ])
  return k`0.03 1, ${edge}, ${[on(0.9)]}`
}

const plain = { rib: false, tip: 'round' } as const

export const pad: Leaf = (length, half) => blade(length, half, PAD, { ...plain, foot: 0.3 * half })
export const jadeLeaf: Leaf = (length, half) => blade(length, half, JADE, { ...plain, foot: 0.4 * half })
export const echeveriaLeaf: Leaf = (length, half) =>
  blade(length, half, ECHEVERIA, { rib: false, foot: 0.45 * half })
export const agaveLeaf: Leaf = (length, half) => blade(length, half, AGAVE, { rib: false, foot: 0.6 * half })
export const aloeLeaf =
  (thorns = 4): Leaf =>
  (length, half) =>
    blade(length, half, thorny(thorns), { rib: false, foot: 0.92 * half })

/** Light bands across a leaf: at a height, by half their length and how far their right end rises. */
const bands = (rows: readonly (readonly [up: number, half: number])[], rise: number): Piece[] =>
  rows.map(([up, half]) => slot(k`${-half} ${rise - up}, ${half} ${-rise - up}`, 2.4))

export const haworthiaLeaf: Leaf = (length, half) =>
  blade(length, half, HAWORTHIA, { rib: false, foot: 0.95 * half })
export const zebraLeaf: Leaf = (length, half) =>
  haworthiaLeaf(length, half).holed(
    bands(
      [
        [0.34 * length, 0.44 * half],
        [0.48 * length, 0.36 * half],
        [0.62 * length, 0.24 * half],
      ],
      1,
    ),
  )
export const snakeBlade: Leaf = (length, half) =>
  blade(length, half, SNAKE, { rib: false, foot: 0.85 * half }).holed(
    bands(
      [
        [0.28 * length, 0.355 * half],
        [0.46 * length, 0.344 * half],
        [0.62 * length, 0.299 * half],
      ],
      -2,
    ),
  )

type Row = readonly [x: number, degrees: number, length: number, bend?: number, halfWidth?: number]

/** Leaves that grow from the ground at one height, each in its direction. */
export const leavesFrom = (leaf: Leaf, y: number, halfWidth: number, rows: readonly Row[]): Piece[] =>
  rows.map(([x, degrees, length, bend = 0, half = halfWidth]) =>
    bent(leaf(length, half), bend).at(x, y, degrees + 90),
  )

/** Fused with their soil; the slots of the leaves stay. */
export const plant = (...pieces: readonly (Piece | readonly Piece[])[]): Piece => {
  const all = pieces.flat()
  return fused(all.map((piece) => piece.whole())).holed(all.flatMap(({ holes }) => holes))
}
