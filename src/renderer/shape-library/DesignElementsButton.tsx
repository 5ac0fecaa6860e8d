import { useState } from 'react'
import { Icon } from '../icons'
import { formatNumber, useTranslation } from '../localisation'
import { classes, loadedLater, tipAttributes } from '../ui'
import styles from './DesignElementsButton.module.css'
import { useShapeCount } from './loaded-library'
import { closeLibrary, openLibrary, useIsLibraryOpen } from './open-library'

const LibraryPanel = loadedLater(() => import('./panel/LibraryPanel'), 'LibraryPanel')

/** Opens the library of ready-made shapes. */
export function DesignElementsButton() {
  const { t } = useTranslation()
  const [button, setButton] = useState<Element | null>(null)
  const isOpen = useIsLibraryOpen()
  const count = useShapeCount()
  const words = count && { LIBRARY_SHAPE_COUNT: formatNumber(count) }
  const name = t('app.shapeLibraryPopover.designElements')
  return (
    <>
      <button
        ref={setButton}
        type="button"
        className={classes(styles.button, isOpen && styles.open)}
        aria-label={words ? t('app.shapeLibraryButton.designElementsPickOneLIBRARY', words) : name}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        {...tipAttributes({
          tip: words ? t('app.shapeLibraryButton.designElementsBrowseSearchLIBRARY', words) : name,
        })}
        onMouseDown={(event) => event.preventDefault()}
        onClick={isOpen ? closeLibrary : openLibrary}
      >
        <Icon name="designElements" size={22} />
        <span>
          {t('app.shapeLibraryButton.design')}
          <br />
          {t('app.shapeLibraryButton.elements')}
        </span>
      </button>
      {isOpen && button && <LibraryPanel anchor={button} onClose={closeLibrary} />}
    </>
  )
}
