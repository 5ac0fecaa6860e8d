import { type PointerEvent, useRef } from 'react'
import { createPortal } from 'react-dom'
import { useStore } from 'zustand'
import { pointDistance, pointMiddle } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { dispatch } from '../../document/edits'
import { useDesign } from '../../document/open-designs'
import { useTranslation } from '../../localisation'
import { screenPoint } from '../../stage/view/transforms'
import { useTransform } from '../../stage/view/use-view'
import { getUiZoom } from '../../theme/ui-zoom'
import { measure } from '../../tools/measure/measuring'
import { tipAttributes } from '../../ui'
import { formatLen } from '../../units/lengths'
import { useUnitSystem } from '../../units/unit-system'
import { canvasView } from '../../view/canvas-view'
import { dragGuidePicture, useGuideMove } from '../../view/guide-move'
import { swapNote } from '../gestures/right-click'
import styles from './OverCanvas.module.css'

/** How long the measured line is. */
export function MeasureLabel() {
  const { line } = useStore(measure)
  const view = useTransform(canvasView)
  const unit = useUnitSystem()
  if (!line) return null
  const { x, y } = screenPoint(view, pointMiddle(line.from, line.to))
  return (
    <output className={styles.measure} style={{ left: x, top: y }}>
      {formatLen(pointDistance(line.from, line.to) / UNITS_PER_MM, unit)}
    </output>
  )
}

/** What a right click has just taken up, beside the pointer. */
export function SwapNote() {
  const { note } = useStore(swapNote)
  if (!note) return null
  // The pointer is told in pixels of the window, and the note lies in the zoomed interface.
  const onPage = (pixels: number) => pixels / getUiZoom()
  const left = onPage(Math.min(note.x + 14, window.innerWidth - 260))
  const top = onPage(Math.min(note.y + 18, window.innerHeight - 40))
  return createPortal(
    <output className={styles.note} style={{ left, top }}>
      {note.text}
    </output>,
    document.body,
  )
}

/** Lies over the canvas while the guide picture is moved, so that nothing else on it reacts. */
export function GuideMoveSurface() {
  const { t } = useTranslation()
  const { isOn } = useGuideMove()
  const guide = useDesign(({ guideImage }) => guideImage)
  const press = useRef<{ x: number; y: number } | null>(null)
  if (!isOn || !guide) return null

  const drag = ({ clientX, clientY }: PointerEvent) => {
    if (!press.current) return null
    const { scale } = canvasView.transform
    const { x, y } = press.current
    return { of: guide, dx: (clientX - x) / scale, dy: (clientY - y) / scale }
  }
  const end = (event: PointerEvent) => {
    const dropped = drag(event)
    press.current = null
    if (!dropped || (!dropped.dx && !dropped.dy)) return
    const guideImage = { x: guide.x + dropped.dx, y: guide.y + dropped.dy }
    void dispatch({ type: 'SetGuideImage', payload: { guideImage } })
  }
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the picture's place can be typed too, in its panel
    <div
      className={styles.guideMove}
      {...tipAttributes({ tip: t('canvas.guideMoveTip') })}
      onPointerDown={(event) => {
        event.currentTarget.setPointerCapture(event.pointerId)
        press.current = { x: event.clientX, y: event.clientY }
      }}
      onPointerMove={(event) => press.current && dragGuidePicture(drag(event))}
      onPointerUp={end}
      onContextMenu={(event) => event.preventDefault()}
    />
  )
}
