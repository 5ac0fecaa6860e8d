// A face drawn for thread: its letters are strokes already, and their outline is what the strokes cover.
import type { Point } from '../../../src/shared/geometry/point'
import { lineStroked, regionsGrown } from '../../../src/shared/geometry/regions/offset'
import { regionsUnion, ringRegions } from '../../../src/shared/geometry/regions/region-operations'
import type { Stroke } from '../../strokes/stroke'
import { strokeRing } from '../../strokes/writing-order'
import type { Letter, LetterFace } from '../letter'
import { drawnRun, drawnStroke, isRun } from './drawn-stroke'
import { readLetters } from './letters-text'
import { runWays } from './run-way'

/** Strokes that meet may leave so narrow a gap between them, in units. */
const GAP = 7
/** As thick as lines of running stitches look, in units. */
const RUN_WIDTH = 40

export function drawnFace(text: string): LetterFace {
  const { capHeight, letters, kernings, lockOnStitch } = readLetters(text)
  const drawn = new Map<number, Letter | null>()
  /** What is written down for a letter and its parts, with the place of each. */
  const linesOf = (char: string, at: Point): { line: string; at: Point }[] => {
    const letter = letters.get(char)
    if (!letter) return []
    const parts = letter.parts.flatMap((part) =>
      linesOf(part.char, { x: at.x + part.at.x, y: at.y + part.at.y }),
    )
    return [...parts, ...letter.strokes.map((line) => ({ line, at }))]
  }
  /** An accented letter stands as close to its neighbours as the letter without its accent. */
  const plain = (codePoint: number) => {
    const char = String.fromCodePoint(codePoint)
    return letters.get(char)?.parts[0]?.char ?? char
  }
  return {
    letter(codePoint) {
      let letter = drawn.get(codePoint)
      if (letter === undefined) {
        const char = String.fromCodePoint(codePoint)
        letter = letters.has(char) ? letterOf(linesOf(char, { x: 0, y: 0 })) : null
        drawn.set(codePoint, letter)
      }
      return letter
    },
    advance: (codePoint) => (letters.get(String.fromCodePoint(codePoint)) ?? letters.get(' '))?.advance ?? 0,
    kerning: (codePoint, next) => kernings.get(plain(codePoint) + plain(next)) ?? 0,
    capHeight,
    ...(lockOnStitch && { lockOnStitch }),
  }
}

function letterOf(lines: readonly { line: string; at: Point }[]): Letter {
  const runs = lines.filter(({ line }) => isRun(line)).map(({ line, at }) => drawnRun(line, at))
  if (runs.length > 0) {
    const outline = regionsUnion(runs.flatMap((run) => lineStroked(run, RUN_WIDTH)))
    return { outline, strokes: [], patches: [], runs: runWays(runs) }
  }
  const strokes = lines.map(({ line, at }) => drawnStroke(line, at))
  return { outline: strokesOutline(strokes), strokes, patches: [] }
}

function strokesOutline(strokes: readonly Stroke[]): Letter['outline'] {
  const covered = regionsUnion(strokes.flatMap((stroke) => ringRegions(strokeRing(stroke))))
  return regionsGrown(regionsGrown(covered, GAP, 'pointed'), -GAP, 'pointed')
}
