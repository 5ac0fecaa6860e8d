/*
 * Turns pointer drags and arrow keys on one button into a choice of dock edge. A press notes where
 * it began, moves report the offset and nearest edge to the parent, and a release stores that edge
 * in `dockEdge`. The parent does the drawing, and a null report tells it to stop.
 */
import { type KeyboardEvent, type PointerEvent, type RefObject, useRef } from 'react'
import { Icon } from '../icons'
import { useTranslation } from '../localisation'
import { tipAttributes } from '../ui'
import styles from './CanvasDock.module.css'
import { type DockEdge, dockEdge, nearestEdge } from './edges'

/**
 * Moving 3 px across and 3 down is 4.2 px and still a click; 3 and 4 make 5 and begin a drag.
 */
const DRAG_FROM_PX = 5

export interface DockDrag {
  readonly dx: number
  readonly dy: number
  /** Where the dock would go if it were let go now. */
  readonly nearest: DockEdge
}

const EDGE_OF_KEY: Readonly<Record<string, DockEdge>> = {
  ArrowUp: 'top',
  ArrowDown: 'bottom',
  ArrowLeft: 'left',
  ArrowRight: 'right',
}

interface GripProps {
  canvas: RefObject<HTMLElement | null>
  /** Null when the drag is over. */
  onDrag: (drag: DockDrag | null) => void
}

/** Takes the dock to another edge. */
export function Grip({ canvas, onDrag }: GripProps) {
  const { t } = useTranslation()
  // A ref, as nothing drawn here depends on it. Null means no press is under way.
  const start = useRef<{ x: number; y: number; isDrag: boolean } | null>(null)
  const tip = t('app.canvasDock.dragDockToolbarAnotherEdge')

  // `nearestEdge` gets the point measured from the canvas's own corner, not the window's.
  const nearest = ({ clientX, clientY }: PointerEvent): DockEdge => {
    const room = canvas.current!.getBoundingClientRect()
    return nearestEdge(room, clientX - room.left, clientY - room.top)
  }
  const press = (event: PointerEvent<HTMLButtonElement>) => {
    if (event.button !== 0) return
    // Capture keeps moves and the release coming here when the pointer leaves the small button.
    event.currentTarget.setPointerCapture(event.pointerId)
    start.current = { x: event.clientX, y: event.clientY, isDrag: false }
  }
  const move = (event: PointerEvent) => {
    if (!start.current) return
    const dx = event.clientX - start.current.x
    const dy = event.clientY - start.current.y
    // Never set back during a press, so returning close to the start is still a drag.
    if (Math.hypot(dx, dy) >= DRAG_FROM_PX) start.current.isDrag = true
    if (start.current.isDrag) onDrag({ dx, dy, nearest: nearest(event) })
  }
  // After a release the lost capture calls this again, which changes nothing.
  const stop = () => {
    start.current = null
    onDrag(null)
  }
  const release = (event: PointerEvent) => {
    // Has to come before `stop`, which clears the start. A plain click leaves the edge as it is.
    if (start.current?.isDrag) dockEdge.set(nearest(event))
    stop()
  }
  const moveByKey = (event: KeyboardEvent) => {
    const edge = EDGE_OF_KEY[event.key]
    // Other keys, Tab and Enter among them, keep their usual effect.
    if (!edge) return
    event.preventDefault()
    dockEdge.set(edge)
  }

  return (
    <button
      type="button"
      className={styles.grip}
      data-takes-arrows
      aria-label={t('app.canvasDock.griptipArrowKeysPickEdge', { gripTip: tip })}
      {...tipAttributes({ tip })}
      onPointerDown={press}
      onPointerMove={move}
      onPointerUp={release}
      onPointerCancel={stop}
      onLostPointerCapture={stop}
      onDoubleClick={() => dockEdge.set('top')}
      onKeyDown={moveByKey}
    >
      <Icon name="grip" />
    </button>
  )
}
