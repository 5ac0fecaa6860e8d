// Puts the outlines of a ready shape into the design, each sewn as the user chose for new objects.
import type { CommandPayload } from '../../../shared/document/commands'
import { defaultSewAttributes } from '../../../shared/document/settings/sew-attributes'
import { DEFAULT_BORDER } from '../../../shared/sewing/borders'
import { nextRegionAttributes } from '../../../shared/sewing/next-object'
import { commandSeries } from '../../document/command-series'
import { setSelection } from '../../document/selection'
import { storedSwitch } from '../../preferences/stored-choice'
import { mergeWithNeighbours } from '../../tool-kit/finished-region'
import { newObject } from '../../tool-kit/new-object'
import { nextObject } from '../../tool-kit/next-object'
import type { PlacedOutline } from './placement'

/** The border of a shape is placed as an object of its own. */
export const splitsBorder = storedSwitch('quendle.splitBorder')

/** @param borderOff they are too fine for a border */
export function makeObjects(outlines: readonly PlacedOutline[], borderOff = false): void {
  const undoGroup = `place-${Date.now()}`
  const ids: string[] = []
  let color: string | null = null
  const objects = outlines.flatMap((outline) =>
    sewn(outline, borderOff).map((sewing) => ({ ...outline, ...sewing })),
  )
  for (const made of objects) {
    const { id, create, step, ...object } = newObject(undoGroup)
    color ??= object.color
    create({ type: 'CreateShapeWithPoints', payload: { id, color, closed: true, ...made } })
    step(async () => ids.push(id))
  }
  const { tabId, step } = commandSeries(undoGroup)
  step(async (send) => {
    if (ids.length > 1)
      await send({ type: 'GroupShapes', payload: { shapeIds: ids, groupId: `grp-${Date.now()}` } })
    setSelection(ids, tabId)
    if (ids.length === 1) await mergeWithNeighbours(tabId, ids[0])
  })
}

type Sewing = Pick<CommandPayload<'CreateShapeWithPoints'>, 'sewAttributes' | 'borderAttributes'>

/** How the object of an outline is sewn; two objects when its border is to be one of its own. */
function sewn(outline: PlacedOutline, borderOff: boolean): Sewing[] {
  const { type } = outline
  if (type === 'runningPattern') return [{}]
  const chosen = nextObject.get()
  const next = { ...chosen, border: chosen.border && !borderOff }
  const { sewAttributes, borderAttributes } = nextRegionAttributes(next, type, outline)
  // A region without a border keeps one that is switched off, for the user to switch on.
  const without = { sewAttributes, borderAttributes: { ...DEFAULT_BORDER, enabled: false } }
  if (!borderAttributes) return [without]
  const border = { ...borderAttributes, holeBorders: true }
  if (!splitsBorder.get() || next.stitch === 'run') return [{ sewAttributes, borderAttributes: border }]
  const unsewn = { ...defaultSewAttributes(type), sewType: 'notSewn' } as const
  return [without, { sewAttributes: unsewn, borderAttributes: border }]
}
