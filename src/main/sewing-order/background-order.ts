/*
 * Finds sewing orders and remembers each under the task it answers. Both functions fill in default
 * connector settings, look for a remembered order, and turn to planning only where one is absent.
 * Inside, an order is a list of places in `shapes`; callers get the shapes themselves in that
 * order.
 */
import type { SewEndpoints } from '../../shared/document/commands/document-payloads'
import type { DesignDocument } from '../../shared/document/design-document'
import { defaultConnectorSettings } from '../../shared/document/settings/connector-settings'
import type { Shape } from '../../shared/document/shape'
import type { OrderTask } from '../../shared/sewing-order/order-task'
import { recalledOrder, rememberOrder } from '../../shared/sewing-order/recent-orders'
import { plan } from '../compute'

type OrderWishes = Partial<Pick<OrderTask, 'endpoints' | 'strategy' | 'fewestColours'>>

/**
 * The order that the command "OptimizeSewingOrder" would give the objects of a design, worked out on the thread for plans.
 * The command then finds it ready.
 */
export async function predictedOrder(
  { shapes, connectorSettings }: Pick<DesignDocument, 'shapes' | 'connectorSettings'>,
  { endpoints, strategy, fewestColours = true }: OrderWishes = {},
): Promise<readonly Shape[]> {
  const settings = connectorSettings ?? defaultConnectorSettings()
  const task = { shapes, settings, endpoints, strategy, fewestColours }
  // With the order [2, 0, 1], the third shape sews first, then the first, then the second.
  // Planning is awaited only when nothing is remembered for this task.
  const order = recalledOrder(task) ?? (await plan('sewingOrder', task))
  rememberOrder(task, order)
  return order.map((place) => shapes[place])
}

/** The same with the search for fewest colours and without it. */
export async function ordersToCompare(
  { shapes, connectorSettings }: Pick<DesignDocument, 'shapes' | 'connectorSettings'>,
  endpoints: SewEndpoints | undefined,
): Promise<{ readonly searched: readonly Shape[]; readonly greedy: readonly Shape[] }> {
  const settings = connectorSettings ?? defaultConnectorSettings()
  const task = { shapes, settings, endpoints }
  const [withSearch, without] = [true, false].map((fewestColours) => ({ ...task, fewestColours }))
  const known = { searched: recalledOrder(withSearch), greedy: recalledOrder(without) }
  // One remembered order isn't enough: if either is absent, a single job plans both, and both are
  // then remembered.
  const { searched, greedy } =
    known.searched && known.greedy
      ? { searched: known.searched, greedy: known.greedy }
      : await plan('sewingOrdersToCompare', { shapes, settings, endpoints })
  rememberOrder(withSearch, searched)
  rememberOrder(without, greedy)
  const inOrder = (order: readonly number[]) => order.map((place) => shapes[place])
  return { searched: inOrder(searched), greedy: inOrder(greedy) }
}
