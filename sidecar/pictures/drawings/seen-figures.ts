import type { Clip, Figure } from './figure'
import { pathText } from './flat-lines'

/** A figure that is painted again in the same place hides itself: only the last one is seen. */
export function seenFigures(figures: readonly Figure[]): Figure[] {
  const numbers = new Map<Clip | string, number>()
  /** In place of a long text that many figures share. */
  const numberOf = (part: Clip | string) => {
    const number = numbers.get(part) ?? numbers.size
    numbers.set(part, number)
    return number
  }
  const painted = new Set<string>()
  return figures
    .toReversed()
    .filter(({ path, transform, style, fill, stroke, clips }) => {
      const key = JSON.stringify([
        ...[numberOf(pathText(path)), transform, fill, stroke, clips.map(numberOf)],
        Object.entries(style).filter(([name]) => /^stroke-|^fill-rule$/.test(name)),
      ])
      const isSeen = !painted.has(key)
      painted.add(key)
      return isSeen
    })
    .reverse()
}
