// Fast food in straight edges.
import { half, k, ngon, type Piece, paned, strip } from '../../../drawing'
import { facetedDisc } from '../../../kits/motifs'

const hexagon = (x: number, y: number, radius: number): Piece => ngon(6, radius, 0).at(x, y)

export const facetedBurger = (): Piece[] => {
  // The teeth run from x 49 to -49, right to left, because the outline has just come down its
  // right side. An odd count puts both ends at y -30 and keeps the edge symmetrical.
  const teeth = Array.from({ length: 15 }, (_, i) => ({ x: 49 - 7 * i, y: i % 2 ? -36 : -30 }))
  return [
    paned(
      half`0 -96, 17 -94, 33 -88, 46 -77, 54 -63, 56 -49, 0 -49`,
      [
        [-26, -72],
        [-8, -83],
        [12, -76],
        [30, -67],
        [-2, -64],
      ].map(([x, y]) => k`-4 0, 0 -2.4, 4 0, 0 2.4`.at(x, y)),
    ),
    paned(k`-58 -45, 58 -45, 58 -38, ${teeth}, -58 -38`),
    paned(k`-55 -26, 55 -26, 58 -20, 55 -14, -55 -14, -58 -20`),
    paned(k`-54 -10.6, 54 -10.6, 52 -2, 45 4, 34 6, -34 6, -45 4, -52 -2`),
  ]
}

/**
 * The slice is built upright and turned last, so its discs tilt with it and the gap of 4 between
 * cheese and crust stays even.
 */
export const facetedPizza = (): Piece[] =>
  [
    paned(
      k`-42 -78, 42 -78, 4 8, 0 12, -4 8`,
      facetedDisc(8.4, 10).at(-16, -60),
      facetedDisc(8.4, 10).at(15, -54),
      facetedDisc(7.4, 10).at(-2, -30),
    ),
    paned(k`-50 -90, -45 -97, -30 -101, 0 -103, 30 -101, 45 -97, 50 -90, 46 -82, -46 -82`),
  ].map((piece) => piece.turned(16))

export const facetedFries = (): Piece[] => {
  // This line runs 3.4 above the carton's V-shaped mouth, with the same slope of 12 in 44. At x 30
  // it gives -57.4 - 8.2 = -65.6.
  const rim = (x: number) => -57.4 - (12 * Math.abs(x)) / 44
  const fries = [
    [-30, 26, -5],
    [-18, 40, -2],
    [-6, 34, 0],
    [6, 46, 1],
    [18, 36, 3],
    [30, 30, 6],
  ].map(([x, height, lean]) => {
    // Both lower corners follow the rim separately, so the foot is slanted like the mouth. The
    // lean moves just the upper corners. No fry crosses x 0, where the slope changes sign.
    const [left, right, top] = [x - 3.6, x + 3.6, rim(x) - height]
    return paned(k`${left} ${rim(left)}, ${right} ${rim(right)}, ${right + lean} ${top},
      ${left + lean} ${top}`)
  })
  return [paned(k`-44 -66, 0 -54, 44 -66, 30 0, -30 0`), ...fries]
}

export const facetedHotDog = (): Piece[] => {
  const mustard = strip(4, k`-42 -6, -30 4, -18 -6, -6 4, 6 -6, 18 4, 30 -6, 42 4`)
  return [
    paned(k`-64 0, -60 -10, -50 -15, 50 -15, 60 -10, 64 0, 60 10, 50 15, -50 15, -60 10`, mustard),
    paned(k`-50 -19, -52 -28, -44 -36, -32 -40, 32 -40, 44 -36, 52 -28, 50 -19`),
    paned(k`-50 19, -52 28, -44 36, -32 40, 32 40, 44 36, 52 28, 50 19`),
  ].map((piece) => piece.turned(-30))
}

/**
 * The lower edge of the top face and the upper edge of the front both fall 4 over 106, which keeps
 * the gap between them at 4 throughout.
 */
export const facetedCheese = (): Piece[] => [
  paned(
    k`-50 -46, 56 -42, 56 0, -50 0`,
    hexagon(-30, -24, 8),
    hexagon(4, -16, 10),
    hexagon(36, -27, 6),
    hexagon(-10, -35, 4),
  ),
  paned(k`-50 -50, -38 -82, -14 -92, 56 -46`, hexagon(-16, -66, 7)),
]
