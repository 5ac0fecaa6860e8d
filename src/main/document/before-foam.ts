import type { Shape } from '../../shared/document/shape'
import { orderBeforeFoam } from '../../shared/puff/order'
import type { CommandBus } from './command-bus'

/** Puts what came last before the foam, but for its details, in the same undo step. */
export function putBeforeFoam(
  bus: CommandBus,
  before: readonly Shape[],
  undoGroup: string,
  details?: readonly string[],
): void {
  const order = orderBeforeFoam(before, bus.getState().shapes, details)
  if (order) bus.dispatch({ type: 'ReorderShapes', payload: { order }, undoGroup })
}
