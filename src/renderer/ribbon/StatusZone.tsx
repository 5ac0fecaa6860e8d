import { useMemo } from 'react'
import { useStore } from 'zustand'
import { objectNames } from '../../shared/document/object-names'
import { useDesign } from '../document/open-designs'
import { Icon } from '../icons'
import { useTranslation } from '../localisation'
import { exceedsHoop } from '../stage/ground/hoop-field'
import { useTool } from '../tools/armed-tool'
import { stylePainter } from '../tools/style-painter/paint-style'
import { classes, tipAttributes } from '../ui'
import styles from './Ribbon.module.css'
import { stitchLengthChange } from './stitch-length-change'

/** What the user should know about the design just now. */
export function StatusZone() {
  const { t } = useTranslation()
  const isOutside = useDesign(exceedsHoop)
  const shapes = useDesign((design) => design.shapes)
  const change = useMemo(() => stitchLengthChange(shapes), [shapes])
  return (
    <div className={styles.status}>
      <StyleSource />
      {change !== null && (
        <span className={styles.chip} {...tipAttributes({ tip: t('app.ribbon.stitchesScaledTip') })}>
          <Icon name="warning" />
          <span>
            {t('app.ribbon.stitchesScaled', { percent: `${change > 0 ? '+' : '−'}${Math.abs(change)}` })}
          </span>
        </span>
      )}
      {isOutside && (
        <span className={styles.chip} {...tipAttributes({ tip: t('app.ribbon.outsideHoopTip') })}>
          <Icon name="warning" />
          <span>{t('app.ribbon.outsideHoop')}</span>
        </span>
      )}
    </div>
  )
}

/** Whose style is being painted, or what to click for it, or why the last click painted nothing. */
function StyleSource() {
  const { t } = useTranslation()
  const isPainting = useTool() === 'stylePainter'
  const { sourceId, error } = useStore(stylePainter)
  const shapes = useDesign((design) => design.shapes)
  const textObjects = useDesign((design) => design.textObjects)
  const source = useMemo(
    () => sourceId && objectNames(shapes, textObjects).get(sourceId),
    [sourceId, shapes, textObjects],
  )
  if (!isPainting) return null
  const text = error ?? (source ? t('app.ribbon.styleOf', { name: source }) : t('app.ribbon.pickStyle'))
  return (
    <span className={classes(styles.chip, !error && styles.quiet)} {...tipAttributes({ tip: text })}>
      <Icon name="stylePainter" />
      <span>{text}</span>
    </span>
  )
}
