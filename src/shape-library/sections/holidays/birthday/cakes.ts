// Cakes and cupcakes with their candles.
import {
  behind,
  both,
  box,
  fringe,
  fused,
  half,
  k,
  layered,
  type Node,
  type Piece,
  slot,
  stroke,
} from '../../../drawing'
import { candle } from '../../../kits/festive'

/** Drops that hang from icing: their middle, half their width, their length. */
type Drips = readonly (readonly [x: number, across: number, length: number])[]

/** Icing that runs down a cake; its upper edge may carry something. */
const icing = (across: number, top: number, thick: number, drips: Drips, edge: Piece = k``): Piece => {
  const foot = top + thick
  const drops = drips
    .toSorted(([a], [b]) => b - a)
    .flatMap(([x, wide, length]): Node[] => [
      ...k`${x + wide} ${foot} c, ${x + 0.96 * wide} ${foot + 0.55 * length},
        ${x + 0.62 * wide} ${foot + 0.92 * length}, ${x} ${foot + length},
        ${x - 0.62 * wide} ${foot + 0.92 * length}, ${x - 0.96 * wide} ${foot + 0.55 * length},
        ${x - wide} ${foot} c`,
    ])
  return k`${-across} ${top} c, ${edge}, ${across} ${top} c, ${across} ${foot} c, ${drops},
    ${-across} ${foot} c`
}

const tier = (across: number, foot: number, top: number, thick: number, drips: Drips, edge?: Piece) =>
  layered([icing(across, top, thick, drips, edge), box(-across, top + 2, across, foot)])

/** What a cake stands on. */
const board = (across: number, foot: number) =>
  fused(
    k`${-across} 2.6 c, ${across} 2.6 c, ${across - 2.4} 6.4 c, ${2.4 - across} 6.4 c`,
    k`${-foot} 5 c, ${foot} 5 c, ${foot - 3} 11 c, ${3 - foot} 11 c`,
  )

export const tieredCake = () => [
  tier(40, 0, -24, 7, [
    [-27, 4.2, 7],
    [-9, 4.2, 10],
    [9, 4.2, 6.5],
    [27, 4.2, 9],
  ]),
  tier(30, -26.4, -46.4, 6.5, [
    [-17, 4, 8],
    [0, 4, 5.5],
    [17, 4, 8.5],
  ]),
  tier(20, -48.8, -64.8, 6, [
    [-9, 4, 6.5],
    [9, 4, 8],
  ]),
  board(46, 13),
  candle(-11, -67.4, 13),
  candle(0, -67.4, 16),
  candle(11, -67.4, 13),
]

export const cakeSlice = () => {
  const top = k`-46 -6 c, 12 -54 c, 44 -34 c`
  const [stick, flame] = candle(8, -29, 18, { width: 4.2, burns: 10 })
  const layer = (share: number) => slot(k`-39 ${28 * share - 7}, 40.6 ${32 * share - 34}`)
  const side = k`-46 -4.5 c, 44 -34 c, 44 -2 c, -46 22 c`.holed(layer(0.36), layer(0.68))
  return [behind(top, [stick, flame]), behind(side, [top]), stick, flame]
}

export const dripCake = () => [
  tier(
    30,
    0,
    -46,
    8,
    [
      [-21, 3.2, 13],
      [-7, 3.3, 20],
      [7, 3.2, 10],
      [21, 3.3, 17],
    ],
    fringe(k`-29 -46, 29 -46`, 5, 3, { style: 'soft' }),
  ),
  board(38, 12),
  candle(-8, -54.2, 20, { width: 4, burns: 10 }),
  candle(8, -54.2, 20, { width: 4, burns: 10 }),
]

export const cakeOnStand = () => {
  const hem = fringe(k`32 -26.6, -32 -26.6`, 5, 2.6, { style: 'soft' })
  return [
    half`0 -24, 44 -24 c, 44 -20 c, 8 -18.4 c, 4.4 -14, 3.6 -7, 5.4 -4.4, 18 -2.8 c, 18 0 c, 0 0`,
    layered([
      icing(32, -54, 6, [
        [-20, 4, 6],
        [-4, 4, 9],
        [12, 4, 6.5],
        [26, 3, 5],
      ]),
      k`-32 -54 c, 32 -54 c, 32 -26.6 c, ${hem}, -32 -26.6 c`,
    ]),
    [-20, -10, 0, 10, 20].map((x, i) => candle(x, -56.6, i % 2 ? 15 : 12, { width: 3.6, burns: 8 })),
  ]
}

/** A pleated paper cup, by half its width above and below. */
const wrapper = (top: number, foot: number, high: number, pleats: Piece): Piece =>
  k`${-top} ${-high} c, ${top} ${-high} c, ${foot} 0 c, ${-foot} 0 c`.holed(
    both([...pleats].map(({ x, y }) => slot(k`${x} ${4.5 - high}, ${y} -3.5`, 2.4))),
  )

export const cupcakeSwirl = () =>
  layered([
    half`0 -82 c, 4 -78, 9 -70.6, 12 -65, 12.4 -62.4, 11.8 -60, 10 -58.6 c, 16 -56, 20 -51.4, 20.6 -47.4,
      20 -45, 18.6 -43.6 c, 24 -40.6, 26.6 -36, 26.6 -32, 25 -27.6, 20 -25.6 c, 0 -25.6`.holed(
      slot(k`-20 -31, -4 -35.6, 11 -40.4`, 2.6),
      slot(k`-13 -46, 0 -50.6, 9 -55`, 2.5),
      slot(k`-6.4 -60.4, 3 -63.6, 7 -66.4`, 2.4),
    ),
    wrapper(21, 14.5, 30, k`13 9.4, 5.4 3.9`),
  ])

/** Sugar on icing, as a hole. */
export const sprinkle = (x: number, y: number, degrees: number): Piece =>
  stroke(2.6, k`0 -1.7, 0 1.7`).at(x, y, degrees)

export const cupcakeCandle = () => {
  const beads = fringe(k`27 -27, -27 -27`, 7, 3.4, { style: 'soft' })
  return [
    layered([
      k`-27 -27 c, -26 -36, -20 -45, -10 -50.6, 0 -52, 10 -50.6, 20 -45, 26 -36, 27 -27 c, ${beads}`.holed(
        sprinkle(-15, -37, 40),
        sprinkle(-4, -43, -25),
        sprinkle(9, -38, 70),
        sprinkle(18, -33, -35),
      ),
      wrapper(22, 15.5, 28, k`13.3 9.8, 4.6 3.4`),
    ]),
    candle(0, -54.6, 17, { width: 4.4, burns: 10 }),
  ]
}

export const cupcakeTower = () => {
  const cupcake = (x: number, y: number) =>
    [
      k`-6.6 -10 c, 6.6 -10 c, 5 0 c, -5 0 c`,
      half`0 -21.4, 3.6 -20.6, 6.6 -17.8, 8 -14.6, 8 -12.2 c, 0 -12.2`,
    ].map((piece) => piece.at(x, y))
  const plate = (y: number, across: number) => stroke(3.6, k`${-across} ${y}, 0 ${y + 1.2}, ${across} ${y}`)
  const cupcakes = [
    [-33, -13, 13, 33].flatMap((x) => cupcake(x, -7.6)),
    [-19, 19].flatMap((x) => cupcake(x, -41.6)),
    cupcake(0, -75.6),
  ].flat()
  const stand = fused(
    plate(-3, 46),
    plate(-37, 34),
    plate(-71, 22),
    stroke(3.6, k`0 -1, 0 -72`, 'butt'),
    k`-12 -1.6 c, 12 -1.6 c, 15 2.2 c, -15 2.2 c`,
  )
  return layered([cupcakes, stand])
}
