// Small words in the white of the page, on a coloured ground. Left out of it, they would be closed by its thread.
import { hexToLab } from '../../../../src/shared/threads/colour'
import { strokeWidth, wordsAmong } from '../../../../src/shared/tracing/words'
import { partBorders, partBoxes } from '../parts/part-borders'
import { type FoundParts, partEdges } from '../parts/parts'
import { type Thread, UNSEWN, WHITE } from '../parts/pixel-threads'

/** In millimetres. The holes of higher letters stay open. */
const HIGHEST = 10
/** In millimetres. Lines are no ground: the page between them is no letter. */
const NARROWEST_GROUND = 1

/** What is white on the same ground as such words: all of it has one thread then. `threadOf` tells the colour of a part, sewn or not. */
export function whiteLettering(
  found: FoundParts,
  perMm: number,
  threadOf: (part: number) => Thread,
): ReadonlySet<number> {
  const { threads, areas } = found
  const [edges, borders] = [partEdges(found), partBorders(found)]
  const widthOf = (part: number) => strokeWidth({ area: areas[part], edge: edges[part] })
  const isWhite = (part: number) => threads[part] === UNSEWN && hexToLab(threadOf(part).hex).L > WHITE
  const isOn = (part: number, ground: number) =>
    threads[ground] !== UNSEWN && widthOf(ground) > Math.max(NARROWEST_GROUND * perMm, widthOf(part))
  const pieces = partBoxes(found).flatMap((box, part) => {
    if (!areas[part] || !isWhite(part)) return []
    const [[ground] = [part]] = [...borders[part]].sort((a, b) => b[1] - a[1])
    return isOn(part, ground) ? { part, ground, box, area: areas[part], edge: edges[part] } : []
  })
  const words = wordsAmong(pieces, (one, other) => one.ground === other.ground)
  const small = words.filter(({ height }) => height < HIGHEST * perMm)
  const grounds = new Set(small.map(({ letters: [{ ground }] }) => ground))
  return new Set(pieces.flatMap(({ part, ground }) => (grounds.has(ground) ? part : [])))
}
