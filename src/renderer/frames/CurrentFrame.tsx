/*
 * Shows the hoop in use with its glyph, name, maker and size in millimetres and inches, and can
 * offer a quarter turn. It keeps no state of its own: name and maker are looked up in the frame
 * library, and a turn goes to onTurn as a copy with the sides swapped, 130 × 180 becoming 180 ×
 * 130. Circles and equal sides get no button, since the swap would change nothing.
 */
import { frameSizeMm, type HoopSize } from '../../shared/document/hoop-size'
import { useTranslation } from '../localisation'
import { Button } from '../ui'
import { FrameGlyph } from './FrameGlyph'
import styles from './FramePicker.module.css'
import { knownFrame } from './frame-library'
import { frameName, frameSizeInches } from './frame-texts'
import { frameLibrary } from './stored-frames'

interface CurrentFrameProps {
  hoop: HoopSize
  /** Not given when the frame may not be turned. */
  onTurn?: (frame: HoopSize) => void
}

/** The frame that is in use, by its name, its maker and its size. */
export function CurrentFrame({ hoop, onTurn }: CurrentFrameProps) {
  const { t } = useTranslation()
  const library = frameLibrary.use()
  const { width, height, shape } = hoop
  // Found by the field, so a hoop that carries no maker can still show one. When no frame matches,
  // the name stands alone.
  const brand = knownFrame(library, hoop)?.brand
  return (
    <div className={styles.current}>
      <FrameGlyph frame={hoop} size={30} />
      <div className={styles.words}>
        <strong>
          {frameName(library, hoop)}
          {brand && brand !== 'Common' && ` · ${brand}`}
        </strong>
        <span className={styles.note}>
          {frameSizeMm(hoop)} · {frameSizeInches(hoop)}
        </span>
      </div>
      {onTurn && shape !== 'circle' && width !== height && (
        <Button
          icon="rotateL"
          tip={t('framePicker.rotate90')}
          onClick={() => onTurn({ ...hoop, width: height, height: width })}
        >
          90°
        </Button>
      )}
    </div>
  )
}
