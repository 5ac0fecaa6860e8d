// Wine and beer, in glasses and in bottles.
import { arc, both, box, fused, half, k, layered, type Piece, placed, stroke } from '../../../drawing'
import { foodPen } from '../../../kits/pens'
import { drips } from '../../../kits/sweets'
import { iceCube } from './garnish'

const { slot } = foodPen

/**
 * The window covers the empty part of the bowl, from -102.5 to -79.5 in the middle. What stays
 * solid below it reads as the wine.
 */
export const redWine = (): Piece =>
  half`0 -106, 25 -106 c, 30.4 -95, 33 -82, 30 -65, 19 -54, 3 -48 c, 2.6 -10 c, 10 -4.6, 21 -2 c, 21 0 c,
    0 0`.holed(half`0 -102.5, 22.6 -102.5 c, 26.4 -94, 29.2 -82 c, 0 -79.5`)

/**
 * The label is an opening that leaves 3.4 of the bottle on either side, 17 against 13.6. The cap
 * is a separate piece, 3.4 above the shoulder.
 */
export const wineBottle = (): Piece[] => [
  half`0 -92, 6 -92 c, 6 -86, 8 -77, 14.6 -69, 17 -60, 17 -34, 17 -5, 15.2 -1.4, 11 0 c, 0 0`.holed(
    box(-13.6, -50, 13.6, -18),
  ),
  half`0 -112, 6.8 -112 c, 6.8 -106 c, 6.2 -106 c, 6.2 -95.4 c, 0 -95.4`,
]

export const champagneBucket = (): Piece[] => {
  // Drawn for the right side; both supplies the left one.
  const ear = stroke(4, k`32 -44, 42 -44, 42 -32, 30 -30`, 'butt')
  // The box is 2 wider than the neck on either side and forms the collar under the mouth.
  const bottle = fused(
    half`0 -138, 6 -138 c, 6 -112 c, 7 -102, 14 -92, 15.6 -80, 15.6 -24 c, 0 -24`,
    box(-8, -134, 8, -127, 1.5),
  )
  // Order matters: the bottle's foot at -24 lies well inside the bucket and is hidden because rim
  // and bucket come before it. The ice comes last and gives way to all of them.
  return layered(
    [
      box(-39, -62, 39, -52, 3),
      fused(k`-34 -49 c, 34 -49 c, 25 0 c, -25 0 c`, both(ear)),
      bottle.turned(-20, 0, -20),
      [iceCube(11, -67, 16, 14, 2), iceCube(29, -66, -20, 14, 2)],
    ],
    { gap: 2.9 },
  )
}

export const beerMug = (): Piece[] => {
  // The foam's lower edge is level at -66, apart from two drips of different length.
  const edge = drips(24, () => -66, [
    [14, 9, 4.4],
    [-11, 6, 4],
  ])
  // The foam lies in front, and its edge at -66 covers the mug's top at -70. The six flutes are
  // holes 5 wide set 12 apart, which leaves 7 between them.
  return layered([
    k`-27 -68, -28.6 -77, -22 -84.4, -12 -83 c, -9 -89.6, 2 -93, 11 -86 c, 20 -89.4, 30 -81, 28.4 -72,
      27.5 -66, ${edge}`,
    fused(
      half`0 -70, 24 -70 c, 26 -8 c, 26 0 c, 0 0`,
      stroke(6.2, k`22 -62, 38 -62, 44 -48, 42 -28, 22 -20`, 'butt'),
    ).holed(placed(stroke(5, k`0 -4, 0 4`), k`-12 -48, 0 -48, 12 -48, -12 -27, 0 -27, 12 -27`)),
  ])
}

/**
 * The cap's lower edge goes up and down between -120.2 and -122.2 for the crimps, and stays at
 * least 2.2 above the bottle's mouth at -118.
 */
export const beerBottle = (): Piece[] => [
  half`0 -118, 5.6 -118 c, 5.2 -112, 5 -92, 8 -78, 13 -70, 15 -59, 15 -30, 15 -5, 13.6 -1.4, 10 0 c,
    0 0`.holed(box(-11.6, -48, 11.6, -20)),
  half`0 -128, 6.6 -128 c, 7.4 -122 c, 4.4 -120.2 c, 2.2 -122.2 c, 0 -120.2`,
]

/** The pint bulges under its rim. */
export const stout = (): Piece[] => [
  k`${arc(22, 180, 360, 8, 0, -98, 5)}, 23 -91, 23.4 -83.6 c, -23.4 -83.6 c, -23 -91`,
  half`0 -80.6, 23.6 -80.6 c, 26.4 -73, 26 -67, 22 -60, 20.4 -42, 18.2 -10, 16.4 -2, 12 0 c, 0 0`.holed(
    slot(k`-15 -54, -12.6 -18`, 3),
  ),
]
