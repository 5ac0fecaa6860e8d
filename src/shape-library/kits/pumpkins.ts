// Pumpkins with and without a face, of curves. The first ones fill the frame from -1 to 1.
import { both, fused, half, k, oval, type Piece, slot, zigzag } from '../drawing'

type Mouth = 'grin' | 'jaws' | 'fangs' | 'oh' | 'jagged'

const MOUTHS: Readonly<Record<Mouth, Piece>> = {
  grin: half`0 21.5, 8 21 c, 8 28 c, 18 26 c, 18 18.5 c, 26 15, 33 10 c, 28 26, 14 38, 0 40`,
  jaws: half`0 25 c, 7 18 c, 14 24 c, 22 14 c, 36 6 c, 30 24 c, 23 27 c, 19 36 c, 10 34 c, 6 43 c, 0 38 c`,
  fangs: half`0 19, 8 18.6 c, 14 31 c, 20 17 c, 30 14 c, 25 30, 12 38, 0 39`,
  oh: oval(11, 12, 18).at(0, 27),
  jagged: slot(zigzag(28, 4.4, 6).at(0, 27), 6.6),
}

const shrunk = (piece: Piece): Piece => fused(piece).scaled(1 / 60)

/** Lobes above, flat below. */
const BODY = half`0 -32 c, 10 -38, 26 -38, 42 -28, 53 -8, 53 18, 43 40, 26 51, 10 52, 0 48 c`

/** By the mouth of its face. */
export const jackOLantern = (mouth: Mouth): Piece =>
  shrunk(BODY).holed(
    [...both(k`9 -2 c, 20 -18 c, 29 -2 c`), k`0 4 c, 5 12 c, -5 12 c`, MOUTHS[mouth]].map((hole) =>
      shrunk(hole),
    ),
  )

/** Its outline alone. */
export const pumpkinOutline = (): Piece => shrunk(BODY)

/** The stalk of a pumpkin that fills the frame. */
export const stalk = (): Piece => shrunk(k`-6 -28 c, -7 -44, 1 -58 c, 12 -53 c, 6 -43, 7 -28 c`)

/** With its stalk, and the furrows between its ribs. */
export const ribbedPumpkin = (furrow = 0.07): Piece[] => [
  shrunk(
    BODY.holed(
      both(
        slot(k`11 -27, 18 -10, 18 22, 11 41`, 60 * furrow),
        slot(k`29 -25, 37 -8, 37 20, 29 39`, 60 * furrow),
      ),
    ),
  ),
  stalk(),
]

/** A pumpkin of curves by its middle and its half sizes, without its stalk. */
export const roundPumpkin = (x: number, y: number, across: number, down: number): Piece =>
  half`0 -0.82 c, 0.3 -1, 0.72 -0.86, 1 -0.3, 0.92 0.5, 0.5 1, 0 0.88 c`.scaled(across, down).at(x, y)
