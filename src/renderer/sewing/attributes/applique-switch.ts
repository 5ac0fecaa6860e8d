// An appliqué's cover takes the place of the border. Switched off again, it gives that border back for as long as the
// window remembers it: a design tells no more than that its border is off.
import type { Command } from '../../../shared/document/commands'
import { sameRecord } from '../../../shared/document/edits/same-record'
import type { Shape } from '../../../shared/document/shape'
import { editObject } from '../../document/edit-objects'
import { shownTabId } from '../../document/open-designs'
import { t } from '../../localisation'

const replacedBorders = new Map<string, Shape['borderAttributes']>()

export function switchApplique(shape: Shape, isOn: boolean): Promise<unknown> {
  const place = `${shownTabId()} ${shape.id}`
  return editObject(shape, ({ id: shapeId, borderAttributes, holes }): Command => {
    if (isOn) {
      replacedBorders.set(place, borderAttributes)
      // The eyes of an animal are often holes: fabric without them would be blind.
      const appliqueAttributes = { enabled: true, ...(holes && { traceHoles: true }) }
      return { type: 'SetAppliqueAttributes', payload: { shapeId, appliqueAttributes } }
    }
    const off = { type: 'SetAppliqueAttributes', payload: { shapeId, appliqueAttributes: null } } as const
    const border = replacedBorders.get(place)
    if (!border?.enabled || !sameRecord(borderAttributes, { ...border, enabled: false })) return off
    const commands = [
      off,
      { type: 'SetBorderAttributes', payload: { shapeId, borderAttributes: border } },
    ] as const
    return { type: 'CompositeEdit', payload: { label: t('app.sewAttributePanel.appliqu'), commands } }
  })
}
