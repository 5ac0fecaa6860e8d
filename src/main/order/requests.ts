// Brings the objects of an open design into a better sewing order, as one step that can be undone.
import type { CentreOutReport } from '../../bridge/connectors'
import type { DispatchResult } from '../../shared/document/commands'
import type { SewEndpoints } from '../../shared/document/commands/document-payloads'
import type { CommandBus } from '../document/command-bus'
import { callSidecar } from '../engine-client'
import { log } from '../log/log'
import { predictedOrder } from './background-order'
import { colourChangeCount } from './colour-runs'
import { chooseSewOrder, endpointsOf } from './compact-insert-gate'

/** What is known already about how the design sews. */
export interface KnownSewing {
  readonly endpoints?: SewEndpoints
  readonly fewestColours?: boolean
}

export async function optimizeSewingOrderNow(
  bus: CommandBus,
  known: KnownSewing = {},
): Promise<DispatchResult> {
  const endpoints = known.endpoints ?? (await endpointsOf(bus.getState(), callSidecar))
  const fewestColours = known.fewestColours ?? (await isWorthFewestColours(bus, endpoints))
  await predictedOrder(bus.getState(), { endpoints, fewestColours })
  return bus.dispatch({
    type: 'OptimizeSewingOrder',
    payload: { ...(endpoints && { endpoints }), ...(!fewestColours && { fewestColours }) },
  })
}

async function isWorthFewestColours(bus: CommandBus, endpoints: SewEndpoints | undefined): Promise<boolean> {
  try {
    return (await chooseSewOrder(bus.getState(), callSidecar, endpoints)).fewestColours
  } catch (error) {
    log.warn('[optimize] could not measure the fewest-colour order (keeping the greedy):', error)
    return false
  }
}

/** Orders what an import has added. The objects that were there before keep their places, and are sewn first. */
export async function optimizeAddedObjectsOnly(
  bus: CommandBus,
  existingIds: ReadonlySet<string>,
): Promise<void> {
  const design = bus.getState()
  const kept = design.shapes.filter(({ id }) => existingIds.has(id))
  const added = { ...design, shapes: design.shapes.filter(({ id }) => !existingIds.has(id)) }
  if (added.shapes.length < 2) return
  const endpoints = await endpointsOf(added, callSidecar)
  const fewestColours = await chooseSewOrder(added, callSidecar, endpoints).then(
    (choice) => choice.fewestColours,
    () => false,
  )
  const ordered = await predictedOrder(added, { endpoints, fewestColours })
  bus.dispatch({ type: 'ReorderShapes', payload: { order: [...kept, ...ordered].map(({ id }) => id) } })
}

/** For caps. Nothing is done, and nothing can be undone, when every object has its place already. */
export async function centreOutNow(
  bus: CommandBus,
): Promise<{ result: DispatchResult; centreOut: CentreOutReport }> {
  const design = bus.getState()
  const ordered = await predictedOrder(design, { strategy: 'centreOut' })
  const finished = ordered.filter(({ closed }) => closed)
  const colourChangesAfter = colourChangeCount(finished)
  const moved = ordered.filter((shape, place) => shape !== design.shapes[place]).length
  return {
    result: moved
      ? bus.dispatch({ type: 'OptimizeSewingOrder', payload: { strategy: 'centreOut' } })
      : { ok: true, state: design },
    centreOut: {
      moved,
      objects: finished.length,
      colourRuns: finished.length > 0 ? colourChangesAfter + 1 : 0,
      colourChangesBefore: colourChangeCount(design.shapes.filter(({ closed }) => closed)),
      colourChangesAfter,
    },
  }
}
