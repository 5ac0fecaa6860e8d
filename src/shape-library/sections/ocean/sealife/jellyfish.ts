// Jellyfish, and the man o' war with its sail.
import { both, fringe, fused, half, k, limb, type Node, type Piece, taper } from '../../../drawing'
import { animalPen } from '../../../kits/pens'
import { smile } from './faces'

const { slot, dot } = animalPen

export const jellyfish = (): Piece =>
  half`0 -122, 20 -118, 36 -106, 45 -88, 46 -72 c, ${limb(k`38 -72, 42 -56, 34 -40, 40 -24, 34 -8`, taper(6.4, 4.4))}, 29 -69,
    ${limb(k`20 -71, 24 -52, 15 -34, 21 -14, 15 2`, taper(7, 4.4))}, 10 -67, 6.5 -50, 9 -36, 5 -22, 6 -12, 0 -8`.holed(
    slot(k`0 -112, 0 -82`, 3.3),
    both(slot(k`13 -108, 20 -97, 22 -82`, 3.3)),
  )

/** Four horseshoes shine through its flat bell, like a clover. */
export const moonJelly = (): Piece =>
  fused(
    half`0 -116, 24 -112, 44 -99, 56 -80, 58 -62 c, ${fringe(k`58 -62, 0 -54`, 4, 5, { style: 'soft' })}, 0 -54`,
    both(
      limb(k`7 -60, 12 -44, 5 -30, 11 -16, 6 -2`, taper(11, 5)),
      limb(k`26 -60, 32 -46, 26 -34, 31 -22`, taper(6, 4.4)),
      limb(k`45 -64, 50 -52, 45 -42, 49 -32`, taper(6, 4.4)),
    ),
  ).holed(
    [45, 135, 225, 315].map((degrees) =>
      slot(k`9 -5.6, 17 -8, 21 0, 17 8, 9 5.6`.turned(degrees).scaled(1.15, 0.85).at(0, -85), 4),
    ),
  )

export const happyJellyfish = (): Piece[] => [
  half`0 -116, 18 -113, 32 -102, 39 -86, 38 -70, 32 -60 c,
    ${limb(k`26 -62, 30 -53, 31 -44, 26 -36, 22 -28, 25 -19, 30 -12, 29 -4`, taper(7, 5))}, 18 -57,
    ${limb(k`10 -59, 13 -50, 12 -41, 7 -32, 7 -23, 11 -14, 10 -5`, taper(7, 5))}, 0 -55`.holed(
    both(dot(13, -83, 4.4)),
    slot(smile(0, -70, 10, 3), 2.4),
  ),
  ...[13, -13].map((x) => dot(x + 1, -82.5, 2).detail()),
]

const underside = (x: number): number => -68 - (40 - x) * 0.13

/** A tentacle hangs down, sways and trails behind. */
const drifting = (x: number, length: number, phase: number): Node[] =>
  Array.from({ length: 10 }, (_, i) => {
    const down = (length * i) / 9
    const sway = 2.6 * (Math.sin(phase + 0.11 * down) - Math.sin(phase))
    return { x: x + sway - 0.0028 * down * down, y: underside(x) + down }
  })

export function manOWar(): Piece {
  const tentacles = [
    [41, 60, 0.35],
    [31, 76, 0.55],
    [21, 54, 0.4],
    [11, 68, 0.6],
    [1, 44, 0.45],
  ].flatMap(([x, length, phase], i) => [
    ...(i > 0 ? [{ x: x + 5, y: underside(x + 5) }] : []),
    ...limb(drifting(x, length, phase), taper(4.6, 3.7)),
  ])
  return k`57 -86, 55 -75, 47 -68.6, ${tentacles}, -12 -75, -30 -78, -46 -82, -57 -90, -55 -96, -47 -98, -37 -97 c,
    ${fringe(k`-37 -97, -26 -112, 0 -121, 26 -119, 42 -102`, 4, 4.4, { style: 'soft' })}, 42 -102 c, 52 -97`.holed(
    slot(k`-18 -109, -14 -91`, 2.9),
    slot(k`3 -114, 4 -92`, 2.9),
    slot(k`24 -111, 21 -91`, 2.9),
  )
}
