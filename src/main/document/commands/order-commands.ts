// The sewing order of the objects, and where sewing enters and leaves them.
import { withEnds } from '../../../shared/document/edits/node-edits'
import { defaultConnectorSettings } from '../../../shared/document/settings/connector-settings'
import type { Shape } from '../../../shared/document/shape'
import { withWordsLed, wordsFromMiddle } from '../../../shared/lettering/turned-words'
import { puffLast } from '../../../shared/puff/order'
import { optimizeSewingOrder } from '../../../shared/sewing-order/optimize'
import { type CommandHandlers, withShapes } from './handler'

/** The objects in the order of their ids; null unless every object is named once and nothing else is. */
function inOrder(shapes: readonly Shape[], order: readonly string[]): Shape[] | null {
  const byId = new Map(shapes.map((shape) => [shape.id, shape]))
  if (order.length !== shapes.length || new Set(order).size !== byId.size) return null
  const ordered = order.flatMap((id) => byId.get(id) ?? [])
  return ordered.length === shapes.length ? ordered : null
}

const isEnd = (index: number | null, { points }: Shape) => index === null || index < points.length

export const orderCommands: CommandHandlers<'OptimizeSewingOrder' | 'ReorderShapes' | 'ApplySewPath'> = {
  OptimizeSewingOrder(doc, { endpoints, strategy, fewestColours }) {
    const { shapes, connectorSettings = defaultConnectorSettings(), textObjects } = doc
    const ordered = optimizeSewingOrder(shapes, connectorSettings, endpoints, strategy, { fewestColours })
    const led = strategy ? wordsFromMiddle(ordered, textObjects) : withWordsLed(ordered, shapes, textObjects)
    const fromMiddle = strategy ? true : undefined
    return { ...doc, shapes: led, textObjects: textObjects.map((word) => ({ ...word, fromMiddle })) }
  },

  ReorderShapes: (doc, { order }) => ({ ...doc, shapes: inOrder(doc.shapes, order) ?? doc.shapes }),

  ApplySewPath(doc, { order, ends = {}, branches = [] }) {
    if (!inOrder(doc.shapes, order)) return doc
    let planned = withShapes(doc, Object.keys(ends), (shape) => {
      const { entryPointIndex: entry, exitPointIndex: exit } = ends[shape.id]
      return isEnd(entry, shape) && isEnd(exit, shape)
        ? withEnds({ ...shape, autoEnds: true }, entry ?? undefined, exit ?? undefined)
        : shape
    })
    for (const { groupId, shapeIds } of branches) {
      planned = withShapes(planned, shapeIds, (shape) => ({ ...shape, groupId, branch: true }))
    }
    const ordered = puffLast(inOrder(planned.shapes, order)!)
    return { ...planned, shapes: withWordsLed(ordered, planned.shapes, doc.textObjects) }
  },
}
