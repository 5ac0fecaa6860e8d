// Puts the objects of a ready shape into the design.
import type { LibraryShapeDef } from '../../../shape-library/model'
import type { CommandPayload } from '../../../shared/document/commands'
import { pinnedThread } from '../../../shared/document/thread-info'
import type { PlacedBox } from '../../../shared/geometry/figures'
import type { Point } from '../../../shared/geometry/point'
import { rememberedOfTwo } from '../../../shared/remembered'
import { appBridge } from '../../bridge'
import { commandSeries } from '../../document/command-series'
import { setSelection } from '../../document/selection'
import { nextShapeId } from '../../document/shape-ids'
import { storedSwitch } from '../../preferences/stored-choice'
import { mergeWithNeighbours } from '../../tool-kit/finished-region'
import { nextColour } from '../../tool-kit/new-object'
import { nextObject } from '../../tool-kit/next-object'
import { roundedCornerMm } from './CornerRadius'
import type { RegionSewing } from './fitting-sewing'
import { type PlacedObject, partsPlaced } from './placed-objects'

/** The border of a shape is placed as an object of its own. */
export const splitsBorder = storedSwitch('quendle.splitBorder')

type Step = CommandPayload<'CompositeEdit'>['commands'][number]
type Outline = readonly Point[]

export function makeObjects(shape: LibraryShapeDef, box: PlacedBox): void {
  const undoGroup = `place-${Date.now()}`
  // What tells a shape from others in the panel says little of it on the cloth: "Circle (always round)".
  const name = shape.label.replace(/ \(.*\)$/, '')
  const next = nextObject.get()
  const placing = partsPlaced(shape, box, {
    next,
    splitsBorder: splitsBorder.get(),
    cornerRadiusMm: roundedCornerMm.get(),
  })
  const firstId = nextShapeId()
  const color = nextColour()
  const thread = next.thread && pinnedThread(next.thread)
  const { tabId, step } = commandSeries(undoGroup)
  step(async (send) => {
    const objects = await inPieces(placing)
    const shapeIds = objects.map((_, i) => (i ? nextShapeId() : firstId))
    const sewings = await sewingsOfLines(objects)
    const commands: Step[] = objects.map((made, i) => ({
      type: 'CreateShapeWithPoints',
      payload: { id: shapeIds[i], color, closed: true, name, ...made, ...sewings[i] },
    }))
    if (thread) commands.push({ type: 'SetShapeColor', payload: { shapeIds, color, thread } })
    if (shapeIds.length > 1)
      commands.push({ type: 'GroupShapes', payload: { shapeIds, groupId: `grp-${Date.now()}` } })
    // Together, or the window would draw the design anew for each part.
    const { ok } = await send({ type: 'CompositeEdit', payload: { label: 'Place Shape', commands } })
    if (!ok) return
    setSelection(shapeIds, tabId)
    if (shapeIds.length === 1) await mergeWithNeighbours(tabId, shapeIds[0])
  })
}

/** How drawings of lines are sewn stroke by stroke, which the engine finds; null for all other objects. */
async function sewingsOfLines(objects: readonly PlacedObject[]): Promise<(RegionSewing | null)[]> {
  // Only read when a shape is placed.
  const drawings = await import('./line-drawing').then(
    ({ lineDrawings }) => lineDrawings(objects),
    () => [],
  )
  const strokesIn = rememberedOfTwo((points: Outline, holes: readonly Outline[]) =>
    appBridge.regionToLetterColumns(points, holes).catch(() => null),
  )
  return Promise.all(
    drawings.map(async (drawing) => {
      const strokes = drawing && (await strokesIn(drawing.points, drawing.holes))
      return strokes && drawing.sewing(strokes)
    }),
  )
}

/** So long nobody notices that the window does something else. */
const LONGEST_MS = 12

async function inPieces(placing: Iterable<readonly PlacedObject[]>): Promise<PlacedObject[]> {
  const objects: PlacedObject[] = []
  let since = performance.now()
  for (const part of placing) {
    objects.push(...part)
    if (performance.now() - since < LONGEST_MS) continue
    await new Promise((resolve) => setTimeout(resolve))
    since = performance.now()
  }
  return objects
}
