// Curling and the ice run.
import { behind, dot, fused, k, type Piece, slot, stroke, taper } from '../../../drawing'

/**
 * The slot stops 5 units short of the widest point at x 37 on either side, so the upper and lower
 * halves stay joined. The plate under the handle dips 1 unit into the stone to fuse with it.
 */
export const curlingStone = (): Piece =>
  fused(
    k`-30 -26 c, 30 -26 c, 35.6 -21, 37 -13, 35.6 -5, 30 0 c, -30 0 c, -35.6 -5, -37 -13, -35.6 -21`,
    k`-12 -31 c, 12 -31 c, 15 -25 c, -15 -25 c`,
    stroke(5.6, k`-8 -30, -6 -40, 2 -45, 18 -45, 32 -43`, 'butt', 'round'),
  ).holed(slot(k`-32 -13, 32 -13`, 3))

/**
 * Built upright with the middle of its foot at the origin, so x says where it stands and degrees
 * how far it leans from there.
 */
const brush = (x: number, degrees: number): Piece =>
  fused(
    k`-17 0 c, -17 -6 c, -12 -11 c, 12 -11 c, 17 -6 c, 17 0 c`,
    stroke(taper(4.8, 4.2), k`0 -8, 0 -104`, 'butt', 'round'),
  )
    .holed(slot(k`-12 -4.6, 12 -4.6`))
    .at(x, 0, degrees)

export const curlingBrushes = (): Piece[] => {
  const [near, far] = [brush(-36, 24), brush(36, -24)]
  // The near brush is kept whole and the far one is cut where they cross, about 81 units above the
  // feet: 36 / tan 24. The brush is the same on both sides, so the second needs no mirroring.
  return [near, ...behind(far, [near])]
}

/**
 * The struts rise to y -16, inside the hull whose underside is at about -11, so the runner fuses
 * with the sleigh. From -50 to -22 gives struts that start at x -44 and -32 and a nose that curls
 * up at x -16.
 */
const runner = (from: number, to: number): Piece[] => [
  stroke(3.6, k`${from} -4, ${to - 3} -4, ${to + 3} -5.6, ${to + 6} -10`, 'butt', 'round'),
  stroke(3.8, k`${from + 6} -4, ${from + 8} -16`, 'butt'),
  stroke(3.8, k`${to - 10} -4, ${to - 12} -16`, 'butt'),
]

/**
 * The crew are dots 16 apart and 13.6 across, which leaves 2.4 between heads. Their lowest point,
 * y -33.2, lies below the hull's top edge at -38, so each is joined to the hull.
 */
export const bobsleigh = (): Piece =>
  fused(
    k`-56 -34 c, -50 -38 c, 10 -38, 22 -34, 44 -27, 61 -17 c, 58 -12, 46 -11, -40 -11, -56 -14 c`,
    [-44, -28, -12, 4].map((x) => dot(x, -40, 6.8)),
    runner(-50, -22),
    runner(16, 44),
    stroke(3.6, k`-54 -26, -64 -30, -65 -40`, 'butt', 'round'),
  ).holed(slot(k`12 -31, 30 -16`, 3.4), slot(k`-48 -24, 6 -24`, 3))
