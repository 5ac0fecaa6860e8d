/*
 * Lets a drag across the photo mark the part to be sewn, and a double click choose the whole photo
 * again. Pointer positions become shares of the photo's sides, from which draggedCrop forms the
 * crop, square if asked for. The drag lives in state only while it lasts: onCrop is called when
 * the pointer is released, and until then the marked part is a preview. Escape or the loss of the
 * pointer capture drops it.
 */
import { type CSSProperties, type PointerEvent, useEffect, useRef, useState } from 'react'
import type { ChosenPicture } from '../../../bridge/pictures'
import type { Point } from '../../../shared/geometry/point'
import type { PhotoCrop as Crop } from '../../../shared/photo-stitch/settings'
import { useTranslation } from '../../localisation'
import { useKeyPointer } from '../../ui/key-pointer/key-pointer'
import { openLayer } from '../../ui/layers/layer-stack'
import { draggedCrop, isMeantAsCrop, WHOLE_PHOTO } from '../crop/crop'
import styles from './views.module.css'

interface PhotoCropProps {
  photo: ChosenPicture
  crop: Crop
  isSquare: boolean
  onCrop: (crop: Crop) => void
}

/** The photo, and the part of it that is sewn: a drag across it marks another. */
export function PhotoCrop({ photo, crop, isSquare, onCrop }: PhotoCropProps) {
  const { t } = useTranslation()
  // Null while nothing is dragged; moves of the pointer are then ignored.
  const [drag, setDrag] = useState<{ from: Point; to: Point } | null>(null)
  const frame = useRef<HTMLDivElement>(null)
  useKeyPointer(frame)
  const isDragging = drag !== null
  useEffect(() => {
    // Bound to isDragging and not to drag itself, so that the layer is opened once for a drag and
    // not again with each move. What openLayer returns serves as the cleanup of the effect.
    if (isDragging) return openLayer({ sharesKeys: true, onEscape: () => setDrag(null) })
  }, [isDragging])
  const dragged = drag && draggedCrop(drag.from, drag.to, photo, isSquare)
  // The part being dragged goes before the stored crop, which shows again if the drag is dropped.
  const { x, y, w, h } = dragged ?? crop
  const percent = (share: number) => `${100 * share}%`
  return (
    <div className={styles.photo}>
      <div className={styles.room}>
        <div
          ref={frame}
          role="application"
          // biome-ignore lint/a11y/noNoninteractiveTabindex: the keys move a pointer over it
          tabIndex={0}
          aria-label={t('photoStitch.photoAlt')}
          aria-description={t('photoStitch.cropHint')}
          className={styles.frame}
          style={{ '--proportion': photo.width / photo.height } as CSSProperties}
          onPointerDown={(event) => {
            if (event.button !== 0) return
            // With the capture, moves still arrive when the pointer is beside the photo. Events
            // made by a script are left out, as setPointerCapture throws for a pointer that isn't
            // active.
            if (event.isTrusted) event.currentTarget.setPointerCapture(event.pointerId)
            const from = placeOnPhoto(event)
            setDrag({ from, to: from })
          }}
          onPointerMove={(event) => drag && setDrag({ ...drag, to: placeOnPhoto(event) })}
          onPointerUp={() => {
            // After Escape dragged is null, so the release changes nothing. State isn't cleared
            // here: the browser gives up the capture after the release, and onLostPointerCapture
            // does it.
            if (dragged && isMeantAsCrop(dragged)) onCrop(dragged)
          }}
          onLostPointerCapture={() => setDrag(null)}
          onDoubleClick={() => onCrop(WHOLE_PHOTO)}
        >
          <img src={photo.imageData} alt={t('photoStitch.photoAlt')} draggable={false} />
          <span
            className={styles.crop}
            style={{ left: percent(x), top: percent(y), width: percent(w), height: percent(h) }}
          />
        </div>
      </div>
      <p className={styles.cropHint}>{t('photoStitch.cropHint')}</p>
    </div>
  )
}

/** In shares of its sides; the nearest place on it when the pointer is beside it. */
function placeOnPhoto({ currentTarget, clientX, clientY }: PointerEvent): Point {
  // With a left edge at 100 and a width of 400, a pointer at 300 gives 0.5, and one at 60 gives
  // -0.1, which is raised to 0.
  const { left, top, width, height } = currentTarget.getBoundingClientRect()
  const share = (way: number, length: number) => Math.min(1, Math.max(0, way / length))
  return { x: share(clientX - left, width), y: share(clientY - top, height) }
}
