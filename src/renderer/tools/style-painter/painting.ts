import { chooseObjects } from '../../document/selection'
import type { ToolState } from '../../tool-kit/tool-state'
import { forgetStyle, paintStyle } from './paint-style'

/** The first object that is clicked gives its sewing to the others. */
export const painting: ToolState = {
  click({ shapeId }) {
    if (shapeId === null) chooseObjects([])
    else void paintStyle(shapeId)
  },
  cancel: () => 'select',
  putAway: forgetStyle,
}
