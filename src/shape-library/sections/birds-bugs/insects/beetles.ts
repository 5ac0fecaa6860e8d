// Beetles. Those from above have their head up.
import { antler, both, dot, fused, half, k, limb, type Piece, slot, stroke, taper } from '../../../drawing'
import { openingFor } from '../../../kits/openings'
import { legs } from './legs'

/**
 * Seven spots in all: the one at (0, -16) is cut once, and the three inside both() appear on
 * either side. The middle line stops at y 39 while the body goes on to 46.6, and the cross line
 * ends at x 17.5 where the body is about 26 wide. Those solid rims keep the wing cases and the
 * head in one piece. The middle line also begins at y -8.5, just below the spot, whose lower edge
 * is at -11.8.
 */
export const ladybird = (): Piece =>
  fused(
    half`0 -46.5, 9 -45.6, 16 -41, 18.6 -35, 26 -28, 32.6 -16, 36.4 -4, 37.2 4.5, 35 18, 28 31, 16 42,
      0 46.6`,
    both(
      limb(k`7 -40, 12 -52, 20 -58`, [3.4, 3.4, 5.4]),
      legs(4, k`24 -20, 39 -25 c, 46 -35`, k`30 0, 42 -1 c, 50 5`, k`26 22, 39 28 c, 44 39`),
    ),
  ).holed(
    slot(k`-17.5 -28.5, -9 -25.6, 0 -24.6, 9 -25.6, 17.5 -28.5`, 3),
    dot(0, -16, 4.2),
    slot(k`0 -8.5, 0 39`, 3),
    both(dot(15.5, -6, 4.8), dot(25, 12, 5.2), dot(13.5, 28.5, 4.4)),
  )

/**
 * The body pinches in at y -42.5 and again near -24, which sets off head, chest and wing cases
 * without any cut between them. The jaws take one width for each point of their path, so adding a
 * point calls for another width. The slanting slots start at x 5.4; with half their width of 3.2
 * taken off they reach 3.8, and the middle slot reaches 1.9, so a strip of about 1.9 remains
 * between them. Widening either slot eats into that strip.
 */
export const groundBeetle = (): Piece =>
  fused(
    half`0 -54, 7 -53, 10 -47, 8 -42.5 c, 15 -40, 18.4 -33, 15.4 -25.5 c, 14 -23.5 c, 21 -18, 23 -4, 22 14,
      17 32, 8 46, 0 52 c`,
    both(
      limb(k`5 -48, 10.6 -57, 7 -64`, [4.4, 4, 3], { tip: 'point' }),
      stroke(3.4, k`7 -46, 16 -56, 22 -72`),
      legs(3.8, k`13 -32, 30 -38 c, 36 -52`, k`18 -12, 36 -8 c, 46 4`, k`17 12, 34 24 c, 36 46`),
    ),
  ).holed(
    slot(k`0 -19.5, 0 46`, 3.8),
    both(slot(k`5.4 -11, 13.4 6`, 3.2), slot(k`4.8 12.6, 13 26`, 3.4), dot(7.5, -36, 2.4)),
  )

/** Its jaws look like antlers. */
export const stagBeetle = (): Piece =>
  fused(
    half`0 -50.5, 10 -50.6, 20 -51, 24 -44, 20 -36, 17 -34 c, 22 -31, 23 -24, 18 -20 c, 21.6 -12, 22 4,
      19.6 21, 12 37, 0 47.5`,
    both(
      antler(k`9 -46, 10 -52, 15 -61, 17 -73, 14.5 -84, 8.5 -91`, (t) => 9 - 4.4 * t, [
        { at: 0.42, side: 1, width: 5, tip: { x: -6, y: -0.5 } },
        { at: 0.86, side: 1, width: 4, tip: { x: -3, y: 2.5 } },
      ]),
      legs(3.8, k`18 -28, 35 -34 c, 42 -48`, k`18 -8, 37 -4 c, 46 8`, k`17 14, 34 26 c, 37 46`),
    ),
  ).holed(slot(k`0 -15.5, 0 42`, 3.8), both(dot(14, -43.5, 2.4)))

/** From the side, with a horn that curves over its back. */
export const rhinoBeetle = (): Piece =>
  fused(
    k`38 -34, 46 -28, 49 -20, 45 -13 c, 34 -10, 10 -9, -20 -10, -42 -13, -50 -22, -46 -36, -32 -48, -12 -54,
      8 -53, 20 -49, 30 -44`,
    limb(k`42 -22, 56 -28, 64 -42, 62 -58, 52 -70`, [10, 9, 7.6, 6, 4.4]),
    limb(k`26 -44, 33 -54, 42 -58`, [8, 6, 4.4]),
    legs(4.4, k`34 -14, 44 -7 c, 50 -2`, k`8 -13, 14 -6 c, 8 -2`, k`-24 -13, -24 -6 c, -34 -2`),
  ).holed(dot(40, -24, 2.6), slot(k`22 -43, 17 -28, 20 -14`, 3), slot(k`12 -20, -12 -18, -38 -22`, 3))

/** It holds up the sun. */
export const scarab = (): Piece[] => [
  fused(
    half`0 -34, 6 -36, 10 -33, 15 -34, 18 -28, 17 -22 c, 24 -18, 26 -9, 22 -4 c, 27 6, 26 24, 17 38, 0 45`,
    both(
      stroke(4.4, k`20 -14, 36 -24 c, 33 -46 c, 21 -58`),
      legs(4.4, k`22 6, 40 8 c, 46 24`, k`20 24, 36 32 c, 38 50`),
    ),
  ).holed(
    slot(k`-17 -4, 0 -1, 17 -4`, 3.2),
    slot(k`0 5, 0 38`, 3.6),
    both(slot(k`12 8, 13 22, 9 33`, 3), dot(8, -27, 2.2)),
  ),
  dot(0, -58, 15).holed(),
]

/** Feelers longer than itself. */
export const longhorn = (): Piece =>
  fused(
    half`0 -46, 7 -45, 9 -38, 7 -33 c, 12 -30, 13 -24, 10 -19 c, 15 -15, 16 4, 14 28, 8 44, 0 50`,
    both(
      stroke(taper(4.4, 3.4), k`5 -42, 16 -58, 34 -56, 46 -34, 48 -6, 42 20`),
      legs(3.8, k`8 -24, 24 -26 c, 30 -40`, k`12 -8, 28 0 c, 32 14`, k`11 16, 26 30 c, 28 50`),
    ),
  ).holed(slot(k`0 -14, 0 44`, 3.2), both(dot(9, -4, 2.6), dot(8.6, 12, 2.6), dot(7.4, 27, 2.6)))

/** Shaped like a torpedo, with metallic stripes. */
export const jewelBeetle = (): Piece =>
  fused(
    half`0 -48, 10 -47, 14 -41, 15 -38 c, 22 -34, 24 -22, 23 -16 c, 25 0, 22 20, 13 40, 5 52, 0 54 c`,
    both(
      stroke(3.4, k`8 -44, 15 -54, 24 -58`),
      legs(3.8, k`20 -28, 34 -34 c, 40 -44`, k`20 -6, 36 -4 c, 44 6`, k`18 14, 32 24 c, 36 38`),
    ),
  ).holed(
    slot(k`-19 -16, 0 -13, 19 -16`, 3.2),
    slot(k`0 -7, 0 46`, 3.2),
    both(slot(k`8 -8, 8.4 12, 6.6 32`, 3), slot(k`16.6 -9, 16.8 6, 14.4 20`, 3), dot(9, -41, 2.2)),
  )

/** A long snout with elbowed feelers. */
export const weevil = (): Piece =>
  fused(
    k`16 -42, 27 -40, 34 -32, 34 -24, 27 -17, 14 -14 c, 0 -10, -24 -10, -42 -14, -50 -24, -46 -40, -32 -52,
      -14 -55, 4 -50`,
    limb(k`28 -28, 44 -28, 56 -20, 62 -6`, [12, 8.4, 6.4, 6]),
    stroke(3.6, k`50 -25, 52 -42 c, 66 -44`),
    legs(4.4, k`18 -17, 28 -8 c, 24 -2`, k`-2 -14, 6 -7 c, -2 -2`, k`-26 -14, -22 -7 c, -34 -2`),
  ).holed(
    dot(29, -31, 2.8),
    slot(k`8 -43, 4 -30, 8 -18`, 3.2),
    [-32, -20, -8]
      .map((y, i) => slot(k`-6 ${y - 12}, -22 ${y - 13}, ${-38 + 2 * Math.abs(i - 1)} ${y - 7 + i}`, 3))
      .slice(0, 2),
  )

/** It glows behind. */
export const firefly = (): Piece[] =>
  [
    fused(
      half`0 -48, 8 -47, 15 -40, 16 -30 c, 12 -26, 10 -20, 12 -8, 14 8, 13 14 c, 0 16`,
      both(
        stroke(3.4, k`5 -44, 10 -56, 20 -64`),
        k`6 -26 c, 20 -30, 40 -22, 52 -4, 54 14, 46 20, 32 8, 18 -4, 8 -14 c`.holed(
          k`24 -20, 38 -14, 47 2, 47 10, 36 2, 24 -10`,
        ),
        legs(3.6, k`10 -34, 26 -38 c, 32 -50`),
      ),
    ).holed(both(dot(6, -38, 2.4)), slot(k`-8 -4, 0 -2, 8 -4`, 3), slot(k`-8 6, 0 8, 8 6`, 3)),
    half`0 20, 12 18 c, 12 28, 7 38, 0 42`,
    both(stroke(4, k`20 30, 30 32`), stroke(4, k`16 42, 24 50`)),
    stroke(4, k`0 50, 0 60`),
  ].flat()

/** On a leaf, in an opening of its own. */
export const ladybirdOnLeaf = (): Piece[] => {
  // Drawn upright about the origin, like the large one but with four spots, and only then moved to
  // (4, -3) and turned by 76 degrees. The holes are cut before the move, so they travel with the
  // body. It must already be in its final place here, because the opening in the leaf is derived
  // from it.
  const small = fused(
    half`0 -25, 6 -24, 9.6 -20, 11 -16, 17 -12, 21.6 -2, 21 10, 14 20, 0 24`,
    both(stroke(3.4, k`4 -22, 8 -30, 13 -33`), legs(3.6, k`14 -8, 25 -13`, k`17 4, 28 5`, k`14 14, 24 20`)),
  )
    .holed(
      slot(k`-12.6 -10.6, -6 -8.8, 0 -8.2, 6 -8.8, 12.6 -10.6`, 3),
      slot(k`0 -1.4, 0 17.4`, 3.6),
      both(dot(9.8, -0.6, 3.5), dot(9, 11.4, 3.5)),
    )
    .at(4, -3, 76)
  // One closed outline: the tip at (72, -14), the lower edge, the stalk ending at (-74, 28) and
  // (-78, 23), then the upper edge back. It is kept whole at this point, and the cuts follow
  // below.
  const leaf = k`72 -14 c, 62 8, 40 28, 6 38, -30 32, -52 14 c, -64 18, -74 28 c, -78 23 c, -68 12, -54 6 c,
    -48 -18, -20 -38, 16 -42, 48 -34`
  // The opening is computed from the placed beetle, so it follows when the beetle is moved or
  // resized. The veins do not: the two along the middle stop at x -33 and resume at 47 to leave
  // room, and need adjusting by hand. Leaf and beetle stay two pieces; fusing them would fill the
  // opening and lose the beetle's outline.
  return [
    leaf.holed(
      openingFor(small),
      slot(k`-41 6.6, -33 3.6`, 3),
      slot(k`47 -8, 57 -11`, 3),
      slot(k`-32 -4, -24 -17`, 3),
      slot(k`-30 12, -20 22`, 3),
    ),
    small,
  ]
}
