/*
 * Puts the hoop of the open design on a ribbon button: its name, or its width and height in the
 * user's unit when `designFrame` gives no name. The button opens the frame panel, whose module is
 * fetched by a dynamic import.
 */
import { designFrame } from '../../shared/multi-hoop/design-frame'
import { useDesign } from '../document/open-designs'
import { useTranslation } from '../localisation'
import { useSewnCount } from '../stitches/sewn-hoopings'
import { loadedLater } from '../ui'
import { formatSizeCompact } from '../units/lengths'
import { useUnitSystem } from '../units/unit-system'
import { PanelButton } from './RibbonButton'

const FramePanel = loadedLater(() => import('../actions/frame/FramePanel'), 'FramePanel')

/** Tells the hoop of the design, and opens what changes it. */
export function FrameButton() {
  const { t } = useTranslation()
  const unit = useUnitSystem()
  const hoopSize = useDesign((design) => design.hoopSize)
  const multiHoop = useDesign((design) => design.multiHoop)
  // The sewn count goes in besides the hoop settings, so the label can change although the
  // design's own hoop has not.
  const { width, height, name } = designFrame({ hoopSize, multiHoop }, useSewnCount())
  return (
    <PanelButton
      isNameKept
      icon="hoop"
      name={name ?? formatSizeCompact(width, height, unit)}
      tip={t('app.ribbon.frameTip')}
      panel={FramePanel}
    />
  )
}
