// Steps and towers, and quadrilaterals, alone and in patterns.
import {
  both,
  figure,
  grid,
  half,
  k,
  kite,
  rect,
  rhomb,
  S,
  shape,
  solo,
  strip,
  trapezoid,
  treads,
  without,
  ziggurat,
} from '../../../drawing'
import { rays } from '../../../kits/emblems'

/**
 * The size is half a side: `square(0.24)` is 0.48 across.
 */
const square = (size = S) => rect(size)

const skyline = () => {
  // One column of windows, each 0.12 square, with the centres at the given heights.
  const rows = (x: number, ...heights: readonly number[]) => heights.map((y) => rect(0.06, 0.06).at(x, y))
  // The columns of windows follow the walls of the towers: -0.41 is midway between the walls at
  // -0.58 and -0.24, and 0.47 midway between 0.32 and 0.62. Whoever moves a wall or lowers a roof
  // must move the windows too, or a hole will break through the outline.
  return k`${-S} 0.8, ${-S} -0.06, -0.58 -0.06, -0.58 -0.42, -0.24 -0.42, -0.24 0.1, -0.12 0.1, -0.12 -0.6, 0 -0.78, 0 -1,
    0.06 -1, 0.06 -0.78, 0.18 -0.6, 0.18 -0.02, 0.32 -0.02, 0.32 -0.3, 0.62 -0.44, 0.62 0.18, ${S} 0.18, ${S} 0.8`.holed(
    rows(-0.77, 0.14, 0.36),
    rows(-0.41, -0.22, 0, 0.22),
    rows(0.03, -0.38, -0.14, 0.1, 0.34),
    rows(0.47, -0.08, 0.14, 0.36),
    rows(0.78, 0.38),
  )
}

export const STEPS = [
  solo('angZiggurat', 'Ziggurat', () => ziggurat(S, S, 4, 0.34)),
  solo('angStepPyramid', 'Step pyramid', () => ziggurat(S, S, 7, 0.16)),
  solo('angPodium', 'Podium', { wide: true }, () => ziggurat(S, 0.7, 3, 0.5).at(0, 0.2)),
  solo('angDecoArch', 'Deco arch', () =>
    without(
      half`0 ${-S}, 0.42 -0.78, 0.78 -0.5, ${S} -0.1, ${S} ${S}, 0 ${S}`,
      half`0 -0.56, 0.22 -0.42, 0.42 -0.2, 0.52 0.06, 0.52 1, 0 1`,
    ),
  ),
  solo('angStaircase', 'Staircase', () => {
    // The two bottom corners are used twice, as the ends between which `treads` builds the steps
    // and as corners of the outline. They are single nodes, so each is wrapped in an array to be
    // spliced into the template as a list.
    const [left, right] = k`${-S} ${S}, ${S} ${S}`
    return k`${[left]}, ${treads(left, right, 5, -0.36)}, ${[right]}`
  }),
  shape('angStepFrame', 'Step frame', { regular: true }, () => [
    square().holed(square(0.72)),
    square(0.62).holed(square(0.42)),
    square(0.3),
  ]),
  figure('angDecoFan', 'Deco fan', () => [
    rays(7, { tip: 0.36, foot: 0.1, length: 0.64 }, { radius: 0.31, from: -168, to: -12 }),
    half`0 -0.22, 0.16 -0.16, 0.24 0, 0.24 0.08, 0 0.08`,
  ]),
  figure('angSkyline', 'Skyline', skyline),
]

/** Slanted tiles in columns that lean to and fro. */
const herringbone = () =>
  [-0.72, -0.24, 0.24, 0.72].flatMap((x, column) => {
    // Even columns rise to the right and odd ones fall. Neighbours meet at the same height, as
    // column 0 ends at -0.2 where column 1 begins, so the tiles read as zigzags. A different
    // offset on one side would break that line.
    const [left, right] = column % 2 ? [-0.2, 0.2] : [0.2, -0.2]
    const tile = k`-0.21 ${left - 0.13}, 0.21 ${right - 0.13}, 0.21 ${right + 0.13}, -0.21 ${left + 0.13}`
    // Tiles are 0.26 high at a pitch of 0.33, and 0.42 wide in columns 0.48 apart, so the gaps are
    // 0.07 and 0.06.
    return [-0.66, -0.33, 0, 0.33, 0.66].map((y) => tile.at(x, y))
  })

/** A diamond between the corners of four others, with fine lines across. */
const argyle = () => {
  const lines = [k`-1 -1, 1 1`, k`1 -1, -1 1`].map((way) => strip(0.06, way))
  // On the slanted side |x| + |y| is S + 0.08 throughout, and on the edge of the middle diamond it
  // is 0.9. The two are therefore parallel, and the gap between them is even.
  const corner = k`${-S} ${-S}, -0.08 ${-S}, ${-S} -0.08`
  // The lines are cut from the middle diamond alone, which they part into four; the corner pieces
  // stay whole.
  return [without(rhomb(0.9), ...lines), both(corner, corner.flipped())]
}

/**
 * In the grids the pitch less twice the half-size is the gap: the lattice has 0.62 - 0.52 = 0.1
 * between tips, and the finer diamond grid 0.5 - 0.4 = 0.1. The chequer has a pitch of exactly two
 * half-sizes, so the squares it keeps, such as (0, 0) and (1, 1), touch at their corners. Change
 * pitch and size together.
 */
export const QUADS = [
  solo('angRhomb', 'Rhombus', () => rhomb(0.72, S)),
  solo('angKite', 'Kite', () => kite(0.66, S, S, 0.34)),
  solo('angTrapWide', 'Trapezoid', { wide: true }, () => trapezoid(0.52, S, 0.7)),
  solo('angRhomboid', 'Rhomboid', { wide: true }, () => trapezoid(0.68, 0.68, 0.66, 0.3)),
  solo(
    'angChevronQuad',
    'Chevron quad',
    { wide: true },
    () => k`${-S} -0.16, 0 -0.8, ${S} -0.16, ${S} 0.74, 0 0.1, ${-S} 0.74`,
  ),
  shape('angArgyle', 'Argyle', { regular: true }, argyle),
  shape('angDiamondLattice', 'Diamond lattice', { regular: true }, () =>
    grid([3, 3], [0.62, 0.62], rhomb(0.26)),
  ),
  shape('angDiamondGrid', 'Diamond grid', { regular: true }, () => grid([4, 4], [0.5, 0.5], rhomb(0.2))),
  shape('angChequer', 'Chequer', { regular: true }, () =>
    grid([4, 4], [0.48, 0.48], square(0.24), (column, row) => (column + row) % 2 === 0),
  ),
  shape('angTileField', 'Tile field', { regular: true }, () =>
    grid([3, 3], [0.62, 0.62], square(0.26).chamfered(0.08)),
  ),
  shape('angCrossHatch', 'Cross hatch', { regular: true }, () => [
    grid([4, 1], [0.5, 0], rect(0.045, S)),
    grid([1, 4], [0, 0.5], rect(S, 0.045)),
  ]),
  shape('angBrickBond', 'Brick bond', { regular: true }, () => {
    const brick = rect(0.28, 0.13)
    // Bricks are 0.56 long at a pitch of 0.62, which leaves joints of 0.06. Rows are centred, so
    // three bricks stand at -0.62, 0 and 0.62 and two at -0.31 and 0.31. Alternating the counts is
    // what shifts each row by half a brick.
    const row = (count: number, y: number) => grid([count, 1], [0.62, 0], brick.at(0, y))
    return [row(3, -0.62), row(2, -0.31), row(3, 0), row(2, 0.31)]
  }),
  shape('angHerringbone', 'Herringbone', { regular: true }, herringbone),
]
