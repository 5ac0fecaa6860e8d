/*
 * Builds angular stars, a shield and a burst as straight-edged pieces. The two star groups combine
 * `facetedStar` with plain outlines, while the shield and the burst have their stars cut out as
 * holes. `plainStar` turns and places a star before its edges are made straight.
 */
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

export const geoShield = () => {
  const stripe = (x: number, foot: number, slant: number) => k`${x - 3.4} -40, ${x + 3.4} -40,
    ${x + 3.4} ${foot - slant}, ${x - 3.4} ${foot + slant}`
  return half`0 -92, 22 -86, 36 -92, 36 -38, 24 -16, 0 0`
    .straight()
    .holed(
      star(5, 15, 6.6).at(0, -63),
      both(star(5, 7, 3.2).at(22, -62)),
      k`-3.4 -40, 3.4 -40, 3.4 -8, -3.4 -8`,
      both(stripe(13.6, -13.6, 2.2), stripe(26, -29, 5)),
    )
}

/** Its long and short points alternate, and are cut off so that no needle is left. */
export const geoBurst = () => {
  // Eight groups of four give 32 points, 11.25 degrees apart. The first points upwards at -90, and
  // each reach of 31 forms a valley between a long and a short point.
  const points = Array.from({ length: 8 }, (_, i) =>
    [60, 31, 46, 31].map((reach, quarter) => spot(reach, 45 * i + 11.25 * quarter - 90)),
  )
  return k`${blunted(points.flat(), 30, 7)}`.straight().holed(star(5, 21, 9))
}
