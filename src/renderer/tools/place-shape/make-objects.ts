// Puts the objects of a ready shape into the design.
import type { LibraryShapeDef } from '../../../shape-library/model'
import type { PlacedBox } from '../../../shared/geometry/figures'
import { appBridge } from '../../bridge'
import { commandSeries } from '../../document/command-series'
import { setSelection } from '../../document/selection'
import { storedSwitch } from '../../preferences/stored-choice'
import { mergeWithNeighbours } from '../../tool-kit/finished-region'
import { newObject } from '../../tool-kit/new-object'
import { nextObject } from '../../tool-kit/next-object'
import { roundedCornerMm } from './CornerRadius'
import { placedObjects } from './placed-objects'

/** The border of a shape is placed as an object of its own. */
export const splitsBorder = storedSwitch('quendle.splitBorder')

export function makeObjects(shape: LibraryShapeDef, box: PlacedBox): void {
  const undoGroup = `place-${Date.now()}`
  // What tells a shape from others in the panel says little of it on the cloth: "Circle (always round)".
  const name = shape.label.replace(/ \(.*\)$/, '')
  const ids: string[] = []
  let color: string | null = null
  const choices = {
    next: nextObject.get(),
    splitsBorder: splitsBorder.get(),
    cornerRadiusMm: roundedCornerMm.get(),
  }
  const objects = placedObjects(shape, box, choices)
  // What sews a drawing of lines stroke by stroke is only read when a shape is placed.
  const drawings = import('./line-drawing').then(
    ({ lineDrawings }) => lineDrawings(objects),
    () => [],
  )
  objects.forEach((made, i) => {
    const { id, create, step, ...object } = newObject(undoGroup)
    color ??= object.color
    create({
      type: 'CreateShapeWithPoints',
      payload: { id, color, closed: true, name, ...made },
    })
    step(async () => ids.push(id))
    step(async (send) => {
      const drawing = (await drawings)[i]
      const strokes = drawing && (await appBridge.regionToLetterColumns(drawing.points, drawing.holes))
      const sewing = strokes && drawing.sewing(strokes)
      if (!sewing) return
      const { sewAttributes, directionLines = [] } = sewing
      await send({ type: 'SetSewAttributes', payload: { shapeId: id, sewAttributes } })
      await send({
        type: 'SetDirectionLines',
        payload: { shapeId: id, directionLines: [...directionLines] },
      })
    })
  })
  const { tabId, step } = commandSeries(undoGroup)
  step(async (send) => {
    if (ids.length > 1)
      await send({ type: 'GroupShapes', payload: { shapeIds: ids, groupId: `grp-${Date.now()}` } })
    setSelection(ids, tabId)
    if (ids.length === 1) await mergeWithNeighbours(tabId, ids[0])
  })
}
