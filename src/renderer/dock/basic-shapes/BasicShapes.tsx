import { useState } from 'react'
import type { LibraryShapeDef } from '../../../shape-library/model'
import { shapes as BASIC_SHAPES } from '../../../shape-library/sections/geometry/basics'
import { useTranslation } from '../../localisation'
import { LibraryShapeIcon } from '../../shape-library/LibraryShapeIcon'
import { placeShape, usePlacedShape } from '../../tools/place-shape/placing-shape'
import { classes, IconButton, Popover, tipAttributes } from '../../ui'
import dock from '../CanvasDock.module.css'
import styles from './BasicShapes.module.css'

/** Opens the basic shapes; it shows the one that is being placed. */
export function BasicShapes() {
  const { t } = useTranslation()
  const [anchor, setAnchor] = useState<Element | null>(null)
  const pending = usePlacedShape()
  const placed = pending && BASIC_SHAPES.includes(pending) ? pending : null
  const pick = (shape: LibraryShapeDef) => {
    setAnchor(null)
    placeShape(shape)
  }
  return (
    <>
      <IconButton
        keepFocus
        icon="basicShapes"
        picture={placed && <LibraryShapeIcon shape={placed} size={18} />}
        label={t('app.canvasDock.basicShapesPickShapeThen')}
        tip={placed ? t('app.canvasDock.basicShapesPlacingLabelClick', { label: placed.label }) : undefined}
        pressed={!!placed}
        className={classes(dock.tool, placed && dock.armed)}
        aria-haspopup="dialog"
        aria-expanded={!!anchor}
        onClick={(event) => setAnchor(anchor ? null : event.currentTarget)}
      />
      {anchor && (
        <Popover
          anchor={anchor}
          align="centre"
          gap={10}
          label={t('app.basicShapesFlyout.basicShapes')}
          onClose={() => setAnchor(null)}
        >
          <div className={styles.shapes}>
            <h2>{t('app.basicShapesFlyout.basicShapes')}</h2>
            <p>{t('app.basicShapesFlyout.pickOneThenDragCanvas')}</p>
            <div className={styles.grid}>
              {BASIC_SHAPES.map((shape) => (
                <button
                  key={shape.id}
                  type="button"
                  aria-label={shape.label}
                  aria-pressed={shape === pending}
                  {...tipAttributes({
                    tip: shape.open
                      ? t('app.libraryShapeTip.labelSewsAsRunningStitch', { label: shape.label })
                      : shape.label,
                  })}
                  onMouseDown={(event) => event.preventDefault()}
                  onClick={() => pick(shape)}
                >
                  <LibraryShapeIcon shape={shape} />
                </button>
              ))}
            </div>
            <p>{t('app.basicShapesFlyout.shiftPlainClick')}</p>
          </div>
        </Popover>
      )}
    </>
  )
}
