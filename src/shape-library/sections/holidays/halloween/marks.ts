// Banners, badges and frames.
import { band, both, disc, figure, k, ngon, placed, rect, rhomb, S, star, without } from '../../../drawing'
import { swallowtail } from '../../../kits/emblems'
import { cobweb, ghost, smallBat } from '../../../kits/holidays'
import { bunting } from '../../../kits/plates'

export const MARKS = [
  figure('hwBanner', 'Halloween banner', () => [
    swallowtail(S, 0.24, 0.6, 0.17).at(0, 0.3),
    smallBat(0.56).at(0, -0.4),
  ]),
  figure('hwBunting', 'Halloween bunting', () => bunting()),
  figure('hwSpookyBadge', 'Spooky badge', { regular: true }, () => [
    band(0.11, ngon(12, S, -75)),
    band(0.055, ngon(12, S, -75), 0.18),
    ghost(0.3, 0.5, 3).at(0, 0.06).holed(rhomb(0.06, 0.08).at(-0.12, -0.2), rhomb(0.06, 0.08).at(0.12, -0.2)),
  ]),
  figure('hwMoonFrame', 'Crescent frame', { regular: true }, () => [
    without(disc(S, 26), disc(0.74, 22).at(0.34, 0)),
    star(4, 0.2, 0.07).at(0.34, -0.3),
    star(4, 0.16, 0.055).at(0.2, 0.24),
    star(4, 0.13, 0.045).at(0.66, 0.14),
  ]),
  figure('hwBatFrame', 'Bat frame', { regular: true }, () => [
    band(0.11, rect(S).chamfered(0.24)),
    placed(smallBat(0.32), k`0 -0.56, 0 0.56`),
    both(smallBat(0.32).at(0.42, 0, 90)),
  ]),
  figure('hwWebFrame', 'Web frame', { regular: true }, () => [
    band(0.11, ngon(8)),
    cobweb([0.42, 0.66], 0.9),
  ]),
]
