// Snow and who is out in it.
import {
  band,
  both,
  box,
  design,
  disc,
  dot,
  figure,
  fused,
  k,
  ngon,
  type Piece,
  rect,
  S,
  slot,
  strip,
  stroke,
  together,
} from '../../../drawing'
import { mitten, woundScarf } from '../../../kits/clothes'
import { smallStar } from '../../../kits/festive'
import { snowflake } from '../../../kits/weather'
import { starFlake } from './finery'

/** In his top hat, of curves. */
const snowman = (): Piece[] =>
  [
    fused(disc(27, 32).holed(dot(0, -10, 3.4), dot(0, 5, 3.4))).at(0, 30),
    fused(disc(18, 28).holed(dot(-6, -5, 2.6), dot(7, -5, 2.6), k`-1 0 c, 12 4 c, -1 7 c`)).at(0, -11),
    fused(box(-14, -58, 14, -34, 3), box(-24, -36, 24, -28, 3)),
    ...both(fused(stroke(4.8, k`23 20, 48 2`), stroke(4.6, k`39 8, 42 -8`), stroke(4.6, k`42 6, 56 8`))),
  ].map((piece) => piece.scaled(1 / 60))

/**
 * The globe takes only the first three pieces of the snowman, body, head and hat, since the arms
 * come last in his list. A new piece put before the arms would change what the slice keeps. He is
 * halved and moved to -0.2, the centre of the glass. On the large head the mouth follows 43 -
 * 0.022x²: 43 in the middle, about 41.4 at 8.5 and 36.6 at 17. As y grows downwards, the middle
 * hangs lowest and he smiles. Those dots are cut after the head has moved to y 20, so they use
 * final coordinates.
 */
export const SNOW = [
  figure('xmasFlakeSpike', 'Snowflake (spiked)', { regular: true }, () =>
    snowflake({ reach: S, arm: 0.075, twigs: [[0.68, 0.28]], more: [rect(0.15, 0.06).at(0, -0.42)] }),
  ),
  design('xmasFlakeStar', 'Snowflake (star arm)', 'snowflake, star, snow, winter', starFlake),
  figure('xmasFlakePlain', 'Snowflake (plain)', { regular: true }, () =>
    snowflake({ reach: S, arm: 0.09, twigs: [[0.5, 0.3]] }),
  ),
  figure('xmasFlakeWide', 'Snowflake (broad)', { regular: true }, () =>
    snowflake({ reach: 0.9, arm: 0.075, twigs: [[0.58, 0.3]] }),
  ),
  figure('xmasFlakeFrame', 'Snowflake frame', { regular: true }, () => [
    band(0.1, ngon(12)),
    snowflake({ reach: 0.64, arm: 0.07, twigs: [[0.46, 0.18]] }),
  ]),
  figure('xmasSnowman', 'Snowman', () => snowman()),
  design('xmasSnowmanHead', 'Snowman head', 'snowman, head, top hat, carrot', () => [
    disc(38, 40)
      .at(0, 20)
      .holed(
        both(dot(15, 8, 4.6)),
        k`-3 14 c, 28 23 c, -2 27 c`,
        [-17, -8.5, 0, 8.5, 17].map((x) => dot(x, 43 - 0.022 * x * x, 2.8)),
      ),
    box(-46, -27, 46, -17, 5),
    box(-27, -62, 27, -24, 4).holed(slot(k`-20 -35, 20 -35`, 5)),
  ]),
  figure('xmasSnowGlobe', 'Snow globe', () => [
    band(0.11, disc(0.7, 22).at(0, -0.2)),
    together(snowman().slice(0, 3), 0, -0.2, 0, 0.5),
    k`-0.54 0.42, 0.54 0.42, 0.7 0.9, -0.7 0.9`,
  ]),
  figure('xmasMittens', 'Mittens', { soft: true }, () => [
    both(together(mitten(), 0.5, 0.16, 8, 0.66)),
    strip(0.06, k`-0.4 0.74, -0.2 0.95, 0.2 0.95, 0.4 0.74`),
  ]),
  design('xmasScarf', 'Scarf', 'scarf, woolly scarf, winter, christmas', () =>
    woundScarf([smallStar(0, -4, 9)]),
  ),
]
