import { useEffect, useLayoutEffect, useRef } from 'react'
import { defaultOverlapSettings } from '../../../shared/document/settings/overlap-settings'
import type { Shape } from '../../../shared/document/shape'
import { remembered } from '../../../shared/remembered'
import { useDesign } from '../../document/open-designs'
import { useAppearance } from '../../theme/appearance-store'
import { baseOf } from '../../theme/themes'
import { drawInTurn } from '../../ui/draw-in-turn'
import { drawThumbnail } from './draw-thumbnail'
import styles from './RowThumbnail.module.css'

const DEFAULT_OVERLAP = defaultOverlapSettings()

/** Where some objects lie in the design, and how they look there. */
export function RowThumbnail({ shapes: drawn }: { shapes: readonly Shape[] }) {
  const canvas = useCanvas()
  const shapes = useDesign((design) => design.shapes)
  const overlap = useDesign((design) => design.overlapSettings) ?? DEFAULT_OVERLAP
  const base = baseOf(useAppearance().theme)
  useEffect(
    () => onceStill(shapes, () => drawThumbnail(canvas.held!, drawn, { shapes, overlap, base })),
    [canvas, drawn, shapes, overlap, base],
  )
  return <span ref={canvas.place} className={styles.thumbnail} />
}

/** The canvas shows an edit first: a picture of the whole design takes long when that is large. */
const STILL_MS = 150
const newSince = remembered((_: readonly Shape[]) => performance.now())

/** Draws in its turn, once the design has been still for a moment. Answers how to call it off. */
function onceStill(shapes: readonly Shape[], draw: () => void): () => void {
  const wait = newSince(shapes) + STILL_MS - performance.now()
  if (wait <= 0) return drawInTurn(draw)
  let stop = () => {}
  const timer = setTimeout(() => {
    stop = drawInTurn(draw)
  }, wait)
  return () => {
    clearTimeout(timer)
    stop()
  }
}

/** Rows that are scrolled out leave their canvases to those that come: making one costs more than drawing on it. */
const idle: HTMLCanvasElement[] = []

function useCanvas() {
  const place = useRef<HTMLSpanElement>(null)
  const { current: canvas } = useRef({ place, held: null as HTMLCanvasElement | null })
  useLayoutEffect(() => {
    const held = idle.pop() ?? document.createElement('canvas')
    held.getContext('2d')?.reset()
    canvas.held = held
    place.current!.append(held)
    return () => {
      held.remove()
      idle.push(held)
    }
  }, [canvas])
  return canvas
}
