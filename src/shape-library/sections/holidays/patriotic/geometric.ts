import { blunted, both, half, k, ngon, spot, star } from '../../../drawing'
import { facetedStar } from '../../../kits/festive'

const plainStar = (x: number, y: number, outer: number, inner: number, degrees = 0) =>
  star(5, outer, inner).at(x, y, degrees).straight()

export const geoStarCluster = () => [
  facetedStar(5, 44, 21, { isOpen: false }).at(-8, -52),
  plainStar(40, -96, 11, 4.95),
  plainStar(46, -36, 9, 4.2, 14),
  plainStar(-46, -98, 8, 3.8, -12),
  plainStar(28, -2, 8, 3.8, 8),
]

export const geoStarRing = () => [
  ngon(8, 54, -67.5)
    .straight()
    .holed(ngon(8, 45, -67.5)),
  facetedStar(5, 40, 17, { isOpen: false }),
]

export const geoShield = () =>
  half`0 -86, 28 -86, 28 -40, 0 0`
    .straight()
    .holed(
      k`-24 -82, 24 -82, 24 -66, -24 -66`,
      both(k`3 -61, 24 -61, 24 -42, 3 -46`, k`3 -40, 23.4 -36, 3 -14`),
    )

/** Its long and short points alternate, and are cut off so that no needle is left. */
export const geoBurst = () => {
  const points = Array.from({ length: 8 }, (_, i) =>
    [56, 26, 42, 26].map((reach, quarter) => spot(reach, 45 * i + 11.25 * quarter - 90)),
  )
  return k`${blunted(points.flat(), 30, 7)}`.straight()
}
