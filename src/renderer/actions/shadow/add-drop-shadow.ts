// Drop Shadow: a copy of the selected objects in another colour, moved a little and sewn under them.
import { groupCloneIds } from '../../../shared/document/edits/paste'
import { shadowId } from '../../../shared/document/edits/shadows'
import { isBastingBox } from '../../../shared/document/edits/smart-trace'
import { haltOutlines, haltSections } from '../../../shared/document/halts'
import type { Shape } from '../../../shared/document/shape'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { t } from '../../localisation'
import { oneStep, type Refusal, runAction } from '../run-action'

export interface ShadowSettings {
  /** To the right and down. */
  readonly offsetXMm: number
  readonly offsetYMm: number
  readonly color: string
}

export const DEFAULT_SHADOW: ShadowSettings = { offsetXMm: 1.2, offsetYMm: 1.2, color: '#2b2b2b' }

/** The sewing order with the shadows right before the first object that throws one: on the same fabric as that. */
const dropShadowOrder = (shapes: readonly Shape[], shadows: ReadonlyMap<string, string>): string[] =>
  haltSections(shapes).flatMap((section) => {
    const ids = section.map(({ id }) => id)
    const first = ids.findIndex((id) => shadows.has(id))
    return ids.toSpliced(Math.max(0, first), 0, ...ids.flatMap((id) => shadows.get(id) ?? []))
  })

export const addDropShadow = ({ offsetXMm, offsetYMm, color }: ShadowSettings): Promise<Refusal> =>
  runAction('layout', async ({ design: { shapes }, selected: chosen, send }) => {
    const onlyHolds = haltOutlines(shapes)
    // What only holds the cloth is taken out again, and through a shadow of its edge fabric couldn't be cut.
    const selected = chosen.filter((shape) => !isBastingBox(shape) && !onlyHolds.has(shape))
    const selection = selected.map(({ id }) => id)
    if (!selection.length) throw new Error(t('app.canvasArea.selectObjectSShadowFirst'))
    const stamp = Date.now()
    const shadowIds = selection.map((id) => shadowId(stamp, id))
    // Letters of a shadow stay letters, though of no word that could be edited.
    const words = new Set(selected.flatMap(({ textGroupId }) => textGroupId ?? []))
    const order = dropShadowOrder(shapes, new Map(selection.map((id, i) => [id, shadowIds[i]])))
    await send(
      oneStep(t('app.canvasArea.dropShadow'), [
        {
          type: 'DuplicateShapes',
          payload: {
            shapeIds: selection,
            newIds: shadowIds,
            dx: offsetXMm * UNITS_PER_MM,
            dy: offsetYMm * UNITS_PER_MM,
            newGroupIds: groupCloneIds(shapes, selection, stamp),
            retagTextGroupIds: Object.fromEntries(
              [...words].map((word) => [word, `shadowtext-${stamp}-${word}`]),
            ),
          },
        },
        { type: 'SetShapeColor', payload: { shapeIds: shadowIds, color } },
        // A shadow lies flat on the cloth, sewn before the foam is laid.
        ...(selected.some(({ puffAttributes }) => puffAttributes)
          ? [{ type: 'SetPuffAttributes' as const, payload: { shapeIds: shadowIds, puffAttributes: null } }]
          : []),
        { type: 'ReorderShapes', payload: { order } },
      ]),
    )
  })
