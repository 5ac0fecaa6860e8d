// Heads of cats: from the side, looking right, and from the front.
import { both, dot, half, k, type Piece } from '../../drawing'

interface Drawing {
  /** From the nape over the ears to the nose. */
  readonly top: Piece
  /** From the nose round the chin to the throat. */
  readonly under: Piece
  readonly eye: Piece
}

// The nose is at the origin.
const SHORTHAIR: Drawing = {
  top: k`-25 2, -29 -4, -28.6 -12, -26 -16.4 c, -27.6 -29 c, -21 -26.4, -15.4 -20 c, -9.4 -29 c, -6 -23, -6.2 -15.4 c,
    -3.4 -11, -1.8 -6.6, 0.6 -4.4`,
  under: k`2.4 -1.6, 1.8 1.6, 0.6 4, -1.6 7.6, -7 10.6, -15 10.8`,
  eye: dot(-8.6, -6, 2.7, 1.9, 20),
}

/** A long wedge with large ears. */
const SIAMESE: Drawing = {
  top: k`-24 3, -26 -4, -25 -11, -23.4 -14.6 c, -27.6 -28.6 c, -16 -19.4 c, -11.6 -29 c, -7.4 -16 c,
    -3.6 -11.6, -0.4 -7, 2 -4`,
  under: k`3.8 -1.4, 3 2, 1 5, -2 8, -8 10.2, -14 10.6`,
  eye: dot(-8.6, -6, 2.9, 2, -20),
}

/** Round, with a large eye. */
const KITTEN: Drawing = {
  top: k`-26 3, -30 -5, -28.6 -14, -24.6 -19 c, -25.6 -29 c, -17.4 -23.4 c, -11.6 -30 c, -8 -20 c, -3.6 -16,
    -0.6 -10, -0.4 -5.4, 1 -3.6`,
  under: k`2.2 -1, 1.4 2, -0.6 4, -3.4 7.4, -9 10.4, -17 10.8`,
  eye: dot(-10, -5, 3, 2.7),
}

const CATS = {
  shorthair: SHORTHAIR,
  siamese: SIAMESE,
  kitten: KITTEN,
}

/** A head by its nose, turned clockwise. */
export const catHead = (
  x: number,
  y: number,
  { scale = 1, degrees = 0, kind = 'shorthair' as keyof typeof CATS } = {},
): Drawing => {
  const { top, under, eye } = CATS[kind]
  return {
    top: top.at(x, y, degrees, scale),
    under: under.at(x, y, degrees, scale),
    eye: eye.at(x, y, degrees, scale),
  }
}

const NOSE = k`-2.8 6 c, 2.8 6 c, 0 9.2 c`

/** Faces from the front, about the middle between their eyes. */
const FACES = {
  shorthair: half`0 -14, 7 -15 c, 11 -22, 18 -29 c, 22 -20, 22 -8, 24 1, 20 10, 11 16, 0 18`,
  /** A narrow wedge under large ears. */
  siamese: half`0 -14, 6 -15 c, 12 -26, 22 -32 c, 25 -20, 22 -8, 20 2, 14 12, 6 18, 0 19`,
  /** In a ruff. */
  longhair: half`0 -14, 7 -15 c, 12 -23, 20 -30 c, 25 -21, 24 -10 c, 28 -5, 34 -1 c, 29 4, 32 12 c, 26 13, 23 20, 12 25, 0 26`,
  kitten: half`0 -16, 8 -17 c, 12 -23, 18 -28 c, 23 -19, 24 -8, 26 2, 21 12, 12 17, 0 18`,
}

/** A face that looks out of the picture. */
export const catFace = (
  x: number,
  y: number,
  { scale = 1, degrees = 0, kind = 'shorthair' as keyof typeof FACES } = {},
): Piece => {
  const eye = kind === 'kitten' ? dot(10, 0, 3.2, 3.5) : dot(9, 0, 3, 2.3, -14)
  return FACES[kind].holed(both(eye), NOSE).at(x, y, degrees, scale)
}
