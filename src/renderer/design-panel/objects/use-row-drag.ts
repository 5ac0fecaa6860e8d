import { type RefObject, useRef, useState } from 'react'
import { getDesign, shownTabId } from '../../document/open-designs'
import { getSelection } from '../../document/selection'
import { useLatest } from '../../ui/use-latest'
import { type DropPlace, dropPlace } from './drop-place'
import { dropRows } from './drop-rows'
import type { ListItem } from './list-items'

const DRAG_START_PX = 4
/** So near the edges the list scrolls under the pointer, the faster the farther out it is. */
const SCROLL_EDGE_PX = 32
const SCROLL_SHARE = 0.3

export interface RowDrag {
  readonly dragged: ReadonlySet<string>
  /** Null where letting go would change nothing. */
  readonly place: DropPlace | null
}

/** Drags rows to another place of the sewing order. A selected row takes all selected objects along. */
export function useRowDrag(view: RefObject<HTMLElement | null>, items: readonly ListItem[]) {
  const [drag, setDrag] = useState<RowDrag | null>(null)
  const latestItems = useLatest(items)
  const cancel = useRef(() => {})
  /** The click that ends a drag is none. */
  const wasDrag = useRef(false)

  const begin = (item: ListItem, startY: number) => {
    const tabId = shownTabId()
    const selection = new Set(getSelection())
    const isSelected = item.ids.some((id) => selection.has(id))
    const ids = item.kind === 'head' ? item.ids : item.row.ids
    const dragged = isSelected ? selection : new Set(ids)
    let y = startY
    let place: DropPlace | null = null
    let frame = 0
    wasDrag.current = false

    const follow = () => {
      const area = view.current!
      const { top, height } = area.getBoundingClientRect()
      const zoom = area.currentCSSZoom ?? 1
      const beyond = Math.min(0, y - top - SCROLL_EDGE_PX) + Math.max(0, y - top - height + SCROLL_EDGE_PX)
      area.scrollTop += (beyond * SCROLL_SHARE) / zoom
      const sewn = getDesign().shapes.map(({ id }) => id)
      place = dropPlace(latestItems.current, sewn, dragged, (y - top) / zoom + area.scrollTop)
      setDrag((last) => (last && last.place?.top === place?.top ? last : { dragged, place }))
      frame = beyond ? requestAnimationFrame(follow) : 0
    }
    const move = ({ clientY }: PointerEvent) => {
      y = clientY
      if (Math.abs(y - startY) >= DRAG_START_PX) wasDrag.current = true
      if (wasDrag.current && !frame) follow()
    }
    const end = () => {
      cancelAnimationFrame(frame)
      window.removeEventListener('pointermove', move)
      window.removeEventListener('pointerup', drop)
      window.removeEventListener('pointercancel', end)
      setDrag(null)
    }
    const drop = () => {
      end()
      if (place && shownTabId() === tabId) void dropRows(dragged, place)
    }
    cancel.current = end
    window.addEventListener('pointermove', move)
    window.addEventListener('pointerup', drop)
    window.addEventListener('pointercancel', end)
  }

  return { drag, begin, cancel: () => cancel.current(), wasDrag }
}
