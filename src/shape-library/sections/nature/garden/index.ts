/*
 * Joins the garden's lists of shapes into one exported section and adds two emblems of its own.
 * Each list is spread in turn, emblems first and scenes last.
 */
import { design, each, figure, fused, half, k, type Piece, section, stroke } from '../../../drawing'
import { trowel } from '../../../kits/garden-tools'
import { FRUIT } from './fruit'
import { BUILD } from './grounds'
import { MARKS } from './marks'
import { POTS } from './pots'
import { SCENES } from './scenes'
import { TOOLS } from './tools'
import { VEG } from './vegetables'

/**
 * The middle tendril has x 0, which counts as false, and so gets its own heights: the vine lies at
 * y 14 there, but near -5 at the outer two.
 */
const EMBLEMS = [
  figure('gardenTrowel', 'Trowel', { soft: true }, () => trowel()),
  design('gardenVine', 'Vine', 'vine, ivy, climber, tendril', () => [
    fused(
      stroke(6, k`-72 14, -48 -4, -24 4, 0 14, 24 4, 48 -6, 72 8`),
      each([-48, 0, 48], (x) => [
        stroke(5, k`${x} ${x ? -4 : 12}, ${x + 3} ${x ? 14 : 28}`),
        ivy().at(x + 3, x ? 8 : 23, 180, 1.15),
      ]).flat(),
      each([-24, 24], (x) => [stroke(5, k`${x} 4, ${x + 3} -12`), ivy().at(x + 3, -6, 0, 1.15)]).flat(),
    ),
  ]),
]

/**
 * The vine's drawing function above uses this constant, so it must not be called before this line
 * has run.
 */
const ivy = (): Piece => half`0 -30 c, 5 -20, 10 -14 c, 20 -16 c, 17 -6, 12 3, 0 0`

export const shapes = section(...EMBLEMS, ...TOOLS, ...POTS, ...VEG, ...FRUIT, ...BUILD, ...MARKS, ...SCENES)
