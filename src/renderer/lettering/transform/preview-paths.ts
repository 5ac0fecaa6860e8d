// The small drawings from which a transform is chosen: a box that is bent as the letters would be.
import {
  type ArcTransformKind,
  isArcTransformKind,
  type TextTransformKind,
} from '../../../shared/document/text-object'
import { type EnvelopeKind, envelopeMap } from '../../../shared/lettering/envelopes'
import type { GlyphMap } from '../../../shared/lettering/glyph-map'

export const PREVIEW = { width: 40, height: 24 }
const BOX = { minX: 3, minY: 6, maxX: 37, maxY: 18 }
const STRENGTH = 0.7
const STEPS = 24

/** The arcs that a word is set on by itself are told from the others by their sides, which stay upright. */
const arch =
  (rise: number): GlyphMap =>
  ([x, y]) => {
    const u = (x - BOX.minX) / (BOX.maxX - BOX.minX)
    return [x, y - rise * (1 - 4 * (u - 0.5) ** 2)]
  }

const ARCS: Readonly<Record<ArcTransformKind, readonly string[] | GlyphMap>> = {
  archUp: arch(3.15),
  archDown: arch(-3.15),
  circle: ['M 20 3 A 9 9 0 1 1 19.99 3', 'M 20 7 A 5 5 0 1 1 19.99 7'],
  circleTop: ['M 5 17 A 15 15 0 0 1 35 17', 'M 9 17 A 11 11 0 0 1 31 17'],
  circleBottom: ['M 5 7 A 15 15 0 0 0 35 7', 'M 9 7 A 11 11 0 0 0 31 7'],
}

/** These move the letters along the box, whose edges stay as they are: lines between the letters show it. */
const INNER_LINES: Partial<Record<TextTransformKind, readonly number[]>> = {
  barrel: [0.2, 0.35, 0.65, 0.8],
  hourglass: [0.2, 0.35, 0.65, 0.8],
}

/** Lines to draw, as the `d` of SVG paths. */
export function transformPreviewPaths(kind: Exclude<TextTransformKind, 'none'>): readonly string[] {
  const bend = isArcTransformKind(kind) ? ARCS[kind] : envelopeMap(kind as EnvelopeKind, STRENGTH, BOX)
  if (typeof bend !== 'function') return bend
  // Italics lean out to one side: the drawing would end before they do.
  const middle = PREVIEW.width / 2
  const aside = (bend([middle, BOX.minY])[0] + bend([middle, BOX.maxY])[0]) / 2 - middle
  const at = (u: number, y: number) => {
    const [x, down] = bend([BOX.minX + u * (BOX.maxX - BOX.minX), y])
    return `${(x - aside).toFixed(1)} ${down.toFixed(1)}`
  }
  const edge = (y: number) =>
    `M ${Array.from({ length: STEPS + 1 }, (_, step) => at(step / STEPS, y)).join(' L ')}`
  const upright = (u: number) => `M ${at(u, BOX.minY)} L ${at(u, BOX.maxY)}`
  return [edge(BOX.minY), edge(BOX.maxY), ...[0, ...(INNER_LINES[kind] ?? []), 1].map(upright)]
}
