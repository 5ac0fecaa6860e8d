/*
 * Gathers the shape lists of the sibling modules into one section, passing them on in the order in
 * which they are spread.
 */
import { section } from '../../../drawing'
import { FACETED } from './gems'
import { QUADS, STEPS } from './patterns'
import { CHAMFERED, KEYLINES, MITRED, NOTCHED } from './plates'
import { BOOLEANS, CHEVRONS } from './signs'
import { GEARS, STARS } from './wheels'

export const shapes = section(
  ...CHAMFERED,
  ...MITRED,
  ...KEYLINES,
  ...NOTCHED,
  ...FACETED,
  ...STARS,
  ...GEARS,
  ...STEPS,
  ...QUADS,
  ...CHEVRONS,
  ...BOOLEANS,
)
