// Coffee and tea in straight edges.
import { half, joined, k, oval, type Piece, paned, single, strip, without } from '../../../drawing'

/**
 * The second shape is the opening of the handle and the third a facet of the bowl. The saucer
 * starts 3.5 below the foot of the cup.
 */
export const facetedCup = (): Piece[] => [
  paned(
    k`-22 -50, 22 -50, 21.2 -45, 33 -45, 37 -41, 37 -31, 32 -26.5, 18.2 -26, 12 -16, -12 -16, -18 -24`,
    k`20.6 -41, 31.5 -41, 33 -38.5, 33 -33, 30.5 -30.5, 19.4 -30.5`,
    k`-15 -45, -5 -45, -12.5 -25`,
  ),
  paned(k`-40 -12.5, 40 -12.5, 34 -6, -34 -6`),
]

/**
 * The crease ends at 36 to either side, inside the oval's 42, so the rim of the bean stays in one
 * piece.
 */
export const facetedBean = (): Piece =>
  paned(
    oval(42, 29, 16, 11.25),
    k`-36 2.4, -20 -5, -6 -5, 6 1.4, 20 1.4, 36 -5.6, 36 -1, 21 7, 5 7, -7 0.6, -19 0.6, -34 7`,
  ).turned(-32)

/**
 * Spout and handle begin inside the body, so that joining them leaves a single outline.
 */
export const facetedTeapot = (): Piece[] => [
  single(
    joined(
      half`0 -52, 15 -51, 28 -46, 37 -36, 40 -24, 37 -12, 28 -3, 18 0, 0 0`,
      k`30 -30, 44 -33, 50 -44, 55 -56, 66 -56, 62 -40, 54 -24, 42 -14, 30 -8`,
      strip(6.4, k`-30 -40, -44 -46, -56 -41, -60 -29, -53 -17, -34 -12`),
    ),
  ),
  paned(half`0 -74, 4 -73, 6 -69, 4 -65, 12 -62, 20 -55, 0 -55`),
]

/**
 * The strip reaches 1.1 times the half-width, past both ends of the oval, so it cuts right
 * through. With across = 21 it runs from -23.1 to 23.1; a shorter one would leave the halves
 * connected.
 */
const beanHalves = (across: number, down: number): Piece[] =>
  without(
    oval(across, down, 14),
    strip(
      4.4,
      k`${-1.1 * across} ${0.1 * down}, ${-0.4 * across} ${-0.22 * down}, ${0.4 * across} ${0.22 * down},
        ${1.1 * across} ${-0.1 * down}`,
    ),
  )

export const facetedCoffeeBag = (): Piece[] => [
  paned(k`-30 -100, 30 -100, 30 -89, -30 -89`),
  paned(
    k`-28 -85, 28 -85, 33 -6, 28 0, -28 0, -33 -6`,
    beanHalves(21, 15).map((piece) => piece.at(0, -43, -50)),
  ),
]
