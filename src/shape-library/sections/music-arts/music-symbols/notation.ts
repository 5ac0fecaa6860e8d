// Clefs, notes and rests.
import { behind, box, dot, fused, half, k, oval, type Piece, stroke, taper } from '../../../drawing'
import { loops } from '../../../kits/scrolls'

/**
 * A flat oval is tilted by -22 about its own centre, so x and y stay the centre of the head and
 * stems can be placed from them.
 */
const noteHead = (x: number, y: number, across: number, down: number): Piece =>
  oval(across, down, 12).at(x, y, -22)

/** Its spiral runs round the second line of the staff. */
export const trebleClef = (): Piece => {
  // The line runs from the inside of the spiral outward and up over the top loop. The stem is
  // appended to it below, so the order of the points matters.
  const spiral = k`-5 -27, -11 -34, -9 -45, 3 -51, 15 -47, 21 -35, 18 -22, 8 -14, -6 -13, -18 -20, -25 -34,
    -24 -51, -16 -67, -4 -81, 6 -94, 10 -107, 7 -120, 3 -124, -3 -119, -7 -108, -6 -94`
  const stem = k`-4 -80, 0 -50, 5 -12, 7 4, 5 13, -1 18, -9 16`
  // A sine hump that is 0 at both ends and 1 halfway, so the width has no jump where a bulge
  // begins or stops.
  const bulge = (share: number, from: number, to: number) =>
    share > from && share < to ? Math.sin((Math.PI * (share - from)) / (to - from)) : 0
  // The two ranges do not overlap, so the width stays between 4.8 and 8.2. It reaches 8.2 at the
  // shares 0.175 and 0.52.
  const width = (share: number) => 4.8 + 3.4 * bulge(share, 0.05, 0.3) + 3.4 * bulge(share, 0.32, 0.72)
  return fused(loops(width, k`${spiral}, ${stem}`, 6), dot(-8, 12, 6.4))
}

export const bassClef = (): Piece[] => [
  fused(
    stroke(taper(8.4, 3.8), k`-17.2 -83, -15 -91, -7 -97, 4 -98, 16 -93, 23 -80, 20 -61, 6 -40, -18 -24`),
    dot(-14, -82, 7.4),
  ),
  dot(36, -86, 4.6).detail(),
  dot(36, -62, 4.6).detail(),
]

export const staffWithNotes = (): Piece[] => {
  const staff = fused(
    [-20, -32, -44, -56, -68].map((y) => box(-58, y - 1.5, 58, y + 1.5)),
    box(-58, -69.5, -55, -18.5),
    box(55, -69.5, 58, -18.5),
  )
  // Staff lines are 12 apart. A y of -44 puts the head on a line, while -26, -62 and -50 put it in
  // a space.
  const note = (x: number, y: number) =>
    fused(noteHead(x, y, 7.2, 5.4), stroke(3.2, k`${x + 5.6} ${y - 2}, ${x + 5.6} ${y - 38}`, 'butt'))
  const notes = [note(-34, -26), note(-12, -44), note(10, -62), note(32, -50)]
  return [...notes, ...behind(staff, notes)]
}

export const sixteenths = (): Piece => {
  // The slanted centre of the upper beam: -100 at x -36 and -114 at x 48, the first and last
  // stems.
  const beamAt = (x: number) => -100 - (x + 36) / 6
  // The ends at -37.7 and 49.7 lie half a stem's width, 1.7, beyond the outer stems, which makes
  // the corners flush.
  const beam = (lower: number) =>
    k`-37.7 ${beamAt(-37.7) - 4 + lower} c, 49.7 ${beamAt(49.7) - 4 + lower} c,
      49.7 ${beamAt(49.7) + 4 + lower} c, -37.7 ${beamAt(-37.7) + 4 + lower} c`
  return fused(
    [0, 1, 2, 3].map((i) => {
      const [x, y] = [-42 + 28 * i, -14 - 6 * i]
      return fused(
        noteHead(x, y, 7.6, 5.6),
        stroke(3.4, k`${x + 6} ${y - 2}, ${x + 6} ${beamAt(x + 6) - 2}`, 'butt'),
      )
    }),
    beam(0),
    beam(13),
  )
}

export const quarterRest = (): Piece =>
  k`-7 -113 c, 12 -90 c, 5 -82, 3 -75, 6 -67, 12.6 -58 c, 11 -55 c, 3 -59, -3 -57, -3 -48, 5 -35 c, 2 -32 c, -9 -41,
    -14 -52, -11 -62, -1 -65 c, -12 -79 c, -4 -87, -2 -94, -4 -102, -10 -110 c`

/**
 * The notes are fused first, so that heads, stems and beam cut the heart as one opening.
 */
export const notesInHeart = (): Piece =>
  half`0 -96 c, 12 -107, 28 -110, 43 -101, 48 -82, 41 -58, 22 -33, 0 -12 c`.holed(
    fused(
      noteHead(-14, -42, 6.8, 5),
      noteHead(14, -48, 6.8, 5),
      stroke(3.2, k`-8.4 -44, -8.4 -80`, 'butt'),
      stroke(3.2, k`19.6 -50, 19.6 -85`, 'butt'),
      k`-10 -85 c, 21.2 -90 c, 21.2 -83 c, -10 -78 c`,
    ),
  )
