// Puts the objects of a ready shape into the design.
import type { LibraryShapeDef } from '../../../shape-library/model'
import type { CommandPayload } from '../../../shared/document/commands'
import { pinnedThread } from '../../../shared/document/thread-info'
import type { PlacedBox } from '../../../shared/geometry/figures'
import { appBridge } from '../../bridge'
import { commandSeries, inTurn, readDesign } from '../../document/command-series'
import { setSelection } from '../../document/selection'
import { nextShapeId } from '../../document/shape-ids'
import { sewingFollows } from '../../document/unsettled-sewing'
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
    const objects = await inTurns(placing)
    const shapeIds = objects.map((_, i) => (i ? nextShapeId() : firstId))
    const looking = sewingsOfLines(objects)
    const found = await Promise.race([looking, wait(ENGINE_WAIT_MS)])
    const commands: Step[] = objects.map((made, i) => ({
      type: 'CreateShapeWithPoints',
      payload: { id: shapeIds[i], color, closed: true, name, ...made, ...found?.[i] },
    }))
    if (thread) commands.push({ type: 'SetShapeColor', payload: { shapeIds, color, thread } })
    if (shapeIds.length > 1)
      commands.push({ type: 'GroupShapes', payload: { shapeIds, groupId: `grp-${Date.now()}` } })
    // Together, or the window would draw the design anew for each part.
    const { ok } = await send({ type: 'CompositeEdit', payload: { label: 'Place Shape', commands } })
    if (!ok) return
    setSelection(shapeIds, tabId)
    const merge = async () => {
      if (shapeIds.length === 1) await mergeWithNeighbours(tabId, shapeIds[0])
    }
    if (found) return merge()
    const { shapes } = await readDesign(tabId)
    const others = shapes.flatMap(({ id }) => (shapeIds.includes(id) ? [] : id))
    const settled = looking.then((late) =>
      inTurn(async () => {
        const sewings = late.flatMap((sewing, i) => {
          const placed = shapes.find(({ id }) => id === shapeIds[i])
          return sewing && placed ? { directionLines: [], ...sewing, placed } : []
        })
        if (sewings.length) await appBridge.settleSewing(sewings, others, tabId)
        await merge()
      }),
    )
    sewingFollows({ tabId, name }, settled)
  })
}

/** An engine that is at other work for longer keeps no shape from the canvas. */
const ENGINE_WAIT_MS = 700
const wait = (ms: number) => new Promise<undefined>((resolve) => setTimeout(resolve, ms))

/** How drawings of lines are sewn stroke by stroke, which the engine finds; null for all other objects. */
async function sewingsOfLines(objects: readonly PlacedObject[]): Promise<(RegionSewing | null)[]> {
  // Only read when a shape is placed.
  const drawings = await import('./line-drawing').then(
    ({ lineDrawings }) => lineDrawings(objects),
    () => [],
  )
  const sewings: (RegionSewing | null)[] = []
  for (const drawing of drawings) {
    const strokes =
      drawing && (await appBridge.regionToLetterColumns(drawing.points, drawing.holes).catch(() => null))
    sewings.push(strokes && drawing.sewing(strokes))
  }
  return sewings
}

/** So long nobody notices that the window does something else. */
const LONGEST_MS = 12

async function inTurns(placing: Iterable<readonly PlacedObject[]>): Promise<PlacedObject[]> {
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
