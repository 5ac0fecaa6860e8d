// Turtles and tortoises. They face right and stand on the line y = 0.
import { dot, fused, k, layered, type Piece, placed, slot } from '../../../drawing'
import { plated } from '../../../kits/animals/turtle-shells'

/**
 * A six-cornered plate about the origin, so that `placed` can set it down centred on each point.
 * Both arguments are half sizes: `plate(9, 7)` runs from -9 to 9 and from -7 to 7, with flat edges
 * from -4.5 to 4.5 at top and bottom.
 */
const plate = (across: number, down: number): Piece =>
  k`${-across} 0 c, ${-across / 2} ${-down} c, ${across / 2} ${-down} c, ${across} 0 c,
    ${across / 2} ${down} c, ${-across / 2} ${down} c`

/** A high dome that it can shut. */
export const boxTurtle = (): Piece =>
  k`38 -16, 44 -24, 44 -34, 50 -42, 60 -42, 67 -35, 68 -27 c, 60 -25, 54 -22, 50 -13, 42 -9, 42 -4, 48 0 c,
    24 0 c, 24 -7, 16 -8, -16 -8, -20 -7, -20 0 c, -42 0 c, -40 -8, -48 -9, -58 -4 c, -54 -13, -46 -18,
    -44 -32, -34 -48, -16 -58, 4 -60, 24 -52, 36 -36`.holed(
    dot(58, -34, 2.5),
    slot(k`-44 -17, -20 -15, 14 -15, 36 -19`, 3),
    k`-30 -24 c, -27 -36 c, -19 -38 c, -14 -23 c`,
    k`-10 -22.6 c, -14.6 -39 c, -2 -43 c, 8 -39 c, 5 -22.6 c`,
    k`9 -23 c, 12.6 -38 c, 20 -36 c, 28 -25 c`,
    k`-23 -43 c, -14 -52 c, -4 -54.6 c, -4 -47.4 c, -15 -43.4 c`,
    k`0 -54.6 c, 12 -52 c, 20 -44 c, 12 -43 c, 0 -47.4 c`,
  )

/** A heavy hooked head, three keels on its shell, claws and a tail like a saw. */
export const snappingTurtle = (): Piece[] => {
  // Its sole is on y = 0, so moving it only sideways keeps it on the ground. The notches at y -2
  // part the claws, and its top at -22 reaches well into the body.
  const foot = k`-11 -22, 12 -22, 13 -10, 22 -6, 25 0 c, 17 -2 c, 14 0 c, 7 -2 c, 4 0 c, -10 0 c`
  // The three keels are the peaks at x 28, 4 and -24, with dips at 16 and -9 between them.
  const shell = k`50 -24 c, 48 -42, 38 -56 c, 28 -72 c, 16 -66 c, 4 -82 c, -9 -70 c, -24 -79 c, -34 -63 c, -46 -56, -58 -42, -62 -24 c, -40 -18, 20 -18`
  // The outline runs along the back to the hooked beak, returns under the belly and climbs the
  // teeth of the tail.
  const body = fused(
    k`-46 -36, 34 -36, 48 -42, 58 -56, 72 -66, 90 -66, 104 -56, 110 -42 c, 106 -32 c, 101 -40 c, 86 -38, 82 -36 c, 92 -30, 100 -24 c, 92 -16, 74 -16, 58 -16,
      44 -9, -44 -8, -62 -6, -84 -3, -112 -2 c, -104 -15 c, -90 -16 c, -88 -27 c, -76 -23 c, -72 -34 c, -60 -28 c`,
    foot.at(34, 0),
    foot.at(-38, 0),
  ).holed(dot(84, -54, 3.6))
  // The x values mirror each other about -3, the `x` given to `plated`: 44 pairs with -50, and 16
  // with -22. Shift one and the others must follow. `as const` keeps each row a fixed triple
  // instead of a plain number array.
  const seams = [
    [0, 44, -38],
    [1, 16, -26],
    [2, -22, -26],
    [3, -50, -38],
  ] as const
  // The plated shell is a nested list, so its pieces form one layer above the body. They are
  // raised by 4 only after plating, which lets outline, centre and seams share the same
  // coordinates.
  return layered(
    [
      plated(shell, { x: -3, y: -46, across: 18, down: 12, seams, wide: 5.6 }).map((piece) =>
        piece.at(0, -4),
      ),
      body,
    ],
    { gap: 4.7, opening: 2.4 },
  )
}

/** It stretches its neck out of a saddle of a shell. */
export const giantTortoise = (): Piece =>
  k`36 -30, 42 -42, 46 -58, 50 -72, 58 -78, 68 -77, 75 -70, 75 -63, 67 -60, 60 -58, 57 -44, 52 -28, 46 -18,
    45 -8, 48 0 c, 24 0 c, 23 -10, 16 -14, -20 -14, -25 -10, -25 0 c, -49 0 c, -48 -12, -50 -18, -58 -16 c,
    -55 -24, -50 -30, -50 -42, -40 -58, -22 -68, -2 -69, 14 -64, 26 -58, 36 -60, 42 -54 c, 36 -44`.holed(
    dot(65, -69, 2.4),
    slot(k`-50 -26, -24 -23, 8 -23, 34 -28`, 3),
    placed(plate(9, 7), k`-29 -38, -7 -39, 15 -39`),
    placed(plate(8, 5.6), k`-18 -54, 4 -56`),
  )

/** A round head with a large eye. */
export const youngTurtle = (): Piece[] => [
  k`30 -24, 31 -38, 36 -50, 48 -54, 60 -47, 64 -36, 60 -25, 50 -20, 40 -17, 38 -8, 40 0 c, 20 0 c, 20 -7,
    12 -7, -8 -7, -12 -6, -12 0 c, -32 0 c, -32 -8, -42 -7, -47 -11, -40 -16, -36 -24, -30 -40, -16 -50,
    0 -52, 14 -46, 22 -36, 25 -26`.holed(
    dot(50, -38, 6.6),
    slot(k`-34 -16, -12 -14, 8 -14.6, 24 -18`, 2.8),
    placed(plate(7.4, 6), k`-17 -30, 1 -38, 11 -27`),
  ),
  dot(51, -38, 3),
]
