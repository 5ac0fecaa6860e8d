// Water sports in straight edges.
import { k, type Piece, paned, strip } from '../../../drawing'

/**
 * The outline is straightened before the strips are cut, so that step touches the outline alone.
 * The strips end at y -12, -10 and -8, which leaves the wave joined along its foot.
 */
export const facetedWave = (): Piece =>
  k`-62 0, -62 -4, -48 -5, -34 -7, -18 -10, -5 -18, 2 -30, 1 -43, -8 -52, -20 -53, -29 -46, -31 -36, -25 -28, -36 -27,
    -46 -36, -48 -50, -42 -64, -30 -74, -15 -79, 2 -79, 19 -74, 34 -64, 46 -50, 55 -34, 62 -17, 66 0`
    .straight()
    .holed(
      strip(4, k`10 -12, 18 -24, 20 -38, 16 -52`),
      strip(4, k`24 -10, 33 -24, 35 -38, 31 -50`),
      strip(4, k`40 -8, 47 -20, 48 -30`),
    )

/**
 * The slanting stripe keeps 6 units from each edge of the cloth: the cloth spans x -28 to 30 and y
 * -100 to -60, the stripe x -22 to 24 and y -94 to -66.
 */
export const diveFlag = (): Piece =>
  paned(
    k`-32 0, -32 -104, -28 -104, -28 -100, 30 -100, 30 -60, -28 -60, -28 0`,
    k`-22 -94, -9 -94, 24 -72, 24 -66, 11 -66, -22 -88`,
  )

export const boardFromBelow = (): Piece => {
  // At its base the fin reaches x 11.8 where the board is about 14 wide to that side, so a thin
  // rim remains. Widen the fin and it breaks through the edge.
  const sideFin = k`6.2 -22, 11.8 -22, 9 -36`
  return paned(
    k`0 -112, 8 -96, 14 -76, 17.4 -52, 15 -26, 11 -10, 6 0, -6 0, -11 -10, -15 -26, -17.4 -52, -14 -76,
      -8 -96`,
    k`-3.6 -8, 3.6 -8, 0 -24`,
    sideFin,
    sideFin.mirrored(),
    k`-5 -70, 5 -70, 0 -96`,
  )
}
