import type Konva from 'konva'
import { memo, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { Shape } from '../konva'
import { isCapturing, preparesPicture } from '../pan-and-zoom/pictures'
import type { SewnObject, StitchLook } from './sewn-object'
import { createStitchPainter, type StitchPainter } from './stitch-painter'

interface ThreadProps {
  /** In sewing order. An object that keeps its record keeps its picture. */
  objects: readonly SewnObject[]
  look: StitchLook
  /** Only so many needle points, counted from the first object on. */
  sewn?: number
  /** How far from their place they are shown, in document units. */
  offset?: { readonly dx: number; readonly dy: number }
  /** Called with each drawing that shows everything in view. */
  onWhole?: () => void
  /** Other objects are another picture, which takes the place of this one as a whole. */
  isOnePicture?: boolean
}

/**
 * Stitches, painted in the background at the zoom in which they are seen. Whoever shows them hears of every change in the
 * design; only other stitches have the layer drawn anew.
 */
export const Thread = memo(function Thread({
  objects,
  look,
  sewn,
  offset,
  onWhole,
  isOnePicture,
}: ThreadProps) {
  const shape = useRef<Konva.Shape>(null)
  const [painter, setPainter] = useState<StitchPainter | null>(null)

  useEffect(() => {
    const own = createStitchPainter(() => shape.current?.getLayer()?.batchDraw(), { isOnePicture })
    setPainter(own)
    return () => own.release()
  }, [isOnePicture])

  // Before the next drawing, which would take nothing for all that is sewn.
  useLayoutEffect(() => {
    painter?.show(objects, look, sewn)
    shape.current?.getLayer()?.batchDraw()
  }, [painter, objects, look, sewn])

  return (
    <Shape
      ref={shape}
      listening={false}
      sceneFunc={({ _context: context }, node) => {
        if (!objects.length) return
        const pixelRatio = context.getTransform().a / node.getStage()!.scaleX()
        if (offset) context.translate(offset.dx, offset.dy)
        if (!painter) return
        if (!isCapturing()) {
          if (painter.draw(context, pixelRatio)) onWhole?.()
        } else if (!preparesPicture(() => painter.paintWhole(context, pixelRatio)))
          painter.drawWhole(context, pixelRatio)
      }}
    />
  )
})
