// The sewing order with the fewest thread changes and trims.
import type { SewEndpoints } from '../document/commands/document-payloads'
import { type ConnectorSettings, defaultConnectorSettings } from '../document/settings/connector-settings'
import type { Shape } from '../document/shape'
import { puffLast } from '../puff/order'
import { centreOutOrder } from './centre-out'
import { coloursGathered, fewestTrimsOrder } from './fewest-trims'
import type { OrderTask } from './order-task'
import { recalledOrder, rememberOrder } from './recent-orders'
import { SewObjects } from './sew-objects'

/**
 * The same objects in a better order: the finished ones, puff last, then those that are still being drawn. An order that
 * was worked out lately is there at once.
 */
export function optimizeSewingOrder(
  shapes: readonly Shape[],
  settings: ConnectorSettings = defaultConnectorSettings(),
  endpoints?: SewEndpoints,
  strategy?: 'centreOut',
  { fewestColours = true }: { fewestColours?: boolean } = {},
): readonly Shape[] {
  const task = { shapes, settings, endpoints, strategy, fewestColours }
  const order = recalledOrder(task) ?? sewingOrder(task)
  rememberOrder(task, order)
  return order.every((place, turn) => place === turn) ? shapes : order.map((place) => shapes[place])
}

/** For each turn the place of its object in the list. */
export function sewingOrder(task: OrderTask): number[] {
  const finished = task.shapes.filter(({ closed }) => closed)
  if (task.strategy) return placesOf(task, centreOutOrder(finished))
  const objects = new SewObjects(finished, task.settings, task.endpoints)
  return placesOf(task, objects.shapesOf(fewestTrimsOrder(objects, task.fewestColours)))
}

/** The order that the objects have, changed only where that saves changes of thread. */
export function gatheredOrder(task: Pick<OrderTask, 'shapes' | 'settings' | 'endpoints'>): number[] {
  const finished = task.shapes.filter(({ closed }) => closed)
  const objects = new SewObjects(finished, task.settings, task.endpoints)
  return placesOf(task, objects.shapesOf(coloursGathered(objects, [...finished.keys()])))
}

/** The order with the search for fewest colours and the one without. What both need is worked out once. */
export function sewingOrdersToCompare(task: Omit<OrderTask, 'fewestColours' | 'strategy'>): {
  readonly searched: readonly number[]
  readonly greedy: readonly number[]
} {
  const finished = task.shapes.filter(({ closed }) => closed)
  const objects = new SewObjects(finished, task.settings, task.endpoints)
  const orderOf = (fewestColours: boolean) =>
    placesOf(task, objects.shapesOf(fewestTrimsOrder(objects, fewestColours)))
  return { searched: orderOf(true), greedy: orderOf(false) }
}

/** Puff comes last, and after it what is still being drawn. */
function placesOf({ shapes }: Pick<OrderTask, 'shapes'>, ordered: readonly Shape[]): number[] {
  const places = new Map(shapes.map((shape, place) => [shape, place]))
  return [...puffLast(ordered), ...shapes.filter(({ closed }) => !closed)].map((shape) => places.get(shape)!)
}
