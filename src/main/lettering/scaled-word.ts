// The settings with which a word comes out as large as its scaled letters.
import { TEXT_WIDTH_PCT_MAX, TEXT_WIDTH_PCT_MIN, type TextObject } from '../../shared/document/text-object'
import { radians } from '../../shared/geometry/angle'
import type { Point } from '../../shared/geometry/point'
import {
  pointTransformed,
  transformMove,
  transformScale,
  transformSequence,
} from '../../shared/geometry/transform'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { isOnCurve } from '../../shared/lettering/text-placement'
import type { TextSettings } from '../../shared/lettering/text-request'

export interface Factors {
  readonly x: number
  readonly y: number
}

/**
 * What a scaling across and down the design is along the lines of the word (x), and from line to line (y). The opposite scaling
 * takes it back, however the word is turned.
 */
export function factorsOfWord(word: TextObject, { x, y }: Factors): Factors {
  const along = isOnCurve(word) ? 1 : Math.cos(radians(word.rotateDeg ?? 0)) ** 2
  return { x: x ** along * y ** (1 - along), y: x ** (1 - along) * y ** along }
}

/** Whether the letters stand upright or lie in the design: their width and height are those of their box. */
export const isUpright = (word: TextObject): boolean => !isOnCurve(word) && (word.rotateDeg ?? 0) % 90 === 0

export function resized<T extends Pick<TextSettings, 'heightMm' | 'widthPct'>>(
  settings: T,
  { x, y }: Factors,
): T {
  const widthPct = ((settings.widthPct ?? 100) * x) / y
  const held = Math.min(TEXT_WIDTH_PCT_MAX, Math.max(TEXT_WIDTH_PCT_MIN, widthPct))
  return {
    ...settings,
    heightMm: settings.heightMm * y,
    widthPct: Math.abs(held - 100) < 1e-9 ? undefined : held,
  }
}

export function wordScaled(word: TextObject, anchor: Point, factors: Factors, move: Point): TextSettings {
  const own = factorsOfWord(word, factors)
  const { position, letterSpacingMm, wordSpacingMm, direction, arc, path } = word
  const place = transformSequence(transformScale(factors.x, factors.y, anchor), transformMove(move.x, move.y))
  const millimetresPlaced = ({ x, y }: Point): Point => {
    const placed = pointTransformed({ x: x * UNITS_PER_MM, y: y * UNITS_PER_MM }, place)
    return { x: placed.x / UNITS_PER_MM, y: placed.y / UNITS_PER_MM }
  }
  const centre = arc && millimetresPlaced({ x: arc.centerX, y: arc.centerY })
  return {
    ...resized(word, own),
    letterSpacingMm: letterSpacingMm * (direction === 'vertical' ? own.y : own.x),
    wordSpacingMm: wordSpacingMm && wordSpacingMm * own.x,
    position: pointTransformed(position, place),
    arc: arc && { ...arc, centerX: centre!.x, centerY: centre!.y, radiusMm: arc.radiusMm * factors.y },
    path: path && { ...path, points: path.points.map(millimetresPlaced) },
  }
}
