import type { DispatchAnswer } from '../../bridge/document'
import type { Command } from '../../shared/document/commands'
import { orderBeforeFoam } from '../../shared/puff/order'
import { readDesign } from './command-series'
import { dispatch } from './edits'
import { newStamp } from './shape-ids'

/** Sends a command that adds finished objects. In the same undo step, flat ones come before the foam, but for its details. */
export async function addBeforeFoam(
  command: Command,
  tabId: string,
  details: readonly string[],
  send: (command: Command) => Promise<DispatchAnswer> = (next) => dispatch(next, tabId),
): Promise<DispatchAnswer> {
  const { undoGroup = `added:${newStamp()}` } = command
  const before = (await readDesign(tabId)).shapes
  const answer = await send({ ...command, undoGroup })
  const order = answer.ok && orderBeforeFoam(before, (await readDesign(tabId)).shapes, details)
  if (order) await send({ type: 'ReorderShapes', payload: { order }, undoGroup })
  return answer
}
