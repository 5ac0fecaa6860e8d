// Pumpkins of straight edges, with and without a face, and one of curves.
import { both, half, k, oval, type Piece, rect, strip, triangle, within, zigzag } from '../drawing'

type Mouth = 'grin' | 'fangs' | 'oh' | 'jagged'

const MOUTHS: Readonly<Record<Mouth, () => Piece>> = {
  grin: () =>
    k`-0.52 0.2, -0.3 0.32, -0.3 0.44, -0.12 0.44, -0.12 0.36, 0.12 0.36, 0.12 0.44, 0.3 0.44, 0.3 0.32,
      0.52 0.2, 0.4 0.5, 0.16 0.66, -0.16 0.66, -0.4 0.5`,
  fangs: () =>
    k`-0.5 0.26, -0.34 0.26, -0.24 0.48, -0.14 0.28, 0.14 0.28, 0.24 0.48, 0.34 0.26, 0.5 0.26, 0.4 0.52,
      0.14 0.64, -0.14 0.64, -0.4 0.52`,
  oh: () => oval(0.17, 0.18, 12).at(0, 0.46),
  jagged: () => strip(0.1, zigzag(0.5, 0.07, 6).at(0, 0.42)),
}

/** A pumpkin that fills the frame, with the holes of its face. */
export const jackOLantern = (mouth: Mouth): Piece =>
  oval(0.9, 0.74, 24)
    .at(0, 0.12)
    .holed(both(k`0.16 -0.02, 0.34 -0.28, 0.48 -0.02`), triangle(0.08, 0.08).at(0, 0.14), MOUTHS[mouth]())
/** The stalk of a pumpkin that fills the frame. */
export const stalk = (): Piece => k`-0.09 -0.56, -0.12 -0.78, 0.06 -0.95, 0.2 -0.86, 0.09 -0.72, 0.1 -0.56`

/** Upright ribs of a pumpkin that fills the frame, parted by seams. */
export const ribs = (pumpkin: Piece, seam = 0.07): Piece[] =>
  [-0.72, -0.36, 0, 0.36, 0.72].flatMap((x) => within(pumpkin, rect(0.18 - seam / 2, 1.2).at(x, 0)))

/** A ribbed pumpkin with its stalk. */
export const ribbedPumpkin = (seam?: number): Piece[] => [
  ...ribs(oval(0.9, 0.74, 24).at(0, 0.12), seam),
  stalk(),
]

/** A pumpkin of curves by its middle and its half sizes, without its stalk. */
export const roundPumpkin = (x: number, y: number, across: number, down: number): Piece =>
  half`0 -0.82 c, 0.3 -1, 0.72 -0.86, 1 -0.3, 0.92 0.5, 0.5 1, 0 0.88 c`.scaled(across, down).at(x, y)
