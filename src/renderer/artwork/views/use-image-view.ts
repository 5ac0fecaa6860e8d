// Where a picture lies in its window, and how the pointer moves it.
import {
  type PointerEvent,
  type RefObject,
  useCallback,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import type { Point } from '../../../shared/geometry/point'
import { pointDistance } from '../../../shared/geometry/point'
import { wheelZoom } from '../../stage/pan-and-zoom/wheel'

export interface ImageView {
  /** Pixels of the window for a pixel of the picture. */
  readonly zoom: number
  /** Of the picture's corner in the window. */
  readonly panX: number
  readonly panY: number
}

const ZOOM_MIN = 0.05
const ZOOM_MAX = 32
const FIT_MARGIN = 24
/** A shorter way is a click. */
const PAN_THRESHOLD_PX = 4

const within = (zoom: number) => Math.min(ZOOM_MAX, Math.max(ZOOM_MIN, zoom))

/** The view with another zoom; the point of the window stays over its place in the picture. */
function zoomedAt(view: ImageView, factor: number, at: Point): ImageView {
  const zoom = within(view.zoom * factor)
  const growth = zoom / view.zoom
  return { zoom, panX: at.x - (at.x - view.panX) * growth, panY: at.y - (at.y - view.panY) * growth }
}

export interface ImageViewport {
  readonly window: RefObject<HTMLDivElement | null>
  readonly view: ImageView
  showWhole(): void
  /** One pixel of the picture to one of the window. */
  reset(): void
  zoomBy(factor: number): void
  press(event: PointerEvent): void
  /** Whether the press that ends now has moved the picture; then it is no click. */
  hasPanned(): boolean
}

export function useImageView(width: number, height: number): ImageViewport {
  const window = useRef<HTMLDivElement>(null)
  const [view, setView] = useState<ImageView>({ zoom: 1, panX: 0, panY: 0 })
  const panned = useRef(false)
  /** Until the user looks elsewhere, the whole picture stays in sight. */
  const isWhole = useRef(true)

  const showWhole = useCallback(() => {
    const room = window.current
    if (!room || !(width > 0 && height > 0)) return
    const share = (side: number, length: number) => Math.max(1, side - 2 * FIT_MARGIN) / length
    const zoom = Math.min(share(room.clientWidth, width), share(room.clientHeight, height))
    isWhole.current = true
    setView({
      zoom,
      panX: (room.clientWidth - width * zoom) / 2,
      panY: (room.clientHeight - height * zoom) / 2,
    })
  }, [width, height])
  useLayoutEffect(showWhole, [showWhole])
  useEffect(() => {
    const observer = new ResizeObserver(() => {
      if (isWhole.current) showWhole()
    })
    observer.observe(window.current!)
    return () => observer.disconnect()
  }, [showWhole])
  const look = (next: (now: ImageView) => ImageView) => {
    isWhole.current = false
    setView(next)
  }

  const zoomBy = (factor: number) => {
    const room = window.current
    if (!room) return
    look((now) => zoomedAt(now, factor, { x: room.clientWidth / 2, y: room.clientHeight / 2 }))
  }

  // A listener that React adds could not keep the page from scrolling.
  useEffect(() => {
    const room = window.current!
    const turn = (event: WheelEvent) => {
      event.preventDefault()
      const { left, top } = room.getBoundingClientRect()
      const scale = room.currentCSSZoom ?? 1
      const at = { x: (event.clientX - left) / scale, y: (event.clientY - top) / scale }
      if (!event.deltaY) return
      isWhole.current = false
      setView((now) => zoomedAt(now, wheelZoom(event), at))
    }
    room.addEventListener('wheel', turn, { passive: false })
    return () => room.removeEventListener('wheel', turn)
  }, [])

  const press = (event: PointerEvent) => {
    panned.current = false
    if (event.button > 1) return
    event.preventDefault()
    const scale = window.current?.currentCSSZoom ?? 1
    const from = { x: event.clientX, y: event.clientY }
    const move = ({ clientX, clientY }: globalThis.PointerEvent) => {
      const to = { x: clientX, y: clientY }
      if (!panned.current && pointDistance(from, to) < PAN_THRESHOLD_PX) return
      panned.current = true
      look(() => ({
        zoom: view.zoom,
        panX: view.panX + (to.x - from.x) / scale,
        panY: view.panY + (to.y - from.y) / scale,
      }))
    }
    const end = new AbortController()
    const { signal } = end
    addEventListener('pointermove', move, { signal })
    addEventListener('pointerup', () => end.abort(), { signal })
    addEventListener('pointercancel', () => end.abort(), { signal })
  }

  return {
    window,
    view,
    showWhole,
    zoomBy,
    press,
    hasPanned: () => panned.current,
    reset() {
      const room = window.current
      const middle = (side: number, length: number) => Math.max(0, (side - length) / 2)
      look(() => ({
        zoom: 1,
        panX: room ? middle(room.clientWidth, width) : 0,
        panY: room ? middle(room.clientHeight, height) : 0,
      }))
    },
  }
}
