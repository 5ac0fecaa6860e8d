// What a click on the list, or its keys, make of the selection.
import { getKindFilter } from '../../document/kind-filter'
import { getSelection } from '../../document/selection'
import { selectObjects } from '../../editing/select'
import { selectByClick } from '../../tools/move-objects/select-objects'
import type { ListItem } from './list-items'

/** An object alone in its group, or what a filter leaves, is meant as it is; all else as a click on the canvas means it. */
const isMeantAlone = (item: ListItem): boolean =>
  getKindFilter() !== null || (item.kind === 'row' && !!item.row.group)

/** `isAdded` adds it to the selection, or takes it out. */
export function chooseItem(item: ListItem, isAdded: boolean): void {
  const { ids } = item
  const selection = getSelection()
  if (!isMeantAlone(item)) {
    selectByClick(ids[0], { shift: false, alt: false, ctrl: isAdded })
    selectObjects(getSelection())
  } else if (!isAdded) selectObjects(ids)
  else if (ids.some((id) => selection.includes(id)))
    selectObjects(selection.filter((id) => !ids.includes(id)))
  else selectObjects([...selection, ...ids])
}

/** Every row from one item to another, both included; a heading means the rows under it only where the range ends. */
export function chooseRange(items: readonly ListItem[], from: number, to: number): void {
  const range = items.slice(Math.min(from, to), Math.max(from, to) + 1)
  const meant = range.filter((item) => item.kind === 'row' || item === items[to])
  selectObjects([...new Set(meant.flatMap(({ ids }) => ids))])
}
