import { type PointerEvent, useRef } from 'react'
import { createPortal } from 'react-dom'
import { useStore } from 'zustand'
import { edit } from '../../document/edits'
import { useDesign } from '../../document/open-designs'
import { useTranslation } from '../../localisation'
import { getUiZoom } from '../../theme/ui-zoom'
import { tipAttributes } from '../../ui'
import { canvasView } from '../../view/canvas-view'
import { dragGuidePicture, useGuideMove } from '../../view/guide-move'
import { swapNote } from '../pointer/right-click'
import styles from './OverCanvas.module.css'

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
    void edit({ type: 'SetGuideImage', payload: { guideImage } })
  }
  /** The system took the pointer away: the picture stays where it was. */
  const drop = () => {
    press.current = null
    dragGuidePicture(null)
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
      onPointerCancel={drop}
      onContextMenu={(event) => event.preventDefault()}
    />
  )
}
