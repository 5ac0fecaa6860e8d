import { type KeyboardEvent, type PointerEvent, type ReactNode, useRef } from 'react'
import { classes } from './classes'
import styles from './SidePanel.module.css'

interface SidePanelProps {
  /** What the panel is for, as its accessible name. */
  label: string
  side: 'left' | 'right'
  width: number
  onWidth: (width: number) => void
  min: number
  max: number
  children: ReactNode
}

/** A panel along a side of the editor; its inner edge can be dragged. */
export function SidePanel({ label, side, width, onWidth, min, max, children }: SidePanelProps) {
  const start = useRef<{ x: number; width: number } | null>(null)
  const grows = side === 'left' ? 1 : -1
  const resize = (next: number) => onWidth(Math.round(Math.min(max, Math.max(min, next))))

  const drag = (event: PointerEvent<HTMLDivElement>) => {
    if (!start.current) return
    const zoom = event.currentTarget.currentCSSZoom ?? 1
    resize(start.current.width + (grows * (event.clientX - start.current.x)) / zoom)
  }
  const pressKey = (event: KeyboardEvent) => {
    const step = { ArrowLeft: -16, ArrowRight: 16 }[event.key]
    if (!step) return
    event.preventDefault()
    resize(width + grows * step)
  }

  return (
    <aside className={classes(styles.panel, styles[side])} style={{ width }} aria-label={label} data-region>
      {children}
      {/* biome-ignore lint/a11y/useSemanticElements: this one is dragged */}
      <div
        className={styles.edge}
        role="separator"
        aria-orientation="vertical"
        aria-label={label}
        aria-valuenow={width}
        aria-valuemin={min}
        aria-valuemax={max}
        tabIndex={0}
        onPointerDown={(event) => {
          event.preventDefault()
          event.currentTarget.setPointerCapture(event.pointerId)
          start.current = { x: event.clientX, width }
        }}
        onPointerMove={drag}
        onLostPointerCapture={() => {
          start.current = null
        }}
        onKeyDown={pressKey}
      />
    </aside>
  )
}
