// A right click goes over to the twin of the tool in hand. A tool without a twin, or Shift, opens the menu instead.
import { createStore } from 'zustand/vanilla'
import type { Point } from '../../../shared/geometry/point'
import { getTool, rightClickSwap } from '../../tools'

/** Where the menu of the canvas is asked for, in pixels of the window, and what lies there. */
export interface MenuRequest extends Point {
  readonly shapeId: string | null
  /** A node of the one selected object, while Edit Nodes is in hand. */
  readonly node: number | null
}

export const canvasMenu = createStore<{ request: MenuRequest | null }>(() => ({ request: null }))
export const closeCanvasMenu = (): void => canvasMenu.setState({ request: null })

/** Every note is a record of its own, so that the same text twice shows twice. */
export interface SwapNote extends Point {
  readonly text: string
}

export const swapNote = createStore<{ note: SwapNote | null }>(() => ({ note: null }))

const SWAP_NOTE_MS = 1100
let timer: ReturnType<typeof setTimeout> | undefined

function tellSwap(note: SwapNote) {
  swapNote.setState({ note })
  clearTimeout(timer)
  timer = setTimeout(() => swapNote.setState({ note: null }), SWAP_NOTE_MS)
}

export function rightClicked(
  { clientX: x, clientY: y, shiftKey, buttons }: MouseEvent,
  under: { readonly object: string | null; readonly node: number | null },
): void {
  const swap = shiftKey ? null : rightClickSwap()
  if (swap) {
    if (buttons & 1) return
    swap.apply()
    tellSwap({ x, y, text: swap.name })
    return
  }
  const node = getTool() === 'reshape' ? under.node : null
  canvasMenu.setState({ request: { x, y, shapeId: under.object, node } })
}
