// Cocktails, what they are mixed in, and spirits.
import { arc, blade, disc, fused, half, k, layered, type Piece, stroke, taper, twig } from '../../../drawing'
import { foodPen } from '../../../kits/pens'
import { citrusSlice, iceCube } from './garnish'

const { slot, dot } = foodPen

/**
 * Olive and pick come first, so they lie in front of the glass and the rim is cut back around
 * them. The hole in the olive is made after fusing and so goes through the pick as well.
 */
export const martini = (): Piece[] =>
  layered([
    fused(
      disc(1, 14).scaled(7.4, 5.8).at(-5, -68, -50),
      stroke(2.8, k`-11 -61, -5 -68, 10 -86, 24 -104`),
    ).holed(dot(-6, -67, 2.2)),
    half`0 -90, 36 -90 c, 3.2 -52 c, 2.6 -10 c, 16 -4, 22 -1.5 c, 22 0 c, 0 0`.holed(
      k`-29.5 -87 c, 1.6 -87 c, -0.6 -83.2 c, -26.2 -83.2 c`,
    ),
  ])

export const umbrellaCocktail = (): Piece[] => {
  // One rib is enough, as the second is its mirror image.
  const rib = k`2.8 -10.5, 7.6 -3.4`
  // The stick reaches 40 below the canopy so that it still ends in the glass once placed. Turned
  // by 28 degrees about 22 -114, its end comes to about 3 -79, below the rim at -96.
  const umbrella = fused(
    k`-22 0 c, -16 -9, -8 -14, 0 -16 c, 8 -14, 16 -9, 22 0 c, 14.6 -3.2, 7.3 0 c, 0 -3.2, -7.3 0 c,
      -14.6 -3.2`,
    stroke(3.6, k`0 -6, 0 40`, 'butt', 'round'),
  ).holed(slot(rib, 2.4), slot(rib, 2.4).mirrored())
  // Umbrella and straw come before the glass and therefore cross in front of its rim.
  return layered([
    umbrella.at(22, -114, 28),
    stroke(4.4, k`-6 -60, -10 -100, -18 -120`, 'butt'),
    half`0 -96, 19 -96 c, 21 -86, 24 -72, 19 -50, 9 -30, 7.4 -25 c, 9.4 -20.5, 6 -16 c, 4 -12, 4 -6 c,
      12 -3.4, 18 -1.6 c, 18 0 c, 0 0`.holed(k`-16 -93 c, 16 -93 c, 16.8 -88 c, -16.8 -88 c`),
  ])
}

export const margarita = (): Piece[] => {
  // Seven teeth share the width of 82, so a tooth is 11.7 wide with its tip in the middle. The
  // last one starts at 29.3, and the corner at 41 -89.8 in the outline below completes it.
  const crystals = Array.from({ length: 7 }, (_, i) => {
    const x = (82 * i) / 7 - 41
    return k`${x} -89.8 c, ${x + 41 / 7} -94.4 c`
  })
  // The salt's lower edge at -86.4 stays 2.4 above the bowl, so it reads as a crust of its own.
  return layered([
    citrusSlice(13, 210, 270, 330).at(34, -98),
    k`${crystals.flatMap(({ nodes }) => nodes)}, 41 -89.8 c, 41 -86.4 c, -41 -86.4 c`,
    half`0 -84, 40 -84 c, 37 -75, 27 -69, 13 -66 c, 16 -60, 13 -52, 4 -48 c, 3 -8 c, 12 -4.6, 21 -2 c, 21 0 c,
      0 0`.holed(k`-33 -80.5 c, 33 -80.5 c, 28.5 -76.4 c, -28.5 -76.4 c`),
  ])
}

export const mojito = (): Piece[] => {
  // Half a slice with its flat side up. The position is built in and has to agree with the one in
  // cell.
  const slice = (radius: number) => k`${-radius} 0 c, ${radius} 0 c, ${arc(radius, 25, 155, 6)}`.at(28, -106)
  // Turns of 60 and 120 degrees point downwards, into the round side of the slice.
  const cell = (turn: number) => slot(k`4 0, 10.5 0`, 2.4).at(28, -106, turn)
  const mint = (length: number) =>
    blade(length, 0.42 * length, k`0.06 0.55, 0.3 0.98, 0.6 0.8, 0.85 0.36`, {
      stalk: 2.5,
      foot: 1.6,
      rib: [0.24, 0.68],
    })
  // The small slice lies in front of the large one, of which a ring is left as the rind. The mint
  // comes last, so the part of its stem below the rim is hidden behind the glass.
  return layered([
    slice(14).holed(cell(60), cell(120)),
    slice(20),
    half`0 -100, 17 -100 c, 15.5 -6 c, 14.4 -1.6, 10 0 c, 0 0`.holed(
      k`-13.5 -96.5 c, 13.5 -96.5 c, 13.5 -91 c, -13.5 -91 c`,
      iceCube(-4, -62, 18, 11),
      iceCube(5, -40, -14, 11),
      dot(-5, -18, 2.8),
      dot(4, -26, 2.4),
    ),
    twig(
      k`-2 -84, -4 -104, -8 -122`,
      taper(3.6, 2.8),
      [
        { at: 0.62, side: 1, leaf: mint(20), lean: 58 },
        { at: 0.62, side: -1, leaf: mint(20), lean: 58 },
      ],
      { top: mint(17) },
    ),
  ])
}

/**
 * The cubes come first and cut into the solid drink, whose surface is at -36. Their upper parts
 * stand in the window above it.
 */
export const tumbler = (): Piece[] =>
  layered([
    iceCube(-9, -38, 12, 16, 3),
    iceCube(11, -40, -16, 16, 3),
    half`0 -60, 30 -60 c, 28 -8 c, 27.6 -2.6, 26 0 c, 0 0`.holed(
      k`-26.5 -56.5 c, 26.5 -56.5 c, 25.6 -36 c, -25.6 -36 c`,
    ),
  ])

/**
 * The window stops where the drink begins, and its lower edge sags from -53.6 at the sides to
 * -51.5 in the middle.
 */
export const snifter = (): Piece =>
  half`0 -88, 20 -88 c, 28 -76, 34 -58, 30 -42, 18 -34, 3 -31 c, 2.8 -9 c, 10 -4.4, 20 -1.8 c, 20 0 c,
    0 0`.holed(half`0 -84.5, 18.5 -84.5 c, 25 -72, 29.6 -53.6 c, 0 -51.5`)

/**
 * The parts are not layered. Gaps of 3.4 are built into the coordinates, from -63.4 to -60 and
 * from -84 to -80.6.
 */
export const shaker = (): Piece[] => [
  half`0 -60, 20 -60 c, 19.4 -32, 15.4 -4, 14 -1.2, 11 0 c, 0 0`.holed(slot(k`-12.6 -52, -9.6 -14`, 3.2)),
  half`0 -80.6, 9 -80.6 c, 11 -76, 18 -71, 20 -63.4 c, 0 -63.4`,
  half`0 -98, 6 -97, 9 -92.6, 9 -84 c, 0 -84`,
]
