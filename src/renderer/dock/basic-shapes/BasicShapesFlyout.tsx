import type { LibraryShapeDef } from '../../../shape-library/model'
import { useTranslation } from '../../localisation'
import { ShapeButton } from '../../shape-icons/ShapeButton'
import { openLibrary } from '../../shape-library/open-library'
import { placeShape } from '../../tools/place-shape/placing-shape'
import { Button, Popover, roveGrid } from '../../ui'
import styles from './BasicShapesFlyout.module.css'

interface BasicShapesFlyoutProps {
  anchor: Element
  shapes: readonly LibraryShapeDef[]
  pending: LibraryShapeDef | null
  onClose: () => void
}

export function BasicShapesFlyout({ anchor, shapes, pending, onClose }: BasicShapesFlyoutProps) {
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
        {/* biome-ignore lint/a11y/noStaticElementInteractions: hears the keys of its buttons */}
        <div className={styles.grid} onKeyDown={roveGrid}>
          {shapes.map((shape) => (
            <ShapeButton
              key={shape.id}
              shape={shape}
              isPending={shape === pending}
              isStop={shape === shapes[0]}
              onPick={pick}
            />
          ))}
        </div>
        <p>{t('app.basicShapesFlyout.shiftPlainClick')}</p>
        <Button
          wide
          size="small"
          onClick={() => {
            onClose()
            openLibrary()
          }}
        >
          {t('app.basicShapesFlyout.openDesignElements')}
        </Button>
      </div>
    </Popover>
  )
}
