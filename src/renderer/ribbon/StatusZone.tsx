/*
 * Gathers up to three chips at the end of the ribbon's lower row: the style painter's message, a
 * change of stitch length and a design outside the hoop. Each has its own source and comes and
 * goes by itself. Only the last one can be pressed.
 */
import { useMemo } from 'react'
import { stitchLengthChange } from '../../shared/stitches/stitch-length-change'
import { centreDesign } from '../actions/arrange/arrange'
import { useDesign } from '../document/open-designs'
import { Icon } from '../icons'
import { useTranslation } from '../localisation'
import { openScreen } from '../open-screens'
import { isOnlyOffCentre, useIsOutsideHoop } from '../stitches/outside-hoop'
import { usePainterStatus } from '../tools/style-painter/painter-status'
import { classes, tipAttributes } from '../ui'
import styles from './Ribbon.module.css'

/** What the user should know about the design just now. */
export function StatusZone() {
  const { t } = useTranslation()
  const isOutside = useIsOutsideHoop()
  const shapes = useDesign((design) => design.shapes)
  // Walks the shapes again only when the design holds another array of them. A median step of 3 mm
  // against 2 mm at import gives 3 / 2 - 1 = 0.5, shown as 50; 1.5 mm gives -25.
  const percent = useMemo(() => stitchLengthChange(shapes), [shapes])
  // The zone stays mounted without chips, so that screen readers already watch it when a text
  // appears.
  return (
    <div className={styles.status} aria-live="polite">
      <PainterStatus />
      {percent && (
        <span className={styles.chip} {...tipAttributes({ tip: t('app.ribbon.stitchesScaledTip') })}>
          <Icon name="warning" />
          <span>{t('app.ribbon.stitchesScaled', { percent })}</span>
        </span>
      )}
      {isOutside && <OutsideHoop />}
    </div>
  )
}

/** A press helps: it brings the design back into the hoop, or divides it where the hoop is too small. */
function OutsideHoop() {
  const { t } = useTranslation()
  // Decides both the tip and the press, which therefore have to use the same value.
  const isMoved = useDesign(isOnlyOffCentre)
  return (
    <button
      type="button"
      className={styles.chip}
      onClick={() => (isMoved ? centreDesign() : openScreen('multiHoop'))}
      {...tipAttributes({
        tip: t(isMoved ? 'app.canvasArea.centreDesignHoop' : 'app.ribbon.outsideHoopTip'),
      })}
    >
      <Icon name="warning" />
      <span>{t('app.ribbon.outsideHoop')}</span>
    </button>
  )
}

/** What the style painter has to say. */
function PainterStatus() {
  const status = usePainterStatus()
  if (!status) return null
  const { text, isError } = status
  return (
    <span className={classes(styles.chip, !isError && styles.quiet)} {...tipAttributes({ tip: text })}>
      <Icon name="stylePainter" />
      <span>{text}</span>
    </span>
  )
}
