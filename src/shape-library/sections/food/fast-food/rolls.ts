// Burgers and what else lies in bread.
import { corner, fused, half, k, layered, type Node, oval, type Piece, stroke } from '../../../drawing'
import { foodPen } from '../../../kits/pens'

const { slot, dot } = foodPen

/** The upper half of a bun with its sesame; it lies on the origin. */
const crown = (height: number): Piece => {
  // The second number is a share of the height, so the seeds rise and sink with the bun: 0.62 in a
  // crown of 52 gives y -32.2. The x places are fixed, as is the width of the bun.
  const seeds = [
    [-26, 0.62, -35],
    [-4, 0.8, 10],
    [20, 0.66, 40],
    [-38, 0.3, 60],
    [6, 0.4, -20],
    [34, 0.3, -50],
  ].map(([x, up, turn]) => dot(x, -up * height, 3.4, 2, turn))
  return half`0 ${-height}, 25 ${-0.9 * height}, 43 ${-0.64 * height}, 51 ${-0.3 * height}, 52 0 c, 26 0.8,
    0 1`.holed(seeds)
}

/** Lobes from right to left with notches between them. */
const ruffle = (count: number, step: number, depth: number): Node[] =>
  Array.from({ length: count }, (_, i): Node[] => {
    // The lobes are centred on 0: 8 of them at a step of 14 run from 49 down to -49. A notch sits
    // half a step further left and 5 higher, and the one after the last lobe is sliced off so that
    // the edge ends on a lobe.
    const x = step * ((count - 1) / 2 - i)
    return [{ x, y: depth }, corner({ x: x - step / 2, y: depth - 5 })]
  })
    .flat()
    .slice(0, -1)

const lettuce = (): Piece => k`-56 0 c, 0 -0.5, 56 0 c, 59 6, 55 11, ${ruffle(8, 14, 13)}, -55 11, -59 6`

/** A slice that hangs down where it has melted: the places run from right to left. */
const cheese = (...drips: readonly number[]): Piece =>
  k`-55 0, 55 0, 55 7, ${drips.flatMap((x) => [...k`${x + 7} 7, ${x} 18, ${x - 7} 7`])}, -55 7`.cornered()

const patty = (): Piece => half`0 -0.5, 30 0, 55 2 c, 57 8, 55 14 c, 30 15.5, 0 16`

const heel = (): Piece => half`0 -0.5, 25 -0.4, 51 0 c, 50 6, 44 11, 22 12.5, 0 13`

/**
 * Order matters where parts overlap: the lettuce hangs to -25.5, over the top of the cheese at
 * -26, and the cheese drips to -8, over a patty that starts near -22.
 */
export const cheeseburger = (): Piece[] =>
  layered([
    crown(52).at(0, -42),
    lettuce().at(0, -38.5),
    cheese(38, -20).at(0, -26),
    patty().at(0, -22),
    heel().at(0, -4),
  ])

export const doubleBurger = (): Piece[] =>
  layered([
    crown(50).at(0, -82),
    cheese(30, -26).at(0, -78),
    patty().at(0, -74),
    cheese(12, -34).at(0, -55),
    patty().at(0, -51),
    lettuce().at(0, -33),
    heel().at(0, -17),
  ])

export const hotDog = (): Piece[] => {
  const mustard = Array.from({ length: 11 }, (_, i): Node => {
    // The square of x follows the bend of the sausage, and odd and even points swing 2.6 to either
    // side of it. At x 0 the middle line is -30.5, as in the stroke below.
    const x = 8.8 * i - 44
    return { x, y: 0.0028 * x ** 2 - 30.5 + (i % 2 ? 2.6 : -2.6) }
  })
  return layered([
    stroke(17, k`-58 -20, -30 -28, 0 -30.5, 30 -28, 58 -20`).holed(slot(mustard, 2.8)),
    half`0 -47, 24 -46, 41 -41, 50 -26, 46 -10, 31 -1.5, 0 0.5`,
  ])
}

export const subRoll = (): Piece[] => {
  // Each number gives a low corner and, 8 further left, a round point 5 higher. The numbers fall
  // by 16, so the points stay evenly spaced from right to left.
  const slices = [52, 36, 20, 4, -12, -28, -44].flatMap((x) => [corner({ x, y: -14 }), { x: x - 8, y: -19 }])
  return layered([
    half`0 -60, 30 -59, 50 -54, 59 -44, 60 -34 c, 0 -32.5`.holed(
      [-28, 0, 28].map((x) => slot(k`${x - 4} -41.5, ${x + 4} -54`, 3)),
    ),
    k`-58 -30 c, 58 -30 c, 61 -24, ${ruffle(9, 13.5, 0).map((node) => ({ ...node, y: node.y - 17 }))},
      -61 -24`,
    k`-56 -27 c, 56 -27 c, 58 -21, ${slices}, -58 -21`,
    half`0 -14.5, 58 -14 c, 56 -5, 44 -0.5, 0 0.5`,
  ])
}

/**
 * The stick ends at y -84, below the top of the bread, so it goes first to lie in front. The
 * lettuce is lifted by 23.5, and its lobes hang over the ham, which starts at -25.3.
 */
export const clubSandwich = (): Piece[] =>
  layered([
    fused(stroke(3.8, k`-8 -124, -8 -84`), oval(8, 9.6, 14).at(-8, -116)),
    k`-56 -52 c, -20 -98, -14 -101, -8 -98, 56 -52 c, 57 -37 c, 0 -36.6, -57 -37 c`.holed(
      slot(k`-43 -46, 43 -46`, 3),
    ),
    k`-58 -35 c, 58 -35 c, 61 -30, ${ruffle(9, 13, 0).map((node) => ({ ...node, y: node.y - 23.5 }))},
      -61 -30`,
    half`0 -25.3, 60 -25 c, 62 -21, 60 -17 c, 0 -16.7`,
    k`-57 -14 c, 57 -14 c, 52 0 c, -52 0 c`,
  ])
