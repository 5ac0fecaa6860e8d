// Banners, badges and plates.
import {
  band,
  box,
  disc,
  figure,
  fused,
  k,
  ngon,
  placed,
  rect,
  S,
  star,
  triangle,
  twin,
} from '../../../drawing'
import { bannerFrame } from '../../../kits/plates'
import { crystal, snowflake } from '../../../kits/weather'

/**
 * Builds badge and border entries, mostly by setting a motif inside a frame that band makes from
 * an outline. Thickness is in the drawing's own units: 0.11 suits a disc of radius S, 7 a plate
 * 116 wide. In the icicle border two rows of triangles interleave: each row steps by 0.58 and the
 * second is shifted by 0.29, so long and short icicles alternate evenly. Shift both rows together
 * to keep that rhythm.
 */
export const MARKS = [
  figure('winBanner', 'Winter banner', () => [
    bannerFrame(),
    snowflake({ reach: 0.21, arm: 0.045 }),
    placed(star(4, 0.11, 0.03), k`-0.44 0, 0.44 0`),
  ]),
  figure('winFlakeRoundel', 'Snowflake roundel', { regular: true }, () => [
    twin(disc(S, 22)),
    snowflake({ reach: 0.6, arm: 0.065, twigs: [[0.42, 0.18]] }),
  ]),
  figure('winFrostBadge', 'Frost badge', { regular: true }, () => [
    band(0.11, star(12, S, 0.78, { flat: 0.3 })),
    band(0.075, ngon(6, 0.66)),
    snowflake({ reach: 0.44, arm: 0.06 }),
  ]),
  figure('winIcicleBorder', 'Icicle border', () => [
    band(0.11, rect(S, 0.5).at(0, -0.16)),
    placed(triangle(0.11, 0.28).flipped(), k`-0.72 0.58, -0.14 0.58, 0.44 0.58`),
    placed(triangle(0.11, 0.2).flipped(), k`-0.43 0.5, 0.15 0.5, 0.73 0.5`),
  ]),
  figure('winSnowPlate', 'Snow plate', () => [
    band(7, box(-58, -30, 58, 44).chamfered(9, 2, 3)),
    fused(
      k`-64 -24, -62 -40, -46 -50, -26 -44, -4 -54, 20 -45, 44 -52, 62 -40, 64 -24, 58 -12, 50 -22, 40 -23,
        34 -8, 26 -22,
        -10 -23, -17 -14, -24 -23, -38 -22, -46 -4, -55 -18`,
    ),
    crystal(21, 5).at(0, 13),
  ]),
  figure('winPineBadge', 'Pine badge', { regular: true }, () => [
    band(0.11, disc(S, 22)),
    triangle(0.2, 0.22).at(0, -0.34),
    triangle(0.32, 0.22).at(0, -0.04),
    triangle(0.44, 0.22).at(0, 0.26),
    rect(0.07, 0.12).at(0, 0.6),
  ]),
]
