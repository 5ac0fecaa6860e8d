// A face drawn for thread: its letters are strokes already, and their outline is what the strokes cover.
import type { Point } from '../../../src/shared/geometry/point'
import { regionsGrown } from '../../../src/shared/geometry/regions/offset'
import { regionsUnion, ringRegions } from '../../../src/shared/geometry/regions/region-operations'
import type { Face, Letter, Stroke } from '../letter'
import { strokeRing } from '../strokes/writing-order'
import { drawnStroke } from './drawn-stroke'
import { readLetters } from './letters-text'

/** Strokes that meet may leave so narrow a gap between them, in units. */
const GAP = 7

export function drawnFace(text: string): Face {
  const { capHeight, letters, kernings } = readLetters(text)
  const drawn = new Map<number, Letter | null>()
  const strokesOf = (char: string, at: Point): Stroke[] => {
    const letter = letters.get(char)
    if (!letter) return []
    const parts = letter.parts.flatMap((part) =>
      strokesOf(part.char, { x: at.x + part.at.x, y: at.y + part.at.y }),
    )
    return [...parts, ...letter.strokes.map((stroke) => drawnStroke(stroke, at))]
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
        const strokes = strokesOf(char, { x: 0, y: 0 })
        letter = letters.has(char) ? { outline: strokesOutline(strokes), strokes, patches: [] } : null
        drawn.set(codePoint, letter)
      }
      return letter
    },
    advance: (codePoint) => (letters.get(String.fromCodePoint(codePoint)) ?? letters.get(' '))?.advance ?? 0,
    kerning: (codePoint, next) => kernings.get(plain(codePoint) + plain(next)) ?? 0,
    capHeight,
  }
}

function strokesOutline(strokes: readonly Stroke[]): Letter['outline'] {
  const covered = regionsUnion(strokes.flatMap((stroke) => ringRegions(strokeRing(stroke))))
  return regionsGrown(regionsGrown(covered, GAP, 'pointed'), -GAP, 'pointed')
}
