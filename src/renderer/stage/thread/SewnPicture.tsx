/*
 * Shows sewn objects as a still picture in a canvas that is already laid out. An effect measures
 * the canvas, fits the box into it and offers the painting threads a single job, whose finished
 * picture comes back through `done`. Other objects or another box take that offer back and make a
 * new one.
 */
import { useEffect, useRef } from 'react'
import type { Box } from '../../../shared/geometry/box'
import { designPixelRatio } from '../../theme/ui-zoom'
import { fittedTo } from '../pan-and-zoom/transforms'
import { offerJobs, type PaintingJob } from './painting-threads'
import type { SewnObject } from './sewn-object'

interface SewnPictureProps {
  objects: readonly SewnObject[]
  /** What of the design is shown, in document units. */
  box: Box
  className?: string
}

const MARGIN_PX = 6

/** A small still picture of stitches as thread, painted in the background. Its ground is see-through. */
export function SewnPicture({ objects, box, className }: SewnPictureProps) {
  const canvas = useRef<HTMLCanvasElement>(null)
  useEffect(() => {
    const drawing = canvas.current!
    const pixelRatio = designPixelRatio()
    const width = Math.round(drawing.clientWidth * pixelRatio)
    const height = Math.round(drawing.clientHeight * pixelRatio)
    if (!width || !height) return
    const margin = MARGIN_PX * pixelRatio
    const margins = { top: margin, right: margin, bottom: margin, left: margin }
    const { scale, x, y } = fittedTo(box, { width, height }, margins, { least: 0, most: Infinity })
    let isShown = true
    // Handed out once: threads ask the source again after each job and would otherwise repeat this
    // picture endlessly.
    let waiting: PaintingJob | null = {
      scene: { objects, look: 'realistic', lastNeedle: Infinity },
      viewport: { left: -x / scale, top: -y / scale, scale, width, height },
      pixelRatio,
      done(picture) {
        // Taking the offer back does not stop a job that a thread already holds, so its picture
        // can still arrive afterwards.
        if (!isShown || !picture) return
        // Setting the size empties the canvas, so the former picture stays until the new one is
        // here.
        drawing.width = width
        drawing.height = height
        drawing.getContext('2d')!.drawImage(picture, 0, 0)
      },
    }
    const nextJob = () => {
      const job = waiting
      waiting = null
      return job
    }
    const takeBack = offerJobs(nextJob, { isSmall: true })
    return () => {
      isShown = false
      takeBack()
    }
  }, [objects, box])
  return <canvas ref={canvas} className={className} />
}
