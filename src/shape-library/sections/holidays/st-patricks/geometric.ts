/*
 * Draws a shamrock, a stone cross, a hat, a rainbow and a harp with straight edges. The shamrock
 * and the cross are joined into a single outline before their openings are cut, while the hat and
 * the rainbow stay sets of separate pieces. Small local functions compute the shared edges, so
 * neighbouring parts keep to the same line.
 */
import { arc, around, both, box, half, joined, k, ngon, type Piece, single, without } from '../../../drawing'

export const geoShamrock = () => {
  const heart = half`0 -30, 8.2 -37.4, 15.4 -33.6, 18.4 -24, 13.6 -12, 0 4`
  const stem = k`-2.8 0, 2.8 0, 6.4 30, 12.6 60, 5.8 60, 0.8 30`
  // Leaves and slots pass through the same turn, so each slot falls on its own leaf.
  const turned = (piece: Piece) => around(3, piece, { first: 0 })
  return single(joined(...turned(heart), stem)).holed(turned(box(-1.25, -27, 1.25, -12)))
}

export const geoCelticCross = () => {
  const cross = k`-6 -28, -9 -38, 9 -38, 6 -28, 6 -6, 28 -6, 38 -9, 38 9, 28 6, 6.4 6, 7.4 62, -7.4 62, -6.4 6, -28 6,
    -38 9, -38 -9, -28 -6, -6 -6`
  const foot = k`-12 61, 12 61, 12 68, 20 68, 20 76, -20 76, -20 68, -12 68`
  const ring = (radius: number) => ngon(8, radius, -67.5)
  // Taking the cross out of the inner octagon leaves just the openings between its arms.
  return single(joined(cross, foot, ring(27))).holed(without(ring(20.5), cross))
}

export const geoHat = () => {
  const side = (y: number) => 22 - (3.4 * (-12 - y)) / 54
  const band = k`9.6 -24.6, ${side(-24.6)} -24.6, ${side(-12.4)} -12.4, 9.6 -12.4`
  return [
    half`0 -64, ${side(-64)} -64, ${side(-27)} -27, 0 -27`.holed(
      both(k`7.6 -31, 10 -31, 9.2 -59.6, 6.8 -59.6`),
    ),
    both(band),
    box(-7.2, -24.6, 7.2, -12.4).holed(box(-3, -20.6, 3, -16.4)),
    half`0 -10, 22.6 -10, 33 -10.6, 40.4 -13.4, 46 -19.4, 47 -12.6, 42.6 -6.6, 33 -3.2, 0 -2.6`,
  ]
    .flat()
    .map((piece) => piece.straight())
}

export const geoRainbow = () => {
  // The inner arc runs backwards to close the band. Bands are 6 wide and 8.8 apart, which leaves
  // gaps of 2.8.
  const bow = (inner: number) => k`${arc(inner + 6, 180, 360, 6, 0, -8)}, ${arc(inner, 360, 180, 6, 0, -8)}`
  const cloud = k`-20 16, -20 7.6, -14 0.6, -6 1.6, 0 -5.4, 8 -2.4, 13 4.6, 20 7.6, 20 16`
  return [...[50, 41.2, 32.4].map(bow), cloud.at(-44, 0), cloud.at(44, 0)].map((piece) => piece.straight())
}

/** The strings stand between slots that run from the neck to the soundbox. */
export const geoHarp = () => {
  const slots = [-90.4, -87.8, -85.2, -87.2, -89.9].map((top, i) => {
    const left = -23.4 + 7.6 * i
    // The feet rise 13.73 for every 7.6 sideways, parallel to the soundbox's edge from -18 4 to 44
    // -108.
    const foot = -12.2 - 13.73 * i
    return k`${left} ${top}, ${left + 4.4} ${top}, ${left + 4.4} ${foot - 8.3}, ${left} ${foot}`
  })
  return k`-34 4, -34 -96, -22 -104, -6 -96, 16 -104, 42 -118, 44 -108, -18 4`.straight().holed(slots)
}
