import type { Region } from '../../../src/shared/geometry/regions/region'
import type { Letter } from '../letter'
import { barePatches } from './bare-patches'
import { letterStrokes } from './take-apart'
import { inWritingOrder } from './writing-order'

/** The letter that an outline shows: its strokes as they are written, and whatever is no stroke. */
export function letterOfOutline(outline: readonly Region[]): Letter {
  const strokes = inWritingOrder(letterStrokes(outline))
  return { outline, strokes, patches: barePatches(outline, strokes) }
}
