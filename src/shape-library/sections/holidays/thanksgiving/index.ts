import { band, design, disc, figure, rect, S, section, star, without } from '../../../drawing'
import { HARVEST } from './harvest'
import { LEAVES } from './leaves'
import { MARKS } from './marks'
import { TABLE } from './table'
import { displayingTurkey, TURKEY } from './turkeys'

const EMBLEMS = [
  design(
    'tgTurkeyFan',
    'Tom turkey displaying',
    'turkey, tom, displaying, tail fan, thanksgiving',
    displayingTurkey,
  ),
  figure('tgPie', 'Pumpkin pie', () => [
    band(0.15, star(20, S, 0.86)),
    without(disc(0.68, 24), ...[0, 60, 120].map((lean) => rect(0.04, 1).turned(lean))),
  ]),
]

export const shapes = section(...EMBLEMS, ...TURKEY, ...HARVEST, ...TABLE, ...LEAVES, ...MARKS)
