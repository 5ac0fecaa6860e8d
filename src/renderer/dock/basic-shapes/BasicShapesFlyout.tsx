import type { LibraryShapeDef } from '../../../shape-library/model'
import { shapes } from '../../../shape-library/sections/geometry/basics'
import { useTranslation } from '../../localisation'
import { LibraryShapeIcon } from '../../shape-library/LibraryShapeIcon'
import { placeShape } from '../../tools/place-shape/placing-shape'
import { Popover, tipAttributes } from '../../ui'
import styles from './BasicShapesFlyout.module.css'

interface BasicShapesFlyoutProps {
  anchor: Element
  pending: LibraryShapeDef | null
  onClose: () => void
}

export function BasicShapesFlyout({ anchor, pending, onClose }: BasicShapesFlyoutProps) {
  const { t } = useTranslation()
  const pick = (shape: LibraryShapeDef) => {
    onClose()
    placeShape(shape)
  }
  return (
    <Popover
      anchor={anchor}
      align="centre"
      gap={10}
      label={t('app.basicShapesFlyout.basicShapes')}
      onClose={onClose}
    >
      <div className={styles.shapes}>
        <h2>{t('app.basicShapesFlyout.basicShapes')}</h2>
        <p>{t('app.basicShapesFlyout.pickOneThenDragCanvas')}</p>
        <div className={styles.grid}>
          {shapes.map((shape) => (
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
  )
}
