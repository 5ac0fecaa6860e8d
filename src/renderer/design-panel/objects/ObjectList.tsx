import {
  type KeyboardEvent,
  type MouseEvent,
  type PointerEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { flushSync } from 'react-dom'
import type { DesignRow } from '../../../shared/document/design-rows'
import { useHiddenShapes, useSelection } from '../../document/selection'
import { useTranslation } from '../../localisation'
import { classes, ScrollArea } from '../../ui'
import { chooseItem, chooseRange } from './choose-item'
import { DropNews } from './DropNews'
import { GroupHead } from './GroupHead'
import { HEAD_HEIGHT, type ListItem, listHeight } from './list-items'
import styles from './ObjectList.module.css'
import { ObjectRow } from './ObjectRow'
import { RowMenu, type RowMenuRequest } from './RowMenu'
import { areHidden } from './toggle-hidden'
import { useRowDrag } from './use-row-drag'
import { useVisibleItems } from './use-visible-items'

interface ObjectListProps {
  /** Every row of the design. */
  rows: readonly DesignRow[]
  items: readonly ListItem[]
}

/** So soon after a press in the list, a new selection comes from there, and the list stays where it is. */
const LIST_DRIVEN_MS = 400

/** The objects in the order in which they sew. Only those that can be seen are drawn. */
export function ObjectList({ rows, items }: ObjectListProps) {
  const { t } = useTranslation()
  const view = useRef<HTMLDivElement>(null)
  const selection = useSelection()
  const hidden = useHiddenShapes()
  const [from, to] = useVisibleItems(view, items)
  const [focusKey, setFocusKey] = useState<string | null>(null)
  const [renamed, setRenamed] = useState<string | null>(null)
  const [menu, setMenu] = useState<RowMenuRequest | null>(null)
  /** The row that a range starts from. */
  const anchorKey = useRef<string | null>(null)
  const pressedAt = useRef(Number.NEGATIVE_INFINITY)
  const { drag, begin, cancel, wasDrag } = useRowDrag(view, items)

  const placeOf = (key: string | null) => items.findIndex((item) => item.key === key)
  const tabStop = items[Math.max(0, placeOf(focusKey))]
  const selected = new Set(selection)
  const isSelected = ({ kind, ids }: ListItem) =>
    kind === 'row' ? ids.some((id) => selected.has(id)) : ids.every((id) => selected.has(id))

  const reveal = ({ top, height }: ListItem) => {
    const area = view.current!
    // The heading of a group stays in sight with its first row.
    const above = top - HEAD_HEIGHT
    if (above < area.scrollTop) area.scrollTop = above
    else if (top + height > area.scrollTop + area.clientHeight)
      area.scrollTop = top + height - area.clientHeight
  }

  const selectionKey = selection.join()
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each selection
  useLayoutEffect(() => {
    const isOwn = performance.now() - pressedAt.current < LIST_DRIVEN_MS
    pressedAt.current = Number.NEGATIVE_INFINITY
    const first = isOwn ? undefined : items.find((item) => item.kind === 'row' && isSelected(item))
    if (first) reveal(first)
  }, [selectionKey])

  const choose = (item: ListItem, isAdded: boolean) => {
    anchorKey.current = item.kind === 'row' ? item.key : items[items.indexOf(item) + 1].key
    chooseItem(item, isAdded)
  }
  const focus = (item: ListItem) => {
    flushSync(() => setFocusKey(item.key))
    reveal(item)
    elementOf(item)?.focus({ preventScroll: true })
  }
  const elementOf = ({ key }: ListItem) =>
    view.current!.querySelector<HTMLElement>(`[data-key="${CSS.escape(key)}"]`)
  /** The item that an event was aimed at, and whether at itself or at a control in it. */
  const aimedAt = ({ target }: { target: EventTarget }) => {
    const element = (target as Element).closest<HTMLElement>('[data-key]')
    const item = element && items.find(({ key }) => key === element.dataset.key)
    return { item, isControl: !!(target as Element).closest('button, input') }
  }

  const press = (event: PointerEvent) => {
    pressedAt.current = performance.now()
    const { item, isControl } = aimedAt(event)
    if (item && !isControl && event.button === 0) begin(item, event.clientY)
  }
  const click = (event: MouseEvent) => {
    const { item, isControl } = aimedAt(event)
    if (!item || isControl || wasDrag.current) return
    const anchor = placeOf(anchorKey.current)
    if (event.shiftKey && anchor >= 0) chooseRange(items, anchor, items.indexOf(item))
    else choose(item, event.ctrlKey || event.metaKey)
  }
  const rename = (item: ListItem) => {
    if (item.kind !== 'row') return
    setFocusKey(item.key)
    setRenamed(item.key)
  }
  const openMenu = (item: ListItem, x: number, y: number, byKey: boolean) => {
    if (!isSelected(item)) choose(item, false)
    setMenu({ x, y, byKey, ...(item.kind === 'row' && { onRename: () => rename(item) }) })
  }
  const pressKey = (event: KeyboardEvent) => {
    pressedAt.current = performance.now()
    const place = placeOf((event.target as HTMLElement).dataset.key ?? null)
    const item = items[place]
    if (!item || event.ctrlKey || event.metaKey || event.altKey) return
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key]
    if (step) {
      const next = items[place + step]
      if (next) focus(next)
    } else if (event.key === 'Home' || event.key === 'End') focus(items.at(event.key === 'Home' ? 0 : -1)!)
    else if (event.key === 'Enter' && !event.shiftKey) choose(item, false)
    else if (event.key === ' ') choose(item, true)
    else if (event.key === 'F2') rename(item)
    else if (event.key === 'ContextMenu' || (event.key === 'F10' && event.shiftKey)) {
      const { left, top, height } = (event.target as Element).getBoundingClientRect()
      openMenu(item, left + 4, top + height / 2, true)
    } else return
    event.preventDefault()
    event.stopPropagation()
  }

  const visible = items.slice(from, to)
  if (tabStop && !visible.includes(tabStop)) visible.push(tabStop)
  return (
    <div className={styles.frame}>
      <ScrollArea
        ref={view}
        className={classes(styles.view, drag && styles.dragging)}
        onPointerDownCapture={press}
        onClick={click}
        onDoubleClick={(event) => {
          const { item, isControl } = aimedAt(event)
          if (item && !isControl) rename(item)
        }}
        onContextMenu={(event) => {
          const { item } = aimedAt(event)
          if (event.target instanceof HTMLInputElement && event.target.type === 'text') return
          event.preventDefault()
          if (item) openMenu(item, event.clientX, event.clientY, false)
        }}
        onKeyDown={pressKey}
        onFocus={({ target }) => target.dataset.key && setFocusKey(target.dataset.key)}
      >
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
                onRename={setRenamed}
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
      {menu && <RowMenu request={menu} onClose={() => setMenu(null)} />}
    </div>
  )
}
