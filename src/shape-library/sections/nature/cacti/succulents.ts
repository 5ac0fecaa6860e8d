// Rosettes of thick leaves.
import { behind, corner, fused, half, k, layered, type Node, spot, strip } from '../../../drawing'
import { flowerpot, mound } from '../../../kits/pots'
import {
  agaveLeaf,
  aloeLeaf,
  echeveriaLeaf,
  haworthiaLeaf,
  leavesFrom,
  plant,
  snakeBlade,
  zebraLeaf,
} from './leaves'

/**
 * `aloeLeaf` is a factory and must be called to get a leaf; without an argument it makes four
 * thorns. In each row the sign of the bend changes with the side, so the rosette curves evenly
 * left and right.
 */
export const aloe = () =>
  fused(
    mound([16, 2], [13, -6], -8),
    leavesFrom(aloeLeaf(), -2, 7.6, [
      [-10, -150, 52, -22],
      [-6, -132, 64, -14],
      [-3, -112, 76, -6],
      [0, -92, 82, 2],
      [3, -70, 76, 8],
      [6, -50, 64, 14],
      [10, -32, 52, 22],
    ]),
  )

export const aloePot = () => {
  const leaves = fused(
    mound([14, -20], [12, -29], -32),
    leavesFrom(aloeLeaf(4), -27, 7.4, [
      [-8, -146, 46, -18],
      [-4, -121, 58, -8],
      [0, -95, 66, 0],
      [4, -69, 58, 8],
      [8, -44, 46, 18],
    ]),
  )
  return layered([flowerpot({ high: 30, rim: 25, foot: 15 }), leaves], { gap: 2.8 })
}

export const agave = () => {
  const front = fused(
    mound([18, 0], [14, -10], -16),
    leavesFrom(agaveLeaf, -8, 8, [
      [-8, -172, 60, 10],
      [-6, -148, 70, 8],
      [-3, -118, 66, 2],
      [3, -62, 66, -2],
      [6, -32, 70, -8],
      [8, -8, 60, -10],
    ]),
  )
  // The back leaves point into the gaps of the front ones: -133 lies midway between -148 and -118,
  // -90 between -118 and -62, and -47 between -62 and -32. At 86 to 88 long against 66 to 70 for
  // those neighbours, their tips show beyond them.
  const back = leavesFrom(agaveLeaf, -8, 8.5, [
    [-3, -133, 86],
    [0, -90, 88],
    [3, -47, 86],
  ])
  return layered([front, back], { gap: 2.6, opening: 1.5 })
}

export const echeveriaTop = () => {
  // The outline opens with the notch at -15 degrees and leaves out one at +15. Leaves stand 30
  // degrees apart, so the next leaf's first point closes this one, and the last leaf closes on the
  // first.
  const leaf = (degrees: number): Node[] => {
    const on = (distance: number, turn: number) => spot(distance, degrees + turn)
    return [
      corner(on(41, -15)),
      on(47, -11.4),
      on(52, -6.6),
      ...[on(54.5, -2.7), on(58, 0), on(54.5, 2.7)].map(corner),
      on(52, 6.6),
      on(47, 11.4),
    ]
  }
  const inner = (degrees: number) =>
    strip(3.2, [
      spot(25, degrees - 18),
      spot(33.06, degrees - 14.04),
      spot(38, degrees),
      spot(33.06, degrees + 14.04),
      spot(25, degrees + 18),
    ]).cornered()
  // The six inner arcs each span 36 of their 60 degrees, so solid bridges of 24 degrees remain
  // between them and hold the centre in place. Starting at -85 sets them 5 degrees off the axes of
  // the outer leaves.
  return k`${Array.from({ length: 12 }, (_, i) => leaf(30 * i - 90)).flat()}`.holed(
    Array.from({ length: 6 }, (_, i) => inner(60 * i - 85)),
  )
}

export const echeveria = () => {
  const bowl = half`0 -24, 34 -24 c, 34 -19 c, 30 -19 c, 22 -5, 14 0 c, 0 0`
  // The middle row gives a fifth value, a half width of 9, which replaces the shared 7.5 for that
  // leaf alone.
  const front = fused(
    mound([15, -18], [12, -28], -31),
    leavesFrom(echeveriaLeaf, -24, 7.5, [
      [-8, -174, 40, -8],
      [-5, -148, 34, -4],
      [0, -90, 24, 0, 9],
      [5, -32, 34, 4],
      [8, -6, 40, 8],
    ]),
  )
  const back = fused(
    leavesFrom(echeveriaLeaf, -28, 6.8, [
      [-4, -132, 40, 4],
      [-1, -103, 46, 2],
      [1, -77, 46, -2],
      [4, -48, 40, -4],
    ]),
  )
  // The back leaves are cut by the full `front` and the bowl, not by the already trimmed front
  // pieces, so their gap follows the complete outlines.
  return [
    bowl,
    ...behind(front, [bowl], { gap: 2.6 }),
    ...behind(back, [front, bowl], { gap: 2.6, opening: 1.5 }),
  ]
}

export const haworthia = () => {
  const pot = flowerpot({ high: 26, rim: 22, foot: 13, rimDepth: 7 })
  // `plant` is needed here rather than `fused`, since it cuts the light bands again after joining.
  // The back leaves carry no bands, so plain `fused` is enough for them.
  const front = plant(
    leavesFrom(zebraLeaf, -22, 9.5, [
      [-5, -120, 50, 8],
      [0, -90, 60, 0],
      [5, -60, 50, -8],
    ]),
  )
  const back = fused(
    leavesFrom(haworthiaLeaf, -22, 7.5, [
      [-8, -134, 44, 10],
      [-3, -108, 56, 6],
      [3, -72, 56, -6],
      [8, -46, 44, -10],
    ]),
  )
  return [
    pot,
    ...behind(front, [pot], { gap: 2.8, dropsCutHoles: true }),
    ...behind(back, [front, pot], { gap: 2.6, opening: 1.5 }),
  ]
}

export const snakePlant = () => {
  const pot = flowerpot({ high: 30, rim: 24, foot: 15 })
  const soil = mound([22, -16], [20, -26], -29)
  const front = plant(
    soil,
    leavesFrom(snakeBlade, -26, 7, [
      [-16, -116, 74, -5],
      [0, -91, 86, 0],
      [15, -66, 72, 6],
    ]),
  )
  // `whole` drops the bands, which leaves the two taller blades plain behind the striped ones.
  const back = leavesFrom(snakeBlade, -26, 7, [
    [-6, -100, 100, -3],
    [8, -82, 96, 1],
  ]).map((leaf) => leaf.whole())
  // The back blades are never fused, so each is cut against the front and the pot on its own and
  // may come back as several pieces, which `flatMap` flattens into the list.
  return [
    pot,
    ...behind(front, [pot], { gap: 2.8, dropsCutHoles: true }),
    ...back.flatMap((leaf) => behind(leaf, [front, pot], { gap: 2.6, opening: 2, least: 60 })),
  ]
}
