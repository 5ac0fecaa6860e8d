// What slides on snow and ice.
import {
  both,
  box,
  design,
  each,
  figure,
  k,
  oval,
  placed,
  rect,
  S,
  slot,
  strip,
  stroke,
} from '../../../drawing'
import * as snowfield from './snowfield'

/**
 * Lists the sledges, boards, skates and gear. The ski and single skate entries hand over functions
 * from snowfield uncalled, while the others draw in place. Holes are cut before a piece is moved
 * or turned, so they travel with it: the snowboard is pierced upright and only then tilted by 30.
 * The skate pair runs one boot, its two posts and its blade through two offsets, so all of these
 * must use the same x and y. In the toboggan the struts run from y 10 to 36, starting inside the
 * deck and ending inside the runner, whose upper edge is at 34.5.
 */
export const SPORT = [
  design('winSkis', 'Skis', 'skis, crossed, skiing', snowfield.crossedSkis),
  design('winSkiPoles', 'Skis & poles', 'skis, ski poles, skiing', snowfield.skisAndPoles),
  figure('winSnowboard', 'Snowboard', { soft: true }, () =>
    k`0 -0.95, 0.22 -0.86, 0.29 -0.6, 0.22 0, 0.29 0.6, 0.22 0.86, 0 0.95, -0.22 0.86, -0.29 0.6, -0.22 0,
      -0.29 -0.6, -0.22 -0.86`
      .holed(placed(rect(0.13, 0.07), k`0 -0.38, 0 0.38`))
      .at(0, 0, 30),
  ),
  figure('winSled', 'Sledge', { soft: true }, () => [
    strip(0.1, k`-0.9 0.5, 0.5 0.5, 0.78 0.36, 0.88 0.08, 0.78 -0.16`),
    rect(0.76, 0.08).at(-0.08, -0.06),
    placed(rect(0.05, 0.26), k`-0.6 0.22, -0.05 0.22, 0.5 0.22`),
    strip(0.06, k`0.78 -0.12, 0.3 -0.6, -0.3 -0.66`),
  ]),
  design('winToboggan', 'Toboggan', 'toboggan, sledge, sleigh ride', () => [
    stroke(7, k`-62 38, 0 38, 40 38, 58 28, 60 8, 46 0, 38 10`),
    stroke(7, k`-58 8, 30 8`, 'butt'),
    each([-44, -8, 24], (x) => stroke(6, k`${x} 10, ${x} 36`, 'butt')),
    box(-58, -6, 26, 10, 5),
    stroke(4.5, k`54 4, 34 -34, -6 -44, -40 -32`),
  ]),
  design('winIceSkate', 'Ice skate', 'ice skate, skating', snowfield.iceSkate),
  design('winSkatePair', 'Skate pair', 'ice skates, skates, pair of skates', () => [
    each(
      [
        [-30, -6],
        [30, 10],
      ],
      ([x, y]) => [
        k`-18 -34 c, 4 -34 c, 5 -10, 12 0, 24 4, 26 16 c, -18 16 c`
          .holed(slot(k`-4 -22, 3 -22`, 3), slot(k`-4 -12, 4 -12`, 3))
          .at(x, y),
        stroke(5, k`-12 14, -12 28`, 'butt').at(x, y),
        stroke(5, k`18 14, 18 28`, 'butt').at(x, y),
        stroke(5, k`-22 28, 26 28, 32 22`).at(x, y),
      ],
    ),
    stroke(4.5, k`-38 -36, -24 -62, 4 -54, 22 -22`),
  ]),
  figure('winHockey', 'Hockey stick & puck', () => [
    strip(0.14, k`-0.24 -0.9, 0.2 0.5`),
    k`0.16 0.44, 0.28 0.44, 0.86 0.66, 0.86 0.82, 0.2 0.62`,
    oval(0.3, 0.16, 12).at(-0.6, 0.72),
  ]),
  figure('winSnowShovel', 'Snow shovel', { soft: true }, () => [
    k`-0.46 0.22, 0.46 0.22, 0.4 0.8, -0.4 0.8`,
    rect(0.09, 0.42).at(0, -0.16),
    strip(0.1, k`-0.24 -0.5, -0.24 -0.88, 0.24 -0.88, 0.24 -0.5`),
  ]),
  figure('winGoggles', 'Ski goggles', { soft: true }, () => [
    k`-0.62 -0.36, 0.62 -0.36, 0.74 -0.2, 0.7 0.24, 0.46 0.42, 0.22 0.36, 0 0.16, -0.22 0.36, -0.46 0.42,
      -0.7 0.24, -0.74 -0.2`.holed(
      k`-0.54 -0.2, 0.54 -0.2, 0.58 -0.08, 0.54 0.16, 0.42 0.24, 0.24 0.18, 0 -0.02, -0.24 0.18, -0.42 0.24,
        -0.54 0.16, -0.58 -0.08`,
    ),
    both(k`0.8 -0.22, ${S} -0.3, ${S} 0.14, 0.78 0.1`),
  ]),
]
