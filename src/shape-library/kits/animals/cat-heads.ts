// Heads of cats from the side, looking right. Every pose of a cat has one of them.
import { dot, k, type Piece } from '../../drawing'

interface Drawing {
  /** From the nape over the ears to the nose. */
  readonly top: Piece
  /** From the nose round the chin to the throat. */
  readonly under: Piece
  readonly eye: Piece
}

// The nose is at the origin.
const SHORTHAIR: Drawing = {
  top: k`-25 2, -28.5 -4, -27.5 -12, -24.6 -16.4 c, -25 -28 c, -17.4 -20.6 c, -12.5 -28 c, -9 -17.6 c,
    -5.4 -14, -3 -9, -1.6 -5.4, 0.8 -4`,
  under: k`2.4 -1.6, 1.8 1.6, 0.6 4, -1.6 7.6, -7 10.6, -15 10.8`,
  eye: dot(-9, -6, 2.9, 2.2, -15),
}

/** A long wedge with large ears. */
const SIAMESE: Drawing = {
  top: k`-24 3, -26 -4, -25 -11, -23.4 -14.6 c, -27.6 -28.6 c, -16 -19.4 c, -11.6 -29 c, -7.4 -16 c,
    -3.6 -11.6, -0.4 -7, 2 -4`,
  under: k`3.8 -1.4, 3 2, 1 5, -2 8, -8 10.2, -14 10.6`,
  eye: dot(-8.6, -6, 2.9, 2, -20),
}

/** Tufts on its ears and a strong muzzle. */
const LONGHAIR: Drawing = {
  top: k`-27 3, -30 -5, -28.6 -12, -26 -16 c, -28 -32 c, -17.6 -21 c, -13 -32.6 c, -9 -17.4 c, -5 -14,
    -2.6 -8, 0 -5.6, 3 -5`,
  under: k`5 -2.4, 5 2, 3 5, 1 9, -6 12, -15 13`,
  eye: dot(-9, -6, 2.9, 2.2, -15),
}

/** Round, with a large eye. */
const KITTEN: Drawing = {
  top: k`-26 3, -30 -5, -28.6 -14, -24.6 -19 c, -25.6 -29 c, -17.4 -23.4 c, -11.6 -30 c, -8 -20 c, -3.6 -16,
    -0.6 -10, -0.4 -5.4, 1 -3.6`,
  under: k`2.2 -1, 1.4 2, -0.6 4, -3.4 7.4, -9 10.4, -17 10.8`,
  eye: dot(-10, -5, 3, 2.7),
}

/** Broad, with small ears and a nose between its eyes. */
const PERSIAN: Drawing = {
  top: k`-30 4, -33 -6, -30.6 -15, -27 -19 c, -29 -31.6 c, -19 -23.6 c, -12.6 -32 c, -9 -21 c, -4 -17.6,
    -0.6 -12, 0.4 -7, -0.4 -4.6`,
  under: k`1.8 -2.6, 1.8 1.4, 0.2 5, -4 9, -11 11.6, -18 12`,
  eye: dot(-9.6, -6, 3, 2.7),
}

export const CATS = {
  shorthair: SHORTHAIR,
  siamese: SIAMESE,
  longhair: LONGHAIR,
  persian: PERSIAN,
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
