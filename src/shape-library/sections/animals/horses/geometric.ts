// Horses of straight edges.
import { boxCentre, pointsBox } from '../../../../shared/geometry/box'
import { box, half, k, type Piece, strip } from '../../../drawing'
import { angular, angularEye } from '../../../kits/animals/angular'
import { galloping } from './paces'

export const head = (): Piece =>
  k`-42 40, -32 6, -16 -24, -2 -38, -3 -50, 5 -41, 9 -50, 13 -37, 24 -22, 36 0, 41 10, 39 18, 30 21, 22 14,
    8 6, 4 14, 12 32, 20 46, -10 50`
    .straight()
    .holed(
      angularEye(14, -20, 3.4),
      angularEye(34, 12, 2.4),
      strip(3, k`2 -26, 2 -8, -6 8, -4 24, 6 40`),
      strip(3, k`-10 -20, -20 8, -16 40`),
      strip(3, k`-26 8, -32 34`),
    )

export const rearingHorse = (): Piece =>
  k`7 -129, 11 -119, 17 -125, 18 -115, 30 -101, 28 -94, 20 -93, 7 -99, 8 -84, 6 -74, 27 -81, 34 -58, 27 -58, 22 -70,
    14 -66,
    25 -57, 17 -37, 11 -41, 16 -53, 0 -54, -9 -44, -12 -24, -1 0, -10 0, -20 -22, -27 -22, -25 0, -34 0, -34 -24,
    -37 -36,
    -45 -32, -46 -10, -56 -16, -63 -8, -63 -28, -54 -43, -38 -56, -22 -72, -17 -84, -25 -90, -14 -96, -20 -104, -9 -106,
    -12 -114, 0 -117`
    .straight()
    .holed(
      angularEye(13, -111, 3.2),
      k`-34 -49, -16 -52, -24 -32`.straight(),
      k`-10 -74, 1 -82, 0 -64`.straight(),
    )

/** The curved one with straight edges; its eye stays where it is. */
export const gallopingHorse = (): Piece => {
  const horse = galloping()
  const { x, y } = boxCentre(pointsBox(horse.holes[0].nodes)!)
  return angular(horse, 2, 1).holed(angularEye(x, y, 2.6))
}

export const fence = (): Piece => {
  const post = box(47, -38, 51.5, -8)
  return half`0 -43, 42 -43, 42 -50, 49 -56, 56 -50, 56 0, 42 0, 42 -5, 0 -5`
    .straight()
    .holed(post, post.mirrored(), box(-37, -32, 37, -29), box(-37, -19, 37, -16))
}
