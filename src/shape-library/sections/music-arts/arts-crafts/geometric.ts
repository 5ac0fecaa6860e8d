// Arts and crafts in straight edges.
import {
  arc,
  around,
  box,
  half,
  k,
  lowPoly,
  octagon,
  type Piece,
  paned,
  places,
  star,
} from '../../../drawing'

/** Sitting, its tail behind it; the letters are the corners of its folds. */
export const origamiFox = (): Piece =>
  lowPoly(
    places`a -50 -108, b -27 -92, c -4 -108, d 1 -78, e 26 -60, f 70 -34, g 38 -12, h 34 0, i -22 0, j -15 -54, k -27 -46, l -55 -78`,
    'a b c d e f g h i j k l',
    'a b l, b c d, b d k, b k l, d e j, e f g, e h j, j h i',
  )

/**
 * Every letter in the outline and the folds must name one of the places. The point g lies on the
 * straight bottom edge between h and f, where four of the folds meet.
 */
export const paperBoat = (): Piece =>
  lowPoly(
    places`a -60 -36, b -26 -36, c 0 -96, d 26 -36, e 60 -36, f 38 0, g 0 0, h -38 0`,
    'a b c d e f g h',
    'b c d, b d g, b g h, d f g, a b h, d e f',
  )

/**
 * The sheet comes first, then what is cut from it. The moon follows an outer arc round its left
 * side and returns on an inner one centred 5.9 farther right. Their leftmost points are 27.4 and
 * 34, so it is 6.6 thick there.
 */
export const stencil = (): Piece =>
  paned(
    box(-56, -92, 56, 0).chamfered(4),
    octagon(3.6).at(0, -82),
    star(5, 18, 7.6).at(-32, -44),
    half`0 -57, 7 -63, 13 -61, 15 -54, 11 -46, 0 -32`.at(6, 0),
    k`${arc(12.6, -70, -290, 8, 40, -46)}, ${arc(11.9, 118.3, 241.7, 6, 45.9, -46)}`,
  )

/**
 * Twelve wedges stand 30 degrees apart. The sides of a wedge run parallel to the 15 degree line,
 * about 1.4 inside it, so the gaps stay about 2.8 wide from hub to rim.
 */
export const colourWheel = (): Piece[] =>
  around(12, k`17.8 -3.3, 50.6 -12.1, 52.9 -7, 53.4 0, 52.9 7, 50.6 12.1, 17.8 3.3`.straight())

/**
 * Each band is 3 high about its y: -60.5 gives -62 to -59.
 */
export const facetedCrayon = (): Piece =>
  paned(
    half`0 -80, 4 -80, 8 -66, 8 0, 0 0`,
    [-60.5, -53.5, -12.5, -6.5].map((y) => box(-5, y - 1.5, 5, y + 1.5)),
    half`0 -40, 5 -36, 5 -31, 0 -35`,
  ).turned(18)

/**
 * The crimped end and the body get the same turn, which keeps them in line; the cap and the paint
 * are placed as they lie.
 */
export const facetedTube = (): Piece[] => [
  ...[
    paned(k`-27 42, 27 42, 27 52, -27 52`),
    paned(
      k`-26 38.6, 26 38.6, 20 -16, 8 -26, 8 -36, -8 -36, -8 -26, -20 -16`,
      k`-12 -6, 12 -6, 15 22, -15 22`,
    ),
  ].map((piece) => piece.turned(-125)),
  paned(k`50 30, 68 30, 71 52, 47 52`, box(57.4, 36, 60.6, 46)),
  paned(k`-44 26, -34 20, -30 27, -36 34, -26 38, 30 38, 36 42, 36 48, 30 52, -36 52, -48 47, -52 38`),
]

/**
 * A single half outline draws the crossbar, a slanting leg and half of the middle leg.
 */
export const facetedEasel = (): Piece[] => [
  paned(half`0 -128, 4.2 -117, 0 -117`),
  paned(box(-34, -114, 34, -60), k`-28 -66, -14 -88, -6 -78, 6 -96, 28 -66`, octagon(5).at(18, -102)),
  paned(half`0 -57.4, 42 -57.4, 42 -52, 24.6 -52, 40 0, 35.2 0, 19.8 -52, 2.4 -52, 2.4 0, 0 0`),
]
