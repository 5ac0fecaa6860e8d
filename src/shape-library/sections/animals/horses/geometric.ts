// Horses of straight edges.
import { boxCentre, pointsBox } from '../../../../shared/geometry/box'
import { box, half, k, type Piece, strip } from '../../../drawing'
import { angular, angularEye } from '../../../kits/animals/angular'
import { galloping, rearing } from './paces'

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

/** The horse with straight edges; its eye stays where it is. */
const cut = (horse: Piece): Piece => {
  const { x, y } = boxCentre(pointsBox(horse.holes[0].nodes)!)
  return angular(horse, 2, 1).holed(angularEye(x, y, 2.6))
}

export const rearingHorse = () => cut(rearing())
export const gallopingHorse = () => cut(galloping())

export const fence = (): Piece => {
  const post = box(47, -38, 51.5, -8)
  return half`0 -43, 42 -43, 42 -50, 49 -56, 56 -50, 56 0, 42 0, 42 -5, 0 -5`
    .straight()
    .holed(post, post.mirrored(), box(-37, -32, 37, -29), box(-37, -19, 37, -16))
}
