/*
 * Labels a ribbon button with the size of the box around the design's shapes, so the label follows
 * each change of them, and opens the scale panel from it.
 */
import { boxHeight, boxWidth } from '../../shared/geometry/box'
import { UNITS_PER_MM } from '../../shared/geometry/units'
import { useDesign } from '../document/open-designs'
import { useTranslation } from '../localisation'
import { shapesBox } from '../stage/objects/boxes'
import { loadedLater } from '../ui'
import { formatSizeCompact } from '../units/lengths'
import { useUnitSystem } from '../units/unit-system'
import { PanelButton } from './RibbonButton'

const ScalePanel = loadedLater(() => import('../actions/resize/ScalePanel'), 'ScalePanel')

/** Tells the size of the design, and opens what changes it. */
export function ScaleButton() {
  const { t } = useTranslation()
  const unit = useUnitSystem()
  const shapes = useDesign((design) => design.shapes)
  const box = shapesBox(shapes)
  // The box is in design units, hence the division to get millimetres before the size is written
  // in the user's unit. With no box there is no size to tell, and the button carries the name of
  // the action.
  const size = box
    ? formatSizeCompact(boxWidth(box) / UNITS_PER_MM, boxHeight(box) / UNITS_PER_MM, unit)
    : t('app.ribbon.scale')
  return (
    <PanelButton isNameKept icon="resize" name={size} tip={t('app.ribbon.scaleTip')} panel={ScalePanel} />
  )
}
