// Brings the objects of an open design into a better sewing order.
import type { CentreOutReport } from '../../bridge/sewing-order'
import type { Command, DispatchResult } from '../../shared/document/commands'
import type { SewEndpoints } from '../../shared/document/commands/document-payloads'
import type { DesignDocument } from '../../shared/document/design-document'
import { type Shape, sewsSomething } from '../../shared/document/shape'
import { colourChangeCount } from '../../shared/sewing-order/colour-runs'
import type { CompactInsert } from '../../shared/tracing/digitize-traced-image'
import type { CommandBus } from '../document/command-bus'
import { designAfter } from '../document/design-after'
import type { WorkedDesign } from '../document/one-step'
import { log } from '../log'
import { predictedOrder } from './background-order'
import { chooseSewOrder, endpointsOf, settleCompactInserts } from './compact-insert-gate'

/** What is known already about how the design sews. */
export interface KnownSewing {
  readonly endpoints?: SewEndpoints
  readonly fewestColours?: boolean
}

/** Whoever edits the design meanwhile gets the order of what it has become: the search begins anew. */
export async function optimizeSewingOrderNow(
  bus: WorkedDesign,
  known: KnownSewing = {},
): Promise<DispatchResult> {
  const design = bus.getState()
  const endpoints = known.endpoints ?? (await resolveSewEndpoints(design))
  const fewestColours = known.fewestColours ?? (await isWorthFewestColours(design, endpoints))
  await predictedOrder(design, { endpoints, fewestColours })
  const ids = idsIn(bus)
  if (design.shapes.length && !design.shapes.some(({ id }) => ids.has(id)))
    return { ok: true, state: bus.getState() }
  if (bus.getState().shapes !== design.shapes) return optimizeSewingOrderNow(bus)
  return bus.dispatch({
    type: 'OptimizeSewingOrder',
    payload: { ...(endpoints && { endpoints }), ...(!fewestColours && { fewestColours }) },
  })
}

/** What is there by now: the user may have undone it all while it was worked on. */
const idsIn = (bus: WorkedDesign) => new Set(bus.getState().shapes.map(({ id }) => id))

/** Without the real ends of the stitches, an order follows the nodes of the objects. */
async function resolveSewEndpoints(design: DesignDocument): Promise<SewEndpoints | undefined> {
  try {
    return await endpointsOf(design)
  } catch (error) {
    log.warn('[optimize] Could not generate stitches for endpoint resolution:', error)
    return undefined
  }
}

async function isWorthFewestColours(
  design: DesignDocument,
  endpoints: SewEndpoints | undefined,
): Promise<boolean> {
  try {
    return (await chooseSewOrder(design, endpoints)).fewestColours
  } catch (error) {
    log.warn('[optimize] could not measure the fewest-colour order (keeping the greedy):', error)
    return false
  }
}

/** The same after small satins have shown that they sew no worse than what they replace, or have gone. */
export async function optimizeWithCompactInserts(
  bus: WorkedDesign,
  inserts: readonly CompactInsert[],
): Promise<DispatchResult> {
  return optimizeSewingOrderNow(bus, inserts.length ? await withoutWorseInserts(bus, inserts) : {})
}

async function withoutWorseInserts(
  bus: WorkedDesign,
  inserts: readonly CompactInsert[],
): Promise<KnownSewing> {
  const { revertUpdates, ...known } = await settleCompactInserts(bus.getState(), inserts)
  const ids = idsIn(bus)
  const updates = revertUpdates.filter(({ shapeId }) => ids.has(shapeId))
  if (updates.length > 0) bus.dispatch({ type: 'SetSewAttributesBatch', payload: { updates } })
  return known
}

/** For caps. Nothing is done, and nothing can be undone, when every object has its place and every word is marked as one for a cap. */
export async function centreOutNow(
  bus: CommandBus,
): Promise<{ result: DispatchResult; centreOut: CentreOutReport }> {
  const design = bus.getState()
  await predictedOrder(design, { strategy: 'centreOut' })
  const order: Command = { type: 'OptimizeSewingOrder', payload: { strategy: 'centreOut' } }
  const ordered = designAfter(design, order).shapes
  const finished = ordered.filter(({ closed }) => closed)
  const isSewn = (shape: Shape) => shape.closed && sewsSomething(shape)
  const colourChangesAfter = colourChangeCount(ordered.filter(isSewn))
  const moved = ordered.filter((shape, place) => shape.closed && shape.id !== design.shapes[place].id).length
  const isDone = !moved && design.textObjects.every(({ fromMiddle }) => fromMiddle)
  return {
    result: isDone ? { ok: true, state: design } : bus.dispatch(order),
    centreOut: {
      moved,
      objects: finished.length,
      colourRuns: finished.length > 0 ? colourChangesAfter + 1 : 0,
      colourChangesBefore: colourChangeCount(design.shapes.filter(isSewn)),
      colourChangesAfter,
    },
  }
}
