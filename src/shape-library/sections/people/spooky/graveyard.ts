// Graves, iron and old stone.
import {
  band,
  both,
  box,
  design,
  disc,
  dot,
  figure,
  half,
  inset,
  k,
  rect,
  rhomb,
  sector,
  slot,
  star,
  strip,
  trapezoid,
  triangle,
} from '../../../drawing'
import { flame } from '../../../kits/fire'
import { longCross, plate, pointedArch, roundArch } from '../../../kits/signs'

/**
 * Shared by the five bars of the iron gate.
 */
const spike = triangle(0.09, 0.14)

/**
 * Several drawings follow a curve by a formula in x. On the chandelier, 0.48 * x * x lifts the
 * outer candles along the hanging hoop: their middles are at about 0.36 for x = 0.28 and 0.15 for
 * 0.72, with the flames 0.28 higher. The candelabra tests x instead, 0 being the middle arm, and
 * raises dish, candle and flame there by the same 0.26; a change to one of the three needs the
 * same change in the others. In the headstone the index picks the half width of each line of
 * writing.
 */
export const GRAVEYARD = [
  figure('spkTombstoneNew', 'Headstone', () => [
    roundArch(0.54, 0.9, 0.7).holed(
      [-0.28, -0.02, 0.24].map((y, i) => rect([0.3, 0.34, 0.2][i], 0.05).at(0, y)),
    ),
    rect(0.8, 0.14).chamfered(0.06).at(0, 0.78),
  ]),
  figure('spkTombstoneCross', 'Grave cross', () => [
    longCross(0.24, 0.5, 0.5, 0.94).at(0, -0.42),
    rect(0.4, 0.1).at(0, 0.56),
    k`-0.9 0.92, -0.7 0.74, -0.3 0.64, 0.3 0.64, 0.7 0.74, 0.9 0.92`,
  ]),
  design('spkCrypt', 'Crypt', 'crypt, mausoleum, tomb, graveyard', () => [
    k`-46 -14 c, 0 -40 c, 46 -14 c`,
    box(-4, -66, 4, -36),
    box(-11, -59, 11, -52),
    box(-38, -10, 38, 50).holed(
      k`-15 45 c, -15 14 c, -10 2, 0 -3, 10 2, 15 14 c, 15 45 c`,
      slot(k`-27 4, -27 38`, 4.5),
      slot(k`27 4, 27 38`, 4.5),
    ),
    half`0 10, 8 12, 10 21, 6 27 c, 6 35 c, 0 36`.holed(dot(-4, 20, 2.4), dot(4, 20, 2.4)),
    box(-54, 48, 54, 60),
  ]),
  figure('spkCoffin', 'Coffin', () => {
    // One outline serves for the rim and the lid, so both keep the same corners.
    const chest = k`-0.28 -0.95, 0.28 -0.95, 0.54 -0.44, 0.32 0.95, -0.32 0.95, -0.54 -0.44`
    // The lid is set in by 0.18, more than the rim's width of 0.1, which keeps a clear line
    // between the two.
    return [band(0.1, chest), inset(chest, 0.18)]
  }),
  figure('spkCoffinCross', 'Coffin & cross', () =>
    k`-0.26 -0.95, 0.26 -0.95, 0.5 -0.44, 0.3 0.95, -0.3 0.95, -0.5 -0.44`.holed(
      longCross(0.14, 0.22, 0.26, 0.6).at(0, -0.32),
    ),
  ),
  figure('spkGate', 'Iron gate', () => [
    both(rect(0.12, 0.8).at(0.84, 0.15), disc(0.15, 10).at(0.84, -0.76)),
    [-0.54, -0.27, 0, 0.27, 0.54].map((x) => {
      // The tops follow an arch: -0.56 in the middle, about -0.53 at 0.27 and -0.44 at 0.54. Since
      // y grows downwards, the middle bar is the highest.
      const top = 0.4 * x * x - 0.56
      // The bar is written out by its corners because its top varies while its foot stays at 0.86.
      // The spike hangs on the same top, so it follows when the arch is changed.
      return [
        k`${x - 0.045} ${top}, ${x + 0.045} ${top}, ${x + 0.045} 0.86, ${x - 0.045} 0.86`,
        spike.at(x, top - 0.08),
      ]
    }),
    [-0.14, 0.68].map((y) => rect(0.76, 0.05).at(0, y)),
  ]),
  figure('spkFence', 'Iron railing', () => [
    [-0.76, -0.38, 0, 0.38, 0.76].map((x) => [
      rect(0.06, 0.72).at(x, 0.2),
      triangle(0.12, 0.17).at(x, -0.66),
    ]),
    [-0.28, 0.58].map((y) => rect(0.95, 0.06).at(0, y)),
  ]),
  figure('spkChapel', 'Chapel', () => [
    k`-0.36 0.02, 0.32 -0.36, 0.95 0.02`,
    rect(0.54, 0.4)
      .at(0.32, 0.48)
      .holed(pointedArch(0.13, 0.2, 0.2).at(0.54, 0.44), pointedArch(0.13, 0.2, 0.2).at(0.12, 0.44)),
    rect(0.24, 0.54)
      .at(-0.54, 0.34)
      .holed(pointedArch(0.1, 0.18, 0.18).at(-0.54, 0.12)),
    triangle(0.32, 0.28).at(-0.54, -0.42),
    longCross(0.08, 0.13, 0.12, 0.26).at(-0.54, -0.84),
  ]),
  figure('spkGothicArch', 'Gothic arch', () => [
    plate(pointedArch(0.72, 0.95, 0.9)),
    both(pointedArch(0.15, 0.36, 0.42).at(0.2, 0.22)),
    star(4, 0.16, 0.07).at(0, -0.34),
  ]),
  figure('spkCandelabra', 'Candelabra', () => [
    rect(0.07, 0.64).at(0, 0.2),
    trapezoid(0.14, 0.46, 0.1).at(0, 0.86),
    sector(0.62, 0.51, 0, 180, 16).at(0, -0.14),
    [-0.565, 0, 0.565].map((x) => [
      rect(0.16, 0.045).at(x, x ? -0.14 : -0.4),
      rect(0.09, 0.15).at(x, x ? -0.3 : -0.56),
      flame(0.19).at(x, x ? -0.62 : -0.88),
    ]),
  ]),
  figure('spkUrn', 'Urn', { soft: true }, () => [
    rect(0.12, 0.1).at(0, -0.88),
    k`-0.36 -0.56, -0.14 -0.8, 0.14 -0.8, 0.36 -0.56`,
    rect(0.46, 0.07).at(0, -0.54),
    half`0 -0.5, 0.3 -0.5, 0.52 -0.14, 0.5 0.14, 0.16 0.56, 0.14 0.74, 0 0.74`,
    trapezoid(0.24, 0.4, 0.1).at(0, 0.8),
    both(sector(0.3, 0.2, -105, 105, 12).at(0.46, -0.12)),
  ]),
  figure('spkChandelier', 'Chandelier', () => [
    rect(0.05, 0.46).at(0, -0.5),
    both(strip(0.07, k`0 -0.56, 0.66 0.14`)),
    sector(0.84, 0.73, 12, 168, 16).at(0, -0.12).scaled(1, 0.8),
    [-0.72, -0.28, 0.28, 0.72].map((x) => [
      rect(0.08, 0.16).at(x, 0.4 - 0.48 * x * x),
      flame(0.18).at(x, 0.12 - 0.48 * x * x),
    ]),
    [-0.36, 0, 0.36].map((x) => rhomb(0.1, 0.17).at(x, 0.67 - 0.5 * x * x)),
  ]),
]
