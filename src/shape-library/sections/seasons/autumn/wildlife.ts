// Animals of autumn. They face right and stand on the line y = 0.
import { both, dot, fused, half, k, limb, type Piece, placed, slot, stacked } from '../../../drawing'
import { STAG_ANTLER } from '../../../kits/animals/antlers'
import { DEER, deerForelegs, deerHindLegs } from '../../../kits/animals/deer'
import { RED_FOX } from '../../../kits/animals/foxes'
import { SQUIRREL } from '../../../kits/animals/squirrels'
import { leg } from '../../../kits/birds'
import { fallenMaple, mapleLeaf } from '../../../kits/maple-leaves'
import { stubble } from './fields'

/** Nose down, its tail over its back. */
export const squirrelBurying = (): Piece[] => {
  // Drawn upright about its own middle and later enlarged 1.9 times. That turns the 1.6 slot into
  // one of about 3, in line with the slots on the squirrel.
  const nut = fused(
    k`-1.2 -8.4 c, 1.2 -8.4 c, 1.4 -6, 5 -4.4, 6.4 0 c, 5 0.6 c, 4 6, 0 9.4 c, -4 6, -5 0.6 c, -6.4 0 c,
      -5 -4.4, -1.4 -6`,
  ).holed(slot(k`-3.4 0, 3.4 0`, 1.6))
  // The head's points are placed at (36, -25) and the eye is cut at the same spot, so the two have
  // to move together. The tail starts at (-18, -8), inside the body, so that it fuses without a
  // gap. The heap begins at x = 46, six units beyond the forepaws, and is stacked only with the
  // nut.
  return [
    fused(
      k`${SQUIRREL.at(36, -25, 38, 0.8)}, 28 -16, 34 -6, 40 -4, 40 0 c, 26 0 c, 20 -6, 14 -8, 18 -4, 18 0 c,
        -14 0 c, -26 -6, -28 -22, -18 -38, -2 -46, 12 -46`,
      limb(k`-18 -8, -38 -26, -42 -52, -26 -74, 0 -80`, [12, 22, 27, 24, 12]),
    ).holed(dot(36, -25, 2.6), slot(k`4 -8, -8 -12, -10 -26, 2 -32`, 3)),
    ...stacked([k`46 1 c, 52 -6, 66 -9, 80 -6, 86 1 c`, nut.at(66, -23, -24, 1.9)], { gap: 3 }),
  ]
}

/** Its chin is up; leaves lie under it. */
export const foxInLeaves = (): Piece[] => {
  // Each row is x, y, radius and turn. The first four lie along the lower edge with turns near
  // 180, so they point away from the fox; the last two close the ends of the bed.
  const leaves = [
    [-50, 8, 15, -164],
    [-18, 9, 15, 172],
    [14, 9, 15, -170],
    [44, 8, 15, 162],
    [-66, 2, 16, -76],
    [62, 0, 16, 50],
  ].map(([x, y, radius, turn]) => fallenMaple(radius).at(x, y, turn))
  // The tail leaves from inside the haunch at (-32, -7) and runs along the ground to a point.
  const fox = fused(
    k`${RED_FOX.at(32, -42, 0, 1.05)}, 28 -22, 38 -13, 50 -9, 57 -5, 56 0 c, -32 0 c, -42 -8, -40 -24,
      -26 -35, -8 -37, 4 -40`,
    limb(k`-32 -7, -48 -8, -64 -9, -78 -14`, [10, 15, 17, 8], { tip: 'point' }),
  )
  // The leaves are fused with the bed into one piece, so the stack holds just two entries. The
  // bed's upper edge lies about one unit above the fox's base at y = 0, which makes the animal
  // rest in it. The fox's slots mark the haunch and the pale tip of the tail.
  return stacked(
    [
      fused(k`-62 3, -40 -0.6, 0 -1, 40 -0.6, 60 2, 60 9, 40 13, 0 14, -40 13, -62 9`, leaves),
      fox.holed(dot(33, -42, 2.6), slot(k`-8 -7, -18 -13, -17 -24`, 3), slot(k`-69 -6, -65 -15`, 3)),
    ],
    { gap: 3.2 },
  )
}

/** A face like a heart. */
export const owlOnPost = (): Piece[] => {
  // The middle of the top edge is at -104 while the brow beside it rises to -109, and this dip of
  // 5 makes the heart. The shape is used as a hole, not as a piece.
  const face = half`0 -104 c, 7 -109, 17 -106, 19 -96, 14 -84, 0 -73 c`
  // The eyes and the beak are pieces of their own because the face behind them is cut away; they
  // must stay inside its hole, which spans 19 to each side and runs from -109 to -73. The owl's
  // lowest points pass the post's top at about -42, so it grips the post. The mirrored eyes come
  // as an array, which the final flat merges into the list.
  return [
    ...stacked([
      k`-16 -42 c, 16 -45 c, 16 0 c, -16 0 c`.holed(slot(k`-8 -30, -6 -12`, 3), slot(k`7 -26, 6 -8`, 3)),
      fused(
        half`0 -118, 16 -116, 28 -104, 28 -88, 21 -76, 0 -70`,
        k`-20 -80, 20 -80, 25 -66, 22 -52, 14 -42, 10 -36 c, -2 -36 c, -8 -42, -16 -34, -26 -20 c, -31 -36,
          -30 -58`,
      ).holed(
        face,
        slot(k`-14 -66, -6 -56, -9 -48`, 3),
        slot(k`8 -62, 13 -62`, 2.8),
        slot(k`6 -52, 11 -52`, 2.8),
      ),
    ]),
    both(dot(8, -94, 3.4)),
    k`0 -90 c, 2.6 -84, 0 -78 c, -2.6 -84`,
  ].flat()
}

/** Its head is in the grass. */
export const deerGrazing = (): Piece[] => [
  fused(
    k`${DEER.at(62, -22, 62)}, 44 -28, 38 -40, 34 -48, ${deerForelegs(27, 12, { tall: 1.06 }).nodes.slice(1)},
      4 -39, -8 -40, ${deerHindLegs(-20, -34)}, -42 -48, -42 -58, -34 -66, -18 -68, 0 -67, 14 -69, 30 -66,
      46 -52`,
    limb(k`-38 -58, -46 -56, -49 -48`, [6, 7, 5]),
    STAG_ANTLER.at(66, -30, 74, 0.74),
  ).holed(dot(62, -22, 2.5)),
  k`76 1 c, 76 -5, 71 -14 c, 78 -10, 81 -6 c, 81 -14, 86 -22 c, 88 -13, 88 -6 c, 92 -11, 99 -14 c, 95 -6,
    95 1 c`,
  mapleLeaf(14).at(56, -86, 24),
]

/** Five geese, seen from below. */
export const geeseInV = (): Piece[] =>
  placed(
    half`0 -36, 3 -34, 3 -28, 2.6 -18, 5 -8, 12 -10, 22 -9, 32 0 c, 24 0, 15 2, 7 5, 5 10, 5 15 c, 0 16`.turned(
      90,
    ),
    k`52 -50, 6 -85, 6 -15, -40 -120, -40 20`,
  )

/** A ring round its neck, and a tail longer than itself. */
export const pheasant = (): Piece[] => [
  fused(
    k`62 -72 c, 53 -67 c, 48 -62, 46 -54, 48 -42, 44 -28, 30 -16, 10 -14, -8 -18, -24 -26, -54 -44, -92 -62 c,
      -52 -55, -26 -46, -8 -47, 10 -49, 24 -54, 32 -63, 35 -73, 31 -82 c, 39 -80, 47 -81, 54 -77 c`,
    leg(28, -18, { lean: 4, toes: 10, wide: 4.2 }),
    leg(10, -16, { lean: 4, toes: 10, wide: 4.2 }),
  ).holed(
    dot(46, -73, 2.4),
    slot(k`35 -62, 44 -59.4`, 3.2),
    slot(k`28 -40, 20 -26, 0 -25, -18 -33`, 3),
    slot(k`-38 -46, -36 -40`, 2.8),
    slot(k`-50 -51, -48 -46`, 2.8),
  ),
  stubble().at(8, 6),
]
