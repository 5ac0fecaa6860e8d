import { type PointerEvent, useRef, useState, useSyncExternalStore } from 'react'
import type { Point } from '../../../shared/geometry/point'
import type { Size } from '../../../shared/geometry/size'
import { storedChoice } from '../../preferences/stored-choice'
import { useUiZoom } from '../../theme/ui-zoom'
import { dockedPlace, floatingPlace, reachable, resized, type TrayPlace } from './tray-place'

/** As the floating tray was left. */
const traySize = storedChoice<Size | null>(
  'quendle.shapeTraySize',
  (text) => {
    const { w, h } = JSON.parse(text ?? 'null') ?? {}
    return w >= 320 && h >= 200 ? { width: w, height: h } : null
  },
  (size) => JSON.stringify(size && { w: Math.round(size.width), h: Math.round(size.height) }),
)

/** Where the tray floated last, until the window closes. */
let lastAt: Point | null = null

/** How far the tray moves out of its place under the button. */
const STEP_OUT = { x: 28, y: 20 }

const onResize = (listener: () => void) => {
  window.addEventListener('resize', listener)
  return () => window.removeEventListener('resize', listener)
}

export interface Tray {
  readonly place: TrayPlace
  /** How it came to float; null while it hangs from its button. */
  readonly floats: 'slides' | 'settles' | null
  /** Pops it out, or docks it again. */
  pop(): void
  readonly head: Drags
  readonly grip: Drags
}

type Drags = Record<'onPointerDown' | 'onPointerMove' | 'onLostPointerCapture', (event: PointerEvent) => void>

/** The place and the size of the library, and what the user does to them. */
export function useTray(button: Element): Tray {
  const zoom = useUiZoom()
  const width = useSyncExternalStore(onResize, () => window.innerWidth) / zoom
  const height = useSyncExternalStore(onResize, () => window.innerHeight) / zoom
  const room = { width, height }
  const [at, setAt] = useState<Point | null>(null)
  const [floats, setFloats] = useState<Tray['floats']>(null)
  const [size, setSize] = useState(traySize.get)

  const { left, bottom } = button.getBoundingClientRect()
  const place = at
    ? floatingPlace(at, size, room)
    : dockedPlace({ left: left / zoom, bottom: bottom / zoom }, size, room)

  const moveTo = (to: Point) => {
    lastAt = reachable(to, place.width, room)
    setAt(lastAt)
  }
  const pop = () => {
    setFloats(at ? null : lastAt ? 'settles' : 'slides')
    if (at) setAt(null)
    else moveTo(lastAt ?? { x: place.left + STEP_OUT.x, y: place.top + STEP_OUT.y })
  }
  const resize = (wanted: Size) => {
    const next = resized(place, wanted, room)
    setSize(next)
    if (at) traySize.set(next)
  }

  return {
    place,
    floats,
    pop,
    head: useDrag(zoom, { x: place.left, y: place.top }, moveTo),
    grip: useDrag(zoom, { x: place.width, y: place.height }, ({ x, y }) => resize({ width: x, height: y })),
  }
}

/** Adds the pointer's way to what was there when it was pressed. A control has its presses for itself. */
function useDrag(zoom: number, from: Point, drag: (to: Point) => void): Drags {
  const start = useRef<Point | null>(null)
  return {
    onPointerDown(event) {
      if (event.button !== 0 || (event.target as Element).closest('button, input')) return
      event.currentTarget.setPointerCapture(event.pointerId)
      start.current = { x: from.x - event.clientX / zoom, y: from.y - event.clientY / zoom }
    },
    onPointerMove({ clientX, clientY }) {
      const { current } = start
      if (current) drag({ x: current.x + clientX / zoom, y: current.y + clientY / zoom })
    },
    onLostPointerCapture() {
      start.current = null
    },
  }
}
