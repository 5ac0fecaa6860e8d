// Horses of straight edges.
import { boxCentre, pointsBox } from '../../../../shared/geometry/box'
import { box, half, k, type Piece, strip } from '../../../drawing'
import { angular, angularEye } from '../../../kits/animals/angular'
import { galloping } from './paces'

/**
 * Two angular eyes are cut, the smaller one near the end of the nose as a nostril. The three
 * strips, each 3 wide, run down the neck.
 */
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

/** The curved one with straight edges. */
export const rearingHorse = (): Piece =>
  k`6 -121, 11 -131, 13 -119, 20 -123, 17 -114, 27 -104, 30 -97, 25 -93, 18 -93, 3 -98, 6 -88, 4 -74, 21 -80, 32 -74, 34 -58, 26 -57, 24 -71, 15 -66,
    22 -54, 17 -36, 9 -39, 13 -53, -7 -47, -12 -23, 0 -10, 3 0, -7 0, -10 -8, -20 -23, -26 -24, -24 -8, -21 0, -31 0, -33 -8, -33 -26,
    -37 -37, -47 -24, -50 -7, -55 -14, -61 -9, -61 -27, -49 -48, -34 -62, -18 -78, -23 -87, -13 -92, -20 -98, -11 -102, -16 -108, -5 -110, -9 -117, 0 -118`
    .straight()
    .holed(angularEye(13.4, -109, 3.2))

/** The curved one with straight edges; its eye stays where it is. */
export const gallopingHorse = (): Piece => {
  const horse = galloping()
  // Takes the first hole of the curved horse to be its eye, so `galloping` must keep the eye first
  // in its holes. The `!` relies on that hole having nodes. The centre is measured before
  // `angular` changes the shape.
  const { x, y } = boxCentre(pointsBox(horse.holes[0].nodes)!)
  return angular(horse, 2, 1).holed(angularEye(x, y, 2.6))
}

export const fence = (): Piece => {
  // The opening in the right-hand post, 4.5 wide; its mirror image serves the left one.
  const post = box(47, -38, 51.5, -8)
  // `half` completes the outline from its right side, but the holes need both posts written out.
  // The two wide openings span the middle and leave three rails, 11, 10 and 11 high.
  return half`0 -43, 42 -43, 42 -50, 49 -56, 56 -50, 56 0, 42 0, 42 -5, 0 -5`
    .straight()
    .holed(post, post.mirrored(), box(-37, -32, 37, -29), box(-37, -19, 37, -16))
}
