// Small words in the white of the page, on a coloured ground. Left out of it, they would be closed by its thread.
import { hexToLab } from '../../../../src/shared/threads/colour'
import { strokeWidth, wordsAmong } from '../../../../src/shared/tracing/words'
import { partBorders, partBoxes } from '../parts/part-borders'
import { type FoundParts, partEdges } from '../parts/parts'
import { UNSEWN, WHITE } from '../parts/pixel-threads'

/** In millimetres. The holes of higher letters stay open. */
const HIGHEST = 10
/** In millimetres. Lines are no ground: the page between them is no letter. */
const NARROWEST_GROUND = 1

/** The parts of these words. `colourOf` tells the colour of a part that isn't sewn. */
export function whiteWords(
  found: FoundParts,
  perMm: number,
  colourOf: (part: number) => string,
): ReadonlySet<number> {
  const { threads, areas } = found
  const edges = partEdges(found)
  const borders = partBorders(found)
  const widthOf = (part: number) => strokeWidth({ area: areas[part], edge: edges[part] })
  const isOnGround = (part: number) => {
    const [[ground] = [part]] = [...borders[part]].sort((a, b) => b[1] - a[1])
    return threads[ground] !== UNSEWN && widthOf(ground) > Math.max(NARROWEST_GROUND * perMm, widthOf(part))
  }
  const isWhite = (part: number) => threads[part] === UNSEWN && hexToLab(colourOf(part)).L > WHITE
  const pieces = partBoxes(found).flatMap((box, part) =>
    areas[part] && isWhite(part) && isOnGround(part)
      ? { part, box, area: areas[part], edge: edges[part] }
      : [],
  )
  const small = wordsAmong(pieces, () => true).filter(({ height }) => height < HIGHEST * perMm)
  return new Set(small.flatMap(({ letters, marks }) => [...letters, ...marks].map(({ part }) => part)))
}
