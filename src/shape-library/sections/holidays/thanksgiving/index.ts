import { around, band, design, figure, S, section, sector, star } from '../../../drawing'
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
    around(6, sector(0.68, 0.1, -26, 26, 5)),
  ]),
]

export const shapes = section(...EMBLEMS, ...TURKEY, ...HARVEST, ...TABLE, ...LEAVES, ...MARKS)
