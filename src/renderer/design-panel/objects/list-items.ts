// The objects list from top to bottom: rows, and a heading over the rows of each group.
import { type DesignRow, type GroupRun, groupRunKey, rowKey } from '../../../shared/document/design-rows'
import type { Shape } from '../../../shared/document/shape'
import { runsOf } from '../../../shared/runs'
import { hasKind, type StitchKind } from '../../../shared/sewing/stitch-kinds'

interface ItemFields {
  readonly key: string
  /** The objects that a click on it means. */
  readonly ids: readonly string[]
  /** Where it stands in the list, in pixels. */
  readonly top: number
  readonly height: number
}

export interface RowItem extends ItemFields {
  readonly kind: 'row'
  readonly row: DesignRow
  /** Its place among all rows, from 1. */
  readonly number: number
  /** Those of its objects that are shown. */
  readonly shapes: readonly Shape[]
}

export interface HeadItem extends ItemFields {
  readonly kind: 'head'
  readonly run: GroupRun
  /** How many of its rows are shown. */
  readonly shown: number
}

export type ListItem = RowItem | HeadItem

export const ROW_HEIGHT = 44
export const HEAD_HEIGHT = 28

/** With a kind, only the objects that are sewn that way. */
export function listItems(rows: readonly DesignRow[], kind: StitchKind | null): readonly ListItem[] {
  const shown = rows.flatMap((row, place) => {
    const all = row.kind === 'text' ? row.letters : [row.shape]
    const shapes = kind ? all.filter((shape) => hasKind(shape, kind)) : all
    return shapes.length ? { row, shapes, number: place + 1 } : []
  })
  const items: ListItem[] = []
  let top = 0
  const add = (item: Omit<RowItem, 'top'> | Omit<HeadItem, 'top'>) => {
    items.push({ ...item, top } as ListItem)
    top += item.height
  }
  for (const run of runsOf(shown, (a, b) => !!a.row.group && a.row.group === b.row.group)) {
    const { group } = run[0].row
    const members = run.map(({ row, shapes, number }) => ({
      kind: 'row' as const,
      key: rowKey(row),
      ids: shapes.map(({ id }) => id),
      height: ROW_HEIGHT,
      row,
      shapes,
      number,
    }))
    if (group) {
      const ids = members.flatMap((member) => member.ids)
      const key = `head:${groupRunKey(group)}`
      add({ kind: 'head', key, ids, height: HEAD_HEIGHT, run: group, shown: run.length })
    }
    for (const member of members) add(member)
  }
  return items
}

export const listHeight = (items: readonly ListItem[]): number => {
  const last = items.at(-1)
  return last ? last.top + last.height : 0
}

/** The place of the item at a height of the list; the last one below its end. */
export function itemAt(items: readonly ListItem[], y: number): number {
  let [low, high] = [0, items.length - 1]
  while (low < high) {
    const middle = (low + high + 1) >> 1
    if (items[middle].top <= y) low = middle
    else high = middle - 1
  }
  return low
}
