/*
 * Turns one drawn stroke into one design object. The state keeps in its draft whether a region or
 * a line is wanted. When the stroke ends, that draft is read again, the stroke is reduced to an
 * outline, and a create command goes out if enough points are left.
 */
import type { Point } from '../../../shared/geometry/point'
import { nextRegionAttributes } from '../../../shared/sewing/next-object'
import { getDraft } from '../../tool-kit/current-state'
import { draftOf } from '../../tool-kit/draft'
import { mergeWithNeighbours } from '../../tool-kit/finished-region'
import { newObject } from '../../tool-kit/new-object'
import { nextObject } from '../../tool-kit/next-object'
import type { ToolState } from '../../tool-kit/tool-state'
import { drawingStroke } from './drawing-stroke'
import { type SketchOutline, sketchOutline } from './sketch-outline'

export interface SketchDraft {
  readonly kind: 'sketch'
  readonly isRegion: boolean
}

/** One stroke makes one object: a closed region, or a line. */
export function sketching(isRegion: boolean): ToolState {
  const draft: SketchDraft = { kind: 'sketch', isRegion }
  return {
    draft,
    press: (pointer) => drawingStroke(pointer, strokeDrawn),
    cancel: () => 'select',
  }
}

/** Another tool may have been taken up while the stroke was drawn; its twin makes of it what it draws itself. */
function strokeDrawn(stroke: readonly Point[]): void {
  const draft = draftOf<SketchDraft>(getDraft(), 'sketch')
  if (!draft) return
  // Comes from the draft in force when the stroke ends, not from the one at the press.
  const { isRegion } = draft
  const outline = sketchOutline(stroke, isRegion)
  // A stroke reduced to two points still makes a line, but no region.
  if (outline.points.length >= (isRegion ? 3 : 2)) makeSketch(outline, isRegion)
}

function makeSketch({ points, cornerNodes }: SketchOutline, isRegion: boolean): void {
  const { id, color, tabId, create, step } = newObject()
  const outline = {
    points,
    cornersExplicit: true,
    ...(cornerNodes.length > 0 && { cornerNodes }),
  } as const
  create({
    type: 'CreateShapeWithPoints',
    payload: {
      id,
      color,
      closed: true,
      ...outline,
      ...(isRegion
        ? { type: 'curvedBlock', ...nextRegionAttributes(nextObject.get(), 'curvedBlock', outline) }
        : { type: 'runningPattern', curved: true }),
    },
  })
  // The merge names the new region by its id, so it is queued after the create.
  if (isRegion) step(() => mergeWithNeighbours(tabId, id))
}
