import { setSelection } from '../../document/selection'
import { paintStyle } from '../../editing/paint-style'
import type { ToolState } from '../tool-state'

/** The first object that is clicked gives its sewing to the others. */
export const painting: ToolState = {
  click({ shapeId }) {
    if (shapeId === null) setSelection([])
    else void paintStyle(shapeId)
  },
  cancel: () => 'select',
}
