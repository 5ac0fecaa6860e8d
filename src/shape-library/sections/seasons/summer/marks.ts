// Banners, badges and plates.
import {
  band,
  disc,
  figure,
  fused,
  half,
  hoop,
  k,
  layered,
  ngon,
  rect,
  S,
  slot,
  star,
  stroke,
  taper,
  together,
} from '../../../drawing'
import { bannerFrame, bunting } from '../../../kits/plates'
import { scallop } from '../../../kits/small-animals'
import { breakingWave, rays, sea } from '../../../kits/weather'
import { palmCrown } from './outings'

/**
 * Lists summer badges, plates and banners as figure entries, mostly a frame with a motif inside
 * it. Fractions are the usual scale; the hoop roundels work in tens together with their motifs.
 * The palm is plotted in tens and scaled by 1 / 60 to fit its band, so its trunk's foot at y = 36
 * ends at 0.6. Its crown sits at 4 -10, the trunk's upper end. In sumBeachPlate the sun and its
 * rays both carry y = -0.2 and must move together.
 */
export const MARKS = [
  figure('sumBanner', 'Summer banner', () => [
    bannerFrame(),
    disc(0.12, 8),
    rays(8, 0.12, 0.23, 0.085, { tip: 0.6 }),
  ]),
  figure('sumSunBadge', 'Sun badge', { regular: true }, () => [
    band(0.11, star(16, S, 0.8, { flat: 0.24 })),
    band(0.075, disc(0.66, 18)),
    disc(0.34, 11),
  ]),
  figure('sumPalmBadge', 'Palm badge', { regular: true }, () => [
    band(0.11, disc(S, 28)),
    fused(
      stroke(taper(9, 6), k`-8 36, -4 12, 4 -10`, 'butt', 'round'),
      palmCrown().map((leaf) => leaf.at(4, -10)),
      k`-30 40 c, -18 32, 0 29, 18 32, 30 40 c`,
    )
      .whole()
      .scaled(1 / 60),
  ]),
  figure('sumWaveRoundel', 'Wave roundel', { regular: true }, () => [
    hoop(66, 58).curved(),
    breakingWave().at(0, 2, 0, 0.8),
  ]),
  figure('sumSunPlate', 'Sun plate', () => [
    band(0.11, rect(S, 0.72).chamfered(0.2)),
    disc(0.24, 16),
    rays(12, 0.31, 0.52, 0.12, { tip: 0.5 }),
  ]),
  figure('sumBunting', 'Beach bunting', () => bunting()),
  figure('sumShellBadge', 'Shell badge', { regular: true }, () => [
    band(0.11, ngon(8, S, -67.5)),
    together(scallop(), 0, 0.05, 0, 0.6),
  ]),
  figure('sumSurfBadge', 'Surf badge', { regular: true }, () => {
    // The slot is cut before at(), so it leans by -12 with the board.
    const board = half`0 -48, 10 -36, 15 -10, 13 20, 6 44, 0 46`
      .holed(slot(k`0 -34, 0 -2`, 4))
      .at(-24, 4, -12)
    // The hoop stays outside layered, so the gap of 3.4 applies between wave and board and leaves
    // the ring uncut.
    return [hoop(68, 60).curved(), ...layered([breakingWave().at(6, 14, 0, 0.74), board], { gap: 3.4 })]
  }),
  figure('sumSunburstRing', 'Sunburst ring', { regular: true }, () => [
    band(0.14, disc(0.64, 20)),
    rays(20, 0.6, S, 0.13, { tip: 0.5 }),
  ]),
  figure('sumBeachPlate', 'Beach plate', () => [
    band(0.11, rect(S, 0.6).chamfered(0.18)),
    sea(0.72, 0.13, 3, 0.13).at(0, 0.27),
    disc(0.14, 10).at(0, -0.2),
    rays(8, 0.12, 0.28, 0.09, { y: -0.2 }),
  ]),
]
