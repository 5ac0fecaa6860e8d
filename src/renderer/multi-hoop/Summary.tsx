import { type Box, boxHeight, boxWidth } from '../../shared/geometry/box'
import { trimMm, UNITS_PER_MM } from '../../shared/geometry/units'
import { useTranslation } from '../localisation'
import { ScreenSubtitle } from '../ui'

interface SummaryProps {
  isRead: boolean
  /** What the design takes up; null when nothing is sewn yet. */
  sewnBox: Box | null
  /** "4 hoopings of 130 × 180 mm" */
  layout: string | null
}

/** The design and its layout in one line. */
export function Summary({ isRead, sewnBox, layout }: SummaryProps) {
  const { t } = useTranslation()
  const size = () => {
    if (!isRead) return t('multiHoop.reading')
    if (!sewnBox) return t('multiHoop.nothingSewn')
    const [w, h] = [boxWidth(sewnBox), boxHeight(sewnBox)].map((units) => trimMm(units / UNITS_PER_MM))
    return t('multiHoop.designSize', { w, h })
  }
  return <ScreenSubtitle>{layout ? `${size()} · ${layout}` : size()}</ScreenSubtitle>
}
