// A colour blend: a copy of a gradient fill over the first, with the gradient reversed, so that one colour fades out as
// the other fades in.
import type { CommandPayload } from '../document/commands'
import type { Immutable } from '../document/immutable'
import {
  GRADIENT_DEFAULT_END_PCT,
  GRADIENT_DEFAULT_START_PCT,
  type SewAttributes,
} from '../document/settings/sew-attributes'
import type { Shape } from '../document/shape'
import { hexToRgb, rgbToHex } from '../threads/colour'

/** A pale colour that stands apart from the first; the user sets another. */
function blendStartColour(hex: string): string {
  const { r, g, b } = hexToRgb(/^#?[0-9a-f]{6}$/i.test(hex) ? hex : '#808080')
  const pale = (channel: number) => Math.round(255 - 0.6 * channel)
  return rgbToHex({ r: pale(r), g: pale(g), b: pale(b) })
}

/** Makes the copy and lets it sew right after the object; without `order` it stays where copies go. */
export function colourBlendCommands(
  { id, color, borderAttributes }: Shape,
  sewAttributes: Immutable<SewAttributes>,
  copyId: string,
  order: readonly string[] | null,
): CommandPayload<'CompositeEdit'>['commands'] {
  const { gradientStart = GRADIENT_DEFAULT_START_PCT, gradientEnd = GRADIENT_DEFAULT_END_PCT } = sewAttributes
  const reversed = {
    ...sewAttributes,
    gradientStart: gradientEnd,
    gradientEnd: gradientStart,
    underSew: false,
  }
  const others = order?.includes(id) ? order.filter((other) => other !== copyId) : null
  return [
    { type: 'DuplicateShapes', payload: { shapeIds: [id], newIds: [copyId], dx: 0, dy: 0 } },
    { type: 'SetSewAttributes', payload: { shapeId: copyId, sewAttributes: reversed } },
    { type: 'SetShapeColor', payload: { shapeIds: [copyId], color: blendStartColour(color) } },
    ...(borderAttributes
      ? [{ type: 'SetBorderAttributes' as const, payload: { shapeId: copyId, borderAttributes: null } }]
      : []),
    ...(others
      ? [
          {
            type: 'ReorderShapes' as const,
            payload: { order: others.toSpliced(others.indexOf(id) + 1, 0, copyId) },
          },
        ]
      : []),
  ]
}
