/*
 * Draws two emblems, a lotus and an open spiral, and joins them with the lists of the neighbouring
 * modules into one section, the emblems first and the rest in the order they are spread.
 */
import { figure, k, section, solo, spot } from '../../../drawing'
import { CROSSES } from './crosses'
import { FAITHS } from './faiths'
import { FIGURES } from './figures'
import { KNOTS } from './knots'
import { LIGHT } from './light'
import { LOTUS, lotus } from './lotus'
import { MARKS } from './marks'

/**
 * 97 points make 96 steps, hence the division by 96: the radius grows from 0.08 to 0.92 while the
 * angle runs from -90 through 936 degrees, which is 2.6 turns.
 */
const spiral = () => Array.from({ length: 97 }, (_, i) => spot(0.08 + (0.84 * i) / 96, 9.75 * i - 90))

const EMBLEMS = [
  figure('spiritLotus', 'Lotus', () => lotus(1.34, [36, 1.2], [64, 1.04], [88, 0.86])),
  solo('spiritSpiral', 'Spiral', { open: true, regular: true }, () => k`${spiral()}`.curved()),
]

export const shapes = section(
  ...EMBLEMS,
  ...CROSSES,
  ...FAITHS,
  ...LOTUS,
  ...LIGHT,
  ...FIGURES,
  ...KNOTS,
  ...MARKS,
)
