import type { Region } from '../../../src/shared/geometry/regions/region'
import { barePatches } from '../../strokes/bare-patches'
import { isPicture, outlineWithoutSpecks } from '../../strokes/clean-outline'
import { areaStrokes } from '../../strokes/take-apart'
import { inWritingOrder } from '../../strokes/writing-order'
import type { Letter } from '../letter'

/** The most intricate characters are written in thirty strokes; a sketch in hundreds. */
const MOST_STROKES = 40

/** The letter that an outline shows: its strokes as they are written, and whatever is no stroke. Pictures are all area. */
export function letterOfOutline(drawn: readonly Region[]): Letter {
  const clean = outlineWithoutSpecks(drawn)
  const outline = clean.length > 0 ? clean : drawn
  const found = isPicture(outline) ? [] : areaStrokes(outline)
  if (found.length === 0 || found.length > MOST_STROKES) return { outline, strokes: [], patches: [] }
  const strokes = inWritingOrder(found)
  return { outline, strokes, patches: barePatches(outline, strokes) }
}
