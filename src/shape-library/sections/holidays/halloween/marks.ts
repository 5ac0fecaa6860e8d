// Banners, badges and frames.
import {
  band,
  both,
  disc,
  figure,
  fused,
  k,
  ngon,
  oval,
  placed,
  rect,
  S,
  star,
  without,
} from '../../../drawing'
import { swallowtail } from '../../../kits/emblems'
import { cobweb, ghost, smallBat } from '../../../kits/holidays'
import { bunting } from '../../../kits/plates'

/**
 * The crescent frame works in tens while its neighbours stay within about one unit. Its hollow is
 * a disc of 43 moved 20 to the right inside one of 57, leaving 34 of moon at the left, and the
 * stars sit in that hollow. The bat frame gets its side bats from one turned by 90 degrees and
 * mirrored. The badge's ghost is moved before its eyes are cut, so the eye positions are final
 * ones.
 */
export const MARKS = [
  figure('hwBanner', 'Halloween banner', () => [
    swallowtail(S, 0.24, 0.6, 0.17).at(0, 0.3),
    smallBat(0.56).at(0, -0.4),
  ]),
  figure('hwBunting', 'Halloween bunting', () => bunting()),
  figure('hwSpookyBadge', 'Spooky badge', { regular: true }, () => [
    band(0.11, ngon(12, S, -75)),
    band(0.055, ngon(12, S, -75), 0.18),
    ghost(0.3, 0.5, 3)
      .at(0, 0.06)
      .holed(oval(0.06, 0.08, 16).at(-0.12, -0.2), oval(0.06, 0.08, 16).at(0.12, -0.2)),
  ]),
  figure('hwMoonFrame', 'Crescent frame', { regular: true }, () => [
    fused(...without(disc(57, 60), disc(43, 50).at(20, -2))),
    star(4, 14, 5).at(22, -19),
    star(4, 12, 4.4).at(10, 15),
    star(4, 10, 3.8).at(42, 8),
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
