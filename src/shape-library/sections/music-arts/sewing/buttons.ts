// Buttons, on their card and in their jar.
import { arc, around, both, box, dot, half, k, type Piece, placed, slot, spot } from '../../../drawing'

/** Four holes in a square, or two in a slant. */
const buttonHoles = (radius: number, count: 2 | 4): Piece[] => {
  // Sizes follow the radius, so one rule fits large and small buttons. Four holes at radius 38 lie
  // 10.26 off the centre in x and y, with a radius of 5.7.
  const off = (count === 4 ? 0.27 : 0.24) * radius
  const hole = dot(0, 0, (count === 4 ? 0.15 : 0.16) * radius)
  const slant = [hole.at(-off, -off), hole.at(off, off)]
  return count === 4 ? [...slant, hole.at(off, -off), hole.at(-off, off)] : slant
}

export const fourHoleButton = (): Piece =>
  dot(0, 0, 38)
    .holed(buttonHoles(38, 4), around(4, slot(arc(28.12, 12, 78, 5), 2.6)))
    .detail()

/**
 * Each petal covers 60 degrees: a corner at radius 30, then a curve through 38, 40 and 38. The
 * next petal's corner ends it.
 */
export const flowerButton = (): Piece =>
  k`${[0, 60, 120, 180, 240, 300].flatMap((turn) => [
    { ...spot(30, turn - 120), corner: true as const },
    spot(38, turn - 108),
    spot(40, turn - 90),
    spot(38, turn - 72),
  ])}`.holed(placed(dot(0, 0, 3.4), k`-6.4 -6.4, 6.4 -6.4, -6.4 6.4, 6.4 6.4`))

/**
 * The stitched line is mirrored, but the two holes stay outside that call because they slant.
 */
export const heartButton = (): Piece =>
  half`0 -66 c, 6 -76, 13 -81, 22 -82, 33 -77, 40 -66, 40 -52, 32 -35, 17 -17, 0 -2 c`.holed(
    both(slot(k`5 -61, 12 -70, 22 -73.4, 31 -69, 33.4 -58, 28 -42, 17 -26, 5 -13.6`)),
    dot(-5, -48.4, 3.4),
    dot(5, -39.6, 3.4),
  )

export const buttonCard = (): Piece[] => {
  // Shared by the openings and the buttons, which keeps them aligned. A button of 11.4 in an
  // opening of 14 leaves 2.6 around it.
  const seats = k`-16 -62, 16 -62, -16 -28, 16 -28`
  // The index modulo 3 is 0 for the first and last button, so those get four holes and the two
  // between get two.
  return [
    box(-35, -98, 35, 0, 4).holed(box(-9, -90.2, 9, -85.8, 2), placed(dot(0, 0, 14), seats)),
    ...seats.nodes.map(({ x, y }, i) =>
      dot(x, y, 11.4)
        .holed(buttonHoles(11.4, i % 3 ? 2 : 4).map((hole) => hole.at(x, y)))
        .detail(),
    ),
  ]
}

export const buttonJar = (): Piece[] => {
  // The button is built about the origin and only then turned and moved, so the turn slants its
  // holes without shifting its centre.
  const button = (x: number, y: number, radius: number, turn: number) =>
    dot(0, 0, radius)
      .holed(dot(-0.36 * radius, 0, 1.6), dot(0.36 * radius, 0, 1.6))
      .at(x, y, turn)
      .detail()
  return [
    half`0 -92, 20 -92 c, 20 -88 c, 28 -82, 32 -70, 32 -14, 28 -4, 18 0, 0 0`.holed(
      half`0 -80, 19 -80, 25 -73, 26 -60, 26 -16, 22 -8.4, 12 -6.6, 0 -6.4`,
    ),
    box(-24, -106, 24, -95, 1.6),
    button(-12, -22, 8, 50),
    button(8, -20, 9, -40),
    button(-6, -42, 8.4, 90),
    button(13, -44, 7.6, 30),
    button(-2, -62, 8, -60),
  ]
}
