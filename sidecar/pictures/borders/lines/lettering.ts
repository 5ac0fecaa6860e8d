// Words whose letters would close up in satin are sewn as lines along the middle of their strokes, and what nobody could read is left out.
import { boxCentre } from '../../../../src/shared/geometry/box'
import type { Point } from '../../../../src/shared/geometry/point'
import { ringLength } from '../../../../src/shared/geometry/ring'
import type { TracedRegion } from '../../../../src/shared/tracing/traced/traced-picture'
import {
  dotLine,
  type Letter,
  letteringOf,
  strokeWidth,
  wordsAmong,
} from '../../../../src/shared/tracing/words'
import { partBoxes } from '../parts/part-groups'
import { type FoundParts, partEdges } from '../parts/parts'
import { type Thread, UNSEWN } from '../parts/pixel-threads'
import { centreLine } from './centre-line'
import { threeOrMore } from './traced-lines'

/** In millimetres. How far a line may stray: every curve counts there. */
const TOLERANCE = 0.05
/** There and back on less the thread makes no stitch. */
const SHORTEST_END = 0.58
/** In widths of the stroke. The bar of a small t stands out farther than its corners. */
const SPUR = 0.85
/** What is shorter is no more than a dot. */
const SHORTEST_LINE = 0.6

interface Piece extends Letter {
  readonly part: number
}

export interface Lettering {
  /** Letters and marks that are sewn as lines, by their parts. */
  readonly lines: ReadonlyMap<number, TracedRegion>
  /** The middles of what nobody could read, by its parts. */
  readonly unreadable: ReadonlyMap<number, Point>
}

export function lettering(found: FoundParts, perMm: number, threads: readonly Thread[]): Lettering {
  const edges = partEdges(found)
  const { areas } = found
  const pieces = partBoxes(found).flatMap((box, part): Piece[] =>
    found.threads[part] === UNSEWN || !areas[part]
      ? []
      : [{ part, box, area: areas[part], edge: edges[part] }],
  )
  const lines = new Map<number, TracedRegion>()
  const unreadable = new Map<number, Point>()
  const isOneThread = (one: Piece, other: Piece) => found.threads[one.part] === found.threads[other.part]
  for (const { letters, marks, height } of wordsAmong(pieces, isOneThread)) {
    const way = letteringOf(height / perMm)
    if (way === 'areas') continue
    for (const letter of [...letters, ...marks]) {
      const { part, box } = letter
      if (way === 'unreadable') unreadable.set(part, boxCentre(box))
      else {
        const points = lineOf(found, letter, perMm)
        const { hex } = threads[found.threads[part] - 1]
        lines.set(part, { points, role: 'outline', hex, area: areas[part], stands_free: true })
      }
    }
  }
  return { lines, unreadable }
}

/** There and back along the strokes of a letter, or a dot. */
function lineOf(found: FoundParts, { part, box, ...letter }: Piece, perMm: number): readonly Point[] {
  const spur = Math.min(perMm / 2, SPUR * strokeWidth(letter))
  const walk = centreLine(found, part, box, spur, TOLERANCE * perMm, SHORTEST_END * perMm)
  const isDot = walk.length < 2 || ringLength(walk) < 2 * SHORTEST_LINE * perMm
  return isDot ? dotLine(boxCentre(box), perMm) : threeOrMore(walk)
}
