/*
 * Joins the eight lists of frames into one section, in the order in which they are spread.
 */
import { section } from '../../../drawing'
import { CORNERS } from './corners'
import { NOTCHED } from './notched'
import { COMPOUND, DECO } from './ornamented'
import { CHAMFERED, EVEN, RINGS, WINDOWED } from './outlines'

export const shapes = section(
  ...WINDOWED,
  ...EVEN,
  ...RINGS,
  ...CHAMFERED,
  ...NOTCHED,
  ...DECO,
  ...CORNERS,
  ...COMPOUND,
)
