import type { DesignDocument } from '../../shared/document/design-document'
import { defaultConnectorSettings } from '../../shared/document/settings/connector-settings'
import type { Shape } from '../../shared/document/shape'
import type { OrderTask } from '../../shared/sewing-order/order-task'
import { recalledOrder, rememberOrder } from '../../shared/sewing-order/recent-orders'
import { plan } from '../compute'

export type OrderWishes = Partial<Pick<OrderTask, 'endpoints' | 'strategy' | 'fewestColours'>>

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
  const order = recalledOrder(task) ?? (await plan('sewingOrder', task))
  rememberOrder(task, order)
  return order.map((place) => shapes[place])
}
