// Turtles and tortoises. They face right and stand on the line y = 0.
import { dot, fused, k, layered, type Piece, placed, slot } from '../../../drawing'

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

/** A heavy hooked head with open jaws, a ridged shell with a rim, claws and a tail like a saw. */
export const snappingTurtle = (): Piece[] => {
  const foot = k`-8 -16, 9 -16, 10 -8, 18 -5, 21 0 c, 14 -2 c, 12 0 c, 6 -2 c, 4 0 c, -9 0 c`
  const shell =
    k`44 -22 c, 46 -36, 34 -48 c, 25 -62 c, 13 -56 c, 2 -70 c, -10 -59 c, -24 -68 c, -31 -53 c, -46 -50, -56 -34,
      -58 -22 c, -40 -17,
    28 -17`.holed(placed(plate(8.4, 7), k`-28 -36, -6 -40, 16 -36`))
  const body = fused(
    k`-50 -38, 28 -38, 42 -47, 54 -56, 68 -63, 86 -60, 99 -49, 104 -35, 101 -25 c, 95 -34 c, 80 -37, 72 -35 c, 84 -25,
      94 -15 c,
      88 -7, 72 -8, 56 -12, 44 -8, -42 -7, -56 -5, -80 -2, -108 -2 c, -102 -14 c, -89 -15 c, -86 -25 c, -74 -21 c,
      -70 -30 c,
      -60 -26 c`,
    foot.at(30, 0),
    foot.at(-38, 0),
  ).holed(dot(79, -49, 3.4, 3))
  return layered([shell.at(0, -7), body], { gap: 4.4 })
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
