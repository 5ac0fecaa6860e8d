// Young and friendly: a large head with one large eye, and swollen feelers. Their pupils come apart.
import {
  both,
  crease,
  disc,
  dot,
  each,
  fringe,
  fused,
  half,
  k,
  layered,
  limb,
  type Piece,
  slot,
  stroke,
} from '../../../drawing'
import { whorl } from './crawlers'

/**
 * Cuts an eye hole of radius 4.8 and lays a pupil of radius 2 in it as a second piece. The pupil
 * sits about 1.3 off centre, so at least 1.5 stays open around it: an eye at 35 -25 puts the pupil
 * at 36.2 -24.6. The point must lie well inside the head.
 */
const eyed = (creature: Piece, x: number, y: number): Piece[] => [
  creature.holed(dot(x, y, 4.8)),
  disc(2, 14)
    .at(x + 1.2, y + 0.4)
    .detail(),
]

/**
 * One width for each point, so the way needs three points and must run from the head outwards to
 * have the thick end at the tip.
 */
const feeler = (way: Piece): Piece => limb(way, [3.6, 3.6, 6.4])
/**
 * The top at -14 reaches into the bodies, whose undersides lie near -10, so the foot fuses with
 * them. Half the default width is 2.2, which brings a round end down to y = 0.
 */
const foot = (x: number, width = 4.4): Piece => stroke(width, k`${x} -14, ${x} -2.2`)

/** A round back, and a head with a feeler or a horn. */
const dome = (crown: Piece): Piece =>
  fused(
    k`22.6 -37 c, 30 -38, 39 -35, 45 -26, 43 -15, 35 -10.4 c, 18 -9, -10 -9, -30 -11, -35 -18, -33 -32,
      -20 -44, 0 -47.6, 14 -44`,
    crown,
    feeler(k`38 -32, 45 -41, 52 -41`),
    each([26, 6, -16], (x) => foot(x)),
  )

export const ladybird = (): Piece[] =>
  eyed(
    dome(feeler(k`30 -34, 33 -46, 39 -52`)).holed(
      dot(-4, -37, 4.4),
      dot(-21, -28, 4.2),
      dot(7, -23, 4),
      dot(-10, -18.6, 3.4),
      slot(k`18 -39, 21 -27, 18 -15`, 3),
    ),
    35,
    -25,
  )

/**
 * Seen from above, so it is mirrored and has plain eye holes without the separate pupils of
 * `eyed`. Head and body share the strip from y = -30 to -19, and layering keeps a line between
 * them. The eyes end at -32, just clear of that strip.
 */
export const beetle = (): Piece[] => {
  const head = fused(
    half`0 -50, 14 -50, 24 -40, 24 -28, 14 -20, 0 -19`,
    both(limb(k`9 -44, 20 -58, 18 -70, 7 -76`, [9, 8, 6.4, 4.4])),
  ).holed(both(dot(10, -37, 4.6, 5)), crease(k`-6 -27, 0 -24.6, 6 -27`, 3))
  const body = fused(
    half`0 -30, 24 -26, 34 -8, 34 14, 22 36, 0 43`,
    both(
      stroke(6, k`26 -14, 44 -22, 50 -32`),
      stroke(6, k`28 6, 50 6, 56 12`),
      stroke(6, k`24 24, 42 32, 46 44`),
    ),
  ).holed(slot(k`0 -8, 0 35`, 3.4), both(dot(16, -4, 4.6), dot(17, 14, 4)))
  return layered([head, body], { gap: 3.4 })
}

/**
 * Negative turns wind the shell the other way: from 100 degrees down to -476 while the radius
 * grows from 3.6 to 15.
 */
export const snail = (): Piece[] =>
  eyed(
    fused(
      k`36 0, -28 0, -42 -1.4 c, -34 -6, -22 -8, 10 -10 c, 20 -16, 24 -26, 32 -31, 41 -28, 46 -18, 44 -6`,
      k`20 -22, 16 -40, 2 -49, -16 -45, -27 -32, -24 -16, -12 -6, 8 -5`,
      feeler(k`29 -27, 26 -38, 24 -44`),
      feeler(k`36 -27, 38 -38, 40 -44`),
    ).holed(slot(whorl(-3, -26, 100, -1.6, 3.6, 15), 3.2)),
    34,
    -17.6,
  )

export const caterpillar = (): Piece[] =>
  eyed(
    fused(
      k`20 -24 c, 24 -38, 36 -44, 49 -38, 53 -26, 48 -14, 38 -10 c, -30 -9, -44 -11, -48 -16, -44.6 -20.6 c,
        ${fringe(k`-44.6 -20.6, -30 -22.6, -12 -22.6, 6 -22.6, 20 -24`, 5, 4.6, { style: 'soft' })}`,
      feeler(k`31 -38, 28 -50, 22 -56`),
      feeler(k`42 -38, 46 -50, 53 -55`),
      each([30, 15, 0, -15, -30], (x) => foot(x, 5)),
    ).holed(each([-30.3, -14.1, 2.1], (x) => slot(k`${x + 1} -21, ${x - 1} -13.4`, 3.2))),
    38,
    -27,
  )

export const ant = (): Piece[] =>
  eyed(
    fused(
      k`9.6 -26 c, 18 -30, 20 -40, 32 -44, 44 -38, 48 -26, 44 -15, 35 -12 c, 28 -14, 24 -12, 14 -11,
        4.4 -14.6 c, -2 -9, -16 -7, -29 -13, -34 -23, -28 -34, -14 -38, -3 -33, 0.4 -24 c`,
      feeler(k`28 -40, 25 -51, 18 -56`),
      feeler(k`38 -40, 43 -51, 50 -55`),
      stroke(4.4, k`28 -15, 34 -7, 34 -2.2`),
      stroke(4.4, k`18 -14, 19 -7, 18 -2.2`),
      stroke(4.4, k`10 -14, 4 -6, 2 -2.2`),
    ).holed(slot(k`-12 -33, -16 -22, -13 -12.6`, 3.2)),
    35,
    -27.4,
  )
