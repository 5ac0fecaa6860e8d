import { type MouseEvent, useLayoutEffect, useRef } from 'react'
import type { Point } from '../../../shared/geometry/point'
import { pathAt } from '../../../shared/tracing/traced/dropped-paths'
import type { TracedRegion } from '../../../shared/tracing/traced/traced-picture'
import { useTranslation } from '../../localisation'
import { tipAttributes } from '../../ui'
import { useKeyPointer } from '../../ui/key-pointer/key-pointer'
import { drawLeftOut, drawPaths } from './draw-paths'
import styles from './views.module.css'

interface PathsPreviewProps {
  paths: readonly TracedRegion[]
  dropped: ReadonlySet<TracedRegion>
  leftOut: readonly Point[]
  width: number
  height: number
  zoom: number
  showsNodes: boolean
  onPath: (path: TracedRegion) => void
}

/** More would take too much memory, and too long to draw. */
const MOST_PIXELS = 12e6
const THINNEST_LINE = 0.4

/** The traced paths, to be dropped or brought back by a click. */
export function PathsPreview(props: PathsPreviewProps) {
  const { paths, dropped, leftOut, width, height, zoom, showsNodes, onPath } = props
  const { t } = useTranslation()
  const canvas = useRef<HTMLCanvasElement>(null)
  // As sharp as the screen, however small the picture is.
  const sharpest = Math.sqrt(MOST_PIXELS / Math.max(1, width * height))
  const scale = Math.min(sharpest, Math.max(1, zoom * devicePixelRatio))
  useKeyPointer(canvas)
  useLayoutEffect(() => {
    const context = canvas.current!.getContext('2d')!
    context.setTransform(scale, 0, 0, scale, 0, 0)
    context.clearRect(0, 0, width, height)
    const hairline = Math.max(THINNEST_LINE / scale, 1 / zoom)
    drawPaths(context, { paths, dropped, showsNodes, hairline })
    drawLeftOut(context, leftOut, hairline)
  }, [paths, dropped, leftOut, width, height, zoom, scale, showsNodes])

  const click = ({ clientX, clientY, currentTarget }: MouseEvent) => {
    const box = currentTarget.getBoundingClientRect()
    const path = pathAt(paths, {
      x: ((clientX - box.left) / box.width) * width,
      y: ((clientY - box.top) / box.height) * height,
    })
    if (path) onPath(path)
  }
  return (
    // biome-ignore lint/a11y/noInteractiveElementToNoninteractiveRole: the keys move a pointer over it
    <canvas
      ref={canvas}
      className={styles.paths}
      width={Math.max(1, Math.round(width * scale))}
      height={Math.max(1, Math.round(height * scale))}
      onClick={click}
      role="application"
      tabIndex={0}
      aria-label={t('app.importScreen.paths')}
      {...tipAttributes({ tip: t('app.pathsPreview.clickPathDropDesignClick') })}
    />
  )
}
