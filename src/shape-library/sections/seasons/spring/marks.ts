// Banners, badges and plates.
import {
  around,
  band,
  disc,
  figure,
  hoop,
  k,
  ngon,
  placed,
  rect,
  S,
  slot,
  star,
  strip,
  together,
} from '../../../drawing'
import { cherryBlossom, flower, leaf } from '../../../kits/plants'
import { bannerFrame, bunting } from '../../../kits/plates'
import { butterfly } from '../../../kits/small-animals'
import { drop, rainCloud } from '../../../kits/weather'

/**
 * Builds a list of figure entries, pairing an id and a title with a function that returns the
 * drawing's pieces. Many of them put a band cut from an outline around a smaller motif, and y
 * grows downward, so the cloud of sprRainPlate at -0.16 hangs above its drops at 0.24 and 0.34.
 * Most numbers are fractions, but sprBlossomRoundel works in tens, with hoop(78, 68), so a motif
 * must be in the same scale as its frame. In sprGrowthPlate two equal leaves share the point 0
 * 0.12 and turn by -60 and 60, which keeps them symmetrical about the stem.
 */
export const MARKS = [
  figure('sprBanner', 'Spring banner', () => [bannerFrame(), flower(0, 0, 0.25, 5)]),
  figure('sprFlowerBadge', 'Flower badge', { regular: true }, () => [
    band(0.11, star(12, S, 0.82, { flat: 0.34 })),
    band(0.075, disc(0.68, 18)),
    flower(0, 0, 0.44, 6),
  ]),
  figure('sprBlossomRoundel', 'Blossom roundel', { regular: true }, () => [
    hoop(78, 68).curved(),
    cherryBlossom().holed(around(5, slot(k`15 0, 30 0`, 4))),
  ]),
  figure('sprLeafBadge', 'Leaf badge', { regular: true }, () => [
    band(0.11, ngon(6, S, -60)),
    leaf(1.1, 0.5, 0.52).at(0, 0.62),
    strip(0.08, k`0 0.66, 0 0.34`),
  ]),
  figure('sprRainPlate', 'Rain plate', () => [
    band(0.11, rect(S, 0.6).chamfered(0.18)),
    rainCloud(0.42, 0.2).at(0, -0.16),
    placed(drop(0.14, 0.09), k`-0.3 0.24, 0 0.34, 0.3 0.24`),
  ]),
  figure('sprBunting', 'Spring bunting', () => bunting()),
  figure('sprButterflyBadge', 'Butterfly badge', { regular: true }, () => [
    band(0.11, disc(S, 22)),
    together(butterfly(), 0, 0.02, 0, 0.6),
  ]),
  figure('sprGrowthPlate', 'Growth plate', () => [
    band(0.11, rect(0.62, S).chamfered(0.2)),
    band(0.055, rect(0.62, S).chamfered(0.2), 0.17),
    strip(0.08, k`0 0.5, 0 -0.24`),
    leaf(0.44, 0.24, 0.56).at(0, 0.12, -60),
    leaf(0.44, 0.24, 0.56).at(0, 0.12, 60),
    rect(0.34, 0.08).chamfered(0.03).at(0, 0.58),
  ]),
]
