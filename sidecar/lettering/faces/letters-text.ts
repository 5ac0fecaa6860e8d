// Reads the letters of a face drawn for thread. The readme tells how they are written.
import type { Point } from '../../../src/shared/geometry/point'

export interface DrawnLetter {
  advance: number
  strokes: string[]
  /** Other letters of which it is made, at their places. */
  parts: { char: string; at: Point }[]
}

export interface LettersText {
  capHeight: number
  letters: ReadonlyMap<string, DrawnLetter>
  /** What is added between two letters. */
  kernings: ReadonlyMap<string, number>
  /** Ties are sewn on the stitches of the letters. */
  lockOnStitch: boolean
}

const HEAD = /^(\S) (\d+)(?: =(.+))?$/u
const PART = /(\S) (-?\d+),(-?\d+)/gu

export function readLetters(text: string): LettersText {
  const letters = new Map<string, DrawnLetter>()
  const kernings = new Map<string, number>()
  let capHeight = 0
  let lockOnStitch = false
  let strokes: string[] = []
  for (const line of text.split(/\r?\n/)) {
    const head = HEAD.exec(line)
    const [word, value, ...pairs] = line.split(' ')
    if (line.startsWith('  ')) strokes.push(line.trim())
    else if (head) {
      const [, char, advance, composed = ''] = head
      strokes = []
      letters.set(char, {
        advance: Number(advance),
        strokes,
        parts: [...composed.matchAll(PART)].map(([, part, x, y]) => ({
          char: part,
          at: { x: Number(x), y: Number(y) },
        })),
      })
    } else if (word === 'capitals') capHeight = Number(value)
    else if (line === 'ties on stitches') lockOnStitch = true
    else if (word === 'blank') letters.set(' ', { advance: Number(value), strokes: [], parts: [] })
    else if (word === 'kern') for (const pair of pairs) kernings.set(pair, Number(value))
  }
  return { capHeight, letters, kernings, lockOnStitch }
}
