import type { Shape } from '../../../shared/document/shape'
import { type Box, boxContains, boxContainsBox, boxUnion } from '../../../shared/geometry/box'
import { runsOf } from '../../../shared/runs'
import { shapeBox, shapesBox } from '../../stage/objects/boxes'
import type { CanvasClick } from '../../tool-kit/pointer'

/** The objects that a word is sewn as. */
export const letterIds = (shapes: readonly Shape[], textId: string): string[] =>
  shapes.flatMap(({ id, textGroupId }) => (textGroupId === textId ? [id] : []))

/**
 * A letter of the word that was clicked. A click between two letters, or into the hole of one, means their word, too: on bare
 * cloth, or on what the letters lie on.
 */
export function letterAround(shapes: readonly Shape[], { point, shapeId }: CanvasClick): string | null {
  const clicked = shapes.findIndex(({ id }) => id === shapeId)
  const ground = shapes[clicked]
  if (ground?.textGroupId) return ground.id
  const room = ground && shapeBox(ground)
  const isAround = (box: Box | null) =>
    !!box && boxContains(box, point) && (!room || boxContainsBox(room, box))

  const above = shapes.slice(clicked + 1)
  for (const word of new Set(above.flatMap(({ textGroupId }) => textGroupId ?? []))) {
    const strokes = above.filter(({ textGroupId }) => textGroupId === word)
    const letters = runsOf(strokes, (a, b) => a.glyphIndex === b.glyphIndex).map(shapesBox)
    if (letters.some((box, i) => isAround(boxUnion([letters[i - 1] ?? box, box])))) return strokes[0].id
  }
  return null
}
