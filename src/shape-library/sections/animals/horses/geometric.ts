// Horses of straight edges.
import { boxCentre, pointsBox } from '../../../../shared/geometry/box'
import { box, half, k, type Piece } from '../../../drawing'
import { angular, angularEye } from '../../../kits/animals/angular'
import { galloping, rearing } from './paces'

export const head = (): Piece =>
  k`-42 40, -32 6, -16 -24, -2 -38, -3 -50, 5 -41, 9 -50, 13 -37, 24 -22, 36 0, 41 10, 39 18, 30 21, 22 14,
    8 6, 4 14, 12 32, 20 46, -10 50`
    .straight()
    .holed(
      angularEye(12, -22, 4),
      k`-12 -18, 2 -10, -18 8`,
      k`-24 12, -4 12, -32 36`,
      k`2 20, 9 38, -14 40`,
      k`18 -10, 30 8, 12 -2`,
    )

/** The horse with straight edges; its eye stays where it is. */
const cut = (horse: Piece, first: number, ...panes: readonly Piece[]): Piece => {
  const { x, y } = boxCentre(pointsBox(horse.holes[0].nodes)!)
  return angular(horse, 3, first).holed(angularEye(x, y, 2.6), panes)
}

export const rearingHorse = () => cut(rearing(), 1, k`-8 -82, 2 -76, -6 -68`, k`-33 -50, -23 -54, -24 -42`)
export const gallopingHorse = () =>
  cut(galloping(), 1, k`14 -55, 26 -54, 22 -42`, k`-22 -56, -9 -54, -18 -44`)

export const fence = (): Piece => {
  const post = box(47, -38, 51.5, -8)
  return half`0 -43, 42 -43, 42 -50, 49 -56, 56 -50, 56 0, 42 0, 42 -5, 0 -5`
    .straight()
    .holed(post, post.mirrored(), box(-37, -32, 37, -29), box(-37, -19, 37, -16))
}
