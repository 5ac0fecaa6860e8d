// Where objects that are dragged over the list would sew.
import { itemAt, type ListItem } from './list-items'

export interface DropPlace {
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
  const isBelow = item.kind === 'row' && y > item.top + item.height / 2
  const rest = sewn.filter((id) => !dragged.has(id))
  const ids = item.kind === 'row' ? item.row.ids : item.ids
  const anchor = rest.indexOf((isBelow ? ids.findLast : ids.find).call(ids, (id) => !dragged.has(id)) ?? '')
  if (anchor < 0) return null
  const place = anchor + (isBelow ? 1 : 0)
  const order = [...rest.slice(0, place), ...sewn.filter((id) => dragged.has(id)), ...rest.slice(place)]
  if (order.every((id, i) => id === sewn[i])) return null
  return {
    top: item.top + (isBelow ? item.height : 0),
    order,
    after: rest[place - 1] ?? null,
    before: rest[place] ?? null,
  }
}
