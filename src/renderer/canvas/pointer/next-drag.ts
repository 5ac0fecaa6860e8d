import { shownTabId } from '../../document/open-designs'
import { getTool } from '../../tool-kit/armed-tool'
import type { Drag } from '../../tool-kit/drag'
import type { CanvasPointer } from '../../tool-kit/pointer'
import { onLiveEditChanged } from '../../view/live-edit'

/**
 * A drag that begins while the design is still taking over the one before it, as with the letters of a word. The objects
 * are on the screen where they will be: it waits until they are there, and then does what the pointer did meanwhile.
 */
export function nextDrag(begin: () => Drag | null): Drag {
  const tabId = shownTabId()
  const tool = getTool()
  let drag: Drag | null = null
  let moved: CanvasPointer | null = null
  let end: Parameters<Drag['end']> | null = null

  const stop = onLiveEditChanged((edit) => {
    if (edit) return
    stop()
    if (tabId !== shownTabId() || tool !== getTool()) return
    drag = begin()
    if (moved) drag?.move(moved)
    if (end) drag?.end(...end)
  })
  return {
    move(pointer) {
      moved = pointer
      drag?.move(pointer)
    },
    end(pointer, isDrag) {
      end = [pointer, isDrag]
      if (drag) drag.end(pointer, isDrag)
      else if (!isDrag) stop()
    },
  }
}
