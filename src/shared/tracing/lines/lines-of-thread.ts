// What is sewn as lines of thread, in pictures and drawings alike: small words, whose letters would close up in satin, and what a fine pen
// drew.

import { gathered } from '../../gathered'
import { boxCentre, boxDiagonal, pointsBox } from '../../geometry/box'
import type { Point } from '../../geometry/point'
import { THREAD_WIDTH_MM } from '../../threads/thread-width'
import { dotLine, type Letter, letteringOf, wordsAmong } from '../words'
import { centreLine, type PlacedMask, shareBeside } from './centre-line'

export interface DrawnPart extends Letter {
  readonly colour: string
  /** Of its strokes. */
  readonly width: number
  readonly mask: () => PlacedMask
}

interface LinesOfThread<Part> {
  readonly lines: ReadonlyMap<Part, readonly Point[]>
  /** What nobody could read is left out. */
  readonly unreadable: ReadonlySet<Part>
}

export function linesOfThread<Part extends DrawnPart>(
  parts: readonly Part[],
  perMm: number,
): LinesOfThread<Part> {
  const unreadable = new Set<Part>()
  const fine = new Set<Part>()
  const left = new Set(parts)
  for (const { letters, marks, height } of wordsAmong(parts, (one, other) => one.colour === other.colour)) {
    const way = letteringOf(height / perMm)
    const isFine = way === 'lines' || (way === 'areas' && areFine(letters, perMm))
    for (const part of [...letters, ...marks]) {
      left.delete(part)
      if (way === 'unreadable') unreadable.add(part)
      else if (isFine) fine.add(part)
    }
  }
  for (const part of drawnFinely([...left], perMm)) fine.add(part)
  return { lines: new Map([...fine].map((part) => [part, lineOf(part, perMm)])), unreadable }
}

/** Thread there and back covers what is so near to the middle, in millimetres. */
const COVERED = 0.43
/** It may leave this share of a stroke, and of all that one pen drew: of more satin tells more. */
const MOST_BARE = { stroke: 0.2, pen: 0.12 }

const bareOf = ({ width, mask }: DrawnPart, perMm: number): number =>
  width > 3 * COVERED * perMm ? 1 : shareBeside(mask(), COVERED * perMm)

/** What one pen drew is sewn alike: a word, the lines of a drawing. */
function areFine(strokes: readonly DrawnPart[], perMm: number): boolean {
  const [all, bare] = strokes.reduce(
    ([all, bare], stroke) => [all + stroke.area, bare + stroke.area * bareOf(stroke, perMm)],
    [0, 0],
  )
  return bare < MOST_BARE.pen * all
}

/** In widths. A pen is known by its long strokes: an ear, a nose and a ray are as fine. */
const LONG = 10
/** In square millimetres. What is less is a part of a face. */
const LEAST_DRAWING = 5
/** In squares of the pen's width: less is dirt. */
const SMALLEST_DOT = 0.6

function drawnFinely<Part extends DrawnPart>(parts: readonly Part[], perMm: number): readonly Part[] {
  const strokes = parts.filter((part) => bareOf(part, perMm) < MOST_BARE.stroke)
  return [...gathered(strokes, ({ colour }) => colour).values()].flatMap((own) => {
    const long = own.filter(({ area, width }) => area > LONG * width ** 2)
    const [area, length] = long.reduce(
      ([area, length], stroke) => [area + stroke.area, length + stroke.area / stroke.width],
      [0, 0],
    )
    if (area < LEAST_DRAWING * perMm ** 2 || !areFine(long, perMm)) return []
    return own.filter((part) => part.area > SMALLEST_DOT * (area / length) ** 2)
  })
}

/** In millimetres. How far a line may stray: every curve counts there. */
const TOLERANCE = 0.05
/** There and back on less the thread makes no stitch. */
const SHORTEST_END = 0.58
/** In widths of the stroke. The bar of a small t stands out farther than its corners. */
const SPUR = 0.85
/** What is shorter is no more than a dot. */
const SHORTEST_LINE = 0.6

/** There and back along the strokes of a part, or a dot. */
function lineOf({ box, width, mask }: DrawnPart, perMm: number): readonly Point[] {
  const walk = centreLine(mask(), {
    spur: Math.min(perMm / 2, SPUR * width),
    tolerance: TOLERANCE * perMm,
    shortest: SHORTEST_END * perMm,
    thread: THREAD_WIDTH_MM * perMm,
  })
  const isDot = walk.length < 2 || boxDiagonal(pointsBox(walk)!) < SHORTEST_LINE * perMm
  return isDot ? dotLine(boxCentre(box), perMm) : walk
}
