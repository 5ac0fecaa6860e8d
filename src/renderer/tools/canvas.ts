/*
 * Passes what the pointer does on the canvas to the current state of the tool in hand. What a
 * state's handler returns goes to goOn, except for ghost, whose frames are handed back to the
 * caller. A state may lack any of these handlers: goOn then gets undefined, and ghost an empty
 * list.
 */
import { commandSeries } from '../document/command-series'
import { setSelection } from '../document/selection'
import { getTool } from './armed-tool'
import type { CanvasInput } from './canvas-input'
import { moveNode } from './edit-nodes/node-edits'
import { getToolState, goOn } from './hand'
import { selectInFrame } from './select/select-objects'
import { TOOLS } from './tool-table'

/** Hands what the pointer does on to the tool in hand. */
export const canvasInput: CanvasInput = {
  click(click) {
    const tool = getTool()
    if (!tool) return
    // Alt+click selects the object under it, unless the tool has a use of its own for Alt.
    if (click.alt && click.shapeId !== null && !TOOLS[tool].usesAlt) setSelection([click.shapeId])
    else goOn(getToolState().click?.(click))
  },
  doubleClick: (click) => void goOn(getToolState().doubleClick?.(click)),
  stroke: (points) => void goOn(getToolState().stroke?.(points)),
  ghost: (frame) => getToolState().ghost?.(frame) ?? [],
  place: (frame) => void goOn(getToolState().place?.(frame)),
  cornerRadius: (corners, radiusMm) => void goOn(getToolState().cornerRadius?.(corners, radiusMm)),
  moveDirectionLine: (line, end, point) => void goOn(getToolState().moveDirectionLine?.(line, end, point)),
  moveShapes(shapeIds, dx, dy) {
    // A move that ends where it began sends no command.
    if (dx || dy) commandSeries().send({ type: 'TranslateShapes', payload: { shapeIds, dx, dy } })
  },
  marquee: (ids, { shift }) => selectInFrame(ids, shift),
  moveNode,
}
