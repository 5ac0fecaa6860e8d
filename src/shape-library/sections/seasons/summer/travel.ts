// Luggage and camping.
import {
  band,
  box,
  design,
  each,
  figure,
  fused,
  k,
  layered,
  placed,
  rect,
  S,
  slot,
  strip,
  stroke,
  trapezoid,
} from '../../../drawing'
import { crossedLogs, fire } from '../../../kits/fire'
import { leaf } from '../../../kits/plants'
import { crystal } from '../../../kits/weather'
import { waterFlask } from './refreshment'

/** On its small island. */
const palmTree = () => [
  strip(0.08, k`-0.44 0.4, -0.42 -0.1`),
  ...each([-100, -50, 0, 50, 100], (lean) => leaf(0.3, 0.13).at(-0.42, -0.08, lean)),
  rect(0.26, 0.05).at(-0.44, 0.4),
]

/**
 * Drawing functions sit last in each entry, and `waterFlask` is handed over uncalled. In the tent,
 * the door comes before the canvas because `layered` takes the front piece first; the ground bar
 * stays outside it, 5 below the hem. The map's three panels leave gaps of 0.1, and facing edges
 * share their heights: the first ends at -0.74 and 0.5, where the second begins, so the folds line
 * up as a zigzag. The cool box leaves 5 between lid and body, from y -2 to 3, and its handle
 * starts at y -20, inside the lid. `palmTree` returns a list, which the postcard nests unspread.
 */
export const TRAVEL = [
  figure('sumSuitcase', 'Suitcase', () => [
    band(0.11, rect(0.86, 0.6).chamfered(0.12).at(0, 0.14)),
    rect(0.075, 0.48).at(-0.34, 0.14),
    rect(0.075, 0.48).at(0.34, 0.14),
    strip(0.1, k`-0.22 -0.46, -0.22 -0.82, 0.22 -0.82, 0.22 -0.46`),
  ]),
  figure('sumPostcard', 'Postcard', () => [
    band(0.1, rect(S, 0.66)),
    rect(0.17, 0.16).at(0.6, -0.3),
    placed(rect(0.3, 0.05), k`0.47 0.06, 0.47 0.32`),
    rect(0.05, 0.42),
    palmTree(),
  ]),
  design('sumTent', 'Tent', 'tent, camping', () => [
    ...layered(
      [
        k`0 -32 c, 24 44 c, -24 44 c`.holed(slot(k`0 -4, 0 38`, 4)),
        fused(
          k`-4 -48 c, 4 -48 c, 58 44 c, -58 44 c`,
          stroke(5, k`-2 -44, 8 -58`),
          stroke(5, k`2 -44, -8 -58`),
        ),
      ],
      { gap: 4 },
    ),
    box(-66, 49, 66, 56, 3),
  ]),
  figure('sumCampfire', 'Campfire', () => [fire().at(0, -0.04, 0, 0.9), crossedLogs(0.9, 0.72)]),
  figure('sumMap', 'Folded map', () => [
    k`${-S} -0.5, -0.38 -0.74, -0.38 0.5, ${-S} 0.74`,
    k`-0.28 -0.74, 0.28 -0.5, 0.28 0.74, -0.28 0.5`,
    k`0.38 -0.5, ${S} -0.74, ${S} 0.5, 0.38 0.74`,
  ]),
  figure('sumSunhat', 'Sun hat', { soft: true }, () => [
    k`-0.5 -0.04, -0.42 -0.4, -0.2 -0.56, 0.2 -0.56, 0.42 -0.4, 0.5 -0.04`,
    k`-0.54 0.06, 0.54 0.06, 0.72 0.18, ${S} 0.24, 0.74 0.44, 0.3 0.52, -0.3 0.52, -0.74 0.44, ${-S} 0.24,
      -0.72 0.18`,
  ]),
  figure('sumLounger', 'Sun lounger', () => [
    strip(0.15, k`-0.9 -0.36, -0.3 0.2, 0.9 0.2`),
    strip(0.11, k`-0.66 0.34, -0.66 0.72`),
    strip(0.11, k`0.66 0.34, 0.66 0.72`),
    rect(0.8, 0.06).at(0.1, 0.4),
  ]),
  figure('sumPicnic', 'Picnic basket', () => [
    band(0.11, trapezoid(0.86, 0.66, 0.5).at(0, 0.3)),
    placed(rect(0.045, 0.4), k`-0.42 0.3, 0 0.3, 0.42 0.3`),
    strip(0.1, k`-0.5 -0.2, -0.32 -0.76, 0.32 -0.76, 0.5 -0.2`),
    rect(0.9, 0.09).chamfered(0.04).at(0, -0.24),
  ]),
  design('sumCooler', 'Cool box', 'cool box, cooler, ice box, picnic', () => [
    box(-54, -22, 54, -2, 5),
    box(-46, 3, 46, 52, 6).holed(crystal(20).at(0, 27)),
    stroke(7, k`-40 -20 c, -38 -40, -30 -46, 30 -46, 38 -40, 40 -20 c`),
  ]),
  design('sumFlask', 'Water flask', 'water flask, canteen, bottle, drink', waterFlask),
]
