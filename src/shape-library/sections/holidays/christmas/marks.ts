// Banners, badges and frames.
import { around, band, disc, figure, k, ngon, placed, rect, S, star, together } from '../../../drawing'
import { swallowtail } from '../../../kits/emblems'
import { fir, holly, hollySprig } from '../../../kits/holidays'
import { bunting } from '../../../kits/plates'
import { snowflake } from '../../../kits/weather'

/**
 * The double frames draw the same outline twice, the second time thinner and further in: on the
 * snowflake badge the outer band is 0.11 wide and the inner one starts at 0.18, so 0.07 stays
 * open. The octagon's -67.5 puts corners at -67.5 and -112.5, either side of straight up, and so
 * gives it a flat top. On the holly frame, leaves start at 45 and berries at 0, which sends leaves
 * to the corners and berries to the sides.
 */
export const MARKS = [
  figure('xmasBanner', 'Christmas banner', () => [
    swallowtail(S, 0.24, 0.6, 0.17).at(0, 0.3),
    together(hollySprig(), 0, -0.34, 0, 0.6),
  ]),
  figure('xmasBunting', 'Christmas bunting', () => bunting()),
  figure('xmasFlakeBadge', 'Snowflake badge', { regular: true }, () => [
    band(0.11, ngon(8, S, -67.5)),
    band(0.055, ngon(8, S, -67.5), 0.18),
    snowflake({ reach: 0.54, arm: 0.065, twigs: [[0.38, 0.15]] }),
  ]),
  figure('xmasHollyFrame', 'Holly frame', { regular: true }, () => [
    band(0.11, rect(S).chamfered(0.22)),
    around(4, holly(0.17, 0.32).at(0, 0, 90), { radius: 0.56, first: 45 }),
    around(4, disc(0.08, 8), { radius: 0.5, first: 0 }),
  ]),
  figure('xmasTreeBadge', 'Tree badge', { regular: true }, () => [
    band(0.11, ngon(16)),
    fir(0.4, 0.54).at(0, 0.06),
    rect(0.07, 0.08).at(0, 0.68),
  ]),
  figure('xmasNoelPlate', 'Noel plate', () => [
    band(0.11, rect(S, 0.5).chamfered(0.16)),
    band(0.055, rect(S, 0.5).chamfered(0.16), 0.17),
    placed(star(4, 0.2, 0.07), k`-0.42 0, 0 0, 0.42 0`),
  ]),
]
