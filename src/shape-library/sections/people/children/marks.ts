// Plates, badges and frames.
import {
  around,
  band,
  both,
  box,
  design,
  disc,
  dot,
  figure,
  fused,
  heart,
  k,
  layered,
  rect,
  rhomb,
  S,
  sector,
  star,
} from '../../../drawing'
import { swallowtail } from '../../../kits/emblems'
import { fullHeart } from '../../../kits/holidays'
import { balloon, heartHole, softCloud } from '../../../kits/playthings'
import { bluntStar, plate, roundArch, seal } from '../../../kits/signs'

/**
 * Pieces that belong together are moved by the same offset: the arch's sun and its eight rays all
 * shift by -0.24, which keeps the 0.05 gap between disc and rays. The rainbow's bands are 0.15
 * wide with radii 0.22 apart, so 0.07 stays open between them: the outer band covers 0.95 to 0.80
 * and the next starts at 0.73.
 */
export const MARKS = [
  figure('childBadge', 'Child badge', { regular: true }, () => [
    seal(14, 0.78),
    balloon(0, -0.16, 0.28, 0.3),
  ]),
  figure('childPlate', 'Child plate', () => [
    plate(rect(S, 0.7).chamfered(0.2)),
    both(bluntStar(0.17).at(0.42, 0)),
    disc(0.1, 10),
  ]),
  figure('childBannerChild', 'Child banner', () =>
    swallowtail(S, 0.32, 0.6, 0.17).holed(
      both(bluntStar(0.17).at(0.42, 0)),
      heart(16).scaled(0.14).at(0, 0.01),
    ),
  ),
  figure('childCloudPlate', 'Cloud plate', () => plate(softCloud().scaled(1.2))),
  figure('childStarPlate', 'Star plate', { regular: true }, () => plate(star(5, S, 0.5, { flat: 0.24 }))),
  figure('childRainbow', 'Rainbow', () => [
    [0.95, 0.73, 0.51].map((radius) => sector(radius, radius - 0.15, 180, 360, 18).at(0, 0.3)),
    both(softCloud().at(0.64, 0.4, 0, 0.4)),
  ]),
  figure('childBalloonPlate', 'Balloon plate', () => [
    plate(roundArch(0.68, S, 0.9)),
    balloon(0, -0.2, 0.28, 0.36),
  ]),
  figure('childKitePlate', 'Kite plate', { regular: true }, () => [plate(rhomb(S)), bluntStar(0.26)]),
  figure('childHeartKid', 'Child heart', () => plate(fullHeart(S))),
  figure('childNamePlate', 'Name plate', () => [
    plate(rect(S, 0.5).chamfered(0.16)),
    both(disc(0.075, 8).at(0.55, 0)),
  ]),
  figure('childArchChild', 'Child arch', () => [
    plate(roundArch(0.7, S, 0.9)),
    [disc(0.17, 12), ...around(8, k`0.22 -0.045, 0.36 -0.03, 0.36 0.03, 0.22 0.045`)].map((piece) =>
      piece.at(0, -0.24),
    ),
    rect(0.32, 0.06).at(0, 0.38),
  ]),
  design('childToyFrame', 'Toy frame', 'toys, frame, teddy, blocks, ball', () => {
    // Drawn around the origin and moved later. The ears' centres are about 19.8 from the middle,
    // less than 17 plus 8, so they overlap the head and fuse with it.
    const teddy = fused(disc(17, 24), both(disc(8, 14).at(14, -14))).holed(
      both(dot(6, -3, 2.4)),
      k`-4 5 c, 4 5 c, 0 10 c`,
    )
    // The toys form one layer ahead of the frame, whose lower edge at y = 40 runs behind them and
    // is cut back with a gap of 3. They can share a layer because they don't overlap: the teddy
    // ends at x = -23, the block spans -13 to 13 and the ball starts at 25.
    return layered(
      [
        [
          teddy.at(-40, 34),
          disc(17, 24)
            .holed(star(5, 10, 4.8))
            .at(42, 34),
          box(-13, -13, 13, 13, 3)
            .holed(heartHole(0, 0, 15))
            .at(0, 36),
        ],
        band(7, box(-58, -54, 58, 40)),
      ],
      { gap: 3, least: 150 },
    )
  }),
]
