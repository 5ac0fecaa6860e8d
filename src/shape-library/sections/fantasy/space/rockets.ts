// Rockets, and the people who fly in them. Rockets point up; who stands, stands on the line y = 0.
import {
  behind,
  blunted,
  box,
  disc,
  dot,
  fused,
  half,
  k,
  lowPoly,
  type Piece,
  pane,
  places,
  slot,
  stroke,
  swell,
  taper,
} from '../../../drawing'
import { sparkle } from '../../../kits/festive'

/** Its nozzle ends 3 below the origin. */
const ROCKET = half`0 -100 c, 3 -91, 6.2 -79, 8.4 -68, 9.2 -56, 9.2 -42, 9.2 -28 c, 13.6 -21, 17.6 -12,
  19.6 3 c, 14.4 -3.6, 9.2 -8 c, 9.2 -4 c, 5.6 -4 c, 8 3 c, 0 3`

/**
 * The rocket is enlarged by 1.12, so its nozzle ends 3.36 below -42, at -38.64, and clears the
 * flame that starts at -36. Holes are cut after the move and use the final coordinates.
 */
export const liftOff = (): Piece[] => [
  ROCKET.at(0, -42, 0, 1.12).holed(dot(0, -110, 4.6), slot(k`0 -82, 0 -68`)),
  half`0 -36, 8.4 -36 c, 12.4 -26, 14 -10 c, 9.6 -13, 6.6 -17 c, 4.6 -9, 0 -2 c`.holed(
    half`0 -32 c, 3.4 -26, 0 -17 c`,
  ),
  half`0 0.4, 7 1.2, 12 5.4 c, 17 0.8, 27 0.6, 33 5.4 c, 39 2.4, 46 5.6, 48 12, 46 20 c, 0 20`,
]

/** The bays of a lattice 12 wide, braced by a diagonal each. */
const BAYS = [
  [-107, -89],
  [-83, -68],
  [-65, -50],
  [-47, -32],
]

/**
 * The diagonal changes direction from bay to bay, by the index, so the order of the bays sets the
 * zigzag: even bays slope down to the right, odd ones down to the left.
 */
const braced = ([top, foot]: readonly number[], i: number): Piece[] => {
  // The bays sit 3 inside the tower's sides at -46 and -28, which leaves the posts.
  const [left, right] = [-43, -31]
  const corners =
    i % 2
      ? [
          k`${left} ${top}, ${right} ${top}, ${left} ${foot}`,
          k`${right} ${top}, ${right} ${foot},
        ${left} ${foot}`,
        ]
      : [
          k`${left} ${top}, ${right} ${foot}, ${left} ${foot}`,
          k`${left} ${top}, ${right} ${top},
        ${right} ${foot}`,
        ]
  // A triangle is drawn in by 1.6 before it is cut, so the two beside a diagonal leave a bar
  // between them. The exclamation mark asserts that something remains of it; a bay too small for
  // that would fail here.
  return corners.map(({ nodes }) => k`${blunted(pane(nodes, 1.6)!.nodes)}`.straight())
}

/**
 * The rocket's nozzle ends at y -8.4, above the pad's top at -6, and the arm stops at x 10, short
 * of the hull. Tower and rocket therefore stay separate pieces.
 */
export const onThePad = (): Piece[] => [
  fused(
    k`-46 -3 c, -46 -112 c, -43 -118 c, -31 -118 c, -28 -112 c, -28 -3 c`,
    box(-30, -94, 10, -88),
    k`-50 -6 c, 50 -6 c, 56 0 c, -56 0 c`,
  ).holed(BAYS.flatMap(braced), box(-43, -29, -31, -9)),
  ROCKET.at(20, -11.4).holed(dot(20, -86.4, 3.6)),
]

/**
 * The stages are parted by gaps of 3, at -123, -98 and -62, and facing ends have the same width,
 * so the silhouette carries on across the gaps.
 */
export const inStages = (): Piece[] => [
  half`0 -152, 1.6 -152 c, 1.6 -140 c, 7.6 -123 c, 0 -123`,
  box(-7.6, -120, 7.6, -98).holed(slot(k`-4.6 -108, 4.6 -110`, 2.4)),
  half`0 -95, 7.6 -95 c, 10 -86 c, 10 -62 c, 0 -62`.holed(dot(0, -76, 3.4)),
  half`0 -59, 10 -59 c, 12.6 -55 c, 12.6 -20 c, 21.6 -6 c, 21.6 2 c, 12.6 -3 c, 9 -3 c, 11 3 c, 0 3`.holed(
    slot(k`-8 -42, 8 -46`),
    slot(k`-8 -27, 8 -31`),
  ),
]

const VISOR = k`-4.6 -1, -2.6 -4.8, 1.4 -6.1, 4.6 -3.4, 5 1.4, 2 5.6, -2.6 4.4`

/** A helmet, a suit and its near limbs, and what of the far ones is seen behind them. */
const spaceman = (near: readonly Piece[], far: readonly Piece[], visor: Piece, pack: Piece): Piece[] => {
  const body = fused(...near)
  // The far limbs and the pack are cut by the body before its visor is opened, so nothing behind
  // shows through the helmet.
  return [body.holed(visor), ...[...far, pack].flatMap((piece) => behind(piece, [body]))]
}

/**
 * The figure is put together upright and turned only after its far parts have been cut. The
 * sparkles are added outside that turn and keep their places.
 */
export const spacewalk = (): Piece[] => [
  ...spaceman(
    [
      disc(12, 14).at(2, -33),
      stroke(taper(21, 24), k`0 14, 0 -24`, 'round', 'butt'),
      stroke(swell(9, 9, 8.6), k`5 -14, 17 0, 33 -9`),
      stroke(taper(12, 10), k`2 14, 15 31, 7 54`),
      stroke(9, k`6 55, 16 56`),
    ],
    [
      stroke(taper(8.6, 8.4), k`4 -14, 22 -22, 34 -38`),
      fused(stroke(taper(11, 9), k`-2 14, -8 34, -27 43`), stroke(8.4, k`-27 43, -30 51`)),
    ],
    VISOR.at(5, -33, 0, 1.1),
    fused(
      box(-24, -24, -11, 12, 3),
      stroke(
        2.8,
        k`-18 10 c, -20 28, -34 34, -44 22, -36 8, -42 -8,
      -60 -6`,
        'butt',
        'round',
      ),
    ),
  ).map((piece) => piece.turned(-24)),
  sparkle(10, -62, 6, 0, 0.28),
  sparkle(-44, -40, 5, 10, 0.28),
  sparkle(52, 22, 4.6, 0, 0.28),
]

/**
 * The pole belongs to the near parts, so it fuses with the hand at 25 -70. The cloth starts at x
 * 29, 2.2 clear of the pole's edge.
 */
export const flagOnTheMoon = (): Piece[] => [
  ...spaceman(
    [
      disc(11.4, 14).at(2, -93),
      stroke(taper(21, 24), k`0 -46, 0 -84`, 'round', 'butt'),
      stroke(swell(9, 9, 8.6), k`4 -74, 13 -60, 25 -70`),
      stroke(3.6, k`25 -3, 25 -128`, 'butt'),
      stroke(taper(12, 10), k`3 -46, 8 -26, 8 -7`),
      stroke(9, k`8 -5.4, 15 -5.4`),
    ],
    [fused(stroke(taper(11, 9), k`-3 -46, -9 -26, -15 -7`), stroke(8.4, k`-15 -5, -8 -5`))],
    VISOR.at(5, -93, 0, 1.05),
    box(-24, -84, -11, -50, 3),
  ),
  k`29 -126 c, 42 -129.6, 54 -126, 66 -129 c, 66 -105 c, 54 -102, 42 -105.6, 29 -102 c`,
  k`-54 1 c, -46 1 c, -41 5, -35 6, -29 5, -24 1 c, 54 1 c, 61 4, 65 14 c, -65 14 c, -61 4`,
]

export const helmet = (): Piece[] => {
  const collar = stroke(10, k`-36 -7, -20 -2.6, 0 -1, 20 -2.6, 36 -7`)
  const shell = fused(
    k`-30 -6 c, -36 -22, -36.5 -44, -28 -66, -10 -80, 8 -82, 26 -72, 35 -50, 35 -26, 30 -6 c`,
    box(-6, -8, 8, 8, 2).at(-36, -45, -4),
  )
  // The shell is cut by the collar while that is still solid. With the slots already in it, bits
  // of shell could appear inside them.
  return [
    ...behind(shell.holed(k`-14 -46, -8 -62, 6 -69, 22 -64, 30 -48, 28 -32, 12 -23, -6 -28`), [collar]),
    collar.holed(slot(k`-26 -4, -9 -1.4`, 2.4), slot(k`9 -1.4, 26 -4`, 2.4)),
  ]
}

/**
 * Capitals are the right side and small letters their mirror images, so a corner has to be moved
 * in both. The first string walks the outline down the right and up the left; the second lists the
 * triangles of the hull, from the nose to R and r.
 */
export const angularRocket = (): Piece =>
  lowPoly(
    places`T 0 -108, S 14 -76, s -14 -76, B 14 -40, b -14 -40, F 30 -10, f -30 -10, R 14 -18, r -14 -18, N 8 -18,
      n -8 -18, M 11 -6, m -11 -6`,
    'T S B F R N M m n r f b s',
    'T S s, S B s, s B b, B R b, b R r',
  )
