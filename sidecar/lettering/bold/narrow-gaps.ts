// Whether gaps between the strokes of a letter are wide enough for what is sewn along their edges.
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import { type Region, regionArea } from '../../../src/shared/geometry/regions/region'
import { regionsDifference } from '../../../src/shared/geometry/regions/region-operations'

/**
 * The corner where two strokes part is narrow whatever is done: a gap counts when it is narrow over more than this, in
 * squares of the width asked for.
 */
const CORNER_AREA = 1.2

/** A gap is narrow where it closes when the letter is grown by half the width, and stays closed when it shrinks back. */
export function hasNarrowGaps(letter: readonly Region[], width: number): boolean {
  if (!(width > 0)) return false
  const grown = regionsGrown(letter, width / 2)
  if (holesOf(grown) < holesOf(letter)) return true
  const closed = regionsDifference(regionsGrown(grown, -width / 2), letter)
  return closed.some((gap) => regionArea(gap) > CORNER_AREA * width * width)
}

const holesOf = (letter: readonly Region[]) => letter.reduce((count, { holes }) => count + holes.length, 0)
