// Suns and what they bring.
import {
  arc,
  around,
  band,
  both,
  box,
  design,
  disc,
  dot,
  each,
  fanned,
  figure,
  fused,
  k,
  placed,
  rect,
  S,
  sector,
  shape,
  slot,
  star,
} from '../../../drawing'
import { rainCloud, rays, sunBehind } from '../../../kits/weather'

/**
 * Lists the sun shapes, each an id and a label with a function that draws it when called. Some
 * entries measure in units around 1 and `S`, others up to about 60, so numbers can't be copied
 * between them unscaled. The long-rayed sun starts its short rays at -67.5, half of the 45 degree
 * step away from the long ones. Behind the cloud, the sun is given the same cloud at the same
 * place as the one drawn, and both calls must stay equal. Rainbow bands are 0.22 thick and step
 * inwards by 0.3, which leaves gaps of 0.08.
 */
export const SUN = [
  figure('sumSunRays', 'Sun (16 rays)', { regular: true }, () => [disc(0.56, 16), rays(16, 0.5, S, 0.14)]),
  design('sumSunSpike', 'Sun (long rays)', 'sun, long rays, sunshine', () => [
    disc(23, 36),
    ...around(8, k`30 -6 c, 60 -1.8, 60 1.8, 30 6 c`),
    ...around(8, k`30 -4.4 c, 45 -2 c, 45 2 c, 30 4.4 c`, { first: -67.5 }),
  ]),
  figure('sumSunRing', 'Sun ring', { regular: true }, () => [
    band(0.13, disc(0.6, 18)),
    rays(12, 0.56, S, 0.17),
  ]),
  design('sumSunHalf', 'Rising sun', 'sunrise, rising sun, morning', () => [
    k`${arc(30, 180, 360, 20, 0, 14)}`.straight(),
    fanned(7, k`0 -4.5 c, 20 -3 c, 20 3 c, 0 4.5 c`, 38, -168, -12).map((ray) => ray.at(0, 10)),
    box(-62, 20, 62, 28, 3),
    box(-42, 33, 42, 41, 3),
  ]),
  figure('sumSunCloud', 'Sun behind cloud', () => [
    rainCloud(0.86, 0.48).at(0.08, 0.36),
    sunBehind(rainCloud(0.86, 0.48).at(0.08, 0.36), -0.3, -0.28, 0.36),
  ]),
  figure('sumSunFace', 'Sun face', { regular: true }, () => [
    fused(disc(37, 40).holed(both(dot(14, -8, 5, 7)), k`-20 8 c, -8 12, 8 12, 20 8 c, 14 22, 0 26, -14 22`)),
    rays(12, 42, 60, 12, { tip: 0.4 }),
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
  shape('sumRainbow', 'Rainbow', { wide: true, bends: true }, () =>
    each([0, 1, 2], (i) => sector(S - 0.3 * i, S - 0.22 - 0.3 * i, 180, 360, 20).at(0, 0.6)),
  ),
]
