/*
 * Builds the section of hobby shapes by joining two shapes defined here with ten lists imported
 * from the sibling files, in a fixed order.
 */
import { design, disc, figure, k, rect, section, trapezoid } from '../../../drawing'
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

/**
 * The palette's coordinates run to about 58 and the camera's to about 1, so numbers can't be
 * copied from a design to a figure. The camera's lens disc and its hole share the centre (0.06,
 * 0.1), which leaves an even 0.15 ring between them.
 */
const EMBLEMS = [
  design('hobbyPalette', 'Palette', 'palette, paint, artist', () =>
    k`0 -44, 34 -38, 58 -14, 58 16, 42 28, 24 22, 14 30, 18 44, 0 50, -34 42, -56 20, -58 -8, -36 -36`.holed(
      disc(8, 18).at(-34, 2),
      disc(7.5, 18).at(-16, -22),
      disc(7.5, 18).at(11, -26),
      disc(7.5, 18).at(35, -12),
      disc(8, 18).at(-20, 24),
    ),
  ),
  figure('hobbyCamera', 'Camera', { soft: true }, () => [
    rect(0.95, 0.54).chamfered(0.13).at(0, 0.1).holed(disc(0.3, 14).at(0.06, 0.1)),
    disc(0.15, 10).at(0.06, 0.1),
    trapezoid(0.2, 0.3, 0.11).at(-0.32, -0.5),
    rect(0.13, 0.07).chamfered(0.03).at(0.52, -0.48),
  ]),
]

/**
 * Spreading passes each shape as its own argument, so a shape added to a list needs no change
 * here.
 */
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
