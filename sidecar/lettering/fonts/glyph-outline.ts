// The outline of a font's glyph as areas: curves become short straight steps, overlapping contours one.
import type { Glyph } from 'fontkit/core'
import { cubicFlattened, quadraticAsCubic } from '../../../src/shared/geometry/cubic-curve'
import type { Point } from '../../../src/shared/geometry/point'
import { ringsOverlaid } from '../../../src/shared/geometry/regions/overlay'
import type { Region } from '../../../src/shared/geometry/regions/region'
import { plainRegions } from '../../../src/shared/geometry/regions/region-operations'
import { EM } from '../letter'

/** How far the steps may run beside a curve, in units. */
const CURVE_TOLERANCE = 0.4

/** What the font's contours run round, whichever way: some fonts turn them the wrong way. */
export const glyphOutline = (glyph: Glyph, unitsPerEm: number): Region[] =>
  plainRegions(ringsOverlaid([glyphRings(glyph, EM / unitsPerEm)])((windings, at) => windings[at] !== 0))

function glyphRings(glyph: Glyph, scale: number): Point[][] {
  const rings: Point[][] = []
  let ring: Point[] = []
  for (const { command, args } of glyph.path.commands) {
    const points = Array.from({ length: args.length / 2 }, (_, i) => ({
      x: args[2 * i] * scale,
      y: -args[2 * i + 1] * scale,
    }))
    const start = ring[ring.length - 1]
    if (command === 'moveTo') {
      ring = [points[0]]
      rings.push(ring)
    } else if (command === 'lineTo') {
      ring.push(points[0])
    } else if (command === 'quadraticCurveTo' || command === 'bezierCurveTo') {
      const [control1, control2, end] = points
      const curve =
        command === 'quadraticCurveTo'
          ? quadraticAsCubic(start, control1, control2)
          : { start, control1, control2, end }
      ring.push(...cubicFlattened(curve, CURVE_TOLERANCE).slice(1))
    }
  }
  return rings
}
