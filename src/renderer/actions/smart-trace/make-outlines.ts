// Makes the outlines round a design, and all that fabric needs: its place is shown and it is laid before what is sewn on it, and it
// is cut back before its edge is covered.
import type { Command } from '../../../shared/document/commands'
import { isBastingBox, SMART_SHAPE_ID_PREFIX } from '../../../shared/document/edits/smart-trace'
import { type HaltTask, isFabricTask } from '../../../shared/document/halt-record'
import type { Shape } from '../../../shared/document/shape'
import type { Point } from '../../../shared/geometry/point'
import { t } from '../../localisation'
import { oneStep } from '../run-action'
import { hasCutLine, outlinesInTurn, outlinesWith, trimmedBefore } from './outline-order'
import { type OutlineSettings, outlineObjects, type TracedOutline } from './outlines'

type Creation = Extract<Command, { type: 'CreateShape' | 'CreateShapeWithPoints' }>

interface Outlines {
  readonly settings: OutlineSettings
  readonly contours: readonly (readonly Point[])[]
  readonly color: string
  readonly placementColor: string
  readonly stamp: number
  /** The design as it was outlined. */
  readonly shapes: readonly Shape[]
  /** Answers whether the design takes it. */
  readonly send: (command: Command) => Promise<boolean>
  /** What the design holds by now. */
  readonly readIds: () => Promise<string[]>
}

/** Answers the ids of what was made. */
export async function makeOutlines(outlines: Outlines): Promise<string[]> {
  const { settings, contours, color, placementColor, stamp, shapes, send, readIds } = outlines
  const outline = (kind: TracedOutline, colour = color): Creation[] =>
    outlineObjects(contours, kind, settings, colour, stamp).map((payload) => ({
      type: 'CreateShapeWithPoints',
      payload,
    }))
  const halt = (task: HaltTask): Creation => {
    const id = `${SMART_SHAPE_ID_PREFIX}${task}-${stamp}`
    return { type: 'CreateShape', payload: { id, type: 'runningPattern', color, halt: task } }
  }

  const made: string[] = []
  for (const command of settings.kinds.flatMap((kind) => outline(kind)))
    if (await send(command)) made.push(command.payload.id)
  if (!made.length) return made
  const ids = await readIds()
  const order = outlinesInTurn(ids, made)
  const added: Creation[] = []
  const putBefore = (next: string, ...commands: readonly Creation[]) => {
    added.push(...commands)
    order.splice(order.indexOf(next), 0, ...idsOf(commands))
  }
  const around = outlinesWith(order, made[0])
  const laid = fabricUnder(shapes, order.slice(0, order.indexOf(around[0])))
  const isCut = hasCutLine(around)
  if (settings.isOnFabric || laid || isCut) {
    const trimmed = trimmedBefore(around)
    if (trimmed) putBefore(trimmed, halt('cutFabric'))
    // New fabric lies under what was sewn on some before.
    const { id: first } = laid ?? shapes.find((shape) => !isBastingBox(shape))!
    if (settings.isOnFabric || !laid) putBefore(first, ...outline('placement', placementColor))
    if (!laid) putBefore(first, halt(trimmed || isCut ? 'layFabric' : 'layCutFabric'))
  }
  if (order.every((id, place) => id === ids[place])) return made
  // In one step: an undo must not leave halts for fabric behind the design that is sewn on it.
  const isInTurn = await send(
    oneStep(t('app.smartToolCopy.appliqueApply'), [...added, { type: 'ReorderShapes', payload: { order } }]),
  )
  return isInTurn ? [...made, ...idsOf(added)] : made
}

const idsOf = (commands: readonly Creation[]): string[] => commands.map(({ payload }) => payload.id)

/** Where the fabric is laid that these objects end on; none when that is cut back by then. */
function fabricUnder(shapes: readonly Shape[], ids: readonly string[]): Shape | undefined {
  const last = shapes.findLast(({ id, halt }) => isFabricTask(halt) && ids.includes(id))
  return last?.halt === 'cutFabric' ? undefined : last
}
