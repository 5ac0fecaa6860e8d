import type { NextObject } from '../../../shared/sewing/next-object'
import type { IconName } from '../../icons'
import { useTranslation } from '../../localisation'
import { nextObject } from '../../tool-kit/next-object'
import { classes, Segments, Toggle } from '../../ui'
import type { DockDensity } from '../dock-density'
import styles from './NextObject.module.css'

const STITCHES: readonly { value: NextObject['stitch']; icon: IconName }[] = [
  { value: 'fill', icon: 'sewFill' },
  { value: 'satin', icon: 'sewSatin' },
  { value: 'run', icon: 'sewRun' },
]

/** How the next objects are sewn, and whether they get a border. */
export function NextStitch({ density, isUpright }: { density: DockDensity; isUpright: boolean }) {
  const { t } = useTranslation()
  const next = nextObject.use()
  const isRun = next.stitch === 'run'
  const borderTip = isRun ? 'runObjectOutlineThereNo' : 'newClosedShapesGet1'
  return (
    // biome-ignore lint/a11y/useSemanticElements: a field set has a border and a legend of its own
    <div
      className={classes(styles.next, isUpright && styles.upright)}
      role="group"
      aria-label={t('app.dockNextObject.nextObject')}
    >
      <Segments
        keepFocus
        wide={isUpright}
        label={t('app.dockNextObject.stitchTypeNewBlocksShapes')}
        options={STITCHES.map(({ value, icon }) => ({
          value,
          icon,
          label: t(`app.nextStitches.${value}Label`),
          tip: t(`app.nextStitches.${value}Title`),
          iconOnly: density !== 'full',
        }))}
        value={next.stitch}
        onChange={(stitch) => nextObject.set({ ...next, stitch })}
      />
      <Toggle
        label={t('app.dockNextObject.border')}
        tip={t(`app.dockNextObject.${borderTip}`)}
        checked={next.border && !isRun}
        disabled={isRun}
        onChange={(border) => nextObject.set({ ...next, border })}
      />
    </div>
  )
}
