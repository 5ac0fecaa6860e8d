// Skulls, bones and graves.
import {
  beneath,
  both,
  design,
  dot,
  each,
  figure,
  half,
  joined,
  k,
  oval,
  placed,
  rect,
  row,
  slot,
  strip,
  stroke,
  together,
  triangle,
} from '../../../drawing'

const skull = () => [
  k`-0.4 -0.86, 0.4 -0.86, 0.7 -0.56, 0.74 -0.14, 0.56 0.2, 0.36 0.3, -0.36 0.3, -0.56 0.2, -0.74 -0.14,
    -0.7 -0.56`.holed(
    both(k`0.14 -0.2, 0.24 -0.38, 0.46 -0.38, 0.54 -0.16, 0.36 0.02, 0.18 -0.02`),
    triangle(0.08, 0.09).at(0, 0.1),
  ),
  ...placed(rect(0.12, 0.2).chamfered(0.04), k`-0.31 0.6, 0 0.6, 0.31 0.6`),
]

const bone = () =>
  k`-0.62 -0.12, -0.66 -0.3, -0.82 -0.36, -0.94 -0.24, -0.92 -0.08, -0.84 0, -0.92 0.08, -0.94 0.24,
    -0.82 0.36, -0.66 0.3, -0.62 0.12, 0.62 0.12, 0.66 0.3, 0.82 0.36, 0.94 0.24, 0.92 0.08, 0.84 0,
    0.92 -0.08, 0.94 -0.24, 0.82 -0.36, 0.66 -0.3, 0.62 -0.12`

/** Short bones in a row, which begins at a knuckle. */
const fingerBones = (x: number, y: number, lean: number, count: number) =>
  row(count, 0.32, rect(0.12, 0.07).chamfered(0.03).at(0.14, 0)).map((piece) => piece.at(x, y, lean - 90))

export const BONES = [
  figure('hwSkull', 'Skull', () => skull()),
  design('hwSkullPlain', 'Skull (blank)', 'skull, blank skull', () =>
    half`0 -56, 30 -50, 46 -24, 42 4, 28 18 c, 26 48 c, 0 50`.holed(
      oval(12, 13, 20).at(-19, -6),
      oval(12, 13, 20).at(19, -6),
      k`0 10 c, 7 24 c, -7 24 c`,
    ),
  ),
  figure('hwCrossbones', 'Skull & crossbones', () => {
    const [front, back] = [24, -24].map((lean) => bone().at(0, 0.56, lean, 0.9))
    return [together(skull(), 0, -0.34, 0, 0.64), front, beneath(back, front)]
  }),
  figure('hwBone', 'Bone', () => bone()),
  figure('hwBonePair', 'Crossed bones', () => [
    bone().at(0, 0, 36),
    beneath(bone().at(0, 0, -36), bone().at(0, 0, 36)),
  ]),
  figure('hwRibcage', 'Ribcage', () => [
    rect(0.09, 0.86),
    each([0, 1, 2, 3], (i) =>
      both(
        strip(
          0.13,
          k`0 ${0.38 * i - 0.62}, ${0.5 - 0.03 * i} ${0.38 * i - 0.76}, ${0.72 - 0.05 * i} ${0.38 * i - 0.56},
            ${0.56 - 0.06 * i} ${0.38 * i - 0.36}`,
        ),
      ),
    ),
  ]),
  figure('hwSkeletonHand', 'Skeleton hand', () => [
    k`-0.3 0.2, 0.3 0.2, 0.26 0.62, -0.26 0.62`,
    rect(0.1, 0.12).at(-0.12, 0.84),
    rect(0.1, 0.12).at(0.14, 0.84),
    fingerBones(-0.3, 0.1, -16, 2),
    fingerBones(-0.1, 0.06, -5, 3),
    fingerBones(0.1, 0.06, 5, 3),
    fingerBones(0.3, 0.1, 16, 2),
    fingerBones(0.36, 0.46, 58, 2),
  ]),
  figure('hwGravestone', 'Gravestone', () => [
    k`-0.56 0.72, -0.56 -0.4, -0.4 -0.74, 0 -0.9, 0.4 -0.74, 0.56 -0.4, 0.56 0.72`.holed(
      joined(rect(0.06, 0.3).at(0, -0.2), rect(0.2, 0.06).at(0, -0.3)),
    ),
    rect(0.9, 0.09).at(0, 0.86),
  ]),
  figure('hwCoffin', 'Coffin', () =>
    k`-0.3 -0.95, 0.3 -0.95, 0.54 -0.4, 0.34 0.95, -0.34 0.95, -0.54 -0.4`.holed(
      joined(rect(0.07, 0.36).at(0, -0.22), rect(0.24, 0.07).at(0, -0.36)),
    ),
  ),
  design('hwMummy', 'Mummy', 'mummy, bandages', () => [
    half`0 -62, 18 -58, 24 -42, 20 -26 c, 34 -20, 40 -8 c, 42 26 c, 28 26 c, 27 60 c, 4 60 c, 4 34 c, 0 34 c`.holed(
      k`-17 -47 c, 17 -49 c, 17 -38 c, -17 -36 c`,
      slot(k`-14 -55, 12 -53`, 3),
      slot(k`-13 -30, 14 -27`, 3),
      slot(k`-30 -14, 30 -8`, 3.4),
      slot(k`-34 -2, 34 4`, 3.4),
      slot(k`-36 12, 34 16`, 3.4),
      slot(k`-22 24, 20 28`, 3.4),
      slot(k`-23 42, -9 45`, 3.4),
      slot(k`9 45, 23 42`, 3.4),
    ),
    dot(-7, -42, 3.4),
    dot(7, -43, 3.4),
    stroke(5, k`38 20, 50 28, 46 40, 56 50`),
  ]),
]
