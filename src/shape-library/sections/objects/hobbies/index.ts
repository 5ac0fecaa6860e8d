import { disc, figure, k, oval, placed, rect, section, trapezoid } from '../../../drawing'
import { ART } from './art'
import { BOOKS } from './books'
import { COOKING } from './cooking'
import { GAMES } from './games'
import { MAKING } from './making'
import { MARKS } from './marks'
import { MUSIC } from './music'
import { NEEDLEWORK } from './needlework'
import { OUTDOORS } from './outdoors'
import { PHOTOGRAPHY } from './photography'

const EMBLEMS = [
  figure('hobbyPalette', 'Palette', () =>
    oval(0.95, 0.72, 15).holed(
      oval(0.21, 0.16, 12).at(-0.4, 0.22),
      placed(disc(0.115, 12), k`0.02 -0.36, 0.4 -0.28, 0.64 0.04, 0.42 0.36, 0.04 0.32`),
    ),
  ),
  figure('hobbyCamera', 'Camera', () => [
    rect(0.95, 0.54).chamfered(0.13).at(0, 0.1).holed(disc(0.3, 14).at(0.06, 0.1)),
    disc(0.15, 10).at(0.06, 0.1),
    trapezoid(0.2, 0.3, 0.11).at(-0.32, -0.5),
    rect(0.13, 0.07).chamfered(0.03).at(0.52, -0.48),
  ]),
]

export const shapes = section(
  ...EMBLEMS,
  ...MUSIC,
  ...ART,
  ...NEEDLEWORK,
  ...PHOTOGRAPHY,
  ...BOOKS,
  ...GAMES,
  ...COOKING,
  ...OUTDOORS,
  ...MAKING,
  ...MARKS,
)
