// What the mouse and the keys do in the objects list. The list hears them for all of its rows.
import {
  type FocusEvent,
  type KeyboardEvent,
  type MouseEvent,
  type PointerEvent,
  type RefObject,
  useRef,
  useState,
} from 'react'
import { flushSync } from 'react-dom'
import { pressedButton } from '../../ui'
import { chooseItem, chooseRange } from './choose-item'
import { takeOffHalt } from './HaltRow'
import type { ListItem } from './list-items'
import type { RowMenuRequest } from './RowMenu'

interface ListInput {
  readonly view: RefObject<HTMLElement | null>
  readonly items: readonly ListItem[]
  readonly isSelected: (item: ListItem) => boolean
  /** Scrolls so far that the item can be seen. */
  readonly reveal: (item: ListItem) => void
  readonly beginDrag: (item: ListItem, clientY: number) => void
  readonly wasDrag: RefObject<boolean>
}

const STEPS: Readonly<Record<string, number>> = { ArrowDown: 1, ArrowUp: -1 }

export function useListInput({ view, items, isSelected, reveal, beginDrag, wasDrag }: ListInput) {
  const [focusKey, setFocusKey] = useState<string | null>(null)
  const [renamed, setRenamed] = useState<string | null>(null)
  const [menu, setMenu] = useState<RowMenuRequest | null>(null)
  /** The row that a range starts from. */
  const anchorKey = useRef<string | null>(null)
  const lastInput = useRef(Number.NEGATIVE_INFINITY)

  const placeOf = (key: string | null | undefined) => items.findIndex((item) => item.key === key)
  /** Where the focus was last. Once that row is deleted, it goes on with the one that has come there. */
  const focusPlace = useRef(0)
  const focused = placeOf(focusKey)
  if (focused >= 0) focusPlace.current = focused
  const [hasFocus, setHasFocus] = useState(false)
  const lastFocused: ListItem | undefined = items[Math.min(focusPlace.current, items.length - 1)]
  /** Objects may have been selected elsewhere meanwhile: whoever comes back wants them. */
  const selected = hasFocus || (lastFocused && isSelected(lastFocused)) ? undefined : items.find(isSelected)

  /** The item that an event was aimed at, unless it was at a control in it. */
  const aimedAt = ({ target }: { target: EventTarget }): ListItem | undefined => {
    const element = target as Element
    if (element.closest('input, [data-row-icon]')) return undefined
    return items[placeOf(element.closest<HTMLElement>('[data-key]')?.dataset.key)]
  }
  const choose = (item: ListItem, isAdded: boolean) => {
    if (item.kind === 'halt') return
    anchorKey.current = item.kind === 'row' ? item.key : items[items.indexOf(item) + 1].key
    chooseItem(item, isAdded)
  }
  const focus = (item: ListItem) => {
    flushSync(() => setFocusKey(item.key))
    reveal(item)
    const element = view.current!.querySelector<HTMLElement>(`[data-key="${CSS.escape(item.key)}"]`)
    element?.focus({ preventScroll: true })
  }
  const rename = (item: ListItem) => {
    if (item.kind !== 'row') return
    setFocusKey(item.key)
    setRenamed(item.key)
  }
  const openMenu = (item: ListItem, x: number, y: number) => {
    if (item.kind === 'halt') return
    if (!isSelected(item)) choose(item, false)
    setMenu({ x, y, ...(item.kind === 'row' && { onRename: () => rename(item) }) })
  }

  /** Whether the key meant something. */
  const pressKey = (item: ListItem, { key, shiftKey, target }: KeyboardEvent): boolean => {
    const next = key in STEPS ? items[items.indexOf(item) + STEPS[key]] : undefined
    if (next) focus(next)
    else if (key === 'Home') focus(items[0])
    else if (key === 'End') focus(items.at(-1)!)
    else if (key === 'Enter' && !shiftKey) choose(item, false)
    else if (key === ' ') choose(item, true)
    else if (key === 'F2') rename(item)
    else if (key === 'Delete' && item.kind === 'halt') takeOffHalt(item)
    else if (key === 'ContextMenu' || (key === 'F10' && shiftKey)) {
      const { left, top, height } = (target as Element).getBoundingClientRect()
      openMenu(item, left + 4, top + height / 2)
    } else return key in STEPS
    return true
  }

  const handlers = {
    onPointerDownCapture(event: PointerEvent) {
      lastInput.current = performance.now()
      const item = aimedAt(event)
      if (item && pressedButton(event) === 0) beginDrag(item, event.clientY)
    },
    onClick(event: MouseEvent) {
      const item = aimedAt(event)
      if (!item || wasDrag.current) return
      const anchor = placeOf(anchorKey.current)
      if (event.shiftKey && anchor >= 0) chooseRange(items, anchor, items.indexOf(item))
      else choose(item, event.ctrlKey || event.metaKey)
    },
    onDoubleClick(event: MouseEvent) {
      const item = aimedAt(event)
      if (item) rename(item)
    },
    onContextMenu(event: MouseEvent) {
      if ((event.target as Element).closest('input')) return
      event.preventDefault()
      const item = aimedAt(event)
      if (item) openMenu(item, event.clientX, event.clientY)
    },
    onKeyDown(event: KeyboardEvent) {
      lastInput.current = performance.now()
      const item = items[placeOf((event.target as HTMLElement).dataset.key)]
      // With Ctrl, too, the arrows lead through the list: the canvas would move the selected objects.
      const isForOthers = (event.ctrlKey || event.metaKey || event.altKey) && !(event.key in STEPS)
      if (!item || isForOthers || !pressKey(item, event)) return
      event.preventDefault()
      event.stopPropagation()
    },
    onFocus({ target }: FocusEvent<HTMLElement>) {
      setHasFocus(true)
      if (target.dataset.key) setFocusKey(target.dataset.key)
    },
    onBlur({ currentTarget, relatedTarget }: FocusEvent) {
      setHasFocus(currentTarget.contains(relatedTarget))
    },
  }
  return {
    handlers,
    /** Tab comes to this one. */
    tabStop: selected ?? lastFocused,
    renamed,
    setRenamed,
    menu,
    closeMenu: () => setMenu(null),
    lastInput,
  }
}
