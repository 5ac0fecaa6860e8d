// The orders worked out last. A command asks for the order that was predicted before it was sent, and undo and redo
// bring back what has been ordered already.
import { sameRecord } from '../document/edits/same-record'
import type { OrderTask } from './order-task'

const RECENT_ORDERS_MAX = 6

/** The latest last. Designs share their objects, so that this costs little more than the lists. */
let recent: readonly { readonly task: OrderTask; readonly order: readonly number[] }[] = []

export const recalledOrder = (task: OrderTask): readonly number[] | undefined =>
  recent.find((entry) => sameRecord(entry.task, task))?.order

export function rememberOrder(task: OrderTask, order: readonly number[]): void {
  const others = recent.filter((entry) => entry.order !== order)
  recent = [...others, { task, order }].slice(-RECENT_ORDERS_MAX)
}
