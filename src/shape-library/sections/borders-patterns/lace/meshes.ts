// Straight-edged lace: filet mesh, bobbin lace, faceted doilies.
import { grid, k, lowPoly, type Node, ngon, rect, rhomb, row } from '../../../drawing'
import { divided, edged, tooth } from './edges'

/** The corners of polygons by a letter for each polygon: P0, P1 and so on. */
const named = (polygons: Readonly<Record<string, Iterable<Node>>>): Record<string, Node> =>
  Object.fromEntries(
    Object.entries(polygons).flatMap(([letter, nodes]) =>
      [...nodes].map((node, i) => [`${letter}${i}`, node] as const),
    ),
  )

export const hexagonDoily = () => {
  // P holds the outer corners and N the points half a step after them. N lies at 49, within the
  // 53.7 at which a straight side would pass, so the sides are dented.
  const spots = named({ P: ngon(6, 62), N: ngon(6, 49, -60), V: ngon(6, 22) })
  const sides = [0, 1, 2, 3, 4, 5]
  return lowPoly(
    spots,
    sides.map((i) => `P${i} N${i}`).join(' '),
    sides.map((i) => `V${i} P${i} N${i}, V${(i + 1) % 6} N${i} P${(i + 1) % 6}`).join(', '),
    { rim: 4.2, wall: 3.4 },
  ).holed(ngon(6, 14, -60))
}

export const octagonDoily = () => {
  const spots = named({ P: ngon(8, 62), M: ngon(8, 51, -67.5), A: ngon(8, 15), B: ngon(8, 36, -67.5) })
  const sides = [0, 1, 2, 3, 4, 5, 6, 7]
  // B(i) comes half a step after P(i), so the one before it is B(i - 1). Adding 7 instead of
  // taking 1 keeps the remainder from going negative: for side 0 it gives B7.
  return lowPoly(
    spots,
    sides.map((i) => `P${i} M${i}`).join(' '),
    sides.map((i) => `A${i} B${(i + 7) % 8} B${i}, B${(i + 7) % 8} P${i} B${i}`).join(', '),
  ).holed(ngon(8, 9, -67.5))
}

/**
 * An X is a closed cell, a dot an open one. Without trim, the line break at the start would yield
 * an empty first row and push the heart down by one.
 */
const FILET_HEART = `
  .........
  ..XX.XX..
  .XXXXXXX.
  .XXXXXXX.
  ..XXXXX..
  ...XXX...
  ....X....
  .........
  .........`
  .trim()
  .split(/\s+/)

export const filetSquare = () =>
  edged(divided(rect(57), 8), tooth(6))
    .straight()
    .holed(grid([9, 9], [11.6, 11.6], rect(3.6), (column, line) => FILET_HEART[line][column] === '.'))

export const filetBorder = () => {
  const band = divided(k`0 0, 120 0, 120 27, 0 27`, 8)
  // Each of the four sides has 8 edges, taken clockwise from the top left, so 16 to 23 are the
  // lower side, the only one with teeth.
  const isLower = (edge: number) => edge >= 16 && edge < 24
  // the closed cells make a zigzag
  const isOpen = (column: number, line: number) => column % 4 !== (line ? 1 : 3)
  // The upper line keeps columns 3 and 7 closed, the lower one 1, 5 and 9. The grid lies round the
  // origin and is moved to the middle of the band, half of 120 by 27.
  return edged(band, (edge) => (isLower(edge) ? tooth(7) : null))
    .straight()
    .holed(grid([10, 2], [12, 12], rect(3.5), isOpen).map((cell) => cell.at(60, 13.5)))
}

export const torchonDiamond = () => {
  // A three by three grid on slanted axes: i 1 and j -1 give (32, 0), i 1 and j 1 give (0, 40).
  // The cell at (0, 0) is split into four small ones below.
  const cells = [-1, 0, 1].flatMap((i) => [-1, 0, 1].map((j) => ({ x: (i - j) * 16, y: (i + j) * 20 })))
  return edged(divided(rhomb(50, 62), 5), tooth(4))
    .straight()
    .holed(
      cells.flatMap(({ x, y }) =>
        x || y
          ? [rhomb(13, 16.25).at(x, y)]
          : [...k`0 -8.5, 7 0, 0 8.5, -7 0`].map((small) => rhomb(5, 6.2).at(small.x, small.y)),
      ),
    )
}

export const torchonEdge = () => {
  const spots = named({
    O: k`0 0, 120 0`,
    A: k`0 16, 30 16, 60 16, 90 16, 120 16`,
    T: k`15 38, 45 38, 75 38, 105 38`,
  })
  // The first string walks the outline, back along the points from right to left. The second lists
  // one triangle for each point, such as A0 A1 T0.
  return lowPoly(
    spots,
    'O0 O1 A4 T3 A3 T2 A2 T1 A1 T0 A0',
    [0, 1, 2, 3].map((i) => `A${i} A${i + 1} T${i}`).join(', '),
    { rim: 3.8, wall: 4 },
  ).holed(row(4, 30, rhomb(7, 4.2).at(15, 7.5)))
}
