// Banners, badges and plates.
import {
  band,
  both,
  disc,
  figure,
  k,
  ngon,
  rect,
  S,
  strip,
  together,
  trapezoid,
  triangle,
  twin,
} from '../../../drawing'
import { welly } from '../../../kits/clothes'
import { crossedLogs, fire } from '../../../kits/fire'
import { acorn, wheatEar } from '../../../kits/harvest'
import { leaf, mapleLeaf } from '../../../kits/plants'
import { bannerFrame, bunting } from '../../../kits/plates'
import { gust } from '../../../kits/weather'

/**
 * These are all figures, so their coordinates stay near -1 to 1, and S marks the outer reach of
 * the frames. Parts from the kits are shrunk to fit inside them: each acorn on the plate is scaled
 * to 0.38 and set 0.4 from the middle. The boots come from one welly at x = 0.42 that is mirrored,
 * so the pair faces opposite ways. The maple plate's octagon has a corner every 45 degrees, and
 * -67.5 is half a step from the upright -90, which puts a flat side on top instead of a corner.
 */
export const MARKS = [
  figure('autWindLeaves', 'Leaves in the wind', { soft: true }, () => [
    gust(1.4, 0.2).at(0.3, 0),
    gust(1.5, 0.2).at(0.66, 0.42),
    gust(0.9, 0.15).at(0.1, 0.74),
    mapleLeaf(0.3).at(-0.42, -0.46, -24),
    leaf(0.48, 0.26).at(0.56, -0.42, 60),
  ]),
  figure('autBonfire', 'Bonfire', () => [fire().at(0, -0.04, 0, 0.9), crossedLogs(0.9, 0.72)]),
  figure('autLantern', 'Autumn lantern', () => [
    band(0.11, trapezoid(0.34, 0.5, 0.5).at(0, 0.16)),
    rect(0.44, 0.11).chamfered(0.05).at(0, -0.42),
    rect(0.62, 0.11).chamfered(0.05).at(0, 0.76),
    strip(0.08, k`-0.24 -0.5, 0 -0.9, 0.24 -0.5`),
    triangle(0.13, 0.24).at(0, 0.24),
  ]),
  figure('autBanner', 'Autumn banner', () => [bannerFrame(), mapleLeaf(0.24)]),
  figure('autLeafRoundel', 'Leaf roundel', { regular: true }, () => [
    twin(disc(S, 22)),
    mapleLeaf(0.46).at(0, -0.06),
    strip(0.08, k`0 0.2, 0.03 0.5`),
  ]),
  figure('autHarvestBadge', 'Harvest badge', { regular: true }, () => [
    band(0.12, k`${-S} -0.72, ${S} -0.72, ${S} 0.26, 0 0.9, ${-S} 0.26`),
    wheatEar(1.04, 3).at(0, 0.54),
    both(wheatEar(0.92, 2).at(0.02, 0.5, 50)),
  ]),
  figure('autAcornPlate', 'Acorn plate', () => [
    band(0.11, rect(S, 0.6).chamfered(0.18)),
    together(acorn(), -0.4, 0, 0, 0.38),
    together(acorn(), 0.4, 0, 0, 0.38),
  ]),
  figure('autWellies', 'Autumn boots', () => both(together(welly(), 0.42, 0, 0, 0.66))),
  figure('autBunting', 'Autumn bunting', () => bunting()),
  figure('autMaplePlate', 'Maple plate', { regular: true }, () => [
    band(0.11, ngon(8, S, -67.5)),
    mapleLeaf(0.52).at(0, -0.08),
    strip(0.08, k`0 0.2, 0.03 0.56`),
  ]),
]
