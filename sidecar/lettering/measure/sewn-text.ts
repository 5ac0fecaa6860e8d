// A line of lettering sewn as it would be in a design, for sheets and measures.
import type { Shape } from '../../../src/shared/document/shape'
import { UNITS_PER_MM } from '../../../src/shared/geometry/units'
import { clearancePushes } from '../../../src/shared/lettering/letter-clearance'
import { letterShapes } from '../../../src/shared/lettering/letter-shapes'
import { letterBefore, type TextPlan } from '../../../src/shared/lettering/text-plan'
import { sewObject } from '../../sewing/sew-object'

export interface SewnLetterPiece {
  glyph: number
  shape: Shape
  /** In document units from the start of the baseline; empty when sewing failed. */
  needles: Float64Array
  underSewn: number
  failure?: string
}

export interface SewnText {
  pieces: SewnLetterPiece[]
  widthMm: number
}

export function sewnText(plan: TextPlan, heightMm: number, color = '#b22234'): SewnText {
  const pushes = clearancePushes(plan.glyphs, true)
  const pieces = plan.glyphs.flatMap((glyph, index) => {
    const inContact = glyph.joinsNext?.contact || letterBefore(plan.glyphs, index)?.joinsNext?.contact
    const place = ([x, y]: readonly [number, number]) => ({
      x: (x + pushes[index]) * UNITS_PER_MM,
      y: y * UNITS_PER_MM,
    })
    const shapes = letterShapes(glyph, { sewStyle: 'satinColumns', heightMm }, { place, inContact })
    return shapes.map((letterShape, i): SewnLetterPiece => {
      const shape: Shape = {
        ...letterShape,
        id: `letter-${index}-${i}`,
        closed: true,
        color,
        provenance: 'user',
        ...(plan.lockOnStitch && { lockOnStitch: true }),
      }
      try {
        const { body, underSewn = 0 } = sewObject(shape)
        return { glyph: index, shape, needles: body, underSewn }
      } catch (error) {
        return { glyph: index, shape, needles: new Float64Array(), underSewn: 0, failure: String(error) }
      }
    })
  })
  return { pieces, widthMm: plan.total_width_mm + (pushes.at(-1) ?? 0) }
}
