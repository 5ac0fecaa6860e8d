// Several kinds of fruit together.
import { disc, fused, half, k, layered, type Piece, placed, stroke } from '../../../drawing'
import { dimpled, wickerBasket } from '../../../kits/food'
import { foodPen } from '../../../kits/pens'
import { APPLE, PEAR } from './orchard'
import { banana } from './tropical'

/**
 * The basket comes first and the handle last, behind the fruit. The six discs are spaced closer
 * than their width of 13.2, so they fuse into one bunch.
 */
export const fruitBasket = (): Piece[] =>
  layered([
    wickerBasket(),
    APPLE.at(-4, -40, 4, 0.42),
    PEAR.at(-32, -40, -18, 0.4),
    fused(placed(disc(6.6), k`20 -64, 32 -65, 44 -61, 26 -53, 38 -52, 32 -42`)),
    banana(k`-44 -68, -24 -86, 2 -92, 24 -88, 40 -76`, 0.8),
    stroke(4.6, k`-47 -44, -47 -74, -34 -100, 0 -110, 34 -100, 47 -74, 47 -44`, 'butt'),
  ])

/**
 * Apple and pear are placed at y -36, the height of the rim, with the bowl in front of them and
 * the banana behind.
 */
export const fruitBowl = (): Piece[] =>
  layered([
    half`0 -36, 58 -36 c, 52 -20, 36 -10, 14 -7 c, 16 0 c, 0 0`.holed(
      foodPen.slot(k`-44 -27, -24 -20.5, 0 -18.6, 24 -20.5, 44 -27`, 3),
    ),
    APPLE.at(2, -36, -6, 0.46),
    dimpled(17).at(-28, -50),
    PEAR.at(34, -36, 16, 0.44),
    banana(k`-50 -66, -30 -84, -4 -92, 22 -90, 46 -78`, 0.86),
  ])
