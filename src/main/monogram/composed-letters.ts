// How the letters of a monogram stand to each other.
import type { Point } from '../../shared/geometry/point'
import type { MonogramLayout } from '../../shared/monogram/template'
import type { LetterSize } from './word'

export interface LetterGroup {
  /** Of each letter's ink, from the middle of the group. */
  readonly centres: readonly Point[]
  readonly w: number
  readonly h: number
}

export function composedLetters(
  layout: MonogramLayout,
  letters: readonly LetterSize[],
  gap: number,
): LetterGroup {
  if (layout === 'stacked' && letters.length === 3) return stacked(letters, gap)
  return row(letters, gap, layout === 'trioEven' || layout === 'pair')
}

/** A large letter with two small ones beside it, level with its top and its foot. */
function stacked([large, upper, lower]: readonly LetterSize[], gap: number): LetterGroup {
  const w = large.w + gap + Math.max(upper.w, lower.w)
  const left = large.w + gap - w / 2
  return {
    centres: [
      { x: (large.w - w) / 2, y: 0 },
      { x: left + upper.w / 2, y: (upper.h - large.h) / 2 },
      { x: left + lower.w / 2, y: (large.h - lower.h) / 2 },
    ],
    w,
    h: Math.max(large.h, upper.h + lower.h),
  }
}

/**
 * Letters of one size stand on one baseline. Of others the middles lie on one line; a tail, as that of a Q, doesn't move
 * its letter, and goes under a smaller one beside it.
 */
function row(letters: readonly LetterSize[], gap: number, onBaseline: boolean): LetterGroup {
  const tops = letters.map(({ ascent }) => (onBaseline ? -ascent : -ascent / 2))
  const feet = letters.map((letter, i) => tops[i] + letter.h)
  const lefts = [0]
  for (const [i, { w, ascent, tail }] of letters.entries()) {
    const isOverTail = gap > 0 && feet[i + 1] + gap <= tops[i] + ascent
    lefts.push(lefts[i] + w + gap - (isOverTail ? tail : 0))
  }
  const w = Math.max(...letters.map((letter, i) => lefts[i] + letter.w))
  const top = Math.min(...tops)
  const h = Math.max(...feet) - top
  const centres = letters.map((letter, i) => ({
    x: lefts[i] + letter.w / 2 - w / 2,
    y: tops[i] + letter.h / 2 - (top + h / 2),
  }))
  return { centres, w, h }
}
