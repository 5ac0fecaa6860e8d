// Stockings and toys.
import {
  both,
  box,
  design,
  disc,
  each,
  figure,
  k,
  layered,
  rect,
  S,
  slot,
  star,
  strip,
  together,
} from '../../../drawing'
import { stocking, woundScarf } from '../../../kits/clothes'
import { smallStar } from '../../../kits/festive'
import { fire } from '../../../kits/fire'
import { earmuffs } from './finery'

/**
 * Each stocking is a fresh set of pieces that together moves and scales as one. Hearth and
 * fireplace are single outlines open at the bottom, and the fire is scaled to stand inside: 0.54
 * for the opening that is 1 wide, 0.32 for the low one that starts at 0.42. The chimney's joints
 * alternate: the rows at 24 and 48 break between x -3 and 5, while the row at 36 runs straight
 * across that break, as in laid brick. Each of those rows gives a pair of slots, hence the flat
 * before they are cut.
 */
export const STOCKINGS = [
  figure('xmasStocking', 'Stocking', () => stocking()),
  figure('xmasStockingPair', 'Two stockings', () => [
    together(stocking(), -0.44, 0.1, 0, 0.74),
    together(stocking(), 0.54, 0.1, 0, 0.74),
    rect(S, 0.07).at(0.04, -0.76),
  ]),
  figure('xmasStockingFill', 'Filled stocking', () => [
    together(stocking(), 0, 0.2, 0, 0.86),
    star(5, 0.2).at(-0.36, -0.78),
    strip(0.1, k`0.04 -0.6, 0.04 -0.92, 0.14 -1.02, 0.26 -0.96, 0.28 -0.84`),
  ]),
  figure('xmasFireplace', 'Fireplace', () => [
    rect(S, 0.11).at(0, -0.7),
    k`-0.82 -0.52, 0.82 -0.52, 0.82 0.9, 0.5 0.9, 0.5 -0.1, -0.5 -0.1, -0.5 0.9, -0.82 0.9`,
    fire().at(0, 0.46, 0, 0.54),
    rect(0.36, 0.05).at(0, 0.86),
  ]),
  figure('xmasHearth', 'Hearth & stockings', () => [
    rect(S, 0.1).at(0, -0.76),
    each([-0.6, 0, 0.6], (x) => together(stocking(), x, -0.3, 0, 0.42)),
    k`-0.82 0.95, -0.82 0.24, 0.82 0.24, 0.82 0.95, 0.6 0.95, 0.6 0.42, -0.6 0.42, -0.6 0.95`,
    fire().at(0, 0.76, 0, 0.32),
  ]),
  design('xmasChimney', 'Chimney', 'chimney, santa, roof, boots', () => [
    box(-40, -2, 40, 11, 3),
    box(-32, 14, 32, 60).holed(
      each([24, 48], (y) => [slot(k`-25 ${y}, -3 ${y}`, 4), slot(k`5 ${y}, 25 ${y}`, 4)]).flat(),
      slot(k`-14 36, 14 36`, 4),
    ),
    both(
      k`5 0 c, 5 -20 c, 21 -20 c, 21 0 c`,
      box(2, -32, 25, -23, 4),
      k`5 -35 c, 4 -64 c, 14 -68, 34 -64, 42 -54, 40 -50 c, 22 -50 c, 21 -35 c`,
    ),
  ]),
  design('xmasEarmuffs', 'Earmuffs', 'earmuffs, fluffy, winter, christmas', earmuffs),
  design('xmasHatPair', 'Hat & scarf', 'santa hat, scarf, christmas', () => {
    // The hat is drawn about its own middle and kept as a list, so that all three pieces shift by
    // the same amount below.
    const hat = [
      k`-38 12 c, -32 -20, -14 -44, 12 -48, 34 -36, 44 -10 c, 34 -8 c, 24 -22, 18 -12, 24 12 c`,
      box(-46, 17, 32, 36, 7),
      disc(10, 16).at(40, -2),
    ]
    // The hat comes first, so it lies in front where it meets the scarf, with a gap of 4 kept
    // between them. It goes up and left, the scarf down and right at 0.95 of its size.
    return layered([together(hat, -32, -30), together(woundScarf([smallStar(0, -4, 9)]), 34, 38, 0, 0.95)], {
      gap: 4,
    })
  }),
]
