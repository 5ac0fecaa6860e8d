// Sewing and patchwork in straight edges.
import { box, grid, half, k, ngon, octagon, type Piece, pane, paned, spot } from '../../../drawing'
import { facetedDisc } from '../../../kits/motifs'

/**
 * The exclamation mark tells the compiler that pane yields a piece; nothing tests it at run time.
 * A new caller must therefore pass a triangle large enough for its wall.
 */
const triangular = (corners: Piece, wall: number): Piece => pane(corners.nodes, wall)!

/**
 * The bands are 6 high at each side, rise 22 from left to right and repeat every 23. The top one
 * ends at y -92, level with the cone's shoulder.
 */
export const facetedCone = (): Piece =>
  paned(
    half`0 -110, 15 -110, 15 -102, 25 -92, 25.4 -17, 35 -9, 35 0, 0 0`,
    [-24, -47, -70].map((y) => k`-19.6 ${y}, 19.6 ${y - 22}, 19.6 ${y - 16}, -19.6 ${y + 6}`),
    box(-21, -14, 21, -10.6),
  )

export const flyingGeese = (): Piece => {
  // This is the upper left corner of a 50 by 25 cell. With its mirror image it leaves a solid
  // goose whose tip is at the middle of the cell's top edge.
  const sky = triangular(k`-25 -12.5, 0 -12.5, -25 12.5`, 3.2)
  // Two columns and four rows fill 100 by 100, which leaves a border of 2 inside the outline.
  return paned(box(-52, -52, 52, 52), grid([2, 4], [50, 25], sky), grid([2, 4], [50, 25], sky.mirrored()))
}

/**
 * The block is three by three cells of 34, so 102 inside a square of 106. The two triangles belong
 * to the top middle cell and share the tip (0, -34); the quarters left and right of it stay solid
 * as star points. Quarter turns repeat this on the other sides, the grid opens the corner cells,
 * and the centre stays solid.
 */
export const ohioStar = (): Piece => {
  const edge = triangular(k`-17 -51, 17 -51, 0 -34`, 2.4)
  const inner = triangular(k`-17 -17, 17 -17, 0 -34`, 2.4)
  return paned(
    box(-53, -53, 53, 53),
    grid([2, 2], [68, 68], box(-14.4, -14.4, 14.4, 14.4)),
    [0, 90, 180, 270].flatMap((turn) => [edge.turned(turn), inner.turned(turn)]),
  )
}

export const hexagonFlower = (): Piece[] => {
  const patch = paned(ngon(6, 13.7, 0), ngon(6, 5, 0))
  return [
    patch,
    ...[0, 1, 2, 3, 4, 5].map((i) => {
      // Centres lie about 26.7 apart while a patch measures about 23.7 across its flats, so a seam
      // of roughly 2.9 remains. Angle -90 puts the first petal at the top.
      const { x, y } = spot(15.4 * Math.sqrt(3), 60 * i - 90)
      return patch.at(x, y)
    }),
  ]
}

/**
 * Rows run from top to bottom. The size must agree with the 7 by 6 grid below, and the stepped
 * outline is written out by hand, so a changed chart needs a changed outline.
 */
const HEART_CHART = ['.XX.XX.', 'XXXXXXX', 'XXXXXXX', '.XXXXX.', '..XXX..', '...X...']

export const crossStitchHeart = (): Piece => {
  const corner = k`-4.4 -4.4, -2.5 -4.4, 0 -1.9, 2.5 -4.4`
  // Four turned copies of one corner follow each other round the centre and make a single cross of
  // 16 nodes. Another order of turns would make the outline cross itself.
  const stitch = k`${[0, 90, 180, 270].flatMap((turn) => corner.turned(turn).nodes)}`
  return paned(
    half`0 -28, 7 -28, 7 -42, 35 -42, 35 -28, 49 -28, 49 0, 35 0, 35 14, 21 14, 21 28, 7 28, 7 42, 0 42`,
    grid([7, 6], [14, 14], stitch, (column, row) => HEART_CHART[row][column] === 'X'),
  )
}

/** The front of a bodice, with its grain line and a dart. */
export const patternPiece = (): Piece =>
  paned(
    k`-36 -86, -24 -89, -17 -95, -14 -104, 24 -95, 17 -78, 20 -62, 32 -54, 40 -4, -36 0, -36 -40, -39 -43,
      -36 -46`,
    half`0 -86, 7 -78, 2.6 -78, 2.6 -22, 7 -22, 0 -14`.at(-13, 0),
    k`6 -6, 18 -6, 12 -40`,
  )

/**
 * The six spots inside the outline are the handwheel, an octagon about (57, -44). Its corners at
 * 157.5 and 202.5 degrees are left out because they would fall inside the body; the first spot
 * lands at about x 52, where the body's edge is.
 */
export const facetedMachine = (): Piece =>
  paned(
    k`-55 -15, 30 -15, 30 -50, -30 -50, -30 -36, -40.6 -36, -40.6 -28, -35 -28, -35 -23.4, -40.6 -23.4,
      -40.6 -19.4, -42.2 -17, -43.8 -19.4, -43.8 -23.4, -50 -23.4, -50 -28, -43.8 -28, -43.8 -36, -52 -36,
      -52 -64, -46 -70, 16.6 -70, 16.6 -73, 8 -73, 8 -76, 10.5 -78.5, 10.5 -100, 13.5 -103, 13.5 -106,
      22.5 -106, 22.5 -103, 25.5 -100, 25.5 -78.5, 28 -76, 28 -73, 19.4 -73, 19.4 -70, 46 -70, 52 -64,
      ${[247.5, 292.5, 337.5, 22.5, 67.5, 112.5].map((turn) => spot(13, turn, 57, -44))}, 52 -15, 55 -15,
      58 -12, 58 -3, 55 0, -55 0, -58 -3, -58 -12`,
    octagon(4.4).at(57, -44),
    octagon(3.6).at(38.4, -37),
    k`13.4 -84.6, 22.6 -90.8, 22.6 -86.8, 13.4 -80.6`,
  )

export const tapeInCase = (): Piece[] => {
  const rim = Array.from({ length: 16 }, (_, i) => spot(38, 11.25 + 22.5 * i))
  const marks = [0, 1, 2, 3, 4].map((i) => box(40 + 8 * i, 22, 43 + 8 * i, i % 2 ? 28 : 31))
  // The outline takes rim point 0, goes out along the tape and comes back at point 3, so points 1
  // and 2 give way to the tape. Point 3 lies at y 37.3, the same height as the tape's lower
  // corner, which keeps that edge level.
  return [
    paned(k`${[rim[0]]}, 33 18, 84 18, 84 9, 90 9, 90 37.3, ${rim.slice(3)}`, facetedDisc(20), marks),
    paned(facetedDisc(16)),
  ]
}
