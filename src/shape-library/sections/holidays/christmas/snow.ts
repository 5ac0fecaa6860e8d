// Snow and who is out in it.
import {
  band,
  both,
  design,
  disc,
  figure,
  k,
  ngon,
  placed,
  rect,
  rhomb,
  S,
  star,
  strip,
  together,
} from '../../../drawing'
import { mitten, woundScarf } from '../../../kits/clothes'
import { smallStar } from '../../../kits/festive'
import { snowflake } from '../../../kits/weather'

const snowman = () => [
  disc(0.42, 16)
    .at(0, 0.5)
    .holed(placed(disc(0.05, 7), k`0 0.36, 0 0.6`)),
  disc(0.28, 14)
    .at(0, -0.14)
    .holed(both(disc(0.04, 7).at(0.1, -0.22)), k`-0.04 -0.12, 0.16 -0.06, -0.04 -0.02`),
  k`-0.36 -0.54, -0.2 -0.54, -0.2 -0.92, 0.2 -0.92, 0.2 -0.54, 0.36 -0.54, 0.36 -0.4, -0.36 -0.4`,
  ...both(strip(0.07, k`0.34 0.3, 0.66 0.06, 0.86 0.08`), strip(0.07, k`0.64 0.08, 0.72 -0.16`)),
]

export const SNOW = [
  figure('xmasFlakeSpike', 'Snowflake (spiked)', { regular: true }, () =>
    snowflake({ reach: S, arm: 0.075, twigs: [[0.68, 0.28]], more: [rect(0.2, 0.06).at(0, -0.4)] }),
  ),
  figure('xmasFlakeStar', 'Snowflake (star arm)', { regular: true }, () => [
    star(6, 0.46, 0.24),
    snowflake({ reach: S, arm: 0.065, more: [rhomb(0.13, 0.16).at(0, -0.76)] }),
  ]),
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
  figure('xmasSnowmanHead', 'Snowman head', () => [
    disc(0.62, 18)
      .at(0, 0.3)
      .holed(
        both(disc(0.08, 8).at(0.24, 0.1)),
        k`-0.08 0.22, 0.44 0.36, -0.04 0.4`,
        both(disc(0.05, 6).at(0.14, 0.64)),
        disc(0.05, 6).at(0, 0.7),
      ),
    rect(0.74, 0.09).chamfered(0.04).at(0, -0.35),
    rect(0.44, 0.24).at(0, -0.62),
  ]),
  figure('xmasSnowGlobe', 'Snow globe', () => [
    band(0.11, disc(0.7, 22).at(0, -0.2)),
    together(snowman().slice(0, 3), 0, -0.2, 0, 0.5),
    k`-0.54 0.42, 0.54 0.42, 0.7 0.9, -0.7 0.9`,
  ]),
  figure('xmasMittens', 'Mittens', () => [
    both(together(mitten(), 0.5, 0.16, 8, 0.66)),
    strip(0.06, k`-0.4 0.74, -0.2 0.95, 0.2 0.95, 0.4 0.74`),
  ]),
  design('xmasScarf', 'Scarf', 'scarf, woolly scarf, winter, christmas', () =>
    woundScarf([smallStar(0, -4, 9)]),
  ),
]
