// Whoever can't use a mouse works the canvas with the keys: Tab leads to it, the arrow keys move a pointer over it, and Space
// is its button, which clicks or is held for a drag. The tools hear of it as of any other pointer.
import { createStore } from 'zustand/vanilla'
import type { Point } from '../../../shared/geometry/point'
import { canvasView } from '../../view/canvas-view'

interface KeyPointer {
  /** In pixels from the top left of the canvas; null while another pointer is at work. */
  readonly at: Point | null
  /** Nothing was done with it yet. */
  readonly isNew: boolean
}

export const keyPointer = createStore<KeyPointer>(() => ({ at: null, isNew: true }))

/** Pixels. With Shift it goes ten times as far, as objects do. */
const STEP = 4
const FAR = 10
const EDGE = 24
const DOUBLE_CLICK_MS = 500

const WAYS: Readonly<Record<string, readonly [x: number, y: number]>> = {
  ArrowUp: [0, -1],
  ArrowDown: [0, 1],
  ArrowLeft: [-1, 0],
  ArrowRight: [1, 0],
}

type Keys = Pick<KeyboardEvent, 'shiftKey' | 'altKey' | 'ctrlKey' | 'metaKey'>
const NO_KEYS: Keys = { shiftKey: false, altKey: false, ctrlKey: false, metaKey: false }

export function followKeyPointer(element: HTMLElement): () => void {
  let last: Point | null = null
  let isPressed = false
  let clicked = { place: '', time: Number.NEGATIVE_INFINITY }

  const tell = (name: string, keys: Keys, more: MouseEventInit = {}) => {
    const { at } = keyPointer.getState()
    if (!at) return
    const { left, top } = element.getBoundingClientRect()
    const { shiftKey, altKey, ctrlKey, metaKey } = keys
    const place = { clientX: left + at.x, clientY: top + at.y }
    const init = { ...place, shiftKey, altKey, ctrlKey, metaKey, bubbles: true, cancelable: true, ...more }
    element.dispatchEvent(
      name.startsWith('pointer') ? new PointerEvent(name, init) : new MouseEvent(name, init),
    )
  }

  const begin = () => {
    // A press of the mouse leaves the arrow keys to the selection.
    if (!element.matches(':focus-visible')) return element.blur()
    const { clientWidth: width, clientHeight: height } = element
    const isSeen = last && last.x < width && last.y < height
    keyPointer.setState({ at: isSeen ? last : { x: width / 2, y: height / 2 } })
    tell('pointermove', NO_KEYS)
  }
  const end = () => {
    if (isPressed) tell('pointercancel', NO_KEYS)
    isPressed = false
    tell('pointerleave', NO_KEYS)
    last = keyPointer.getState().at ?? last
    keyPointer.setState({ at: null })
  }

  const move = ([right, down]: readonly [number, number], keys: Keys) => {
    const { at } = keyPointer.getState()
    if (!at) return
    const step = STEP * (keys.shiftKey ? FAR : 1)
    const to = { x: at.x + right * step, y: at.y + down * step }
    const x = Math.max(EDGE, Math.min(element.clientWidth - EDGE, to.x))
    const y = Math.max(EDGE, Math.min(element.clientHeight - EDGE, to.y))
    // Beyond the edge it takes the view along.
    if (x !== to.x || y !== to.y) canvasView.panBy(x - to.x, y - to.y)
    keyPointer.setState({ at: { x, y }, isNew: false })
    tell('pointermove', keys)
  }
  const click = (keys: Keys) => {
    const { x, y } = keyPointer.getState().at!
    const place = `${x} ${y}`
    const time = performance.now()
    const isDouble = place === clicked.place && time - clicked.time < DOUBLE_CLICK_MS
    clicked = { place, time: isDouble ? Number.NEGATIVE_INFINITY : time }
    tell('click', keys, { detail: isDouble ? 2 : 1 })
    if (isDouble) tell('dblclick', keys, { detail: 2 })
  }

  /** Whether the key was meant for the pointer. */
  const pressKey = (event: KeyboardEvent): boolean => {
    const { code, key, shiftKey, altKey, ctrlKey, metaKey, repeat } = event
    const way = WAYS[code]
    // Alt and the arrows move what is selected.
    if (way && (isPressed || !(altKey || ctrlKey || metaKey))) move(way, event)
    else if (code === 'Space') {
      if (!repeat && !isPressed) {
        isPressed = true
        keyPointer.setState({ isNew: false })
        tell('pointerdown', event, { buttons: 1 })
      }
    } else if (key === 'ContextMenu' || (key === 'F10' && shiftKey)) tell('contextmenu', event, { button: 2 })
    else return false
    return true
  }

  const down = (event: KeyboardEvent) => {
    if (!keyPointer.getState().at || !pressKey(event)) return
    event.preventDefault()
    event.stopPropagation()
  }
  const up = (event: KeyboardEvent) => {
    if (event.code !== 'Space' || !isPressed) return
    event.preventDefault()
    isPressed = false
    tell('pointerup', event)
    click(event)
  }
  const giveWay = ({ isTrusted }: Event) => isTrusted && element.blur()

  const listeners = {
    focus: begin,
    blur: end,
    keydown: down,
    keyup: up,
    pointerdown: giveWay,
  } as unknown as Record<string, EventListener>
  for (const [name, listener] of Object.entries(listeners)) element.addEventListener(name, listener)
  return () => {
    end()
    for (const [name, listener] of Object.entries(listeners)) element.removeEventListener(name, listener)
  }
}
