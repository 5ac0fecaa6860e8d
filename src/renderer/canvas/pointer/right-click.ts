// A right click goes over to the twin of the tool in hand. A tool without a twin, or Shift, opens the menu instead.
import { createStore } from 'zustand/vanilla'
import type { Point } from '../../../shared/geometry/point'
import { IS_MAC } from '../../localisation/is-mac'
import { getToolState } from '../../tool-kit/current-state'
import type { CanvasPointer } from '../../tool-kit/pointer'
import { objectUnder } from '../../tool-kit/under-pointer'
import { rightClickSwap } from '../../tools/swap'

/** Where the menu of the canvas is asked for, in pixels of the window, and what lies there. */
export interface MenuRequest extends Point {
  readonly shapeId: string | null
  /** The node of the one selected object that is meant. */
  readonly node: number | null
}

export const canvasMenu = createStore<{ request: MenuRequest | null }>(() => ({ request: null }))
export const closeCanvasMenu = (): void => canvasMenu.setState({ request: null })

/** Every note is a record of its own, so that the same text twice shows twice. */
interface SwapNote extends Point {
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
  { clientX: x, clientY: y, shiftKey, ctrlKey, buttons }: MouseEvent,
  pointer: CanvasPointer,
): void {
  const swap = shiftKey ? null : rightClickSwap()
  if (swap) {
    // On a Mac, the main button with Ctrl is a right click.
    if (buttons & 1 && !(IS_MAC && ctrlKey)) return
    swap.apply()
    tellSwap({ x, y, text: swap.name })
    return
  }
  const shapeId = objectUnder(pointer)?.id ?? null
  const node = getToolState().nodeAt?.(pointer) ?? null
  canvasMenu.setState({ request: { x, y, shapeId, node } })
}
