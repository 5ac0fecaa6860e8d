// A whole face by the measure of its letters.
import type { LetterFace } from '../../sidecar/lettering/letter'
import { type LetterQuality, letterQuality } from './letter-quality'

const MEASURED_LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789&@?!ß'

export interface FaceQuality {
  letters: Map<string, LetterQuality>
  mean: LetterQuality
  /** Letters of which parts are sewn as areas, in per cent. */
  fallbackPct: number
  leastCovered: { char: string; coveredPct: number }
}

export function faceQuality(face: LetterFace, heightMm: number, chars = MEASURED_LETTERS): FaceQuality {
  const letters = new Map<string, LetterQuality>()
  for (const char of chars) {
    const quality = letterQuality(face, char, heightMm)
    if (quality) letters.set(char, quality)
  }
  const all = [...letters.values()]
  const mean = Object.fromEntries(
    Object.keys(all[0] ?? {}).map((measure) => [
      measure,
      all.reduce((sum, quality) => sum + quality[measure as keyof LetterQuality], 0) / all.length,
    ]),
  ) as unknown as LetterQuality
  const [char = '', least] = [...letters].sort(([, a], [, b]) => a.coveredPct - b.coveredPct)[0] ?? []
  return {
    letters,
    mean,
    fallbackPct: (100 * all.filter(({ areas }) => areas > 0).length) / (all.length || 1),
    leastCovered: { char, coveredPct: least?.coveredPct ?? 0 },
  }
}
