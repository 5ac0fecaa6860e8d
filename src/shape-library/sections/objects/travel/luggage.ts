// What one packs, and what hangs on it.
import { arc, both, box, dot, fused, half, k, layered, slot, stroke } from '../../../drawing'

/**
 * The handle frame reaches down to -84, past the case's top at -86, so they fuse. Its opening is
 * cut afterwards and ends at -89, which keeps a bar above the case.
 */
export const suitcase = () =>
  fused(
    box(-26, -86, 26, -9, 7),
    box(-16, -114, 16, -84),
    both(k`14 -10 c, 24 -10 c, 22.4 -6 c, 15.6 -6 c`, dot(19, -4.4, 4.2)),
  ).holed(
    box(-11.6, -109.6, 11.6, -89, 1.6),
    [-13, 0, 13].map((x) => box(x - 2, -76, x + 2, -19, 1.9)),
  )

export const steamerTrunk = () => {
  // Half an ellipse, 50 to each side and 9 high: -77 in the middle, -68 at the ends. Beyond 50 the
  // root is of a negative number and gives NaN.
  const domeTop = (x: number) => -68 - 9 * Math.sqrt(1 - (x / 50) ** 2)
  const dome = Array.from({ length: 9 }, (_, i) => ({ x: 10 * i - 40, y: domeTop(10 * i - 40) }))
  // Its top follows the dome 1.4 higher, and its foot at -0.6 lies 1.4 below the trunk's bottom,
  // so the strap stands proud at both ends.
  const strap = k`23 ${domeTop(23) - 1.4} c, 31.4 ${domeTop(31.4) - 1.4} c, 31.4 -0.6 c, 23 -0.6 c`
  // Drawn with its outer corner at the origin, so that placing it at x = 50.8 lets it stick out
  // 0.8 past the side of the trunk.
  const cap = k`0 0 c, -10 0 c, -10 -4 c, -4 -10 c, 0 -10 c`
  // Front to back: caps and straps, lock, lid, body. The lid ends at -51.4 and the body starts at
  // -48.6, and the lock bridges that seam.
  return layered([
    both(
      cap.at(50.8, -1.2),
      cap.flipped().at(50.8, -48.6),
      cap.at(50.8, -51.4),
      strap.holed(box(25.6, -40, 28.8, -33, 1)),
    ),
    half`0 -57, 7.4 -57 c, 7.4 -44, 5 -40, 0 -38.4`.holed(dot(0, -48.6, 2.8)),
    fused(
      k`-50 -51.4 c, -50 -68, ${dome}, 50 -68, 50 -51.4 c`,
      stroke(3.6, arc(9, 180, 360, 8, 0, -74.6), 'butt'),
    ),
    box(-50, -48.6, 50, -2, 3.4),
  ])
}

/** Two latches and the handle between them, below the upper edge of a case that lies flat. */
const fittings = (left: number, right: number, top: number) => [
  box(left + 8, top + 4, left + 14, top + 8.6, 1),
  box(right - 14, top + 4, right - 8, top + 8.6, 1),
  stroke(3, k`-9 6 c, -8 12 c, 8 12 c, 9 6 c`).at((left + right) / 2, top),
]

/**
 * Fittings repeat the left, right and top edges of their case, so change them together. The top
 * case spans -30 to 32, which is why its handle is centred on x = 1.
 */
export const suitcaseStack = () => [
  box(-52, -36, 52, -3, 4).holed(fittings(-52, 52, -36)),
  box(-42, -64, 40, -39.4, 4).holed(fittings(-42, 40, -64)),
  fused(box(-30, -88, 32, -67.4, 4), stroke(3.6, arc(9, 180, 360, 6, 1, -88)))
    .whole()
    .holed(fittings(-30, 32, -88)),
]

/**
 * The pocket is its own piece, 3 units smaller all round than the opening cut for it.
 */
export const backpack = () => [
  half`0 -74, 22 -74 c, 27 -60, 31 -36, 32 -14, 28 -5, 20 -1.6 c, 0 -1.6`.holed(
    box(-20, -40, 20, -9, 5),
    both(box(9, -70.8, 16, -59, 1.4)),
  ),
  box(-17, -37, 17, -12, 4)
    .holed(box(-9, -32, 9, -28.4, 1.2))
    .detail(),
  fused(
    half`0 -99, 12 -98.4, 21 -94, 24 -85, 21 -78 c, 0 -78`,
    stroke(3.4, arc(7, 180, 360, 6, 0, -99)),
  ).whole(),
]

export const duffel = () => [
  fused(
    k`-42 -6 c, -42 -40 c, -40 -44.4, -36 -46 c, 36 -46 c, 40 -44.4, 42 -40 c, 42 -6 c`,
    k`-24 -44 c, -22 -56, -16 -64, -6 -66 c, 6 -66 c, 16 -64, 22 -56, 24 -44 c`,
  ).holed(
    slot(k`-16 -11, -16 -26, -16 -44, -12 -56, -5 -59.4, 5 -59.4, 12 -56, 16 -44, 16 -26, 16 -11`, 3.2),
    both(slot(k`25.6 -41, 25.6 -11`, 3.2)),
    box(-10, -38, 10, -34, 1.9),
  ),
  both(k`45 -46 c, 53 -40, 56 -26, 53 -12, 45 -6 c`),
]

/**
 * The strap leaves 20 degrees open at the bottom, and both ends fall at about -78, hidden in the
 * tag below its edge at -80. Turning comes last so that holes and strap tilt together.
 */
export const luggageTag = () =>
  fused(half`0 -80, 11 -80 c, 22 -66 c, 22 -6 c, 0 -6`, stroke(4, arc(10, 100, 440, 14, 0, -88), 'butt'))
    .holed(dot(0, -68, 3.4), box(-15, -52, 15, -16, 3))
    .turned(-12)
