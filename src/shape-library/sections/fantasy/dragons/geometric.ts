// Dragons of straight edges.
import { both, half, k, layered, type Piece, paned, row, strip } from '../../../drawing'

/** So many pieces in each row, that far apart. */
const rows = (counts: readonly number[], piece: Piece, across: number, down: number): Piece[][] =>
  counts.map((count, i) =>
    row(count, across, piece).map((each) => each.at((across * (1 - count)) / 2, down * i)),
  )

/** Each row lies over the next one. */
export const scales = (): Piece[] => {
  const scale = k`-9.6 0, 9.6 0, 9.6 8, 7.6 16, 0 24, -7.6 16, -9.6 8`.straight()
  // Rows are 15 apart but a scale is 24 high, so the row above covers the top 9 of the one below.
  // Counts that differ by one shift a row by half a step, 11, which staggers the scales. Trimming
  // gives new outlines, hence the second straight().
  return layered(rows([4, 5, 4, 3, 2, 1], scale, 22, 15), { gap: 2.8 }).map((piece) => piece.straight())
}

/**
 * flat() turns the rows into the single list of panes. The middle row reaches 19 + 7 = 26 to
 * either side, well inside the shell at that height.
 */
export const egg = (): Piece =>
  paned(
    half`0 -98, 10 -94, 20 -84, 28 -70, 34 -54, 37 -38, 35 -22, 28 -9, 16 0, 0 3`,
    rows([1, 2, 3, 2, 1], k`0 -86, 7 -76, 0 -66, -7 -76`, 19, 15).flat(),
  )

/** A slash along the level axis. */
const slash = (length: number, width: number): Piece => {
  // Half of the slash; its flipped copy closes the shape. For a length of 101 and a width of 12
  // the edge peaks at 30.3 -6, and both ends stay 2.8 thick.
  const edge = k`0 -1.4, ${0.3 * length} ${-width / 2}, ${0.75 * length} ${-0.4 * width}, ${length} -1.4`
  return k`${edge}, ${edge.flipped()}`.straight()
}

/**
 * All three share the turn of 62 degrees, which keeps them parallel.
 */
export const clawMarks = () => [
  slash(101, 12).at(-42, -92, 62),
  slash(104, 13).at(-16, -100, 62),
  slash(92, 12).at(12, -96, 62),
]

/**
 * The outline is given as a half, but panes are not mirrored for it: the left wing's pane repeats
 * the right one with x negated, so change them as a pair.
 */
export const phoenix = () =>
  paned(
    half`0 -96, 6 -90, 5 -80, 10 -70, 26 -84, 58 -104, 56 -80, 48 -62, 36 -48, 20 -40, 12 -38, 20 -8, 10 -16,
      6 4, 0 -10`,
    [k`22 -72, 48 -90, 38 -60`, k`-22 -72, -48 -90, -38 -60`],
    k`0 -72, 6 -58, 4 -34, 0 -24, -4 -34, -6 -58`,
  )

export const head = () =>
  k`-40 0, -42 -18, -58 -26, -38 -36, -36 -46, -54 -56, -30 -62, -26 -70, -44 -84, -16 -84, -34 -108,
    -58 -120, -28 -118, -6 -104, -8 -124, 12 -100, 30 -96, 50 -82, 66 -84, 74 -74, 72 -62, 62 -66, 58 -56,
    50 -66, 26 -64, 40 -46, 50 -50, 60 -42, 56 -32, 36 -32, 18 -42, 12 -28, 14 -12, 20 0`
    .straight()
    .holed(k`16 -84, 28 -82, 24 -76`.straight())

/**
 * The pupil is a piece of its own inside the octagonal hole, with 2 to spare above and below.
 */
export const eye = () => [
  k`-56 0, -34 -20, -10 -30, 14 -30, 38 -18, 56 0, 28 24, 0 30, -28 24`
    .straight()
    .holed(k`-8 -20, 8 -20, 20 -8, 20 8, 8 20, -8 20, -20 8, -20 -8`),
  k`0 -18, 5 -8, 5 8, 0 18, -5 8, -5 -8`.straight(),
]

/**
 * The outline keeps to x 4 and beyond, so the mirrored pair stands 8 apart.
 */
export const wings = (): Piece[] =>
  both(
    paned(
      k`4 0, 8 -40, 22 -78, 40 -104, 44 -114, 49 -104, 104 -92, 86 -70, 94 -44, 70 -40, 70 -14, 44 -20, 34 4,
        20 -6`,
      strip(4.3, k`46 -92, 80 -72`),
      strip(4.3, k`40 -86, 64 -46`),
      strip(4.3, k`32 -78, 41 -28`),
    ),
  )
