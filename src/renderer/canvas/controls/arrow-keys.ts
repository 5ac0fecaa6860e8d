// The arrow keys move the view when nothing is selected.
import { hasSelection } from '../../document/coming-selection'
import { onEditorKey } from '../../ui'
import { canvasView } from '../../view/canvas-view'

/** Pixels of one step, by key and by the buttons on the canvas. */
export const ARROW_PAN_STEP = 40

const ARROWS: Readonly<Record<string, readonly [number, number]>> = {
  ArrowUp: [0, 1],
  ArrowDown: [0, -1],
  ArrowLeft: [1, 0],
  ArrowRight: [-1, 0],
}

export const followArrowKeys = (): (() => void) =>
  onEditorKey((event) => {
    const way = ARROWS[event.key]
    if (!way || hasSelection() || event.ctrlKey || event.metaKey || event.altKey) return
    event.preventDefault()
    canvasView.panBy(way[0] * ARROW_PAN_STEP, way[1] * ARROW_PAN_STEP)
  })
