// Computers, what is attached to them, and a robot.
import { arc, behind, box, dot, fused, k, slot, stroke } from '../../../drawing'

export const retroComputer = () => {
  /** The keyboard widens towards us. */
  const key = (column: number, row: number) => {
    const y = -23.6 + 7.4 * row
    // Spreads x away from the middle as y grows, by 0.4 percent for each unit below -23. The left
    // edge of the first key goes from about -42.4 at its top to -43.1 at its foot, so the keys
    // lean with the sides of the board.
    const x = (at: number, down: number) => at * (1 + 0.004 * (down + 23))
    // Columns are 11 wide and give up 1.5 on each side, which leaves keys 8 wide and 3 apart. The
    // rows, 7.4 apart with keys 4.4 high, leave the same 3.
    const [left, right] = [-44 + 11 * column + 1.5, -33 + 11 * column - 1.5]
    return k`${x(left, y)} ${y} c, ${x(right, y)} ${y} c, ${x(right, y + 4.4)} ${y + 4.4} c,
      ${x(left, y + 4.4)} ${y + 4.4} c`
  }
  const columns = [0, 1, 2, 3, 4, 5, 6, 7]
  return [
    box(-38, -116, 38, -54, 5).holed(
      k`-30 -106 c, 30 -106 c, 32 -84, 30 -62 c, -30 -62 c, -32 -84`,
      dot(31, -58.6, 1.6),
    ),
    box(-52, -51, 52, -31, 3).holed(slot(k`8 -41, 34 -41`, 3.2), dot(-40, -41, 2)),
    k`-50 -27 c, 50 -27 c, 56 -1.2 c, -56 -1.2 c`.holed(
      [0, 1].flatMap((row) => columns.map((column) => key(column, row))),
      k`-24 -8.8 c, 24 -8.8 c, 24.3 -4.6 c, -24.3 -4.6 c`,
    ),
  ]
}

export const keyboard = () => {
  // A pitch of 12.6 with keys 9 wide leaves 3.6 between them. Nine keys from -54 end at 55.8,
  // within the case that ends at 62; a longer row or a later start has to stay inside it.
  const keys = (count: number, x: number, y: number) =>
    Array.from({ length: count }, (_, i) => box(x + 12.6 * i, y, x + 12.6 * i + 9, y + 7, 1.6))
  return fused(
    box(-60, -42, 62, 7, 4),
    stroke(4, k`0 -41, 0 -56, 12 -70, 30 -74, 44 -88`, 'butt', 'round'),
  ).holed(
    keys(9, -54, -36.1),
    keys(9, -50, -25.5),
    keys(8, -45, -14.9),
    box(-54, -4.6, -36, 2.2, 1.6),
    box(-32.4, -4.6, 32.4, 2.2, 1.6),
    box(36, -4.6, 56, 2.2, 1.6),
  )
}

export const printer = () => {
  const body = box(-54, -66, 54, -18, 6)
  const page = k`-28 -36 c, 28 -36 c, 30 0 c, -30 0 c`
  // From back to front: paper, body, printed page. `behind` cuts each piece by the one before it
  // in view. The body and page are passed there without their holes, since only their outer shape
  // should do the cutting.
  return [
    behind(k`-34 -104 c, 30 -104 c, 36 -62 c, -36 -62 c`, [body]),
    behind(body.holed(box(26, -60, 44, -53, 2), dot(-42, -56, 2.4)), [page]),
    page.holed(slot(k`-20 -26, 20 -26`, 3.4), slot(k`-21 -16, 21 -16`, 3.4), slot(k`-22 -6, 8 -6`, 3.4)),
  ]
}

/**
 * The holes for the joints repeat the coordinates where the arm's strokes start and meet, such as
 * (-36, -78). Moving a joint means changing the strokes, the dot and the hole together.
 */
export const robotArm = () =>
  fused(
    k`-46 -10 c, -14 -10 c, -10 0 c, -50 0 c`,
    box(-42, -20, -18, -9, 2),
    stroke(12, k`-30 -22, -36 -78`),
    stroke(10, k`-36 -78, 22 -92`),
    dot(-36, -78, 7.6),
    stroke(7, k`22 -92, 32 -64`, 'round', 'butt'),
    k`22 -66 c, 44 -72 c, 46 -66 c, 24 -60 c`,
    k`22 -64 c, 29 -66 c, 28 -54, 25 -40 c, 22 -41 c, 19 -54`,
    k`39 -69 c, 46 -70 c, 51 -60, 47 -47 c, 44 -47 c, 44 -58`,
  ).holed(dot(-30, -22, 2.4), dot(-36, -78, 2.8), dot(22, -92, 2.2))

/**
 * The bars are openings, parted by solid strips of 6.
 */
export const battery = () =>
  k`-56 -76, 48 -76, 48 -62, 58 -62, 58 -38, 48 -38, 48 -24, -56 -24`
    .straight()
    .holed(box(-48, -68, -22, -32), box(-16, -68, 10, -32), box(16, -68, 40, -32))

/**
 * The arc covers 284 degrees and leaves 76 open, 38 on either side of straight up. The bar stands
 * in that opening and is 11 wide, like the stroke.
 */
export const power = () => [stroke(11, arc(44, -52, 232, 30, 0, -50), 'butt'), box(-5.5, -108, 5.5, -54)]

export const monitor = () => [
  box(-60, -108, 60, -38)
    .straight()
    .holed(box(-53, -101, 53, -46)),
  k`-7 -35, 7 -35, 10 -12, 30 -12, 30 -4, -30 -4, -30 -12, -10 -12`.straight(),
]
