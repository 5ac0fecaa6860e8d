import type { Shape } from '../../../shared/document/shape'
import { type BorderChoice, borderSewTypePatch } from '../../../shared/sewing/borders'
import { editObject } from '../../document/edit-objects'

export const chooseBorderType = (shape: Shape, choice: string): Promise<unknown> =>
  editObject(shape, ({ id: shapeId, borderAttributes }) => ({
    type: 'SetBorderAttributes',
    payload: { shapeId, borderAttributes: borderSewTypePatch(borderAttributes, choice as BorderChoice) },
  }))
