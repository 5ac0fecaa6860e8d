import { useStore } from 'zustand'
import { pointDistance, pointMiddle } from '../../../shared/geometry/point'
import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { screenPoint } from '../../stage/pan-and-zoom/transforms'
import { useStageView, useTransform } from '../../stage/pan-and-zoom/use-view'
import { formatLen } from '../../units/lengths'
import { useUnitSystem } from '../../units/unit-system'
import styles from './MeasureLabel.module.css'
import { measure } from './measuring'

/** How long the measured line is. */
export function MeasureLabel() {
  const { line } = useStore(measure)
  const view = useTransform(useStageView())
  const unit = useUnitSystem()
  if (!line) return null
  const { x, y } = screenPoint(view, pointMiddle(line.from, line.to))
  return (
    <output className={styles.measure} style={{ left: x, top: y }}>
      {formatLen(pointDistance(line.from, line.to) / UNITS_PER_MM, unit)}
    </output>
  )
}
