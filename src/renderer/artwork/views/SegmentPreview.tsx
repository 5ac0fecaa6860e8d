import { type MouseEvent, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { useTranslation } from '../../localisation'
import { tipAttributes } from '../../ui'
import type { Merges } from '../trace-roles'
import { decodedPixels, segmentAt, sewnPixels } from './segment-pixels'
import styles from './views.module.css'

interface SegmentPreviewProps {
  /** A picture with every pixel in the colour of its segment. */
  preview: string
  excluded: ReadonlySet<string>
  merges: Merges
  onColour: (hex: string) => void
}

/** The colours that were found, to be left out or brought back by a click. */
export function SegmentPreview({ preview, excluded, merges, onColour }: SegmentPreviewProps) {
  const { t } = useTranslation()
  const canvas = useRef<HTMLCanvasElement>(null)
  const [pixels, setPixels] = useState<ImageData | null>(null)
  useEffect(() => {
    let isWanted = true
    decodedPixels(preview).then(
      (decoded) => isWanted && setPixels(decoded),
      (error) => console.error('[ImportScreen] The colours could not be shown:', error),
    )
    return () => {
      isWanted = false
    }
  }, [preview])
  useLayoutEffect(() => {
    if (pixels) canvas.current!.getContext('2d')!.putImageData(sewnPixels(pixels, excluded, merges), 0, 0)
  }, [pixels, excluded, merges])

  const click = ({ clientX, clientY, currentTarget }: MouseEvent) => {
    const { left, top, width, height } = currentTarget.getBoundingClientRect()
    const hex = pixels && segmentAt(pixels, (clientX - left) / width, (clientY - top) / height)
    if (hex) onColour(hex)
  }
  return (
    <canvas
      ref={canvas}
      className={styles.segments}
      width={pixels?.width ?? 1}
      height={pixels?.height ?? 1}
      onClick={click}
      {...tipAttributes({ tip: t('app.segmentPreview.clickSegmentExcludeDesignClick') })}
    />
  )
}
