// What a drag at a corner's handle changes.
import type { Command } from '../../../shared/document/commands'
import type { CornerSettings } from '../../../shared/document/settings/corner-settings'
import type { Shape } from '../../../shared/document/shape'
import { cornerSettingsAt, effectiveCorners } from '../../../shared/outlines/corners/corners-in-force'
import { dispatch } from '../../document/edits'
import { inTurn } from '../../document/edits-in-turn'
import { readDesign, shownTabId } from '../../document/open-designs'
import { t } from '../../localisation'

export interface Corner {
  readonly shapeId: string
  readonly node: number
}

type CornerStep = Extract<Command, { type: 'SetCorners' | 'SetCornersAt' }>

export const isSameCorner = (a: Corner, b: Corner): boolean => a.shapeId === b.shapeId && a.node === b.node

/** The corner stays what it is, but for a sharp one, which has no radius to set: it becomes round. */
function withRadius(corner: CornerSettings, radiusMm: number, shape: Shape): CornerSettings {
  const isNewColumn = shape.type === 'satinColumn' && !shape.corners
  const style = corner.style ?? (isNewColumn ? 'auto' : undefined)
  return { shape: corner.shape === 'sharp' ? 'round' : corner.shape, radiusMm, ...(style && { style }) }
}

/**
 * A drag at a picked corner sets all picked ones. Any other drag sets the corners of the object as a whole, unless the
 * dragged corner has a setting of its own.
 */
export function cornerRadiusSteps(
  shapes: readonly Shape[],
  dragged: readonly Corner[],
  picked: readonly Corner[],
  radiusMm: number,
): CornerStep[] {
  const isPicked = dragged.some((corner) => picked.some((pick) => isSameCorner(corner, pick)))
  const steps: CornerStep[] = []
  const whole = new Set<string>()
  for (const { shapeId, node } of isPicked ? picked : dragged) {
    const shape = shapes.find(({ id }) => id === shapeId)
    if (!shape) continue
    if (isPicked || shape.cornersAt?.some((corner) => corner.node === node)) {
      const corners = withRadius(cornerSettingsAt(shape, node), radiusMm, shape)
      steps.push({ type: 'SetCornersAt', payload: { shapeId, nodes: [node], corners } })
    } else if (!whole.has(shapeId)) {
      whole.add(shapeId)
      const corners = withRadius(effectiveCorners(shape), radiusMm, shape)
      steps.push({ type: 'SetCorners', payload: { shapeIds: [shapeId], corners } })
    }
  }
  return steps
}

export function setCornerRadius(
  dragged: readonly Corner[],
  picked: readonly Corner[],
  radiusMm: number,
): Promise<unknown> {
  const tabId = shownTabId()
  return inTurn(async () => {
    const steps = cornerRadiusSteps((await readDesign(tabId)).shapes, dragged, picked, radiusMm)
    const label = t('app.cornersControl.cornerRadius')
    if (steps.length === 1) await dispatch(steps[0], tabId)
    else if (steps.length)
      await dispatch({ type: 'CompositeEdit', payload: { label, commands: steps } }, tabId)
  })
}
