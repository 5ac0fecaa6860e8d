// Rain, wind and what keeps them off.
import {
  arc,
  beneath,
  both,
  design,
  disc,
  each,
  figure,
  fused,
  k,
  oval,
  placed,
  rect,
  S,
  sector,
  slot,
  star,
  strip,
  stroke,
  taper,
  teardrop,
  together,
  triangle,
} from '../../../drawing'
import { welly } from '../../../kits/clothes'
import { leaf } from '../../../kits/plants'
import { canopy, drop, gust, rainCloud, sunBehind } from '../../../kits/weather'
import { pinwheel } from './toys'

/**
 * Lists weather drawings: figure entries plotted in fractions and design entries, which add search
 * words, plotted in tens. Some clouds are written twice, once to cut what lies behind and once to
 * be drawn; in sprRainbowCloud and sprSunCloud both copies must keep the same size and place. The
 * rainbow's radii 1, 0.74 and 0.48 with a width of 0.17 leave gaps of 0.09, since 1 - 0.17 - 0.74
 * = 0.09. The closed umbrella is plotted upright, then its pieces turn by the same 24 degrees,
 * which keeps them joined. The pinwheel function comes from toys and is passed uncalled.
 */
export const WEATHER = [
  figure('sprRaincloud', 'Rain cloud', () => [
    rainCloud(0.9, 0.44).at(0, -0.3),
    placed(drop(0.22, 0.14), k`-0.56 0.44, -0.18 0.6, 0.2 0.44, 0.58 0.6`),
  ]),
  figure('sprRainDrops', 'Rain', { regular: true }, () =>
    placed(
      drop(0.24, 0.15),
      k`-0.6 -0.56, 0 -0.7, 0.6 -0.56, -0.3 -0.04, 0.3 -0.04, -0.6 0.46, 0 0.58, 0.6 0.46`,
    ),
  ),
  figure('sprSunCloud', 'Sun & shower', () => [
    rainCloud(0.7, 0.44).at(-0.1, 0.02),
    sunBehind(rainCloud(0.7, 0.44).at(-0.1, 0.02), 0.42, -0.48, 0.3),
    placed(drop(0.18, 0.1), k`-0.46 0.78, -0.06 0.78, 0.34 0.78`),
  ]),
  figure('sprRainbowCloud', 'Rainbow & cloud', () => [
    each([1, 0.74, 0.48], (radius) =>
      beneath(sector(radius, radius - 0.17, 180, 360, 20).at(0.1, 0.4), rainCloud(0.46, 0.3).at(-0.49, 0.36)),
    ),
    rainCloud(0.46, 0.3).at(-0.49, 0.36),
  ]),
  figure('sprUmbrellaOpen', 'Open umbrella', () => [
    together(canopy(S, 0.8), 0, 0.08),
    strip(0.1, k`0 -0.1, ${arc(0.15, 0, 180, 10, -0.15, 0.76)}`),
  ]),
  figure('sprUmbrellaClosed', 'Closed umbrella', { soft: true }, () =>
    [
      k`-0.06 -0.74, 0.06 -0.74, 0.26 0.12, 0.1 0.24, 0 0.12, -0.1 0.24, -0.26 0.12`,
      rect(0.04, 0.1).at(0, -0.84),
      strip(0.09, k`0 0.1, 0 0.7, 0.06 0.84, 0.2 0.88, 0.3 0.78, 0.3 0.64`),
    ].map((piece) => piece.turned(24)),
  ),
  figure('sprWelly', 'Wellington boot', () => welly()),
  figure('sprWellyPair', 'Welly pair', () => both(together(welly(), 0.42, 0, 0, 0.66))),
  design('sprPuddle', 'Puddle & splash', 'puddle, splash, water, drops, rain', () => [
    k`-68 37, -54 28, -30 25, 0 24, 30 25, 54 28, 68 37, 54 47, 28 51, 0 50, -26 53, -54 47`.holed(
      slot(k`-42 38, -20 43, 0 44, 20 43, 42 38`, 3.4),
    ),
    fused(
      oval(24, 7, 40).at(0, 27),
      both(stroke(taper(13, 5), k`15 27, 22 12, 34 0`), stroke(taper(12, 5), k`5 27, 8 4, 14 -14`)),
    ),
    [-58, -40, -20, 0, 20, 40, 58].map((degrees) =>
      teardrop().scaled(5.6, 8.4).at(0, -71).at(0, 26, degrees),
    ),
  ]),
  design('sprPinwheel', 'Pinwheel', 'pinwheel, windmill, toy, wind', pinwheel),
  figure('sprWindSwirl', 'Spring breeze', { soft: true }, () => [
    gust(1.2, 0.22).at(0.26, -0.2),
    gust(1.6, 0.24).at(0.7, 0.3),
    gust(1, 0.17).at(0.12, 0.7).flipped(0.62),
    leaf(0.36, 0.2).at(-0.5, -0.34, 60),
    leaf(0.36, 0.2).at(0.66, -0.4, 120),
  ]),
  figure('sprWeatherVane', 'Weather vane', () => [
    strip(0.09, k`-0.6 -0.5, 0.6 -0.5`),
    triangle(0.2, 0.17).at(0.74, -0.5, 90),
    k`-0.95 -0.72, -0.66 -0.72, -0.5 -0.5, -0.66 -0.28, -0.95 -0.28, -0.8 -0.5`,
    strip(0.09, k`0 -0.5, 0 0.84`),
    strip(0.08, k`-0.42 0.06, 0.42 0.06`),
    both(disc(0.11, 8).at(0.46, 0.06)),
    triangle(0.36, 0.12).at(0, 0.82),
    star(4, 0.18, 0.06).at(0, -0.76),
  ]),
]
