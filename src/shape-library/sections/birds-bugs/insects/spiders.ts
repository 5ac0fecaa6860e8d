/*
 * Builds spiders from bodies and legs drawn for one side, which `half` and `both` mirror across x
 * = 0 before eyes and markings are cut out of the fused shape. The garden spider and the hanging
 * one share one body outline and one set of markings, so a change there shows in both; the hanging
 * one adds a thread and is flipped only after the cutting. The jumping spider returns a list
 * because its pupils are separate pieces lying in the eye holes.
 */
import { both, disc, dot, fringe, fused, half, k, limb, type Piece, slot, stroke } from '../../../drawing'
import { legs } from './legs'

const BODY = half`0 -33, 6 -32, 10 -26, 10.6 -16, 8 -6, 6 -0.2 c, 4.8 1.2 c, 11 5, 17 14, 17.6 25, 13 36,
  0 43.6`
/**
 * Each x must exceed its radius, or a dot runs into its mirror image: 3.8 less 1.9 leaves 3.8
 * between the uppermost pair.
 */
const MARKS = both(dot(3.8, -27, 1.9), dot(6.6, 11, 2.7), dot(9, 21, 2.9), dot(6.4, 31, 2.6))

export const gardenSpider = (): Piece =>
  fused(
    BODY,
    both(
      stroke(4, k`5 -28, 10 -37, 6 -43`),
      legs(
        3.8,
        k`7 -24, 24 -42 c, 20 -64`,
        k`8 -19, 38 -34 c, 46 -54`,
        k`8 -13, 38 -8 c, 50 8`,
        k`7 -8, 30 12 c, 36 40`,
      ),
    ),
  ).holed(MARKS)

/** Head down on its thread. */
export const hangingSpider = (): Piece =>
  fused(
    BODY,
    both(
      stroke(4, k`5 -28, 9 -38, 5 -45`),
      legs(
        3.8,
        k`7 -24, 28 -34 c, 24 -60`,
        k`8 -18, 36 -22 c, 42 -44`,
        k`8 -13, 36 2 c, 34 26`,
        k`7 -8, 24 14 c, 22 46`,
      ),
    ),
    stroke(3.4, k`0 40, 0 88`, 'butt'),
  )
    .holed(MARKS)
    .flipped()

/** Large eyes, seen from the front. */
export const jumpingSpider = (): Piece[] =>
  [
    fused(
      half`0 -47, 8 -46, 15.4 -38.4 c, ${fringe(
        k`15.4 -38.4, 19.6 -36.8,
        23.6 -33.8`,
        2,
        1.8,
        { style: 'soft' },
      )}, 24 -33 c, 27 -22, 24 -10, 14 -2, 0 -0.6`,
      both(
        limb(k`20 -26, 36 -30, 44 -44, 45 -60`, [8, 7, 6, 5]),
        stroke(5, k`22 -18, 44 -26 c, 60 -8`),
        stroke(5, k`20 -11, 42 -10 c, 50 12`),
        stroke(5, k`16 -6, 32 4 c, 34 24`),
        limb(k`8 -5, 8.4 4, 6.6 11`, [5, 5.4, 6.4]),
      ),
    ).holed(both(dot(9.4, -20.6, 7.4), dot(20.6, -28, 2.2)), slot(k`-9.6 -39, 0 -37.6, 9.6 -39`, 3)),
    both(disc(3.6, 18).at(9.4, -20).detail()),
  ].flat()

/** Thick legs, hairy all over. */
export const tarantula = (): Piece =>
  fused(
    half`0 -36, 8 -35, 14 -28, 15 -16, 11 -5, 6 1.2 c, ${fringe(
      k`6 1.2, 12 4.4, 20 12, 22.4 22, 20 32, 13 40,
      6 44, 0 45`,
      6,
      1.8,
      { style: 'soft' },
    )}, 0 46`,
    both(
      limb(k`6 -32, 12 -42, 8 -50`, [5, 5, 6]),
      [
        k`10 -27, 28 -44, 24 -66`,
        k`12 -21, 42 -34, 52 -56`,
        k`12 -14, 44 -8, 58 10`,
        k`9 -7, 36 12, 42 42`,
      ].map((way) => limb(way, [8, 7.4, 6])),
    ),
  ).holed(both(dot(4, -29, 2)), slot(k`0 -22, 0 -10`, 3))
