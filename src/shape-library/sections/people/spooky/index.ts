/*
 * Draws a tombstone and a dagger as emblems and joins them with the lists of the neighbouring
 * modules into one section. The emblems come first, then the lists as they are spread, so that
 * line sets the order of the shapes.
 */
import {
  both,
  box,
  design,
  disc,
  figure,
  fused,
  half,
  k,
  placed,
  rect,
  section,
  slot,
} from '../../../drawing'
import { longCross, roundArch } from '../../../kits/signs'
import { BONES } from './bones'
import { CREATURES } from './creatures'
import { GRAVEYARD } from './graveyard'
import { MARKS } from './marks'
import { OCCULT } from './occult'

/**
 * The dagger's grip and pommel are fused before the holes are cut, so the holes go through one
 * piece.
 */
const EMBLEMS = [
  figure('spookyTombstone', 'Tombstone', () => [
    roundArch(0.5, 0.7, 0.64).holed(longCross(0.18, 0.24, 0.2, 0.42).at(0, -0.14)),
    rect(0.82, 0.16).chamfered(0.07).at(0, 0.72),
  ]),
  design('spookyDagger', 'Dagger', 'dagger, knife, blade', () => [
    half`0 -74 c, 9 -54, 10 -6 c, 0 -6 c`.holed(slot(k`0 -46, 0 -14`, 3.2)),
    fused(half`0 -2 c, 18 -2, 28 -10, 36 -14, 38 -6, 30 8, 14 10, 0 10`, both(disc(5, 18).at(36, -11))),
    fused(box(-7, 14, 7, 40, 2), disc(11, 30).at(0, 46)).holed(
      placed(slot(k`-3 1.6, 3 -1.6`, 3.6), k`0 21, 0 29`),
      disc(4.4, 18).at(0, 46),
    ),
  ]),
]

export const shapes = section(...EMBLEMS, ...BONES, ...GRAVEYARD, ...CREATURES, ...OCCULT, ...MARKS)
