// A line of lettering set along a drawn line. Letters are turned, never bent; where the line's bends would bring two nearer
// than they stood on a straight line, the second one moves on.
import type { TextPath } from '../document/text-object'
import { type Point, pointDistance } from '../geometry/point'
import { vectorBetween, vectorScaled } from '../geometry/vector'
import { baselinePath } from './baseline-path'
import { bentDirection, type CurvedGlyph, type HeldPair } from './curved-glyph'
import { type GlyphMap, ringsMapped } from './glyph-map'
import { ringSetClearance } from './ring-clearance'

const BEND_ROUNDS = 40
const MAX_BEND_MOVE_MM = 40

/** The place of each line's baseline beside the drawn line; positive lies below a line that was drawn to the right. */
export function baselineOffset(
  side: TextPath['side'],
  { line, lines, lineStep, inkTop }: { line: number; lines: number; lineStep: number; inkTop: number },
): number {
  if (side === 'above') return -(lines - 1 - line) * lineStep
  if (side === 'below') return inkTop + line * lineStep
  return inkTop / 2 + (line - (lines - 1) / 2) * lineStep
}

export interface PathFit {
  points: readonly Point[]
  align: TextPath['align']
  baseline: number
  pairs: readonly HeldPair[]
}

export function pathLayout(
  glyphs: readonly CurvedGlyph[],
  { points, align, baseline, pairs }: PathFit,
): { maps: GlyphMap[]; overrunMm: number } {
  const first = glyphs.findIndex(({ ink }) => ink)
  const last = glyphs.findLastIndex(({ ink }) => ink)
  if (first < 0) return { maps: glyphs.map(() => (point) => point), overrunMm: 0 }
  const path = baselinePath(points)
  const inkStart = glyphs[first].ink![0] + glyphs[first].shift
  const width = glyphs[last].ink![1] + glyphs[last].shift - inkStart
  const startFor = (needed: number) =>
    align === 'start' ? 0 : align === 'center' ? (path.length - needed) / 2 : path.length - needed

  /** A place on the line, and its direction along the chord beneath a letter: it steadies letters on small bends. */
  function placeAt(along: number, half: number) {
    const { point: centre, direction } = path.at(along)
    if (half > 0.001) {
      const [from, to] = [path.at(along - half).point, path.at(along + half).point]
      const length = pointDistance(from, to)
      if (length > 1e-9) return { centre, direction: vectorScaled(vectorBetween(from, to), 1 / length) }
    }
    return { centre, direction }
  }
  const letterWidth = width / glyphs.length

  /** The glyph at its place, `push` further along the line than on a straight one. */
  function placed({ ink, shift, strokes }: CurvedGlyph, start: number, push: number): GlyphMap {
    const [low, high] = ink ? [ink[0] + shift, ink[1] + shift] : [shift, shift]
    const anchor = (low + high) / 2
    const along = start + anchor - inkStart + push
    const { centre, direction } = placeAt(along, (high - low) / 2)
    if (strokes.length > 0) {
      return ([x, y]) => {
        const foot = placeAt(along + x + shift - anchor, letterWidth / 2)
        const upright = bentDirection(foot.direction, direction, { y, strokes, letterWidth })
        return [
          foot.centre.x - baseline * foot.direction.y - y * upright.y,
          foot.centre.y + baseline * foot.direction.x + y * upright.x,
        ]
      }
    }
    return ([x, y]) => {
      const [right, down] = [x + shift - anchor, y + baseline]
      return [
        centre.x + right * direction.x - down * direction.y,
        centre.y + right * direction.y + down * direction.x,
      ]
    }
  }

  function lay(start: number): number[] {
    const pushes = glyphs.map(() => 0)
    const ringsAt = (glyph: number, push: number) =>
      ringsMapped(glyphs[glyph].rings, placed(glyphs[glyph], start, push))
    for (const { left, right, target } of pairs) {
      const before = ringsAt(left, pushes[left])
      const gapAt = (push: number) =>
        ringSetClearance(before, ringsAt(right, pushes[right] + push), 0, target)
      const gap = gapAt(0)
      if (gap >= target - 0.0001) continue
      let low = 0
      let high = Math.max(0.05, target - gap)
      while (high < MAX_BEND_MOVE_MM && gapAt(high) < target) {
        low = high
        high = Math.min(MAX_BEND_MOVE_MM, high * 2)
      }
      for (let round = 0; round < BEND_ROUNDS && high - low > 0.001; round++) {
        const middle = (low + high) / 2
        if (gapAt(middle) < target) low = middle
        else high = middle
      }
      for (let i = right; i < pushes.length; i++) pushes[i] += high
    }
    return pushes
  }

  let start = startFor(width)
  let pushes = lay(start)
  if (align !== 'start' && pushes[last] > 0) {
    start = startFor(width + pushes[last])
    pushes = lay(start)
  }
  const end = start + width + pushes[last]
  return {
    maps: glyphs.map((glyph, i) => placed(glyph, start, pushes[i])),
    overrunMm: Math.max(0, -start) + Math.max(0, end - path.length),
  }
}
