import type { Clip, Figure } from './drawn-figures'
import { pathText } from './flat-lines'

/** A figure that is painted again in the same place hides itself: only the last one is seen. */
export function seenFigures(figures: readonly Figure[]): Figure[] {
  const clipNumbers = new Map<Clip, number>()
  const numberOf = (clip: Clip) => {
    const number = clipNumbers.get(clip) ?? clipNumbers.size
    clipNumbers.set(clip, number)
    return number
  }
  const painted = new Set<string>()
  return figures
    .toReversed()
    .filter(({ path, transform, style, fill, stroke, clips }) => {
      const key = JSON.stringify([
        ...[pathText(path), transform, fill, stroke, clips.map(numberOf)],
        Object.entries(style).filter(([name]) => /^stroke-|^fill-rule$/.test(name)),
      ])
      const isSeen = !painted.has(key)
      painted.add(key)
      return isSeen
    })
    .reverse()
}
