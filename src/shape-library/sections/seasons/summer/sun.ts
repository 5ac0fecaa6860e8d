// Suns and what they bring.
import {
  arc,
  band,
  both,
  design,
  disc,
  each,
  figure,
  fused,
  k,
  placed,
  rect,
  rhomb,
  S,
  sector,
  shape,
  slot,
  star,
  within,
} from '../../../drawing'
import { rainCloud, rays, sunBehind } from '../../../kits/weather'

export const SUN = [
  figure('sumSunRays', 'Sun (16 rays)', { regular: true }, () => [disc(0.56, 16), rays(16, 0.5, S, 0.14)]),
  figure('sumSunSpike', 'Sun (long rays)', { regular: true }, () => [
    disc(0.46, 14),
    rays(8, 0.4, S, 0.22, { tip: 0.22 }),
    rays(8, 0.4, 0.74, 0.16, { tip: 0.25, first: -67.5 }),
  ]),
  figure('sumSunRing', 'Sun ring', { regular: true }, () => [
    band(0.13, disc(0.6, 18)),
    rays(12, 0.56, S, 0.17),
  ]),
  shape('sumSunHalf', 'Rising sun', { wide: true }, () => [
    within(disc(0.62, 18).at(0, 0.5), rect(1.4, 0.46).at(0, 0.06)),
    each([-70, -46, -23, 0, 23, 46, 70], (lean) =>
      rect(0.06, 0.15).chamfered(0.02).at(0, -0.34).turned(lean, 0, 0.5),
    ),
    rect(S, 0.1).at(0, 0.62),
    rect(0.66, 0.08).at(-0.2, 0.86),
  ]),
  figure('sumSunCloud', 'Sun behind cloud', () => [
    rainCloud(0.86, 0.48).at(0.08, 0.36),
    sunBehind(rainCloud(0.86, 0.48).at(0.08, 0.36), -0.3, -0.28, 0.36),
  ]),
  figure('sumSunFace', 'Sun face', { regular: true }, () => [
    disc(0.62, 18).holed(
      rhomb(0.09, 0.12).at(-0.24, -0.14),
      rhomb(0.09, 0.12).at(0.24, -0.14),
      k`-0.28 0.14, 0.28 0.14, 0.16 0.34, -0.16 0.34`,
    ),
    rays(12, 0.6, S, 0.15),
  ]),
  figure('sumSunset', 'Sunset over water', () => [
    k`${arc(0.62, 180, 360, 14)}`,
    rect(S, 0.09).at(0, 0.2),
    rect(0.74, 0.08).at(0, 0.48),
    rect(0.5, 0.08).at(0, 0.75),
  ]),
  figure('sumSunburstBadge', 'Sunburst badge', { regular: true }, () => [
    band(0.12, star(20, S, 0.74, { flat: 0.2 })),
    band(0.09, disc(0.6, 18)),
  ]),
  design('sumSunglasses', 'Sunglasses', 'sunglasses, shades, summer', () => [
    fused(
      both(k`4 -14, 30 -20, 62 -18 c, 64 -8, 58 -4, 54 16, 36 26, 16 20, 8 2, 4 -2`),
      k`-10 -15, 0 -17, 10 -15, 10 -6, 0 -9, -10 -6`,
    ).holed(both(slot(k`20 -6, 24 6`, 5), slot(k`32 -8, 34 -1`, 5))),
  ]),
  figure('sumThermometer', 'Thermometer', { soft: true }, () => [
    k`0.17 0.3, 0.34 0.5, 0.34 0.74, 0.17 0.93, -0.17 0.93, -0.34 0.74, -0.34 0.5, -0.17 0.3, -0.17 -0.84,
      -0.08 -0.95, 0.08 -0.95, 0.17 -0.84`.holed(rect(0.045, 0.38).at(0, -0.42)),
    placed(rect(0.1, 0.04), k`0.34 -0.7, 0.34 -0.4, 0.34 -0.1`),
  ]),
  shape('sumRainbow', 'Rainbow', { wide: true }, () =>
    each([0, 1, 2], (i) => sector(S - 0.3 * i, S - 0.22 - 0.3 * i, 180, 360, 20).at(0, 0.6)),
  ),
]
