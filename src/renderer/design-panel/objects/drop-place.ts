// Where objects that are dragged over the list would sew.
import { itemAt, type ListItem } from './list-items'

/** Right before the first of some objects, or right behind the last. */
export interface OrderPlace {
  readonly beside: readonly string[]
  readonly isBehind: boolean
}

export interface DropPlace extends OrderPlace {
  /** Of the line that marks it, in the list. */
  readonly top: number
  /** Every object of the design in its new order. */
  readonly order: readonly string[]
  /** The object that would sew just before them, and the one just after; null at the ends. */
  readonly after: string | null
  readonly before: string | null
}

/** Null where nothing would change. Over a heading it is before the rows under it. */
export function dropPlace(
  items: readonly ListItem[],
  sewn: readonly string[],
  dragged: ReadonlySet<string>,
  y: number,
): DropPlace | null {
  const item = items[itemAt(items, y)]
  const isBehind = item.kind === 'halt' || (item.kind === 'row' && y > item.top + item.height / 2)
  const beside = item.kind === 'head' ? item.ids : item.row.ids
  const placed = orderAfterDrop(sewn, dragged, { beside, isBehind })
  return placed && { ...placed, beside, isBehind, top: item.top + (isBehind ? item.height : 0) }
}

/** The design's order with the dragged objects at a place; null where nothing would change. */
export function orderAfterDrop(
  sewn: readonly string[],
  dragged: ReadonlySet<string>,
  { beside, isBehind }: OrderPlace,
): Pick<DropPlace, 'order' | 'after' | 'before'> | null {
  const rest = sewn.filter((id) => !dragged.has(id))
  const others = beside.filter((id) => !dragged.has(id))
  const anchor = rest.indexOf((isBehind ? others.at(-1) : others[0]) ?? '')
  if (anchor < 0) return null
  const place = anchor + (isBehind ? 1 : 0)
  const order = [...rest.slice(0, place), ...sewn.filter((id) => dragged.has(id)), ...rest.slice(place)]
  if (order.every((id, i) => id === sewn[i])) return null
  return { order, after: rest[place - 1] ?? null, before: rest[place] ?? null }
}
