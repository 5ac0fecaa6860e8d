// Skulls, bones and graves.
import {
  beneath,
  both,
  disc,
  each,
  figure,
  joined,
  k,
  placed,
  rect,
  row,
  strip,
  together,
  triangle,
  without,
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
  figure('hwSkullPlain', 'Skull (blank)', () => skull().map((piece) => piece.whole())),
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
  figure('hwMummy', 'Mummy', () =>
    without(
      k`-0.3 -0.95, 0.3 -0.95, 0.42 -0.7, 0.38 -0.42, 0.6 -0.2, 0.56 0.4, 0.34 0.95, -0.34 0.95, -0.56 0.4,
        -0.6 -0.2, -0.38 -0.42, -0.42 -0.7`,
      k`-0.32 -0.74, 0.32 -0.74, 0.32 -0.58, -0.32 -0.58`,
      strip(0.07, k`-0.8 -0.3, 0.8 -0.06`),
      strip(0.07, k`-0.8 0.3, 0.8 0.06`),
      strip(0.07, k`-0.8 0.36, 0.8 0.6`),
    )
      .flat()
      .concat(both(disc(0.06, 7).at(0.13, -0.66))),
  ),
]
