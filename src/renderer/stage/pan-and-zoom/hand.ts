// The pointer on a stage that is only looked at: a drag moves the view, and a double click fits the content again.
import type { View } from './view'

export const followHand =
  (view: View) =>
  (drawing: HTMLElement): (() => void) => {
    let last: PointerEvent | null = null
    const listeners = {
      pointerdown: (event: PointerEvent) => {
        last = event
        drawing.setPointerCapture(event.pointerId)
      },
      pointermove: (event: PointerEvent) => {
        if (!last) return
        view.panBy(event.clientX - last.clientX, event.clientY - last.clientY)
        last = event
      },
      lostpointercapture: () => {
        last = null
      },
      dblclick: () => view.letGo(),
    } as unknown as Record<string, EventListener>
    for (const [name, listener] of Object.entries(listeners)) drawing.addEventListener(name, listener)
    return () => {
      for (const [name, listener] of Object.entries(listeners)) drawing.removeEventListener(name, listener)
    }
  }
