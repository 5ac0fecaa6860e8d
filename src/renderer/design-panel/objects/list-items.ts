// The objects list from top to bottom: rows, a heading over the rows of each group, and where the machine waits.
import {
  type DesignRow,
  type GroupRun,
  groupRunKey,
  rowKey,
} from '../../../shared/document/edits/design-rows'
import type { HaltTask } from '../../../shared/document/halt-record'
import { waitOnce } from '../../../shared/document/halts'
import type { Shape } from '../../../shared/document/shape'
import { remembered, rememberedEach } from '../../../shared/remembered'
import { hasKind, type StitchKind } from '../../../shared/sewing/stitch-kinds'
import type { VisibleRange } from '../../ui'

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

/** Under a line behind which the machine waits. It means no object: the line stays when it is taken off. */
export interface HaltItem extends ItemFields {
  readonly kind: 'halt'
  readonly row: DesignRow
  readonly task: HaltTask
  readonly lines: readonly string[]
}

export type ListItem = RowItem | HeadItem | HaltItem

export const ROW_HEIGHT = 44
export const HEAD_HEIGHT = 28
const HALT_HEIGHT = 24

/** A heading gathers the rows under it while the list is made. */
type OpenHead = { -readonly [K in keyof HeadItem]: HeadItem[K] } & { ids: string[] }

interface KnownItem {
  item: RowItem | null
  kind: StitchKind | null
}

/** A row that stays in its place keeps its item, and isn't drawn again. */
const knownItems = rememberedEach(remembered((_: DesignRow): KnownItem => ({ item: null, kind: null })))

/** With a kind, only the objects that are sewn that way. */
export function listItems(rows: readonly DesignRow[], kind: StitchKind | null): readonly ListItem[] {
  const known = knownItems(rows)
  const items: ListItem[] = []
  let top = 0
  let head: OpenHead | undefined
  let lines: string[] = []
  rows.forEach((row, place) => {
    const number = place + 1
    const { group: run } = row
    const isHeaded = run && (!head || groupRunKey(run) !== groupRunKey(head.run))
    const rowTop = top + (isHeaded ? HEAD_HEIGHT : 0)
    const last = known[place]
    const isKnown = last.kind === kind && last.item?.top === rowTop && last.item.number === number
    const item = isKnown ? last.item! : rowItem(row, kind, number, rowTop)
    if (!item.shapes.length) return
    Object.assign(last, { item, kind })

    if (isHeaded) {
      const key = `head:${groupRunKey(run)}`
      head = { kind: 'head', key, ids: [], top, height: HEAD_HEIGHT, run, shown: 0 }
      items.push(head)
    }
    if (run && head) {
      head.ids.push(...item.ids)
      head.shown++
    }
    items.push(item)
    top = rowTop + ROW_HEIGHT

    const line = lineOf(row)
    const task = line.haltAfter
    if (!task || kind) return
    lines = [...lines, line.id]
    const next = rows[place + 1]
    if (next && waitOnce(line, lineOf(next))) return
    items.push({ kind: 'halt', key: `halt:${lines[0]}`, ids: [], top, height: HALT_HEIGHT, row, task, lines })
    top += HALT_HEIGHT
    lines = []
  })
  return items
}

const lineOf = (row: DesignRow): Shape => (row.kind === 'text' ? row.letters.at(-1)! : row.shape)

function rowItem(row: DesignRow, kind: StitchKind | null, number: number, top: number): RowItem {
  const all = row.kind === 'text' ? row.letters : [row.shape]
  const shapes = kind ? all.filter((shape) => hasKind(shape, kind)) : all
  const ids = shapes.map(({ id }) => id)
  return { kind: 'row', key: rowKey(row), ids, top, height: ROW_HEIGHT, row, number, shapes }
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

/** From the first item that lies between two heights up to, but not including, the one behind the last. */
export const itemsBetween = (items: readonly ListItem[], top: number, bottom: number): VisibleRange =>
  items.length ? [itemAt(items, top), itemAt(items, bottom) + 1] : [0, 0]
