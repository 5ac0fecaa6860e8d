// Cacti of straight edges with windows.
import { fused, half, k, lowPoly, type Node, placed, places, rhomb, spot } from '../../../drawing'

/**
 * The arm windows sit on the arms' centre lines: the left arm spans x -28 to -16, hence -22, and
 * the right one 18 to 30, hence 24.
 */
export const lowPolySaguaro = () =>
  k`-9 0, -9 -50, -22 -50, -28 -56, -28 -84, -25 -90, -19 -90, -16 -84, -16 -62, -9 -62, -9 -100, -5 -110, 5 -110,
    9 -100, 9 -48, 18 -48, 18 -70, 21 -76, 27 -76, 30 -70, 30 -42, 24 -36, 9 -36, 9 0, 30 0, 30 5, -30 5, -30 0`
    .straight()
    .holed(
      placed(rhomb(4, 7).straight(), k`0 -14, 0 -34, 0 -54, 0 -74, 0 -94`),
      placed(rhomb(3.4, 6).straight(), k`-22 -73, 24 -57`),
    )

export const lowPolyEcheveria = () => {
  // Points are stored by name so that neighbouring facets refer to the very same corner and no
  // cracks can open between them.
  const spots: Record<string, Node> = { O: { x: 0, y: 0 } }
  const outline: string[] = []
  const facets: string[] = []
  for (let i = 0; i < 8; i++) {
    const next = (i + 1) % 8
    spots[`T${i}`] = spot(50, 45 * i - 90)
    spots[`D${i}`] = spot(36, 45 * i - 67.5)
    spots[`I${i}`] = spot(21, 45 * i - 90)
    outline.push(`T${i}`, `D${i}`)
    // Adding 7 steps back by one; `i - 1` would give -1 for the first petal and name a point that
    // doesn't exist. For i = 0 the four facets are D7 T0 I0, T0 D0 I0, D0 I0 I1 and I0 I1 O.
    facets.push(`D${(i + 7) % 8} T${i} I${i}`, `T${i} D${i} I${i}`)
    facets.push(`D${i} I${i} I${next}`, `I${i} I${next} O`)
  }
  return lowPoly(spots, outline.join(' '), facets.join(', '), { sharpest: 26 })
}

/** A flat pad with its spines as small windows, and fruits on the upper edge of the outer ones. */
export const lowPolyPricklyPear = () => {
  const pads = [
    [0, 4, 0, 58, 24, k`0 0.28, -0.42 0.48, 0.42 0.48, 0 0.66`],
    [-13, -45, -34, 48, 20, k`0 0.34, -0.36 0.58, 0.36 0.58`],
    [12, -47, 26, 50, 20, k`0 0.34, -0.36 0.58, 0.36 0.58`],
  ] as const
  // Outline and spines are both given as shares of the pad, but the spines count upwards, hence
  // `-length`: 0.28 on a pad of 58 becomes y -16.24. Only their positions are scaled, so the
  // windows keep one size on pads of any size.
  const grown = pads.map(([x, y, degrees, length, across, spines]) =>
    half`0 -1, 0.5 -0.96, 0.92 -0.74, 0.96 -0.46, 0.6 -0.14, 0.3 0, 0 0`
      .scaled(across, length)
      .straight()
      .holed(placed(rhomb(3.2, 4.8).straight(), spines.scaled(across, -length)))
      .at(x, y, degrees),
  )
  const fruit = k`-3 2, -5.4 -7, -4 -14, 4 -14, 5.4 -7, 3 2`.straight()
  // These are page coordinates, not shares of a pad, so a pad that moves leaves its fruits behind.
  const fruits = [
    fruit.at(-46, -80, -48),
    fruit.at(-28, -87, -22),
    fruit.at(25, -95, 12),
    fruit.at(44, -86, 44),
  ]
  return fused(
    grown.map((piece) => piece.whole()),
    fruits,
  )
    .straight()
    .holed(grown.flatMap(({ holes }) => holes))
}

/**
 * The facet list spans two lines of a template string, and the `replace` folds the line break and
 * its indent into one space. The body ends at y -31 and the pot starts at -27.5, which keeps them
 * 3.5 apart.
 */
export const lowPolyBarrel = () => [
  lowPoly(
    places`A -26 -36, B -30 -51, C -25 -66, D -12 -76, E 0 -78, F 12 -76, G 25 -66, H 30 -51, I 26 -36, J 13 -31,
      K -13 -31, P -12 -53, Q 12 -53, R 0 -64, S 0 -42`,
    'A B C D E F G H I J K',
    `A B P, B C P, C D P, D R P, D E R, E F R, F Q R, F G Q, G H Q, H I Q, I J Q, J S Q, J K S, K P S, K A P, P R S,
      R Q S`.replace(/\s+/g, ' '),
  ),
  k`-24 -27.5, 24 -27.5, 24 -21, 20 -21, 16 0, -16 0, -20 -21, -24 -21`.straight(),
]
