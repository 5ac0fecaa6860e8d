// Horseshoes, saddles and what a rider wears.
import { angleVector, vectorAngle } from '../../../../shared/geometry/angle'
import { vectorUnit } from '../../../../shared/geometry/vector'
import { box, corner, dot, half, k, type Node, type Piece, slot, spot } from '../../../drawing'
import { sparkle } from '../../../kits/festive'

/** A place on the middle line of a shoe, from its toe at the bottom round to a heel at 140 degrees, and its width there. */
function shoePlace(degrees: number) {
  // Angles count from straight down, so the cosine gives the height and the sine the distance
  // sideways: 0 degrees is the toe at 0 43, and 90 is the side at 38 0.
  const { x: down, y: across } = angleVector(degrees)
  // The middle line is an ellipse, so out divides by the radii to stand square to the line; a ray
  // from the middle would be slanted. The half width shrinks from 9.5 at the toe to 7 at 140
  // degrees.
  return {
    x: 38 * across,
    y: 43 * down,
    out: vectorUnit({ x: across / 38, y: down / 43 }),
    half: 9.5 - (2.5 * Math.abs(degrees)) / 140,
  }
}

/**
 * Four on each side, 27 degrees apart, with the toe and the heels left free.
 */
const NAILS = [-116, -89, -62, -35, 35, 62, 89, 116]

/**
 * More steps give a rounder shoe; the outline has 2 * (steps + 1) nodes, 50 for 24 steps.
 */
const shoe = (steps: number): Piece => {
  const edge = (side: number) =>
    Array.from({ length: steps + 1 }, (_, i): Node => {
      // Runs from one heel over the toe to the other, 20 degrees at a time with 14 steps. Here
      // half is a width and hides the imported drawing function.
      const { x, y, out, half } = shoePlace(-140 + (280 * i) / steps)
      const node = { x: x + side * half * out.x, y: y + side * half * out.y }
      // True only for the first and the last node, which makes the heel ends square.
      return i % steps === 0 ? corner(node) : node
    })
  // The inner edge runs backwards so that the outline returns to its start without crossing
  // itself.
  return k`${edge(1)}, ${edge(-1).reverse()}`
}

export const horseshoe = (): Piece =>
  shoe(24).holed(
    NAILS.map((degrees) => {
      // The added 90 degrees lays the long side of the hole along the shoe instead of across it.
      const { x, y, out } = shoePlace(degrees)
      return dot(x, y, 2.8, 2.1, vectorAngle(out) + 90)
    }),
  )

export const angularHorseshoe = (): Piece =>
  shoe(14)
    .straight()
    .holed(
      NAILS.map((degrees) => {
        // Built about 0 0 and only then moved, so that it turns about its own middle; it sits 1.6
        // outside the middle line.
        const { x, y, out } = shoePlace(degrees)
        return box(-2.8, -1.5, 2.8, 1.5)
          .straight()
          .at(x + 1.6 * out.x, y + 1.6 * out.y, vectorAngle(out) + 90)
      }),
    )

export const luckyHorseshoe = (): Piece[] => [
  horseshoe(),
  sparkle(0, -27, 9),
  sparkle(-15, -48, 5.5),
  sparkle(15, -48, 5.5),
]

/**
 * A shoe reaches about 46 to the side, so 51 keeps the two apart even when turned.
 */
export const horseshoes = (): Piece[] => [horseshoe().at(-51, 0, -22), horseshoe().at(51, 0, 22)]

/** With its leather and its iron. */
export const englishSaddle = (): Piece =>
  k`-42 -28, -36 -35, -28 -32, -16 -24, -2 -20, 12 -22, 22 -28, 30 -32, 36 -28, 37 -20 c, 41 -6, 42 12, 34 24,
    24 27, 20.6 27 c, 20.6 46 c, 25 50, 28 60, 29 67 c, 28 71, 8 71, 7 67 c, 8 60, 11 50, 15.4 46 c,
    15.4 27 c, 4 26, -6 20, -12 6, -16 -6 c, -26 -8, -37 -14`.holed(
    k`12 64 c, 14 56, 18 52, 22 56, 24 64 c`,
    slot(k`-8 -12, 10 -8, 31 -18`, 2.8),
    slot(k`10 -1, 11 12, 16 21`, 2.8),
  )

/** Its horn, its high cantle, the fender and the stirrup. */
export const westernSaddle = (): Piece =>
  k`-44 -40, -40 -50, -33 -48, -28 -34, -16 -25, 0 -24, 12 -30, 19 -40, 20 -47 c, 15 -50, 16 -55, 25 -56,
    34 -55, 35 -50, 30 -46 c, 31 -36, 38 -26, 43 -16, 44 -4 c, 34 0, 28 1 c, 27 14, 24 30, 22 40 c, 27 44,
    31 54, 31 61 c, 28 65, 8 65, 5 61 c, 5 54, 9 44, 14 40 c, 11 30, 6 14, 5 2 c, -14 4, -34 0, -46 -6 c,
    -46 -16, -42 -26`.holed(
    k`11 57 c, 13 50, 18 47, 23 50, 25 57 c`,
    slot(k`-38 -14, -14 -11, 8 -12, 36 -14`, 3),
    slot(k`13 8, 16 30`, 3),
  )

/**
 * Only the right side is written, from the middle line back to the middle line. The box for the
 * leather is not halved and has to be even about x = 0 by itself.
 */
export const stirrup = (): Piece =>
  half`0 -62, 10 -62 c, 12 -60 c, 12 -50 c, 10 -48 c, 9 -40, 18 -30, 26 -12, 30 8, 32 24 c, 35 28 c, 34 37 c,
    32 38 c, 0 38`.holed(half`0 -30, 8 -26, 17 -10, 22 10, 24 25 c, 0 25`, box(-6.5, -57, 6.5, -52.5))

export const ridingHelmet = (): Piece =>
  k`-42 4, -40 -16, -28 -33, -8 -41, 14 -38, 30 -24, 36 -6, 38 -1 c, 50 2, 56 8 c, 44 10, 30 9, 24 9, 20 22,
    12 33, 0 36, -4 31, -16 20, -24 10, -36 10`.holed(
    k`-14 12, 2 11, 17 11, 13 22, 4 29, -4 22`,
    slot(k`-23 -24, -27 -12`, 2.8),
    slot(k`-3 -33, -4 -14`, 2.8),
    slot(k`16 -29, 20 -14`, 2.8),
    slot(k`-35 2, -10 3, 12 3, 31 1`, 2.6),
  )

export const ridingBoot = (): Piece =>
  k`-17 -64 c, 4 -58, 8 -59 c, 10 -40, 7 -22, 8 -8, 16 2, 28 6, 36 12, 37 19 c, 37 25 c, 8 25 c, 2 22,
    -2 21 c, -2 26 c, -18 26 c, -19 12, -15 -4, -18 -30`.holed(
    slot(k`-13 -53, 5 -48`, 2.8),
    slot(k`-14 13, 4 14, 18 17, 31 18`, 2.4),
  )

/** Pleats round a button, and two ribbons. */
export const rosette = (): Piece[] => {
  // Tips stand 13.2 degrees apart, from 62 the long way round to -241.6, which is the same as
  // 118.4. The space left at the bottom is where the ribbons join.
  const rim = Array.from({ length: 24 }, (_, i) => {
    const tip = corner(spot(33, 62 - 13.2 * i, 0, -20))
    // The last tip has no valley after it, because the outline goes on into the ribbons.
    return i < 23 ? [tip, spot(28.8, 55.4 - 13.2 * i, 0, -20)] : [tip]
  }).flat()
  // Every 30 degrees, but without 75 and 105, where the ribbons hang.
  const pleats = [-165, -135, -105, -75, -45, -15, 15, 45, 135, 165].map((degrees) =>
    slot([spot(20.5, degrees, 0, -20), spot(26.5, degrees, 0, -20)], 2.7),
  )
  const ribbons = k`-12 9, -16 30, -21 51 c, -14.5 45.5 c, -9 53 c, -6 32, -3 14, 3 14, 6 32, 9 53 c,
    14.5 45.5 c, 21 51 c, 16 30, 12 9`
  // The button of radius 13 lies in a hole of 16.5, which leaves a ring of 3.5 between button and
  // pleats.
  return [k`${rim}, ${ribbons}`.holed(dot(0, -20, 16.5), pleats), dot(0, -20, 13).detail()]
}
