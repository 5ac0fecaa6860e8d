/*
 * Draws the sewn monogram on cloth in the user's fabric colour, with the dashed line of its hoop
 * around it. The box and the size give the hoop field, which in turn decides what the view is
 * fitted to. Readouts over the picture tell that a build is running and which hoop is meant.
 */
import type { Box } from '../../../shared/geometry/box'
import { boxHeight, boxWidth } from '../../../shared/geometry/box'
import type { MonogramSize } from '../../../shared/monogram/sizes'
import { hexToLab } from '../../../shared/threads/colour'
import { useTranslation } from '../../localisation'
import { usePreferences } from '../../preferences/preferences'
import { Cloth } from '../../stage/ground/Cloth'
import { Layer } from '../../stage/konva'
import { aboveReadout } from '../../stage/pan-and-zoom/above-readout'
import { useOwnView } from '../../stage/pan-and-zoom/use-view'
import { Painted } from '../../stage/pen/Painted'
import { Stage } from '../../stage/Stage'
import { Thread } from '../../stage/thread/Thread'
import { Readout } from '../../ui'
import { UNIT_SUFFIX } from '../../units/lengths'
import { useUnitSystem } from '../../units/unit-system'
import { hoopName } from '../hoop-name'
import { hoopField, type SewnMonogram } from '../sewn-monogram'
import styles from './MonogramStage.module.css'

/**
 * While sewn is null the cloth is drawn without thread or hoop. isBuilding is separate from it, so
 * an earlier monogram can stay in sight during a build.
 */
interface MonogramStageProps {
  sewn: SewnMonogram | null
  size: MonogramSize
  isBuilding: boolean
}

/**
 * One shared list, so that Thread gets the same reference at each render while there is no
 * monogram.
 */
const NOTHING: SewnMonogram['objects'] = []

/** The monogram as it will sew, in the hoop that it is made for. */
export function MonogramStage({ sewn, size, isBuilding }: MonogramStageProps) {
  const { t } = useTranslation()
  const { fabricColor } = usePreferences()
  // Null without a monogram, and also for a custom width, which has no hoop.
  const hoop = sewn && hoopField(sewn.box, size)
  // The view takes the hoop if there is one, else the box of the monogram itself, else null.
  const view = useOwnView(hoop ?? sewn?.box ?? null, { margins: aboveReadout })
  const unit = useUnitSystem()
  return (
    <section className={styles.stage} aria-label={t('monogram.stageLabel')}>
      <div className={styles.preview} role="img" aria-label={t('monogram.previewLabel')}>
        <Stage view={view}>
          <Layer>
            <Cloth fabric={fabricColor} />
            {hoop && <HoopLine field={hoop} fabric={fabricColor} />}
            <Thread objects={sewn?.objects ?? NOTHING} look="realistic" isOnePicture />
          </Layer>
        </Stage>
        {isBuilding && <Readout at="topLeft">{t('monogram.building')}</Readout>}
        {size !== 'custom' && (
          <Readout at="bottomRight">
            {t('monogram.sizeOptions.hoop', { size: `${hoopName(size, unit)} ${UNIT_SUFFIX[unit]}` })}
          </Readout>
        )}
      </div>
    </section>
  )
}

const ON_LIGHT = 'rgba(40, 60, 110, 0.55)'
const ON_DARK = 'rgba(255, 255, 255, 0.6)'
/** The lightness, in percent, from which fabric counts as light. */
const LIGHT_FROM = 58

/**
 * The line is chosen against the fabric: a lightness of 80 gets the dark blue, one of 30 the
 * white.
 */
const HoopLine = ({ field, fabric }: { field: Box; fabric: string }) => (
  <Painted
    name="monogram-hoop"
    paint={(pen) => {
      const { context } = pen
      context.strokeStyle = hexToLab(fabric).L > LIGHT_FROM ? ON_LIGHT : ON_DARK
      // Width and dashes go through pen.length, while the rectangle below is given in the units of
      // the design.
      context.lineWidth = pen.length(1.5)
      context.setLineDash([pen.length(6), pen.length(5)])
      context.strokeRect(field.minX, field.minY, boxWidth(field), boxHeight(field))
      // A dash pattern stays set on a canvas context, so without this later strokes on it would be
      // dashed too.
      context.setLineDash([])
    }}
  />
)
