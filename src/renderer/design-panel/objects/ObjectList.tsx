import { useCallback, useLayoutEffect, useRef } from 'react'
import type { DesignRow } from '../../../shared/document/edits/design-rows'
import { useHiddenShapes, useSelection } from '../../document/selection'
import { useTranslation } from '../../localisation'
import { classes, onceLaidOut, ScrollArea, useVisibleRange } from '../../ui'
import { DropNews } from './DropNews'
import { GroupHead } from './GroupHead'
import { HaltRow } from './HaltRow'
import { HEAD_HEIGHT, itemsBetween, type ListItem, listHeight, ROW_HEIGHT } from './list-items'
import styles from './ObjectList.module.css'
import { ObjectRow } from './ObjectRow'
import { RowMenu } from './RowMenu'
import { areHidden } from './toggle-hidden'
import { useListInput } from './use-list-input'
import { useRowDrag } from './use-row-drag'

interface ObjectListProps {
  /** Every row of the design. */
  rows: readonly DesignRow[]
  items: readonly ListItem[]
}

/** So soon after a press in the list a new selection comes from there, and the list stays where it is. */
const LIST_DRIVEN_MS = 400
/** A step over a row, and over the heading of its group. */
const FOLLOWED_PX = ROW_HEIGHT + HEAD_HEIGHT

/** The objects in the order in which they sew. Only those that can be seen are drawn. */
export function ObjectList({ rows, items }: ObjectListProps) {
  const { t } = useTranslation()
  const view = useRef<HTMLDivElement>(null)
  const selection = useSelection()
  const hidden = useHiddenShapes()
  const between = useCallback((top: number, bottom: number) => itemsBetween(items, top, bottom), [items])
  const [from, to] = useVisibleRange(view, between)
  const { drag, begin, cancel, wasDrag } = useRowDrag(view, items)

  const selected = new Set(selection)
  const isSelected = ({ kind, ids }: ListItem) =>
    kind === 'head' ? ids.every((id) => selected.has(id)) : ids.some((id) => selected.has(id))
  const reveal = ({ top, height }: ListItem) => {
    const area = view.current!
    // The heading of a group stays in sight with its first row.
    const highest = top + height - area.clientHeight
    area.scrollTop = Math.max(highest, Math.min(area.scrollTop, top - HEAD_HEIGHT))
  }
  const revealOnceLaidOut = (item: ListItem) =>
    onceLaidOut(view.current!, () => {
      reveal(item)
      // The browser tells of it in the next frame, and the rows would be missing in this one.
      view.current!.dispatchEvent(new Event('scroll'))
    })
  const input = useListInput({ view, items, isSelected, reveal, beginDrag: begin, wasDrag })
  const { tabStop, renamed, menu } = input

  const firstSelected = items.find((item) => item.kind === 'row' && isSelected(item))
  const selectionKey = selection.join()
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each selection
  useLayoutEffect(() => {
    const isOwn = performance.now() - input.lastInput.current < LIST_DRIVEN_MS
    input.lastInput.current = Number.NEGATIVE_INFINITY
    if (firstSelected && !isOwn) return revealOnceLaidOut(firstSelected)
  }, [selectionKey])

  // A row that is sewn a step earlier or later takes the list along; one that is sent to an end leaves it where it is.
  const lastSelected = useRef(firstSelected)
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each order
  useLayoutEffect(() => {
    const before = lastSelected.current
    lastSelected.current = firstSelected
    if (!before || before.key !== firstSelected?.key) return
    const way = Math.abs(firstSelected.top - before.top)
    if (way === 0 || way > FOLLOWED_PX) return
    const { scrollTop, clientHeight } = view.current!
    const wasSeen = before.top + before.height > scrollTop && before.top < scrollTop + clientHeight
    if (wasSeen) return revealOnceLaidOut(firstSelected)
  }, [firstSelected])

  const visible = items.slice(from, to)
  if (tabStop && !visible.includes(tabStop)) visible.push(tabStop)
  return (
    <div className={styles.frame}>
      <ScrollArea ref={view} className={classes(drag && styles.dragging)} {...input.handlers}>
        <div
          role="listbox"
          aria-multiselectable
          aria-label={t('app.activeDesignPanel.objectsOrderTheySew')}
          aria-keyshortcuts="ArrowUp ArrowDown Enter Space ContextMenu Shift+F10"
          className={styles.list}
          style={{ height: listHeight(items) }}
        >
          {visible.map((item) =>
            item.kind === 'head' ? (
              <GroupHead
                key={item.key}
                item={item}
                isSelected={isSelected(item)}
                isPartlySelected={item.ids.some((id) => selected.has(id))}
                isTabStop={item === tabStop}
              />
            ) : item.kind === 'halt' ? (
              <HaltRow key={item.key} item={item} isTabStop={item === tabStop} />
            ) : (
              <ObjectRow
                key={item.key}
                item={item}
                count={rows.length}
                isSelected={isSelected(item)}
                isHidden={areHidden(item.ids, hidden)}
                isDragged={!!drag && item.ids.some((id) => drag.dragged.has(id))}
                isTabStop={item === tabStop}
                isRenamed={item.key === renamed}
                onRename={input.setRenamed}
              />
            ),
          )}
          {drag?.place && <div className={styles.drop} style={{ top: drag.place.top }} />}
        </div>
      </ScrollArea>
      {drag?.place && (
        <DropNews
          rows={rows}
          place={drag.place}
          top={drag.place.top - view.current!.scrollTop}
          onCancel={cancel}
        />
      )}
      {menu && <RowMenu request={menu} onClose={input.closeMenu} />}
    </div>
  )
}
