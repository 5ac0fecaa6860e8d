// Takes up a tool of the canvas for one object.
import { setSelection } from '../../document/selection'
import { armTool } from '../../tools'
import { layingGuide } from '../../tools/angle-guide/laying-guide'
import { setToolState } from '../../tools/hand'
import { drawingHole } from '../../tools/hole/drawing-hole'
import { type HolePresetId, placingHole } from '../../tools/hole/placing-hole'

export function startTool(tool: 'stitchDirection' | 'angleGuide' | 'hole', shapeId: string): void {
  setSelection([shapeId])
  armTool(tool)
  if (tool === 'hole') setToolState(drawingHole(shapeId))
  if (tool === 'angleGuide') setToolState(layingGuide(shapeId))
}

/** Holes of a ready shape. */
export function startHole(shapeId: string, preset: HolePresetId): void {
  startTool('hole', shapeId)
  setToolState(placingHole(shapeId, preset))
}
